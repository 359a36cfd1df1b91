namespace Nimbrook;

/// <summary>Offers the golden row of the trader's pass.</summary>
public sealed class UIPanel_BuyDailyQuestBP_Tips : PassTips
{
    /// <summary>Once, after it was bought here: whoever marks it as bought calls this afterwards. It goes with its panel.</summary>
    public static Action? BuyDailyQuestBPTipsCallBack;

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    protected override IEnumerable<GoodsData> Rewards => Manager.VipRewardDataItems.Select(static row => row.First);
    protected override int BillingId => DailyQuestManager.BillingID;
    protected override bool IsBought => Manager.IsBuyVip;
    protected override DateTime Ends => TimeC.Cn.Now.Date.AddDays(1);              // it is offered at the last row, and the next trade begins another pass

    protected override void Pay()
    {
        BuyDailyQuestBPTipsCallBack = () =>
        {
            ClickCloseBtnEvent();
            if (!Manager.ReclaimReady) Manager.ReceiveAll();
        };
        Billing.Instance.PayWithPayload(new(DailyQuestManager.BillingID));
    }

    public override void OnRemove() => BuyDailyQuestBPTipsCallBack = null;
}
