/*
 * Checks what work by creatures does to things: harvesting, breaking, building, raising monuments,
 * paid upgrades and spawning. Camp loads the flower and its dew, defines the creature and opens a
 * home board of five by two cells; Hatch brings in workers. A test adjusts the definitions it
 * needs, starts the work and runs frames until the result is there or a limit is reached.
 * Definitions are shared by all things of a kind, so a change to one reaches beyond a single
 * object. Tests about saving destroy the thing and load its record again, so that only the record
 * can carry the state over.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What creatures do with things, and what things become by it.</summary>
public class UseTests
{
    const string Flower = "Dreamflower_2", Dew = "Dreamflower_1", Creature = "Dragon_Crimson_1_Root";

    /// <summary>
    /// The harvest text gives harvesters, seconds of work, seconds of pause and charges. In "1 | 5
    /// | 30 | " the last one is empty, for a flower that no test expects to be used up.
    /// </summary>
    static PlayedBoard Camp(string harvest)
    {
        LootTable.Load(DrawnSheet.Of($"Loot Table Name | Default Item\nLT_Dew | {Dew}"));
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Harvest Loot | Max Concurrent Harvesters | Harvest Seconds | Harvest Timeout Seconds | Harvest Charges
            {Flower} | 1 | 1 |  | x | x | x | LT_Dew | {harvest}
            {Dew} | 1 | 1 |  | x | x | x |  |  |  |  |
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x |  |  |  |  |
            """));
        MatchObjectDefinition.Definitions[Creature] = new MonsterDefinition
        {
            PrefabName = Creature, RequiresCellPlacement = false, Saves = true, Draggable = true, Selectable = true, WalkSpeed = 2, CarrySpeed = 2, WorkCapacity = 5,
            VisibleLevel = 1,
        };
        var board = new PlayedBoard(". . . . .\n. . . . .");
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        return board;
    }

    /// <summary>
    /// Sets the position before the creature is initialized. Creatures need no cell, so those of
    /// one test all start at the same spot.
    /// </summary>
    static Monster Hatch()
    {
        var made = (Monster)DrawnObject.Create(Creature).Result!;
        made.SetRootPosition(Board.MapGridToWorld(0.5f, 0.5f));
        made.Initialize();
        return made;
    }

    /// <summary>
    /// Adds dews with a record of their own to those inside a creature's record, so a yield in
    /// transit is still counted once.
    /// </summary>
    static int Saved(string name) =>
        DrawnObject.GetSaveDataForAllDrawnObjects().Count(thing => thing.m_prefabName == name) + Monster.Monsters.Count(one => one.GetSaveDataObject().m_monsterData?.m_carryObject?.m_prefabName == name);

    /// <summary>At no moment is the yield in two places or in none, and the last charge ends the flower.</summary>
    [Theory]
    [InlineData("1 | 2 | 30 | 2", true)]
    [InlineData("1 | 0 | 0 | 1", false)]
    public void The_yield_is_carried_to_a_cell(string harvest, bool staysWithFlower) => Fresh.Start(harvest, staysWithFlower, static (harvest, staysWithFlower) =>
    {
        var board = Camp(harvest);
        var flower = board.Place(Flower, 4, 1);
        var creature = Hatch();
        int charges = flower.m_harvestChargesLeft;
        Assert.True(flower.TryReserveForHarvest(creature, AutonomyLevelID.Autonomous));
        creature.InitiateHarvestOnReservedObject(flower, AutonomyLevelID.Autonomous);
        // The pattern wants exactly one dew, and an idle one; being carried or set down is not
        // enough.
        for (int frame = 0; frame < 1200 && DrawnObject.GetDefObject(Dew) is not [{ Idle: true }]; frame++)
        {
            board.Frames();
            // Compared after each frame, so even one frame with a lost or doubled yield fails.
            Assert.Equal(charges - flower.m_harvestChargesLeft, Saved(Dew));
        }
        Assert.Single(DrawnObject.GetDefObject(Dew)!);
        board.Frames(60);
        // No creature may be left registered as a user, whether the flower stays for its second
        // charge or has gone.
        Assert.Equal((staysWithFlower, false, false), (!flower.IsDestroyed, flower.HasUsers, flower.Harvest_IsAvailable(AutonomyLevelID.UserDirected)));
        BoardChecker.Check(board.Board);
    });

    /// <summary>Who is there, who comes, and who works there then.</summary>
    [Theory]
    [InlineData(AutonomyLevelID.Autonomous, AutonomyLevelID.Autonomous, false)]
    [InlineData(AutonomyLevelID.Autonomous, AutonomyLevelID.UserDirected, true)]
    [InlineData(AutonomyLevelID.UserDirected, AutonomyLevelID.UserDirected, false)]
    public void A_full_flower_takes_nobody_but_whom_the_player_sends(AutonomyLevelID there, AutonomyLevelID comes, bool isAdmitted) => Fresh.Start(there, comes, isAdmitted, static (there, comes, expected) =>
    {
        var board = Camp("1 | 5 | 30 | ");
        var flower = board.Place(Flower, 4, 1);
        // Both exist before the reservation, so the only difference between them is who came first
        // and on whose order.
        var (first, second) = (Hatch(), Hatch());
        Assert.True(flower.TryReserveForHarvest(first, there));
        first.InitiateHarvestOnReservedObject(flower, there);

        // The one place is taken. Only an order of the player against a creature that came by
        // itself gets through.
        bool isAdmitted = flower.TryReserveForHarvest(second, comes);
        Assert.Equal(expected, isAdmitted);
        Assert.Same(isAdmitted ? second : first, Assert.Single(flower.m_harvesters));
        // The one who is pushed out must stop working at once, without a frame in between.
        Assert.Equal(isAdmitted ? MonsterStateID.Idle : MonsterStateID.Harvest, first.MonsterState);
    });

    /// <summary>
    /// A creature without orders gathers dew up to five and then stops, though the flower could
    /// give more. When one is taken away it fetches one again.
    /// </summary>
    [Fact]
    public void Left_alone_a_creature_fetches_enough_for_the_best_merge() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 0 | 0 | ");
        // Lets one creature harvest by itself; the definition's own switch is set below, before
        // the creature is hatched.
        Monster.s_baseNumConcurrentHarvesters = 1;
        ((MonsterDefinition)MatchObjectDefinition.Definitions[Creature]!).Harvests = true;
        var flower = board.Place(Flower, 4, 1);
        Hatch();
        // Far more time than five trips need, so that a sixth dew would show.
        for (int minute = 0; minute < 5; minute++) board.Frames(3600);
        Assert.Equal(5, DrawnObject.GetDefObject(Dew)!.Count);
        // The flower can still be harvested, so it was the number of dews that ended the work.
        Assert.True(flower.Harvest_IsAvailable(AutonomyLevelID.UserDirected));

        // Four are left, and another 3600 frames must bring back the fifth but no sixth.
        DrawnObject.GetDefObject(Dew)![0].DestroyDrawnObject(DeathReasonID.Sold);
        board.Frames(3600);
        Assert.Equal(5, DrawnObject.GetDefObject(Dew)!.Count);
    });

    /// <summary>At home nobody takes down by himself what the player has built.</summary>
    [Fact]
    public void What_is_used_up_by_work_waits_for_the_players_word() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | 2");
        MatchObjectDefinition.Definitions[Flower]!.PreventHomeAutonomyHarvest = true;
        var house = board.Place(Flower, 4, 1);
        // The same flower refuses a creature acting by itself and accepts the player's order.
        Assert.Equal((false, true), (house.Harvest_IsAvailable(AutonomyLevelID.Autonomous), house.Harvest_IsAvailable(AutonomyLevelID.UserDirected)));
    });

    /// <summary>
    /// The loot must be in the save as soon as the last hit returns, because a save could follow
    /// directly.
    /// </summary>
    [Fact]
    public void What_breaks_has_left_its_loot_in_the_same_step() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | ");
        var kind = MatchObjectDefinition.Definitions[Flower]!;
        (kind.StartingHP, kind._breaksIntoRef, kind.BreakIntoCountRange) = (10, new("LT_Dew"), new(12, 12));   // more than there is room for
        var stone = board.Place(Flower, 2, 0);
        // The first hit takes 4 of 10 points; the 6 that remain are exactly what the later hit
        // deals.
        Assert.False(stone.DoDamage(4));
        Assert.True(stone.HasProgressMeter);
        board.Frames(400);
        Assert.False(stone.HasProgressMeter);

        Assert.True(stone.DoDamage(6));
        // The stone may still be on its way out here, and this hit must not count as breaking it
        // again.
        Assert.False(stone.DoDamage(6));
        var saved = DrawnObject.GetSaveDataForAllDrawnObjects();
        // The board has ten cells, so some of the twelve dews have to wait in bubbles, where they
        // count by name.
        Assert.Equal(12, saved.Sum(static thing => thing.m_prefabName == Dew ? 1 : thing.m_customLootData?.m_lootPrefabNames?.Count ?? 0));
        Assert.DoesNotContain(saved, static thing => thing.m_prefabName == Flower);
    });

    /// <summary>
    /// The site is saved half built, destroyed and loaded, and must then take a builder again and
    /// be finished.
    /// </summary>
    [Fact]
    public void A_site_becomes_its_building_also_after_a_restart() => Fresh.Start(static () =>
    {
        const string Site = "BuildingSite_1";
        var board = Camp("1 | 5 | 30 | ");
        new Node("Globals").Add<Globals>();
        MatchObjectDefinition.Definitions[Site] = new() { PrefabName = Site, Saves = true, Draggable = true, Selectable = true };
        var site = board.Place(Site, 2, 0);
        site.Constructible!.Init(MatchObjectDefinition.Definitions[Flower], secondsOfWork: 204, speedUpCost: 5);
        var builder = Hatch();
        board.Frames(2);
        Assert.True(Buildings.TryReserveABuildTarget(builder, AutonomyLevelID.Autonomous));
        // Long enough to begin the work but not to finish it, so the record holds a site in
        // progress.
        board.Frames(200);
        var record = site.GetSaveDataObject();
        // Below the 204 seconds at the start, which shows that work was done, and above 0, which
        // shows that some is left.
        Assert.InRange(record.m_constructibleData!.m_timeLeft!.m_timeLeft, 1, 200);

        // Removed before loading, so the record does not meet its own original on the board.
        site.DestroyDrawnObject(DeathReasonID.Error);
        board.Load([record]);
        // The same creature is used, so it must have let go of the site that was destroyed.
        Assert.True(Buildings.TryReserveABuildTarget(builder, AutonomyLevelID.Autonomous));
        for (int frame = 0; frame < 600 && board.At(2, 0).GetPrefabName == Site; frame++) board.Frames();
        Assert.Equal(Flower, board.At(2, 0).GetPrefabName);
    });

    /// <summary>At home each half second of work costs strength once there is a burrow; here there is none.</summary>
    [Fact]
    public void All_hands_raise_a_monument() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | ");
        new Node("Globals").Add<Globals>();
        // The two kinds are linked as neighbours in a chain, which gives the monument something to
        // turn into.
        MatchObjectDefinition small = MatchObjectDefinition.Definitions[Dew]!, large = MatchObjectDefinition.Definitions[Flower]!;
        (small.ChainObj, small.ChainPosition, small.ItemLevel) = (new(), 1, 1);
        (small.ChainObj.Chain[0], small.ChainObj.Chain[1]) = (small, large);
        var monument = board.Place(Dew, 2, 0);
        monument.Node.Add<VeldmarkMonument>();
        Monster[] all = [Hatch(), Hatch(), Hatch()];
        board.Frames(2);
        Monster.SendAllAvailableToWorkOn(monument).Forget();
        // Checked before a frame has run: all three must be at work as soon as they are sent.
        Assert.All(all, static one => Assert.Equal(MonsterStateID.WorkOn, one.MonsterState));

        for (int frame = 0; frame < 600 && board.At(2, 0).GetPrefabName == Dew; frame++) board.Frames();
        board.Frames(2);
        Assert.Equal(Flower, board.At(2, 0).GetPrefabName);
        // With the monument gone its workers must be free again and not stay in the working state.
        Assert.All(all, static one => Assert.NotEqual(MonsterStateID.WorkOn, one.MonsterState));
    });

    /// <summary>
    /// Progress of 90 must come through export, import and loading unchanged.
    /// </summary>
    [Fact]
    public void Work_on_a_monument_is_kept() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | ");
        MatchObjectDefinition.Definitions[Dew]!.UsesDynamicStrength = true;
        var half = board.Place(Dew, 2, 0);
        half.Node.Add<VeldmarkMonument>();
        // A frame runs before the workable part is asked for, both here and after loading.
        board.Frames();
        half.Node.Get<WorkableOn>()!.AddWorkProgress(90);
        var record = new SaveData_DrawnObject();
        // Goes through the exported form instead of passing the object on, so a field missing
        // there would be noticed.
        record.Import(half.GetSaveDataObject().Export());
        half.DestroyDrawnObject_Immediate();

        var again = DrawnObject.LoadFromSave_Entity(record).Result!;
        // The component was added by hand and is not brought back by the record, so it is added
        // again.
        again.Node.Add<VeldmarkMonument>();
        board.Frames();
        Assert.Equal(90, again.Node.Get<WorkableOn>()!.WorkProgress);
    });

    /// <summary>Gems, whether the kind is the last of its chain, and what stands there then.</summary>
    [Theory]
    [InlineData(50, false, 38, Flower)]
    [InlineData(5, false, 5, Dew)]
    [InlineData(50, true, 50, Dew)]
    public void An_upgrade_is_paid_when_it_happens(int gems, bool isLast, int left, string becomes) => Fresh.Start(gems, isLast, left, becomes, static (gems, isLast, left, becomes) =>
    {
        var board = Camp("1 | 5 | 30 | ");
        board.LetSave();
        new Node("Globals").Add<Globals>();
        new Node("Interface").Add<UIManager>();
        MatchObjectDefinition small = MatchObjectDefinition.Definitions[Dew]!, large = MatchObjectDefinition.Definitions[Flower]!;
        var chain = new DiscoveryChain();
        (small.Strength, small.ChainObj, small.ChainPosition) = (12, chain, 1);
        chain.Chain[0] = small;
        // Without a second entry there is nothing to become, so nothing may be paid, even with
        // enough gems.
        if (!isLast) chain.Chain[1] = large;
        Currencies.SetNewGameData();
        Currencies.Premium = gems;
        var upgrade = board.Place(Dew, 2, 0).Node.Add<DirectUpgradeObject>();
        upgrade.Upgrade();
        // 38 gems would pay for another upgrade, so a second charge would show as 26.
        upgrade.Upgrade();
        Assert.Equal((left, becomes), (Currencies.Premium, board.At(2, 0).GetPrefabName));
    });

    /// <summary>Three pulses of two, though at first there is room for one.</summary>
    [Fact]
    public void Only_a_whole_pulse_costs_a_charge() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | ");
        // A pulse each second gives two dews, for two charges. The definition is set before the
        // bush is placed.
        MatchObjectDefinition.Definitions[Flower]!.SpawnDefinition = SpawnBehaviorDefinition.CreateIfSpawns(DrawnSheet.Of("""
            Loot Spawn Nearby | Loot Spawn Pulse Time Range | Loot Spawn Radius | Loot Spawn Suppress Swoop | Loot Spawn Count Range | Loot Spawn Cycle Charges
            LT_Dew | 1 | -1 | x | 2 | 2
            """)[0]);
        for (int x = 0; x < 4; x++) board.Place(Dew, x, 0);
        // Eight dews and the bush leave one of the ten cells free, half of what a pulse needs.
        for (int x = 0; x < 4; x++) board.Place(Dew, x, 1);
        var bush = board.Place(Flower, 4, 0);
        var spores = new Node("Spores", bush.Node).Add<Particles>();
        spores.Loop = true;
        spores.Node.Add<SpawnVisualizer>();
        board.Frames(90);
        // One dew has found the free cell, but both charges are left and the spores still play, as
        // the pulse was not complete.
        Assert.Equal((9, 2, true), (DrawnObject.GetDefObject(Dew)!.Count, bush.m_spawnChargesLeft, spores.IsPlaying));

        // Walks over a copy, because destroying a dew changes the list of its kind.
        foreach (var one in DrawnObject.GetDefObject(Dew)!.ToArray()) one.DestroyDrawnObject(DeathReasonID.Sold);
        board.Frames(600);
        // Now there is room, so two charges give 2 × 2 = 4 dews; the single one from before has
        // cost nothing. Without charges the spores stop.
        Assert.Equal((4, 0, false), (DrawnObject.GetDefObject(Dew)!.Count, bush.m_spawnChargesLeft, spores.IsPlaying));
    });
}
