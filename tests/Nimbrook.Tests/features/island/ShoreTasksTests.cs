using CorvaneGames.Nimbrook.Goals;
using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The three tasks beside the board of the Far Shore, and its book.</summary>
public class ShoreTasksTests
{
    [Fact]
    public void Each_task_brings_its_gift_and_the_next_one()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            IslandTools.CrossOver();
            Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
            IslandTools.SkipLessons();
            game.Seconds(2);

            Assert.Equal(["A1", "B1", "C1"], [.. GoalManager.StarGoals.Select(static goal => goal.LocalID)]);
            var (clearing, merging, lifting) = (GoalManager.StarGoals[0], GoalManager.StarGoals[1], GoalManager.StarGoals[2]);
            int horns = DrawnObject.GetDefObject("DI_Item_Horn_1")?.Count ?? 0;
            ShoreMist.LiftNextOnShore();
            game.Seconds(6);
            Assert.Equal((true, true, 0, 0), (lifting.Complete, lifting.Receive, clearing.TimesDoneSoFar, merging.TimesDoneSoFar));
            Assert.Equal(horns + 1, DrawnObject.GetDefObject("DI_Item_Horn_1")!.Count);
            Assert.Equal(["A1", "B1", "C2"], [.. GoalManager.StarGoals.Select(static goal => goal.LocalID)]);
        });
    }

    /// <summary>Whoever has begun to build there finds it among the wishes of his camp, and comes there with one tap. Once it stands, its star waits at home.</summary>
    [Fact]
    public void The_camp_wishes_for_the_Harbour_Hall() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        var camp = DrawnObject.CurrentLevel!.Data!;
        foreach (var goal in camp.ChainGoals[GoalChainID.B].Where(static goal => goal.Errand == null && !goal.LocalID.Contains('+'))) goal.Receive = true;
        camp.TryUpdateActiveGoalSetIfChainsExist();
        var hall = camp.AllGoalsIDMap["HarbourHall"];
        var houses = MatchObjectDefinition.GetDefinition(hall.PrefabName)!.ChainObj!.Chain.OfType<MatchObjectDefinition>().Take(7).ToList();
        Assert.DoesNotContain(hall, camp.ActiveStarGoals);

        houses[0].m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland2, false);
        camp.TryUpdateActiveGoalSetIfChainsExist();
        HarbourWish.Look();
        Assert.Contains(hall, camp.ActiveStarGoals);
        Assert.Equal((1, 7), hall.Progress);

        PlayedStart.Sleep(14);
        camp.TryUpdateActiveGoalSetIfChainsExist();
        Assert.DoesNotContain(hall, camp.ActiveStarGoals);      // others have their turn

        foreach (var house in houses) house.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        HarbourWish.Look();
        Assert.True(hall is { Complete: true, Receive: false });

        hall.Errand!.Go();
        Assert.True(game.Until(static () => Game.InDemonIsland));
    });

    /// <summary>A card without a way is not there while another has one.</summary>
    [Theory]
    [InlineData("rocks merges", ShoreBoard.Rock, ShoreBoard.Mine)]
    [InlineData("mines merges", ShoreBoard.Mine)]
    [InlineData("merges", ShoreBoard.Plank)]
    public void Only_what_can_be_done_here_is_asked_for(string asked, params string[] things) => Fresh.Start(asked, things, static (asked, things) =>
    {
        var board = ShoreBoard.Of(". . . .\n. . . .\n. . . .");
        foreach (var (place, thing) in things.Index()) board.Place(thing, 2 * place, 0);
        List<List<Goal>> chains = [[Task("rocks", GameActionTypeID.IslandClearPile), Task("mines", GameActionTypeID.IslandUseMine)], [Task("merges", GameActionTypeID.Match)]];
        Assert.Equal(asked, string.Join(' ', Wishes.Choose(chains).Select(static goal => goal.LocalID)));

        static Goal Task(string name, GameActionTypeID deed) => new() { LevelID = Consts.LEVEL_ISLAND, LocalID = name, GoalType = deed, TargetCategory = CategoryID.ANY };
    });

    /// <summary>To the site that only waits for a craftsman, and else to what a craftsman or the castle can use.</summary>
    [Theory]
    [InlineData(ShoreBoard.Piece, ShoreBoard.Site, ShoreBoard.SmallPiece, ShoreBoard.Site)]
    [InlineData(ShoreBoard.Piece, ShoreBoard.SmallPiece, ShoreBoard.SmallPiece, ShoreBoard.Mine)]
    [InlineData(ShoreBoard.Castle, ShoreBoard.Piece, ShoreBoard.CastleSite, ShoreBoard.Piece)]
    public void Show_me_leads_to_what_can_be_done_for_a_house(string wanted, string found, params string[] things) => Fresh.Start(wanted, found, things, static (wanted, found, things) =>
    {
        var board = ShoreBoard.Of(". . . .\n. . . .\n. . . .");
        foreach (var (place, thing) in things.Index()) board.Place(thing, 2 * place, 0);
        Assert.Equal(found, Ways.Find(wanted, CategoryID.NONE, GameActionTypeID.Have).Alive()?.GetPrefabName);
    });

    /// <summary>It opens where a gift waits, and from a thing on the land at its chain.</summary>
    [Fact]
    public void The_book_of_the_shore_shows_its_own_finds()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            IslandTools.CrossOver();
            Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
            IslandTools.SkipLessons();
            game.Seconds(2);

            var found = Menu_ItemsDiscovered.NewIslandDiscoveryList.ToList();
            Assert.NotEmpty(found);
            int gems = Currencies.Premium;
            PlayedStart.Press(game, "DiscoveryNewBtn");
            game.Seconds(1);
            game.Tap("Light");
            game.Seconds(1);
            Assert.Equal((gems + found.Count, 0), (Currencies.Premium, Menu_ItemsDiscovered.WaitingHere));

            UIManager.Show("UIPanel_Harbour");
            game.Seconds(1);
            var harbour = (UIPanel_Shelf)UIManager.Instance.GetUIByPrefabName("UIPanel_Harbour")!;
            var size = harbour.window.Size;
            harbour.OnShowBegin();                      // as when a panel over it closes
            Assert.Equal(size, harbour.window.Size);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>On the Far Shore things merge one upon the other. The third plank lies beside the one below, whichever comes first.</summary>
    [Theory]
    [InlineData("13,4 14,4 14,5")]
    [InlineData("14,5 14,4 13,4")]
    public void The_hand_of_a_lesson_shows_a_drag_that_merges(string planks) => Fresh.Start(planks, static planks =>
    {
        var board = DrawnBoard.Open(20, 10);
        var things = planks.Split(' ').Select(static place => place.Split(',').Select(int.Parse).ToArray()).Select(place =>
        {
            var plank = DrawnBoard.Thing(ShoreBoard.Plank);
            plank.OccupyMetaCell(new(board.GetCell(place[0], place[1])!));
            return plank;
        }).ToList();
        var (thing, to) = TutorialTouch.Of(TutorStep.Tip_DemonIsland_StormPort)!.MoveOf(things)!.Value;
        Assert.Equal((things[0], board.GetCell(14, 4)!.Center), (thing, to));
    });
}
