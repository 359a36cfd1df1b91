using Keys = Nimbrook.SyncData_LevelVersion.Keys;

namespace Nimbrook;

/// <summary>The version of the map with which a level was saved.</summary>
public sealed class SaveData_LevelVersion : SaveRecord<SyncData_LevelVersion>, IBinarySerialization
{
    public int version;

    // With these two the older form of a level begins.
    protected override void Fields(RecordFields f) => f.Format(5, first: 5).Value(Keys.Version, ref version);
}

public sealed class SyncData_LevelVersion : KeyedSyncObject<SyncData_LevelVersion.Keys>
{
    public enum Keys { Version }
}
