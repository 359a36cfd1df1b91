using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MotionTests
{
    /// <summary>How many frames it is shown aside before it may go back.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(10)]
    [InlineData(60)]
    public void What_was_pushed_aside_lies_again_where_it_lay(int frames) => Fresh.Start(frames, static frames =>
    {
        var screen = new TestScreen();
        var thing = Thing();
        ObjectAnim.PlayPushed(thing, null);
        screen.Frames(frames);
        Assert.False(thing.AtOriginalLocalTransform);

        ObjectAnim.StopPushed(thing);
        screen.Frames(60);
        Assert.True(thing.AtOriginalLocalTransform);
    });

    [Fact]
    public void Resting_things_begin_to_sway_by_themselves_unless_they_may_not() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var thing = Thing();
        var idle = thing.Node.Add<Component_BaseAnimTween>();
        idle.m_TweenRot = 4;
        screen.Frames(4 * 60);
        Assert.False(thing.AtOriginalLocalTransform);

        idle.DisableAnim();
        thing.RestoreLocalPositionScaleRotation();
        screen.Frames(4 * 60);
        Assert.True(thing.AtOriginalLocalTransform);

        idle.EnableAnim();
        screen.Frames(4 * 60);
        Assert.False(thing.AtOriginalLocalTransform);
    });

    [Theory]
    [InlineData(TweenTypeID.Move, 0, 1)]
    [InlineData(TweenTypeID.Scale, 1, 0)]
    [InlineData(TweenTypeID.MoveBy, 0, 1)]
    [InlineData(TweenTypeID.Rotate, 1, 1)]
    public void Movements_of_a_kind_end_and_the_others_go_on(TweenTypeID kind, int moving, int growing) => Fresh.Start(kind, moving, growing, static (kind, moving, growing) =>
    {
        var thing = Thing();
        BrevinTween.MoveBy(thing, "a", 1, 1, 0, Repeat.Once);
        BrevinTween.ScaleBy(thing, "a", 1, 2, Repeat.Once);
        BrevinTween.StopTweensOfTypeOn(thing, kind);
        Assert.Equal((moving, growing), (Tween.Count(thing.m_localPositionAnimTarget!), Tween.Count(thing.Node)));
    });

    [Fact]
    public void What_the_pointer_touches_swells_only_so_far_and_shrinks_back() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        var ball = new Node("Ball");
        ball.Add<BoxOutline>().Size = new(1, 1);
        ball.Add<GameObjectTouchScale>();
        view.Hover(960, 540);
        view.Frames(30);
        Assert.Equal(1.16, ball.Scale.X, 0.001);

        view.Press(960, 540);
        view.Frames(30);
        Assert.Equal(1.35, ball.Scale.X, 0.001);

        view.Release(960, 540);
        view.Hover(10, 10);
        view.Frames(30);
        Assert.Equal(Vector3.One, ball.Scale);
    });

    static DrawnObject Thing() => new Node("Thing").Add<DrawnObject>();
}
