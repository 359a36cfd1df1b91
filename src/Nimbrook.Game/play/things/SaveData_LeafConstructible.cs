using Keys = Nimbrook.SyncData_LeafConstructible.Keys;

namespace Nimbrook;

/// <summary>How far a building of the leaf activity is, in a save.</summary>
public sealed partial class SaveData_LeafConstructible : SaveRecord<SyncData_LeafConstructible>
{
    public bool needActivate;
    public int startConstructServerTime;   // seconds of the game's clock, 0 before the start
    public int watchVideoTimes;

    protected override void Fields(RecordFields f) => f
        .Value(Keys.NeedActivate, ref needActivate).Value(Keys.StartConstructServerTime, ref startConstructServerTime).Value(Keys.WatchVideoTimes, ref watchVideoTimes);
}

public sealed class SyncData_LeafConstructible : KeyedSyncObject<SyncData_LeafConstructible.Keys>
{
    public enum Keys { NeedActivate, StartConstructServerTime, WatchVideoTimes }
}
