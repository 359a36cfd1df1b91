using System.Numerics;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Flowers of the game: three of a kind give one of the next.</summary>
public class MergeTests
{
    const string Flower = "Dreamflower_1", Next = "Dreamflower_2";

    [Theory]
    [InlineData(3, 1, 0)]
    [InlineData(4, 1, 1)]
    [InlineData(5, 2, 0)]
    [InlineData(6, 2, 1)]
    [InlineData(7, 2, 2)]
    [InlineData(8, 3, 0)]
    [InlineData(9, 3, 1)]
    [InlineData(10, 4, 0)]
    [InlineData(13, 5, 0)]
    public void Merging_takes_fives_first(int inputs, int outputs, int givenBack) => Fresh.Start(inputs, outputs, givenBack, static (inputs, outputs, givenBack) =>
    {
        Game.Level_CampAllowChainReactions = false;
        var board = MergeBoard.Of(7, 3);
        for (int i = 0; i < inputs - 1; i++) board.Place(Flower, i % 7, 1 + i / 7);
        board.Place(Flower, 6, 0);
        int made = 0;
        GameActionHandler.OnAction += (action, _) => { if (action == GameActionTypeID.Create) made++; };
        board.Drag(new(6, 0), new(0, 0));
        Assert.Equal((outputs, givenBack), (MergeBoard.Count(Next), MergeBoard.Count(Flower)));
        Assert.Equal(outputs, made);                 // what is given back is not new
        Assert.Equal(Next, board.At(0, 0).GetPrefabName);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Nobody is hidden by his brother or sister.</summary>
    [Fact]
    public void Who_hatches_together_steps_apart() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        for (int i = 0; i < 4; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_0").Forget();      // beside the three that lie there: from eight come three, and merge at once
        game.Seconds(2);
        game.Drag("object:Dragon_Crimson_0,1", "object:Dragon_Crimson_0,3");
        Assert.True(game.Until(static () => Monster.Monsters.Count > 1));
        game.Seconds(1);
        var hatched = Monster.Monsters.ConvertAll(static one => one.Position2D);
        Assert.True(hatched.Count > 1);
        Assert.All(hatched, one => Assert.Single(hatched, other => Vector2.Distance(one, other) < 1));
    });

    /// <summary>The third flower is held beside two others.</summary>
    [Theory]
    [InlineData("the finger is lifted", 0)]
    [InlineData("a dialog opens", 3)]
    [InlineData("the window goes", 3)]
    public void Only_who_lets_go_merges(string what, int flowers) => Fresh.Start(what, flowers, static (what, flowers) =>
    {
        var board = MergeBoard.Of(7, 3);
        foreach (int x in (int[])[0, 1, 6]) board.Place(Flower, x, 0);
        board.Press(new(6, 0));
        board.Move(new(2, 0));
        board.Frames(20);
        Assert.Equal(2, board.At(2, 0).MatchPartners?.Count);

        var dialog = what == "a dialog opens" ? new Node("Dialog").Add<Component_Vexa_IsModal>() : null;
        if (what == "the window goes") board.LoseFocus();
        board.Frames(5);
        board.Release(new(2, 0));
        dialog.Alive()?.Node.Destroy();
        board.Frames(90);
        Assert.Equal(flowers, MergeBoard.Count(Flower));
        Assert.True(DrawnObject.GetAllDrawnObjects().TrueForAll(static thing => thing is { Idle: true, Selected: false }));
    });

    /// <summary>Things that come out of bushes and bubbles hop beside their like, and do not merge by themselves. Whoever puts one down there means to.</summary>
    [Theory]
    [InlineData("it has hopped into the gap by itself")]
    [InlineData("another one is still hopping")]
    [InlineData("the finger slips onto sleeping land")]
    public void Whatever_is_put_down_beside_its_like_merges(string what) => Fresh.Start(what, static what =>
    {
        var board = MergeBoard.Of(7, 3);
        bool isThere = what.StartsWith("it");
        board.Place(Flower, 0, 0);
        var other = board.Place(Flower, 1, 0);
        board.Place(Flower, isThere ? 2 : 6, 0);
        board.Frames(5);
        if (what.EndsWith("hopping")) other.TrySwitchToJumping(delayTime: 1);
        if (what.EndsWith("land")) board.Board.GetCell(2, 1)!.MakeDead(1);
        Assert.Equal(3, MergeBoard.Count(Flower));
        board.Press(new(isThere ? 2 : 6, 0));
        board.Move(new(2.4f, 0.4f));
        board.Frames(20);
        if (what.EndsWith("land")) board.Move(new(2, 1));
        board.Release(what.EndsWith("land") ? new(2, 1) : new(2.1f, 0));
        board.Frames(180);
        Assert.Equal((0, 1), (MergeBoard.Count(Flower), MergeBoard.Count(Next)));
        BoardChecker.Check(board.Board);
    });

    /// <summary>An egg is held over a flower that has others near. It makes way to where it is left alone or, when it merges anywhere, says so before.</summary>
    [Theory]
    [InlineData("0,2 2,2", "", 0)]
    [InlineData("0,0 1,0 2,0 3,0 0,2 1,2 2,2", "0,1 3,1", 8)]
    public void What_makes_way_merges_only_after_saying_so(string others, string stones, int count) => Fresh.Start(others, stones, count, static (others, stones, count) =>
    {
        var board = MergeBoard.Of(7, 4);
        var flower = board.Place(Flower, 1, 1);
        foreach (string at in others.Split(' ')) board.Place(Flower, at[0] - '0', at[2] - '0');
        foreach (string at in stones.Split(' ', StringSplitOptions.RemoveEmptyEntries)) board.Place("Dreamflower_3", at[0] - '0', at[2] - '0');
        board.Place("Dragon_Rock_0", 6, 3).Node.GetOrAdd<BoxOutline>().Size = new(1);
        board.Frames(5);
        int before = MergeBoard.Count(Flower);
        board.Press(new(6, 3));
        board.Move(new(1, 1));
        board.Frames(10);
        Assert.Equal($"{count}", flower.m_root!.Below<WorldUI_MergeTipNum>() is { } tip ? tip.label.Text : "0");
        board.Release(new(1, 1));
        board.Frames(150);
        Assert.Equal(before - count, MergeBoard.Count(Flower));
    });

    /// <summary>A flower is dropped on the last thing of the row. That finds two free places as near: beside an egg that has a wish egg, or two eggs, and alone.</summary>
    [Theory]
    [InlineData("wish egg . egg")]
    [InlineData("egg wish . egg")]
    [InlineData("egg egg . wish")]
    public void Making_way_spends_no_wish_egg(string things) => Fresh.Start(things, static things =>
    {
        var board = MergeBoard.Of(6, 1);
        PlaceRow(board, things);
        var flower = board.Place(Flower, 5, 0);
        for (int time = 0; time < 8; time++)                // chance decides between places that are equally good
        {
            board.Drag(new(5, 0), new(3, 0));
            Assert.Same(flower, board.At(3, 0));
            Assert.Equal((2, 1), (MergeBoard.Count("Dragon_Rock_0"), MergeBoard.Count("Element_SoulEgg_5")));
            board.Drag(new(3, 0), new(5, 0));
            board.Drag(new(4, 0), new(3, 0));
        }
    });

    /// <summary>Three eggs merge without it, whichever of the four comes last.</summary>
    [Theory]
    [InlineData("egg egg wish . . . egg")]
    [InlineData("egg egg egg . . . wish")]
    public void A_wish_egg_that_is_not_needed_comes_back(string things) => Fresh.Start(things, static things =>
    {
        var board = MergeBoard.Of(7, 1);
        PlaceRow(board, things);
        board.Drag(new(6, 0), new(3, 0));
        Assert.Equal((0, 1, 1), (MergeBoard.Count("Dragon_Rock_0"), MergeBoard.Count("Element_SoulEgg_5"), MergeBoard.Count("Dreamflower_3")));
    });

    static void PlaceRow(PlayedBoard board, string things)
    {
        int x = 0;
        foreach (string thing in things.Split(' '))
        {
            if (thing != ".") board.Place(thing == "egg" ? "Dragon_Rock_0" : "Element_SoulEgg_5", x, 0);
            x++;
        }
    }

    /// <summary>As on the Far Shore, and in the camp for whoever wants it. Beside their like they stay, and can be taken up again.</summary>
    [Fact]
    public void Where_things_merge_on_top_they_may_lie_side_by_side() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(7, 3);
        Game.CampMergeRequiresOverlapToInitiate = Game.Level_CampMergeRequiresOverlapToInitiate = true;
        foreach (int x in (int[])[0, 1, 6]) board.Place(Flower, x, 0);
        board.Frames(5);

        board.Drag(new(6, 0), new(2, 0));
        board.Frames(60);
        Assert.Equal((3, 0), (MergeBoard.Count(Flower), MergeBoard.Count(Next)));
        Assert.True(DrawnObject.GetAllDrawnObjects().TrueForAll(static thing => thing.Idle));

        var move = MergeMove.ToMerge(Flower)!;          // what a hint shows is what merges
        board.Drag(Place(move.Thing.m_metaCell!.Anchor), Place(move.Target));
        board.Frames(180);
        Assert.Equal((0, 1), (MergeBoard.Count(Flower), MergeBoard.Count(Next)));
        BoardChecker.Check(board.Board);

        static Vector2 Place(Cell cell) => new(cell.m_xIndex, cell.m_yIndex);
    });

    /// <summary>On a merging day each three give one more, and fives nothing beyond theirs.</summary>
    [Theory]
    [InlineData(3, 2)]
    [InlineData(5, 2)]
    [InlineData(8, 4)]
    public void Merging_is_celebrated(int inputs, int outputs) => Fresh.Start(inputs, outputs, static (inputs, outputs) =>
    {
        Game.Level_CampAllowChainReactions = false;
        CelebrationBuffs.Now = new(Component_Vexa_UI_BuffMonitor.BuffType.CrazyMerge, default, default);
        var board = MergeBoard.Of(7, 3);
        for (int i = 0; i < inputs - 1; i++) board.Place(Flower, i % 7, 1 + i / 7);
        board.Place(Flower, 6, 0);
        board.Drag(new(6, 0), new(0, 0));
        Assert.Equal(outputs, MergeBoard.Count(Next));
    });

    /// <summary>Two of the next kind wait beside the place: the result merges with them by itself.</summary>
    [Fact]
    public void A_result_beside_its_own_kind_merges_on() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(5, 2);
        board.Place(Next, 1, 0);
        board.Place(Next, 2, 0);
        board.Place(Flower, 0, 1);
        board.Place(Flower, 1, 1);
        board.Place(Flower, 4, 1);
        board.Drag(new(4, 1), new(0, 0));
        board.Frames(90);
        Assert.Equal((0, 0, 1), (MergeBoard.Count(Flower), MergeBoard.Count(Next), MergeBoard.Count("Dreamflower_3")));
        Assert.Equal(1, CorvaneGames.Nimbrook.LevelUtils.Stats.comboCount);
        BoardChecker.Check(board.Board);
    });

    /// <summary>A broken recipe costs nothing: all lie again where they were.</summary>
    [Fact]
    public void A_merge_that_cannot_give_anything_takes_nothing() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(3, 2);
        MatchObjectDefinition.Definitions[Flower]!.MatchRecipe = MatchObjectDefinition.Definitions["Dreamflower_Broken"]!.MatchRecipe;
        for (int x = 0; x < 3; x++) board.Place(Flower, x, x / 2);
        board.Drag(new(2, 1), new(2, 0));
        Assert.Equal($"""
            . . .
            {Flower} {Flower} {Flower}
            """, board.ToString());
        Assert.All(DrawnObject.GetDefObject(Flower)!, static one => Assert.True(one.Idle && one.MatchPartners == null));
    });

    [Fact]
    public void What_was_inside_waits_in_a_bubble() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(5, 1);
        foreach (int x in (int[])[0, 1, 4]) board.Place(Flower, x, 0).CustomLootBundle.AddLoot("Dragon_Rock_0");
        board.Drag(new(4, 0), new(2, 0));
        Assert.Equal((1, 3), (MergeBoard.Count(Next), Assert.Single(DrawnObject.OffGridObjects).CustomLootBundle.Count));
    });

    /// <summary>Kinds, how many lie beside the place, and whether one more merges with them.</summary>
    [Theory]
    [InlineData("Dragon_Rock_0", 2, false, true)]
    [InlineData("Dragon_Rock_0", 3, true, false)]
    [InlineData("Dragon_Rock_0", 4, true, true)]
    [InlineData(Flower, 2, true, true)]
    public void Eggs_may_be_kept_for_fives(string kind, int partners, bool onlyFives, bool merges) => Fresh.Start(kind, partners, onlyFives, merges, static (kind, partners, onlyFives, merges) =>
    {
        Game.Level_PreferDragonMerge5 = onlyFives;
        var board = MergeBoard.Of(6, 1);
        for (int x = 0; x < partners; x++) board.Place(kind, x, 0);
        var last = board.Place(kind, 5, 0);
        board.Drag(new(5, 0), new(partners, 0));
        Assert.Equal(merges, last.IsDestroyed);
    });

    /// <summary>It becomes one of the eggs that it is dropped on, or beside.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void A_soul_egg_stands_in_for_an_egg(int dropAt, bool merges) => Fresh.Start(dropAt, merges, static (dropAt, merges) =>
    {
        var board = MergeBoard.Of(5, 1);
        board.Place("Dragon_Rock_0", 0, 0);
        board.Place("Dragon_Rock_0", 1, 0);
        var soul = board.Place("Element_SoulEgg_5", 4, 0);
        board.Drag(new(4, 0), new(dropAt, 0));
        Assert.Equal(merges, soul.IsDestroyed);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Two eggs and a soul egg lie in a row, in any order; the last one comes from afar.</summary>
    [Theory]
    [InlineData(0, 1, 2, true)]
    [InlineData(1, 0, 2, true)]
    [InlineData(2, 0, 1, true)]
    [InlineData(0, 1, 0, true)]                         // on the wish egg itself
    [InlineData(0, 1, 3, false)]
    public void An_egg_may_come_last_to_a_soul_egg(int soulAt, int eggAt, int dropAt, bool merges) => Fresh.Start(soulAt, eggAt, dropAt, merges, static (soulAt, eggAt, dropAt, merges) =>
    {
        var board = MergeBoard.Of(6, 1);
        board.Place("Element_SoulEgg_5", soulAt, 0);
        board.Place("Dragon_Rock_0", eggAt, 0);
        var last = board.Place("Dragon_Rock_0", 5, 0);
        board.Drag(new(5, 0), new(dropAt, 0));
        Assert.Equal(merges, last.IsDestroyed);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Dew lies where it likes, and merges with what lies around the cell below it. Dropped on one, it calls the third from nearby.</summary>
    [Theory]
    [InlineData(1, 2, true)]
    [InlineData(1, 4, false)]
    [InlineData(2, 0, true)]
    [InlineData(4, 0, false)]
    public void Things_off_the_grid_merge_beside_each_other(int other, int dropAt, bool merges) => Fresh.Start(other, dropAt, merges, static (other, dropAt, merges) =>
    {
        var board = MergeBoard.Of(8, 1);
        foreach (int x in (int[])[0, other, 7]) board.Place("Life_Essence_Root", x, 0);
        board.Frames(3);
        board.Drag(new(7, 0), new(dropAt, 0));
        Assert.Equal(merges ? (0, 1) : (3, 0), (MergeBoard.Count("Life_Essence_Root"), MergeBoard.Count("Dreamflower_3")));
        Assert.All(DrawnObject.GetAllDrawnObjects(), static one => Assert.True(one.Idle && one.MatchPartners == null));
    });
}
