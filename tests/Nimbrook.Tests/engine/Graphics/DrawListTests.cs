/*
 * Checks that the painting order stays right while nodes move, change, come and go. One test makes
 * chosen changes and compares names; the other two make random ones from fixed seeds, so a failure
 * can be repeated, and compare the kept order with a full sort by Key. DrawList is static, so the
 * tests read its state directly, and they call Arrange after the changes and before they look at
 * Order.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DrawListTests
{
    /// <summary>
    /// The steps show which rule wins: Order -1 puts c before b although b is further away, Queue
    /// 4000 puts a behind its own child, and the UI layer puts c behind even that.
    /// </summary>
    [Fact]
    public void Changes_move_a_drawing_to_its_new_place() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var a = Named("a");
        var b = Named("b");
        var c = Named("c");
        var child = Named("child", a.Node);
        Shows("a child b c");

        b.Node.Position = new(0, 0, 5);                // further away
        Shows("b a child c");
        c.Order = -1;
        Shows("c b a child");
        a.SharedMaterial = new() { Queue = 4000 };
        Shows("c b child a");
        c.Layer = Layer.UI;
        child.Node.IsOn = false;
        Shows("b a c");
        child.Node.IsOn = true;
        child.PanelQueue = 1;
        Shows("child b a c");
        b.Node.DestroyNow();
        Shows("child a c");
    });

    [Fact]
    public void The_order_holds_whatever_moves_comes_or_goes() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var chance = new Random(7);
        var drawings = new List<Sprite>();
        for (int round = 0; round < 300; round++)
        {
            for (int i = round == 0 ? 30 : chance.Next(3); i > 0; i--) drawings.Add(Named("new"));
            for (int i = chance.Next(25); i > 0; i--) drawings[chance.Next(drawings.Count)].Node.Position = new(0, 0, chance.Next(20));
            // Round 0 counts too. As one is taken only from more than three, at least three remain
            // and the random pick above never meets an empty list.
            if (round % 7 == 0 && drawings.Count > 3)
            {
                drawings[3].Node.DestroyNow();
                drawings.RemoveAt(3);
            }

            DrawList.Arrange();
            Assert.Equal(drawings.OrderBy(drawing => drawing.Key, Comparer<DrawKey>.Create((a, b) => a.CompareTo(b))), Order());
            // Order may hold empty places, so drawings are counted, not places: each must know
            // through Index where it stands.
            Assert.Equal(drawings.Count, DrawList.Order.ToArray().Where((drawing, index) => drawing is { } && drawing.Index == index).Count());
        }
    });

    /// <summary>Whatever happens in the tree, the kept order is that of a full sort.</summary>
    [Fact]
    public void The_order_is_that_of_the_tree() => Fresh.Start(static () =>
    {
        const int size = 400;
        App.Backend = new NullBackend();
        var chance = new Random(2);
        var nodes = new List<Node>();
        for (int round = 0; round < 400; round++)
        {
            // Every fiftieth round, the first included, makes 400 changes at once; the others make
            // 0 to 7.
            int changes = round % 50 == 0 ? size : chance.Next(8);
            for (int i = 0; i < changes; i++)
            {
                // Destroyed nodes count as false and have to leave before one is picked or the
                // size is compared.
                nodes.RemoveAll(static node => !node);
                if (nodes.Count < size && chance.Next(3) > 0) nodes.Add(Named("new", Any()).Node);
                else if (Any() is { } node) Change(node);
            }

            DrawList.Arrange();
            var walked = new List<Node>();
            foreach (var scene in Scene.AllWithLasting)
                foreach (var root in scene.Roots) Walk(root, walked);
            // Get cannot come back empty here, as Named gives each node a sprite. OrderBy is
            // stable, so equal keys would keep the order of the walk.
            Assert.Equal(walked.Where(static node => node.IsShown).Select(static node => node.Get<Sprite>()!).OrderBy(static drawing => drawing.Key, Comparer<DrawKey>.Create(static (a, b) => a.CompareTo(b))), Order());
            // Covers runs beside Order place by place, and an empty place has to cover nothing.
            Assert.All(DrawList.Covers.ToArray().Zip(DrawList.Order.ToArray()), static pair => Assert.Equal(pair.Second is { } drawing ? drawing.Cover : Cover.Nothing, pair.First));
        }

        // One draw in four gives null even when there are nodes, so new nodes also become roots.
        Node? Any() => nodes.Count > 0 && chance.Next(4) > 0 ? nodes[chance.Next(nodes.Count)].Alive() : null;

        void Change(Node node)
        {
            switch (chance.Next(6))
            {
                case 0: node.DestroyNow(); break;
                case 1: node.IsOn = !node.IsOn; break;
                case 2: node.Index = chance.Next(5); break;
                case 3: node.Position = new(0, 0, chance.Next(3)); break;
                case 4: node.Get<Sprite>()!.Order = chance.Next(2); break;
                default:
                    var parent = Any();
                    // Going up from the new parent finds out whether it is the node itself or lies
                    // below it; attaching then would close a circle, so nothing is changed.
                    for (var above = parent; above != null; above = above.Parent)
                        if (above == node) return;
                    node.Attach(parent);
                    break;
            }
        }

        static void Walk(Node node, List<Node> into)
        {
            into.Add(node);
            foreach (var child in node.Children) Walk(child, into);
        }
    });

    /// <summary>
    /// OfType drops the empty places, so only real drawings are compared.
    /// </summary>
    static IEnumerable<Drawing> Order() => DrawList.Order.ToArray().OfType<Drawing>();

    static Sprite Named(string name, Node? parent = null) => new Node(name, parent).Add<Sprite>();

    static void Shows(string expected)
    {
        DrawList.Arrange();
        Assert.Equal(expected, string.Join(' ', Order().Select(drawing => drawing.Node.Name)));
    }
}
