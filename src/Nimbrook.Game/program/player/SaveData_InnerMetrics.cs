/*
 * Keeps the running totals of the player and the flags of milestones reported, and ties each to a
 * key for the keyed form. The binary form of the class lists the same fields in its own order, so
 * a new one must be added in both places and to Keys. Copy is a memberwise clone, which gives the
 * numbers and flags values of their own.
 */
using Keys = Nimbrook.SyncData_InnerMetrics.Keys;

namespace Nimbrook;

/// <summary>What the player spent, bought and watched so far, and which milestones were reported, in a save.</summary>
public sealed partial class SaveData_InnerMetrics : SaveRecord<SyncData_InnerMetrics>
{
    public int GemsSpent, GemsPurchased, NumPurchasesMade, NumAdsWatched, NumInterstitialWatched, chestOpenWithGem;
    public float TotalPurchasePrice, purchaseInCurrentMonth, highestPurchaseAmount;
    public bool MetricsOn = true;
    /// <summary>
    /// The spend time may be missing even when there are purchases; the binary form then writes an
    /// empty one in its place.
    /// </summary>
    public SaveData_TimeStamp? TimeStamp_FirstSession, TimeStamp_MostRecentSpend, TimeStamp_MostRecentAdDialog;
    public int DollarsSpent, DollarsSpentVerified;
    public bool HasEverFailedIapVerification;
    public bool eventSentLevel1Complete, eventSentLevel5Complete, eventSentLevel10Complete, eventSentLevel20Complete, eventSentLevel30Complete, eventSentLevel100Complete;
    public bool eventSentFirstPurchase, eventSentDay7, eventSentDay30, eventSentHomeUnlocked, eventSent5PlusChestsOpenedWithGem, eventSent7PlusChestsOpenedWithGem;

    /// <summary>As it is now: what the player does next is not in it.</summary>
    public SaveData_InnerMetrics Copy() => (SaveData_InnerMetrics)MemberwiseClone();

    /// <summary>
    /// Values are bound by key here, not by place, so this order may differ from that of Keys and
    /// of the binary form. The spend time is named whatever NumPurchasesMade says, and
    /// DollarsSpentVerified is taken as it comes, without the estimate that the binary reader
    /// makes.
    /// </summary>
    protected override void Fields(RecordFields f) => f
        .Value(Keys.GemsSpent, ref GemsSpent).Value(Keys.GemsPurchased, ref GemsPurchased).Value(Keys.NumPurchasesMade, ref NumPurchasesMade)
        .Value(Keys.NumAdsWatched, ref NumAdsWatched).Value(Keys.MetricsOn, ref MetricsOn)
        .Record(Keys.TimeStampFirstSession, ref TimeStamp_FirstSession).Record(Keys.TimeStampMostRecentSpend, ref TimeStamp_MostRecentSpend)
        .Record(Keys.TimeStampMostRecentAdDialog, ref TimeStamp_MostRecentAdDialog)
        .Value(Keys.HasEverFailedIapVerification, ref HasEverFailedIapVerification).Value(Keys.DollarsSpent, ref DollarsSpent)
        .Value(Keys.EventSentLevel10Complete, ref eventSentLevel10Complete).Value(Keys.EventSentLevel20Complete, ref eventSentLevel20Complete)
        .Value(Keys.EventSentLevel30Complete, ref eventSentLevel30Complete).Value(Keys.EventSentLevel100Complete, ref eventSentLevel100Complete)
        .Value(Keys.EventSentFirstPurchase, ref eventSentFirstPurchase).Value(Keys.EventSentDay30, ref eventSentDay30).Value(Keys.EventSentDay7, ref eventSentDay7)
        .Value(Keys.DollarsSpentVerified, ref DollarsSpentVerified)
        .Value(Keys.EventSentLevel1Complete, ref eventSentLevel1Complete).Value(Keys.EventSentLevel5Complete, ref eventSentLevel5Complete)
        .Value(Keys.EventSentHomeUnlocked, ref eventSentHomeUnlocked).Value(Keys.ChestOpenWithGem, ref chestOpenWithGem)
        .Value(Keys.EventSent5PlusChestsOpenedWithGem, ref eventSent5PlusChestsOpenedWithGem).Value(Keys.EventSent7PlusChestsOpenedWithGem, ref eventSent7PlusChestsOpenedWithGem)
        .Value(Keys.TotalPurchasePrice, ref TotalPurchasePrice).Value(Keys.NumInterstitialWatched, ref NumInterstitialWatched)
        .Value(Keys.PurchaseInCurrentMonth, ref purchaseInCurrentMonth).Value(Keys.HighestPurchaseAmount, ref highestPurchaseAmount);
}

public sealed class SyncData_InnerMetrics : KeyedSyncObject<SyncData_InnerMetrics.Keys>
{
    public enum Keys
    {
        GemsSpent, GemsPurchased, NumPurchasesMade, NumAdsWatched, MetricsOn, TimeStampFirstSession, TimeStampMostRecentSpend, TimeStampMostRecentAdDialog,
        /// <summary>
        /// Levels 20, 30, 10 and 100 have the numbers 10, 11, 12 and 13. Sorting them by level
        /// would make a stored flag for level 20 be read as that for level 10.
        /// </summary>
        HasEverFailedIapVerification, DollarsSpent, EventSentLevel20Complete, EventSentLevel30Complete, EventSentLevel10Complete, EventSentLevel100Complete,
        EventSentFirstPurchase, EventSentDay30, EventSentDay7, DollarsSpentVerified, EventSentLevel1Complete, EventSentLevel5Complete, EventSentHomeUnlocked,
        ChestOpenWithGem, EventSent5PlusChestsOpenedWithGem, EventSent7PlusChestsOpenedWithGem, TotalPurchasePrice, NumInterstitialWatched,
        /// <summary>
        /// The last number is 27; a new key follows it, so that the ones before keep theirs.
        /// </summary>
        PurchaseInCurrentMonth, HighestPurchaseAmount,
    }
}
