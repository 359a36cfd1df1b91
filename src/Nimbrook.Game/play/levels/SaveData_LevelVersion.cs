using Keys = Nimbrook.SyncData_LevelVersion.Keys;

namespace Nimbrook;

/// <summary>The version of the map with which a level was saved.</summary>
public sealed partial class SaveData_LevelVersion : SaveRecord<SyncData_LevelVersion>
{
    public int version;

    public override void Put(SyncWriter to) => to.Set(Keys.Version, version);
    public override void Import(QmSyncObject data) => version = data.GetInt(Keys.Version);
}

public sealed class SyncData_LevelVersion : KeyedSyncObject<SyncData_LevelVersion.Keys>
{
    public enum Keys { Version }
}
