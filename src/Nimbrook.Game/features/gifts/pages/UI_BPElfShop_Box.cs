namespace Nimbrook;

/// <summary>One box: what is surely in it, what may be in it, and its price.</summary>
public sealed class UI_BPElfShop_Box : Component
{
    // from the template
    public UICommonIconItem IconItem = null!;
    public Label titleCard = null!, GemCostLabel = null!, draws = null!;
    public List<UICommonIconItem> possible = [];
    public Node FirstBuyObj = null!, PossibleObj = null!;

    UI_BPElfShop_Btn.Box? box;

    public void SetInfo(UI_BPElfShop_Btn.Box? box)
    {
        (this.box, Node.IsOn) = (box, box != null);
        if (box == null) return;

        IconItem.InitIconAsync(box.Sure.goodsName, box.Sure.goodsCount);
        titleCard.Text = LanguageManager.GetText("UI/Birthday/ShopElf_ChestTitle").With(MatchObjectDefinition.GetDefinition(box.Sure.goodsName)!.Name);
        possible.ShowGoods(box.Possible.Skip(1));
        draws.Text = LanguageManager.GetText("GiftCentre/Draws").With(box.Draws);
    }

    public void OnRefresh()
    {
        if (box == null) return;

        UI_BillingGroup_Item.ShowPrice(GemCostLabel, box.GemCost);
        FirstBuyObj.IsOn = !box.MayMiss || UI_BPElfShop_Btn.IsFirst;
        PossibleObj.IsOn = !FirstBuyObj.IsOn;
    }

    public void Event_RandomPoolDisplay() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChestOpen_Common, UILayer.PopupNear, ShowUIType.AddFirst, hideOpenUI: false, success: panel =>
        (panel as UIPanel_ChestOpen_Common).Alive()?.UpdatePool([.. box!.Possible.Select(static goods => new RewardItemSystem.RewardID(goods.goodsName, goods.goodsCount))], allowRepeat: true));

    public void Event_BuyBtnClick() => UI_BillingGroup_Item.AskForGems(titleCard.Text, MatchObjectDefinition.GetDefinition(box!.Sure.goodsName), box.GemCost, CompletePurchase);

    void CompletePurchase()
    {
        var result = UI_BPElfShop_Btn.Buy(box!, out var content);
        if (result == TradeResult.TooDear) Currencies.ShowNotEnoughPremiumCurrency();
        if (result != TradeResult.Done) return;

        GoodsShipManager.Instance.ReadyFlyToShip([.. content.Select(static goods => new ShipCollectData(goods.goodsName, "", true))], IconItem.Node);
        AudioPlayer.PlaySound("SFX_BuyFromShop");
        UIManager.Show(
            new ModalDefinition_DailyPassConfirm_v2(
                content, titleCard.Text, "", LanguageManager.GetText("GiftCentre/WasInBox"), UIBtnType.Green, LanguageManager.GetText("UI/Btn/OK")),
            UILayer.PopupFront, hideOpenUI: false);
        UIPanel_BillingGroup.RefreshOpen();
    }
}
