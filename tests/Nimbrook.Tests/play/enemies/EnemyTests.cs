/*
 * Tests how creatures and hushlings fight, how land dies, and how the director sends enemies out
 * of caves. Most tests build the small board of Islet, which also registers the definitions, so it
 * has to run before anything is made. They give one order, step frames in a loop with an upper
 * limit, and then assert, so a thing that never happens fails instead of hanging. The sums for
 * bursts and waves are tested without a board, and the last test runs a whole game without a
 * screen.
 */
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class EnemyTests
{
    const string Creature = "Dragon_Crimson_1_Root", Hushling = "Skorvin_1_Root", Flower = "Dreamflower_1", Cave = "Hush_Cave_1", Boulder = "Boulder_1", Nexus = "Nexus_Skorvin1_Root", Level = "Level_Test";

    static PlayedBoard Islet()
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | iLvl | Off-Grid | Saves | Can Select | Enemy Breakable | HP | Categories | Immune to Death Component | On Created: Custom Function
            {Flower} | 1 | 1 | 1 |  | x | x | x | 500 |  |  |
            {Cave} | 1 | 1 | 2 |  | x | x |  |  | SkorvinSpawner |  |
            {Nexus} | 1 | 1 | 1 | x | x |  |  |  |  | x | Created_EnemyNexus_Skorvin1
            Projectile_Spark | 1 | 1 | 1 | x |  |  |  |  |  | x |
            Projectile_Mutter | 1 | 1 | 1 | x |  |  |  |  |  | x |
            """));
        // The projectile ids further down, Spark and Mutter, leave out the prefix "Projectile_"
        // that the prefab rows above carry.
        ProjectileDefinition.LoadProjectileDefinitions();
        MatchObjectDefinition.Definitions[Boulder] = new() { PrefabName = Boulder, Saves = true, Selectable = true, DragonBreakable = true, StartingHP = 6 };
        MatchObjectDefinition.Definitions[Creature] = new MonsterDefinition
        {
            PrefabName = Creature,
            RequiresCellPlacement = false,
            Saves = true,
            Selectable = true,
            WalkSpeed = 2,
            FastSpeed = 4,
            ProjectileID_BasicAttack = "Spark",
            AttackInitiationRange = 5,
            AttackDistanceRange = new(1, 1),
        };
        // The idle time of 1000 dwarfs the other times here, so that a hushling does what a test
        // orders and not something of its own choice.
        MatchObjectDefinition.Definitions[Hushling] = new EnemyDefinition
        {
            PrefabName = Hushling,
            RequiresCellPlacement = false,
            ImmuneToDeathComponent = true,
            Saves = true,
            Selectable = true,
            WalkSpeed = 1,
            FastSpeed = 2,
            StartingHP = 6,
            ProjectileID_BasicAttack = "Mutter",
            AttackDistanceRange = new(1, 1),
            IdleTimeRange = new(1000, 1000), AttackObjectRange = 1, KillTile_Seconds = 1, KillTile_UpToLevel = 1, SecondsToAttackForRange = new(4, 4),
        };
        return new(". . . . .\n. . . . .\n. . . . .");
    }

    /// <summary>
    /// Puts a thing between cells without occupying one, which suits those that need no cell; a
    /// boulder goes through Place instead. The position is set before Initialize. The cast throws
    /// if the definition makes another type than the one asked for.
    /// </summary>
    static T Add<T>(string name, float x, float y) where T : DrawnObject
    {
        var made = (T)DrawnObject.Make(name)!;
        made.SetRootPosition(Board.MapGridToWorld(x + 0.5f, y + 0.5f));
        made.Initialize();
        return made;
    }

    [Theory]
    [InlineData(Hushling)]
    [InlineData(Boulder)]
    public void A_tap_sends_a_creature_that_throws_sparks_until_the_target_is_gone(string name) => Fresh.Start(name, static name =>
    {
        var board = Islet();
        var creature = Add<Monster>(Creature, 0, 0);
        var target = name == Boulder ? board.Place(name, 4, 2) : Add<Enemy>(name, 4, 2);
        target.Tapped();
        // No frame has run since the tap, so the order must be given within Tapped itself.
        Assert.Equal((MonsterStateID.Attack, target), (creature.MonsterState, creature.m_actionTarget));
        // The target counts as false once it is destroyed, which ends the loop early.
        for (int frame = 0; frame < 1800 && target; frame++) board.Frames();
        // Time for sparks still in the air to go out, as none may be left over afterwards.
        board.Frames(60);
        Assert.True(target.IsDestroyed);
        Assert.Null(DrawnObject.GetDefObject("Projectile_Spark")?.FirstOrDefault());
        Assert.NotEqual(MonsterStateID.Attack, creature.MonsterState);
    });

    [Fact]
    public void Land_is_hushed_until_it_is_grey() => Fresh.Start(static () =>
    {
        var board = Islet();
        var hushling = Add<Enemy>(Hushling, 0, 0);
        var cell = board.Board.GetCell(3, 1)!;
        Component_FilledWithDeath.AddDeadLevel(1, 2, 0.6f, 1.1f, 5);
        hushling.InitiateKillTile(cell);
        for (int frame = 0; frame < 600 && !cell.Dead; frame++) board.Frames();
        // The loop stops as soon as the cell is dead; the hushling gets one more frame to return
        // to idle.
        board.Frames();
        Assert.Equal((true, EnemyStateID.Idle), (cell.Dead, hushling.EnemyState));
    });

    /// <summary>Two want the same flower. The second gets nothing, and gives back nothing.</summary>
    [Fact]
    public void A_thing_is_shot_at_by_one_alone_and_free_again_afterwards() => Fresh.Start(static () =>
    {
        var board = Islet();
        var flower = board.Place(Flower, 2, 1);
        // Both hushlings start at the flower itself, so that neither has a way to go first.
        var first = Add<Enemy>(Hushling, 2, 1);
        first.InitiateBreak(flower);
        for (int frame = 0; frame < 300 && flower.Idle; frame++) board.Frames();
        Assert.Equal(MatchStateID.ReservedByEnemy, flower.MatchState);

        var second = Add<Enemy>(Hushling, 2, 1);
        second.InitiateBreak(flower);
        for (int frame = 0; frame < 120 && second.EnemyState == EnemyStateID.BreakSomething; frame++) board.Frames();
        // If the second one freed the flower on giving up, it would be idle here although the
        // first is still at it.
        Assert.Equal((EnemyStateID.Idle, EnemyStateID.BreakSomething, MatchStateID.ReservedByEnemy), (second.EnemyState, first.EnemyState, flower.MatchState));

        for (int frame = 0; frame < 400 && first.EnemyState == EnemyStateID.BreakSomething; frame++) board.Frames();
        Assert.True(flower.Idle);
        // The flower starts with 500 HP, enough to outlive the attack, so it can be seen both hurt
        // and idle again.
        Assert.True(flower.HP < 500);
    });

    /// <summary>
    /// The 144 fits this sum: the spawn range 0.1 to 0.9 leaves 480 of 600 seconds, and 10 enemies
    /// in bursts of 3 on average make 10/3 bursts, 480 / (10/3) = 144. With no enemies or empty
    /// bursts the answer is 0, not a division by zero.
    /// </summary>
    [Theory]
    [InlineData(10, "2,4", 144)]
    [InlineData(0, "2,4", 0)]
    [InlineData(10, "0,0", 0)]
    public void Bursts_are_spread_over_the_time_of_the_level(int total, string burst, float seconds) =>
        Assert.Equal(seconds, EnemyDirector.SecondsBetweenBursts(Scenario(total, burst), 600), 0.01f);

    /// <summary>
    /// Growth is added for each wave after the first and does not compound: wave 3 is 4 * (1 + 2 *
    /// 0.5) = 8, where compounding would give 9. Wave 2 of 3 comes to 4.5 and counts as 4.
    /// </summary>
    [Theory]
    [InlineData(1, 4, 0.5f, 4)]
    [InlineData(3, 4, 0.5f, 8)]
    [InlineData(2, 3, 0.5f, 4)]
    public void Waves_grow(int wave, int first, float growth, int size) => Assert.Equal(size, EnemyDirector.SizeOfWave(wave, first, growth));

    static EnemyScenarioDefinition Scenario(int total, string burst) => new(DrawnSheet.Of($"""
        Scenario ID | Total Enemies | Max Concurrent Enemies | Enemy Level Range | Spawn Timer Range | Spawn At Once Range
        Test | {total} | 9 | 1,1 | 0.1,0.9 | {burst}
        """)[0]);

    [Fact]
    public void Whoever_stays_for_many_waves_never_stands_before_more_than_a_dozen() => Fresh.Start(static () =>
    {
        var board = Islet();
        var level = Game.Instance.CurrentLevel!.Data!;
        level.TimeTarget_Good = 10;
        // Total Enemies is 0, so the hushlings come from onslaughts. By the rule in Waves_grow, 3
        // with a growth of 1 makes waves of 3, 6 and 9, which add up to 18 by the third if nothing
        // holds them back.
        level.EnemyScenario = new(DrawnSheet.Of("""
            Scenario ID | Total Enemies | Max Concurrent Enemies | Enemy Level Range | Spawn Timer Range | Spawn At Once Range | Onslaught: Every Time Range | Onslaught: Lasts For Seconds | Onslaught: Num Enemies Range | Onslaught: Enemy Count Additional Multiplier Per Wave
            Test | 0 | 9 | 1,1 | 0.1,0.9 | 1,1 | 0.1,0.1 | 1,1 | 3,3 | 1
            """)[0]);
        board.Place(Cave, 2, 1);
        new Node("Director").Add<EnemyDirector>();
        board.Frames(6000);
        // Nothing on this board fights the hushlings, so the upper bound shows that the director
        // itself stops sending more.
        Assert.InRange(Enemy.Enemies.Count, 9, 12);
    });

    /// <summary>The first cave lies in the mist at the beginning, and the level is left and entered again before all have come.</summary>
    [Fact]
    public void All_hushlings_of_a_level_come_out_of_its_caves_also_over_a_restart() => Fresh.Start(static () =>
    {
        var board = Islet();
        var level = Game.Instance.CurrentLevel!.Data!;
        (level.EnemyScenario, level.TimeTarget_Good) = (Scenario(3, "1,1"), 10);
        var director = new Node("Director").Add<EnemyDirector>();
        // Taken before any frame has run, so the director has not been set up yet.
        var early = director.GetSaveDataObject();
        board.Frames(10);
        Assert.True(director.SetupComplete);
        // The cave comes after the setup is complete, so the director must also find caves that
        // appear later.
        board.Place(Cave, 2, 1);
        for (int frame = 0; frame < 900 && Enemy.Enemies.Count == 0; frame++) board.Frames();
        Assert.Single(Enemy.Enemies);

        var saved = director.GetSaveDataObject();
        // Only the director goes; the hushling that is already out stays on the board.
        director.Destroy();
        director = new Node("Director").Add<EnemyDirector>();
        director.InitFromSaveData(early);               // from before it was set up: means nothing
        director.InitFromSaveData(saved);
        board.Frames(3000);
        // One from before the restart and two after it. A director that forgot the first would
        // send three more and end at four.
        Assert.Equal(3, Enemy.Enemies.Count);
    });

    [Fact]
    public void A_lost_level_ends_in_a_last_onslaught_and_at_home() => Fresh.Start(static () =>
    {
        // Declared before the game, so it is disposed after it and the folder outlasts the game
        // that uses it.
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder.Path, "platform")), Settings = new MemoryStore(), Level = "Level_2_5", Seed = 5 });
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_2_5")));
        game.Seconds(4);

        // Walks over a copy, because cells that die here may leave LivingCells during the loop.
        foreach (var cell in Board.Instance.LivingCells.ToArray()) cell.AddDeadeningProgress(1, 1);
        Assert.True(game.Until(static () => Enemy.Enemies.Count > 1));
        // No tap leads home: the lost level has to end by itself, and the list of enemies must be
        // empty afterwards.
        Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel));
        Assert.Empty(Enemy.Enemies);
        Assert.Empty(game.Errors);
    });
}
