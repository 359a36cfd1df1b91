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
            if (round % 7 == 0 && drawings.Count > 3)
            {
                drawings[3].Node.DestroyNow();
                drawings.RemoveAt(3);
            }

            DrawList.Arrange();
            Assert.Equal(drawings.OrderBy(drawing => drawing.Key, Comparer<DrawKey>.Create((a, b) => a.CompareTo(b))), DrawList.Order.ToArray());
            Assert.Equal(drawings.Count, DrawList.Order.ToArray().Where((drawing, index) => drawing.Index == index).Count());
        }
    });

    static Sprite Named(string name, Node? parent = null) => new Node(name, parent).Add<Sprite>();

    static void Shows(string expected)
    {
        DrawList.Arrange();
        Assert.Equal(expected, string.Join(' ', DrawList.Order.ToArray().Select(drawing => drawing.Node.Name)));
    }
}
