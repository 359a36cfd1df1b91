/*
 * Shows one board of a driftland: the running one, or a closed one when Open is given it. Open
 * packs the choice into EventRankPanelData, and InitFromAfferentData must unpack it before Fetch
 * runs, because Fetch and OnFrame decide by the closed field. TextOfNext and TextOfTime are static
 * and work on their arguments, so the entry panel uses them too.
 */
namespace Nimbrook;

/// <param name="board">Null: the one of the land that is there.</param>
public sealed class EventRankPanelData(EventArea area, ClosedBoard? board) : PopupUIBaseData
{
    public readonly EventArea Area = area;
    public readonly ClosedBoard? Board = board;
}

/// <summary>Who has gathered how much on a driftland, what each place brings, and who is just ahead.</summary>
public sealed class UIPanel_Common_EventLevelRank : PopupUIBase
{
    // From the template.
    public Label title = null!, TimeLeft = null!, ahead = null!;
    public UI_RankBoard board = null!;
    public Node waitMask = null!;

    EventArea area = EventArea.Event;
    ClosedBoard? closed;
    /// <summary>
    /// The server second last written to the label; it keeps OnFrame from building the text on each
    /// frame.
    /// </summary>
    long shownSecond;

    public static void Open(EventArea area, ClosedBoard? board = null) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Rank, afferentData: new EventRankPanelData(area, board));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        if (data is EventRankPanelData whose) (area, closed) = (whose.Area, whose.Board);
        title.Text = area.NameOf(closed?.Land ?? area.Current);
        // Makes the next frame write the time anew, even within the same second.
        shownSecond = 0;
    }

    /// <summary>Also after somebody's card was closed: the player may have another name now.</summary>
    public override void OnShowBegin()
    {
        base.OnShowBegin();
        Fetch().Forget();
    }

    async Task Fetch()
    {
        (waitMask.IsOn, board.Node.IsOn, ahead.Text) = (true, false, "");
        var ranks = EventLevelFirestoreRank.Of(area);
        bool isThere = closed == null ? await ranks.RequestGetRankList() : await ranks.RequestGetRankList(closed.Land, closed.Key, closed.RankId);
        // The panel may have been destroyed while the answer was on its way.
        if (!this) return;

        // Without an answer the board is still shown, with no rows.
        var rows = isThere ? ranks.GetRankDataList() : [];
        (waitMask.IsOn, board.Node.IsOn) = (false, true);
        board.Show(rows, RankData.TellPoints, ranks.GiftsOf, ranks.HeadlineAt);
        // On a closed board nobody can be passed any more, so the line stays empty.
        ahead.Text = closed == null ? TextOfNext(rows) : "";
    }

    /// <summary>Whom the player passes next.</summary>
    internal static string TextOfNext(IReadOnlyList<RankData> rows)
    {
        // Counts the rows before the player's own, which is also his index. It equals the number
        // of rows when he isn't among them.
        int place = rows.TakeWhile(static row => !row.IsSelf).Count();
        if (place == rows.Count) return "";
        if (place == 0) return LanguageManager.GetText("Rank/First");

        var next = rows[place - 1];
        // One more than the gap, since equal points don't pass: with 1,200 ahead and 1,150 of his
        // own, it says 51.
        return LanguageManager.GetText("Rank/Ahead").With(Globals.FormatWithCommas(next.Point - rows[place].Point + 1), next.UserName);
    }

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (now == shownSecond) return;

        shownSecond = now;
        // A closed board passes null, which gives the text for the end.
        TimeLeft.Text = TextOfTime(closed == null ? EventLevelFirestoreRank.Of(area).Visit : null);
    }

    /// <summary>How long points still count.</summary>
    internal static string TextOfTime(EventLevelInfo? visit)
    {
        long now = LocalDB.GetServerSecTimeNow();
        // Before RankEndSecTime it counts down: an end at 1,300 and now 1,000 give 300 seconds.
        // From then until endSecTime it tells of the settlement, afterwards of the end. A null
        // visit fails both comparisons and so counts as ended.
        return visit?.RankEndSecTime > now ? UIGlobal.GetFormatTime((int)(visit.RankEndSecTime - now)) : LanguageManager.GetText(visit?.endSecTime > now ? "UI/Event/Settlement" : "UI/Event/End");
    }

    public void OnOpenRankHelp() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Rank_info, UILayer.Popup, hideOpenUI: false);
}
