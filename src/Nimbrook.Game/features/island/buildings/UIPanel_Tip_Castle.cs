namespace Nimbrook;

/// <summary>What lets a castle grow: each piece of its chain, and how much it gives.</summary>
public sealed class UIPanel_Tip_Castle : PopupUIBase
{
    public Label castleName = null!;                    // filled by the template
    public Grid grid_scrollView = null!;
    public UICommonIconItem Castle_Item = null!, middlePic = null!, egg1 = null!, egg2 = null!;

    public static void Open(MatchObjectDefinition castle) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Rules_UpgradeCastle, UILayer.PopupNear, success: panel => ((UIPanel_Tip_Castle?)panel).Alive()?.Show(castle));

    public override void InitPanel() => InitAsPopup();

    void Show(MatchObjectDefinition castle)
    {
        castleName.Text = castle.Name;
        middlePic.InitIconAsync(castle.PrefabName, 0);
        var made = CastleObject.MadeAt(castle, 1);
        foreach (var (place, egg) in new[] { (egg1, made?.GetEgg1PrefabName(castle)), (egg2, made?.GetEgg2PrefabName(castle)) })
        {
            place.Node.IsOn = !string.IsNullOrEmpty(egg);
            if (place.Node.IsOn) place.InitIconAsync(egg!, 0);
        }
        foreach (var piece in DiscoveryChain.GetChainsListByChainName(castle.EnglishChainName) ?? [])
        {
            if (piece == castle) continue;

            var item = Castle_Item.Node.Copy(grid_scrollView.Node).Get<UICommonIconItem>()!;
            item.Node.IsOn = true;
            item.InitIconAsync(piece.PrefabName, 0);
            item.objNameLabel.Text = $"+{piece.MKExp:n0}";
        }
        grid_scrollView.Arrange();
    }
}

/// <summary>What a castle gives: a tap on a star shows the numbers that come with it.</summary>
public sealed class UIPanel_Tip_CastleReward : PopupUIBase
{
    // filled by the template
    public Grid mGrid = null!;                          // of the stars
    public List<Node> starList = [];                    // the golden ones
    public CastleRewardsInfo rewardItem = null!;

    MatchObjectDefinition castle = null!;
    int reached;

    public static void Open(CastleObject castle) => UIManager.Instance.OpenUIPanel(
        Consts.UIPanel_Tip_CastleReward, UILayer.PopupNear,
        success: panel => ((UIPanel_Tip_CastleReward?)panel).Alive()?.SetTemplate(castle.Definition!, castle.CurentLevel));

    public override void InitPanel()
    {
        InitAsPopup();
        for (int i = 0; i < starList.Count; i++)
        {
            int star = i + 1;
            mGrid.Node.Children[i].On().Tapped = _ => Show(star);
        }
    }

    public void SetTemplate(MatchObjectDefinition castle, int stars)
    {
        (this.castle, reached) = (castle, stars);
        Show(Math.Clamp(stars, 1, starList.Count));
    }

    void Show(int star)
    {
        if (CastleObject.MadeAt(castle, star) is not { } row) return;

        for (int i = 0; i < starList.Count; i++) starList[i].IsOn = i < star;
        rewardItem.InitWithData(castle, row, reached);
    }
}

/// <summary>What a castle is built of, and what it will give.</summary>
public sealed class UIPanel_Tip_CreatCastle : PopupUIBase
{
    // filled by the template
    public Label label_title = null!;
    public List<UICommonIconItem> leftPics = [], middlePics = [];
    public UICommonIconItem rightPic = null!, eggPic = null!, monsterPic = null!;
    public List<Node> ofEgg = [];
    public Node book = null!;

    MatchObjectDefinition? shown;

    /// <param name="site">The kind of the building site.</param>
    public static void Open(MatchObjectDefinition site) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Rules_CreatCastle, UILayer.PopupNear, success: panel => ((UIPanel_Tip_CreatCastle?)panel).Alive()?.Show(site));

    public override void InitPanel() => InitAsPopup();

    void Show(MatchObjectDefinition site)
    {
        if (MatchObjectDefinition.GetDefinition(site.DelayFinishTo) is not { ChainObj: { } chain } castle) return;

        shown = castle;
        book.IsOn = UIPanel_Discovery_new.CanShow(castle);
        label_title.Text = castle.Name;
        rightPic.InitIconAsync(castle.PrefabName, 0);
        var piece = chain.GetPreNotNullBegin(castle);
        foreach (var place in middlePics) place.InitIconAsync(piece?.PrefabName ?? "", 0);
        var before = piece == null ? null : chain.GetPreNotNullBegin(piece);
        for (int i = 0; i < leftPics.Count; i++) leftPics[i].InitIconAsync((i == leftPics.Count - 1 ? piece : before)?.PrefabName ?? "", 0);
        ShowEgg(CastleObject.MadeAt(castle, 1)?.GetEgg1PrefabName(castle));
    }

    /// <summary>The whole chain of the castle.</summary>
    public void OnBtnInfoClicked()
    {
        ClickCloseBtnEvent();
        UIPanel_Discovery_new.Open(shown);
    }

    void ShowEgg(string? egg)
    {
        foreach (var part in ofEgg) part.IsOn = egg != null;
        if (egg == null || MatchObjectDefinition.GetDefinition(egg) is not { } kind) return;

        eggPic.InitIconAsync(egg, 0);
        monsterPic.InitIconAsync(kind.ChainObj?.Chain.LastOrDefault(static one => one != null)?.PrefabName ?? "", 0);
    }
}
