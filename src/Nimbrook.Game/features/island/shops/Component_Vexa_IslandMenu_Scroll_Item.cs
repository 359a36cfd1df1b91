namespace Nimbrook;

/// <summary>Vigour on the shelf, with its price; of a weekly card what it has for today.</summary>
public sealed class Component_Vexa_IslandMenu_Scroll_Item : Component
{
    const float RoomForPicture = 150;

    // from the template
    public Image window = null!, heap = null!, buyBtn = null!, currencyIcon = null!;
    public Label Title = null!, rewardCount = null!, leftTipText = null!, buyPrice = null!;
    public Node leftTip = null!, goldenFrame = null!, soldOutBtn = null!;

    IslandMenu_ItemDefinition? m_itemDefinition;

    /// <summary>Without a pack the card is not there.</summary>
    public void SetInfo(IslandMenu_ItemDefinition? pack)
    {
        (m_itemDefinition, Node.IsOn) = (pack, pack != null);
        if (pack == null) return;

        Title.Text = LanguageManager.GetText(pack.TitleName);
        rewardCount.Text = pack.isSubscription ? $"{pack.RewardCount} × {pack.SubscriptionDays}" : $"+{pack.RewardCount}";
        heap.ShowFitted(pack.isSubscription ? "icon_clock" : $"vigour_{Math.Clamp(pack.order, 1, 3)}", RoomForPicture);
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        if (m_itemDefinition is not { } pack) return;

        var state = pack.State;
        bool isMine = state is IslandMenu_ItemDefinition.CardState.ToReceive or IslandMenu_ItemDefinition.CardState.Tomorrow, isSoldOut = pack.IsSoldOut && !isMine;
        goldenFrame.IsOn = state == IslandMenu_ItemDefinition.CardState.ToReceive;
        window.PictureName = goldenFrame.IsOn ? "window_sun" : isSoldOut ? "window_mist" : "window_sky";
        soldOutBtn.IsOn = isSoldOut;
        leftTip.IsOn = isMine || !pack.isSubscription && pack.Left > 0;
        if (leftTip.IsOn) leftTipText.Text = LanguageManager.GetText(isMine ? "Script/Smart_Timed_Shop_Day_Left" : "Script/Smart_Timed_Shop_Quantity_Left").With(isMine ? pack.DaysLeft : pack.Left ?? 0);

        if (state == IslandMenu_ItemDefinition.CardState.ToReceive) Say(UIBtnType.Green, "", LanguageManager.GetText("Dialogs/Messaging_Claim"));
        else if (state == IslandMenu_ItemDefinition.CardState.Tomorrow) Say(UIBtnType.Grey, "", LanguageManager.GetText("Shop/BackTomorrow"));
        else if (isSoldOut) Say(UIBtnType.Grey, "icon_clock", UIGlobal.GetFormatTime((pack.ComesBack ?? TimeC.Cn.Now) - TimeC.Cn.Now));
        else if (pack.isBilling) Say(UIBtnType.Green, "", null);
        else Say(UIBtnType.Yellow, Currencies.PictureOf(pack.CurrencyType), Globals.FormatWithCommas(pack.GetCurrentCost()));
        Currencies.MarkPrice(buyPrice, state != IslandMenu_ItemDefinition.CardState.ToBuy || isSoldOut || pack.isBilling || Currencies.CanAfford(pack.CurrencyType, pack.GetCurrentCost()));
    }

    /// <param name="text">None: its price in money.</param>
    void Say(UIBtnType look, string icon, string? text)
    {
        UIGlobal.SetButtonLook(buyBtn, buyPrice, look);
        buyPrice.ShowPrice(m_itemDefinition!.BillingID, text);
        currencyIcon.Node.IsOn = icon != "";
        currencyIcon.PictureName = icon;
        buyPrice.Node.Position = buyPrice.Node.Position with { X = icon == "" ? 0 : currencyIcon.Size.X / 2 };
    }

    public void Event_Pressed()
    {
        var pack = m_itemDefinition!;
        if (pack.isSubscription) UIPanel_DailyPassCollect_VigorShop.Open(pack, FlyToPurse);
        else if (pack.IsSoldOut) return;
        else if (pack.isBilling) PayFor(pack);
        else if (pack.GetCurrentCost() is var price && pack.CurrencyType != CurrencyID.Premium) Buy(pack, price);
        else if (!Game.CanMakePurchase || Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false))
            ModalConfirmPurchaseDefinition.Ask(UILayer.PopupFront, Title.Text, pack.CurrencyType, price, null, () => Buy(pack, price));
    }

    void PayFor(IslandMenu_ItemDefinition pack)
    {
        QmAnalyticsHelper.SendPlain("shop_potionpack", ($"click_id{pack.BillingID - Billing.IslandUberShopBillingID1 + 1}", 1));
        Billing.Instance.MainPayWithCallBack(pack.BillingID, [new(GoodsType.IslandEnergy, "IslandEnergy", pack.RewardCount)], () => { if (!IsDestroyed) ShowPurchase(pack); });
    }

    void Buy(IslandMenu_ItemDefinition pack, int price)
    {
        if (pack.Buy(price) == TradeResult.Done && !IsDestroyed) ShowPurchase(pack);
    }

    /// <summary>The stall stands before the player's other counters.</summary>
    internal void FlyToPurse(int vigour) => UICollectEffect.StartPlay(UICollectEffectType.IslandEnergy, heap.Node, Node.Above<IslandShopPage>().Alive()?.purse.FlyTargetTransform, vigour);

    void ShowPurchase(IslandMenu_ItemDefinition pack)
    {
        FlyToPurse(pack.RewardCount);
        AudioPlayer.PlaySound("SFX_BuyFromShop");
        UberShopSystem.Refresh();
    }
}
