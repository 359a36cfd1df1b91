namespace Nimbrook;

public static partial class Features
{
    static Feature MonthlyPasses() => new()
    {
        Purchases = { [ConcentrateWorkC.BillingID] = ConcentrateWorkC.Buy },
        Lasting = [new([ConcentrateWorkC.BillingID], static () => !ConcentrateWorkC.IsBuyAndValid, ConcentrateWorkC.Begin)],
        EverySecond = ConcentrateWorkC.SetHighLight,
        PlaceReady = ConcentrateWorkC.StopWork,
        LeavePlace = ConcentrateWorkC.StopWork,
        Offers =
        [
            new("more days of gems", static () => PayRechargeManager.WhyClosed(PayRechargeManager.PanelType.DailyPass), static () => PayRechargeManager.Open(PayRechargeManager.PanelType.DailyPass)),
            new("more days of eggs", static () => PayRechargeManager.WhyClosed(PayRechargeManager.PanelType.Subscription), static () => PayRechargeManager.Open(PayRechargeManager.PanelType.Subscription)),
        ],
        Tools = [new("the focus pass", static () => OfferClaim.Run(static () => ConcentrateWorkC.Buy(ConcentrateWorkC.BillingID, [])))],
        Gallery =
        [
            new("UIPanel_MonthlyCard", static () => UIPanel_MonthlyCard.Open(PremiumCurrencyPackDefinition.GetConcentrateWorkDefinition()!)),
            new("UIPanel_MonthlyCollect", static () => UIPanel_MonthlyCollect.Open(AddMonthlyCard: true, AddSubscribe: true, AddConcentrateWork: true)),
            new("UIPanel_ConfirmSubscribe", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ConfirmSubscribe)),
            new("UIPanel_PayRecharge", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_PayRecharge)),
        ],
    };
}
