/*
 * Checks where widgets end up on windows of different shapes, which parts of a sliced picture
 * count as touched, and how a grid places its items. Each test builds a TestScreen, adds widgets
 * and runs frames so that the layout is done, then reads positions or asks Covers. Expected
 * positions are in units of the interface, relative to the parent.
 */
using System.Numerics;
using Nimbrook.Engine;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

public class LayoutTests
{
    [Theory]
    [InlineData("1920x1080", "960,540 | 1900x100 at 0,-490 | 100x60 at -250,0")]
    [InlineData("2520x1080", "1260,540 | 2500x100 at 0,-490 | 100x60 at -250,0")]      // 21:9
    [InlineData("1600x1200", "960,720 | 1900x100 at 0,-670 | 100x60 at -250,0")]       // 4:3
    [InlineData("960x540", "960,540 | 1900x100 at 0,-490 | 100x60 at -250,0")]         // units, not pixels
    public void Widgets_keep_to_their_edges(string window, string expected) => Fresh.Start(window, expected, static (window, expected) =>
    {
        var screen = new TestScreen(1920, 1080);
        var corner = screen.Add<Image>("settings", null, -60, -50, 80, 80);
        corner.Anchor(Pivot.TopRight);
        var strip = screen.Add<Image>("strip", null, 0, 0, 0, 0);
        // Spans the bottom edge, 10 in from either side and 100 high: 1920 - 20 = 1900 wide, with
        // its middle at -540 + 50 = -490.
        strip.Anchor(null, 0, 0, 1, 0, new(10, 0, -10, 100));
        var plate = screen.Add<Image>("plate", null, 0, 0, 600, 300);
        var onPlate = screen.Add<Image>("tab", plate.Node, 50, 0, 100, 60);
        // From here on the 50 counts from the plate's left edge: -300 + 50 = -250, whatever the
        // window.
        onPlate.Anchor(Pivot.Left);
        // Laid out once at the first size, so that the resize has to move widgets already in
        // place.
        screen.Frames();

        string[] size = window.Split('x');
        // The window is fitted by its tighter side. 1600x1200 over 1920x1080 gives a scale of
        // 0.833, so the height is 1440 units and the top edge lies at 720.
        screen.Resize(int.Parse(size[0]), int.Parse(size[1]));
        // Taking off the widget's own offset leaves the corner of the screen it is anchored to.
        var edge = corner.Node.Position - new Vector3(-60, -50, 0);
        Assert.Equal(expected, $"{edge.X:0},{edge.Y:0} | {Show(strip)} | {Show(onPlate)}");
        static string Show(Widget widget) => $"{widget.Size.X:0}x{widget.Size.Y:0} at {widget.Node.Position.X:0},{widget.Node.Position.Y:0}";
    });

    /// <summary>A bubble of 300 × 100 around 0,0, from a picture of 100 × 100: paper, and below it a tail at the left.</summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(140, 40, true)]
    [InlineData(-130, -40, true)]                               // the tail
    [InlineData(0, -40, false)]                                 // beside it lies the land
    [InlineData(140, -40, false)]
    public void A_bubble_is_touched_where_it_shows(float x, float y, bool isTouched) => Fresh.Start(x, y, isTouched, static (x, y, isTouched) =>
    {
        using var folder = new TemporaryFolder();
        using var bitmap = new SKBitmap(100, 100);
        using (var canvas = new SKCanvas(bitmap))
        using (var ink = new SKPaint())
        {
            canvas.DrawRect(0, 0, 100, 70, ink);
            // The tail covers columns 10 to 30. The touch at -130 lies 20 from the bubble's left
            // edge and hits it, as the border is not stretched; a picture stretched threefold
            // would give column 7, beside the tail.
            canvas.DrawRect(10, 70, 20, 30, ink);
        }
        File.WriteAllBytes(folder["bubble.png"], bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());

        var screen = new TestScreen(1920, 1080);
        var picture = Assets.ReadPicture(folder["bubble.png"])!;
        (picture.Size, picture.Slice) = (new(100), new(40, 20, 20, 40));
        picture.Pixels!.Decode(isWhole: false);
        var bubble = screen.Add<Image>("bubble", null, 0, 0, 300, 100);
        bubble.Picture = picture;
        screen.Frames();
        Assert.Equal(isTouched, bubble.Covers(new(x, y)));
    });

    [Fact]
    public void A_grid_closes_its_gaps() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var grid = screen.Add<Widget>("grid", null, 0, 0, 0, 0).Node.Add<Grid>();
        (grid.Cell, grid.PerLine, grid.From) = (new(100, 50), 2, Pivot.TopLeft);
        var items = Enumerable.Range(0, 4).Select(i => screen.Add<Image>($"item {i}", grid.Node, 0, 0, 80, 40).Node).ToArray();
        screen.Frames();
        // Positions are the middles of the cells, so the items' own 80x40 plays no part: the
        // fourth is in column 1, row 1, at 150,-75.
        Assert.Equal("50,-25 150,-25 50,-75 150,-75", Places());

        // Hidden items take no cell, so the two behind it each move up by one.
        items[1].IsOn = false;
        screen.Frames();
        Assert.Equal("50,-25 150,-25 50,-75", Places());

        // Put out of place by hand, so that a missing rearrangement would show.
        items[0].Position = default;
        grid.IsOn = true;                                       // switched on again: arranged again, within the call
        Assert.Equal("50,-25 150,-25 50,-75", Places());

        // Centres a line that is not full: one item in a line of 200 lies at 100.
        grid.Even = true;
        grid.Arrange();
        Assert.Equal("50,-25 150,-25 100,-75", Places());

        string Places() => string.Join(' ', items.Where(i => i.IsOn).Select(i => $"{i.Position.X:0},{i.Position.Y:0}"));
    });
}
