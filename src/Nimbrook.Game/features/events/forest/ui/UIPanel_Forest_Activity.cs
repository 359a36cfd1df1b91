namespace Nimbrook;

/// <summary>The wood from within: the path above, the safe places on the left, the basket on the right, and four chests.</summary>
public sealed partial class UIPanel_Forest_Activity : PopupUIBase
{
    const int NumbersShown = 6, StepsBetweenGoals = 5, HalfWay = 25;
    const float HiddenAbove = 200, movedX = 600, WidthOfNumber = 123;
    const float Basket = 120, RowOfRewards = 122, TopOfRewards = 310, MostOfRewards = 700;
    const int SleepLightly = 20, SleepHardly = 40;          // in a thousand picks one wakes so often
    const float SecondsBeforeBars = 0.5f, SecondsOfBars = 0.4f, SecondsOfNumbers = 0.6f;

    // From the template: bars.
    public Node trans_top = null!, trans_left = null!, trans_right = null!, FlyEndPos = null!, btn_Exit = null!, obj_gem = null!;
    public Grid grid_LevelNums = null!, grid_goalItems = null!, grid_rewardItems = null!;
    public ForestLevelNumItem levelNumItem = null!;
    public ForestGoalItem goalItem = null!;
    public ForestRewardItem rewardItem = null!;
    public Widget rewardPlate = null!;                      // as high as what lies on it
    public ScrollView goalsView = null!;
    public Node obj_level25Tip = null!, obj_level50Tip = null!, obj_SafeBuff = null!;
    public Label lab_safeCount = null!, lab_sleep = null!;

    readonly List<ForestLevelNumItem> levelNumItemList = [];
    readonly Dictionary<int, ForestGoalItem> goalItemDic = [];
    readonly Dictionary<string, ForestRewardItem> reawrdItemDic = [];
    readonly Dictionary<Node, Vector3> homes = [];          // of the three bars
    Vector3 levelNumsOriginPos;
    bool hasShowEnd, wasHidden;
    bool isBusy;                                            // something is shown that ends by itself

    static ForestManager Wood => ForestManager.Instance;

    /// <summary>What the player sees; the run may be further already.</summary>
    static ForestLevelData Shown => Wood.CurLevelData!;

