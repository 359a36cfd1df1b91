using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DragTests
{
    /// <summary>The board, a drag from cell to cell, and the board when all lies still.</summary>
    [Theory]
    [InlineData("a . .|. . .", "0,1 2,0", ". . .|. . a")]
    [InlineData("a . .|. b .", "0,1 1,0", ". b .|. a .", ". . b|. a .", "b . .|. a .", ". . .|b a .", ". . .|. a b")]   // the other makes way
    [InlineData("a . r|. . .", "0,1 2,1", ". a r|. . .", ". . r|. . a")]                                             // beside what cannot make way
    [InlineData("a r .|. . .", "0,1 1,1", "a r .|. . .")]                                                            // unless home is as near
    [InlineData("a . #", "0,0 2,0", ". a #")]                                                                       // home is the last place it moved into
    [InlineData("a . - .", "0,0 2,0", ". a - .")]
    [InlineData("a . .", "0,0 2,3", ". . a", ". a .", "a . .")]                                                     // beyond the land
    [InlineData("r . .", "0,0 2,0", "r . .")]
    [InlineData("A A . .|A A . .", "0,0 2,0", ". . A A|. . A A")]
    [InlineData("A A . .|A A . b", "1,1 3,1", ". b A A|. . A A", ". . A A|. b A A")]                                // held by its upper right cell
    [InlineData("a . H H|. . H H", "0,1 2,1", ". a H H|. . H H")]
    [InlineData("H H a .|H H . .", "0,1 1,1", "a H H .|. H H .", ". H H a|. H H .", ". H H .|a H H .", ". H H .|. H H a")]   // a home by one cell
    public void Things_go_where_the_finger_drops_them(string before, string drag, params string[] after) => Fresh.Start(before, drag, after, static (before, drag, after) =>
    {
        var board = new PlayedBoard(before.Replace('|', '\n'));
        var way = drag.Split(' ').Select(static cell => cell.Split(',')).Select(static cell => new Vector2(int.Parse(cell[0]), int.Parse(cell[1]))).ToArray();
        board.Drag(way[0], way[1]);
        Assert.Contains(board.ToString().Replace('\n', '|'), after);
        BoardChecker.Check(board.Board);
        foreach (var cell in board.Board.AllCells)
            if (cell.m_occupant is { } thing)
            {
                Assert.Equal(MatchStateID.Idle, thing.MatchState);
                Assert.True(thing.Selected != !thing.IsOn, "it sleeps unless the player holds it");
                Assert.Equal(thing.m_metaCell!.Center, thing.Position2D);
                Assert.Equal(thing.Y, thing.Z);
            }
    });

    /// <summary>Who only lays something down there keeps the view.</summary>
    [Fact]
    public void The_view_goes_with_a_hand_that_rests_at_the_edge() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a . .");
        board.Board.m_bounds = new(default, new(40, 30, 999));
        board.LetSave();
        board.Press(default);
        var edge = default(Vector2);
        while (Camera.Main!.ToScreen(new(Board.MapGridToWorld(edge.X + 0.5f, 0.5f), 0)).X > 40) edge.X -= 0.5f;
        board.Move(edge);
        var view = CameraManager.Instance.Position2D;
        board.Frames(15);
        Assert.Equal(view, CameraManager.Instance.Position2D);
        board.Frames(15);
        Assert.NotEqual(view, CameraManager.Instance.Position2D);
    });

    /// <summary>Nothing merges across a corner. Who nearly would says so.</summary>
    [Fact]
    public void What_is_only_touched_at_a_corner_leans_over() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(6, 4);
        var flowers = new[] { 0, 1, 4 }.Select(x => board.Place("Dreamflower_1", x, 1)).ToArray();
        flowers[2].Node.GetOrAdd<BoxOutline>().Size = new(4);
        board.Frames(5);
        var before = Places();
        board.Press(new(4, 1));
        board.Move(new(2, 2));
        bool[] leaned = new bool[2];
        for (int frame = 0; frame < 30; frame++)
        {
            board.Frames();
            leaned = [.. Places().Select((now, i) => leaned[i] || now != before[i])];
        }
        Assert.Equal([false, true], leaned);

        Vector3[] Places() => [.. flowers[..2].Select(static one => one.m_localPositionAnimTarget!.Position)];
    });

    /// <summary>Two flowers lie at 0,1 and 1,1. A third is taken at 4,1 and follows a finger whose place is counted in cells: 4.5,1.5 is the middle of that cell.</summary>
    [Theory]
    [InlineData("4.5,2.2 2.5,1.9", true)]               // taken by its head, which is over the next cell: what counts is under the finger
    [InlineData("4.5,1.5 2.5,2.5", false)]              // touches only by a corner
    [InlineData("4.5,1.5 2.4,2.2", true)]               // nearly beside them
    [InlineData("4.5,1.5 2.5,1.5 2.5,2.2", true)]       // trembles as it lets go
    [InlineData("4.5,1.5 2.5,1.5 2.5,2.5", false)]      // has thought better of it
    [InlineData("4.5,1.5 lost 2.5,1.5", false)]         // the window has gone meanwhile
    [InlineData("4.5,1.5 2.4,2.2 five", false)]         // there are two more: he gathers five, and wants this one beside the others
    [InlineData("4.5,1.5 2.5,1.5 2.5,2.2 five", false)]
    [InlineData("4.5,1.5 2.5,1.5 five", true)]          // or does not
    [InlineData("4.5,1.5 2.4,2.2 fifth", true)]         // the two lie with the others: this one is the fifth
    public void Nobody_has_to_hit_a_cell_exactly_to_merge(string way, bool merges) => Fresh.Start(way, merges, static (way, merges) =>
    {
        string[] steps = way.Replace(" five", "").Replace(" fifth", "").Split(' ');
        bool isFifth = way.EndsWith("fifth");
        int others = isFifth || way.EndsWith("five") ? 2 : 0;
        var board = MergeBoard.Of(6, 4);
        foreach (int x in new[] { 0, 1 }) board.Place("Dreamflower_1", x, 1);
        for (int x = 0; x < others; x++) board.Place("Dreamflower_1", isFifth ? x : 4 + x, isFifth ? 0 : 3);
        board.Place("Dreamflower_1", 4, 1).Node.GetOrAdd<BoxOutline>().Size = new(4);
        board.Frames(5);
        board.Press(Point(steps[0]));
        foreach (string step in steps[1..])
            if (step != "lost") board.Move(Point(step));
        board.Frames(10);
        if (steps.Contains("lost")) board.LoseFocus();
        board.Release(Point(steps[^1]));
        board.Frames(150);
        Assert.Equal(isFifth ? (0, 2) : merges ? (others, 1) : (3 + others, 0), (MergeBoard.Count("Dreamflower_1"), MergeBoard.Count("Dreamflower_2")));

        static Vector2 Point(string step) => step.Split(',') is var at
            ? new Vector2(
                float.Parse(at[0], System.Globalization.CultureInfo.InvariantCulture),
                float.Parse(at[1], System.Globalization.CultureInfo.InvariantCulture)) - new Vector2(0.5f)
            : default;
    });

    /// <summary>
    /// Pictures stand up from their cells. Two flowers lie where the row says, a third is dropped at a point counted in cells: so far it is over the picture of the one at 2,1.
    /// </summary>
    [Theory]
    [InlineData("1,1 2,1", 1.2f, 0.29f, 0.7f, "merges")]       // on its middle, which is over the cell behind
    [InlineData("1,0 2,1", 1.2f, 0.29f, 0.7f, "merges")]       // the other one touches it at a corner: there is room beside both
    [InlineData("0,0 2,1", 1.2f, 0.29f, 0.7f, "2,2")]          // nothing comes of it
    [InlineData("1,0 2,1", 1.2f, -0.2f, 0.9f, "2,2")]          // beside the picture
    [InlineData("1,1 2,1", 3, 1.3f, 2.2f, "merges")]           // on a tree
    [InlineData("1,1 2,1", 3, 1, 2, "3,3")]                    // the middle of a cell behind it is that cell
    public void What_is_seen_under_the_finger_is_meant(string flowers, float height, float x, float y, string comes) => Fresh.Start(flowers, height, x, y, comes, static (flowers, height, x, y, comes) =>
    {
        var board = MergeBoard.Of(7, 5);
        foreach (string at in flowers.Split(' ')) Picture(board.Place("Dreamflower_1", at[0] - '0', at[2] - '0'));
        var third = Picture(board.Place("Dreamflower_1", 6, 0));
        board.Frames(5);
        board.Drag(new(6, 0), new(2 + x, 1 + y), framesAfter: 150);
        Assert.Equal(comes, MergeBoard.Count("Dreamflower_2") == 1 ? "merges" : $"{third.m_metaCell!.Anchor.m_xIndex},{third.m_metaCell.Anchor.m_yIndex}");

        DrawnObject Picture(DrawnObject flower)
        {
            var outline = flower.Node.GetOrAdd<BoxOutline>();
            (outline.Size, outline.Offset) = (new(height == 3 ? 2 : 0.8f, height), new(0, height / 2 - 0.1f));
            return flower;
        }
    });

    /// <summary>Over a crowded board of high pictures, wherever it is let go.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void What_the_number_says_is_what_merges(int seed) => Fresh.Start(seed, static seed =>
    {
        var chance = new Random(seed);
        var board = MergeBoard.Of(6, 5);
        for (int move = 0; move < 40; move++)
        {
            while (MergeBoard.Count("Dreamflower_1") < 9) Put("Dreamflower_1");
            while (MergeBoard.Count("Dreamflower_2") < 4) Put("Dreamflower_2");
            board.Frames(5);
            var things = DrawnObject.GetAllDrawnObjects().Where(static one => one.m_metaCell != null && one.GetPrefabName is "Dreamflower_1" or "Dreamflower_2").ToArray();
            var thing = things[chance.Next(things.Length)];
            var from = thing.m_metaCell!.Anchor;
            Vector2 to = new(chance.NextSingle() * 5.6f - 0.3f, chance.NextSingle() * 4.6f - 0.3f);
            board.Press(new(from.m_xIndex, from.m_yIndex));
            board.Move(to);
            board.Frames(20);
            int said = DrawnObject.GetAllDrawnObjects().Sum(static one => one.m_root.Alive()?.Below<WorldUI_MergeTipNum>().Alive()?.label.Text is { } text ? int.Parse(text) : 0);
            var merges = new List<(long Frame, int Depth)>();
            void Count(DrawnObject one) => merges.Add((Nimbrook.Engine.Time.Frame, one.ChainReactionDepth));
            DrawnObject.OnMergeStart += Count;
            board.Release(to);
            board.Frames(30);
            DrawnObject.OnMergeStart -= Count;
            int merged = merges.GroupBy(static one => one.Frame).Where(static one => one.All(static one => one.Depth == 0)).Sum(static one => one.Count());     // without what merges on
            Assert.True(said == merged, $"{move}: {thing.GetPrefabName} {from} to {to}: said {said}, merged {merged}\n{board}");
            board.Frames(150);
        }

        void Put(string kind)
        {
            var free = board.Board.EmptyLivingCells[chance.Next(board.Board.EmptyLivingCells.Count)];
            var outline = board.Place(kind, free.m_xIndex, free.m_yIndex).Node.GetOrAdd<BoxOutline>();
            (outline.Size, outline.Offset) = (new(0.9f, 1.6f), new(0, 0.7f));
        }
    });

    /// <summary>Picked up in the frame in which the finger has moved; then it glides, however wildly the finger jumps.</summary>
    [Fact]
    public void A_dragged_thing_follows_at_once_and_softly() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a . . . . .\n. . . . . .");
        var thing = board.At(0, 1);
        board.Press(new(0, 1));
        Assert.True(thing.Selected);

        board.Move(new(5, 0));
        Assert.Same(thing, board.At(5, 0));
        float left = Vector2.Distance(thing.Position2D, thing.m_metaCell!.Center);
        for (int frame = 0; left > 0; frame++)
        {
            board.Frames();
            float now = Vector2.Distance(thing.Position2D, thing.m_metaCell.Center);
            Assert.InRange(now, left < 0.1f ? 0 : left * 0.7f, left * 0.8f);
            Assert.True(frame < 30);
            left = now;
        }
        Assert.Equal(MatchStateID.PostSwoopStillSelected, thing.MatchState);
    });

    /// <summary>Let go long before it has arrived.</summary>
    [Fact]
    public void A_flick_counts_where_the_finger_was() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a . . . r");
        board.Press(new(0, 0));
        board.Move(new(4, 0));
        board.Release(new(4, 0));
        board.Frames(90);
        Assert.Equal(". . . a r", board.ToString());
    });

    [Fact]
    public void Without_a_move_to_another_cell_a_drag_needs_no_memory() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a . .\n. . .");
        board.Press(new(0, 1));
        board.Move(new(1, 0));
        board.Frames(60);
        var thing = board.At(1, 0);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) thing.FollowFinger(thing.Position2D + new Vector2(i * 0.001f, 0));
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    });

    /// <summary>One is selected, another is tapped. Without room the larger one stays, and with it the other.</summary>
    [Theory]
    [InlineData("a . b .|. . . .", "0,1 2,1", "b . a .|. . . .")]
    [InlineData("A A . b|A A . .", "0,0 3,1", "A A . b|A A . .")]
    [InlineData("A A b .|A A . .", "2,1 0,0", ". . A A|b . A A")]
    public void Two_taps_can_let_things_change_places(string before, string taps, params string[] after) => Fresh.Start(before, taps, after, static (before, taps, after) =>
    {
        (MasterObjectMover.AllowTapTapToSwapObjects, MasterObjectMover.MouseDownOnNewObjectAlwaysSelectsNewObject) = (true, false);
        var board = new PlayedBoard(before.Replace('|', '\n'));
        foreach (string[] cell in taps.Split(' ').Select(static cell => cell.Split(','))) board.Tap(int.Parse(cell[0]), int.Parse(cell[1]));
        Assert.Contains(board.ToString().Replace('\n', '|'), after);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Whoever waits hears of it once, and the thing ends there; on the way it can't be held.</summary>
    [Fact]
    public void A_thing_flies_to_a_place_of_the_world_and_is_gone() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a . . . .");
        var thing = board.At(0, 0);
        int told = 0;
        thing.TryFlyToUIAtWorldLocation(board.Board.GetCell(4, 0)!.Node, () => told++);
        board.Frames(5);
        Assert.Equal((0, false), (told, thing.IsInASelectableState()));

        board.Frames(10);
        Assert.Equal((1, true, ". . . . ."), (told, thing.IsDestroyed, board.ToString()));
    });
}
