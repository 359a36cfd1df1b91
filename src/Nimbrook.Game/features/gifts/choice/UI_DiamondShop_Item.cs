namespace Nimbrook;

/// <summary>One thing in the shop of the weekly pass.</summary>
public sealed class UI_DiamondShop_Item : Component
{
    // from the template
    public UICommonIconItem IconItem = null!;
    public Label TimeLeft = null!, GemCostLabel = null!, DiscountNum = null!;
    public Node BuyBtn = null!, SoldOutBtn = null!, DiscountObj = null!;

    UI_DiamondShop_Btn.DiamondShopDataItem? item;

    MatchObjectDefinition? Kind => MatchObjectDefinition.GetDefinition(item!.Reward.goodsName);

    public void SetItemInfo(UI_DiamondShop_Btn.DiamondShopDataItem? item)
    {
        (this.item, Node.IsOn) = (item, item != null);
        if (item == null) return;

        IconItem.InitIconAsync(item.Reward.goodsName, item.Reward.goodsCount);
        DiscountObj.IsOn = item.UIDisplay_Num != 0;
        DiscountNum.Text = LanguageManager.Percent($"-{item.UIDisplay_Num}%");
    }

    public void UpdateItemInfo()
    {
        if (item == null) return;

        (BuyBtn.IsOn, SoldOutBtn.IsOn) = (item.Left > 0, item.Left < 1);
        TimeLeft.Text = LanguageManager.GetText("GiftCentre/Left").With(item.Left, item.TimesLimit);
        UI_BillingGroup_Item.ShowPrice(GemCostLabel, item.Price);
    }

    public void Event_BuyClicked() => UI_BillingGroup_Item.AskForGems(Kind?.Name ?? "", Kind, item!.Price, CompletePurchase);

    void CompletePurchase()
    {
        var result = item!.Buy();
        if (result == TradeResult.TooDear) Currencies.ShowNotEnoughPremiumCurrency();
        if (result != TradeResult.Done) return;

        GoodsShipManager.Instance.ReadyFlyToShip([new(item.Reward.goodsName, "", true)], IconItem.Node);
        GoodsShipManager.Instance.SayGain($"+{Kind?.Name}!");
        AudioPlayer.PlaySound("SFX_BuyFromShop");
        UIPanel_BillingGroup.RefreshOpen();
    }
}
