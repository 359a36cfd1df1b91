/*
 * Draws the steps of the running half, takes waiting gifts, offers the second row and switches to
 * the ranks. OnFrame is the motor: once InitPanel has set IsInit, it compares Pass.Changes with
 * the number last drawn and, if they differ, redraws all through UpdateMiniBatlePassPanelStats,
 * which makes new items only when the system holds another task list. Taps on an item come back
 * through GiftTapped, which takes everything or explains one reward. The places that rewards fly
 * from are noted before the claim, because afterwards nothing waits any more.
 */
namespace Nimbrook;

/// <summary>The merge challenge: what counts, and all its gifts side by side on clouds, the golden ones above. The ranks have a page of their own.</summary>
public sealed class UIPanel_MiniBattlePass : PopupUIBase
{
    const float SecondsUntilOffer = 0.25f;

    public Label TimeToUpdate = null!, TextScoreToNext = null!, VIPGemCost = null!, DiseText1 = null!, MergeTip = null!;
    public Slider progress = null!;
    public Node UiGrid = null!, BuyVipBtn = null!, TipText = null!, pictures = null!, shipPlace = null!, daily = null!;
    public UI_MiniBattlePass_Item cloneItem = null!;
    public Node _area_stage = null!, rankLock = null!;
    public UI_RankArea _area_rank = null!;
    public Label rankText = null!;

    /// <summary>The last gift was reached: whoever sees it here is told of the second row.</summary>
    internal static bool OffersVip;

