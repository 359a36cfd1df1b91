using System.Numerics;
using Xunit;

namespace Nimbrook.Tests;

public class CameraTests
{
    /// <summary>How far a finger moves, in pixels of which 100 are an inch, and whether the view goes with it.</summary>
    [Theory]
    [InlineData(9, false, false)]
    [InlineData(11, false, true)]
    [InlineData(300, true, false)]
    public void The_land_sticks_to_a_finger_that_has_moved_a_little(float pixels, bool isLocked, bool moves) => Fresh.Start(pixels, isLocked, moves, static (pixels, isLocked, moves) =>
    {
        var view = new PlayedView(isLocked: isLocked);
        view.Press(900, 500);
        view.Move(900 + pixels, 500);
        var grabbed = InputManager.MouseFingerPositionWorldSpace;
        Assert.Equal(moves, view.Camera.CameraBeingDragged);
        if (view.Camera.CameraBeingDragged)
        {
            view.Move(700, 400);
            view.Move(650, 380);
            Assert.True(Vector2.Distance(grabbed, InputManager.MouseFingerPositionWorldSpace) < 0.001f);
        }

        view.Release(650, 380);
        view.Frames(60);
        Assert.Equal(CameraStateID.Idle, view.Camera.State);
    });

    /// <summary>Wherever the pointer is; the land goes with a hand and the view with an arrow.</summary>
    [Theory]
    [InlineData("Pan", false, -1)]
    [InlineData("Pan", true, 0)]
    [InlineData("Right", false, 1)]
    [InlineData("Left", false, -1)]
    public void The_other_mouse_buttons_and_the_arrows_move_the_view(string by, bool isLocked, int way) => Fresh.Start(by, isLocked, way, static (by, isLocked, way) =>
    {
        var view = new PlayedView(isLocked: isLocked);
        float before = view.Camera.Position2D.X;
        if (by == "Pan") view.Pull(100, 0);
        else view.Hold(Enum.Parse<Engine.Key>(by));
        Assert.Equal(way, Math.Sign(view.Camera.Position2D.X - before));
    });

    [Fact]
    public void A_thrown_view_coasts_and_a_touch_holds_it() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Press(900, 500);
        for (int step = 1; step <= 6; step++) view.Move(900 - 30 * step, 500);
        view.Release(720, 500);
        float released = view.Camera.Position2D.X;
        view.Frames(3);
        Assert.True(view.Camera.Position2D.X > released + 0.3f);

