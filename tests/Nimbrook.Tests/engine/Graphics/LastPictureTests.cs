/*
 * Checks which places of the screen LastPicture has painted again after a change. Painted runs one
 * frame through Begin, DrawBlur and End, then names the places that Parts touches, or "all" when
 * Parts is null. The order of the calls to Painted matters, since each compares with what the
 * earlier ones left in the same LastPicture.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LastPictureTests
{
    [Fact]
    public void Only_what_looks_otherwise_is_painted_again() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        App.Backend = backend;
        var last = new LastPicture();
        var camera = new Node().Add<Camera>();
        camera.HalfHeight = 1;
        // The last two are 0.2 wide and only 0.05 apart, so they overlap and a change of their
        // order can be seen.
        Sprite left = Square(-1, 0), right = Square(1, 0), over = Square(1.05f, 0.05f);

        Assert.Equal("all", Painted());                              // nothing is kept yet
        Assert.Equal("left middle right", Painted());
        Assert.Equal("", Painted());

        left.Color = new(1, 0, 0);
        Assert.Equal("left", Painted());
        left.Node.Position += new Vector3(0.0001f, 0, 0);            // a twentieth of a pixel
        Assert.Equal("", Painted());
        // Together with the step before this makes 0.0021 units, at 540 pixels a unit about 1.1
        // pixels, which is enough to paint again.
        for (int i = 0; i < 20; i++) left.Node.Position += new Vector3(0.0001f, 0, 0);
        Assert.Equal("left", Painted());
        left.Node.Position = new(0, 0, 0);
        // Both the place it left and the place it came to need paint.
        Assert.Equal("left middle", Painted());
        left.Picture!.IsSoft = true;
        left.Node.Position = new(0.003f, 0, 0);                      // more than a pixel: mist would drift in jerks
        Assert.Equal("middle", Painted());

        (right.Order, over.Order) = (1, 0);                          // only who lies over whom
        Assert.Equal("right", Painted());
        right.Node.IsOn = false;
        // A drawing that is gone still has to be painted away.
        Assert.Equal("right", Painted());

        camera.Node.Position = new(0.1f, 0, 0);
        Assert.Equal("all", Painted());

        camera.Blur = 0.5f;
        Assert.Equal("all", Painted());
        Assert.Equal("left middle right", Painted());
        backend.Screen = (1280, 720, 96);                            // shows the same, but the blur has to be taken anew
        Screen.Follow(backend);
        Assert.Equal("all", Painted());

        string Painted()
        {
            DrawList.Arrange();
            last.Begin(App.Backend, 0);
            camera.DrawBlur(App.Backend, camera.Sight);
            last.End(App.Backend);
            if (last.Parts is not { } parts) return "all";

            var fields = new Fields(camera);
            // Each place is asked for with a box that is a single point on the middle line, at x
            // -1, 0 or 1.
            return string.Join(' ', new[] { (-1f, "left"), (0, "middle"), (1, "right") }.Where(one => parts.Any(fields.Of(new(new(one.Item1, 0), new(one.Item1, 0))))).Select(static one => one.Item2));
        }
    });

    static Sprite Square(float x, float y)
    {
        var sprite = new Node { Position = new(x, y, 0) }.Add<Sprite>();
        sprite.Picture = new Picture { Pixels = new("none", 0, 0, 8, 8, margin: 2), Size = new(0.2f), Pivot = new(0.1f) };
        return sprite;
    }
}