    readonly List<UI_MiniBattlePass_Item> items = [];
    /// <summary>
    /// The list the items were made from. It is compared by reference, so another list object leads
    /// to new items, while a change inside the same list only refreshes them.
    /// </summary>
    List<MiniBattlePassTask>? shown;
    int shownChanges, shownSecond = -1;
    /// <summary>
    /// Where the rewards of the last attempt to take them start their flight; null until the first
    /// attempt.
    /// </summary>
    Vector3[]? givesFrom;

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        ShipSetting = new() { homeShipPos = shipPlace };
        UI_DailyPopupItem.ShowOn(daily, UI_DailyPopupItem.UI_DailyPopupType.UIPanelMiniBP);
        IsInit = true;
    }

    /// <summary>
    /// Changes counts upwards, so -1 differs from it and the next frame draws everything again even
    /// if nothing was counted.
    /// </summary>
    public override void OnRefresh() => shownChanges = -1;

    /// <summary>A purchase, points and the end of the half may come while one looks.</summary>
    protected override void OnFrame()
    {
        if (!IsInit) return;
        if (shownChanges != Pass.Changes) UpdateMiniBatlePassPanelStats();
        // The cast drops the fraction, so 12.1 and 12.9 are the same second: the clock and the
        // rank lock are set once a second, not on each frame.
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        TimeToUpdate.Text = Pass.TimeLeftString;
        rankLock.IsOn = !RisingOnTheChartsManager.Instance.GetRankState(RankType.MergeChallenge);
    }

    public override void OnShowEnd()
    {
        if (!OffersVip) return;

        // Cleared before the check, so the flag is used up even if the second row is already
        // bought.
        OffersVip = false;
        // The panel may be closed during the delay, so isShowUI is asked again when it is over.
        if (!Pass.isBuyVip) DelayInvoke.DelayDo(() => { if (isShowUI) OfferVip("fulllevel_purchasevip"); }, SecondsUntilOffer);
    }

    void UpdateMiniBatlePassPanelStats()
    {
        // Noted before drawing: if something raises the counter meanwhile, the next frame draws
        // again.
        shownChanges = Pass.Changes;
        if (shown != Pass.MiniBattlePassTasks) MakeItems();
        foreach (var item in items) item.Refresh();
        // Needs a data group: without one this line throws.
        DiseText1.Text = LanguageManager.GetText(Pass.MiniBattlePassDataGroup!.Key_Title);
        MergeTip.Text = LanguageManager.GetText(Pass.MiniBattlePassDataGroup.Key_Title + "/Tip");
        Pass.ShowKind(pictures);
        // With 8 items, 3 steps reached and half the way to the fourth, this is (3 - 0.5 + 0.5) /
        // 8 = 0.375. Before the first step only half a width lies ahead, so half the way there
        // gives 0.5 / 2 / 8 = 0.031. Both formulas meet at 0.5 / 8 when the first step is reached.
        progress.Value = Pass.IsFinishAllTaskThisBP ? 1 : Pass.GetLevelByScoreNow() is > 0 and var level ? (level - 0.5f + Pass.GetScoreProgressNextLevel) / items.Count : Pass.GetScoreProgressNextLevel / 2 / items.Count;      // each mark stands in the middle of its step
        TextScoreToNext.Text = Pass.IsFinishAllTaskThisBP ? LanguageManager.GetText("Challenge/AllReached") : LanguageManager.GetText("Challenge/ToNext").Replace("{0}", $"{Pass.ScoreLeftToNextLevel}");
        (BuyVipBtn.IsOn, TipText.IsOn) = (!Pass.isBuyVip, Pass.isBuyVip);
        VIPGemCost.Text = UIGlobal.GetOrrinIdPrice(Pass.BillingId);
    }

    void MakeItems()
    {
        shown = Pass.MiniBattlePassTasks;
        // Only the copies are destroyed; cloneItem is not in the list and stays as the pattern for
        // the next ones.
        foreach (var item in items) item.Node.Destroy();
        items.Clear();
        foreach (var task in shown)
        {
            var item = cloneItem.Node.Copy(UiGrid).Get<UI_MiniBattlePass_Item>()!;
            item.Node.IsOn = true;
            item.SetItemInfo(task, this);
            items.Add(item);
        }
    }

    /// <summary>Takes everything that waits. Anything else is explained.</summary>
    internal void GiftTapped(MiniBattlePassTask task, bool isVip, int entry = 0)
    {
        // One tap takes all that waits in both rows, not just the gift tapped. The entry matters
        // only for the explanation and must be an index in that reward list.
        if (task.IsWaiting(isVip)) ReceiveAllUnlockedReward();
        else UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(task.Data.RewardList(isVip)[entry].name), hideFirstUI: false);
    }

    public void ReceiveAllUnlockedReward()
    {
        // Has to run before ReceiveAll, which marks the gifts as taken. Each reward name keeps one
        // place, the first in step order with free before golden: gems in steps 2 and 4 fly from
        // step 2. The items are indexed by BattleItemID, so these ids must equal the positions in
        // the list, from 0.
        givesFrom = [.. Pass.Waiting().SelectMany(static one => one.Task.Data.RewardList(one.IsVip).Select(reward => (reward.name, one))).DistinctBy(static one => one.name).Select(one => items[one.one.Task.Data.BattleItemID].PlaceOf(one.one.IsVip))];
        // Null means that nothing was taken, so there is no sound and no check after it.
        if (Pass.ReceiveAll() == null) return;

        AudioPlayer.PlaySound("BpBook_RewardUpgrade");
        Pass.CheckReclaim();
    }

    public override Vector3[]? GetRewardItemsPos() => givesFrom;

    public void BuyTapped() => OfferVip("click_purchasevip");

    static void OfferVip(string how)
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BuyMiniBP_Tips, UILayer.MostTop, hideOpenUI: false);
        Pass.TellEvent(how);
    }

    /// <summary>The gifts make room for the ranks, and come back.</summary>
    public void RankTapped()
    {
        if (!RisingOnTheChartsManager.Instance.GetRankState(RankType.MergeChallenge))
        {
            Toast.ShowTip("UI/NotOpenTips", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
            return;
        }

        (_area_stage.IsOn, _area_rank.Node.IsOn) = (!_area_stage.IsOn, _area_stage.IsOn);
        // The tuple above reads both old values before it writes, so exactly one area is on
        // afterwards. The label names the page that the next tap leads to, not the one on show.
        rankText.Text = LanguageManager.GetText(_area_stage.IsOn ? "Challenge/Ranks" : "Challenge/Gifts");
        if (_area_stage.IsOn) return;

        // Reached only on the way to the ranks, so they are shown anew on each visit, and the way
        // back reports nothing.
        _area_rank.Show(RankType.MergeChallenge);
        RisingOnTheChartsManager.Tell(RankType.MergeChallenge, QmAnalyticsHelper.ActionType.PanelShow, "point", MiniBattlePassSystem.Instance.MiniBattlePassScore);
    }
}
