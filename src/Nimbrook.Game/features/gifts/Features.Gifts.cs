namespace Nimbrook;

public static partial class Features
{
    static Feature Gifts() => new()
    {
        Daily =
        [
            new(Consts.WelcomeBack_Pip, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit3, 3, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit4, 3, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit5, 1, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.BillingGroup_DailyPopup),
        ],
        Answers = { [CloudFuncC.FuncName.CDK] = new() { Data = static _ => NotBuilt.Yet("redeem codes") } },
    };
}
