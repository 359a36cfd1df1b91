/*
 * Tries offers that run against a clock: the steps of the blessing, the land task that follows
 * them, the daily start of new contests and the week in which days of payment are counted. Camp,
 * Configure, SetClock and Pay come from PackTests; Configure puts in the tables written here and
 * SetClock sets the day. Begin must run before the steps are tried, because it removes stored
 * progress and sets the tables and day one. After then plays a change of the camp's glow and
 * reports which step is current and whether it is open.
 */
using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PackTests;

namespace Nimbrook.Tests;

public class TimedTaskTests
{
    /// <summary>
    /// The gifts are powers of ten, so a sum tells which of them came: 101 means the first and
    /// third step without the second. Between 34 and 40 no step begins, and 42 is the highest end.
    /// </summary>
    const string Tasks = """
        {"AngelBenedictionConfig": {"configData": [
            {"phase": 1, "startDragonPower": 30, "endDragonPower": 32, "rewards": "gems,1", "activeTime": 600},
            {"phase": 2, "startDragonPower": 32, "endDragonPower": 34, "rewards": "gems,10", "activeTime": 600},
            {"phase": 3, "startDragonPower": 40, "endDragonPower": 42, "rewards": "gems,100", "activeTime": 600}], "packData": {"rewards": "gems,1000", "billingID": 711}},
        "LandBaronConfig": {"configData": [{"phase": 1, "startLandNum": 0, "endLandNum": 1, "rewards": "gems,10000", "activeTime": 600}]}}
        """;

    static readonly AngelBenedictionManager blessing = AngelBenedictionManager.Instance;
    static readonly LandBaronManager land = LandBaronManager.Instance;

    [Fact]
    public void Each_step_gives_its_gift_in_time_and_once_then_the_land_has_its_turn() => Fresh.Start(static () =>
    {
        // The camp starts below 30, where nothing is open yet. At 30 the first step opens, but its
        // gift can be taken only once 32 is reached.
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Begin();
        int gems = Currencies.Premium;
        Assert.Equal((0, false), After(29, arrives: true));
        Assert.Equal((1, true), After(30));
        Assert.False(blessing.Receive());
        Assert.Equal((1, true), After(32));
        Assert.Equal([true, false], new[] { blessing.Receive(), blessing.Receive() });
        // Taking the first gift opens the second step at once, because the glow of 32 is also
        // where that one starts.
        Assert.Equal((2, true, gems + 1), (blessing.GetCurrentPhaseNum, blessing.IsOpen, Currencies.Premium));

        SetClock(2);                                                // nobody came in time
        // A glow of 39 lies beyond the second step's end of 34, but its time has run out on the
        // day before, so the step is closed and its 10 gems are lost.
        Assert.Equal((2, false), After(39));
        Assert.False(blessing.Receive());
        // At 42 the third step opens with its goal already reached, so its gift can be taken
        // straight away.
        Assert.Equal((3, true), After(42));
        Assert.True(blessing.Receive());
        DrawnObject.TotalDragonPower = 5;                           // somebody was sold
        // A glow that falls to 5 afterwards must not open anything again. The gain is 1 + 100.
        Assert.Equal((true, false, gems + 101), (blessing.CheckAllPhaseFinished, blessing.IsOpen, Currencies.Premium));

        // The land task has begun without a call from here, as soon as the blessing was through,
        // and its goal is already met, so the 10000 can be taken immediately.
        Assert.Equal((1, true), (land.GetCurrentPhaseNum, land.Receive()));
        Assert.Equal((true, gems + 10101), (land.CheckAllPhaseFinished, Currencies.Premium));
        Pay(711, "gems,1000");                                      // confirmed after all is over
        Assert.True(blessing.GetPackBuyState);
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Whoever_takes_everything_starts_no_clock() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Begin();
        // Opens the first step and then reaches its goal, so that one gift waits when
        // ReceiveAndRest is called.
        After(30);
        After(32);
        int gems = Currencies.Premium, letters = MailC.Instance.mailDataList.Count;
        blessing.ReceiveAndRest();
        blessing.ReceiveAndRest();
        Assert.Equal((false, gems + 1), (blessing.IsOpen, Currencies.Premium));
        // Unlike Receive, ReceiveAndRest leaves the next step closed, so no time runs for a player
        // who only collects. It opens with the next rise of the glow, here from 32 to 33.
        Assert.Equal((2, true), After(33));                         // a new brookling
        Assert.False(blessing.Receive());
        Assert.Equal(letters, MailC.Instance.mailDataList.Count);   // what was given does not come again
    });

