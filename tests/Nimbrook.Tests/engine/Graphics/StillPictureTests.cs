/*
 * Checks what a camera keeps in its still picture and when that picture hides the cameras behind
 * it. Each test has a helper that runs frames in the same order: arrange the draw list, let the
 * camera's Sight look, then ask Still.IsRight. That last call is needed even where its answer is
 * not used, because the picture comes about over many such frames.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class StillPictureTests
{
    [Fact]
    public void It_holds_what_stands_still_over_nothing_that_moves() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var camera = new Node().Add<Camera>();
        camera.HalfHeight = 1;
        // The order of creation is the order of painting here: hat lies over elf, which moves in
        // every frame, so hat cannot be held although it stands still itself.
        Sprite land = Square(0, 0, 4), grass = Square(0, 0, 4), elf = Square(-1, 0), stone = Square(1, 0), hat = Square(-1, 0.1f), late = Square(1, 0.5f);
        late.Node.IsOn = false;

        Assert.False(Frame());                                       // nothing has stood still for long
        Frames(100);
        Assert.Equal("land grass stone", Held());

        late.Node.IsOn = true;                                       // it is drawn over the picture until the next one
        Assert.Equal("land grass stone", Held());
        Frames(100);
        Assert.Equal("land grass stone late", Held());

        stone.Color = new(1, 0, 0);
        // Held also demands that the picture is right, so the changed stone leaves it without
        // spoiling the rest.
        Assert.DoesNotContain("stone", Held());
        Frames(100);
        Assert.Equal("land grass stone late", Held());

        elf.Node.Position = new(1, 0.1f, 0);                         // from the hat to the stone
        // Stone now lies over the moving elf and drops out, while hat is free and is held after a
        // single frame. Late begins at 0.4, above the elf's upper edge at about 0.2, and stays.
        Assert.Equal("land grass hat late", Held());
        land.Node.DestroyNow();
        Assert.False(Frame());                                       // one layer is painted as quickly as the picture
        camera.Node.Position = new(0.1f, 0, 0);
        Assert.False(Frame());

        void Frames(int count)
        {
            for (int i = 0; i < count; i++) Frame();
        }

        bool Frame()
        {
            // Small enough that elf stays under hat for hundreds of frames, yet it never stands
            // still.
            elf.Node.Position += new Vector3(0.0001f, 0, 0);
            DrawList.Arrange();
            camera.Sight.Look(camera, 1920, 1080);
            return camera.Still.IsRight(camera, App.Backend);
        }

        // Runs one more frame itself, so what it names is the state after the latest change.
        string Held()
        {
            Assert.True(Frame());
            return string.Join(' ', new[] { (land, "land"), (grass, "grass"), (elf, "elf"), (stone, "stone"), (hat, "hat"), (late, "late") }
                .Where(one => camera.Still.Holds(one.Item1))
                .Select(static one => one.Item2));
        }
    });

    [Fact]
    public void A_solid_one_hides_what_other_cameras_show_behind_it() => Fresh.Start(static () =>
    {
        var backend = new NullBackend { HasSolidTargets = true };
        App.Backend = backend;
        // Another camera with a lower Order, so that there is something to hide.
        new Node().Add<Camera>().Order = -1;
        var camera = new Node().Add<Camera>();
        camera.HalfHeight = 1;
        Sprite land = Square(0, 0, 4), grass = Square(0, 0, 4);

        Frames(100);
        Assert.True(camera.Still.HidesAll);

        camera.Node.Position = new(0.1f, 0, 0);
        Frames(1);
        Assert.False(camera.Still.HidesAll);

        // The view now runs from about -1.68 to 1.88, still within land's -2 to 2. The ground
        // covers it as before, so what keeps HidesAll false here is the backend's answer.
        backend.HasSolidTargets = false;
        Frames(100);
        Assert.False(camera.Still.HidesAll);

        void Frames(int count)
        {
            for (int i = 0; i < count; i++)
            {
                DrawList.Arrange();
                camera.Sight.Look(camera, 1920, 1080);
                camera.Still.IsRight(camera, backend);
            }
        }
    });

    [Fact]
    public void It_asks_again_whether_it_is_solid_when_the_ground_changes() => Fresh.Start(static () =>
    {
        var backend = new NullBackend { HasSolidTargets = true };
        App.Backend = backend;
        new Node().Add<Camera>().Order = -1;
        var camera = new Node().Add<Camera>();
        camera.HalfHeight = 1;
        // Two piles of four, each 2 wide, so that a sprite can be moved at the bottom or at the
        // top of a pile.
        Sprite[] left = [.. Enumerable.Range(0, 4).Select(static _ => Square(-1, 0, 2))], right = [.. Enumerable.Range(0, 4).Select(static _ => Square(1.1f, 0, 2))];
        Assert.True(IsSolidAfterAWhile());

        // The answer is changed before anything moves, so HidesAll tells whether the backend was
        // asked again: true means the old answer was kept.
        backend.HasSolidTargets = false;
        left[^1].Node.Position += new Vector3(0, 0.5f, 0);           // it lay on top
        Assert.True(IsSolidAfterAWhile());
        // This one is the lowest of its pile, and moving it brings the new answer, unlike the one
        // on top.
        left[0].Node.Position += new Vector3(0, 0.5f, 0);
        Assert.False(IsSolidAfterAWhile());
        backend.HasSolidTargets = true;
        right[0].Node.Position += new Vector3(0, 0.5f, 0);
        Assert.True(IsSolidAfterAWhile());

        // A hundred frames give the picture time to be taken again after a move.
        bool IsSolidAfterAWhile()
        {
            for (int i = 0; i < 100; i++)
            {
                DrawList.Arrange();
                camera.Sight.Look(camera, 1920, 1080);
                camera.Still.IsRight(camera, backend);
            }
            return camera.Still.HidesAll;
        }
    });

    static Sprite Square(float x, float y, float size = 0.2f)
    {
        var sprite = new Node { Position = new(x, y, 0) }.Add<Sprite>();
        sprite.Picture = new Picture { Pixels = new("none", 0, 0, 8, 8, margin: 2), Size = new(size), Pivot = new(size / 2) };
        return sprite;
    }
}
