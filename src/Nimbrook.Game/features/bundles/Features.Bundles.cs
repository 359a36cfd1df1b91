namespace Nimbrook;

public static partial class Features
{
    static Feature Bundles() => new()
    {
        Tables = [new("star chests", StarChests.Load)],
        ChestPaid = StarChests.Paid,
        EverySecond = StarChests.Look,
        Tools = [new("let a star chest fall", StarChests.LetFall)],
        Buttons =
        [
            new("ManualTimedOfferBtn", HudRow.Offers)
            {
                Shelf = Shelf.Shop,
                Order = 10,
                Icon = "icon_gift",
                Tapped = BundleService.Show,
                TitleNow = static () => BundleService.Pack?.PackNameKey ?? "Board/ManualTimedOfferBtn",
                Shows = static place => place.IsAHomeArea && BundleService.Status == BundleStatus.ACTIVE,
                Ends = static () => TimeC.Server.Now().AddSeconds(BundleService.SecondsLeft),
            },
        ],
        AutoPanels = [new(AutoPanelMoment.Home, 90, BundleService.Offer)],
        Purchases = { [BundleService.BillingId] = BundleService.BuySucceedCallBack },
    };
}
