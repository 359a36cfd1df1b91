namespace Nimbrook;

public static partial class Features
{
    static Feature Gifts() => new()
    {
        Tables = [new("the shop of the weekly pass", UI_DiamondShop_Btn.Load)],
        GameReady = UI_BillingGroup_Btn.AStart,
        EverySecond = UI_BillingGroup_Btn.CheckStatus,
        Buttons =
        [
            new("BillingGroupBtn", HudRow.Offers)
            {
                Order = 5, Icon = "icon_gift", Tapped = UI_BillingGroup_Btn.Event_BtnClicked, Shows = static _ => UI_BillingGroup_Btn.isOpen, After = TutorStep.Tip_AllAsleep, News = static () => UI_BillingGroup_Btn.News,
            },
        ],
        AutoPanels = [new(AutoPanelMoment.Home, 60, UI_BillingGroup_Btn.Push)],
        Daily =
        [
            new(Consts.WelcomeBack_Pip, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit3, 3, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit4, 3, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit5, 1, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.BillingGroup_DailyPopup),
        ],
        Purchases = UI_BillingGroup_Btn.Purchases,
        Answers = { [CloudFuncC.FuncName.CDK] = new() { Data = static _ => NotBuilt.Yet("redeem codes") } },
    };
}
