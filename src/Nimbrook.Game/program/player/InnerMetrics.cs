namespace Nimbrook;

/// <summary>What the player spent, bought and watched so far.</summary>
public static class InnerMetrics
{
    static SaveData_InnerMetrics counts = new();

    public static int GemsSpent { get => counts.GemsSpent; set => counts.GemsSpent = value; }
    public static int NumPurchasesMade => counts.NumPurchasesMade;
    public static float TotalPurchasePrice => counts.TotalPurchasePrice;
    public static float HighestPurchaseAmount => counts.highestPurchaseAmount;

    /// <summary>Without a record this is the player's first session.</summary>
    public static void Init(SaveData_InnerMetrics? saved)
    {
        counts = saved ?? new();
        counts.TimeStamp_FirstSession ??= new TimeStamp().GetSaveDataObject();
        counts.TimeStamp_MostRecentAdDialog ??= new TimeStamp().GetSaveDataObject();
    }

    public static SaveData_InnerMetrics GetSaveDataObject() => counts.Copy();
}
