namespace Nimbrook;

public static partial class Features
{
    static Feature GemShop() => new()
    {
        Buttons = [new("VipClaimBtn", HudRow.Left) { Order = 60, Icon = "gems_pouch", Tapped = UI_VipClaim_Btn.Pressed, After = TutorStep.Tip_ItemStore, Shows = static place => place.IsAHomeArea && UI_VipClaim_Btn.Shows, News = static () => UI_VipClaim_Btn.ToCollect }],
        Purchases = { [DailyPass.BillingID] = DailyPass.NewDailyPassPurchased },
        EverySecond = Component_Vexa_PremiumPurchaseButton.UpdateStatusForCurrentNoPurchaseMode,
    };
}
