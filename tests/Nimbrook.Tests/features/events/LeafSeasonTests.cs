using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class LeafSeasonTests
{
    static readonly DateTime spring = new(2026, 3, 10, 9, 0, 0);

    [Theory]
    [InlineData("08:00:00", "", false)]
    [InlineData("08:00:01", "", true)]
    [InlineData("09:59:59", "07:59", true)]
    [InlineData("10:00:00", "", false)]
    [InlineData("13:00:00", "12:30", false)]
    [InlineData("17:00:01", "12:30", true)]
    [InlineData("17:00:01", "18:30", false)]                  // the clock was set back a little
    [InlineData("21:30:00", "2027-03-10", true)]              // or had been wrong altogether
    public void The_great_tree_gives_once_in_each_of_its_hours(string now, string last, bool gives) =>
        Assert.Equal(gives, LeafTreeKeeper.CheckTimeTreeReward(last == "" ? DateTime.UnixEpoch : last.Length == 5 ? spring.Date + TimeSpan.Parse(last) : DateTime.Parse(last), spring.Date + TimeSpan.Parse(now)));

    [Theory]
    [InlineData(31, 1)]
    [InlineData(600, 7)]
    [InlineData(1000, 12)]
    [InlineData(3600, 42)]
    public void What_takes_longer_costs_more_gems(int seconds, int gems) => Assert.Equal(gems, UIPanelLeafBuildSpeedUp.GemCost(seconds));

    /// <summary>Between two seasons there is time for a farewell, and a window that cannot be read opens nothing.</summary>
    [Fact]
    public void Seasons_follow_each_other_with_a_pause() => Fresh.Start(static () =>
    {
        LeafActivityTimeData.Load();
        var seasons = LeafActivityTimeData.dataList;
        Assert.Equal(41, seasons.Count);
        Assert.All(seasons.Zip(seasons.Skip(1)), static pair => Assert.True(pair.First.Start < pair.First.End && pair.Second.Start - pair.First.End > TimeSpan.FromDays(1) && pair.First.type != pair.Second.type));
        Assert.Equal([null, LeafActivityType.Spring, null, LeafActivityType.Summer],
            new[] { "2026-03-01 00:00:00", "2026-03-01 00:00:01", "2026-05-24 00:00:00", "2026-07-01 00:00:00" }.Select(static day => LeafActivityTimeData.At(DateTime.Parse(day))?.type));
    });

    /// <summary>Three things are merged, a brookling begins, the clock builds, leaves fly, and land opens: whole and once, wherever the program is stopped on the way.</summary>
    [Fact]
    public void What_is_built_opens_land_wherever_the_game_is_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            GrownCamp.Grow().Forget();
            game.Seconds(12);
            PutInARow("Leaf_Spring_3", 3);
            Game.Instance.SaveLevelOrCamp(0, force: true);
            game.Seconds(1);
            store.IsCopying = true;
            Assert.Equal(Expected, PlayUntilLandIsOpen(game));
            store.IsCopying = false;
            Assert.Empty(game.Errors);
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Assert.True(stops.Length > 6);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            Assert.Equal($"{Path.GetFileName(stop)}: {Expected}", $"{Path.GetFileName(stop)}: {PlayUntilLandIsOpen(game)}");
        });
    }

    const string Expected = "1 open, 10 leaves, things: Leaf_Spring_4";

    static string PlayUntilLandIsOpen(GameHost game)
    {
        Assert.True(LeafActivityManager.Instance.IsActivityNow);
        var tree = Board.Instance.Node.Below<LeafTreeKeeper>()!;
        tree.Event_RewardClick();
        tree.Event_RewardClick();
        if (DrawnObject.GetDefObject("Leaf_Spring_3") is [var first, _, _]) Assert.True(first.TryFindAndTriggerAnyMerges());
        Play(game, static () => DrawnObject.GetDefObject("Leaf_Spring_4") is { Count: 1 });

        var building = DrawnObject.GetDefObject("Leaf_Spring_4")![0];
        if (building.leafConstructible is { needActivate: true } site)
        {
            Assert.False(Menu_ItemsDiscovered.IsFound(building.Definition!));
            game.Seconds(0.5f);
            Play(game, static () => Monster.FindAvailableDragon() != null);      // else the player is told that nobody is free
            site.Tapped();
            Board.InWorldUIRoot.Below<Component_LeafBuildingTip>()!.OnStartBuilding();
            Play(game, () => site.State == LeafBuildState.Building);
        }
        Time.Ahead += TimeSpan.FromHours(1);
        Play(game, () => building.leafConstructible == null);
        Assert.True(Menu_ItemsDiscovered.IsFound(building.Definition!));
        Play(game, static () => Balls().All(static ball => ball.Idle));
        foreach (var ball in Balls()) ball.Tapped();
        Play(game, static () => Board.Instance.m_fogMap!.FogAreas[FogGroupID.MF1] is not { HasEnough: false });
        Board.Instance.m_fogMap!.FogAreas[FogGroupID.MF1].Alive()?.Tapped();
        Play(game, static () => !Board.Instance.m_fogMap!.FogAreas.ContainsKey(FogGroupID.MF1));
        string things = string.Join(' ', DrawnObject.GetAllDrawnObjects().Where(static thing => thing.IsOfLeafActivity).Select(static thing => thing.GetPrefabName));
        return $"{Board.Instance.m_fogMap!.GetLeafMapUnlockedCellCount} open, {Game.Instance.CurrentLevel!.LeafPoints} leaves, things: {things}";
    }

    static DrawnObject[] Balls() => [.. DrawnObject.GetAllDrawnObjects().Where(static thing => thing.Definition is { IsLeafActivityPoint: true })];

    /// <summary>While panels greet the player the world stands still: each is closed.</summary>
    static void Play(GameHost game, Func<bool> until)
    {
        for (int seconds = 0; !until(); seconds++)
        {
            Assert.True(seconds < 40, $"{Newcomer.Place}; {string.Join(", ", Monster.Monsters.Select(static one => $"{one.GetPrefabName} {one.MonsterState}"))}");
            UIManager.Instance.CloseAllUI();
            game.Seconds(1);
        }
    }

    /// <summary>One mark and one clock stand for all of them, and none merges before it is whole.</summary>
    [Fact]
    public void A_brookling_begins_with_all_that_wait() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        GrownCamp.Grow().Forget();
        game.Seconds(12);
        UIManager.Instance.CloseAllUI();
        PutInARow("Leaf_Spring_4", 3);
        var kites = DrawnObject.GetDefObject("Leaf_Spring_4")!.ToArray();
        var sites = kites.Select(static kite => kite.Node.Get<Component_LeafConstructible>()!).ToArray();
        foreach (var site in sites) site.WaitingForActivate();
        CameraManager.Instance.CenterAt(kites[1].Position2D);
        game.Seconds(2);
        Assert.Single(sites, static site => site.Calls);
        Assert.False(kites[0].TryFindAndTriggerAnyMerges());

        Assert.True(sites[1].TryBegin(1));
        Assert.All(sites, static site => Assert.Equal(LeafBuildState.Building, site.State));
        Assert.Single(sites, static site => site.HasClock);
        sites[0].CompleteWithAlike();
        Assert.All(sites, static site => Assert.True(site.Done));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void What_was_ready_in_its_season_drops_its_leaves_whenever_the_player_comes() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        GrownCamp.Grow().Forget();
        game.Seconds(12);
        UIManager.Instance.CloseAllUI();
        var season = LeafActivityTimeData.At(TimeC.Cn.Now)!;
        var site = DrawnObject.CreateInFreeCell($"Leaf_{season.type}_4").Result!.Node.Get<Component_LeafConstructible>()!;
        int began = (int)LocalDB.GetServerSecTimeNow();
        Time.Ahead += season.End - TimeC.Cn.Now + TimeSpan.FromDays(1);
        game.Seconds(2);
        Assert.NotEqual(season.type, LeafActivityManager.Instance.CurActivityType);
        site.ReadFrom(new() { leafConstructible = new() { startConstructServerTime = began } });
        Play(game, () => site.Done);
        Assert.Single(Balls());
    });

    /// <summary>What land no longer needs stays: it is worth something else.</summary>
    [Fact]
    public void One_tap_takes_all_leaf_balls_that_are_needed() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        GrownCamp.Grow().Forget();
        game.Seconds(12);
        UIManager.Instance.CloseAllUI();
        for (int i = 0; i < 5; i++) DrawnObject.CreateLeafPointObj("Element_LootBall_MapleLeaf4", Globals.Vec2(CameraManager.ScreenCenterWorldCoords) + new System.Numerics.Vector2(i, 0));
        game.Seconds(2);
        int each = Balls()[0].Definition!.LeafActivityObjPoint;
        Balls()[3].Tapped();
        game.Seconds(3);
        Assert.Equal((0, 5 * each), (Balls().Length, Game.Instance.CurrentLevel!.LeafPoints));

        Game.Instance.CurrentLevel.UpdateLeafPoints(Board.Instance.m_fogMap!.LeafActivityCurFogAreas.Sum(static area => area.Need) - 6 * each);
        for (int i = 0; i < 3; i++) DrawnObject.CreateLeafPointObj("Element_LootBall_MapleLeaf4", Globals.Vec2(CameraManager.ScreenCenterWorldCoords) + new System.Numerics.Vector2(i, 0));
        game.Seconds(2);
        Balls()[1].Tapped();
        game.Seconds(3);
        Assert.Equal(2, Balls().Length);
        Assert.Empty(game.Errors);
    });

    /// <summary>Whoever opens a basket between two seasons gets things of the last one.</summary>
    [Fact]
    public void Baskets_hold_what_the_season_has() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Assert.Equal(["Leaf_Spring_1", "Mystery_Egg_X_Chest"], Meant());
        LocalDB.UpdateLastActivityType(LeafActivityType.Autumn);
        Assert.Equal(["Leaf_Autumn_1", "Mystery_Egg_X_Chest"], Meant());
        GrownCamp.Grow().Forget();
        game.Seconds(3);
        Assert.Equal(["Leaf_Spring_1", "Leaf_Chest_3"], Meant());

        static string[] Meant() => [.. new[] { "MapleObj_Root", "MapleChest_3" }.Select(static name => MatchObjectDefinition.GetDefinition(name)!.PrefabName)];
    });

    /// <summary>What lies about when the last land opens, and what still comes, looks as if its time was over, and is worth something. Wick says so, and what the bin would pay more for goes only after a second tap.</summary>
    [Fact]
    public void Nothing_of_the_season_is_left_without_a_use() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        PutInARow("Leaf_Autumn_5", 1);
        PutInARow("Leaf_Chest_3", 1);
        foreach (var area in Board.Instance.m_fogMap!.LeafActivityCurFogAreas.ToArray()) area.Unfog();
        Assert.True(game.Until(static () => LeafActivityManager.Instance.IsFinishAllFogMap && !Board.Instance.m_fogMap.FogAreas.Keys.Any(FogMap.IsLeafGroup), 20));
        Assert.True(TomeTip.GetTip("Tip_OldTreeFull")!.IsOnDisplay);
        PutInARow("Leaf_Spring_2", 1);
        game.Frames(2);
        DriftlandTests.Visit(game);
        DriftlandTests.GoHome(game);
        var left = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.IsOfLeafActivity).ToList();
        Assert.Equal(3, left.Count);
        game.Seconds(2);
        Assert.All(left, static thing => Assert.NotEqual(Color.White, thing.Node.Get<Sprite>()!.Color));
        var bubbles = new List<Component_MapleConversion>();
        Board.InWorldUIRoot.AllBelow(bubbles);
        Assert.Equal(["1", "15", "20"], bubbles.Select(static bubble => bubble.worth.Text).Order());
        foreach (var thing in left) thing.Tapped();
        Assert.All(left, static thing => Assert.False(thing.IsDying));              // the chest does not open, and nothing is lost by a tap
        foreach (var bubble in bubbles) bubble.Clicked();
        game.Seconds(2);
        Assert.Equal(["Leaf_Autumn_5", "Leaf_Spring_2"], DrawnObject.GetAllDrawnObjects().Where(static thing => thing.IsOfLeafActivity).Select(static thing => thing.GetPrefabName).Order());
        var questions = new List<Component_ConfirmButton>();
        UIManager.GetUIParent(UILayer.Background)!.AllBelow(questions);
        foreach (var question in questions) question.Clicked();
        game.Seconds(2);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static thing => thing.IsOfLeafActivity);
        foreach (string kind in (string[])["Magic_Coin_3_Root", "Premium_3_Root", "Magic_Coin_1_Root"]) Assert.NotEmpty(DrawnObject.GetDefObject(kind)!);
        Assert.Empty(game.Errors);
    });

    static GameHost Start(MemoryStore store, string folder)
    {
        Time.Ahead += spring - TimeC.Cn.Now;
        return DriftlandTests.Start(store, folder);
    }

    static void PutInARow(string kind, int count)
    {
        var board = Board.Instance;
        var first = board.LivingCells.First(cell => Enumerable.Range(0, count).All(i => board.GetCell(cell.m_xIndex + i, cell.m_yIndex) is { EmptyAndAlive: true, Fogged: false }));
        for (int i = 0; i < count; i++) MatchObjectDefinition.GetDefinition(kind)!.PlaceIn(new MetaCell(board, first.m_xIndex + i, first.m_yIndex, 1, 1), isLevelLoad: true)!.Initialize();
    }
}
