/*
 * Stores the lottery's values, then one list of draws for each tier.
 */
namespace Nimbrook;

public sealed partial class LotteryDailyPackage : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        var (id, times, last) = (LotteryId, LuckTimes, addLastTime.GetSaveDataObject());
        f.Value(ref id).Value(ref times).Record(ref last);
        List<int>[] drawn = [.. tiers.Select(static tier => tier.SelectTimeList)];
        // The present tiers set how many lists are read. Reading fills this array, so SetLotteryId
        // must take it over.
        for (int i = 0; i < drawn.Length; i++) f.List(ref drawn[i]);
        if (!f.IsReading) return;

        (LuckTimes, addLastTime) = (times, new(last));
        SetLotteryId(id, drawn);
    }
}
