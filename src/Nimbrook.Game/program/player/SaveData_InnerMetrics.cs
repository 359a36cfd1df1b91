using Keys = Nimbrook.SyncData_InnerMetrics.Keys;

namespace Nimbrook;

/// <summary>What the player spent, bought and watched so far, and which milestones were reported, in a save.</summary>
public sealed partial class SaveData_InnerMetrics : SaveRecord<SyncData_InnerMetrics>
{
    public int GemsSpent, GemsPurchased, NumPurchasesMade, NumAdsWatched, NumInterstitialWatched, chestOpenWithGem;
    public float TotalPurchasePrice, purchaseInCurrentMonth, highestPurchaseAmount;
    public bool MetricsOn = true;
    public SaveData_TimeStamp? TimeStamp_FirstSession, TimeStamp_MostRecentSpend, TimeStamp_MostRecentAdDialog;
    public int DollarsSpent, DollarsSpentVerified;
    public bool HasEverFailedIapVerification;
    public bool eventSentLevel1Complete, eventSentLevel5Complete, eventSentLevel10Complete, eventSentLevel20Complete, eventSentLevel30Complete, eventSentLevel100Complete;
    public bool eventSentFirstPurchase, eventSentDay7, eventSentDay30, eventSentHomeUnlocked, eventSent5PlusChestsOpenedWithGem, eventSent7PlusChestsOpenedWithGem;

