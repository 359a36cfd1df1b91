using Keys = Nimbrook.SyncData_DailyPass.Keys;

namespace Nimbrook;

/// <summary>The monthly card, in a save.</summary>
public sealed partial class SaveData_DailyPass : SaveRecord<SyncData_DailyPass>
{
    const int Version = 2;                                  // before the first one, times were local

    public int GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect;
    public DateTime CreationTime, LastCollectedTime, LastUpdatedTime;

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_DailyPass.Version, Version);
        to.Set(Keys.GemsPerDay, GemsPerDay);
        to.Set(Keys.TotalDaysStartedWith, TotalDaysStartedWith);
        to.Set(Keys.DaysCollected, DaysCollected);
        to.Set(Keys.DaysLeftToCollect, DaysLeftToCollect);
        to.Set(Keys.CreationTime, CreationTime.Ticks);
        to.Set(Keys.LastCollectedTime, LastCollectedTime.Ticks);
        to.Set(Keys.LastUpdatedTime, LastUpdatedTime.Ticks);
    }

    public override void Import(QmSyncObject data)
    {
        (GemsPerDay, TotalDaysStartedWith) = (data.GetInt(Keys.GemsPerDay), data.GetInt(Keys.TotalDaysStartedWith));
        (DaysCollected, DaysLeftToCollect) = (data.GetInt(Keys.DaysCollected), data.GetInt(Keys.DaysLeftToCollect));
        (CreationTime, LastCollectedTime, LastUpdatedTime) = (Time(Keys.CreationTime), Time(Keys.LastCollectedTime), Time(Keys.LastUpdatedTime));

        DateTime Time(Keys key)
        {
            var time = data.GetTime(key);
            return data.Has(SyncData_DailyPass.Version) ? time : time.ToUniversalTime();
        }
    }
}

public sealed class SyncData_DailyPass : KeyedSyncObject<SyncData_DailyPass.Keys>
{
    public enum Keys { GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect, CreationTime, LastCollectedTime, LastUpdatedTime }

    public const Keys Version = (Keys)(-1);                 // a key without a name
}
