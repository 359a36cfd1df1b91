/*
 * Checks harvesting, breaking and building on a board of five by two cells. Camp sets up a flower
 * that yields dew and a creature that can carry it, and Hatch makes such a creature. A harvest
 * goes in a fixed order: the creature reserves the flower, then starts on it, and frames carry the
 * yield to a cell. Saved counts the yield wherever a save would hold it, so a test can look for
 * losses and doubles while things move.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class HarvestTests
{
    const string Flower = "Dreamflower_2", Dew = "Dreamflower_1", Creature = "Dragon_Crimson_1_Root";

    /// <summary>
    /// The harvest text fills the last four columns. "1 | 2 | 30 | 2" is one harvester, 2 seconds
    /// of work, a pause of 30 seconds and 2 charges; an empty last part sets no charges.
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
        // The creature needs no cell, so several can be hatched at one spot.
        MatchObjectDefinition.Definitions[Creature] = new MonsterDefinition { PrefabName = Creature, RequiresCellPlacement = false, Saves = true, Draggable = true, Selectable = true, WalkSpeed = 2, CarrySpeed = 2, WorkCapacity = 5 };
        var board = new PlayedBoard(". . . . .\n. . . . .");
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        return board;
    }

    static Monster Hatch()
    {
        // Made directly and not placed by the board, so position and initialization are done here,
        // in that order.
        var made = (Monster)DrawnObject.Create(Creature).Result!;
        made.SetRootPosition(Board.MapGridToWorld(0.5f, 0.5f));
        made.Initialize();
        return made;
    }

    /// <summary>
    /// A carried thing is saved within its creature's record, so both places are added up.
    /// </summary>
    static int Saved(string name) =>
        DrawnObject.GetSaveDataForAllDrawnObjects().Count(thing => thing.m_prefabName == name) + Monster.Monsters.Count(one => one.GetSaveDataObject().m_monsterData?.m_carryObject?.m_prefabName == name);

    /// <summary>At no moment is the yield in two places or in none, and the last charge ends the flower.</summary>
    [Theory]
    [InlineData("1 | 2 | 30 | 2", true)]
    [InlineData("1 | 0 | 0 | 1", false)]
    public void The_yield_is_carried_to_a_cell(string harvest, bool staysWithFlower) => Fresh.Start($"{harvest};{staysWithFlower}", static row =>
    {
        // Split at the semicolon, because the harvest text itself contains bars.
        string[] cells = row.Split(';');
        var board = Camp(cells[0]);
        var flower = board.Place(Flower, 4, 1);
        var creature = Hatch();
        int charges = flower.m_harvestChargesLeft;
        Assert.True(flower.TryReserveForHarvest(creature, AutonomyLevelID.Autonomous));
        creature.InitiateHarvestOnReservedObject(flower, AutonomyLevelID.Autonomous);
        // Ends once a single dew lies idle. The limit of 1200 frames keeps a stuck creature from
        // hanging the test.
        for (int frame = 0; frame < 1200 && DrawnObject.GetDefObject(Dew) is not [{ Idle: true }]; frame++)
        {
            board.Frames();
            // The charges spent must equal the dews a save would hold in this very frame: 0 before
            // the yield, 1 from then on.
            Assert.Equal(charges - flower.m_harvestChargesLeft, Saved(Dew));
        }
        Assert.Single(DrawnObject.GetDefObject(Dew)!);
        board.Frames(60);
        // With 2 charges the flower stays but is not available, even to the player's order, within
        // its pause; with 1 charge it is gone.
        Assert.Equal((bool.Parse(cells[1]), false, false), (!flower.IsDestroyed, flower.HasUsers, flower.Harvest_IsAvailable(AutonomyLevelID.UserDirected)));
        BoardChecker.Check(board.Board);
    });

    /// <summary>Who is there, who comes, and who works there then.</summary>
    [Theory]
    [InlineData(AutonomyLevelID.Autonomous, AutonomyLevelID.Autonomous, false)]
    [InlineData(AutonomyLevelID.Autonomous, AutonomyLevelID.UserDirected, true)]
    [InlineData(AutonomyLevelID.UserDirected, AutonomyLevelID.UserDirected, false)]
    public void A_full_flower_takes_nobody_but_whom_the_player_sends(AutonomyLevelID there, AutonomyLevelID comes, bool isAdmitted) => Fresh.Start($"{there} {comes} {isAdmitted}", static row =>
    {
        string[] cells = row.Split(' ');
        AutonomyLevelID there = Enum.Parse<AutonomyLevelID>(cells[0]), comes = Enum.Parse<AutonomyLevelID>(cells[1]);
        var board = Camp("1 | 5 | 30 | ");
        var flower = board.Place(Flower, 4, 1);
        var (first, second) = (Hatch(), Hatch());
        Assert.True(flower.TryReserveForHarvest(first, there));
        // Five seconds of work and no frames run, so the first is still busy when the second asks.
        first.InitiateHarvestOnReservedObject(flower, there);

        bool isAdmitted = flower.TryReserveForHarvest(second, comes);
        Assert.Equal(bool.Parse(cells[2]), isAdmitted);
        // There is one place only, so whoever is admitted replaces the first, who falls back to
        // idle.
        Assert.Same(isAdmitted ? second : first, Assert.Single(flower.m_harvesters));
        Assert.Equal(isAdmitted ? MonsterStateID.Idle : MonsterStateID.Harvest, first.MonsterState);
    });

    [Fact]
    public void What_breaks_has_left_its_loot_in_the_same_step() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | ");
        var kind = MatchObjectDefinition.Definitions[Flower]!;
        (kind.StartingHP, kind._breaksIntoRef, kind.BreakIntoCountRange) = (10, new("LT_Dew"), new(12, 12));   // more than there is room for
        var stone = board.Place(Flower, 2, 0);
        // 10 - 4 leaves 6 points, so the stone does not break and false comes back.
        Assert.False(stone.DoDamage(4));
        Assert.True(stone.HasProgressMeter);
        // The meter goes away when no further damage comes, but the damage stays.
        board.Frames(400);
        Assert.False(stone.HasProgressMeter);

        Assert.True(stone.DoDamage(6));
        // A hit on what is already broken reports false and must not leave loot a second time.
        Assert.False(stone.DoDamage(6));
        var saved = DrawnObject.GetSaveDataForAllDrawnObjects();
        // Twelve dews do not fit on ten cells. Those on the land count as 1 and those in orbs by
        // their loot names.
        Assert.Equal(12, saved.Sum(static thing => thing.m_prefabName == Dew ? 1 : thing.m_customLootData?.m_lootPrefabNames?.Count ?? 0));
        Assert.DoesNotContain(saved, static thing => thing.m_prefabName == Flower);
    });

    /// <summary>
    /// An ordinary dew becomes a building site by the added component, and a creature's work turns
    /// it into the flower.
    /// </summary>
    [Fact]
    public void A_site_becomes_its_building() => Fresh.Start(static () =>
    {
        var board = Camp("1 | 5 | 30 | ");
        new Node("Globals").Add<Globals>();
        var first = board.Place(Dew, 2, 0);
        first.Node.Add<Component_Constructible>().Init(MatchObjectDefinition.Definitions[Flower], secondsOfWork: 102, speedUpCost: 5);
        board.Frames(2);
        Assert.True(Buildings.TryReserveABuildTarget(Hatch(), AutonomyLevelID.Autonomous));
        for (int frame = 0; frame < 600 && !first.IsDestroyed; frame++) board.Frames();
        Assert.Equal(Flower, board.At(2, 0).GetPrefabName);
        // A finished site must also leave the list of things to build.
        Assert.Empty(DrawnObject.Buildables);
    });
}
