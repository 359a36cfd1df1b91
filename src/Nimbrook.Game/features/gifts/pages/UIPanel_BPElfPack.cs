namespace Nimbrook;

/// <summary>The pack of the day in a brooklings' week.</summary>
public sealed class UIPanel_BPElfPack : LimitedPackPage
{
    protected override LimitedPack Pack => UI_BillingGroup_Btn.ValueBpElfPackBtn.DailyPack!;
    protected override TimeSpan RemainingTime => TimeC.Helper.CountDownToTomorrow();

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.AnniversaryBilling_ElfPackPip, 1);
    }

    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods) => LimitedPack.CountPurchase(Consts.AnniversaryBilling_BuyLimitPay1);
}
