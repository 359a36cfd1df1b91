/*
 * Checks the node tree: places relative to a parent, searching by name and type, copying a branch,
 * and walking children while they are destroyed. Each test builds a small tree of its own and asks
 * the nodes directly, without running a frame. Pointer is a component with references, a list, a
 * delegate and a number, which shows how a search finds it and how a copy treats each kind of
 * field.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class NodeTests
{
    [Fact]
    public void Places_follow_the_parent_and_survive_a_move_to_another() => Fresh.Start(static () =>
    {
        var island = new Node("island") { Position = new(10, 0, 0), Turn = 90, Scale = new(2, 2, 0) };
        var tree = new Node("tree", island) { Position = new(1, 0, -3) };
        // (1, 0) scaled by 2 is (2, 0), turned by 90 degrees (0, 2), and moved by the island (10,
        // 2). Z stays -3 although the island's Z scale is 0.
        Near(new(10, 2, -3), tree.WorldPosition);
        // Moving the parent has to change the child's version too, though the child's own position
        // stays the same.
        int version = tree.PlaceVersion;
        island.Position = new(0, 0, 0);
        Assert.NotEqual(version, tree.PlaceVersion);
        Near(new(0, 2, -3), tree.WorldPosition);
        Near(new(1, 0, -3), island.FromWorld(tree.WorldPosition));

        var boat = new Node("boat") { Position = new(5, 5, 0), Scale = new(4, 4, 1) };
        // Attach keeps the place in the world by default, so the local scale is worked out anew: 2
        // in the world over the boat's 4 gives 0.5.
        tree.Attach(boat);
        Near(new(0, 2, -3), tree.WorldPosition);
        Near(new(0.5f, 0.5f, 0), tree.Scale);
        Assert.Equal(90, tree.Turn, 3);
        tree.Attach(island, keepWorld: false);
        Near(new(0.5f, 0.5f, 0), tree.Scale);
        // The tree is below the island again, so this would close a ring.
        Assert.Throws<ArgumentException>(() => island.Attach(tree));

        static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-4, $"{expected} {actual}");
    });

    [Fact]
    public void Finds_what_is_shown_first_and_by_path() => Fresh.Start(static () =>
    {
        // Made first and with the same names, so a search that took the first match would return
        // the hidden branch.
        var hidden = new Node("panel") { IsOn = false };
        new Node("button", hidden).Add<Pointer>();
        var panel = new Node("panel");
        var button = new Node("button", panel);
        var pointer = button.Add<Pointer>();
        Assert.True(Node.Named("panel/button") == button && Node.Named("button") == button && Node.Named("panel/other") == null);
        Assert.True(Node.First<Pointer>() == pointer && panel.Below<Pointer>() == pointer && button.Above<Pointer>() == pointer);
        Assert.True(hidden.Below<Pointer>() == null && hidden.Below<Pointer>(hidden: true) != null && hidden.Child("button"));
    });

    [Fact]
    public void A_copy_points_into_itself_and_has_no_handlers() => Fresh.Start(static () =>
    {
        var panel = new Node("panel");
        var outside = new Node("outside");
        var button = new Node("button", panel) { Position = new(1, 2, 3), IsOn = false };
        var pointer = panel.Add<Pointer>();
        (pointer.Inside, pointer.Outside, pointer.All, pointer.Handler, pointer.Number) = (button, outside, [button, outside], static () => { }, 7);
        panel.Add<BoxOutline>().Size = new(3);

        // References into the copied branch are turned to the copy's own nodes, also inside the
        // list; those to nodes outside it stay as they are, and the handler is dropped.
        var copy = panel.Copy(outside);
        var own = copy.Get<Pointer>()!;
        Assert.True(own.Inside == copy.Child("button") && own.Inside != button && !own.Inside!.IsOn && own.Inside.Position == button.Position);
        Assert.True(own.Outside == outside && own.All[0] == own.Inside && own.All[1] == outside && own.Handler == null && own.Number == 7);
        Assert.Equal(new(3), copy.Get<BoxOutline>()!.Size);
        Assert.True(own.NumberWhenCreated == 7 && copy.Parent == outside);
    });

    [Fact]
    public void Children_may_be_destroyed_while_they_are_walked() => Fresh.Start(static () =>
    {
        var parent = new Node();
        for (int i = 0; i < 5; i++) new Node($"{i}", parent);
        int seen = 0;
        foreach (var child in parent.Children)
        {
            seen++;
            if (child.Name != "3") child.DestroyNow();
        }
        // All five are visited although four vanish on the way; "3" is left.
        Assert.Equal((5, 1), (seen, parent.Children.Count));
    });

    sealed class Pointer : Component
    {
        public Node? Inside, Outside;
        public List<Node> All = [];
        public Action? Handler;
        public int Number, NumberWhenCreated;

        /// <summary>
        /// In the copy this records 7, which shows that fields are filled before OnCreated runs.
        /// </summary>
        protected override void OnCreated() => NumberWhenCreated = Number;
    }
}
