namespace Nimbrook;

/// <summary>Things for gems, as many as each week allows. The shop is open as long as the weekly pass, and sells what suits it.</summary>
public sealed class UI_DiamondShop_Btn : UI_BillingGroup_Btn_Item
{
    /// <summary>What the weekly pass is about.</summary>
    public enum MiniBPType { LifeFlower, FruitTree, Elf, Chest, MagicOrb, LifeFlowerPlus, Harvest, Coin }

    /// <param name="UIDisplay_Num">Percent off; 0 shows none.</param>
    public sealed record DiamondShopDataItem(int ItemIndex, int Price, int TimesLimit, int UIDisplay_Num, GoodsData Reward)
    {
        string Key => Consts.DiamondShop_Time_ + ItemIndex;

        public int Left => Math.Clamp(LocalSaveManager.GetInt(Key, TimesLimit), 0, TimesLimit);

        public TradeResult Buy() => Trade.Buy(CurrencyID.Premium, Price, [.. Enumerable.Repeat(new ShipCollectData(Reward.goodsName, "", true), Reward.goodsCount)], RewardFromType.Default, () =>
        {
            if (Left < 1) return false;

            LocalSaveManager.SetInt(Key, Left - 1);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.DiamondShop, Price);
            QmAnalyticsHelper.SendPlain("gems_shop", ("itemid", Reward.goodsName), ("gems", Price), ("repeat", TimesLimit - Left));
            return true;
        });
    }

    const int Items = 20;

    static readonly Dictionary<MiniBPType, List<DiamondShopDataItem>> groups = [];

    /// <summary>The week of the pass. Null while there is none, and then the shop is closed.</summary>
    public static (MiniBPType Type, DateTime Ends)? Week => MiniBattlePassSystem.Instance is { UIIsOpen: true } pass ? (pass.GetMiniBPType, pass.ShopEnds) : null;

    public static IReadOnlyList<DiamondShopDataItem> DiamondShopDataItemGroup => Week is { } week ? groups.GetValueOrDefault(week.Type) ?? [] : [];

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.DiamondShop;
    public override bool IsOpen => Game.InAHomeArea && DiamondShopDataItemGroup.Count > 0;
    public override bool ShouldShowPip => LocalSaveManager.GetInt(Consts.DiamondShop_Pip, 0) == 0;

    public static void Load()
    {
        groups.Clear();
        foreach (var group in new ExcelTextDatabase().InitByResources("DiamondShopData").Rows.GroupBy(static row => row["Pass"].Enum<MiniBPType>()))
            groups[group.Key] = [.. group
                .Select(static row => new DiamondShopDataItem(
                    row["Index"].Int32, row["Price"].Int32, row["Limit"].Int32, row["Discount"].Int32, GoodsData.GetGoodsData(row["Reward"].String)[0]))];
    }

    /// <summary>For the weekly pass: everything can be bought again.</summary>
    public static void BeginWeek()
    {
        LocalSaveManager.SetInt(Consts.DiamondShop_Pip, 0);
        for (int item = 0; item < Items; item++) LocalSaveManager.DeleteKey(Consts.DiamondShop_Time_ + item);
    }
}
