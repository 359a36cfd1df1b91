namespace Nimbrook;

/// <summary>How often the player bought each thing, by the name that its shop gives it.</summary>
public static partial class PurchaseHistoryManager
{
    public static readonly UberDictionary<string, int> PurchaseHistory = new(QmSaveLoad.PURCHASE_HISTORY, nameof(PurchaseHistoryManager));

    public static int Count => PurchaseHistory.Count;
    public static int GetPurchaseCount(string name) => PurchaseHistory[name];
    public static void SetPurchaseCount(string name, int count) => PurchaseHistory[name] = count;
    public static void IncPurchaseCount(string name) => SetPurchaseCount(name, GetPurchaseCount(name) + 1);
}

/// <summary>The same, in a save.</summary>
public sealed partial class SaveData_PurchaseHistory : SaveRecord<SyncData_PurchaseHistroy>
{
    Dictionary<string, int> counts = PurchaseHistoryManager.PurchaseHistory.ToDictionary(static item => item.Key, static item => item.Value);

    protected override void Fields(RecordFields f)
    {
        if (f.IsReading || counts.Count > 0) f.Counts(SyncData_PurchaseHistroy.Keys.PurchasedItems, ref counts);
    }

    /// <summary>Straight back to the game. What is counted there and not in the save keeps its count.</summary>
    public override void Import(QmSyncObject data)
    {
        counts = [];
        base.Import(data);
        foreach (var (name, count) in counts) PurchaseHistoryManager.SetPurchaseCount(name, count);
    }
}

public sealed class SyncData_PurchaseHistroy : KeyedSyncObject<SyncData_PurchaseHistroy.Keys>
{
    public enum Keys { PurchasedItems }
}
