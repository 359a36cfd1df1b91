using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DeadLandTests
{
    const string Flower = "Dreamflower_1";

    /// <summary>A thing on dead land counts as a partner, though nobody can pick it up. Pulling it off heals the land.</summary>
    [Fact]
    public void Merging_with_what_lies_on_dead_land_heals_it() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(5, 1);
        board.Board.GetCell(0, 0)!.MakeDead(1);
        var asleep = board.Place(Flower, 0, 0);
        board.Place(Flower, 1, 0);
        board.Place(Flower, 4, 0);
        Assert.True(asleep.Dead && !asleep.IsInASelectableState());

        board.Drag(new(4, 0), new(2, 0));
        Assert.Equal((false, "Dreamflower_2"), (board.Board.HasDeadCells, board.At(2, 0).GetPrefabName));
        Assert.Equal(5, DrawnObject.CurrentLevel!.Points);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Light of strength 9 on land that needs 2: the 7 that are left fly to the next land, which needs 6.</summary>
    [Fact]
    public void Light_that_is_not_needed_flies_on() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(9, 1);
        board.Board.GetCell(0, 0)!.MakeDead(1);
        board.Board.GetCell(8, 0)!.MakeDead(2);
        board.Board.GetCell(0, 0)!.DeathComponent!.HitByLifeParticle(9, 1);
        board.Frames(30);
        Assert.Equal((0, 2), (MergeBoard.Count("Life_Particle_1_Root"), board.Board.DeadCells.Count));

        board.Frames(30);
        Assert.Equal((3, 1, 1), (MergeBoard.Count("Life_Particle_1_Root"), MergeBoard.Count("Life_Particle_2_Root"), board.Board.DeadCells.Count));

        board.Frames(600);
        Assert.Equal((0, 0, false), (MergeBoard.Count("Life_Particle_1_Root"), MergeBoard.Count("Life_Particle_2_Root"), board.Board.HasDeadCells));
    });

    /// <summary>From beside the land and from the other end, in short frames and in long ones: it swirls, but never circles around its target.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void Light_arrives_soon(int frameLength) => Fresh.Start(frameLength, static frameLength =>
    {
        var board = MergeBoard.Of(30, 3);
        Component_FilledWithDeath.AddDeadLevel(3, 999, 0.4f, 1.1f, 0);
        board.Board.GetCell(1, 1)!.MakeDead(3);
        Time.Scale = frameLength;
        for (int i = 0; i < 300; i++)
        {
            var light = DrawnObject.Make("Life_Particle_1_Root")!;
            light.SetRootPosition(board.Board.GetCell(i % 10 == 0 ? 29 : 2, i % 3)!.Center);
            light.Initialize();
        }
        board.Frames((int)(2.7f * 60 / Time.Scale));
        Assert.Equal((0, true), (MergeBoard.Count("Life_Particle_1_Root"), board.Board.HasDeadCells));
    });

    /// <summary>A bubble shows the light that waits in it.</summary>
    [Fact]
    public void A_picture_of_light_heals_nothing() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(2, 1);
        board.Board.GetCell(0, 0)!.MakeDead(1);
        var shown = DrawnObject.CreateIcon_ForInWorld("Life_Particle_1_Root").Result;
        board.Frames(120);
        Assert.True(board.Board.HasDeadCells && shown);
    });

    [Fact]
    public void A_large_thing_wakes_with_the_last_of_its_cells() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(3, 2);
        MatchObjectDefinition.Definitions[Flower]!.WidthInTiles = 2;
        board.Board.GetCell(0, 0)!.MakeDead(2);
        board.Board.GetCell(1, 0)!.MakeDead(2);
        var large = board.Place(Flower, 0, 0);
        int woken = 0;
        DrawnObject.OnBecomeAlive += _ => woken++;
        board.Board.GetCell(0, 0)!.TryInstantHeal();
        board.Frames(2);
        Assert.Equal((true, 0), (large.Dead, woken));

        board.Board.GetCell(1, 0)!.TryInstantHeal();
        board.Frames(2);
        Assert.Equal((false, 1), (large.Dead, woken));
    });

    /// <summary>Its colours are still on their way back when it falls asleep again.</summary>
    [Fact]
    public void Land_that_dies_again_at_once_loses_its_colours_again() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(2, 1);
        var cell = board.Board.GetCell(0, 0)!;
        var grass = new Node("Grass", cell.Node).Add<Sprite>();
        var living = grass.SharedMaterial;
        cell.MakeDead(2);
        var dead = grass.SharedMaterial;
        Assert.NotSame(living, dead);

        cell.TryInstantHeal();
        board.Frames(10);
        cell.MakeDead(2);
        board.Frames(90);
        Assert.Same(dead, grass.SharedMaterial);

        cell.TryInstantHeal();
        board.Frames(90);
        Assert.Same(living, grass.SharedMaterial);
    });

    /// <summary>Half healed land is saved as it is, and goes on from there.</summary>
    [Fact]
    public void Healing_goes_on_after_a_restart() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(2, 1);
        var cell = board.Board.GetCell(0, 0)!;
        cell.MakeDead(2);
        cell.DeathComponent!.HitByLifeParticle(4, 1);
        var record = cell.GetSaveDataObject();
        Assert.Equal((2, 6, 12), (record.m_deathSaveData!.m_HP_Target, record.m_deathSaveData.m_maxHP, record.m_deathSaveData.m_revivalPoints));

        var again = MergeBoard.Of(2, 1).Board.GetCell(0, 0)!;
        again.InitFromLoadedData(record);
        again.DeathComponent!.HitByLifeParticle(2, 1);
        Assert.False(again.DeathComponent.NeedsMoreHealing);
        Assert.False(again.GetSaveDataObject().m_exists_deathComponent);
    });

    /// <summary>Light on all of it at once: few meters, none on another. The one that is asked for is always shown.</summary>
    [Fact]
    public void Meters_leave_the_land_in_view() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(4, 4);
        foreach (var cell in board.Board.AllCells) cell.MakeDead(2);
        foreach (var cell in board.Board.AllCells) cell.DeathComponent!.HitByLifeParticle(2, 1);
        board.Frames(10);
        Assert.InRange(Meters().Count, 2, 3);
        NoneLiesOnAnother();

        board.Frames(120);
        Assert.Empty(Meters());

        foreach (var place in (System.Numerics.Vector2[])[new(1, 1), new(1, 2)])
        {
            board.Press(place);
            board.Release(place);
            board.Frames(12);                           // the other one shrinks away
            Assert.Single(Meters());
        }

        static List<Node> Meters() => Board.InWorldUIRoot.Children.Where(static bar => !bar.IsDestroyed).ToList();

        static void NoneLiesOnAnother()
        {
            var places = Meters().ConvertAll(static bar => bar.WorldPosition);
            foreach (var one in places)
                foreach (var other in places)
                    Assert.True(one == other || Math.Abs(one.X - other.X) > 1.25f || Math.Abs(one.Y - other.Y) > 0.2f);
        }
    });

    /// <summary>Hushed twice: the share that killed it does not count again after it has woken.</summary>
    [Fact]
    public void Land_that_woke_is_hushed_from_the_beginning() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(2, 1);
        var cell = board.Board.GetCell(0, 0)!;
        cell.AddDeadeningProgress(0.5f, 1);
        Assert.Single(Board.InWorldUIRoot.Children);
        board.Frames(200);
        Assert.Empty(Board.InWorldUIRoot.Children);

        cell.AddDeadeningProgress(0.5f, 1);
        Assert.True(cell.Dead);

        cell.TryInstantHeal();
        board.Frames(2);
        cell.AddDeadeningProgress(0.5f, 1);
        Assert.False(cell.Dead);
    });

    /// <summary>It sleeps until the land beside it wakes, then wakes itself and heals what is left around it.</summary>
    [Fact]
    public void A_healer_wakes_with_its_neighbour_and_heals_the_others() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(5, 1);
        MatchObjectDefinition.Definitions[Flower]!.Event_AdjacentTileRestored = "NeighborHealerActivate";
        for (int x = 0; x < 4; x++) board.Board.GetCell(x, 0)!.MakeDead(2);
        var healer = board.Place(Flower, 1, 0);
        healer.Node.Add<Component_NeighborHealer>();
        board.Frames(200);
        Assert.True(healer.Dead);

        board.Board.GetCell(0, 0)!.TryInstantHeal();
        board.Frames(3);
        Assert.Equal((false, 2), (healer.Dead, board.Board.DeadCells.Count));

        board.Frames(12 * 60);
        Assert.True(healer.IsDestroyed);
        Assert.Same(board.Board.GetCell(3, 0), Assert.Single(board.Board.DeadCells));
    });

    [Fact]
    public void A_healer_that_nobody_has_seen_yet_wakes_with_its_neighbour() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(2, 1);
        MatchObjectDefinition.Definitions[Flower]!.Event_AdjacentTileRestored = "NeighborHealerActivate";
        for (int x = 0; x < 2; x++) board.Board.GetCell(x, 0)!.MakeDead(2);
        var healer = board.Place(Flower, 1, 0);
        healer.Node.IsOn = false;
        healer.Node.Add<Component_NeighborHealer>();
        board.Board.GetCell(0, 0)!.TryInstantHeal();
        board.Frames(3);
        Assert.Empty(board.Board.DeadCells);
    });

    /// <summary>Only the first of them takes its time.</summary>
    [Fact]
    public void Healers_in_a_row_wake_one_another() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(9, 1);
        MatchObjectDefinition.Definitions[Flower]!.Event_AdjacentTileRestored = "NeighborHealerActivate";
        for (int x = 0; x < 9; x++) board.Board.GetCell(x, 0)!.MakeDead(2);
        foreach (int x in new[] { 1, 3, 5, 7 }) board.Place(Flower, x, 0).Node.Add<Component_NeighborHealer>();
        board.Board.GetCell(0, 0)!.TryInstantHeal();
        board.Frames(4 * 60);
        Assert.Equal(7, board.Board.DeadCells.Count);

        board.Frames(10 * 60);
        Assert.Empty(board.Board.DeadCells);
    });

    [Fact]
    public void A_part_is_hidden_while_its_thing_sleeps() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(1, 1);
        var flower = board.Place(Flower, 0, 0);
        var part = new Node("Smoke", flower.Node);
        flower.Node.IsOn = false;                       // as in a template, which is complete before it is shown
        flower.Node.Add<Component_DisableOnDeath>().target = part;
        flower.Node.IsOn = true;
        board.Frames(90);
        Assert.True(part.IsOn);

        board.Board.GetCell(0, 0)!.MakeDead(1);
        board.Frames(90);
        Assert.False(part.IsOn);

        board.Board.GetCell(0, 0)!.TryInstantHeal();
        board.Frames(90);
        Assert.True(part.IsOn);
    });
}
