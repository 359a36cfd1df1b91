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
        var sparks = new Sparks();
        popup.AddGuest(sparks);
        Assert.Equal("map coins popup plate item close ribbon sparks", Order());

        bar.Depth = 34;                                     // raised above a popup
        Assert.Equal("map popup plate item close ribbon sparks coins", Order());

        popup.Alpha = 0.5f;
        list.Alpha = 0.5f;
        screen.Frames();
        Assert.Equal(0.25f, list.Node.Child("item")!.Get<Image>()!.GroupAlpha);

        var spark = new Node("spark", list.Node).Add<Sprite>();
        screen.Frames();
        Assert.Equal((0.25f, true), (spark.GroupAlpha, spark.PanelQueue > list.Queue));
        spark.Node.Attach(null);                            // free again
        screen.Frames();
        Assert.Equal((1, -1), (spark.GroupAlpha, spark.PanelQueue));

        string Order()
        {
            screen.Frames();
            var widgets = new List<Image>();
            screen.Root.AllBelow(widgets);
            Assert.Equal(widgets.Count, widgets.Select(w => w.Queue / 4).Distinct().Count());
            return string.Join(' ', widgets.Select(w => (w.Queue, w.Node.Name)).Append((sparks.First, "sparks")).Order().Select(w => w.Item2));
        }
    });

    sealed class Sparks : IPanelGuest
    {
        public int First;
        public int QueuesNeeded => 3;
        public bool TakeQueues(int first) { First = first; return true; }
    }
}
