using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Creatures at work, and a player who does not let them finish.</summary>
public class BusyCreaturesTests
{
    const string Flower = "Dreamflower_2", Dew = "Dreamflower_1", Burrow = "MonsterHouse_1", Site = "BuildingSite_1", Orb = "Loot_Orb_1_Root", Creature = "Dragon_Crimson_1_Root";
    const int Width = 8, Height = 4, Moves = 250, LongestJob = 3600;   // in frames

    static PlayedBoard Camp()
    {
        Currencies.Init();
        new Node("Globals").Add<Globals>();
        LootTable.Load(DrawnSheet.Of($"Loot Table Name | Default Item\nLT_Dew | {Dew}"));
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | Float Register 2 | Harvest Loot | Harvest Seconds
            {Flower} | 1 | 1 |  | x | x | x |  |  | LT_Dew | 2
            {Dew} | 1 | 1 |  | x | x | x |  |  |  |
            {Site} | 1 | 1 |  | x | x | x |  |  |  |
            {Burrow} | 1 | 1 |  | x | x | x | MonsterHouse | 0.2 |  |
            {Orb} | 1 | 1 | x | x | x | x | LootOrbs |  |  |
            """));
        MatchObjectDefinition.Definitions[Creature] = new MonsterDefinition
        {
            PrefabName = Creature, RequiresCellPlacement = false, Saves = true, Draggable = true, Selectable = true, WalkSpeed = 2, CarrySpeed = 2, WorkCapacity = 3, VisibleLevel = 1, Harvests = true,
        };
        Monster.s_baseNumConcurrentHarvesters = 2;
        var board = new PlayedBoard(string.Join('\n', Enumerable.Repeat(string.Join(' ', Enumerable.Repeat('.', Width)), Height)));
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        Board.LoadAllMonsterOverFromSave = true;
        return board;
    }

    static Monster Hatch()
    {
        var made = (Monster)DrawnObject.Make(Creature)!;
        made.SetRootPosition(Board.MapGridToWorld(0.5f, 0.5f));
        made.Initialize();
        return made;
    }

    /// <summary>Nobody tires there, and the player may look away.</summary>
    [Fact]
    public void On_an_islet_they_leave_a_quarter_of_the_land_free() => Fresh.Start(static () =>
    {
        var board = Camp();
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = false;
        foreach (int x in new[] { 2, 5 })
        {
            board.Place(Flower, x, 1);
            Hatch();
        }
        board.Frames(30 * 300);
        Assert.InRange(Board.Instance.EmptyLivingCells.Count, Width * Height / 4 - 2, Width * Height / 4);
    });

    /// <summary>The camp is to look busy, not crowded. On a driftland each festling that hatches is to be felt.</summary>
    [Theory]
    [InlineData(EventTypeID.NONE, 2)]
    [InlineData(EventTypeID.CommonScoreCollection, 4)]
    public void So_many_gather_at_once(EventTypeID land, int gather) => Fresh.Start(land, gather, static (land, gather) =>
    {
        var board = Camp();
        (Game.Instance.CurrentLevel!.Data!.IsAHomeArea, Game.Instance.CurrentLevel!.Data!.EventType) = (false, land);
        for (int x = 0; x < 4; x++)
        {
            board.Place(Flower, 2 * x, 1);
            Hatch();
        }
        int most = 0;
        for (int i = 0; i < 600; i++)
        {
            board.Frames();
            most = Math.Max(most, Monster.CountNumInState(MonsterStateID.Harvest));
        }
        Assert.Equal(gather, most);
    });

    /// <summary>Two taps on work while everybody sleeps: somebody comes where the player may wake them, and only one.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_sleeper_is_woken_for_work_by_who_may_do_so(bool mayWake, int come) => Fresh.Start(mayWake, come, static (mayWake, come) =>
    {
        RemoteCfgC.Instance.RequestSuccess((Dictionary<string, object?>)QuenbyJson.Deserialize($$$"""{"switches":{"dragon_sleep_manual_control_enabled":{{{(mayWake ? "true" : "false")}}}}}""")!);
        var board = Camp();
        board.Place(Burrow, 6, 1);
        var sleepers = new[] { Hatch(), Hatch() };
        foreach (var one in sleepers) Assert.True(one.TrySendToSleep());
        for (int i = 0; i < 600 && !Array.TrueForAll(sleepers, static one => one.HomeCurrentlyInside != null); i++) board.Frames();
        var flower = board.Place(Flower, 2, 1);

        Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(flower).Wait();
        Assert.Equal(come, sleepers.Count(one => one.HomeCurrentlyInside == null && one.MonsterState == MonsterStateID.Harvest));
    });

    [Fact]
    public void The_assistant_offers_no_merge_with_a_sleeper() => Fresh.Start(static () =>
    {
        MatchRecipe.Load(DrawnSheet.Of($"Match Input Item | Default Output\n{Creature} | {Dew}"));
        var board = Camp();
        var kind = MatchObjectDefinition.Definitions[Creature]!;
        (kind.MatchRecipe, kind.chainType) = (MatchRecipe.MatchRecipes[Creature], DiscoveryChainType.Else);
        board.Place(Burrow, 6, 1);
        Assert.True(Hatch().TrySendToSleep());
        Assert.Equal((0, 0, 1), (MergesWithOneMore(), MergesWithOneMore(), MergesWithOneMore()));

        static int MergesWithOneMore()
        {
            Hatch().m_homeLevelID = Game.CurrentLevelID;
            return MergeItemManager.Plans([DiscoveryChainType.Else], MergeItemManager.ThreeIntoOne).Sum(static plan => plan.Merges);
        }
    });

    sealed class Broom : Component, IGameObjectInputListener
    {
        public int Taps;

        public void On_GameObject_Tapped() => Taps++;
    }

    /// <summary>A creature stands before something that is no part of the board. The finger is on both, so far from the one to the other.</summary>
    [Theory]
    [InlineData(0.2f, 1, false)]
    [InlineData(0.8f, 0, true)]
    public void What_stands_in_the_brook_is_tapped_behind_a_creature(float share, int taps, bool isSelected) => Fresh.Start(share, taps, isSelected, static (share, taps, isSelected) =>
    {
        var board = Camp();
        var creature = Hatch();
        creature.Node.GetOrAdd<BoxOutline>().Size = new(3);
        board.Frames(2);
        var broom = new Node("Broom") { WorldPosition = creature.DrawnCenter + new Vector3(0.6f, 0, 5) }.Add<Broom>();
        broom.Node.Add<BoxOutline>().Size = new(1.5f);
        var finger = Board.MapWorldToGrid(Globals.Vec2(Vector3.Lerp(broom.Node.WorldPosition, creature.DrawnCenter, share))) - new Vector2(0.5f);
        board.Press(finger);
        board.Release(finger);
        board.Frames(2);
        Assert.Equal((taps, isSelected), (broom.Taps, creature.Selected));
    });

    /// <summary>Before a flower, with its middle right under the finger.</summary>
    [Theory]
    [InlineData("flies past", "the flower")]
    [InlineData("flies past, and is held for a moment", "the creature")]
    [InlineData("flies past, and was tapped", "the creature")]
    [InlineData("stands there", "the creature")]
    [InlineData("was born there just now", "the creature")]
    public void A_hand_means_who_was_there_when_it_set_out(string who, string taken) => Fresh.Start(who, taken, static (who, taken) =>
    {
        MatchRecipe.Load(DrawnSheet.Of($"Match Input Item | Default Output\n{Flower} | {Dew}"));
        var board = Camp();
        MatchObjectDefinition.Definitions[Flower]!.MatchRecipe = MatchRecipe.MatchRecipes[Flower];
        var flower = board.Place(Flower, 4, 1);
        board.Frames(2);
        var creature = Hatch();
        creature.m_homeLevelID = Game.CurrentLevelID;
        foreach (DrawnObject one in new[] { flower, creature }) one.Node.GetOrAdd<BoxOutline>().Size = new(2);
        var at = Globals.Vec2(flower.DrawnCenter) + new Vector2(0.42f, 0);
        var finger = Board.MapWorldToGrid(at) - new Vector2(0.5f);
        for (int frame = who.StartsWith("was born") ? 2 : 90; frame >= 0; frame--)
        {
            creature.SetRootPosition(at - (Globals.Vec2(creature.DrawnCenter) - creature.Position2D) - new Vector2(who.StartsWith("flies") ? frame / 30f : 0, 0));
            if (frame > 0) board.Frames();
        }
        board.Press(finger);
        if (who.EndsWith("tapped"))
        {
            board.Release(finger);
            board.Press(finger);
        }
        if (who.EndsWith("moment")) board.Frames(45);
        board.Move(finger + Vector2.One);
        Assert.Equal(taken == "the flower" ? flower : creature, MasterObjectMover.Dragged);
    });

    /// <summary>They come from wherever they are and whatever they do. Whoever is only carried past keeps nobody from it.</summary>
    [Theory]
    [InlineData("held")]
    [InlineData("held over the brook")]
    [InlineData("held while they carry something")]
    [InlineData("held while they sleep")]
    [InlineData("held while they go to bed")]
    [InlineData("held while they harvest for the player")]
    [InlineData("carried past")]
    public void The_likes_of_one_that_is_held_still_come_and_merge_with_it(string how) => Fresh.Start(how, static how =>
    {
        MatchRecipe.Load(DrawnSheet.Of($"Match Input Item | Default Output\n{Creature} | {Dew}"));
        var board = Camp();
        MatchObjectDefinition.Definitions[Creature]!.MatchRecipe = MatchRecipe.MatchRecipes[Creature];
        foreach (float x in new[] { 0.5f, 4.5f, 7.5f }) Hatch().SetRootPosition(Board.MapGridToWorld(x, 1.5f));
        foreach (var one in Monster.Monsters) one.m_homeLevelID = Game.CurrentLevelID;
        Monster.Monsters[1].Node.GetOrAdd<BoxOutline>().Size = new(1);
        for (int y = 0; how.EndsWith("brook") && y < Height; y++) Board.Instance.RemoveCell(Board.Instance.GetCell(4, y)!);
        var home = board.Place(Burrow, 6, 3).Home!;
        var flower = board.Place(Flower, 0, 3);
        foreach (var one in new[] { Monster.Monsters[0], Monster.Monsters[2] })
            switch (how)
            {
                case "held while they carry something":
                    var load = DrawnObject.Make(Flower)!;
                    load.Initialize();
                    one.CarryAndDrop(load);
                    break;
                case "held while they sleep":
                    one.TrySendToSleep();
                    home.EnterHome(one, HomeEnterReasonID.Sleep, loadedFromSave: false);
                    break;
                case "held while they go to bed": one.TrySendToSleep(); break;
                case "held while they harvest for the player": one.DroppedOnPotentialActionObject(flower); break;
            }
        board.Frames(2);
        board.Press(new(4, 1));
        for (int i = 0; i < 100; i++) board.Move(how.StartsWith("held") ? new(4, 1) : new(4 + i % 20 * 0.1f, 1));
        board.Release(new(4, 1));
        board.Frames(120);
        Assert.Equal((how.StartsWith("held") ? 0 : 3, how.EndsWith("something") ? 3 : 1), (Monster.Monsters.Count, MergeBoard.Count(Flower)));
    });

    /// <summary>Two are on their way to work. One by one they could never be laid together.</summary>
    [Fact]
    public void Whoever_is_brought_together_by_hand_is_found_where_it_was() => Fresh.Start(static () =>
    {
        var board = Camp();
        var flower = board.Place(Flower, 0, 3);
        foreach (float x in new[] { 4.5f, 2.5f, 7.5f }) Hatch().SetRootPosition(Board.MapGridToWorld(x, 1.5f));
        foreach (var one in Monster.Monsters) one.m_homeLevelID = Game.CurrentLevelID;
        Monster.Monsters[0].Node.GetOrAdd<BoxOutline>().Size = new(1);
        var others = Monster.Monsters[1..];
        board.Frames(2);
        Assert.True(others[0].TryFindHarvestTarget_FromList([flower]));
        others[1].SetToWander();
        board.Press(new(4, 1));
        board.Move(new(5, 1));
        var places = others.Select(static one => one.Position2D).ToList();

        for (int i = 0; i < 200; i++) board.Move(new(5 + i % 10 * 0.1f, 1));
        board.Release(new(5, 1));
        board.Frames(120);
        Assert.Equal(places, others.Select(static one => one.Position2D));

        board.Frames(300);
        Assert.NotEqual(places[0], others[0].Position2D);
    });

    /// <summary>What it does, whether it is stopped then, and whether it is when the player himself asks.</summary>
    [Theory]
    [InlineData(MonsterStateID.Idle, true, true)]
    [InlineData(MonsterStateID.Wander, true, true)]
    [InlineData(MonsterStateID.Harvest, true, true)]
    [InlineData(MonsterStateID.Build, true, true)]
    [InlineData(MonsterStateID.DropItem, false, true)]
    [InlineData(MonsterStateID.Sleep, false, false)]
    [InlineData(MonsterStateID.Relax, false, false)]
    public void Who_may_be_stopped(MonsterStateID state, bool stops, bool stopsForPlayer) => Fresh.Start(state, stops, stopsForPlayer, static (state, stops, stopsForPlayer) =>
    {
        var board = Camp();
        DrawnObject flower = board.Place(Flower, 4, 1), site = board.Place(Site, 5, 2);
        board.Place(Burrow, 6, 1);
        site.Constructible!.Init(MatchObjectDefinition.Definitions[Flower], secondsOfWork: 500, speedUpCost: 5);
        board.Frames(2);
        foreach (bool byPlayer in new[] { false, true })
        {
            var (one, load) = (Hatch(), state == MonsterStateID.DropItem ? DrawnObject.Make(Dew)! : null);
            switch (state)
            {
                case MonsterStateID.Wander: one.SetToWander(); break;
                case MonsterStateID.Harvest: Assert.True(one.TryFindHarvestTarget_FromList([flower])); break;
                case MonsterStateID.Build: Assert.True(Buildings.TryReserveABuildTarget(one, AutonomyLevelID.Autonomous)); break;
                case MonsterStateID.DropItem:
                    load!.Initialize();
                    Assert.True(one.CarryAndDrop(load));
                    break;
                case MonsterStateID.Sleep: Assert.True(one.TrySendToSleep()); break;
                case MonsterStateID.Relax: Assert.True(one.TrySendToRelax()); break;
            }
            board.Frames(2);
            Assert.Equal(state, one.MonsterState);
            bool isStopped = one.SetToIdleIfInterruptible(byPlayer).Result;
            Assert.Equal((byPlayer ? stopsForPlayer : stops, isStopped ? MonsterStateID.Idle : state), (isStopped, one.MonsterState));
            Assert.False(isStopped && (flower.HasUsers || site.HasUsers));
            if (load != null) Assert.Equal((isStopped, !isStopped), (load.OnAnyCell, one.m_carryObject == load));
        }
    });

    /// <summary>Whatever gives something by itself when it is tapped needs nobody.</summary>
    [Theory]
    [InlineData(false, MonsterStateID.Harvest)]
    [InlineData(true, MonsterStateID.Idle)]
    public void Two_taps_call_a_creature(bool givesByTap, MonsterStateID state) => Fresh.Start(givesByTap, state, static (givesByTap, state) =>
    {
        var board = Camp();
        var (flower, one) = (board.Place(Flower, 4, 1), Hatch());
        if (givesByTap)
        {
            flower.Definition!.TapBehavior = new();
            flower.Definition.TapBehavior.RewriteCreateOnTap(Dew);
        }
        flower.Tapped();
        flower.DoubleTapped();
        Assert.Equal(state, one.MonsterState);
    });

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    public void Whatever_the_player_does_to_them_nothing_is_lost_and_nobody_stands_still(int seed) => Fresh.Start(seed, static seed =>
    {
        Globals.s_randomNumberGenerator = new(seed);
        var board = Camp();
        foreach (var (x, y) in ((int, int)[])[(3, 0), (5, 2), (7, 3)]) board.Place(Flower, x, y);
        board.Place(Burrow, 2, 2);
        for (int i = 0; i < 5; i++) Hatch();
        int made = 0, gone = 0, slept = 0;
        DrawnObject.OnObjectSpawn += thing => made += thing.GetPrefabName == Dew ? 1 : 0;
        var since = new Dictionary<Monster, (MonsterStateID State, DrawnObject? Target, int Frames)>();
        for (int move = 0; move < Moves; move++)
        {
            Meddle(board, ref gone);
            int frames = Globals.RandomInt(1, 90);
            board.Frames(frames);
            foreach (var one in Monster.Monsters)
            {
                since.TryGetValue(one, out var before);
                int busy = before.State == one.MonsterState && before.Target == one.m_actionTarget ? before.Frames + frames : 0;
                since[one] = (one.MonsterState, one.m_actionTarget, busy);
                Assert.True(busy < LongestJob, $"move {move}: {one} has been at {one.MonsterState} for a minute");
                if (one.HomeCurrentlyInside) slept++;
            }
            Check(board, $"move {move}");
            Assert.Equal(made - gone, Saved());
        }
        Assert.True(made > 20 && slept > 0, $"{made} dew, {slept} naps");
    });

    /// <summary>Dew on the land, in hands and in orbs, as a save in this frame would have it.</summary>
    static int Saved() =>
        DrawnObject.GetSaveDataForAllDrawnObjects().Sum(static thing => thing.m_prefabName == Dew ? 1 : thing.m_customLootData?.m_instanceLoot?.Count(static inside => inside.m_prefabName == Dew) ?? 0)
        + Monster.Monsters.Count(static one => one.GetSaveDataObject().m_monsterData?.m_carryObject?.m_prefabName == Dew);

    static void Meddle(PlayedBoard board, ref int gone)
    {
        var one = Globals.RandomElement(Monster.Monsters)!;
        var flower = Globals.RandomElement(DrawnObject.GetDefObject(Flower))!;
        switch (Globals.RandomInt(0, 7))
        {
            case 0: Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(flower).Forget(); break;
            case 1: one.SetToIdleIfInterruptible(Globals.CoinFlip()).Forget(); break;
            case 2: board.Drag(Where(one), new(Globals.RandomInt(-1, Width), Globals.RandomInt(-1, Height)), framesAfter: 5); break;
            case 3: board.Drag(Where(flower), new(Globals.RandomInt(0, Width - 1), Globals.RandomInt(0, Height - 1)), framesAfter: 5); break;
            case 4: one.TryEjectFromHome(); break;
            case 5: Globals.RandomElement(Component_MonsterHome.GetAllMonsterHomes())!.WakeAllSleepers(); break;
            default:
                while (DrawnObject.GetDefObject(Dew)?.Find(static dew => dew is { Idle: true, OnAnyCell: true }) is { } dew && board.Board.EmptyLivingCells.Count < 10)
                {
                    dew.DestroyDrawnObject(DeathReasonID.Sold);
                    gone++;
                }
                break;
        }
    }

    static Vector2 Where(DrawnObject thing) => Board.MapWorldToGrid(thing.Position2D) - new Vector2(0.5f);

    /// <summary>Who works somewhere has a place there, and nobody else has one. Who is in a burrow is in one, once.</summary>
    static void Check(PlayedBoard board, string when)
    {
        BoardChecker.Check(board.Board);
        var workers = DrawnObject.Harvestables.SelectMany(static thing => thing.m_harvesters.Select(one => (one, thing))).ToList();
        Assert.True(workers.TrueForAll(static pair => pair.one.MonsterState == MonsterStateID.Harvest && pair.one.m_actionTarget == pair.thing), when);
        Assert.True(workers.Count == Monster.CountNumInState(MonsterStateID.Harvest), when);
        var inside = Component_MonsterHome.GetAllMonsterHomes().SelectMany(static home => home.Sleepers.Concat(home.Relaxers).Select(one => (one, home))).ToList();
        Assert.True(inside.TrueForAll(static pair => pair.one.HomeCurrentlyInside == pair.home && !pair.one.IsActive) && inside.DistinctBy(static pair => pair.one).Count() == inside.Count, when);
        Assert.True(Monster.ActiveMonsters.Count == Monster.Monsters.Count - inside.Count, when);
        Assert.True(Monster.Monsters.TrueForAll(static one => one.m_carryObject is null or { IsDestroyed: false, MatchState: MatchStateID.BeingCarried }), when);
    }
}
