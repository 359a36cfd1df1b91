namespace Nimbrook;

public static partial class Features
{
    static Feature MonthlyPasses() => new()
    {
        Purchases = { [ConcentrateWorkC.BillingID] = ConcentrateWorkC.Buy },
        AutoPanels =
        [
            new(AutoPanelMoment.Home, 71, static () => PayRechargeManager.TryOpenDailyPassPanel(isOwnCollect: false)),
            new(AutoPanelMoment.Home, 72, PayRechargeManager.TryOpenSubscriptionPanel),
        ],
        EverySecond = ConcentrateWorkC.SetHighLight,
        PlaceReady = ConcentrateWorkC.StopWork,
        LeavePlace = ConcentrateWorkC.StopWork,
        Gallery =
        [
            new("UIPanel_MonthlyCard", static () => UIPanel_MonthlyCard.Open(PremiumCurrencyPackDefinition.GetConcentrateWorkDefinition()!)),
            new("UIPanel_MonthlyCollect", static () => UIPanel_MonthlyCollect.Open(true, true, true)),
            new("UIPanel_PayRecharge", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_PayRecharge)),
        ],
    };
}
