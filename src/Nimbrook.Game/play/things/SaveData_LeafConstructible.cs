using Keys = Nimbrook.SyncData_LeafConstructible.Keys;

namespace Nimbrook;

/// <summary>How far a building of the leaf activity is, in a save.</summary>
public sealed partial class SaveData_LeafConstructible : SaveRecord<SyncData_LeafConstructible>
{
    public bool needActivate;
    public int startConstructServerTime;   // seconds of the game's clock, 0 before the start
    public int watchVideoTimes;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.NeedActivate, needActivate);
        to.Set(Keys.StartConstructServerTime, startConstructServerTime);
        to.Set(Keys.WatchVideoTimes, watchVideoTimes);
    }

    public override void Import(QmSyncObject data)
    {
        needActivate = data.GetBool(Keys.NeedActivate);
        startConstructServerTime = data.GetInt(Keys.StartConstructServerTime);
        watchVideoTimes = data.GetInt(Keys.WatchVideoTimes);
    }
}

public sealed class SyncData_LeafConstructible : KeyedSyncObject<SyncData_LeafConstructible.Keys>
{
    public enum Keys { NeedActivate, StartConstructServerTime, WatchVideoTimes }
}
