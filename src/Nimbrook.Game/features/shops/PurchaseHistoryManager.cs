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
    (string Name, int Count)[] counts = [.. PurchaseHistoryManager.PurchaseHistory.Select(static item => (item.Key, item.Value))];

    public override void Put(SyncWriter to)
    {
        if (counts.Length == 0) return;

        to.Open(SyncData_PurchaseHistroy.Keys.PurchasedItems);
        foreach (var (name, count) in counts) to.Set(name, count);
        to.Close();
    }

    /// <summary>Straight back to the game. What is counted there and not in the save keeps its count.</summary>
    public override void Import(QmSyncObject data)
    {
        var items = data.Node(SyncData_PurchaseHistroy.Keys.PurchasedItems);
        foreach (string name in items.GetKeys()) PurchaseHistoryManager.SetPurchaseCount(name, items.GetInt(name));
    }
}

public sealed class SyncData_PurchaseHistroy : KeyedSyncObject<SyncData_PurchaseHistroy.Keys>
{
    public enum Keys { PurchasedItems }
}
