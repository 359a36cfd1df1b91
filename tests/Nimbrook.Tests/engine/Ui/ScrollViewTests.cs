using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ScrollViewTests
{
    /// <summary>Ten items of 100 behind a window of 300, and what the window shows when everything has come to rest.</summary>
    [Theory]
    [InlineData("pull down", "0 to 3")]                     // past the start, and back
    [InlineData("pull up", "1 to 4")]
    [InlineData("throw up", "7 to 10")]                     // past the end, and back
    [InlineData("offset", "3.5 to 6.5")]
    [InlineData("glide to 5", "3 to 6")]                    // in the middle
    [InlineData("glide to 1", "0 to 3")]                    // as far as there is something above it
    [InlineData("lose the item", "1 to 4")]                 // the finger has the list, not what it pressed
    [InlineData("few", "0 to 3")]                           // nothing to scroll
    [InlineData("few, centred", "-0.5 to 2.5")]
    public void Shows_whole_content(string deed, string expected) => Fresh.Start(deed, expected, static (deed, expected) =>
    {
        var screen = new TestScreen();
        var view = screen.Add<Widget>("list", null, 0, 0, 200, 300).Node.Add<ScrollView>();
        var list = view.Node.Get<Panel>()!;
        list.Anchor(null, 0.5f, 0.5f, 0.5f, 0.5f, new(-100, -150, 100, 150));
        var items = Enumerable.Range(0, deed.StartsWith("few") ? 2 : 10).Select(i => screen.Add<Image>($"item {i}", list.Node, 0, 100 - i * 100, 200, 100).Node).ToArray();
        int stops = 0;
        view.Stopped = () => stops++;
        screen.Frames(2);

        switch (deed)
        {
            case "pull down": screen.Touch(new(0, 0), new(0, -30), new(0, -60), new(0, -60)); break;
            case "pull up": screen.Touch([new(0, 0), new(0, 60), new(0, 100), .. Enumerable.Repeat(new Vector2(0, 100), 30)]); break;
            case "lose the item":
                screen.Send(InputKind.TouchDown, new(0, 0));
                screen.Send(InputKind.TouchMove, new(0, 50));
                items[1].Destroy();
                foreach (float y in Enumerable.Repeat(100f, 30)) screen.Send(InputKind.TouchMove, new(0, y));
                screen.Send(InputKind.TouchUp, new(0, 100));
                break;
            case "throw up": screen.Touch(new(0, -100), new(0, 0), new(0, 100), new(0, 200), new(0, 300)); break;
            case "offset": view.Offset = new(0, 0.5f); break;
            case "glide to 5": view.GlideTo(items[4], 0.2f); break;
            case "glide to 1": view.GlideTo(items[1], 0.2f); break;
            case "few, centred": (view.Centred, view.Offset) = (true, default); break;
            case "few": screen.Touch(new(0, 0), new(0, 60), new(0, 100)); break;
        }
        screen.Frames(240);
        screen.Resize(1600, 1200);

        float top = (items[0].WorldPosition.Y + 50 - 150) / 100;
        Assert.Equal(expected, FormattableString.Invariant($"{MathF.Round(top, 1) + 0f:0.#} to {MathF.Round(top + 3, 1):0.#}"));
        Assert.InRange(stops, 0, 1);
        Assert.Equal(0, list.WorldCorners[0].Y + 150, 2);        // the window itself has not moved
    });
}
