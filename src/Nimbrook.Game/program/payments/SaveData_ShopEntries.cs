namespace Nimbrook;

/// <summary>A thing of which only so many can be bought until its cycle begins anew.</summary>
public sealed partial class SaveData_ShopLimitedItem : SaveRecord<SyncData_ShopLimitedItem>
{
    public string? m_prefabId;                              // its template, or on the island its save id
    public int m_totalPurchased;
    public DateTime lastResetTime;

    public SaveData_ShopLimitedItem Copy() => (SaveData_ShopLimitedItem)MemberwiseClone();

    protected override void Fields(RecordFields f) => f
        .Value(SyncData_ShopLimitedItem.Keys.PrefabId, ref m_prefabId)
        .Value(SyncData_ShopLimitedItem.Keys.TotalPurchased, ref m_totalPurchased)
        .Time(SyncData_ShopLimitedItem.Keys.lastResetTime, ref lastResetTime);
}

public sealed class SyncData_ShopLimitedItem : KeyedSyncObject<SyncData_ShopLimitedItem.Keys>
{
    public enum Keys { PrefabId, TotalPurchased, lastResetTime }
}

/// <summary>What one place of the daily shop offers.</summary>
public sealed partial class SaveData_TimedShopEntry : SaveRecord<SyncData_TimedShopEntry>
{
    public string? m_timedShopId, m_prefabId;
    public int m_saleLimit, m_timesPurchased;

    public SaveData_TimedShopEntry Copy() => (SaveData_TimedShopEntry)MemberwiseClone();

    protected override void Fields(RecordFields f) => f
        .Value(SyncData_TimedShopEntry.Keys.TimedShopId, ref m_timedShopId)
        .Value(SyncData_TimedShopEntry.Keys.PrefabId, ref m_prefabId)
        .Value(SyncData_TimedShopEntry.Keys.SaleLimit, ref m_saleLimit)
        .Value(SyncData_TimedShopEntry.Keys.TimesPurchased, ref m_timesPurchased);
}

public sealed class SyncData_TimedShopEntry : KeyedSyncObject<SyncData_TimedShopEntry.Keys>
{
    public enum Keys { TimedShopId, PrefabId, SaleLimit, TimesPurchased }
}

/// <summary>When a pack was bought last. It never changes: another purchase makes another one.</summary>
public sealed partial class SaveData_ShopBuyInfo : SaveRecord<SyncData_ShopBuyInfo>
{
    public string? saveID;
    public DateTime lastBuyTime;

    protected override void Fields(RecordFields f) => f.Value(SyncData_ShopBuyInfo.Keys.saveID, ref saveID).Time(SyncData_ShopBuyInfo.Keys.lastBuyTime, ref lastBuyTime);
}

public sealed class SyncData_ShopBuyInfo : KeyedSyncObject<SyncData_ShopBuyInfo.Keys>
{
    public enum Keys { saveID, lastBuyTime }
}