    [Fact]
    public void A_camp_that_glows_already_has_no_need_of_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Begin();
        // Arriving with 50, above the last end of 42, gives -1 in place of the 0 seen for a camp
        // that arrives with 29. Further growth keeps it there, and the land task does not begin
        // either.
        Assert.Equal((-1, false), After(50, arrives: true));
        land.TryCheckIntoNextPhase(onlyTrigger: true);
        Assert.Equal((-1, false, 0), (After(60).Phase, blessing.IsOpen, land.GetCurrentPhaseNum));
    });

    [Fact]
    public void Its_card_goes_with_its_last_gift_while_one_looks() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Begin();
        land.BeginNow();
        game.Seconds(1);
        // Beginning the land task brings up a window of its own, which has to be closed before the
        // board becomes the last one showing.
        UIManager.Instance.GetLastShowingUI()!.ClickCloseBtnEvent();
        game.Seconds(1);
        UIPanel_Today.Show();
        game.Seconds(1);
        var board = (UIPanel_Today)UIManager.Instance.GetLastShowingUI()!;
        board.Turn(Shelf.Week);
        var cards = new List<UI_ShelfCard>();
        board.pages[1].AllBelow(cards);
        var card = cards.Find(IsOfLand)!;
        // The first tap takes the only gift and ends the task, and the second must open nothing
        // over the board. The same card objects are looked at again afterwards, so IsOfLand has to
        // ask whether they are still shown.
        card.Event_Tapped();
        card.Event_Tapped();                                        // it is over
        game.Seconds(2);
        Assert.Equal((true, board, false), (land.CheckAllPhaseFinished, UIManager.Instance.GetLastShowingUI(), cards.Exists(IsOfLand)));
        Assert.Empty(game.Errors);

        static bool IsOfLand(UI_ShelfCard card) => card.Node.IsShown && card.title.Text == LanguageManager.GetText("Board/Icon_LandBaron");
    });

    /// <summary>
    /// Stored progress goes first, so that a step reached by the camp on entering cannot leak into
    /// a test.
    /// </summary>
    static void Begin()
    {
        foreach (string key in new[] { "AB_CPN", "AB_CPETK", "AB_WFD", "LB_IHSLB" }) LocalSaveManager.DeleteKey(key);
        Configure(Tasks);
        SetClock(1);
    }

    /// <summary>Whatever the camp has grown into in one evening.</summary>
    [Fact]
    public void A_newcomer_meets_one_contest_a_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Begin();
        string[] contests = ["one", "two", "three"];
        foreach (int begun in new[] { 1, 2, 3 })
        {
            // Contests that have begun go on answering true, so the count is 1 on the first day, 2
            // on the second and 3 on the third. Asking again on the same day must not start
            // another.
            Assert.Equal(begun, contests.Count(NewContests.TryBegin));
            Assert.Equal(begun, contests.Count(NewContests.TryBegin));
            SetClock(1 + begun);
        }
    });

    /// <summary>The camp glows like this now, or the player comes to one that does.</summary>
    static (int Phase, bool IsOpen) After(int glow, bool arrives = false)
    {
        DrawnObject.TotalDragonPower = glow;
        blessing.TryCheckIntoNextPhase(arrives);
        return (blessing.GetCurrentPhaseNum, blessing.IsOpen);
    }

    [Fact]
    public void A_day_counts_once_and_only_in_its_week() => Fresh.Start(static () =>
    {
        const int Six = 536, Thirty = 560;                          // yuan
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Week("20310519", "20310526");
        // Taken before the payments, so that the last check covers both weeks: one gem in all,
        // from the first stage of the first week.
        int gems = Currencies.Premium;
        // the week begins on the twelfth day
        Assert.Equal([0, 0, 1, 1, 2, 2], new[] { (11, Thirty), (12, Six), (12, Thirty), (12, Thirty), (18, Thirty), (18, Six) }.Select(static paid =>
        {
            // Thirty on day 11 comes too early, and six on day 12 is below the least sum of 12.
            // Thirty on day 12 makes one day, a second thirty no more, and day 18 makes two. That
            // meets the stage that needs 2 days but not the one that needs 3, hence "+-".
            SetClock(paid.Item1);
            Pay(paid.Item2, "gems,0");
            return CumulativeByDayManager.curPayDay;
        }));
        Assert.Equal("+-", Receive());
        Assert.Equal("--", Receive());

        Week("20310526", "20310602");                               // the backend's answer came before midnight
        Assert.Equal("--", Receive());
        // Day 12 is 19 May, so day 19 is 26 May, the midnight at which the first week ends and the
        // second begins. The count must start again at 0.
        SetClock(19);
        Assert.Equal((0, "--"), (CumulativeByDayManager.curPayDay, Receive()));
        Pay(Thirty, "gems,0");
        Assert.Equal((1, "--", gems + 1), (CumulativeByDayManager.curPayDay, Receive(), Currencies.Premium));
        Assert.Empty(game.Errors);

        // One sign for each stage in table order, plus where the gift was handed out.
        static string Receive() => string.Concat(CumulativeByDayManager.Stages.ToArray().Select(static stage => CumulativeByDayManager.Receive(stage) ? "+" : "-"));
        // Three dollar signs let single and double braces stand as plain JSON, and only the triple
        // ones are filled in. The six zeros make midnight of each date.
        static void Week(string from, string to) => Configure($$$"""
            {"cumulativeByDayConfig": {"openTime": "{{{from}}}000000", "endTime": "{{{to}}}000000", "leastPayNum": 12, "isOpen": true, "dataList": [
                {"phase": 1, "needPayDay": 2, "rewards": "gems,1"}, {"phase": 2, "needPayDay": 3, "rewards": "gems,10"}]},
            "cumulativeByDayConfig_Fresh": {"fresh_openDay": 0, "fresh_endDay": 7, "fresh_leastPayNum": 6, "isOpen": true, "fresh_dataList": []}}
            """);
    });
}
