/*
 * Checks which outlines are found at a point or in a rectangle, and which of several is meant. The
 * scenes are built so that place, order, group and picture each decide a case. Outline.At gives
 * the foremost one or null, while AllAt and AllIn fill a list that the caller hands over.
 */
using System.Numerics;
using Nimbrook.Engine;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

public class OutlineTests
{
    [Theory]
    [InlineData("box", 1.9f, 0.9f, true)]
    [InlineData("box", 2.1f, 0, false)]
    [InlineData("corner", -0.5f, 0.5f, true)]
    [InlineData("corner", 0.5f, -0.5f, false)]
    public void Contains_points_in_its_shape(string shape, float x, float y, bool expected) => Fresh.Start(shape, x, y, expected, static (shape, x, y, expected) =>
    {
        // The offset of -1 is doubled and turned to +2, so the outline's middle is at (12, 5),
        // from where x and y are counted. The box becomes 4 by 2, which holds 1.9 but not 2.1. The
        // point (-0.5, 0.5) turns back to (0.25, -0.25), inside the L; its opposite falls into the
        // gap.
        var node = new Node { Position = new(10, 5, 1), Scale = new(2), Turn = 180 };
        Outline outline = shape switch
        {
            "box" => node.Add<BoxOutline>(),
            _ => node.Add<PolygonOutline>(),
        };
        if (outline is BoxOutline box) box.Size = new(2, 1);
        if (outline is PolygonOutline polygon) polygon.Points = [new(-1, -1), new(1, -1), new(1, 1), new(0, 1), new(0, 0), new(-1, 0)];   // an L turned over
        outline.Offset = new(-1, 0);
        Assert.Equal(expected, outline.Contains(new(12 + x, 5 + y)));
    });

    [Fact]
    public void What_is_drawn_in_front_comes_first_in_the_asked_groups() => Fresh.Start(static () =>
    {
        Node At(string name, float z, int group = 0)
        {
            var node = new Node(name) { Position = new(0, 0, z), Group = group };
            node.Add<BoxOutline>().Size = new(2);
            return node;
        }
        At("far", 2);
        At("near", 1);
        At("in front", 1);
        At("bubble", 3).Add<Sprite>().Order = 5;
        At("other group", 0, group: 3).Add<Sprite>().Layer = Layer.UI;
        At("hidden", 0).IsOn = false;
        Frame.Run(new NullBackend());                       // counts the places in the tree
        var all = new List<Outline>();
        Outline.AllAt(default, all, groups: 1);
        // Bubble is furthest away but has a sprite with Order 5. Near and in front are equally
        // far, and there the later one wins.
        Assert.Equal(["bubble", "in front", "near", "far"], all.Select(static outline => outline.Node.Name));
        // Group 0 is bit 1 of groups. Without groups the one in group 3 is found as well, and its
        // UI layer puts it first.
        Assert.Equal(("bubble", "other group"), (Outline.At(default, 1)!.Node.Name, Outline.At(default)!.Node.Name));
        Assert.Null(Outline.At(new(2, 0)));
    });

    [Fact]
    public void A_rectangle_finds_all_that_reaches_into_it() => Fresh.Start(static () =>
    {
        void Put(string name, float x, float size) => new Node(name) { Position = new(x, 0, 0) }.Add<BoxOutline>().Size = new(size);
        // Its edges all lie outside the rectangle, so looking for edges or corners inside would
        // miss it.
        Put("all around", 0, 20);
        Put("beside", 4, 2);
        Put("half inside", 2.5f, 2);
        Put("inside", 0, 1);
        var all = new List<Outline>();
        Outline.AllIn(new(-2), new(2), all);
        // Sorted by name, so the test does not depend on the order in which AllIn finds them.
        Assert.Equal(["all around", "half inside", "inside"], all.Select(static outline => outline.Node.Name).Order());
    });

    /// <summary>A ring stands before a wall that is half as wide.</summary>
    [Theory]
    [InlineData(0.9f, 0, "ring")]
    [InlineData(0, 0, "ring")]                          // what it goes around belongs to it
    [InlineData(-0.9f, 0.9f, "wall")]                   // in its corner is only air
    [InlineData(0.9f, 0.9f, "ring")]                    // there, too, but nothing else is near
    public void The_finger_means_what_it_sees(float x, float y, string expected) => Fresh.Start(x, y, expected, static (x, y, expected) =>
    {
        using var folder = new TemporaryFolder();
        using var bitmap = new SKBitmap(64, 64);
        // The stroke covers 24 to 32 pixels from the middle, which is 0.75 to 1 unit at a size of
        // 2. So (0.9, 0) hits it, while (-0.9, 0.9) is about 1.27 away, in the empty corner.
        using (var canvas = new SKCanvas(bitmap))
        using (var ink = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 8 }) canvas.DrawCircle(32, 32, 28, ink);
        File.WriteAllBytes(folder["ring.png"], bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());

        App.Backend = new NullBackend();
        var picture = Assets.ReadPicture(folder["ring.png"])!;
        (picture.Size, picture.Pivot) = (new(2), new(1));
        picture.Pixels!.Decode(isWhole: false);
        var ring = new Node("ring");
        ring.Add<Sprite>().Picture = picture;
        ring.Add<BoxOutline>();
        // Reaches from -1 to 0 and stands behind the ring, so only the left half has something
        // else to choose.
        new Node("wall") { Position = new(-0.5f, 0, 1) }.Add<BoxOutline>().Size = new(1, 2);
        Assert.Equal(expected, Outline.At(new(x, y))!.Node.Name);
    });
}
