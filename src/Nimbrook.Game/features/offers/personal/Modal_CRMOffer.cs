namespace Nimbrook;

/// <summary>One of the things that were put aside for the player, for gems or for money.</summary>
public sealed class Modal_CRMOffer : PackPanel
{
    sealed class Data(OvCRMOffer offer) : PopupUIBaseData
    {
        public readonly OvCRMOffer Offer = offer;
    }

    public const string Template = "UIPanel_CRMOffer";

    // from the template
    public Label packNameLabel = null!, buyLabel = null!, savingsLabel = null!, descriptionLabel = null!;
    public Node buyButton = null!, onItsWay = null!, gemIcon = null!, frame = null!;
    public Image offerImage = null!;
    public UI_Basket basket = null!;
    public List<Node> lands = [];

    OvCRMOffer activeCRMOffer = null!;

    protected override bool IsOffered => CRMOfferManager.Offers.Contains(activeCRMOffer);
    protected override DateTime Ends => activeCRMOffer.EndTime;

    public static void Show(OvCRMOffer offer) => UIManager.Instance.OpenUIPanel(Template, UILayer.PopupNear, afferentData: new Data(offer));

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        activeCRMOffer = ((Data)data).Offer;
        activeCRMOffer.Show(packNameLabel, buyLabel, gemIcon, savingsLabel);
        descriptionLabel.Text = activeCRMOffer.GetLocalizedDescription;
        basket.Show(activeCRMOffer.OfferedItems);
        for (int i = 0; i < lands.Count; i++) lands[i].IsOn = i < CRMOfferManager.LandsIn(activeCRMOffer);
        ShowPicture().Forget();
    }

    /// <summary>Comes when it comes; the offer can do without.</summary>
    async Task ShowPicture()
    {
        frame.IsOn = false;
        if (await CRMImageDownloader.Instance.GetImage(activeCRMOffer.ImageLink) is not { } picture || IsDestroyed) return;

        offerImage.Picture = picture;
        frame.IsOn = true;
    }

    protected override void Refresh()
    {
        onItsWay.IsOn = !activeCRMOffer.IsGemPurchase && Billing.HasOpenOrder(activeCRMOffer.BillingId);
        buyButton.IsOn = !onItsWay.IsOn;
    }

    public void OnClickBuyButton()
    {
        var from = basket.items.ConvertAll(static item => item.Node);
        if (!activeCRMOffer.IsGemPurchase) Buy(activeCRMOffer.BillingId, activeCRMOffer.OfferedItems, [.. from]);
        else
        {
            GivesFrom = [.. from];
            if (!CRMOfferManager.BuyForGems(activeCRMOffer)) return;

            AudioPlayer.PlaySound("SFX_BuyFromShop");
            Icon_BasePack.RefreshState();
            ClickCloseBtnEvent();
        }
    }

    protected override void OnBought()
    {
        if (isShowUI) ClickCloseBtnEvent();
    }
}
