/*
 * Describes the daily pass, whose LastUpdatedTime is stored only since format 2.
 */
namespace Nimbrook;

public sealed partial class SaveData_DailyPass : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        f.Format(Version).Value(ref GemsPerDay).Value(ref TotalDaysStartedWith).Value(ref DaysCollected).Value(ref DaysLeftToCollect).Time(ref CreationTime).Time(ref LastCollectedTime)
            .Since(2).Time(ref LastUpdatedTime);
        // Older saves take the time of the last collection instead, so this must come after the
        // fields are read.
        if (f.IsBefore(2)) LastUpdatedTime = LastCollectedTime;
    }
}
