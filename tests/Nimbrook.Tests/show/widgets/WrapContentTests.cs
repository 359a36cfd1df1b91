/*
 * Checks which indices VexaCustom_UIWrapContent gives to its items, where it puts them and what it
 * does on a refresh. The row of the theory serves twice: it is the expected order of indices, and
 * a minus sign in it makes the list vertical.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WrapContentTests
{
    /// <summary>Lists of the game count downwards, and keep their sizes when others are refused.</summary>
    [Theory]
    [InlineData("0 -1 -2 -3")]
    [InlineData("0 1 2 3")]
    public void Counts_along_the_axes(string indices) => Fresh.Start(indices, static expected =>
    {
        bool isHorizontal = !expected.Contains('-');
        var screen = new TestScreen();
        var view = screen.Add<Panel>("list", null, 0, 0, 400, 400).Node.Add<ScrollView>();
        (view.Horizontal, view.Vertical) = (isHorizontal, !isHorizontal);
        var node = new Node("lines", view.Node);
        // Five lines for four indices: the last one gets none and answers -999999 below.
        for (int i = 0; i < 5; i++) screen.Add<Image>($"line {i}", node, 0, 0, 80, 80);
        var list = node.Add<VexaCustom_UIWrapContent>();
        var filled = new List<int>();
        list.onInitializeItem = (_, _, index) => filled.Add(index);
        if (isHorizontal) list.InitWrapContent(0, 3);
        else list.InitWrapContent(-3, 0);
        list.SetItemSize([60, 80, 100, 60]);
        // One size for four items is refused, so the four sizes set before must stay.
        list.SetItemSize([3]);
        screen.Frames(2);

        Assert.Equal(expected, string.Join(' ', filled));
        // One coordinate is 0 on either axis, so the sum is the distance from the start: half of
        // 60 plus half of 80 is 70.
        Assert.Equal(70, MathF.Abs(node.Children[1].Position.X + node.Children[1].Position.Y));
        Assert.Equal(filled[2], list.GetItemRealIndex(node.Children[2]));
        Assert.Equal(-999999, list.GetItemRealIndex(node.Children[4]));

        list.RefreshAllItem();
        screen.Frames();
        Assert.Equal($"{expected} {expected}", string.Join(' ', filled));
    });
}
