namespace Nimbrook;

/// <summary>The map on which the player picks the next level. After a visit it counts new stars up and opens new places.</summary>
public sealed partial class UIPanel_ChooseLevel : PopupUIBase, IModalDialog
{
    const float HeightOfPages = 1080, WidthOfCard = 528;

    public ScrollView scrollView = null!;
    public Node wrapContent = null!;                    // holds the pages
    public Label LevelStarCount = null!;
    public Node title = null!, closeBtn = null!, Obj_ChalicesEnergy = null!, victoryChestsInventory = null!;

    readonly SortedDictionary<int, ChooseLevelPageItem> places = [];
    CreateLevelData unlockLevelData = new();
    string showLevelID = "";
    float widthOfMap;
    bool isNew;                                         // opened, and nothing was told or offered yet

    public static UIPanel_ChooseLevel? Current => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ChooseLevel_2021) as UIPanel_ChooseLevel;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
        BuildPages();
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var choice = (ModalChooseLevelDefinition)definition;
        showLevelID = choice.showLevelID;
        (isShowUseTween, isHideUseTween) = (choice.isShowUseTween, choice.isHideUseTween);
        LevelManager.Instance.isFinishLevelCB = choice.isFinishLevelCB;
    }

    void BuildPages()
    {
        float end = 0;
        foreach (var (number, page) in LevelDataManager.LevelPageDataDict)
        {
            var node = Add("Prefabs/Vexa/GameUI/" + page.PrefabPath, end + page.PageOffset);
            for (int button = 0; button < page.PageCapacity && button < page.BtnLocalPosition.Length; button++)
                if (LevelAt(number, button + 1) is { } place)
                {
                    places[place] = PlaceOn(node, page.BtnLocalPosition[button]);
                    places[place].Settle(number, place);
                }
            end += page.PageSize + page.PageOffset;
        }
        Add("Level/MapBefore", 0);
        Add("Level/MapBeyond", end);
        widthOfMap = end + WidthOfCard;

        Node Add(string address, float left)
        {
            var node = Assets.Get<Template>(address)!.Create(wrapContent);
            node.Position = new(left, 0, 0);
            return node;
        }
    }

    static int? LevelAt(int page, int button)
    {
        foreach (int place in LevelDataManager.LevelIndexInfoDict.Keys)
            if (LevelManager.Instance.GetActiveLevelData(place) is { } level && level.LevelPageIndex == page && level.LevelPageBtnIndex == button) return place;
        return null;
    }

    static ChooseLevelPageItem PlaceOn(Node page, Vector3 at)
    {
        var node = Assets.Get<Template>("Level/Place")!.Create(page);
        node.Position = at;
        return node.Get<ChooseLevelPageItem>()!;
    }

    public override void OnRefresh()
    {
        unlockLevelData = LevelManager.Instance.GetUnlockLevelData();
        (isNew, chosen) = (true, LevelManager.Instance.GetLastEnterLevelData_LevelIndex() - 1);
        Fill();
        LevelManager.Instance.SetLastEnterLevelData_MaxCanPlayIndex(unlockLevelData.maxCanPlayLevelIndex);
        QmAnalyticsHelper.TrackBrevinEventUnlockLevel(Math.Min(unlockLevelData.maxCanPlayLevelIndex, unlockLevelData.maxUnlockLevelIndex));
        QmAnalyticsHelper.StartInLevelTime();
    }

    /// <summary>It flies into its bar.</summary>
    internal void ShowNewEnergy(int energy) =>
        UICollectEffect.StartPlay(UICollectEffectType.IsLevelEngergy, Node, Obj_ChalicesEnergy.Child("Icon"), energy, static () => AudioPlayer.PlaySound("get_xp"));

    public void Event_StarsClicked() => UIPanel_MainPanel.TellOfStars();

    public override void OnShowBegin()
    {
        Fit();
        Lessons.SeeMap();
        LevelStarCount.Text = $"{LevelDataManager.TotalLevelStarsEarned}/{LevelDataManager.TotalLevelStarsPossible}";
        Obj_ChalicesEnergy.IsOn = Currencies.GetCurrencyCaps(CurrencyID.Energy) > 0;
        victoryChestsInventory.IsOn = Array.Exists(VictoryChestManager.chestsInventory, static chest => chest.IsNotEmpty());
        btnNextStar.IsOn = LevelDataManager.Level1EverCompleted && SearchStarNearBy() != null;     // to the first one no newcomer needs a way
        ShowFriends();
        if (isNew && StartPlace is { } place) scrollView.Offset = OffsetOf(place);
    }

    partial void ShowFriends();

    protected override void OnShown() => Screen.Resized += Fit;
    protected override void OnHidden() => Screen.Resized -= Fit;

    /// <summary>The map is at least as high as the screen.</summary>
    void Fit()
    {
        var offset = scrollView.Offset;
        float scale = MathF.Max(1, UIManager.Instance.PanelHeight / HeightOfPages);
        (wrapContent.Scale, wrapContent.Position) = (new(scale, scale, 1), new(-UIManager.Instance.PanelWidth / 2, 0, 0));
        scrollView.Offset = offset;
    }

    /// <summary>Brings it into the middle of what the card beside the map leaves free.</summary>
    Vector2 OffsetOf(ChooseLevelPageItem place)
    {
        float view = UIManager.Instance.PanelWidth, scale = wrapContent.Scale.X;
        float at = (place.Node.Position.X + place.Node.Parent!.Position.X) * scale;
        return new(Math.Clamp((at - (view - WidthOfCard) / 2) / (widthOfMap * scale - view), 0, 1), 0);
    }

    /// <summary>Whoever has saved them all looks for stars: from where he was last.</summary>
    ChooseLevelPageItem? StartPlace =>
        LevelDataManager.LevelData.TryGetValue(showLevelID, out var level) && places.TryGetValue(level.LevelIndex, out var shown)
            ? shown
            : NextPlace.Alive() ?? places.GetValueOrDefault(SearchStarNearBy() ?? unlockLevelData.maxUnlockLevelIndex);

    ChooseLevelPageItem? NextPlace => places.GetValueOrDefault(unlockLevelData.maxCanPlayLevelIndex);

    public override void OnShowEnd()
    {
        if (!isNew) return;

        isNew = false;
        Run(news != null ? ShowLevelUnlockTween(news) : woken is { } place ? ShowWoken(place) : Offer());
    }

    /// <summary>A panel can open another only when it stands itself.</summary>
    IEnumerator<Wait> Offer()
    {
        yield return Wait.Frame;
        if (StartPlace is { LevelData: not null } place) Suggest(place);
    }

    /// <summary>Not to who has opened something else meanwhile.</summary>
    void Suggest(ChooseLevelPageItem place)
    {
        if (UIManager.Instance.GetLastShowingUI() is null or UIPanel_ChooseLevel or Component_Vexa_LevelInfoPanel) Choose(place);
        else chosen = place.LevelData!.LevelIndex;
    }

    public void Event_EnergyClicked() => UIManager.Instance.OpenUIPanel(Currencies.IsFull(CurrencyID.Energy) ? Consts.UIPanel_EnergyBuyLimit : Consts.UIPanel_EnergyInfo_new, UILayer.PopupNear, hideOpenUI: false);
    public void Event_ChestsClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VictoryChestRoom, UILayer.PopupNear, hideOpenUI: false);

    /// <summary>Shows what awaits there.</summary>
    public void Choose(ChooseLevelPageItem place)
    {
        chosen = place.LevelData!.LevelIndex;
        scrollView.GlideTo(OffsetOf(place));
        Component_Vexa_LevelInfoPanel.Show(place.LevelData);
    }

    public override void ClickCloseBtnEvent()
    {
        UIManager.Instance.CloseAssignUI(Consts.UIPanel_LevelInfo);
        base.ClickCloseBtnEvent();
    }

    public override void OnRemove()
    {
        base.OnRemove();
        QmAnalyticsHelper.StopInLevelTime();
    }

    public override void OnHideBegin()
    {
        StopRoutines();
        news = null;
        LevelManager.Instance.isFinishLevelCB = LevelManager.Instance.isResetLevelCB = false;
        if (Game.InAHomeArea && Game.GameState == GameStateID.InLevel) LeftAtHome();
    }

    partial void LeftAtHome();
}
