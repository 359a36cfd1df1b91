/*
 * Shows a player's standing on one board: the points, a row of stage gifts along a bar, and the
 * time left. The board's kind arrives through InitFromAfferentData, which has to run first, as
 * OnShowBegin and OnFrame do little or nothing at RankType.None. Points, stages and claims are
 * read from RisingOnTheChartsManager, so after a claim the gifts and the bar are simply drawn
 * anew. The list of ranks itself is left to UI_RankArea.
 */
namespace Nimbrook;

/// <summary>Which of them a panel shows.</summary>
public sealed class UIPanel_RisingOnTheChartsData(RankType type) : PopupUIBaseData
{
    public readonly RankType CurRankType = type;
}

/// <summary>The board of the player's first days: gifts on the way, and everybody who is on it.</summary>
public sealed class UIPanel_RisingOnTheCharts : PopupUIBase
{
    /// <summary>
    /// With these two the fifth stage stands at 0.12 + 4 * 0.22 = 1, the end of the bar; another
    /// number of stages needs other values.
    /// </summary>
    const float FirstStage = 0.12f, StageStep = 0.22f;  // where they stand on the bar

    public Label title = null!, timeCount = null!, tip = null!, rankShow = null!;
    public Slider slider = null!;
    public List<UI_RankStage> progressRewardList = [];
    public UI_RankArea area = null!;
    public Node shipPlace = null!;

    RankType curRankType;
    int shownSecond = -1;

    static RisingOnTheChartsManager Ranks => RisingOnTheChartsManager.Instance;

    public override void InitPanel()
    {
        InitAsPopup();
        ShipSetting = new() { homeShipPos = shipPlace };
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        if (data is UIPanel_RisingOnTheChartsData { CurRankType: var type }) curRankType = type;
        RisingOnTheChartsManager.Tell(curRankType, QmAnalyticsHelper.ActionType.PanelShow, "point", Ranks.Of(curRankType).Point);
        title.Text = LanguageManager.GetText(RisingOnTheChartsManager.GetTitle(curRankType));
        tip.Text = RisingOnTheChartsManager.GetPreBodyTip1(curRankType);
        RefreshProgressRewardGroup();
    }

    /// <summary>Also after a card was closed.</summary>
    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (curRankType == RankType.None) return;

        area.Show(curRankType);
        tip.Node.IsOn = !area.preMainArea.IsOn;             // else it says the same
    }

    void RefreshProgressRewardGroup()
    {
        var board = Ranks.Of(curRankType);
        rankShow.Text = RankData.TellPoints(board.Point);
        var stages = board.Settings.Stages;
        // Goes over the widgets, not the stages: a widget without a stage is hidden, and a stage
        // beyond the last widget is not drawn.
        for (int i = 0; i < progressRewardList.Count; i++)
        {
            progressRewardList[i].Node.IsOn = i < stages.Count;
            if (i < stages.Count) progressRewardList[i].Show(stages[i], i < board.StagesReached, i < board.ProgressClaimedLevel, Take);
        }
        slider.Value = ShareOf([.. stages.Select(static stage => stage.Score)], board.Point);
    }

    /// <summary>Of the bar, on which the stages have the same distance from each other.</summary>
    internal static float ShareOf(int[] scores, int points)
    {
        // Scores have to ascend, since their count serves as an index. For 10, 30, 60: 5 points
        // give 0.12 * 5 / 10 = 0.06, and 20 points give 0.12 + 0.22 * (0 + 10 / 20) = 0.23. An
        // empty list gives 1.
        int reached = scores.Count(score => score <= points);
        if (reached == scores.Length) return 1;
        if (reached == 0) return FirstStage * points / scores[0];

        return FirstStage + StageStep * (reached - 1 + (float)(points - scores[reached - 1]) / (scores[reached] - scores[reached - 1]));
    }

    void Take()
    {
        if (!Ranks.ClaimProgressReward(curRankType)) return;

        AudioPlayer.PlaySound("BpBook_RewardUpgrade");
        RefreshProgressRewardGroup();
    }

    protected override void OnFrame()
    {
        // Called each frame, yet the text changes once a second; the initial -1 lets the first
        // call through.
        if (shownSecond == (int)Time.RealNow || curRankType == RankType.None) return;

        shownSecond = (int)Time.RealNow;
        var left = RisingOnTheChartsManager.GetEndTime(curRankType) - TimeC.Cn.Now;
        timeCount.Text = UIGlobal.GetFormatTime(left);
        if (left <= TimeSpan.Zero && isShowUI) ClickCloseBtnEvent();
    }
}
