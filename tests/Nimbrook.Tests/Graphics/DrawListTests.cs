using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DrawListTests
{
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

    static Sprite Named(string name, Node? parent = null) => new Node(name, parent).Add<Sprite>();

    static void Shows(string expected)
    {
        DrawList.Arrange();
        Assert.Equal(expected, string.Join(' ', DrawList.Order.ToArray().Select(drawing => drawing.Node.Name)));
    }
}
