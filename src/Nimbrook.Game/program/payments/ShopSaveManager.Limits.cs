namespace Nimbrook;

// Things of which only so many can be bought. They are counted by their template: what several shops sell has one count.
public static partial class ShopSaveManager
{
    /// <summary>Only today, or since the count began.</summary>
    public static int GetPurchased(string prefabName, bool today) =>
        Record.ShopLimitedItems.FindLast(item => item.m_prefabId == prefabName) is { } counted && (!today || TimeC.Helper.IsToday(counted.lastResetTime)) ? counted.m_totalPurchased : 0;

    /// <summary>What has no end is given once a day where nothing costs money: otherwise nothing else would be worth anything.</summary>
    public static bool IsGivenToday(string what, int billingId) => !UIGlobal.HasPrice(billingId) && GetPurchased(what, today: true) > 0;

    /// <summary>Where nothing costs money, a pack is for whoever has a camp of its size.</summary>
    public static bool FitsCamp(int billingId) => UIGlobal.IsForMoney(billingId) || UIGlobal.YuanFor(billingId) <= LargestPack;

    /// <summary>By what it would cost.</summary>
    public static int LargestPack => GameUtil.GetCampDragonPower() switch { < 60 => 12, < 120 => 30, < 250 => 68, _ => int.MaxValue };

    public static void CountPurchase(string prefabName, bool today)
    {
        int before = GetPurchased(prefabName, today);
        if (Record.ShopLimitedItems.FindLast(item => item.m_prefabId == prefabName) is not { } counted) Record.ShopLimitedItems.Add(counted = new() { m_prefabId = prefabName, lastResetTime = TimeC.Cn.Now });
        if (today && before == 0) counted.lastResetTime = TimeC.Cn.Now;
        counted.m_totalPurchased = before + 1;
    }

    /// <summary>What was bought while the clock was ahead was bought yesterday: else it would be sold out, or last, until that day.</summary>
    internal static void PutRight()
    {
        foreach (var item in Record.ShopLimitedItems.Where(static item => Endings.BeganAhead(item.lastResetTime))) item.lastResetTime = Endings.BeginOfPurchase.AddDays(-1);
    }
}
