/*
 * Checks which quads a camera gets and how they are gathered into batches. Batches arranges the
 * draw list, lets a new DrawRun look through the camera at 1920 by 1080 and fill itself, and
 * writes the batches as text, which the tests compare after each change to the scene.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DrawRunTests
{
    [Fact]
    public void A_camera_gets_what_it_sees_in_few_batches() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var camera = new Node().Add<Camera>();
        camera.HalfHeight = 1;
        camera.Groups = 1;
        Square(0, 0);
        Square(0.5f, 0);
        Square(1.9f, 0);                                             // 16:9: the view ends at 1.78, but it reaches in
        Square(2.5f, 0);
        Square(0, 0).Node.Group = 3;
        Square(0, 0).Color = new(1, 1, 1, 0);
        // Three of six remain: the square at 2.5 begins only at 2.3, one is in a group the camera
        // leaves out, and one has alpha 0.
        Assert.Equal("3", Batches(camera));

        var inside = Square(0.2f, 0.5f);
        inside.Material.Clip = new Box(new(0.2f, 0.5f, 0), new(1, 1, 1));
        Assert.Equal("4", Batches(camera));                          // nothing of it is cut off

        var half = Square(-0.3f, 0.5f);
        half.SharedMaterial = inside.SharedMaterial;
        // One unit is 540 pixels. The clip box runs from -0.3 to 0.7 across and from 0 to 1 up, so
        // it starts at 960 - 162 = 798 and 540 + 0 = 540. The new square spans -0.5 to -0.1 and is
        // cut, so it needs its own batch.
        Assert.Equal("4 1@798,540,540,540", Batches(camera));
        half.Node.Position = new(9, 9, 0);
        Assert.Equal("4", Batches(camera));
    });

    [Fact]
    public void What_lies_over_nothing_in_between_joins_an_earlier_batch() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var camera = new Node().Add<Camera>();
        camera.HalfHeight = 1;
        var picture = new Picture { Pixels = new("none", 0, 0, 8, 8, margin: 2), Size = new(0.4f), Pivot = new(0.2f) };
        Square(0, 0);
        Square(1, 0).Picture = picture;
        Square(-1, 0);
        Square(0, 0.1f).Picture = picture;
        Assert.Equal("2 2", Batches(camera));

        Square(1, 0.1f);                                             // over a picture
        Square(-1, 0.1f);
        // The square at 1 must come after the picture below it and opens a third batch; the one at
        // -1 touches no picture and still joins the first.
        Assert.Equal("3 2 1", Batches(camera));
    });

    static Shape Square(float x, float y)
    {
        var mesh = new Mesh();
        mesh.Set([new(-0.2f, 0.2f, 0), new(0.2f, 0.2f, 0), new(-0.2f, -0.2f, 0), new(0.2f, -0.2f, 0)], [], [], [0, 1, 2, 2, 1, 3]);
        var shape = new Node { Position = new(x, y, 0) }.Add<Shape>();
        shape.Mesh = mesh;
        return shape;
    }

    /// <summary>
    /// A batch as wide as the view is written as its number of quads alone, any other with its clip
    /// rectangle.
    /// </summary>
    static string Batches(Camera camera)
    {
        DrawList.Arrange();
        var run = new DrawRun();
        run.Look(camera, 1920, 1080);
        run.Fill();
        return string.Join(' ', run.Batches.ToArray().Select(batch =>
            batch.ClipWidth == 1920 ? $"{batch.Quads}" : $"{batch.Quads}@{batch.ClipX},{batch.ClipY},{batch.ClipWidth},{batch.ClipHeight}"));
    }
}
