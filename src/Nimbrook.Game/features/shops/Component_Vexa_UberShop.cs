namespace Nimbrook;

/// <summary>The market stall: a tab for each kind of thing that is sold.</summary>
public sealed class Component_Vexa_UberShop : PopupUIBase
{
    const float FirstTab = 228, TabHeight = 124;

    // from the template
    public List<Component_Vexa_UberShop_Tab> TabButtons = [];       // from the top down
    public List<ShopPage> pages = [];
    public Label eggWords = null!;
    public Node shipPlace = null!, purse = null!, closeBtn = null!;

    public Node? eggCards;                                          // lessons lead there

    public override bool IsShelf => true;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow);
        ShipSetting = new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace, levelShipPos = shipPlace };
        eggCards = pages.OfType<WaresPage>().FirstOrDefault(static page => page.shop == ShopTab.Egg).Alive()?.cards.Node;
        foreach (var tab in TabButtons) tab.Node.On().Tapped = _ => OnTabClicked(tab.shop);
    }

    /// <summary>Newcomers are led to the eggs.</summary>
    public override void OnRefresh()
    {
        var wanted = UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore) ? ShopTab.Egg : UberShopSystem.currentTabIndex;
        SwitchTabTo(TabButtons.OrderByDescending(tab => tab.shop == wanted).FirstOrDefault(static tab => UberShopSystem.CanOpen(tab.shop)).Alive()?.shop ?? wanted);
    }

    /// <summary>Nothing stands between the player and the goods. What he has stays in sight: the stall has a purse of its own.</summary>
    public override void OnShowBegin() => UIPanel_MainPanel.Current?.HideNow(by: this);
    public override void OnHideBegin() => UIPanel_MainPanel.Current?.ShowMainPanelAnimation(by: this);

    public void OnTabClicked(ShopTab shop)
    {
        if (shop == ShopTab.Premium && !Game.CanMakePurchase) Component_Vexa_PremiumPurchaseButton.SayThatBuyingIsOff();
        else if (shop != UberShopSystem.currentTabIndex && UberShopSystem.CanOpen(shop)) SwitchTabTo(shop);
    }

    public void SwitchTabTo(ShopTab shop)
    {
        UberShopSystem.NoteTab(shop);
        SayOfEggs();
        foreach (var tab in TabButtons) tab.SetBtnState(tab.shop == shop);
        ArrangeTabs();
        foreach (var page in pages)
        {
            page.Node.IsOn = page.shop == shop;
            if (page.Node.IsOn) page.Fill();
        }
    }

    /// <summary>Some are only there at times.</summary>
    void ArrangeTabs()
    {
        float top = FirstTab;
        foreach (var tab in TabButtons)
        {
            if (!tab.Node.IsOn) continue;

            tab.Node.Position = tab.Node.Position with { Y = top };
            top -= TabHeight;
        }
    }

    void SayOfEggs() => eggWords.Text = LanguageManager.GetText(
        Game.InDemonIsland ? "Shop/Says/EggsOfShore"
        : UI_ShopButton.AreJarsFull ? "Shop/Says/SpendCoins"
        : PermaCostIncManager.HaveRisen ? "Shop/Says/EggsDearer"
        : "Shop/Says/Eggs");

    public void RefreshAll()
    {
        SayOfEggs();
        foreach (var tab in TabButtons) tab.Refresh();
        ArrangeTabs();
        foreach (var page in pages)
            if (page.Node.IsOn) page.Refresh();
    }
}
