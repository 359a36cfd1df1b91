namespace Nimbrook;

/// <summary>A panel of the leaf season that shows its first thing, its last one and its best chest where the template has a place for them.</summary>
public class LeafSeasonPanel : PopupUIBase
{
    public UICommonIconItem? FirstThing, LastThing, BestChest;

    public override void InitPanel()
    {
        InitAsPopup();
        if (LeafActivityManager.FirstThing is not { ChainObj: { } chain } first) return;

        FirstThing.Alive()?.InitIconAsync(first.PrefabName, 0);
        LastThing.Alive()?.InitIconAsync(chain.Chain[chain.ChainSize - 1]!.PrefabName, 0);
        BestChest.Alive()?.InitIconAsync(LeafChestConfig.GetLeafChestPrefabName(first.leafActivityType, LeafActivityManager.Chest5LvType), 0);
    }
}

/// <summary>How things of the season become land.</summary>
public sealed class UIPanel_MapleLeaf_EventRules : LeafSeasonPanel;

/// <summary>How leaves open the land.</summary>
public sealed class UIPanel_MapleLeaf_LandRules : LeafSeasonPanel;

/// <summary>What the leaf land wants, and where it comes from: leaf baskets lie in the shop and in the merge challenge, and perhaps one stands at home. All are one tap away.</summary>
public sealed class UIPanel_MapleLeaf_LandInfo : LeafSeasonPanel
{
    public Node tipsBtn = null!, okBtn = null!;         // of the template
    public Node basketBtn = null!;
    public Label Sources = null!, Challenge = null!, Basket = null!;

    public override void OnRefresh()
    {
        okBtn.IsOn = !(tipsBtn.IsOn = MiniBattlePassSystem.Instance.UIIsOpen);
        string challenge = tipsBtn.IsOn ? ((IHalfWeekPass)MiniBattlePassSystem.Instance).Title : "";
        Sources.Text = LanguageManager.GetText(tipsBtn.IsOn ? "Leaf/Land/Sources" : "Leaf/Land/Source").With(LeafActivityManager.FirstThing?.NamePlural ?? "", challenge);
        Challenge.Text = challenge;
        basketBtn.IsOn = IsFreeToday || BasketAtHome;
        Basket.Text = LanguageManager.GetText(IsFreeToday ? "Leaf/ToBasket" : "Leaf/ToMine");
        foreach (var other in new[] { tipsBtn, okBtn }) other.Position = other.Position with { X = basketBtn.IsOn ? -basketBtn.Position.X : 0 };
    }

    static bool IsFreeToday => UberShopSystem.FreeWares.Any(static ware => LeafChestConfig.IsChest(ware.PrefabName));

    static DrawnObject? BasketAtHome => DrawnObject.DrawnObjectLists.Where(static kind => LeafChestConfig.IsChest(kind.Key.PrefabName))
        .SelectMany(static kind => kind.Value).FirstOrDefault(static one => one.AvailableForGeneralUse);

    /// <summary>One basket a day is free in the shop. Whoever has taken it is shown where it stands.</summary>
    public void Event_ShopClicked()
    {
        ClickCloseBtnEvent();
        if (!IsFreeToday && BasketAtHome is { } mine)
        {
            CameraManager.Instance.SwoopTo(mine.Position2D);
            mine.TryAddGoalFindArrow();
            return;
        }

        UberShopSystem.OpenAt(ShopTab.Chest);
    }

    public void Event_InfoClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_LandRules, UILayer.Tip, hideOpenUI: false);

    public void Event_TipsClicked()
    {
        ClickCloseBtnEvent();
        MiniBattlePassSystem.Instance.Open();
    }
}

/// <summary>Says farewell to a season.</summary>
public sealed class UIPanel_MapleLeaf_EventEnd : LeafSeasonPanel
{
    public Label Desc = null!;                          // of the template

    public override void InitPanel()
    {
        base.InitPanel();
        string season = LanguageManager.GetText("UI/Event/Name").With(LeafActivityManager.FirstThing?.ChainName);
        Desc.Text = LanguageManager.GetText("UI/MapleForest/Activity/EndTips1").With(season);
    }
}
