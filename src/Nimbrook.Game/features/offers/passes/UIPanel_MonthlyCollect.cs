namespace Nimbrook;

/// <summary>What has just come from the passes today, and whether there is more tomorrow.</summary>
public sealed class UIPanel_MonthlyCollect : PopupUIBase
{
    sealed class Data(List<GoodsData> goods, bool hasTomorrow) : PopupUIBaseData
    {
        public readonly List<GoodsData> Goods = goods;
        public readonly bool HasTomorrow = hasTomorrow;
    }

    // from the template
    public List<UICommonIconItem> icons = [];
    public Node _go_comeBackTomorrow = null!;

    /// <summary>The gems of several come together.</summary>
    public static void Open(bool AddMonthlyCard, bool AddSubscribe, bool AddConcentrateWork)
    {
        int gems = (AddMonthlyCard ? DailyPass.Instance?.GemsPerDay ?? 0 : 0) + (AddConcentrateWork ? ConcentrateWorkC.GetGemPerDay : 0);
        bool hasTomorrow = AddMonthlyCard && DailyPass.Instance is { DaysLeftToCollect: > 0 } || AddConcentrateWork && ConcentrateWorkC.GetRemainDay > 0 || AddSubscribe && PayRechargeManager.GetRemainDay(PayRechargeManager.PanelType.Subscription) > 1;
        List<GoodsData> goods = gems > 0 ? [new("gems", gems)] : [];
        if (AddSubscribe) goods.AddRange(UI_VipClaim_Btn.GiftOfSubscription);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MonthlyCollect, UILayer.PopupNear, hideOpenUI: false, afferentData: new Data(goods, hasTomorrow));
    }

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        icons.ShowGoods(((Data)data).Goods);
        _go_comeBackTomorrow.IsOn = ((Data)data).HasTomorrow;
    }
}
