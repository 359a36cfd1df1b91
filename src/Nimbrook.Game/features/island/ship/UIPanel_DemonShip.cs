namespace Nimbrook;

/// <summary>Loads the boat: a deck at the lower edge of the screen, onto which things are dragged from the land and back.</summary>
public sealed partial class UIPanel_DemonShip : PopupUIBase, IDeck
{
    const int PlacesInLine = 10;
    const float LowDeck = 60, HighDeck = 188;           // one line of places or two

    // filled by the template
    public Widget dragPackItemWidget = null!;
    public Component_Vexa_DrawnObjectIcon dragPackItemPanelDrawnObjectIcon = null!;
    public Grid UiGrid = null!;
    public Label gemCount = null!, MoreItemsCost = null!, title = null!;
    public Node BuyObj = null!, setSailBtn = null!, noSailBtn = null!, DragTip = null!, DragSuccessTip = null!, DragFullTip = null!, dragAnim = null!;

    readonly List<UI_DemonShip_Item> DemonShipItems = [];

    static DemonShipManager Boat => DemonShipManager.Instance;

    /// <summary>The land stays in reach, so nothing darkens it.</summary>
    public override void InitPanel()
    {
        _rootTran = Node.Child("Container");
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        IsInit = true;
    }

    public override void OnRefresh()
    {
        IDeck.Open = this;
        if (Node.Get<Component_Vexa_IsModal>().Alive() is { } pauses) pauses.IsOn = false;
        title.Text = LanguageManager.GetText(Game.InDemonIsland ? "Boat/ToCamp" : "Boat/ToShore");
        dragAnim.IsOn = UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip2);
        RemoveUIItemOnDragPackItemPanel();
        ShowTip(null);
        RefreshPackItemUI();
    }

    public override void OnShowBegin()
    {
        SetAllDrawnObjectHalfAlphaAndShowLoot();
        ShowNearestCargo();
        UIPanel_MainPanel.Current?.HideMainPanelAnimation(by: this);
    }

    public override void OnHideBegin() => GiveBackWorld();
    protected override void OnDestroyed() => GiveBackWorld();

    /// <summary>However the panel goes.</summary>
    void GiveBackWorld()
    {
        if (Boat.UIPanelDemonShip != this) return;

        IDeck.Open = null;
        EndDrag();
        BrightenOthers();
        UIPanel_MainPanel.Current?.ShowMainPanelAnimation(by: this);
    }

    /// <summary>The cargo as it is, with a place for each thing that fits.</summary>
    public void RefreshPackItemUI()
    {
        while (DemonShipItems.Count < Boat.unlockShipCapacity) DemonShipItems.Add(PrefabDB.Find("DemonShip/Place")!.Create(UiGrid.Node).Get<UI_DemonShip_Item>()!);
        for (int i = 0; i < DemonShipItems.Count; i++) DemonShipItems[i].SetItemInfo(Boat.Loaded.ElementAtOrDefault(i) ?? "", this);
        BuyObj.IsOn = Boat.CanHaveMorePlaces;
        BuyObj.Index = DemonShipItems.Count;                        // where the next ones would be
        dragPackItemWidget.Node.Position = new(0, DemonShipItems.Count < PlacesInLine ? LowDeck : HighDeck, 0);
        gemCount.Text = Currencies.GetCurrencyAmount(CurrencyID.Premium).ToString("n0");
        MoreItemsCost.Text = $"{Boat.GetMoreItemsCost()}";
        Currencies.MarkPrice(MoreItemsCost, Currencies.CanAfford(CurrencyID.Premium, Boat.GetMoreItemsCost()));
        bool isLoaded = Boat.Loaded.Exists(DemonShipManager.IsKnown);
        (setSailBtn.IsOn, noSailBtn.IsOn) = (isLoaded, !isLoaded);
    }

    public void Event_BuyClicked()
    {
        int price = Boat.GetMoreItemsCost();
        if (!Boat.CanHaveMorePlaces || Game.CanMakePurchase && !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;

        ModalConfirmPurchaseDefinition.Ask(
            UILayer.Tip, LanguageManager.GetText("Script/Dialog_ConfirmPurchase_Header"), LanguageManager.GetText("UI/DemonIsland/Delivery_BuySecondTip"),
            CurrencyID.Premium, price, null, Buy);
    }

    void Buy()
    {
        if (Boat.TryBuyPlaces() && !IsDestroyed) RefreshPackItemUI();
    }

    public void Event_StartSail()
    {
        if (Boat.UIPanelDemonShip != this) return;

        base.ClickCloseBtnEvent();
        Boat.StartShip();
    }

    /// <summary>An empty boat carries the player, there and back.</summary>
    public void Event_CrossOver()
    {
        base.ClickCloseBtnEvent();
        if (Game.InDemonIsland) InLevel_UIEventHandler.Instance.LevelOptionsButtonClicked(challengePurchaseRejected: false);
        else DemonIslandManager.Instance.CrossOver();
    }

    /// <summary>Also with Escape: what was loaded goes back to the land.</summary>
    public override void ClickCloseBtnEvent()
    {
        if (Boat.UIPanelDemonShip != this) return;

        base.ClickCloseBtnEvent();
        Boat.RemoveAllItemFromShip();
        Teach(TutorStep.Tip_DemonIsland_DemonShip3);
    }

    /// <summary>Once. Whoever has loaded something needs no word about how it is done.</summary>
    static void Teach(TutorStep step)
    {
        var lessons = UI_TutorManager.Instance;
        if (!lessons.GetTutorState(step)) return;

        lessons.RunTutorWithTutorStep(step);
        lessons.UpdateTutorState(TutorStep.Tip_DemonIsland_DemonShip2, false);
        lessons.UpdateTutorState(TutorStep.Tip_DemonIsland_DemonShip3, false);
    }
}
