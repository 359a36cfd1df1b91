using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The boards of driftlands.</summary>
public class LandBoardTests
{
    static readonly DateTime monday = new(2031, 5, 19, 12, 0, 0);

    static EventLevelFirestoreRank Ranks => EventLevelFirestoreRank.Instance;

    /// <summary>The land goes, its board is shown for a day, and the post brings what the place is worth.</summary>
    [Fact]
    public void A_place_on_a_land_brings_its_gift_once_wherever_the_game_is_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = MergeChallengeTests.Start(store, folder, monday);
            EventArea.Event.Schedule.Request(force: true);
            CommonMythicDungeon.TakeUp(EventArea.Event, EventArea.Event.Schedule.Current!);
            EventVisit.Enter(EventArea.Event);
            Assert.True(game.Until(static () => EventArea.Here != null && !QmSaveLoad.BlockSave(true)));
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(9, autoSave: true);
            game.Seconds(4);
            Assert.Equal("", EventArea.Event.RankId);
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(700, autoSave: true);
            Assert.True(game.Until(static () => Ranks.RankIdx > 0));

            DriftlandTests.GoHome(game);
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "expected"), SeeItGo(game));
            store.IsCopying = false;
            Assert.True(PaymentPackManager.Instance.GetEndTime(PanelType.CommonEventEnd) > monday);        // there was a keepsake at Odda's
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = MergeChallengeTests.Start(StoppableStore.Read(stop), stop, monday);
            File.WriteAllText(Path.Combine(stop, "end"), SeeItGo(game));
        });
        Assert.True(stops.Length > 2);
        string expected = File.ReadAllText(folder["expected"]);
        Assert.Matches("^Place 1?[0-9] on the board of .+: .+", expected);
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {expected}"), stops.Select(static stop => $"{Path.GetFileName(stop)}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    static string SeeItGo(GameHost game)
    {
        var end = new DateTime(2031, 5, 25, 10, 0, 0);          // of that week's land
        foreach (int hours in new[] { 1, 23, 25, 26 })
        {
            MergeChallengeTests.SetDate(end.AddHours(hours));
            CommonMythicDungeon.Instance.CheckEventLevelState().Forget();
            game.Seconds(2);
            if (hours < 24) Assert.True(EventArea.Event.LastBoard != null || Letters() != "");
            if (hours != 23) continue;

            UIPanel_MainPanel.ToTake.FirstOrDefault(static button => button.Name == "homeEventRankBtn")?.TakeAll!();       // with everything else that the day brings
            game.Seconds(1);
            Assert.Empty(EventArea.Event.ClosedBoards);
        }
        Assert.Empty(EventArea.Event.ClosedBoards);
        Assert.Empty(game.Errors);
        return Letters();
    }

    static string Letters() => string.Join('\n', LocalDB.LocalMailList
        .Where(static letter => letter.Words.StartsWith("Place ", StringComparison.Ordinal))
        .Select(static letter => $"{letter.Words}: {string.Join(", ", letter.goodsList!)}"));

    /// <summary>From the board to a neighbour's camp and back. The land is as it was left, and what happens meanwhile belongs to nobody's board.</summary>
    [Fact]
    public void A_line_of_the_board_leads_to_a_camp_and_back_to_the_land()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = MergeChallengeTests.Start(new MemoryStore(), folder, monday);
            EventArea.Event.Schedule.Request(force: true);
            CommonMythicDungeon.TakeUp(EventArea.Event, EventArea.Event.Schedule.Current!);
            EventVisit.Enter(EventArea.Event);
            Assert.True(game.Until(static () => EventArea.Here != null && !QmSaveLoad.BlockSave(true)));
            var land = Game.CurrentLevelID;
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(700, autoSave: true);
            Assert.True(game.Until(static () => Ranks.RankIdx > 0));
            var (place, things) = (Ranks.RankIdx, PlayedStart.Tell());

            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_Event_Rank_EnterPanel)));      // it introduces itself, and never again
            game.Seconds(2);
            game.Tap("Container/See");
            game.Seconds(2);
            Assert.False(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_Event_Rank)!.Node.Below<UI_RankBoard>()!.own.visitCampBtn!.IsOn);
            game.Tap("Row2/Card/Visit");
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InFriendCamp));
            game.Seconds(10);
            Assert.False(UIManager.HasUI());
            game.Play("0 key Escape");
            Assert.True(game.Until(static () => EventArea.Here != null && Game.GameState == GameStateID.InLevel && !QmSaveLoad.BlockSave(true)));
            Assert.Equal((land, 700, things), (Game.CurrentLevelID, Game.Instance.CurrentLevel!.Points, PlayedStart.Tell()));
            game.Seconds(5);
            Assert.Equal((place, false), (Ranks.RankIdx, UIManager.HasUI()));
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void A_newcomer_climbs_past_made_up_camps_and_is_paid_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, monday);
        long now = LocalDB.GetServerSecTimeNow();
        LocalDB.UpdateNewComerUndeadTimeSec(now, now + 3600, isOver: false);
        int last = 0;
        foreach (var (points, place) in new[] { (0, 30), (0, 30), (26000, 11), (10, 11) })
        {
            var rows = NewcomersBoard.RefreshNewComerUndeadRankInfo(points);
            Assert.Equal((points, place, place), (points, rows.Find(static row => row.IsSelf)!.Rank, LocalDB.NewComerUndeadRankIdx));
            Assert.Equal(Enumerable.Range(1, 30), rows.Select(static row => row.Rank));
            last = rows[9].Point;
        }
        Assert.Equal(10, NewcomersBoard.RefreshNewComerUndeadRankInfo(last).Find(static row => row.IsSelf)!.Rank);      // equal points are enough

        MergeChallengeTests.SetDate(monday.AddHours(2));
        Assert.Equal(10, NewcomersBoard.RefreshNewComerUndeadRankInfo(999999).Find(static row => row.IsSelf)!.Rank);
        NewcomersBoard.TrySendUndeadRankReward();
        NewcomersBoard.TrySendUndeadRankReward();
        Assert.Equal("Place 10 on the board of Lantern Night! This is yours.", Assert.Single(LocalDB.LocalMailList).Words);

        // Somebody else was here before.
        LocalSaveManager.SetString("NewComer_Undead_RankInfo", """[{"rankIdx":"0","uid":"another","score":"300000","userName":"Tarn","avatarUrl":"","tag":""}]""");
        LocalDB.UpdateNewComerUndeadTimeSec(now, now + 86400, isOver: false);
        Assert.Equal(30, NewcomersBoard.RefreshNewComerUndeadRankInfo(5).Find(static row => row.IsSelf)!.Rank);
        Assert.Empty(game.Errors);
    });

    /// <summary>Lines of an answer, with place and points: who is where.</summary>
    [Theory]
    [InlineData("b,1,20 a,0,40", "a1 b2")]
    [InlineData("b,,20 a,0,30 c,,40", "c1 a2 b3")]
    [InlineData("b,1,20 a,0,", "b2")]
    public void One_bad_line_spoils_no_board(string lines, string expected) => Fresh.Start(lines, expected, static (lines, expected) =>
    {
        App.Settings = new MemoryStore();
        var users = new Dictionary<string, object?>();
        foreach (string line in lines.Split(' '))
        {
            string[] parts = line.Split(',');
            var user = new Dictionary<string, object?> { ["uid"] = parts[0] };
            if (parts[1] != "") user["rank"] = parts[1];
            if (parts[2] != "") user["score"] = parts[2];
            users[parts[0]] = user;
        }
        var rows = RankData.ReadAll(new() { ["data"] = new Dictionary<string, object?> { ["users"] = users } });
        Assert.Equal(expected, string.Join(' ', rows!.Select(static one => $"{one.Uid}{one.Rank}")));
    });
}
