/*
 * Checks the numbers by which panels order their drawings, and the alpha and clip area they hand
 * down. The first test builds a fixed interface and spells out the expected order. The second
 * makes random changes to a tree, and compares the state reached step by step with the one reached
 * after the whole root was hidden and shown again. Both run frames before reading, since Queue,
 * PanelQueue, GroupAlpha and ClipArea are read after the panels have been worked through.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PanelOrderTests
{
    [Fact]
    public void Panels_number_what_is_in_them() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var hud = screen.Add<Panel>("hud", null, 0, 0, 0, 0);
        screen.Add<Image>("map", hud.Node, 0, 0, 9, 9);
        var bar = screen.Add<Panel>("bar", hud.Node, 0, 0, 0, 0);
        screen.Add<Image>("coins", bar.Node, 0, 0, 9, 9);

        var popup = screen.Add<Panel>("popup", null, 0, 0, 0, 0);
        popup.Node.Add<Image>();                            // a picture of its own lies behind all others
        screen.Add<Image>("ribbon", popup.Node, 0, 0, 9, 9).Depth = 2;
        screen.Add<Image>("plate", popup.Node, 0, 0, 9, 9);
        var list = screen.Add<Panel>("list", popup.Node, 0, 0, 0, 0);
        screen.Add<Image>("item", list.Node, 0, 0, 9, 9);
        screen.Add<Image>("close", popup.Node, 0, 0, 9, 9);
        // Within a panel the order follows the tree, and a nested panel's content takes its place
        // there: item lies between plate and close. Depth goes before that, so ribbon comes last
        // although it was added before plate.
        Assert.Equal("map coins popup plate item close ribbon", Order());

        bar.Depth = 34;                                     // raised above a popup
        // The depth carries bar's content with it; map belongs to hud and stays at the bottom.
        Assert.Equal("map popup plate item close ribbon coins", Order());

        popup.Alpha = 0.5f;
        list.Alpha = 0.5f;
        screen.Frames();
        // Alphas of nested panels multiply: 0.5 * 0.5 = 0.25.
        Assert.Equal(0.25f, list.Node.Child("item")!.Get<Image>()!.GroupAlpha);

        // A sprite is no widget, but below a panel it takes on that panel's alpha, queue and clip
        // area.
        var spark = new Node("spark", list.Node).Add<Sprite>();
        screen.Frames();
        Assert.Equal((0.25f, true), (spark.GroupAlpha, spark.PanelQueue > list.Queue));
        list.Clip = new(default, new(6));
        screen.Frames();
        // The area is 6 wide around 0, so it ends at 3.
        Assert.Equal(3, spark.ClipArea!.Max.X);
        spark.Node.Attach(null);                            // free again
        screen.Frames();
        Assert.Equal((1, -1, null), (spark.GroupAlpha, spark.PanelQueue, spark.ClipArea));

        string Order()
        {
            screen.Frames();
            var widgets = new List<Image>();
            screen.Root.AllBelow(widgets);
            // No two images may share the same four queue numbers.
            Assert.Equal(widgets.Count, widgets.Select(w => w.Queue / 4).Distinct().Count());
            return string.Join(' ', widgets.Select(w => (w.Queue, w.Node.Name)).Order().Select(w => w.Item2));
        }
    });

    /// <summary>Only what has changed is looked through again. It has to come out as if everything were new.</summary>
    [Fact]
    public void Any_change_leaves_the_order_of_a_new_interface() => Fresh.Start(static () =>
    {
        // A fixed seed repeats the same changes in each run, so a step that fails can be reached
        // again.
        var random = new Random(1);
        var screen = new TestScreen();
        var nodes = new List<Node> { screen.Root };
        for (int step = 0; step < 1500; step++)
        {
            var node = nodes[random.Next(nodes.Count)];
            var other = nodes[random.Next(nodes.Count)];
            switch (random.Next(12))
            {
                case < 3 when nodes.Count < 60:
                    nodes.Add(new($"{step}", node));
                    // Kind 3 adds nothing, so plain nodes also come to lie between panels and
                    // their drawings.
                    Add(nodes[^1], random.Next(4));
                    break;
                case 3 when node.Get<Widget>() is { } widget: widget.Alpha = random.Next(1, 4) / 4f; break;
                case 4 when node.Get<Widget>() is { } widget: widget.Depth = random.Next(3); break;
                case 5 when node != screen.Root: node.IsOn = !node.IsOn; break;
                // Attaching a node to itself or to something below it would close a ring.
                case 6 when node != screen.Root && !IsBelow(other, node): node.Attach(other); break;
                case 7 when node != screen.Root: node.Index = random.Next(3); break;
                case 8 when node.Get<Panel>() is { } panel: panel.Clip = panel.Clip == null ? new(default, new(random.Next(1, 9))) : null; break;
                case 9 when node.Get<Drawing>() is { } drawing: drawing.IsOn = !drawing.IsOn; break;
                case 10 when node != screen.Root && random.Next(4) == 0:
                    node.DestroyNow();
                    // The whole branch went with the node, so the list drops whatever is
                    // destroyed, not just that one.
                    nodes.RemoveAll(static one => one.IsDestroyed);
                    break;
                case 11 when node.Get<Panel>() is { } panel: panel.Order = random.Next(3); break;
            }
            // Skips the check about half the time, so that several changes pile up before one
            // frame.
            if (random.Next(2) == 0) continue;

            screen.Frames();
            string now = Look();
            // Hiding the root for a frame and showing it again makes everything be ordered anew;
            // the result must equal what was noted before.
            screen.Root.IsOn = false;
            screen.Frames();
            screen.Root.IsOn = true;
            screen.Frames();
            Assert.Equal((step, Look()), (step, now));
        }

        static void Add(Node node, int kind)
        {
            if (kind == 0) node.Add<Panel>();
            if (kind == 1) node.Add<Image>();
            if (kind == 2) node.Add<Sprite>();
        }

        static bool IsBelow(Node node, Node above) => node == above || node.Parent is { } parent && IsBelow(parent, above);

        string Look()
        {
            var drawings = new List<Drawing>();
            screen.Root.AllBelow(drawings);
            drawings.RemoveAll(static drawing => !drawing.IsOn);
            // Ranks are compared, not raw numbers, which may differ between the two ways. They
            // count from the end: with queues -1, 8 and 20, 8 becomes -2 and 20 becomes -1,
            // whether or not the -1 of a free drawing is in the list.
            var places = drawings.Select(static drawing => drawing.PanelQueue).Distinct().Order().ToList();
            return string.Join(' ', drawings.Select(drawing => FormattableString.Invariant(
                $"{drawing.Node.Name}:{(drawing.PanelQueue < 0 ? -1 : places.IndexOf(drawing.PanelQueue) - places.Count)},{drawing.GroupAlpha:0.###},{drawing.ClipArea?.Max.X:0.#},{drawing.Order}")));
        }
    });
}