    Node[] Bars => [trans_top, trans_left, trans_right];

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        IsInit = true;
    }

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        foreach (var part in wood) part.PictureName = ForestLook.PictureOf(Wood.Theme);
    }

    public override void OnShowEnd()
    {
        base.OnShowEnd();
        if (!Wood.HasRun || Wood.CurLevelData == null) { Leave(); return; }
        if (hasShowEnd)
        {
            if (isBusy && wasHidden) SetUp();               // in the middle of something; a question above it hides nothing
            wasHidden = false;
            return;
        }

        hasShowEnd = true;
        MusicManager.StartTrackOfForest();
        InitLevelNums();
        InitGoalList();
        if (Wood.IsFinalLevel) InitRewards();
        foreach (var bar in Bars) homes[bar] = bar.Position;
        for (int i = 0; i < boxItemList.Count; i++) boxItemList[i].InitData(i, OnBoxOpenCallBack);
        if (Wood.IsFinalLevel) OpenFinalReward();
        else SetUp();
    }

    public override void OnHideEnd()
    {
        base.OnHideEnd();
        wasHidden = true;
    }

    protected override void OnDestroyed() => MusicManager.StartTrack();

    /// <summary>As the stored run says.</summary>
    void SetUp()
    {
        StopRoutines();
        Wood.GotoNextLevel();
        selectedBoxIndex = 0;                               // nobody knows any more which one it was
        tween_bgLucky.Node.IsOn = Shown.IsSafeLevel;
        obj_monster.IsOn = obj_monsterShowParticle.IsOn = obj_openAgain.IsOn = obj_gem.IsOn = false;
        InitRewards();
        HideBars();
        Run(WaitToStartGame());
    }

    IEnumerator<Wait> WaitToStartGame()
    {
        isBusy = true;
        RefreshLevelNums();
        CheckSafeCount();
        foreach (var goal in goalItemDic.Values) goal.Refresh();
        yield return Wait.Seconds(SecondsBeforeBars);
        ShowBars();
        yield return Wait.Seconds(SecondsOfBars);
        ScrollToCurItem();
        isBusy = false;
        if (Wood.SafeLevelCount == ForestManager.Met) ShowHushling();
        else if (Wood.SafeLevelCount == ForestManager.Revived) OfferNewPick();
        else if (Shown.IsSafeLevel && Wood.IsExtraRewardInCurLevel) BoxItemReadyOfLucky();
        else BoxItemsReady();
    }

    void HideBars()
    {
        trans_top.Position = homes[trans_top] + new Vector3(0, HiddenAbove, 0);
        trans_left.Position = homes[trans_left] - new Vector3(movedX, 0, 0);
        trans_right.Position = homes[trans_right] + new Vector3(movedX, 0, 0);
    }

    /// <summary>A safe place has no path above it.</summary>
    void ShowBars()
    {
        foreach (var bar in Bars)
        {
            bar.IsOn = true;
            if (bar != trans_top || !Shown.IsSafeLevel) Tween.Move(bar, homes[bar], SecondsOfBars).With(Ease.OutBack);
        }
    }

    void SendBarsAway()
    {
        Tween.Move(trans_top, homes[trans_top] + new Vector3(0, HiddenAbove, 0), SecondsOfBars).With(Ease.InBack);
        Tween.Move(trans_left, homes[trans_left] - new Vector3(movedX, 0, 0), SecondsOfBars).With(Ease.InBack);
        Tween.Move(trans_right, homes[trans_right] + new Vector3(movedX, 0, 0), SecondsOfBars).With(Ease.InBack);
    }

    void InitLevelNums()
    {
        levelNumItemList.Add(levelNumItem);
        while (levelNumItemList.Count < NumbersShown) levelNumItemList.Add(levelNumItem.Node.Copy(grid_LevelNums.Node).Get<ForestLevelNumItem>()!);
        levelNumsOriginPos = grid_LevelNums.Node.Position;
    }

    void RefreshLevelNums()
    {
        obj_level25Tip.IsOn = Shown.index <= HalfWay;
        obj_level50Tip.IsOn = !obj_level25Tip.IsOn;
        for (int i = 0; i < levelNumItemList.Count; i++)
            if (ForestConfig.GetForestDataByIndex(Shown.index + i) is { } level) levelNumItemList[i].Refresh(level.index, i == 0, level.IsSafeLevel);
            else levelNumItemList[i].HideAll();
    }

    /// <summary>One step further.</summary>
    void DoLevelNumsTween() => Tween.MoveBy(grid_LevelNums.Node, new(-WidthOfNumber, 0, 0), SecondsOfNumbers).Then(() =>
    {
        RefreshLevelNums();
        grid_LevelNums.Node.Position = levelNumsOriginPos;
    });

    void CheckSafeCount()
    {
        obj_SafeBuff.IsOn = Wood.SafeLevelCount > 0 && !Shown.IsSafeLevel;
        lab_safeCount.Text = LanguageManager.GetText("Forest/Safe").With(Wood.SafeLevelCount);
        int chance = Shown.IsSafeLevel || Wood.SafeLevelCount > 0 ? 0 : Wood.GetMonsterChance();
        lab_sleep.Text = chance == 0 ? "" : LanguageManager.GetText(chance < SleepLightly ? "Forest/Sleep1" : chance < SleepHardly ? "Forest/Sleep2" : "Forest/Sleep3");
    }

    /// <summary>The deepest stands on top: one climbs.</summary>
    void InitGoalList()
    {
        foreach (var level in ForestConfig.ForestDataDic.Values.Where(static level => level.index % StepsBetweenGoals == 0).OrderByDescending(static level => level.index))
        {
            var card = goalItem.Node.Copy(grid_goalItems.Node).Get<ForestGoalItem>()!;
            card.Node.IsOn = true;
            card.SetData(level);
            goalItemDic[level.index] = card;
        }
    }

    void RefreshGoalOfCurLevel() => goalItemDic.GetValueOrDefault(Shown.index).Alive()?.Refresh();

    void ScrollToCurItem()
    {
        int next = (Shown.index + StepsBetweenGoals - 1) / StepsBetweenGoals * StepsBetweenGoals;
        if (goalItemDic.TryGetValue(next, out var card)) goalsView.GlideTo(card.Node);
    }

    /// <summary>All that was found, also what had not flown there yet.</summary>
    void InitRewards()
    {
        SortRewardItems();
        foreach (var (name, count) in ForestManager.BestFirst(Wood.RewardDic))
            if (count - (reawrdItemDic.GetValueOrDefault(name).Alive()?.mCount ?? 0) is > 0 and var missing) AddReward(name, missing);
    }

    void AddReward(string name, int count)
    {
        if (reawrdItemDic.TryGetValue(name, out var known))
        {
            known.AddCount(count);
            return;
        }

        var cell = rewardItem.Node.Copy(grid_rewardItems.Node).Get<ForestRewardItem>()!;
        cell.InitWithData(name, count);
        cell.ShowAct();
        reawrdItemDic[name] = cell;
        SortRewardItems();
    }

    void SortRewardItems()
    {
        int place = 0;
        foreach (var (name, _) in ForestManager.BestFirst(reawrdItemDic.ToDictionary(static cell => cell.Key, static cell => cell.Value.mCount))) reawrdItemDic[name].Node.Index = place++;
        grid_rewardItems.Arrange();

        float height = MathF.Min(MostOfRewards, Basket + (place + 1) / 2 * RowOfRewards);
        rewardPlate.Size = rewardPlate.Size with { Y = height };
        rewardPlate.Node.Position = rewardPlate.Node.Position with { Y = TopOfRewards - height / 2 };
    }

    void OpenFinalReward() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_50Reward, hideOpenUI: false);

    /// <summary>The run is over; what it has won is at home.</summary>
    public void Leave() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: true);

    /// <summary>Nobody leaves the wood by a key alone.</summary>
    public override void ClickCloseBtnEvent() => Click_Close();

    public void Click_Close() => Ask(Consts.UIPanel_Forest_SecondConfirm);
    public void Click_Rule() => Ask(Consts.UIPanel_Forest_Rule);
    public void Click_ChestRule() => Ask(Consts.UIPanel_Forest_ChestRule);

    static void Ask(string panel) => UIManager.Instance.OpenUIPanel(panel, UILayer.Tip, hideOpenUI: false);
}
