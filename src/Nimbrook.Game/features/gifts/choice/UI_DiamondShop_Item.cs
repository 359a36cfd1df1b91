/*
 * Shows one shop entry and sells it for gems. SetItemInfo binds the entry and fills in what stays
 * the same, while UpdateItemInfo shows what a purchase changes and does nothing until an entry is
 * bound. A click asks the player through AskForGems, and CompletePurchase, run from its callback,
 * lets the entry itself trade and count.
 */
namespace Nimbrook;

/// <summary>One thing in the shop of the weekly pass.</summary>
public sealed class UI_DiamondShop_Item : Component
{
    // from the template
    public UICommonIconItem IconItem = null!;
    public Label TimeLeft = null!, GemCostLabel = null!, DiscountNum = null!;
    public Node BuyBtn = null!, SoldOutBtn = null!, DiscountObj = null!;

    UI_DiamondShop_Btn.DiamondShopDataItem? item;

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

    public void Event_BuyClicked()
    {
        var (sold, kind) = (item!, MatchObjectDefinition.GetDefinition(item!.Reward.goodsName));
        UI_BillingGroup_Item.AskForGems(kind?.Name ?? "", kind, sold.Price, () => CompletePurchase(sold));     // another week may begin before he answers
    }

    /// <summary>
    /// Buy charges, gives the goods and lowers the count by itself, so what follows a Done result
    /// is display alone.
    /// </summary>
    void CompletePurchase(UI_DiamondShop_Btn.DiamondShopDataItem sold)
    {
        var result = sold.Buy();
        if (result == TradeResult.TooDear) Currencies.ShowNotEnoughPremiumCurrency();
        if (result != TradeResult.Done) return;

        // One piece flies whatever the count: with a goodsCount of 3, Buy hands over three pieces
        // and a single one is seen moving.
        GoodsShipManager.Instance.ReadyFlyToShip([new(sold.Reward.goodsName, "", true)], IconItem.Node);
        GoodsShipManager.Instance.SayGain($"+{MatchObjectDefinition.GetDefinition(sold.Reward.goodsName)?.Name}!");
        AudioPlayer.PlaySound("SFX_BuyFromShop");
        UIPanel_BillingGroup.RefreshOpen();
    }
}
