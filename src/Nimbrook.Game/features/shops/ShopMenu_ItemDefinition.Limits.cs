using System.Globalization;

namespace Nimbrook;

// How often it can be bought: so many in all or on a day, or one in so many hours.
public sealed partial class ShopMenu_ItemDefinition
{
    const string TimeFormat = "yyyyMMddHHmmss", LastTimeKey = "U_";

    public override int? Left => HasLimit ? Math.Max(0, Limit - ShopSaveManager.GetPurchased(PrefabName, LimitOneDay)) : null;

    public override DateTime? ComesBack
    {
        get
        {
            if (Left == 0) return !LimitOneDay ? null : ComesWithShoreItems && UberShopSystem.IslandItemsRenewed < Tomorrow ? UberShopSystem.IslandItemsRenewed : Tomorrow;
            return Interval < 1 ? DateTime.MinValue : LastTime.AddHours(Interval);
        }
    }

    static DateTime Tomorrow => TimeC.Cn.Now.Date.AddDays(1);

    /// <summary>Chests of the Far Shore are there again whenever its shop has other things.</summary>
    bool ComesWithShoreItems => IsIsland && ShowInShopMenu_Chest;

    public override string SoldOutText => IsIsland && ComesBack == Tomorrow ? LanguageManager.GetText("Shop/BackTomorrow") : base.SoldOutText;

    protected override GemSpendTo Shop => ShowInShopMenu_Eggs ? GemSpendTo.EggShop : GemSpendTo.SpecialShop;

    /// <summary>A time ahead of the clock was written before somebody set the clock back. It counts as now, or it would lock the thing for that long.</summary>
    DateTime LastTime
    {
        get
        {
            if (!DateTime.TryParseExact(LocalSaveManager.GetString(LastTimeKey + SaveID, ""), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var last)) return DateTime.UnixEpoch;
            if (last <= TimeC.Cn.Now) return last;

            RememberTime();
            return TimeC.Cn.Now;
        }
    }

    void RememberTime() => LocalSaveManager.SetString(LastTimeKey + SaveID, TimeC.Cn.Now.ToString(TimeFormat, CultureInfo.InvariantCulture));

    protected override void CountPurchase()
    {
        base.CountPurchase();
        if (IsPresent) UI_TutorManager.Instance.TakePresent(TutorStep.Tip_ItemStore);
        if (HasLimit) ShopSaveManager.CountPurchase(PrefabName, LimitOneDay);
        if (Interval > 0) RememberTime();
        if (HasPermaCostIncrement) PermaCostIncManager.ItemPurchasedWithIncrementTag(PermaIncrementTag ?? "", PermaCostIncrement);
    }
}
