using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What a creature carries is always in exactly one place.</summary>
public class CarryingTests
{
    const string Berry = "Dreamflower_1", Creature = "Dragon_Crimson_1_Root", Orb = "Loot_Orb_1_Root";

    static (PlayedBoard Board, Monster Carrier, DrawnObject Load) Begin(int width, int height)
    {
        var board = MergeBoard.Of(width, height);
        MatchRecipe.Load(DrawnSheet.Of($"Match Input Item | Default Output\n{Creature} | {Creature}"));
        MatchObjectDefinition.Definitions[Creature] = new MonsterDefinition
        {
            PrefabName = Creature,
            RequiresCellPlacement = false,
            Saves = true,
            Draggable = true,
            Selectable = true,
            WalkSpeed = 2,
            CarrySpeed = 2,
            WorkCapacity = 5,
            MatchRecipe = MatchRecipe.MatchRecipes[Creature],
        };
        var carrier = Make<Monster>(Creature);
        var load = Make<DrawnObject>(Berry);
        Assert.True(carrier.CarryAndDrop(load));
        return (board, carrier, load);
    }

    static T Make<T>(string name) where T : DrawnObject
    {
        var made = (T)DrawnObject.Create(name).Result!;
        made.SetRootPosition(Board.MapGridToWorld(0.5f, 0.5f));
        made.Initialize();
        return made;
    }

    [Fact]
    public void It_comes_to_lie_beside_its_like() => Fresh.Start(static () =>
    {
        var (board, carrier, load) = Begin(7, 1);
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        board.Place(Berry, 5, 0);
        board.Frames(600);
        Assert.True(carrier.m_carryObject == null && load.Idle);
        Assert.Contains(load, new[] { board.Board.GetCell(4, 0)!.m_occupant, board.Board.GetCell(6, 0)!.m_occupant });
        Assert.Equal(System.Numerics.Vector3.One, load.m_root!.Scale);
    });

    [Fact]
    public void Hands_hold_one_thing() => Fresh.Start(static () =>
    {
        var (_, carrier, load) = Begin(3, 1);
        Assert.False(carrier.CarryAndDrop(Make<DrawnObject>(Berry)));
        Assert.Same(load, carrier.m_carryObject);
    });

    /// <summary>What happens to the carrier, how much is free, and where its load is then.</summary>
    [Theory]
    [InlineData("select", 3, "cell")]
    [InlineData("select", 0, "orb")]
    [InlineData("sell", 3, "cell")]
    [InlineData("sell", 0, "orb")]
    [InlineData("wait", 0, "orb")]
    [InlineData("merge", 3, "cell")]
    [InlineData("merge", 0, "orb")]
    [InlineData("orb", 3, "record")]
    public void The_load_outlives_whatever_happens(string what, int free, string where) => Fresh.Start(what, free, where, static (what, free, where) =>
    {
        var (board, carrier, load) = Begin(5, 1);
        for (int x = free; x < 5; x++) board.Place(Berry, x, 0);
        int before = MergeBoard.Count(Berry);
        switch (what)
        {
            case "select": carrier.Select(); break;
            case "sell": carrier.DestroyDrawnObject(DeathReasonID.Sold); break;
            case "orb": LootOrb.CreateFromInstance(carrier).Wait(); break;
            case "merge":
                for (int i = 0; i < 2; i++) Make<Monster>(Creature);
                Assert.NotNull(ElvesBook.Merge(carrier.Definition!));
                break;
        }
        board.Frames(400);
        var orbs = DrawnObject.GetDefObject(Orb) ?? [];
        switch (where)
        {
            case "cell": Assert.True(load.OnAnyCell && orbs.Count == 0); break;
            case "orb": Assert.Equal((before - 1, Berry), (MergeBoard.Count(Berry), Assert.Single(Assert.Single(orbs).CustomLootBundle.GetAllListPrefabNames()))); break;
            case "record":
                Assert.Equal(before - 1, MergeBoard.Count(Berry));
                Assert.Equal(Berry, Assert.Single(Assert.Single(orbs).CustomLootBundle.GetSaveDataObject().m_instanceLoot!).m_monsterData!.m_carryObject!.m_prefabName);
                break;
        }
    });

    [Fact]
    public void A_save_has_it_with_its_carrier_who_carries_it_again() => Fresh.Start(static () =>
    {
        var (board, carrier, _) = Begin(3, 1);
        var saved = DrawnObject.GetSaveDataForAllDrawnObjects();
        Assert.Equal(Creature, Assert.Single(saved).m_prefabName);
        carrier.DestroyDrawnObject_Immediate();
        Assert.Equal(0, MergeBoard.Count(Berry));

        board.Load(saved);
        Monster.LoadSaveMonsterObjects("Level_Test").Wait();
        Assert.Equal(Berry, Assert.Single(Monster.Monsters).m_carryObject!.GetPrefabName);
        board.Frames(600);
        Assert.Equal((1, Berry), (MergeBoard.Count(Berry), board.ToString().Split(' ').First(static sign => sign != ".")));
    });
}
