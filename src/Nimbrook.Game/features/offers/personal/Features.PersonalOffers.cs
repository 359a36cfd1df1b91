namespace Nimbrook;

public static partial class Features
{
    static Feature PersonalOffers() => new()
    {
        ReadMarks = CRMOfferManager.Load,
        Records = [new("offers for one player", CRMOfferManager.Load)],
        Buttons = [Icon_BasePack.Of("PersonalOffersBtn", 60, "basket_front", Component_Vexa_CRMOfferMenu.TriggerMenu, static () => CRMOfferManager.IsOpen, static () => CRMOfferManager.Ends)],
        Purchases = Of((CRMOfferManager.BillingIds, CRMOfferManager.BuySucceedCallBack)),
        NewDay = CRMOfferManager.UpdateLoginCounter,
        PlaceReady = CRMOfferManager.AskToday,
        Tools = [new("ask for offers for this player", static () => CRMOfferManager.Ask().Forget())],
        Gallery =
        [
            new(Modal_CRMOffer.Template, static () => WithOffers(static () => Modal_CRMOffer.Show(CRMOfferManager.Offers[0])).Forget()),
            new(Component_Vexa_CRMOfferMenu.Template, static () => WithOffers(Component_Vexa_CRMOfferMenu.TriggerMenu).Forget()),
        ],
    };

    static async Task WithOffers(Action show)
    {
        await CRMOfferManager.Ask();
        if (CRMOfferManager.IsOpen) show();
    }
}
