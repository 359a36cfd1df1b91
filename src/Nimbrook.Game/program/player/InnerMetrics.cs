namespace Nimbrook;

/// <summary>What the player spent, bought and watched so far. Prices are in yuan.</summary>
public static partial class InnerMetrics
{
    static SaveData_InnerMetrics counts = new();

    public static int GemsSpent { get => counts.GemsSpent; set => counts.GemsSpent = value; }
    public static int GemsPurchased { get => counts.GemsPurchased; set => counts.GemsPurchased = value; }
    public static int NumPurchasesMade { get => counts.NumPurchasesMade; set => counts.NumPurchasesMade = value; }
    public static int NumAdsWatched { get => counts.NumAdsWatched; set => counts.NumAdsWatched = value; }
    public static int NumInterstitialWatched { get => counts.NumInterstitialWatched; set => counts.NumInterstitialWatched = value; }
    public static float TotalPurchasePrice { get => counts.TotalPurchasePrice; set => counts.TotalPurchasePrice = value; }
    public static float HighestPurchaseAmount { get => counts.highestPurchaseAmount; set => counts.highestPurchaseAmount = value; }

    /// <summary>Of the month of the last purchase, whichever that is.</summary>
    public static float PurchaseInCurrentMonth { get => counts.purchaseInCurrentMonth; set => counts.purchaseInCurrentMonth = value; }

    /// <summary>Null when nothing was bought yet.</summary>
    public static TimeStamp? MostRecentSpend
    {
        get => counts.TimeStamp_MostRecentSpend is { } saved ? new(saved) : null;
        set => counts.TimeStamp_MostRecentSpend = value?.GetSaveDataObject();
    }

    /// <summary>Without a record this is the player's first session.</summary>
    public static void Init(SaveData_InnerMetrics? saved)
    {
        counts = saved ?? new();
        counts.TimeStamp_FirstSession ??= new TimeStamp().GetSaveDataObject();
        counts.TimeStamp_MostRecentAdDialog ??= new TimeStamp().GetSaveDataObject();
    }

    public static SaveData_InnerMetrics GetSaveDataObject() => counts.Copy();
}
