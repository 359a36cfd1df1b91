namespace Nimbrook;

/// <summary>The market stall: a tab for each kind of thing that is sold.</summary>
public sealed class Component_Vexa_UberShop : PopupUIBase
{
    static readonly string[] purse = ["Stone", "Coins", "Gems"];

    // from the template
    public List<Component_Vexa_UberShop_Tab> TabButtons = [];       // from the top down
    public List<ShopPage> pages = [];
    public Node shipPlace = null!, closeBtn = null!;

    public Node? eggCards;                                          // lessons lead there

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow);
        ShipSetting = new() { billingToHomeShip = true, closeToCollectToShipImmediately = false, homeShipPos = shipPlace, levelShipPos = shipPlace };
        eggCards = pages.Find(static page => page.shop == ShopTab.Egg)?.cards.Node;
        foreach (var tab in TabButtons) tab.Node.On().Tapped = _ => OnTabClicked(tab.shop);
    }

    /// <summary>Newcomers are led to the eggs; everybody else finds what he looked at last.</summary>
    public override void OnRefresh()
    {
        var wanted = UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore) ? ShopTab.Egg : UberShopSystem.currentTabIndex;
        SwitchTabTo(TabButtons.OrderByDescending(tab => tab.shop == wanted).FirstOrDefault(static tab => UberShopSystem.CanOpen(tab.shop)).Alive()?.shop ?? wanted);
    }

    public override void OnShowBegin() => ShowPurse(true);
    public override void OnHideEnd() => ShowPurse(false);

    /// <summary>What the player has stays in sight while he buys.</summary>
    static void ShowPurse(bool front)
    {
        foreach (string bar in purse) CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.SetFront(bar, front);
    }

    public void OnTabClicked(ShopTab shop)
    {
        if (shop != UberShopSystem.currentTabIndex && UberShopSystem.CanOpen(shop)) SwitchTabTo(shop);
    }

    public void SwitchTabTo(ShopTab shop)
    {
        UberShopSystem.currentTabIndex = shop;
        foreach (var tab in TabButtons) tab.SetBtnState(tab.shop == shop);
        foreach (var page in pages)
        {
            page.Node.IsOn = page.shop == shop;
            if (page.Node.IsOn) page.Fill();
        }
    }

    public void RefreshAll()
    {
        foreach (var tab in TabButtons) tab.Refresh();
        foreach (var page in pages) page.Refresh();
    }
}
