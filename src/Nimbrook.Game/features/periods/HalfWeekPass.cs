namespace Nimbrook;

/// <summary>What panels and buttons show of a pass that lasts half a week.</summary>
public interface IHalfWeekPass
{
    IReadOnlyList<PassStep> Steps { get; }
    PassProgress Progress { get; }
    bool isBuyVip { get; }
    int BillingId { get; }

    /// <summary>A new number whenever something has changed that a panel shows.</summary>
    int Changes { get; }
    string Title { get; }                               // and what brings points, both as texts
    string Tip { get; }
    string TimeLeftString { get; }
    bool IsSoon { get; }                                // points will be counted
    bool UIFlashOpen { get; }                           // something waits for the player

    bool IsFinishAllTaskThisBP => Progress.Level >= Steps.Count;
    string ToNext => IsFinishAllTaskThisBP ? LanguageManager.GetText("Challenge/AllReached") : LanguageManager.GetText("Challenge/ToNext").With(Progress.Left);
    string ProgressText => IsFinishAllTaskThisBP ? $"{Steps.LastOrDefault()?.ScoreToFinish}" : $"{Progress.Between - Progress.Left} / {Progress.Between}";

    /// <param name="pictures">One of them shows what it is about.</param>
    void ShowKind(Node pictures);
    void Open();

    /// <summary>Everything that waits. False, and nothing was taken, when there is nothing or while the game may not save.</summary>
    bool ReceiveAll();

    /// <summary>Offers the second row.</summary>
    /// <param name="how">For the statistics.</param>
    void OfferVip(string how);
}

/// <summary>Such a pass: what counts, and all its gifts side by side, the golden ones above.</summary>
public abstract class HalfWeekPassPanel : PopupUIBase
{
    const float SecondsAtStart = 0.5f;

    public Label TimeToUpdate = null!, TextScoreToNext = null!, VIPGemCost = null!, DiseText1 = null!, MergeTip = null!;
    public Slider progress = null!;
    public Node UiGrid = null!, BuyVipBtn = null!, TipText = null!, pictures = null!, shipPlace = null!;
    public UI_PassStep cloneItem = null!;
    public ScrollView list = null!;

    readonly List<UI_PassStep> items = [];
    IReadOnlyList<PassStep>? shown;
    int shownChanges, shownSecond = -1;
    Vector3[]? givesFrom;

    protected abstract IHalfWeekPass Pass { get; }

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        ShipSetting = new() { homeShipPos = shipPlace };
    }

    public override void OnRefresh() => shownChanges = -1;

    /// <summary>A purchase, points and the end of the half may come while one looks.</summary>
    protected override void OnFrame()
    {
        if (!IsInit) return;
        if (shownChanges != Pass.Changes) UpdateStats();
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        TimeToUpdate.Text = Pass.TimeLeftString;
        EachSecond();
    }

    protected virtual void EachSecond() { }
    protected virtual string TextBelow => Pass.ToNext;

    void UpdateStats()
    {
        shownChanges = Pass.Changes;
        if (shown != Pass.Steps) MakeItems();
        foreach (var item in items) item.Refresh();
        (DiseText1.Text, MergeTip.Text) = (Pass.Title, Pass.Tip);
        Pass.ShowKind(pictures);
        int level = Pass.Progress.Level;
        progress.Value = Pass.IsFinishAllTaskThisBP ? 1
            : level > 0 ? (level - 0.5f + Pass.Progress.Fraction) / items.Count
            : Pass.Progress.Fraction / 2 / items.Count;      // each mark stands in the middle of its step
        TextScoreToNext.Text = TextBelow;
        (BuyVipBtn.IsOn, TipText.IsOn) = (!Pass.isBuyVip, Pass.isBuyVip);
        VIPGemCost.ShowPrice(Pass.BillingId);
    }

    void MakeItems()
    {
        shown = Pass.Steps;
        foreach (var item in items) item.Node.Destroy();
        items.Clear();
        foreach (var step in shown)
        {
            var item = cloneItem.Node.Copy(UiGrid).Get<UI_PassStep>()!;
            item.Node.IsOn = true;
            item.SetItemInfo(step, ReceiveAllUnlockedReward);
            items.Add(item);
        }
        list.ContentChanged();
        list.ToStart();
        DelayInvoke.DelayDo(ShowWhereWeAre, SecondsAtStart);
    }

    /// <summary>The next gift comes into the middle.</summary>
    void ShowWhereWeAre()
    {
        if (!IsDestroyed && items.Count > 0) list.GlideTo(items[Math.Min(Pass.Progress.Level, items.Count - 1)].Node);
    }

    public void ReceiveAllUnlockedReward()
    {
        givesFrom = [.. PassStep.WaitingIn(Pass.Steps)
            .SelectMany(static one => one.Step.RewardList(one.IsVip).Select(reward => (reward.name, one))).DistinctBy(static one => one.name)
            .Select(one => items[one.one.Step.Id].PlaceOf(one.one.IsVip))];
        if (GoodsShipManager.Instance.LetHop(Pass.ReceiveAll)) AudioPlayer.PlaySound("BpBook_RewardUpgrade");
    }

    public override Vector3[]? GetRewardItemsPos() => givesFrom;

    public void BuyTapped() => Pass.OfferVip("click_purchasevip");
}

/// <summary>Such a pass on the HUD: what counts now, how far it is to the next gift and how long it goes on. Points fly here.</summary>
public abstract class HalfWeekPassButton : Component
{
    const float Growth = 0.12f, PunchSeconds = 0.5f;

    public Label Time = null!, comingSoonText = null!, num = null!;
    public Slider processBar = null!;
    public Node processGo = null!, pictures = null!, Flash = null!, completeObj = null!;

    int flying, shownSecond = -1;

    protected abstract IHalfWeekPass Pass { get; }
    protected abstract UICollectEffectType Points { get; }

    public void Event_BtnClicked()
    {
        Pass.Open();
        shownSecond = -1;
    }

    /// <summary>They show on the bar when they have arrived.</summary>
    internal void Fly(DrawnObject thing, int score)
    {
        flying++;
        UICollectEffect.StartPlay(Points, new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(thing.DrawnCenter)), 0), pictures.WorldPosition, score, Arrive);
    }

    void Arrive()
    {
        if (!this) return;

        flying--;
        AudioPlayer.PlaySound("get_xp");
        Tween.PunchScale(Node, new(Growth, Growth, 0), PunchSeconds);
        UpdateProcess();
    }

    protected override void OnFrame()
    {
        if (shownSecond == (int)Nimbrook.Engine.Time.RealNow) return;

        shownSecond = (int)Nimbrook.Engine.Time.RealNow;
        CheckStats();
    }

    protected virtual void CheckStats()
    {
        Time.Text = Pass.TimeLeftString;
        Pass.ShowKind(pictures);
        comingSoonText.Node.IsOn = Pass.IsSoon;
        processGo.IsOn = !Pass.IsSoon;
        if (flying == 0) UpdateProcess();
    }

    void UpdateProcess()
    {
        Flash.IsOn = Pass.UIFlashOpen;
        completeObj.IsOn = Pass.IsFinishAllTaskThisBP && !Pass.isBuyVip;
        processBar.Value = Pass.Progress.Fraction;
        num.Text = Pass.ProgressText;
    }
}
