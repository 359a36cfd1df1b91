namespace Nimbrook;

/// <summary>The shop of a brooklings' week. It has three boxes for gems, each around the brookling that the player has chosen.</summary>
public sealed class UI_BPElfShop_Btn : UI_BillingGroup_Btn_Item
{
    /// <summary>Something sure, and some draws from what is in it by chance, with its weight.</summary>
    public sealed record Box(int Number, int GemCost, GoodsData Sure, int Draws, Dictionary<GoodsData, float> Random)
    {
        /// <summary>The first one can hold something else in place of the brookling, though never more than twice in a row.</summary>
        public bool MayMiss => Number == 1;

        public IEnumerable<GoodsData> Possible => [Sure, .. MayMiss ? [unluckyReward] : (GoodsData[])[], .. Random.Keys];
    }

    const float ChanceOfAnother = 0.3f;
    const int SurePurchase = 3;

    static readonly GoodsData unluckyReward = new("Dragon_Spotted_1_Root", 2);

    static readonly Dictionary<GoodsData, float>
        RandomRewardA = Weights("Dreamflower_5,2;Dreamflower_6,1;Life_Orb_5_Root,2;Life_Orb_6_Root,1;Treasure_Gem_1,1;Green_Tree_5,1"),
        RandomRewardB = Weights("Dreamflower_6,2;Dreamflower_7,1;Life_Orb_6_Root,2;Life_Orb_7_Root,1;Treasure_Gem_2,1;Green_Tree_6,1"),
        RandomRewardC = Weights("Dreamflower_7,2;LifeTree_1,1;Life_Orb_7_Root,2;Life_Orb_8_Root,1;Treasure_Gem_3,1;Green_Tree_7,1");

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.BPElfShop;
    public override bool IsOpen => UI_BillingGroup_Btn.ValueBpElfPackBtn.TryOpen;
    public override bool ShouldShowPip => LocalSaveManager.GetInt(Consts.AnniversaryBilling_ElfShopPip, 0) == 0;

    public static List<GoodsData> Choices => UI_BillingGroup_Btn.ValueBpElfPackBtn.DiamondShopRewardGroup;

    /// <summary>The brookling that the boxes are about. Null until one is chosen.</summary>
    public static GoodsData? Chosen => Choices.ElementAtOrDefault(LocalSaveManager.GetInt(Consts.AnniversaryBilling_SelectedType, 0) - 1);

    /// <summary>Until the first box is bought.</summary>
    public static bool CanChooseAgain => LocalSaveManager.GetInt(Consts.AnniversaryBilling_ShopBuy, 0) < 1;

    /// <summary>The next small box is sure to hold the brookling, as the first one is.</summary>
    public static bool IsFirst => LocalSaveManager.GetInt(Consts.AnniversaryBilling_MinimumGuaranteeTimes, 0) < 1;

    static Dictionary<GoodsData, float> Weights(string goods) => GoodsData.GetGoodsData(goods).Zip([0.25f, 0.15f, 0.25f, 0.15f, 0.1f, 0.1f]).ToDictionary();

    /// <param name="index">Of the choices; -1 for none.</param>
    public static void Choose(int index) => LocalSaveManager.SetInt(Consts.AnniversaryBilling_SelectedType, index + 1);

    /// <summary>The brookling, its nest, and two that are older. What does not exist is not sold.</summary>
    public static List<Box> BoxesOf(GoodsData chosen) =>
    [
        .. new Box[]
        {
            new(1, 190, chosen, 1, RandomRewardA),
            new(2, 490, new(chosen.goodsName.Replace("_Root", "").Replace("_1", "_Nest"), 1), 2, RandomRewardB),
            new(3, 990, new(chosen.goodsName.Replace("_1", "_2"), 2), 2, RandomRewardC),
        }.Where(static box => MatchObjectDefinition.ContainsKey(box.Sure.goodsName)),
    ];

    /// <summary>What was in it.</summary>
    public static TradeResult Buy(Box box, out List<GoodsData> content)
    {
        int times = LocalSaveManager.GetInt(Consts.AnniversaryBilling_MinimumGuaranteeTimes, 0);        // 0: never bought; else since when the brookling came last, from 1
        bool isLucky = !box.MayMiss || times < 1 || times % SurePurchase == 0 || Globals.Chance(ChanceOfAnother);
        content = [isLucky ? box.Sure : unluckyReward, .. Enumerable.Range(0, box.Draws).Select(_ => Globals.RandomElementWeighted(box.Random)!)];
        return Trade.Buy(
            CurrencyID.Premium, box.GemCost,
            [.. content.SelectMany(static goods => Enumerable.Repeat(new ShipCollectData(goods.goodsName, "", true), goods.goodsCount))],
            RewardFromType.BirthdayReward, () =>
        {
            if (box.MayMiss) LocalSaveManager.SetInt(Consts.AnniversaryBilling_MinimumGuaranteeTimes, isLucky ? 1 : times + 1);
            LocalSaveManager.SetInt(Consts.AnniversaryBilling_ShopBuy, LocalSaveManager.GetInt(Consts.AnniversaryBilling_ShopBuy, 0) + 1);
            LocalSaveManager.SetInt(Consts.AnniversaryBilling_ElfShopCost, LocalSaveManager.GetInt(Consts.AnniversaryBilling_ElfShopCost, 0) + box.GemCost);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.ElfBox, box.GemCost);
            QmAnalyticsHelper.SendPlain("elfbox", ("choose_elf", Chosen?.goodsName ?? ""), ($"box{box.GemCost}", 1));
            return true;
        });
    }
}
