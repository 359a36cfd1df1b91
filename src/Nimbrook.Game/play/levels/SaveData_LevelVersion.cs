using Keys = Nimbrook.SyncData_LevelVersion.Keys;

namespace Nimbrook;

/// <summary>The version of the map with which a level was saved.</summary>
public sealed partial class SaveData_LevelVersion : SaveRecord<SyncData_LevelVersion>
{
    public int version;

    protected override void Fields(RecordFields f) => f.Value(Keys.Version, ref version);
}

public sealed class SyncData_LevelVersion : KeyedSyncObject<SyncData_LevelVersion.Keys>
{
    public enum Keys { Version }
}
