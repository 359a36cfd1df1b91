using System.Numerics;
using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PressTests
{
    sealed class CountingThing : DrawnObject
    {
        public int Taps, DoubleTaps;

        public override void Tapped() => Taps++;
        public override void DoubleTapped() => DoubleTaps++;
    }

    /// <summary>Frames for which the finger is down and up in turn: taps, double taps, and whether the thing is selected in the end.</summary>
    [Theory]
    [InlineData("5", 1, 0, true)]
    [InlineData("50", 0, 0, true)]                      // a long press only selects
    [InlineData("5 5 5", 1, 1, false)]
    [InlineData("5 50 5", 2, 0, false)]                 // too slow for a double tap
    [InlineData("5 5 5 5 5", 2, 1, true)]               // the third tap is a first one again
    public void Quick_presses_are_taps(string frames, int taps, int doubleTaps, bool isSelected) => Fresh.Start(frames, taps, doubleTaps, isSelected, static (frames, taps, doubleTaps, isSelected) =>
    {
        var board = new PlayedBoard(". . . . .\n. . . . .\n. . . . .");
        var thing = Put(board, 2, 1);
        bool isDown = false;
        foreach (string count in frames.Split(' '))
        {
            if (isDown = !isDown) board.Press(new(2, 1));
            else board.Release(new(2, 1));
            board.Frames(int.Parse(count));
        }
        if (isDown) board.Release(new(2, 1));
        board.Frames(2);
        Assert.Equal((taps, doubleTaps, isSelected), (thing.Taps, thing.DoubleTaps, thing.Selected));
    });

    /// <summary>Its head looks out above a statue that stands in front of it.</summary>
    [Fact]
    public void What_can_be_moved_is_caught_behind_what_cannot() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard(". . .\n. . .\n. a .\n. r .");
        foreach (var thing in new[] { board.At(1, 1), board.At(1, 0) }) thing.Node.GetOrAdd<BoxOutline>().Size = new(6);
        board.Press(new(1, 2));
        Assert.Equal((true, false), (board.At(1, 1).Selected, board.At(1, 0).Selected));
    });

    /// <summary>A burrow covers the lower part of a stone. Wherever the finger is on both, the nearer one is meant, but nobody takes what he can't see.</summary>
    [Theory]
    [InlineData(0.8f, 1.8f, "a")]
    [InlineData(0.4f, 1.8f, "B")]
    [InlineData(0.8f, 4, "B")]
    public void Something_large_leaves_the_touch_to_what_looks_out_behind_it(float way, float burrowByDistance, string held) => Fresh.Start(way, burrowByDistance, held, static (share, burrowByDistance, held) =>
    {
        var board = new PlayedBoard(". . .\n. a .\n. B B\n. B B");
        DrawnObject stone = board.At(1, 2), burrow = board.At(1, 0);
        var way = Vector2.Abs(stone.Position2D - burrow.Position2D);
        float apart = MathF.Max(way.X, way.Y);
        Draw(stone, 1.3f * apart, order: 0);
        Draw(burrow, burrowByDistance * apart, order: 1);
        board.Frames(2);
        var finger = Camera.Main!.ToScreen(new(Vector2.Lerp(burrow.Position2D, stone.Position2D, share), 0));
        Assert.Equal(held, Globals.GetObjectUnderScreenPoint((int)finger.X, (int)finger.Y)!.Definition!.PrefabName);
    });

    static void Draw(DrawnObject thing, float size, int order)
    {
        var sprite = thing.Node.Add<Sprite>();
        (sprite.Picture, sprite.Order) = (new() { Size = new(size), Pivot = new(size / 2) }, order);
        thing.Node.GetOrAdd<BoxOutline>().Size = new(size);
    }

    /// <summary>A bubble hangs over a thing that could be moved.</summary>
    [Fact]
    public void What_floats_there_to_be_tapped_comes_first() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard(". . .\n. a .\n. . .");
        var bubble = FloatOver(board.At(1, 1), new() { PrefabName = "bubble", Selectable = true, RequiresCellPlacement = false });
        board.Press(new(1, 1));
        Assert.Equal((true, false), (bubble.Selected, board.At(1, 1).Selected));
    });

    /// <summary>The wind has carried a bubble over it, or a boat has come before it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_drags_takes_what_lies_behind_a_floating_thing(bool isPassing) => Fresh.Start(isPassing, static isPassing =>
    {
        var board = new PlayedBoard(". . .\n. a .\n. . .");
        var bubble = FloatOver(board.At(1, 1), new() { PrefabName = "bubble", Selectable = true, Draggable = isPassing, RequiresCellPlacement = false });
        bubble.IsPassing = isPassing;
        var place = bubble.Position2D;
        board.Drag(new(1, 1), new(2, 1));
        Assert.Equal((". . .\n. . a\n. . .", place), (board.ToString(), bubble.Position2D));
    });

    /// <summary>Above the barge hangs what is wished for, and above a building site a wide sign. A tap on it is for the wish.</summary>
    [Theory]
    [InlineData(0.8f)]
    [InlineData(4)]
    public void Whoever_drags_a_bubble_takes_what_lies_behind_it(float width) => Fresh.Start(width, static width =>
    {
        var board = new PlayedBoard(". . .\n. a .\n. . .");
        Camera.Main!.TakesTouches = true;
        var bubble = new Node("Wish", Board.InWorldUIRoot) { WorldPosition = board.At(1, 1).Position3D };
        bubble.Add<Widget>().Size = new(width, 0.8f);
        int taps = 0;
        bubble.On().Tapped = _ => taps++;
        board.Frames(2);
        board.Tap(1, 1);
        board.Drag(new(1, 1), new(2, 1));
        Assert.Equal((1, ". . .\n. . a\n. . ."), (taps, board.ToString()));
    });

    [Fact]
    public void What_is_held_is_seen_before_everything_on_the_land() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard(". . .\n. a .\n. . .");
        var picture = new Node("Picture", board.At(1, 1).Node).Add<Sprite>();
        var seen = new List<Layer> { picture.Layer };
        board.Press(new(1, 1));
        seen.Add(picture.Layer);
        board.Release(new(1, 1));
        board.Frames(2);
        Assert.Equal([Layer.Default, Layer.InHand, Layer.Default], [.. seen, picture.Layer]);
    });

    /// <summary>A leaf hides a glint that lies behind it: the finger is on the glint's cell, or on that of the leaf.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(1, 0)]
    public void A_tap_means_what_gives_something_on_its_own_cell(int row, int taps) => Fresh.Start(row, taps, static (row, taps) =>
    {
        MatchObjectDefinition.Definitions["g"] = new() { PrefabName = "g", WidthInTiles = 1, HeightInTiles = 1, Selectable = true, Draggable = true, InfiniteTaps = true, TapBehavior = new() };
        var board = new PlayedBoard(". . .\n. g .\n. a .\n. . .");
        board.At(1, 1).Node.GetOrAdd<BoxOutline>().Size = new(6);
        board.Tap(1, row);
        Assert.Equal(taps, PlayedBoard.TapsOn(board.At(1, 2)));
    });

    static DrawnObject FloatOver(DrawnObject thing, MatchObjectDefinition kind)
    {
        var bubble = new Node("bubble").Add<DrawnObject>();
        bubble.SetDefinition(MatchObjectDefinition.Definitions["bubble"] = kind);
        bubble.SetRootPosition(thing.Position2D);
        bubble.Initialize();
        bubble.Node.GetOrAdd<BoxOutline>().Size = new(6);
        return bubble;
    }

    /// <summary>A press that began under a dialog counts for nothing, also when the dialog has gone meanwhile.</summary>
    [Fact]
    public void A_press_on_a_dialog_does_not_reach_the_land() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard(". . . . .\n. . . . .\n. . . . .");
        var thing = Put(board, 2, 1);
        var dialog = new Node("Dialog").Add<Component_Vexa_IsModal>();
        board.Press(new(2, 1));
        dialog.Node.Destroy();
        board.Frames(3);
        Assert.False(thing.Selected);

        board.Release(new(2, 1));
        board.Press(new(2, 1));
        Assert.True(thing.Selected);
    });

    /// <summary>Escape lets go of what is selected before it means anything else, and takes nothing out of the hand.</summary>
    [Fact]
    public void Escape_lets_go_first() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard(". . . . .\n. . . . .\n. . . . .");
        var thing = Put(board, 2, 1);
        board.Press(new(2, 1));
        board.Release(new(2, 1));
        Assert.Equal((true, true), (thing.Selected, MasterObjectMover.Instance.TakesEscape()));
        Assert.Equal((false, false), (thing.Selected, MasterObjectMover.Instance.TakesEscape()));
    });

    /// <summary>The second lesson: of two tufts of grass only the one that is spoken of, and only to its new place.</summary>
    [Fact]
    public void A_lesson_leaves_one_thing_to_the_finger() => Fresh.Start(static () =>
    {
        var board = DrawnBoard.Open(24, 15);
        var lesson = TutorialTouch.Of(TutorStep.SD_MergeStep1)!;
        Assert.Equal([true, false, false], new[] { Grass("PlainGrass", 14), Grass("PlainGrass", 12), Grass("Dreamflower_1", 13) }.Select(lesson.CanBeSelectObject));
        Assert.Equal([true, false, false], new[] { board.GetCell(22, 13), board.GetCell(21, 13), null }.Select(lesson.CanBeDraggingMoved));

        DrawnObject Grass(string kind, int y)
        {
            var thing = DrawnBoard.Thing(kind);
            thing.OccupyMetaCell(new(board.GetCell(22, y)!));
            return thing;
        }
    });

    static CountingThing Put(PlayedBoard board, int x, int y)
    {
        var thing = new Node("Bell").Add<CountingThing>();
        thing.SetDefinition(MatchObjectDefinition.Definitions["Bell"] = new() { PrefabName = "Bell", WidthInTiles = 1, HeightInTiles = 1, Selectable = true, Draggable = true });
        thing.SetRootPosition(board.Board.GetCell(x, y)!.Center);
        thing.OccupyMetaCell(new(board.Board.GetCell(x, y)!));
        thing.Initialize();
        board.Frames(2);
        return thing;
    }
}
