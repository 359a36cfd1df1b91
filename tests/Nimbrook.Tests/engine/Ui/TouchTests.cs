/*
 * Checks which widget gets a finger, and that a Button returns to its size after a press. The
 * first test builds a small scene, plays one gesture on it and compares a log that the callbacks
 * write. The others send down and up themselves, or let frames pass between touches, to look at a
 * button's scale on the way. Tests wait by running frames, 60 to the second.
 */
using System.Globalization;
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TouchTests
{
    /// <summary>A window over a mask, a bar raised above both, and a list of which one and a half items are seen.</summary>
    [Theory]
    [InlineData("tap 0,200", "ok")]
    [InlineData("tap 0,300", "")]                              // the window's own plate keeps it from the mask
    [InlineData("tap -900,-500", "mask")]                      // nearly invisible, and still the topmost
    [InlineData("tap -800,500", "coins")]                      // behind the mask in the tree, but raised
    [InlineData("tap 0,-20", "item 1")]
    [InlineData("tap 0,-140", "item 2")]
    [InlineData("tap 0,-200", "")]                             // there the second item is cut off
    [InlineData("drag 0,200 4,203", "ok")]                     // fingers tremble
    [InlineData("drag 0,200 0,400", "")]                       // left the button
    [InlineData("drag 0,200 0,400 0,200", "ok")]               // and came back
    [InlineData("drag 0,-140 0,-80 0,-40", "scrolled")]        // a drag in a list belongs to the list
    [InlineData("drag 300,-20 300,60", "dragged 80")]
    public void The_topmost_has_the_finger_until_it_leaves(string gesture, string expected) => Fresh.Start(gesture, expected, static (gesture, expected) =>
    {
        var screen = new TestScreen();
        var log = new List<string>();
        // Makes a widget that can be touched and logs its name when tapped. The caller may replace
        // Tapped or add Dragged to what it gets back.
        Touchable Widget<T>(string name, Node? parent, float x, float y, float width, float height) where T : Widget, new()
        {
            var touch = screen.Add<T>(name, parent, x, y, width, height).Node.On();
            touch.Tapped = node => log.Add(node.Name);
            return touch;
        }

        var hud = screen.Add<Panel>("hud", null, 0, 0, 0, 0);
        var bar = screen.Add<Panel>("bar", hud.Node, -800, 500, 0, 0);
        // The popup is added after the hud and would cover it. The depth lifts the bar, and the
        // coins in it, above the mask.
        bar.Depth = 34;
        Widget<Image>("coins", bar.Node, 0, 0, 200, 60);

        var popup = screen.Add<Panel>("popup", null, 0, 0, 0, 0).Node;
        // Larger than the screen of 1920 by 1080, so the mask gets what nothing above it takes.
        Widget<Image>("mask", popup, 0, 0, 3000, 2000).Node.Get<Image>()!.Alpha = 0.001f;
        // It can still be touched but has nothing to call, so a tap on it ends here and leaves the
        // log empty.
        Widget<Image>("window", popup, 0, 0, 800, 800).Tapped = null;
        Widget<Image>("ok", popup, 0, 200, 200, 80).Node.Add<Button>();
        // It still logs taps too, so "dragged 80" alone also shows that a drag does not end as a
        // tap: from -20 to 60 is 80.
        Widget<Image>("thing", popup, 300, -20, 100, 100).Dragged = (_, by) => log.Add($"dragged {by.Y:0}");

        var list = screen.Add<Panel>("list", popup, 0, -100, 300, 160);
        list.Node.Add<ScrollView>();
        // The list reaches from -180 to -20 on the screen. Item 1 is centred at -60 and item 2 at
        // -160, so item 2 would go down to -210 but is cut at -180. A tap at -200 falls on the
        // window behind.
        for (int i = 1; i < 6; i++) Widget<Image>($"item {i}", list.Node, 0, 140 - i * 100, 300, 100);
        screen.Frames(2);

        float before = list.Node.Position.Y;
        // Leaves out the first word, so "tap" and "drag" differ just in the number of points.
        var way = gesture.Split(' ')[1..].Select(point => point.Split(',')).Select(p => new Vector2(float.Parse(p[0], CultureInfo.InvariantCulture), float.Parse(p[1], CultureInfo.InvariantCulture)));
        screen.Touch(way.ToArray());
        // The drag in the list goes up by 100, from -140 to -40. More than 50 counts as scrolled,
        // and no item may log a tap beside it.
        if (list.Node.Position.Y > before + 50) log.Add("scrolled");
        Assert.Equal(expected, string.Join(", ", log));
        // After the finger is up nothing may still be held, whichever widget had it.
        Assert.Null(Ui.Pressed());
    });

    [Fact]
    public void A_button_comes_back_to_its_size() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var button = screen.Add<Image>("button", null, 0, 0, 200, 80).Node;
        button.Scale = new(-0.6f, 0.6f, 1);                     // mirrored, as the arrow to the left is
        int taps = 0, doubles = 0;
        button.Add<Button>().Tapped = () => taps++;
        button.On().TappedTwice = _ => doubles++;
        for (int i = 0; i < 4; i++)
        {
            screen.Send(InputKind.TouchDown, Vector2.Zero);
            Assert.InRange(button.Scale.Y, 0.5f, 0.59f);        // in the very frame of the touch
            screen.Send(InputKind.TouchUp, Vector2.Zero);
        }
        screen.Frames(60);
        // Four quick taps are two pairs: the third starts a new pair and does not count as a
        // double with the second.
        Assert.Equal((4, 2), (taps, doubles));
        // The sign of X must survive the shrinking and the way back, or the button would turn
        // around.
        Assert.Equal(new(-0.6f, 0.6f, 1), button.Scale);
    });

    [Fact]
    public void A_button_that_is_switched_off_under_the_finger_comes_back_too() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var button = screen.Add<Image>("button", null, 0, 0, 200, 80).Node.Add<Button>();
        screen.Send(InputKind.TouchDown, Vector2.Zero);
        // Switched off between down and up, while it is shrunk. The release now meets a disabled
        // button, and the scale must still get back to one.
        button.IsEnabled = false;
        screen.Send(InputKind.TouchUp, Vector2.Zero);
        screen.Frames(60);
        Assert.Equal(Vector3.One, button.Node.Scale);
    });

    /// <summary>In its first frame it has no size at all.</summary>
    [Fact]
    public void What_grows_out_of_nothing_takes_no_touch_of_others_and_reaches_its_size() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var log = new List<string>();
        screen.Add<Image>("land", null, 0, 0, 1900, 1000).Node.On().Tapped = node => log.Add(node.Name);
        var button = screen.Add<Image>("button", null, 300, 0, 100, 100).Node;
        button.Add<Button>().Tapped = () => log.Add("button");
        button.Scale = default;
        // Takes 18 frames. The touch on the land uses two and the pause eight, so the button is
        // tapped while it is still growing.
        Tween.Scale(button, Vector3.One, 0.3f);
        screen.Touch(new Vector2(-500, 0));
        screen.Frames(8);
        screen.Touch(new Vector2(300, 0));
        screen.Frames(60);
        // The press and the growth both work on the scale, so the end has to be exactly one, not a
        // size caught halfway.
        Assert.Equal(("land button", Vector3.One), (string.Join(' ', log), button.Scale));
    });
}
