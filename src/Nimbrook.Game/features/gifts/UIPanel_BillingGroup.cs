namespace Nimbrook;

/// <summary>The gift centre: a tab for each offer that runs, and the page of one of them.</summary>
public sealed class UIPanel_BillingGroup : PopupUIBase
{
    public enum BillingGroupType { None, BoosterPack, ThreeDaysPack, BlackFriday, DiamondShop, WelcomeBack, ValueBPElfPack, BPElfPack, BPElfShop, MysteryBox }

    /// <summary>The page that comes first the next time it opens.</summary>
    public static BillingGroupType curShouldShowItem;

    // from the template
    public List<UI_BillingGroup_Tab> BillingGroupTabs = [];         // from the top down; the first one that is open opens first
    public Grid BtnGrid = null!;
    public Node insertPoint = null!, shipPlace = null!;

    readonly Dictionary<BillingGroupType, UI_BillingGroup_Item> BillingGroupItems = [];
    BillingGroupType shown;

    /// <summary>"" for a type without a page.</summary>
    public static string GetNodeNameByBGType(BillingGroupType type) => type switch
    {
        BillingGroupType.BoosterPack => Consts.UINode_BoosterPack,
        BillingGroupType.ThreeDaysPack => Consts.UINode_ThreeDaysPack,
        BillingGroupType.BlackFriday => Consts.UIPanel_FestivalPack_Splited,
        BillingGroupType.DiamondShop => Consts.UINode_DiamondShop,
        BillingGroupType.WelcomeBack => Consts.UINode_WelcomeBack,
        BillingGroupType.ValueBPElfPack => Consts.UIPanel_ValueBPElfPack_Splited,
        BillingGroupType.BPElfPack => Consts.UIPanel_BPElfPack_Splited,
        BillingGroupType.BPElfShop => Consts.UIPanel_BPElfShop_Splited,
        BillingGroupType.MysteryBox => Consts.UINode_MysteryBox,
        _ => "",
    };

    internal static UIPanel_BillingGroup? Open => UIManager.Instance.Alive()?.GetUIByPrefabName(Consts.UIPanel_BillingGroup).Alive() is UIPanel_BillingGroup { isShowUI: true } panel ? panel : null;

    /// <summary>After a purchase, and when an offer has changed.</summary>
    public static void RefreshOpen() => Open.Alive()?.Refresh();

    /// <summary>Opens it with this page in front, or goes there when it is open.</summary>
    public static void Show(BillingGroupType type)
    {
        curShouldShowItem = type;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BillingGroup);
    }

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique, UITweenSpeed.Immediate);
        ShipSetting = new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace, levelShipPos = shipPlace };
    }

    public override void OnRefresh()
    {
        foreach (var offer in UI_BillingGroup_Btn.BillingGroupBtnItems)
            if (offer.IsOpen) UI_BillingGroup_Btn.TrackBillingGroupShow(offer, QmAnalyticsHelper.ActionType.Show);
        if (curShouldShowItem != BillingGroupType.None) shown = curShouldShowItem;
        curShouldShowItem = BillingGroupType.None;
        Refresh();
    }

    public void ItemBtnClick(BillingGroupType type)
    {
        shown = type;
        Refresh();
    }

    /// <summary>Exactly one page is shown while anything is open: the one that was chosen, or else the first.</summary>
    void Refresh()
    {
        foreach (var tab in BillingGroupTabs) tab.Node.IsOn = UI_BillingGroup_Btn.Offer(tab.BillingGroupType) is { IsOpen: true };
        if (!BillingGroupTabs.Exists(tab => tab.Node.IsOn && tab.BillingGroupType == shown)) shown = BillingGroupTabs.Find(static tab => tab.Node.IsOn).Alive()?.BillingGroupType ?? BillingGroupType.None;
        if (shown == BillingGroupType.None)
        {
            ClickCloseBtnEvent();
            return;
        }
        ShowPage(shown);
        foreach (var tab in BillingGroupTabs)
        {
            tab.Btn_IsShow.IsOn = tab.BillingGroupType == shown;
            if (tab is { BillingGroupType: BillingGroupType.BlackFriday, Node.IsOn: true }) tab.title.Text = UIPanel_BlackFriday.Title;
            if (!tab.Node.IsOn || UI_BillingGroup_Btn.Offer(tab.BillingGroupType) is not { } offer) continue;

            tab.Btn_Pip.IsOn = offer.HasGift;
            tab.dot.IsOn = offer is { ShouldShowPip: true, HasGift: false };
        }
    }

    void ShowPage(BillingGroupType type)
    {
        if (!BillingGroupItems.TryGetValue(type, out var page)) BillingGroupItems[type] = page = LoadNodePrefab(type);
        bool isNew = !page.isShowing;
        foreach (var other in BillingGroupItems.Values) other.Node.IsOn = other == page;
        if (!page.IsInit) page.InitPanel();
        page.OnRefresh();
        if (isNew) UI_BillingGroup_Btn.TrackBillingGroupShow(UI_BillingGroup_Btn.Offer(type)!, QmAnalyticsHelper.ActionType.Open);
    }

    UI_BillingGroup_Item LoadNodePrefab(BillingGroupType type)
    {
        var page = PrefabDB.Find(GetNodeNameByBGType(type))!.Create(insertPoint).Get<UI_BillingGroup_Item>()!;
        page.Node.IsOn = false;
        return page;
    }
}
