namespace Nimbrook;

/// <summary>The leaf season at a glance: what can be built in it, how long it lasts, and a leaf on the tree for each land that is open.</summary>
public sealed class UIPanel_MapleLeaf_EventInfo : PopupUIBase
{
    // filled by the template
    public Label TimeLeft = null!, Title = null!, NextLand = null!;
    public Slider Progress = null!;
    public UICommonIconItem MainTargetIcon = null!;
    public List<UIPanel_MapleLeaf_EventInfo_Item> EventInfoItems = [];

    public override void InitPanel()
    {
        InitAsPopup();
        if (LeafActivityManager.FirstThing is not { ChainObj: { } chain } first) return;

        Title.Text = LanguageManager.GetText("UI/Event/Name").With(first.ChainName);
        for (int i = 0; i < EventInfoItems.Count; i++)
            if (i < chain.ChainSize && chain.Chain[i] is { } kind) EventInfoItems[i].SetItemInfo(kind);
            else EventInfoItems[i].Node.IsOn = false;
        MainTargetIcon.InitIconAsync(chain.Chain[chain.ChainSize - 1]!.PrefabName, 0);
    }

    public override void OnRefresh()
    {
        foreach (var item in EventInfoItems) item.UpdateChainDiscovery();
        var next = Board.Instance.m_fogMap?.GetLeafActivityCurFirstFogArea;
        int need = next.Alive()?.Need ?? 1, have = need - (next.Alive()?.Missing ?? 0);
        NextLand.Text = $"{have} / {need}";
        Progress.Value = (float)have / need;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        TimeLeft.Text = UIGlobal.GetFormatTime(LeafActivityManager.Instance.TimeLeft);
    }

    public void Event_OnInfoBtnClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_EventRules, UILayer.Tip, hideOpenUI: false);

    /// <summary>To a ball that lies in the camp or, when the tree has one, to the tree. Else it is told how to get some.</summary>
    public void FindLeaves()
    {
        UIManager.Instance.CloseAllUI();                // the board that led here would lie over it
        UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, static () =>               // whatever else waited for the panels has its turn first
        {
            if (LeafBall.InCamp is { } ball) Ways.TryFind(ball);
            else if (LeafTreeKeeper.IsRewardReady) LeafTreeKeeper.LookAt();
            else UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_LandInfo);
        });
    }
}

/// <summary>One thing of the season's chain. Grey until it was made.</summary>
public sealed class UIPanel_MapleLeaf_EventInfo_Item : Component
{
    public UICommonIconItem ItemIcon = null!;           // of the template

    MatchObjectDefinition? definition;

    public void SetItemInfo(MatchObjectDefinition kind)
    {
        definition = kind;
        ItemIcon.InitIconAsync(kind.PrefabName, 0);
    }

    public void UpdateChainDiscovery() =>
        UIGlobal.SetDrawnObjectGray(ItemIcon.GetDrawnObject(), definition is { m_discoveryState: not (DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered) });
}
