using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WrapListTests
{
    /// <summary>Five nodes show a list of which three lines are seen.</summary>
    [Theory]
    [InlineData("-9 to 0", 0, "0 -1 -2")]
    [InlineData("-9 to 0", 350, "-3 -4 -5 -6")]             // a line at each edge is cut
    [InlineData("-9 to 0", 2000, "-7 -8 -9")]               // no further than the last
    [InlineData("0 to 0", 2000, "-20 -21 -22")]             // endless
    public void Nodes_come_back_with_new_lines(string range, float way, string expected) => Fresh.Start($"{range} {way} {expected}", static row =>
    {
        var words = row.Split(' ', 5);
        var screen = new TestScreen();
        var panel = screen.Add<Panel>("list", null, 0, 0, 200, 300);
        panel.Node.Add<ScrollView>();
        var list = new Node("lines", panel.Node) { Position = new(0, 100, 0), IsOn = false };
        var wrap = list.Add<WrapList>();
        (wrap.First, wrap.Last) = (int.Parse(words[0]), int.Parse(words[2]));
        var shown = new Dictionary<Node, int>();
        wrap.Fill = (node, _, index) => shown[node] = index;
        for (int i = 0; i < 5; i++) screen.Add<Image>($"line {i}", list, 0, -i, 200, 100);
        list.IsOn = true;
        screen.Frames(2);

        float done = 0, all = float.Parse(words[3]);
        screen.Send(InputKind.TouchDown, new(0, -100));
        for (; done < all; done += 25) screen.Send(InputKind.TouchMove, new(0, -100 + done + 25));
        for (int i = 0; i < 30; i++) screen.Send(InputKind.TouchMove, new(0, -100 + done + i % 2 * 0.01f));
        screen.Send(InputKind.TouchUp, new(0, -100 + done));
        screen.Frames(240);

        var seen = shown.Where(s => s.Key.IsOn && MathF.Abs(s.Key.WorldPosition.Y) < 199).OrderByDescending(s => s.Value).Select(s => s.Value);
        Assert.Equal(words[4], string.Join(' ', seen));
    });
}
