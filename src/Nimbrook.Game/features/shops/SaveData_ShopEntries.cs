namespace Nimbrook;

/// <summary>A thing of which only so many can be bought until its cycle begins anew.</summary>
public sealed partial class SaveData_ShopLimitedItem : SaveRecord<SyncData_ShopLimitedItem>
{
    public string? m_prefabId;                              // its template, or on the island its save id
    public int m_totalPurchased;
    public DateTime lastResetTime;

    public SaveData_ShopLimitedItem Copy() => (SaveData_ShopLimitedItem)MemberwiseClone();

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_ShopLimitedItem.Keys.PrefabId, m_prefabId);
        to.Set(SyncData_ShopLimitedItem.Keys.TotalPurchased, m_totalPurchased);
        to.Set(SyncData_ShopLimitedItem.Keys.lastResetTime, lastResetTime.Ticks);
    }

    public override void Import(QmSyncObject data)
    {
        m_prefabId = data.GetString(SyncData_ShopLimitedItem.Keys.PrefabId);
        m_totalPurchased = data.GetInt(SyncData_ShopLimitedItem.Keys.TotalPurchased);
        lastResetTime = data.GetTime(SyncData_ShopLimitedItem.Keys.lastResetTime);
    }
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

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_TimedShopEntry.Keys.TimedShopId, m_timedShopId);
        to.Set(SyncData_TimedShopEntry.Keys.PrefabId, m_prefabId);
        to.Set(SyncData_TimedShopEntry.Keys.SaleLimit, m_saleLimit);
        to.Set(SyncData_TimedShopEntry.Keys.TimesPurchased, m_timesPurchased);
    }

    public override void Import(QmSyncObject data)
    {
        m_timedShopId = data.GetString(SyncData_TimedShopEntry.Keys.TimedShopId);
        m_prefabId = data.GetString(SyncData_TimedShopEntry.Keys.PrefabId);
        m_saleLimit = data.GetInt(SyncData_TimedShopEntry.Keys.SaleLimit);
        m_timesPurchased = data.GetInt(SyncData_TimedShopEntry.Keys.TimesPurchased);
    }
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

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_ShopBuyInfo.Keys.saveID, saveID);
        to.Set(SyncData_ShopBuyInfo.Keys.lastBuyTime, lastBuyTime.Ticks);
    }

    public override void Import(QmSyncObject data)
    {
        saveID = data.GetString(SyncData_ShopBuyInfo.Keys.saveID);
        lastBuyTime = data.GetTime(SyncData_ShopBuyInfo.Keys.lastBuyTime);
    }
}

public sealed class SyncData_ShopBuyInfo : KeyedSyncObject<SyncData_ShopBuyInfo.Keys>
{
    public enum Keys { saveID, lastBuyTime }
}