    /// <summary>As it is now: what the player does next is not in it.</summary>
    public SaveData_InnerMetrics Copy() => (SaveData_InnerMetrics)MemberwiseClone();

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.GemsSpent, GemsSpent);
        to.Set(Keys.GemsPurchased, GemsPurchased);
        to.Set(Keys.NumPurchasesMade, NumPurchasesMade);
        to.Set(Keys.NumAdsWatched, NumAdsWatched);
        to.Set(Keys.MetricsOn, MetricsOn);
        if (TimeStamp_FirstSession != null) to.Set(Keys.TimeStampFirstSession, TimeStamp_FirstSession);
        if (TimeStamp_MostRecentSpend != null) to.Set(Keys.TimeStampMostRecentSpend, TimeStamp_MostRecentSpend);
        if (TimeStamp_MostRecentAdDialog != null) to.Set(Keys.TimeStampMostRecentAdDialog, TimeStamp_MostRecentAdDialog);
        to.Set(Keys.HasEverFailedIapVerification, HasEverFailedIapVerification);
        to.Set(Keys.DollarsSpent, DollarsSpent);
        to.Set(Keys.EventSentLevel10Complete, eventSentLevel10Complete);
        to.Set(Keys.EventSentLevel20Complete, eventSentLevel20Complete);
        to.Set(Keys.EventSentLevel30Complete, eventSentLevel30Complete);
        to.Set(Keys.EventSentLevel100Complete, eventSentLevel100Complete);
        to.Set(Keys.EventSentFirstPurchase, eventSentFirstPurchase);
        to.Set(Keys.EventSentDay30, eventSentDay30);
        to.Set(Keys.EventSentDay7, eventSentDay7);
        to.Set(Keys.DollarsSpentVerified, DollarsSpentVerified);
        to.Set(Keys.EventSentLevel1Complete, eventSentLevel1Complete);
        to.Set(Keys.EventSentLevel5Complete, eventSentLevel5Complete);
        to.Set(Keys.EventSentHomeUnlocked, eventSentHomeUnlocked);
        to.Set(Keys.ChestOpenWithGem, chestOpenWithGem);
        to.Set(Keys.EventSent5PlusChestsOpenedWithGem, eventSent5PlusChestsOpenedWithGem);
        to.Set(Keys.EventSent7PlusChestsOpenedWithGem, eventSent7PlusChestsOpenedWithGem);
        to.Set(Keys.TotalPurchasePrice, TotalPurchasePrice);
        to.Set(Keys.NumInterstitialWatched, NumInterstitialWatched);
        to.Set(SyncData_InnerMetrics.PurchaseInCurrentMonth, purchaseInCurrentMonth);
        to.Set(SyncData_InnerMetrics.HighestPurchaseAmount, highestPurchaseAmount);
    }

    public override void Import(QmSyncObject data)
    {
        GemsSpent = data.GetInt(Keys.GemsSpent);
        GemsPurchased = data.GetInt(Keys.GemsPurchased);
        NumPurchasesMade = data.GetInt(Keys.NumPurchasesMade);
        NumAdsWatched = data.GetInt(Keys.NumAdsWatched);
        MetricsOn = data.GetBool(Keys.MetricsOn);
        data.TryGetRecord(Keys.TimeStampFirstSession, out TimeStamp_FirstSession);
        data.TryGetRecord(Keys.TimeStampMostRecentSpend, out TimeStamp_MostRecentSpend);
        data.TryGetRecord(Keys.TimeStampMostRecentAdDialog, out TimeStamp_MostRecentAdDialog);
        HasEverFailedIapVerification = data.GetBool(Keys.HasEverFailedIapVerification);
        DollarsSpent = data.GetInt(Keys.DollarsSpent);
        eventSentLevel10Complete = data.GetBool(Keys.EventSentLevel10Complete);
        eventSentLevel20Complete = data.GetBool(Keys.EventSentLevel20Complete);
        eventSentLevel30Complete = data.GetBool(Keys.EventSentLevel30Complete);
        eventSentLevel100Complete = data.GetBool(Keys.EventSentLevel100Complete);
        eventSentFirstPurchase = data.GetBool(Keys.EventSentFirstPurchase);
        eventSentDay30 = data.GetBool(Keys.EventSentDay30);
        eventSentDay7 = data.GetBool(Keys.EventSentDay7);
        DollarsSpentVerified = data.GetInt(Keys.DollarsSpentVerified);
        eventSentLevel1Complete = data.GetBool(Keys.EventSentLevel1Complete);
        eventSentLevel5Complete = data.GetBool(Keys.EventSentLevel5Complete);
        eventSentHomeUnlocked = data.GetBool(Keys.EventSentHomeUnlocked);
        chestOpenWithGem = data.GetInt(Keys.ChestOpenWithGem);
        eventSent5PlusChestsOpenedWithGem = data.GetBool(Keys.EventSent5PlusChestsOpenedWithGem);
        eventSent7PlusChestsOpenedWithGem = data.GetBool(Keys.EventSent7PlusChestsOpenedWithGem);
        TotalPurchasePrice = data.GetFloat(Keys.TotalPurchasePrice);
        NumInterstitialWatched = data.GetInt(Keys.NumInterstitialWatched);
        purchaseInCurrentMonth = data.GetFloat(SyncData_InnerMetrics.PurchaseInCurrentMonth);
        highestPurchaseAmount = data.GetFloat(SyncData_InnerMetrics.HighestPurchaseAmount);
    }
}

public sealed class SyncData_InnerMetrics : KeyedSyncObject<SyncData_InnerMetrics.Keys>
{
    public enum Keys
    {
        GemsSpent, GemsPurchased, NumPurchasesMade, NumAdsWatched, MetricsOn, TimeStampFirstSession, TimeStampMostRecentSpend, TimeStampMostRecentAdDialog,
        HasEverFailedIapVerification, DollarsSpent, EventSentLevel20Complete, EventSentLevel30Complete, EventSentLevel10Complete, EventSentLevel100Complete,
        EventSentFirstPurchase, EventSentDay30, EventSentDay7, DollarsSpentVerified, EventSentLevel1Complete, EventSentLevel5Complete, EventSentHomeUnlocked,
        ChestOpenWithGem, EventSent5PlusChestsOpenedWithGem, EventSent7PlusChestsOpenedWithGem, TotalPurchasePrice, NumInterstitialWatched,
    }

    public const Keys PurchaseInCurrentMonth = (Keys)26, HighestPurchaseAmount = (Keys)27;   // keys without a name
}