        view.Press(720, 500);
        float held = view.Camera.Position2D.X;
        view.Frames(5);
        Assert.Equal(held, view.Camera.Position2D.X);
    });

    [Fact]
    public void Dragging_the_view_needs_no_memory() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        InputManager.allowDrag = false;                 // the view alone
        view.Press(900, 500);
        for (int step = 1; step <= 20; step++) view.Move(900 - 10 * step, 500);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int step = 20; step > 0; step--) view.Move(900 - 10 * step, 500);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    });

    [Fact]
    public void A_drag_that_ends_with_the_focus_does_not_hinder_the_next() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Press(900, 500);
        view.Move(800, 500);
        view.LoseFocus();
        view.Frames(60);
        view.Press(900, 500);
        view.Move(800, 500);
        Assert.True(view.Camera.CameraBeingDragged);
    });

    [Fact]
    public void A_finger_that_stays_behind_does_not_make_the_view_jump() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Press(300, 300);
        view.Move(400, 300);
        view.Press(1600, 900, finger: 1);
        view.Release(400, 300);
        var before = view.Camera.Position2D;
        view.Frames(3);
        Assert.Equal(before, view.Camera.Position2D);
    });

    /// <summary>Land of 40 × 30. A level keeps the middle of the view on it, the camp all that is seen, with some sky around.</summary>
    [Theory]
    [InlineData(false, 5, 21, 0, 20, 0)]
    [InlineData(false, 5, -30, 99, -20, 15)]
    [InlineData(true, 9, 99, 99, 8, 11)]
    [InlineData(true, 14, 5, 5, 0, 5)]                  // wider than the land: in its middle
    public void The_view_ends_with_the_map(bool isHome, float zoom, float x, float y, float endX, float endY) => Fresh.Start(isHome, zoom, x, y, endX, endY, static (isHome, zoom, x, y, endX, endY) =>
    {
        var view = new PlayedView(isHome: isHome);
        view.Camera.Zoom = zoom;
        view.Camera.CenterAt(new(x, y));
        view.Frames(60);
        Assert.True(Vector2.Distance(new(endX, endY), view.Camera.Position2D) < 0.01f, view.Camera.Position2D.ToString());

        var rest = view.Camera.Position2D;
        view.Frames();
        Assert.True(Vector2.Distance(rest, view.Camera.Position2D) < 0.001f);
    });

    [Fact]
    public void Outside_a_level_a_third_of_the_way_back_is_gone_each_frame() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Camera.CenterAt(new(21, 0));
        view.Frames();
        Assert.Equal(20.67, view.Camera.Position2D.X, 0.001);
    });

    /// <summary>Also to points that the limits do not let it reach, and after a frame as long as they get.</summary>
    [Theory]
    [InlineData(10, 200, 0.0166667)]
    [InlineData(10, 3, 1)]
    [InlineData(99, 200, 0.0166667)]
    public void A_glide_arrives_once_and_may_ask_for_the_next(float x, int frames, double seconds) => Fresh.Start(x, frames, seconds, static (x, frames, seconds) =>
    {
        var view = new PlayedView();
        int arrived = 0;
        view.Camera.SwoopTo(new(x, 0), () =>
        {
            arrived++;
            view.Camera.SwoopTo(new(-5, 0));
        });
        view.Frames(frames * 2, seconds);
        Assert.Equal((1, new Vector2(-5, 0), CameraStateID.Idle), (arrived, view.Camera.Position2D, view.Camera.State));
    });

    /// <summary>Three that merge may lie at two ends of the camp.</summary>
    [Theory]
    [InlineData(3, 4, true)]            // from as near as asked
    [InlineData(16, 9, true)]
    [InlineData(38, 4, false)]          // no view shows both: then the first
    public void What_belongs_together_is_seen_together(float apart, float widest, bool seesBoth) => Fresh.Start(apart, widest, seesBoth, static (apart, widest, seesBoth) =>
    {
        var view = new PlayedView();
        Vector2 one = new(-apart / 2, 0), other = new(apart / 2, 0);
        view.Camera.OfferViewOf([one, other], nearest: 4);
        view.Frames(300);
        Assert.Equal((true, seesBoth), (view.Camera.IsInPicture(one), view.Camera.IsInPicture(other)));
        Assert.InRange(view.Camera.Zoom, 3.9f, widest + 0.1f);
    });

    /// <summary>Wherever the game was sending it. When the finger is lifted it goes on, and whatever waits for its arrival happens.</summary>
    [Theory]
    [InlineData("glide")]
    [InlineData("glide and do")]
    [InlineData("move")]
    [InlineData("offer")]
    [InlineData("zoom")]
    public void No_view_moves_below_a_finger(string how) => Fresh.Start(how, static how =>
    {
        var view = new PlayedView();
        var (camera, aim, zoom, isThere) = (view.Camera, new Vector2(9, 3), view.Camera.Zoom, false);
        if (how == "glide") camera.SwoopTo(aim);
        if (how == "glide and do") camera.SwoopTo(aim, () => isThere = true);
        if (how == "move") camera.MoveTo(aim, 0.5f);
        if (how == "offer") camera.OfferView(aim, 7);
        if (how == "zoom") camera.CameraView(7, 0.5f);
        view.Frames(5);
        view.Press(900, 500);
        var held = (camera.Position2D, camera.Zoom);
        view.Frames(120);
        Assert.Equal(held, (camera.Position2D, camera.Zoom));

        view.Release(900, 500);
        view.Frames(200);
        Assert.Equal((how == "zoom" ? default : aim, how is "zoom" or "offer" ? 7 : zoom, how == "glide and do"), (camera.Position2D, MathF.Round(camera.Zoom, 1), isThere));
    });

    /// <summary>The land is a triangle that grows to the right; its lower edge is flat.</summary>
    [Fact]
    public void A_view_that_moves_only_sideways_keeps_to_the_middle_of_the_land() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Camera.poly = new Engine.Node("Land").Add<Engine.PolygonOutline>();
        view.Camera.poly.Points = [new(-20, -10), new(20, -10), new(20, 10)];
        view.Camera.LockedToHorizontal = true;
        bool isThere = false;
        view.Camera.SwoopTo(new(10, 9), () => isThere = true);
        view.Frames(200);
        Assert.True(isThere);
        Assert.True(Vector2.Distance(new(10, -2.5f), view.Camera.Position2D) < 0.02f, view.Camera.Position2D.ToString());
    });

    [Fact]
    public void The_wheel_zooms_an_eighth_a_notch_and_keeps_what_is_under_the_pointer() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Hover(1500, 800);
        var under = InputManager.MouseFingerPositionWorldSpace;
        view.Wheel(0.1f);
        view.Frames(60);
        Assert.Equal(5 * 0.88, view.Camera.Zoom, 0.001);
        Assert.True(Vector2.Distance(under, InputManager.MouseFingerPositionWorldSpace) < 0.001f);

        for (int notch = 0; notch < 30; notch++) view.Wheel(0.1f);
        view.Frames(60);
        Assert.Equal(GameLoginC.ZoomMin, view.Camera.Zoom, 0.001);
    });

    [Fact]
    public void Shaking_leaves_the_view_where_it_was() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        view.Camera.m_shakeHandler = new Engine.Node("Shake").Add<Component_ShakeWatcher>();
        BrevinTween.ShakeCamera_VerticalImpact();
        float farthest = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            if (frame == 10) BrevinTween.ShakeCamera_VerticalImpact();
            view.Frames();
            farthest = MathF.Max(farthest, MathF.Abs(view.Camera.Node.WorldPosition.Y));
            Assert.True(view.Camera.GetSaveDataObject().m_position.Length() < 1e-6f);
        }
        Assert.InRange(farthest, 0.03f, 0.1f);
        Assert.True(view.Camera.Node.WorldPosition.Length() < 1e-6f);
    });

    [Fact]
    public void A_gift_out_of_sight_takes_the_land_out_of_no_hand() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        var camera = CameraManager.Instance;
        var gift = DrawnObject.CreateInFreeCell("Dreamflower_2");
        Assert.True(game.Until(() => gift.IsCompleted));
        gift.Result!.SetRootPosition(camera.Position2D + new Vector2(3 * camera.Zoom, 0));
        game.Tap("CampBtn");
        game.Seconds(1);
        camera.ShowGift(gift.Result);
        Assert.NotEqual(CameraStateID.GlideToFollowTarget, camera.State);
        game.Seconds(6);
        camera.ShowGift(gift.Result);
        Assert.Equal(CameraStateID.GlideToFollowTarget, camera.State);
    });
}
