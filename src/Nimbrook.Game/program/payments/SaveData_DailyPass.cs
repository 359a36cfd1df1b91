using Keys = Nimbrook.SyncData_DailyPass.Keys;

namespace Nimbrook;

/// <summary>The monthly card.</summary>
public sealed partial class SaveData_DailyPass : SaveRecord<SyncData_DailyPass>
{
    const int Version = 2;                                  // before the first one, times were local

    public int GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect;      // less than none are left after missed days
    public int DaysBefore;                                                              // of the cards before this one, which had passed without the player
    public DateTime CreationTime, LastCollectedTime, LastUpdatedTime;                   // the last one is when missed days were counted

    public SaveData_DailyPass Copy() => (SaveData_DailyPass)MemberwiseClone();

    protected override void Fields(RecordFields f)
    {
        int version = f.IsReading ? 0 : Version;
        f.Value(Keys.Version, ref version)
            .Value(Keys.GemsPerDay, ref GemsPerDay).Value(Keys.TotalDaysStartedWith, ref TotalDaysStartedWith)
            .Value(Keys.DaysCollected, ref DaysCollected).Value(Keys.DaysLeftToCollect, ref DaysLeftToCollect)
            .Time(Keys.CreationTime, ref CreationTime).Time(Keys.LastCollectedTime, ref LastCollectedTime).Time(Keys.LastUpdatedTime, ref LastUpdatedTime)
            .Value(Keys.DaysBefore, ref DaysBefore);
        if (!f.IsReading || version > 0) return;

        (CreationTime, LastCollectedTime, LastUpdatedTime) = (CreationTime.ToUniversalTime(), LastCollectedTime.ToUniversalTime(), LastUpdatedTime.ToUniversalTime());
    }
}

public sealed class SyncData_DailyPass : KeyedSyncObject<SyncData_DailyPass.Keys>
{
    public enum Keys { Version = -1, GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect, CreationTime, LastCollectedTime, LastUpdatedTime, DaysBefore }
}
