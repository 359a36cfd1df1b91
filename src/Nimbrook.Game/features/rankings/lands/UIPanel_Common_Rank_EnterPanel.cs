/*
 * Introduces the board of the driftland where the player is, showing his progress to the points it
 * takes and, once he has them, his own row and the one ahead. It opens by a click or through
 * IntroduceOnce, and OnShowBegin then marks the area as knowing the ranking. From then on a click
 * leads straight to the full board, as long as the points suffice.
 */
namespace Nimbrook;

/// <summary>Tells of the board of a driftland: how many points it takes, and who is just ahead when they are gathered. Then it opens by itself, once on each land.</summary>
public sealed class UIPanel_Common_Rank_EnterPanel : PopupUIBase
{
    const float SecondsOfRest = 1.5f;                       // nobody is interrupted while he plays

    // From the template.
    public Label title = null!, timeTxt = null!, scoreTxt = null!, ahead = null!;
    public Slider scoreProgressBar = null!;
    public Node scoreNotEnough = null!, onBoard = null!, noAnswer = null!, enterRankBtn = null!;
    public UI_RankItemCard next = null!, own = null!;

    long shownSecond;

    /// <summary>The board itself, as soon as the player knows what it is.</summary>
    public static void OnEventLevelRankClick()
    {
        if (EventArea.Here is not { } area) return;
        // A missing visit isn't Run either, so it gets the same tip.
        if (EventLevelFirestoreRank.Of(area).Visit?.GetEventState() != EventState.Run)
        {
            Toast.ShowTip(LanguageManager.GetText("UI/EventRank/CalculationTips"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
            return;
        }

        QmSaveLoad.UploadRankData();
        // Enough points alone don't skip the introduction; this panel must have been shown with
        // them first.
        if (area.KnowsRanking && Game.Instance.CurrentLevel!.Points >= EventLevelConfig.RankOpenScoreLimit) UIPanel_Common_EventLevelRank.Open(area);
        else UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Rank_EnterPanel);
    }

    /// <summary>Asked once a second.</summary>
    internal static void IntroduceOnce()
    {
        // The cheap checks come first. KnowsRanking, set in OnShowBegin, is what ends the asking
        // on this land.
        if (EventArea.Here is not { KnowsRanking: false } area || Game.GameState != GameStateID.InLevel || Game.Instance.CurrentLevel!.Points < EventLevelConfig.RankOpenScoreLimit) return;
        if (EventLevelFirestoreRank.Of(area).Visit?.GetEventState() != EventState.Run || !Lessons.HasRested(SecondsOfRest)) return;

        AutoPanelC.Instance.SetAutoQueue(static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Rank_EnterPanel));
    }

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        int points = Game.Instance.CurrentLevel!.Points;
        bool isEnough = points >= EventLevelConfig.RankOpenScoreLimit;
        // Only ever switches the flag on; opening the panel with too few points doesn't clear it.
        area.KnowsRanking |= isEnough;
        title.Text = area.NameOf(area.Current);
        scoreTxt.Text = $"{points} / {EventLevelConfig.RankOpenScoreLimit}";
        // The cast avoids whole-number division: 30 of 40 gives 0.75 instead of 0. Points above
        // the limit leave the bar full.
        scoreProgressBar.Value = Math.Clamp((float)points / EventLevelConfig.RankOpenScoreLimit, 0, 1);
        (scoreNotEnough.IsOn, onBoard.IsOn, noAnswer.IsOn, enterRankBtn.IsOn) = (!isEnough, false, false, isEnough);
        if (isEnough) ShowPlace(area).Forget();
    }

    async Task ShowPlace(EventArea area)
    {
        var ranks = EventLevelFirestoreRank.Of(area);
        bool isThere = await ranks.RequestGetRankList();
        if (!this) return;

        noAnswer.IsOn = !isThere;
        // No answer shows its own note, whereas an answer without the player's row leaves both
        // blocks off.
        if (!isThere) return;

        var rows = ranks.GetRankDataList();
        int place = rows.TakeWhile(static row => !row.IsSelf).Count();
        onBoard.IsOn = place < rows.Count;
        if (!onBoard.IsOn) return;

        ahead.Text = UIPanel_Common_EventLevelRank.TextOfNext(rows);
        // Rows count from 0 and gifts from 1: at index 3 the player is fourth and gets GiftsOf(4),
        // while the row ahead, index 2, gets GiftsOf(3).
        own.SetBaseInfo(rows[place], RankData.TellPoints(rows[place]), ranks.GiftsOf(place + 1));
        // The first has nobody ahead, and rows[-1] would throw.
        next.Node.IsOn = place > 0;
        if (place > 0) next.SetBaseInfo(rows[place - 1], RankData.TellPoints(rows[place - 1]), ranks.GiftsOf(place));
    }

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        // Away from a driftland the second isn't noted, so the time is written as soon as there is
        // an area again.
        if (now == shownSecond || EventArea.Here is not { } area) return;

        shownSecond = now;
        timeTxt.Text = UIPanel_Common_EventLevelRank.TextOfTime(EventLevelFirestoreRank.Of(area).Visit);
    }

    public void OnOpenRankPanel()
    {
        ClickCloseBtnEvent();
        if (EventArea.Here is { } area) UIPanel_Common_EventLevelRank.Open(area);
    }

    public void OnOpenRankHelp() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Rank_info, UILayer.Popup, hideOpenUI: false);
}
