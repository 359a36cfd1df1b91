namespace Nimbrook;

/// <summary>The first chest that a newcomer finds. It does not wait long.</summary>
public sealed class DeluxeNewbieChest : LandOffer
{
    const int StepOfLadder = 2;

    public override int BillingID => Billing.DeluxeChestBillingID3;
    public override TimeSpan KeepingTime => TimeSpan.FromMinutes(30);
    public override List<GoodsData> Goods => Contents;
    public static List<GoodsData> Contents => GoodsData.GetGoodsData("Dragon_Sharp_Nest,5;Mystery_Egg_3_Nest,1");

    protected override string Panel => Consts.UIPanel_SuperDeluxeChest;
    protected override string Page => "LandChestDeluxe";
    protected override string TimeKey => "DNC" + drawnObject.GetPrefabName + drawnObject.m_guid;

    protected override void Open(QmAnalyticsHelper.ActionType action)
    {
        LocalSaveManager.SetInt(Consts.DeluxeChest_Enable, 1);
        LocalSaveManager.SetInt(Consts.DeluxeChest_Show, 1);
        Count(Consts.DeluxeChest_Click);
        base.Open(action);
    }

    static void Count(string key) => LocalSaveManager.SetInt(key, LocalSaveManager.GetInt(key, 0) + 1);

    /// <summary>Whoever begins with it has the first steps of the ladder behind him.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        Count(Consts.DeluxeChest_BigBuy);
        LocalSaveManager.SetInt(Consts.PP_Progress, Math.Max(StepOfLadder, LocalSaveManager.GetInt(Consts.PP_Progress, 0)));
    }

    public static void CountClick() => Count(Consts.DeluxeChest_BigClick);
}
