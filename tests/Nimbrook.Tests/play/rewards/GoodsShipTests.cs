using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class GoodsShipTests
{
    const string Flower = "Dreamflower_1", Ball = "Element_LootBall_Reward", Given = "given";

    static PlayedBoard Camp(string picture)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | On Tap: Custom Script
            {Flower} | 1 | 1 |  | x | x | x |
            {Ball} | 1 | 1 | x | x |  | x | CustomCall_GoodsShipTapped
            """));
        var board = new PlayedBoard(picture);
        Game.Instance.CurrentLevel!.Data!.LevelID = Consts.LEVEL_HOME;
        new Node("Interface").Add<UIManager>();
        return board;
    }

    static void Collect(int flowers, RewardFromType from = RewardFromType.BringHomeReward) =>
        GoodsShipManager.Instance.CollectToShip(from, [.. Enumerable.Repeat(new ShipCollectData(Flower, "", true), flowers)]);

    static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
    static int Waiting => GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(Flower);

    [Fact]
    public void A_ball_drops_what_finds_room_and_keeps_the_rest() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        Collect(5);
        GoodsShipManager.Instance.PreChangeLevelClearData();    // the player arrives
        GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
        GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
        board.Frames(90);
        Assert.Equal((1, 5), (Count(Ball), Waiting));

        var ball = DrawnObject.GetDefObject(Ball)![0];
        ball.Tapped();
        board.Frames(90);
        Assert.Equal((1, 3, 2), (Count(Ball), Count(Flower), Waiting));

        foreach (var flower in DrawnObject.GetDefObject(Flower)!.ToArray()) flower.DestroyDrawnObject(DeathReasonID.Sold);
        ball.Tapped();
        board.Frames(90);
        Assert.Equal((0, 2, 0), (Count(Ball), Count(Flower), Waiting));
        Assert.Empty(GoodsShipManager.Instance.AllShipDataList);
    });

    /// <summary>Some cells stay free to merge in.</summary>
    [Fact]
    public void What_is_taken_all_at_once_hops_onto_the_land_as_far_as_there_is_room() => Fresh.Start(static () =>
    {
        var board = Camp(". . . . . . . .");
        GoodsShipManager.Instance.LetHop(static () => { Collect(5); return Task.CompletedTask; }).Forget();
        board.Frames(120);
        Assert.Equal((1, 3, 2), (Count(Ball), Count(Flower), Waiting));
    });

    /// <summary>Five become two, as long as the player knows the next one, until a dozen is left. Newcomers want them small.</summary>
    [Theory]
    [InlineData(20, 31, "31 0 0 0, 0 merges")]
    [InlineData(90, 31, "1 7 2 0, 7 merges")]
    [InlineData(90, 100, "0 0 16 0, 28 merges")]
    [InlineData(90, 12, "12 0 0 0, 0 merges")]
    public void Many_gifts_come_merged_to_a_grown_camp(int glow, int given, string comes) => Fresh.Start(glow, given, comes, static (glow, given, comes) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        DrawnObject.TotalDragonPower = glow;
        string[] shells = ["Shell_1", "Shell_2", "Shell_3", "Shell_4"];
        foreach (string known in shells.Take(3)) MatchObjectDefinition.Definitions[known]!.m_discoveryState = DiscoveryItemStateID.Discovered;
        int[] before = [.. shells.Select(Count)];
        int merges = 0, points = Game.Instance.CurrentLevel!.Points;
        GameActionHandler.OnAction += (action, _) => { if (action == GameActionTypeID.Match) merges++; };

        GoodsShipManager.Instance.LetHop(() =>
        {
            GoodsShipManager.Instance.CollectToShip(RewardFromType.BringHomeReward, [.. Enumerable.Repeat(new ShipCollectData(shells[0], "", false), given)]);
            return Task.CompletedTask;
        }).Forget();
        game.Seconds(4);
        var waiting = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        Assert.Equal(comes, $"{string.Join(' ', shells.Select((shell, i) => Count(shell) - before[i] + waiting.GetValueOrDefault(shell)))}, {merges} merges");
        Assert.Equal(merges > 0, Game.Instance.CurrentLevel.Points > points);
        Assert.Empty(game.Errors);
    });

    /// <summary>Among many nobody would see it: it comes first, and waits for a moment.</summary>
    [Theory]
    [InlineData(8, "Shell_3")]
    [InlineData(3, "Shell_1")]
    public void The_best_of_many_gifts_is_seen(int others, string first) => Fresh.Start(others, first, static (others, first) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var made = new List<DrawnObject>();
        DrawnObject.OnObjectSpawn += thing => { if (thing.GetPrefabName!.StartsWith("Shell", StringComparison.Ordinal)) made.Add(thing); };
        GoodsShipManager.Instance.LetHop(() =>
        {
            GoodsShipManager.Instance.CollectToShip(RewardFromType.BringHomeReward, [.. Enumerable.Repeat(new ShipCollectData("Shell_1", "", false), others), new("Shell_3", "", false)]);
            return Task.CompletedTask;
        }).Forget();
        Assert.True(game.Until(() => made.Count > 2, atMostSeconds: 4));
        Assert.Equal(first, made[0].GetPrefabName);
        Assert.True(game.Until(() => made.TrueForAll(static thing => thing.Idle), atMostSeconds: 5));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Who_leaves_while_it_hops_finds_the_rest_at_home() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        int before = Count(Flower) + Waiting;
        GoodsShipManager.Instance.LetHop(static () => { Collect(12); return Task.CompletedTask; }).Forget();
        Assert.True(game.Until(() => Count(Flower) > before));
        Game.Instance.LoadLevel("Level_1_3");
        Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_3")));
        game.Seconds(3);
        Assert.Equal(0, Count(Ball));

        Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && Game.HasResetMainPanel));
        game.Seconds(3);
        Assert.Equal(before + 12, Count(Flower) + Waiting);
        Assert.Empty(game.Errors);
    });

    /// <summary>A panel at home that gives something closes; its things lie in one ball, however often it gave.</summary>
    [Fact]
    public void What_a_panel_gave_comes_when_it_closes() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        Collect(1);
        Collect(2);
        UIManager.Instance.ProgressCallBack().Forget();
        board.Frames(120);
        Assert.Equal((1, 3), (Count(Ball), Waiting));
    });

    /// <summary>Into a panel and beside it, while others open and close, beside the ball that has just come, on the way to an islet and away from home.</summary>
    [Fact]
    public void What_is_given_is_there_once_whatever_opens_and_closes_and_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            PlayedStart.PlayUntilHome(game);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
            PlayedStart.SkipLessons(game);
            QmSaveLoad.SaveAllTogether();
            store.IsCopying = true;

            UIPanelMail.Open();
            game.Seconds(2);
            Give();
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_Setting);
            Give();
            game.Seconds(2);
            Give();
            UIManager.Instance.CloseAllUI();
            Give();
            Assert.True(game.Until(static () => Count(Ball) == 1));
            game.Seconds(3);
            Give();
            GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
            UIPanelMail.Open();
            game.Seconds(2);
            Give();
            UIManager.Instance.CloseAllUI();
            game.Seconds(3);
            Assert.Equal((1, 6 * 3), (Count(Ball), Waiting));

            Game.Instance.LoadLevel("Level_1_3");
            Give();
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_3")));
            Give(RewardPlace.Home);
            game.Seconds(3);
            Game.Instance.LoadLevel(Consts.LEVEL_HOME);
            Give(RewardPlace.Home);
            Assert.True(game.Until(static () => PlayedStart.IsHome() && Count(Ball) == 1));
            game.Seconds(3);
            Assert.Equal((1, LocalSaveManager.GetInt(Given, 0) * 3), (Count(Ball), Waiting));
            Assert.Empty(game.Errors);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 6);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel && !QmSaveLoad.BlockSave(true)));
            game.Seconds(3);
            Assert.Equal(LocalSaveManager.GetInt(Given, 0) * 3, GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Sum(static thing => thing.Value));
        });

        static GameHost Start(ISettingsStore store, string folder) =>
            GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });

        static void Give(RewardPlace? at = null) => OfferClaim.Run(() =>
        {
            LocalSaveManager.SetInt(Given, LocalSaveManager.GetInt(Given, 0) + 1);
            Rewards.Give([new(Flower, 3)], RewardFromType.Default, at);
        });
    }

    /// <summary>Whoever comes home often without opening anything has one ball, not a dozen.</summary>
    [Fact]
    public void All_that_waits_lies_in_one_ball() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        for (int visit = 1; visit <= 3; visit++)
        {
            Collect(visit);
            GoodsShipManager.Instance.PreChangeLevelClearData();
        }
        GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
        board.Frames(120);
        Assert.Equal((1, 6), (Count(Ball), Waiting));
        Assert.Single(GoodsShipManager.Instance.AllShipDataList);

        DrawnObject.GetDefObject(Ball)![0].Tapped();
        board.Frames(90);
        Assert.Equal((3, 3), (Count(Flower), Waiting));
    });

    /// <summary>Camps from before have a dozen of them, and the shore one for each day on which something came for it.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME)]
    [InlineData(Consts.LEVEL_ISLAND)]
    public void Balls_join_one_another_where_the_player_lives(string place) => Fresh.Start(place, static place =>
    {
        var board = Camp(". . .");
        GoodsShipManager.mostInBall = 1;
        bool isShore = place == Consts.LEVEL_ISLAND;
        for (int visit = 1; visit <= 3; visit++)
        {
            Collect(visit, isShore ? RewardFromType.DemonIsland : RewardFromType.BringHomeReward);
            GoodsShipManager.Instance.PreChangeLevelClearData();
        }
        var here = Game.Instance.CurrentLevel!.Data!;
        (here.LevelID, here.EventType) = (place, isShore ? EventTypeID.DemonIsland : EventTypeID.NONE);
        GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
        board.Frames(120);
        Assert.Equal((3, 6), (Count(Ball), Waiting));

        GoodsShipManager.mostInBall = 99;
        GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
        board.Frames(30);
        Assert.Equal((1, 6), (Count(Ball), Waiting));
        Assert.Single(GoodsShipManager.Instance.AllShipDataList);
    });

    /// <summary>The board and the ships of a save. A ball that is missing comes again; a second one of the same ship does not.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(2, 1)]
    public void After_a_load_each_ship_has_one_ball(int savedBalls, int loadedBalls) => Fresh.Start(savedBalls, loadedBalls, static (savedBalls, loadedBalls) =>
    {
        var board = Camp(". . .");
        Collect(3);
        var ships = GoodsShipManager.Instance;
        ships.AllShipDataList[0].ownedLevelList[0].generated = true;
        var record = SyncKeys.Read<SaveData_GoodsShip>(new QmSyncObject(SyncText.Of(ships.GetSaveDataGoodsShipList()[0])));
        ships.PreChangeLevelClearData();
        ships.InitFromSavedData([record]);
        for (int i = 1; i <= savedBalls; i++) DrawnObject.LoadFromSave_Entity(new() { m_guid = (ulong)i, m_prefabName = Ball, shipData = record }).Forget();
        Assert.Equal(loadedBalls, Count(Ball));

        ships.CheckCurrentLevelAllGoodsShip();
        board.Frames(90);
        Assert.Equal((1, 3), (Count(Ball), Waiting));
    });

    /// <summary>The player has moved the view so that a gift hangs behind his picture.</summary>
    [Fact]
    public void A_gift_behind_the_interface_floats_out()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PackTests.Camp(folder);
            GoodsShipManager.Instance.LetWait(RewardPlace.Home, RewardFromType.Default, [new(Flower, "", true)]);
            Assert.True(game.Until(static () => Count(Ball) > 0));
            game.Seconds(3);
            var ball = DrawnObject.GetDefObject(Ball)![0];
            var profile = CommonUISystem.Instance.mainPanel!.vexa_profile.Get<Drawing>()!.Bounds.Center;
            ball.SetRootPosition(Globals.Vec2(Camera.Main!.ToWorld(GuiManager.UICamera!.ToScreen(profile))));
            Assert.False(FreeRoom.IsSeen(ball.Position2D));
            game.Seconds(4);
            Assert.True(FreeRoom.IsSeen(ball.Position2D));
        });
    }
}
