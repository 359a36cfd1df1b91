/*
 * Handles a tap on a shop card: a locked ware tells of stars, one that is ready is unlocked, and
 * an open one is bought. Premium wares pass through a confirmation, others go straight to
 * CompletePurchase, which lets the ware trade and then shows the result. Unlocking and buying
 * share one DoubleTap: each success notes a first tap, and Event_Pressed drops a purchase that
 * counts as the second.
 */
namespace Nimbrook;

// From the tap on a card to the thing in the ship.
public sealed partial class CommonShopCardItem
{
    const float SecondsToReadBubble = 0.7f, PunchSeconds = 0.4f;

    readonly DoubleTap purchase = new();

    public void Event_Pressed()
    {
        if (ware == null) return;
        if (ware.Locked)
        {
            UIPanel_MainPanel.TellOfStars();                    // those of islets count, not all that the player has
            return;
        }
        if (ware.ReadyToUnlock)
        {
            Unlock(ware);
            return;
        }
        if (ware.IsSoldOut || purchase.IsSecond) return;     // a double tap buys one, the second is dearer; one that unlocks buys nothing

        int price = ware.GetCurrentCost();
        // For premium wares the check of the gems is skipped while purchases are off, so that the
        // dialog still opens and can say so.
        if (ware.CurrencyType != CurrencyID.Premium) CompletePurchase(ware, price);
        else if (!Game.CanMakePurchase || Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) TryConfirmPurchase(price);
    }

    public void Event_Info() => UIGlobal.ShowDrawnObjectInfoWindow(ware?.ObjectDef, hideFirstUI: false);

    void Unlock(ShopWare opened)
    {
        if (!OfferClaim.Run(() => ShopSaveManager.NewUnlockActivated(opened.SaveID))) return;

        // The ware is open from now on, so without this the second half of a double tap would go
        // on to buy it.
        purchase.NoteFirst();
        AudioPlayer.PlaySound("SFX_Unlock");
        AudioPlayer.PlaySound("SFX_LevelComplete_1");
        UberShopSystem.Refresh();
        m_drawnShopItemIcon.Punch();
        Globals.CreateParticlesOverUI("fx_click_ShopItem_Unlock", m_itemName, Node).Forget();
    }

    /// <summary>Nobody spends gems by mistake. Where buying is switched off, it says so instead.</summary>
    void TryConfirmPurchase(int price)
    {
        // The answer comes later, so the callback keeps the ware and the price that were asked
        // about instead of reading the card's field again.
        var (asked, kind) = (ware!.AsShown, ware.ObjectDef!);
        ModalConfirmPurchaseDefinition.Ask(UILayer.PopupFront, kind.Name, kind.DescriptionShort_Base, CurrencyID.Premium, price, kind, () => CompletePurchase(asked, price));
    }

    void CompletePurchase(ShopWare ware, int price)
    {
        switch (ontoBoard ? ware.BuyOntoBoard(price) : ware.Buy(price))
        {
            case TradeResult.Done:
                purchase.NoteFirst();
                ShowPurchase(ware);
                break;
            case TradeResult.TooDear when ware.CurrencyType == CurrencyID.Premium:
                Currencies.ShowNotEnoughPremiumCurrency();
                break;
            case TradeResult.TooDear:
                ShowBubble(ware.CurrencyType == CurrencyID.Stone ? "TaskResult/LessOre" : "TaskResult/LessGold");
                break;
        }
        // Runs after each result, also after a failed trade or one without a case above.
        UpdateInfo();
        UberShopSystem.Refresh();
    }

    void ShowPurchase(ShopWare bought)
    {
        GoodsShipManager.Instance.ReadyFlyToShip([new(bought.PrefabName, "", false)], m_drawnShopItemIcon.Node);
        GoodsShipManager.Instance.SayGain(bought.Gain);
        AudioPlayer.PlaySound("SFX_BuyFromShop");
        Tween.PunchScale(m_drawnShopItemIcon.Node, new(0.15f, 0.15f, 0), PunchSeconds);
    }

    void ShowBubble(string text)
    {
        // A bubble in view keeps its one timer; another tap neither restarts nor doubles it.
        if (NotEnoughCurrencies.IsOn) return;

        NotEnoughText.Text = LanguageManager.GetText(text);
        NotEnoughCurrencies.IsOn = true;
        Tween.PunchScale(NotEnoughCurrencies, new(0.1f, 0.1f, 0), PunchSeconds);
        // The card can be gone when the time is up, hence the test of the node.
        DelayInvoke.DelayDo(() => { if (NotEnoughCurrencies) NotEnoughCurrencies.IsOn = false; }, SecondsToReadBubble);
    }
}
