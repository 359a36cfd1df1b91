namespace Nimbrook;

/// <summary>For a week after somebody has come back from far away, he finds five packs, some of them anew each day.</summary>
public sealed class UI_WelcomeBack_Btn : UI_BillingGroup_Btn_Item
{
    const int DaysOpen = 7;

    /// <summary>Those that are there once in all do not come back tomorrow.</summary>
    public static readonly LimitedPack[] Packs =
    [
        new(Billing.WelcomeBackBillingID1, GoodsData.GetGoodsData("gems,100"), 1, Consts.WelcomeBack_Limit1),
        new(Billing.WelcomeBackBillingID2, GoodsData.GetGoodsData("Dragon_Sharp_1_Root,1"), 1, Consts.WelcomeBack_Limit2),
        new(Billing.WelcomeBackBillingID3, GoodsData.GetGoodsData("gems,300;Dragon_Sharp_Nest,1;Dreamflower_6,1;Life_Orb_7_Root,1"), 3, Consts.WelcomeBack_Limit3),
        new(Billing.WelcomeBackBillingID4, GoodsData.GetGoodsData("gems,500;Dragon_Sharp_Nest,1;Green_Tree_6,1;Treasure_Gem_2,1"), 3, Consts.WelcomeBack_Limit4),
        new(Billing.WelcomeBackBillingID5, GoodsData.GetGoodsData("Dragon_Sharp_1_Root,2;Dragon_Sharp_2_Root,2;Dragon_Sharp_3_Root,2"), 1, Consts.WelcomeBack_Limit5),
    ];

    static readonly string[] values = ["+500%", "+500%", "+300%", "+300%", "+200%"];

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.WelcomeBack;
    public override IEnumerable<int> AllBillingIds => Packs.Select(static pack => pack.BillingId);
    public override bool IsOpen => Game.InAHomeArea && ReturnerState.returnRewardOpen && TimeLeft > TimeSpan.Zero;
    public override bool ShouldShowPip => LocalSaveManager.GetInt(Consts.WelcomeBack_Pip, 0) == 0;

    public static TimeSpan TimeLeft => ReturnerState.returnDate.AddDays(DaysOpen) - TimeC.Cn.Now;

    public static string ValueOf(LimitedPack pack) => LanguageManager.Percent(values[Array.IndexOf(Packs, pack)]);
    public static bool IsDaily(LimitedPack pack) => pack.LeftKey is Consts.WelcomeBack_Limit3 or Consts.WelcomeBack_Limit4 or Consts.WelcomeBack_Limit5;

    public override void BuySucceedCallBack(int billingId, List<GoodsData> goods) => Array.Find(Packs, pack => pack.BillingId == billingId)!.CountPurchase();
}
