namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string PURCHASE_HISTORY = "PurchaseHistory";

    static readonly SavedRecord purchases = Add(new(PURCHASE_HISTORY, static () => new SaveData_PurchaseHistory(), Travels: false));

    /// <summary>Another player may have played before.</summary>
    public static void LoadPurchaseHistory()
    {
        PurchaseHistoryManager.PurchaseHistory.Clear();
        Load<SaveData_PurchaseHistory>(PURCHASE_HISTORY);
    }
}
