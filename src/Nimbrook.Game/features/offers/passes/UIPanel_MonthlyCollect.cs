namespace Nimbrook;

/// <summary>What has just come from the passes today, and for how many more days there is something.</summary>
public sealed class UIPanel_MonthlyCollect : PopupUIBase
{
    sealed class Data(List<GoodsData> goods, int daysLeft) : PopupUIBaseData
    {
        public readonly List<GoodsData> Goods = goods;
        public readonly int DaysLeft = daysLeft;
    }

    // from the template
    public List<UICommonIconItem> icons = [];
    public Label _go_comeBackTomorrow = null!;

    /// <summary>The gems of several come together.</summary>
    public static void Open(bool AddMonthlyCard, bool AddSubscribe, bool AddConcentrateWork)
    {
        int gems = (AddMonthlyCard ? DailyPass.Instance?.GemsPerDay ?? 0 : 0) + (AddConcentrateWork ? ConcentrateWorkC.GetGemPerDay : 0);
        int ofCard = AddMonthlyCard ? DailyPass.DaysLeft : 0;
        int ofWork = AddConcentrateWork ? ConcentrateWorkC.GetRemainDay : 0;
        int ofSubscription = AddSubscribe ? PayRechargeManager.GetRemainDay(PayRechargeManager.PanelType.Subscription) - 1 : 0;
        int daysLeft = Math.Max(ofCard, Math.Max(ofWork, ofSubscription));
        List<GoodsData> goods = gems > 0 ? [new("gems", gems)] : [];
        if (AddSubscribe) goods.AddRange(UI_VipClaim_Btn.GiftOfSubscription);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MonthlyCollect, UILayer.PopupNear, hideOpenUI: false, afferentData: new Data(goods, daysLeft));
    }

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        icons.ShowGoods(((Data)data).Goods);
        int days = ((Data)data).DaysLeft;
        _go_comeBackTomorrow.Text = days > 0 ? LanguageManager.GetText("Passes/MoreDays").With(days) : LanguageManager.GetText("Passes/LastDay");
    }
}
