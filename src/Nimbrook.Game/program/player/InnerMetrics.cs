/*
 * Keeps the player's running totals in one save object, Counts, and lets the game read and change
 * them through static properties that write straight into it. Init replaces that object with the
 * loaded record or a new one, so whatever was counted before Init is dropped. GetSaveDataObject
 * hands out a copy for the save.
 */
namespace Nimbrook;

/// <summary>What the player spent, bought and watched so far. Prices are in yuan.</summary>
public static partial class InnerMetrics
{
    /// <summary>
    /// Has a first-session time from the start, so that FirstSession can be read even before Init
    /// has run.
    /// </summary>
    internal static SaveData_InnerMetrics Counts { get; private set; } = new() { TimeStamp_FirstSession = new TimeStamp().GetSaveDataObject() };

    public static int GemsSpent { get => Counts.GemsSpent; set => Counts.GemsSpent = value; }
    public static int GemsPurchased { get => Counts.GemsPurchased; set => Counts.GemsPurchased = value; }
    public static int NumPurchasesMade { get => Counts.NumPurchasesMade; set => Counts.NumPurchasesMade = value; }
    public static int NumAdsWatched { get => Counts.NumAdsWatched; set => Counts.NumAdsWatched = value; }
    public static int NumInterstitialWatched { get => Counts.NumInterstitialWatched; set => Counts.NumInterstitialWatched = value; }
    public static float TotalPurchasePrice { get => Counts.TotalPurchasePrice; set => Counts.TotalPurchasePrice = value; }
    public static float HighestPurchaseAmount { get => Counts.highestPurchaseAmount; set => Counts.highestPurchaseAmount = value; }

    /// <summary>Of the month of the last purchase, whichever that is.</summary>
    public static float PurchaseInCurrentMonth { get => Counts.purchaseInCurrentMonth; set => Counts.purchaseInCurrentMonth = value; }

    /// <summary>Null when nothing was bought yet.</summary>
    public static TimeStamp? MostRecentSpend
    {
        get => Counts.TimeStamp_MostRecentSpend is { } saved ? new(saved) : null;
        // Setting null removes the saved time, and the getter gives null again.
        set => Counts.TimeStamp_MostRecentSpend = value?.GetSaveDataObject();
    }

    public static TimeStamp FirstSession => new(Counts.TimeStamp_FirstSession!);

    /// <summary>Without a record this is the player's first session.</summary>
    public static void Init(SaveData_InnerMetrics? saved)
    {
        Counts = saved ?? new();
        // Only a missing time is filled in, so loading a record again doesn't move the first
        // session. FirstSession counts on this value not being null.
        Counts.TimeStamp_FirstSession ??= new TimeStamp().GetSaveDataObject();
        Counts.TimeStamp_MostRecentAdDialog ??= new TimeStamp().GetSaveDataObject();
    }

    /// <summary>
    /// The setters go on changing Counts, so the save gets a copy of it.
    /// </summary>
    public static SaveData_InnerMetrics GetSaveDataObject() => Counts.Copy();
}
