/*
 * Lists the metrics in file order, one list for reading and writing, with later formats adding
 * fields at the end. Two steps depend on values handled just before them, so they cannot be moved
 * up.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.METRICS)]
public sealed partial class SaveData_InnerMetrics : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        f.Format(11).Value(ref GemsSpent).Value(ref GemsPurchased).Value(ref NumPurchasesMade).Value(ref NumAdsWatched).Value(ref MetricsOn).Record(ref TimeStamp_FirstSession);
        // The time stamp is in the file only when there were purchases. The count comes first, so
        // reading and writing decide alike; a mismatch would shift all later fields.
        if (NumPurchasesMade > 0) f.Record(ref TimeStamp_MostRecentSpend);
        f.Since(2).Record(ref TimeStamp_MostRecentAdDialog)
            .Since(3).Value(ref DollarsSpent).Value(ref HasEverFailedIapVerification)
            .Since(4).Value(ref eventSentLevel10Complete).Value(ref eventSentLevel20Complete).Value(ref eventSentLevel30Complete).Value(ref eventSentLevel100Complete)
            .Value(ref eventSentFirstPurchase).Value(ref eventSentDay30).Value(ref eventSentDay7)
            .Since(5).Value(ref DollarsSpentVerified);
        // Files of format 5 or later with a verified sum of zero get half of what was spent: 10
        // spent gives 5.
        if (f.IsReading && !f.IsBefore(5) && DollarsSpentVerified == 0) DollarsSpentVerified = DollarsSpent / 2;
        f.Since(6).Value(ref eventSentLevel1Complete).Value(ref eventSentLevel5Complete).Value(ref eventSentHomeUnlocked)
            .Since(7).Value(ref chestOpenWithGem).Value(ref eventSent5PlusChestsOpenedWithGem).Value(ref eventSent7PlusChestsOpenedWithGem)
            .Since(8).Value(ref TotalPurchasePrice)
            .Since(9).Value(ref NumInterstitialWatched)
            .Since(10).Value(ref purchaseInCurrentMonth)
            .Since(11).Value(ref highestPurchaseAmount);
    }
}
