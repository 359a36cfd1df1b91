namespace Nimbrook;

/// <summary>More vigour for the craftsmen: a helping, a clip, a card. Whoever wants none of it reads when it has come back by itself.</summary>
public sealed class UIPanel_EnergyShop : PopupUIBase
{
    // from the template
    public Image buyBtn = null!, currencyIcon = null!;
    public Label energyPrice = null!, energyRefreshTime = null!, LuckyDrawTime = null!, fullAgain = null!;
    public Node LuckyBtn = null!, LuckyNoBtn = null!, helping = null!;

    int shownSecond = -1;
    HightLightUIItem? liftedBar;

    /// <summary>Also where something costs more vigour than the player has.</summary>
    public static void Open() => UI_EnergyShop_Btn.Event_Click();

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (!liftedBar) liftedBar = UIPanel_MainPanel.LiftBar(CurrencyID.IslandEnergy);
        Refresh();
    }

    public override void OnHideBegin()
    {
        if (liftedBar) liftedBar!.Destroy();
        liftedBar = null;
    }

    protected override void OnFrame()
    {
        if (TimeC.Cn.Now.Second != shownSecond) Refresh();
    }

    void Refresh()
    {
        var now = TimeC.Cn.Now;
        shownSecond = now.Second;
        ShowPrice(UI_EnergyShop_Btn.Price);

        bool canDraw = IslandLuckyDraw.IsAvailable;
        (LuckyBtn.IsOn, LuckyNoBtn.IsOn) = (canDraw, !canDraw);
        LuckyDrawTime.Text = LanguageManager.GetText(canDraw ? "Shore/DrawUntil" : "Shore/DrawFrom").With(UIGlobal.GetFormatTime(IslandLuckyDraw.NextChange(canDraw, now) - now));
        fullAgain.Text = Component_IslandEnergyAppointment.WhenFull is > 0 and var seconds
            ? LanguageManager.GetText("Shore/FullAgain").With(UIGlobal.GetFormatTime(seconds))
            : LanguageManager.GetText("Shore/AllRested");
    }

    void ShowPrice((CurrencyID Currency, int Amount) price)
    {
        bool isFree = price.Amount == 0, isForGems = price.Currency == CurrencyID.Premium;
        UIGlobal.SetButtonLook(buyBtn, energyPrice, isFree ? UIBtnType.Green : UIBtnType.Yellow);
        energyPrice.Text = isFree ? LanguageManager.GetText("UI/Btn/Free") : Globals.FormatWithCommas(price.Amount);
        Currencies.MarkPrice(energyPrice, Currencies.CanAfford(price.Currency, price.Amount));
        energyPrice.Node.Position = energyPrice.Node.Position with { X = isFree ? 0 : currencyIcon.Size.X / 2 };
        currencyIcon.Node.IsOn = !isFree;
        currencyIcon.PictureName = Currencies.PictureOf(price.Currency);
        energyRefreshTime.Node.IsOn = isForGems;
        if (isForGems) energyRefreshTime.Text = LanguageManager.GetText("Shore/PriceFalls").With(UIGlobal.GetFormatTime(UI_EnergyShop_Btn.nextRefreshTime - TimeC.Cn.Now));
    }

    public void Event_BuyClicked()
    {
        var price = UI_EnergyShop_Btn.Price;
        if (price.Currency != CurrencyID.Premium) Buy(price);
        else if (!Game.CanMakePurchase || Currencies.CanAffordOrTip(CurrencyID.Premium, price.Amount, useInfoText: false)) TryConfirmPurchase(price);
    }

    /// <summary>Nobody spends gems by mistake. Where buying is switched off, it says so instead.</summary>
    void TryConfirmPurchase((CurrencyID Currency, int Amount) price) =>
        ModalConfirmPurchaseDefinition.Ask(UILayer.Tip, LanguageManager.GetText("UI/DemonIsland/Vigor").With(UI_EnergyShop_Btn.Helping),
            price.Currency, price.Amount, null, () => Buy(price));

    void Buy((CurrencyID Currency, int Amount) price)
    {
        switch (UI_EnergyShop_Btn.Buy(price))
        {
            case TradeResult.Done: DemonIslandManager.GetIslandEnergyEffect(helping, UI_EnergyShop_Btn.Helping); break;
            case TradeResult.TooDear when price.Currency == CurrencyID.Emblems: UIManager.ShowUIFloatingText(LanguageManager.GetText("TaskResult/LessGold")); break;
        }
        if (this) Refresh();
    }

    public void Event_LuckyDrawClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EnergyShop_LuckyDraw, UILayer.Popup);
}

/// <summary>Vigour for a clip.</summary>
public sealed class UI_VigourFilm : UI_FilmOffer
{
    public Label reward = null!, left = null!;          // from the template

    protected override bool IsOver => UI_EnergyShop_Btn.VideoTimesLeftToday < 1;
    protected override bool Rests => !AdManager.JustifyCanWatchADNow(Consts.IES_EnergyShopVideoID, UI_EnergyShop_Btn.PauseOfVideos);
    protected override string RestsFor => AdManager.TryGetLastWatchADDatetime(Consts.IES_EnergyShopVideoID, out var last) ? UIGlobal.GetFormatTime(last + UI_EnergyShop_Btn.PauseOfVideos - TimeC.Server.Now()) : "";

    protected override void Refresh()
    {
        base.Refresh();
        reward.Text = $"+{UI_EnergyShop_Btn.VideoReward}";
        left.Node.IsOn = !IsOver;
        left.Text = LanguageManager.GetText("FreeGifts/Left").With(UI_EnergyShop_Btn.VideoTimesLeftToday);
    }

    public void Event_ClickADBtn() => UI_EnergyShop_Btn.Watch(() =>
    {
        if (IsDestroyed) return;

        DemonIslandManager.GetIslandEnergyEffect(reward.Node, UI_EnergyShop_Btn.VideoReward);
        Refresh();
    });
}
