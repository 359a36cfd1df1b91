namespace Nimbrook;

public static partial class Features
{
    static Feature GemShop() => new()
    {
        ReadPlayer = static _ =>
        {
            DailyPass.CountMissedDays();
            ShopSaveManager.PutRight();
        },
        Buttons =
        [
            new("VipClaimBtn", HudRow.Left)
            {
                Shelf = Shelf.Today,
                Order = 60,
                Icon = "icon_gem",
                Tapped = UI_VipClaim_Btn.Pressed,
                After = TutorStep.Tip_ItemStore,
                Shows = static place => place.IsAHomeArea && UI_VipClaim_Btn.Shows,
                News = static () => UI_VipClaim_Btn.ToCollect,
                Take = static () => UI_VipClaim_Btn.Collect(),
            },
        ],
        Purchases = { [DailyPass.BillingID] = DailyPass.NewDailyPassPurchased, [Billing.SubscriptionBillindID] = UI_VipClaim_Btn.SubscriptionPurchased },
        Lasting = [new([Billing.SubscriptionBillindID], static () => !LocalDB.subscribeState, UI_VipClaim_Btn.BeginSubscription)],
        PlaceReady = Component_Vexa_WorldPremiumShortcut.Bring,
        EverySecond = Component_Vexa_PremiumPurchaseButton.UpdateStatusForCurrentNoPurchaseMode,
    };
}
