using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>A chest that new land uncovers. With its gems the player gets three things, which he picks.</summary>
public sealed class ChestAutomaticRegister : LandOffer
{
    /// <param name="View">The chest, open.</param>
    /// <param name="Percent">How much more it holds than the same money buys elsewhere.</param>
    sealed record Size(string Template, string View, int BillingId, int Gems, int Percent, string Setting, GroupLibUseType Use, string Pool);

    const int ShareOfGift = 20;                         // where it costs nothing: of so many gems one, or all others were worth nothing

    static readonly Size[] sizes =
    [
        new(
            "Element_GiftChest_Customized_1", "casket_great_open_2", Billing.DeluxeOptionalChestBillingID1, 1000, 600, "item1", GroupLibUseType.DeluxeOptionalPack1,
            "Life_Orb_6_Root,2;LifeTree_2,1;Element_SoulEgg_3,4;RainbowFlower_4,2"),
        new(
            "Element_GiftChest_Customized_2", "casket_great_open_3", Billing.DeluxeOptionalChestBillingID2, 2500, 700, "item2", GroupLibUseType.DeluxeOptionalPack2,
            "Life_Orb_7_Root,2;LifeTree_3,1;Element_SoulEgg_4,3;RainbowFlower_5,2"),
        new(
            "Element_GiftChest_Customized_3", "chest_open_5", Billing.DeluxeOptionalChestBillingID3, 5000, 800, "item3", GroupLibUseType.DeluxeOptionalPack3,
            "Life_Orb_8_Root,2;LifeTree_5,1;Element_SoulEgg_5,5;RainbowFlower_6,2"),
    ];

    static readonly PackConfig<JsonObject> pools = new(nameof(RemoteConfigKey.deluxe_optional_chest));

    Size size => Array.Find(sizes, size => size.Template == drawnObject.GetPrefabName) ?? sizes[0];

    public override int BillingID => size.BillingId;
    public override TimeSpan KeepingTime => TimeSpan.FromDays(1);
    public override List<GoodsData> Goods => [new("gems", UIGlobal.HasPrice(BillingID) ? size.Gems : size.Gems / ShareOfGift)];
    public int Percent => size.Percent;
    public string View => size.View;

    /// <summary>What the player picks from.</summary>
    public List<GoodsData> Pool =>
        [.. (RewardItemSystem.ParseRewardGroup(pools.Value?[size.Setting]?.ToString(), size.Use) ?? RewardItemSystem.ParseRewardGroup(size.Pool)!).groupData
            .Where(static thing => MatchObjectDefinition.ContainsKey(thing.name))
            .Select(static thing => thing.ToGoods())];

    protected override string Panel => Consts.UIPanel_DeluxeOptionalChest;
    protected override string Page => "LandChestAutomatic";
    protected override string TimeKey => "born" + drawnObject.GetPrefabName + drawnObject.m_guid;

    string LandKey => "CAR" + drawnObject.GetPrefabName + drawnObject.m_guid;

    /// <summary>The land under which it lay; -1 for one that came otherwise.</summary>
    public int BirthLandIndex => LocalSaveManager.GetInt(LandKey, -1);

    public void RegisterNewChestIndex(int index)
    {
        LocalSaveManager.SetInt(LandKey, index);
        Tell();
    }

    public void Tell(params (string Key, object Value)[] what) => QmAnalyticsHelper.SendPlain("deluxe_optional_chest", [("showarea_deluxe_optional_chest", BirthLandIndex), .. what, ("price", BillingID)]);

    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        string key = Consts.DeluxeOptionalChest_CountBuyTime + billingId;
        LocalSaveManager.SetInt(key, LocalSaveManager.GetInt(key, 0) + 1);
        QmAnalyticsHelper.SendPlain("deluxe_optional_chest", ("purchase_time", 1), ("user_purchase_time", LocalSaveManager.GetInt(key, 0)), ("price", billingId));
    }
}
