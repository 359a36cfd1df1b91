using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class HomesTests
{
    const string Burrow = "MonsterHouse_1", Creature = "Dragon_Crimson_1_Root";
    const int Capacity = 5;

    /// <summary>A camp with a burrow, in which each sleeps for ten minutes.</summary>
    static (PlayedBoard Board, Component_MonsterHome Home) Camp(int sleepers)
    {
        Currencies.Init();
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Saves | Can Drag | Can Select | Categories | Float Register 2 | On Destroyed: Custom Function
            {Burrow} | 1 | 1 | x | x | x | MonsterHouse | 10 | Destroyed_MonsterHome
            """));
        MatchObjectDefinition.Definitions[Creature] = new MonsterDefinition
        {
            PrefabName = Creature, RequiresCellPlacement = false, Saves = true, Draggable = true, Selectable = true, WalkSpeed = 2, CarrySpeed = 2,
            WorkCapacity = Capacity,
        };
        var board = new PlayedBoard(". . . . .\n. . . . .");
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        Board.LoadAllMonsterOverFromSave = true;
        var home = board.Place(Burrow, 2, 0).Home!;
        for (int i = 0; i < sleepers; i++) home.EnterHome(Tired(), HomeEnterReasonID.Sleep, loadedFromSave: false);
        board.Frames(2);
        return (board, home);
    }

    static Monster Tired()
    {
        var made = (Monster)DrawnObject.Create(Creature).Result!;
        made.SetRootPosition(Board.MapGridToWorld(0.5f, 0.5f));
        made.Initialize();
        made.m_workCapacityLeft = 0;
        return made;
    }

    [Fact]
    public void Who_is_tired_walks_in_sleeps_and_comes_out_rested() => Fresh.Start(static () =>
    {
        var (board, home) = Camp(sleepers: 0);
        var creature = Tired();
        for (int frame = 0; frame < 1500 && !home.HasSleeper; frame++) board.Frames();
        Assert.Equal((true, false, false), (home.HasSleeper, creature.IsActive, creature.m_root!.IsOn));

        board.Frames(2);
        home.sleepAppointmentFinishTime = new(0);
        board.Frames(2);
        Assert.Equal((false, true, true, true), (home.HasSleeper, creature.IsActive, creature.m_root.IsOn, creature.m_workCapacityLeft >= Capacity));
        Assert.Equal(System.Numerics.Vector3.One, creature.m_root.Scale);
    });

    /// <summary>Its queue is the shortest, but nobody could be woken there.</summary>
    [Fact]
    public void A_hushed_burrow_takes_nobody_in() => Fresh.Start(static () =>
    {
        var (board, home) = Camp(sleepers: 2);
        Component_FilledWithDeath.AddDeadLevel(1, 2, 0.6f, 1.1f, 5);
        var hushed = board.Place(Burrow, 0, 0);
        board.Board.GetCell(0, 0)!.MakeDead(1);
        board.Frames(2);
        var creature = Tired();
        Assert.True(hushed.Dead && creature.TrySendToSleep());
        Assert.Equal(home.Node, creature.m_actionTarget!.Node);
    });

    [Fact]
    public void Developers_can_send_everybody_in() => Fresh.Start(static () =>
    {
        var (board, home) = Camp(sleepers: 0);
        Tired().m_workCapacityLeft = Capacity;
        DEBUG.ForceAllMonstersToRelax = true;
        for (int frame = 0; frame < 1500 && home.Relaxers.Count == 0; frame++) board.Frames();
        Assert.Single(home.Relaxers);

        (DEBUG.ForceAllMonstersToRelax, DEBUG.ForceAllMonstersToSleep) = (false, true);
        for (int frame = 0; frame < 3000 && !home.HasSleeper; frame++) board.Frames();
        Assert.True(home.HasSleeper);
    });

    /// <summary>When the sleep was due, who has come out, and how long the next one has left.</summary>
    [Theory]
    [InlineData(-1300, 3, 500)]
    [InlineData(0, 1, 600)]
    [InlineData(200, 0, 200)]
    [InlineData(90000, 0, 600)]                         // the clock was set back
    [InlineData(-400, 2, 200, 50)]                      // they need half of a sleep
    public void Time_away_is_slept_through(int due, int woken, int left, int percent = 100) => Fresh.Start(due, woken, left, percent, static (due, woken, left, percent) =>
    {
        var (_, home) = Camp(sleepers: 3);
        MatchObjectDefinition.GetDefinition(Creature)!.FloatRegister2 = percent / 100f;
        home.sleepAppointmentFinishTime = new(due);
        home.CheckForAppointmentProgress();
        Assert.Equal((3 - woken, woken), (home.Sleepers.Count, Monster.ActiveMonsters.Count));
        Assert.InRange(home.sleepAppointmentFinishTime.SecondsLeft, left - 1, left);
    });

    [Fact]
    public void Gems_and_sleepers_leave_in_the_same_step() => Fresh.Start(static () =>
    {
        var (board, home) = Camp(sleepers: 3);
        board.LetSave();
        home.sleepAppointmentFinishTime = new(125);
        Assert.Equal(21, home.GetSpeedUpCost());

        Currencies.Credit(CurrencyID.Premium, 50, false, "test");
        home.Event_SpeedUpConfirmed();
        Assert.Equal((0, 3), (home.Sleepers.Count, Monster.Monsters.Count(static one => one.m_workCapacityLeft > Capacity)));
        home.Event_SpeedUpConfirmed();                  // tapped twice
        Assert.Equal(49, Currencies.GetCurrencyAmount(CurrencyID.Premium));
    });

    [Fact]
    public void A_burrow_that_goes_keeps_nobody() => Fresh.Start(static () =>
    {
        var (board, home) = Camp(sleepers: 2);
        home.EnterHome(Tired(), HomeEnterReasonID.Relax, loadedFromSave: false);
        home.m_drawnObject.DestroyDrawnObject(DeathReasonID.Sold);
        board.Frames(2);
        Assert.Equal((3, 0), (Monster.ActiveMonsters.Count, Monster.Monsters.Count(static one => one.InAHome)));
    });
}
