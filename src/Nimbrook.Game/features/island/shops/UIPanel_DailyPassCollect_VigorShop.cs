namespace Nimbrook;

/// <summary>The weekly card: what it gives, and once it is the player's, how much of it he has had.</summary>
public sealed class UIPanel_DailyPassCollect_VigorShop : PopupUIBase
{
    // from the template
    public Label progress = null!, buyPrice = null!, count = null!;
    public Node nextDay = null!, endDay = null!, buyBtn = null!, okBtn = null!, NoBuy = null!, YouGot = null!;

    IslandMenu_ItemDefinition _item = null!;
    Action<int> received = null!;

    sealed class Data(IslandMenu_ItemDefinition item, Action<int> received) : PopupUIBaseData
    {
        public readonly IslandMenu_ItemDefinition Item = item;
        public readonly Action<int> Received = received;
    }

    /// <summary>What is due today is taken with it.</summary>
    /// <param name="received">Shows vigour that has come.</param>
    public static void Open(IslandMenu_ItemDefinition item, Action<int> received)
    {
        if (item.State == IslandMenu_ItemDefinition.CardState.Ended) return;

        if (item.TryReceive()) received(item.RewardCount);
        else if (item.State == IslandMenu_ItemDefinition.CardState.ToBuy) QmAnalyticsHelper.SendPlain("demonisland_shop3", ("itemid_weeklyCard", "show"));
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_DailyPassCollect_VigorShop, UILayer.PopupFront, hideOpenUI: false, afferentData: new Data(item, received));
    }

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data) => (_item, received) = (((Data)data).Item, ((Data)data).Received);

    public override void OnRefresh()
    {
        bool isBuy = _item.State == IslandMenu_ItemDefinition.CardState.ToBuy, isLast = !isBuy && _item.DaysLeft < 1;
        (NoBuy.IsOn, buyBtn.IsOn, YouGot.IsOn, okBtn.IsOn) = (isBuy, isBuy, !isBuy, !isBuy);
        (nextDay.IsOn, endDay.IsOn) = (!isBuy && !isLast, isLast);
        count.Text = $"+{_item.RewardCount}";
        buyPrice.Text = Globals.FormatWithCommas(_item.GetCurrentCost());
        Currencies.MarkPrice(buyPrice, Currencies.CanAfford(_item.CurrencyType, _item.GetCurrentCost()));
        progress.Text = isBuy
            ? LanguageManager.GetText("UI/DemonIsland/Billing/Tips_01").With(_item.SubscriptionDays)
            : LanguageManager.GetText("Dialogs/DailyPassCollect_Num").With(IslandMenu_ItemDefinition.DaysReceived, _item.SubscriptionDays);
    }

    /// <summary>The panel has said what it costs: there is no second question.</summary>
    public void Event_Buy()
    {
        int price = _item.GetCurrentCost();
        if (!Game.CanMakePurchase) Component_Vexa_PremiumPurchaseButton.SayThatBuyingIsOff();
        else if (Currencies.CanAffordOrTip(_item.CurrencyType, price, useInfoText: false) && _item.Buy(price) == TradeResult.Done)
        {
            QmAnalyticsHelper.SendPlain("demonisland_shop3", ("itemid_weeklyCard", "consume"), ("cost", price));
            AudioPlayer.PlaySound("SFX_BuyFromShop");
            received(_item.RewardCount);
            UberShopSystem.Refresh();
            OnRefresh();
        }
    }
}
