/*
 * Stores the metrics as a sequence without names, led by a format number. Write puts out the
 * newest format, and Read stops at the point where an older one ended, leaving the later fields as
 * they were. Both sides must keep the same order, and a new field goes at the end with a higher
 * number and a test of its own in Read.
 */
namespace Nimbrook;

public sealed partial class SaveData_InnerMetrics : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(11);
        w.Write(GemsSpent);
        w.Write(GemsPurchased);
        w.Write(NumPurchasesMade);
        w.Write(NumAdsWatched);
        w.Write(MetricsOn);
        w.WriteRecord(TimeStamp_FirstSession);
        // Read decides by NumPurchasesMade, too, which it has by then. With 3 purchases and no
        // known time, an empty one must therefore be written, or all that follows would be read
        // from the wrong place. With 0 purchases, neither side touches it.
        if (NumPurchasesMade > 0) w.WriteRecord(TimeStamp_MostRecentSpend ?? new TimeStamp().GetSaveDataObject());
        w.WriteRecord(TimeStamp_MostRecentAdDialog);
        w.Write(DollarsSpent);
        w.Write(HasEverFailedIapVerification);
        w.Write(eventSentLevel10Complete);
        w.Write(eventSentLevel20Complete);
        w.Write(eventSentLevel30Complete);
        w.Write(eventSentLevel100Complete);
        w.Write(eventSentFirstPurchase);
        w.Write(eventSentDay30);
        w.Write(eventSentDay7);
        w.Write(DollarsSpentVerified);
        w.Write(eventSentLevel1Complete);
        w.Write(eventSentLevel5Complete);
        w.Write(eventSentHomeUnlocked);
        w.Write(chestOpenWithGem);
        w.Write(eventSent5PlusChestsOpenedWithGem);
        w.Write(eventSent7PlusChestsOpenedWithGem);
        w.Write(TotalPurchasePrice);
        w.Write(NumInterstitialWatched);
        w.Write(purchaseInCurrentMonth);
        w.Write(highestPurchaseAmount);
    }

    public override void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out GemsSpent);
        r.Read(out GemsPurchased);
        r.Read(out NumPurchasesMade);
        r.Read(out NumAdsWatched);
        r.Read(out MetricsOn);
        TimeStamp_FirstSession = r.ReadRecord<SaveData_TimeStamp>();
        if (NumPurchasesMade > 0) TimeStamp_MostRecentSpend = r.ReadRecord<SaveData_TimeStamp>();
        if (format < 2) return;

        TimeStamp_MostRecentAdDialog = r.ReadRecord<SaveData_TimeStamp>();
        if (format < 3) return;

        r.Read(out DollarsSpent);
        r.Read(out HasEverFailedIapVerification);
        if (format < 4) return;

        r.Read(out eventSentLevel10Complete);
        r.Read(out eventSentLevel20Complete);
        r.Read(out eventSentLevel30Complete);
        r.Read(out eventSentLevel100Complete);
        r.Read(out eventSentFirstPurchase);
        r.Read(out eventSentDay30);
        r.Read(out eventSentDay7);
        if (format < 5) return;

        r.Read(out DollarsSpentVerified);
        // Without a verified sum, half of what was spent is taken, rounded down: 9 gives 4, and 1
        // gives 0. Records before format 5 have returned already and get no such estimate.
        if (DollarsSpentVerified == 0 && DollarsSpent > 0) DollarsSpentVerified = DollarsSpent / 2;
        if (format < 6) return;

        r.Read(out eventSentLevel1Complete);
        r.Read(out eventSentLevel5Complete);
        r.Read(out eventSentHomeUnlocked);
        if (format < 7) return;

        r.Read(out chestOpenWithGem);
        r.Read(out eventSent5PlusChestsOpenedWithGem);
        r.Read(out eventSent7PlusChestsOpenedWithGem);
        // These four came one format at a time: format 9 reads the first two and leaves the others
        // alone.
        if (format >= 8) r.Read(out TotalPurchasePrice);
        if (format >= 9) r.Read(out NumInterstitialWatched);
        if (format >= 10) r.Read(out purchaseInCurrentMonth);
        if (format >= 11) r.Read(out highestPurchaseAmount);
    }
}
