using System.Numerics;
using Xunit;

namespace Nimbrook.Tests;

public class SightTests
{
    /// <summary>The view shows 16 × 9 units, of which the HUD takes 3 at the left and bottom and 2 at the right and top. A sign is 2.5 × 1.8.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(-7, 0, -3.25f, 0)]           // behind the goals: the view moves to the left
    [InlineData(7.5f, 0, 2.75f, 0)]
    [InlineData(0, -4, 0, -3.4f)]           // behind what Wick says
    [InlineData(-12, 0, 0, 0)]              // out of sight
    public void The_next_sign_stands_where_nothing_covers_it(float x, float y, float movedX, float movedY)
    {
        var view = CommonUISystem.Uncovered(Vector2.Zero, new(x, y), half: new(8, 4.5f), lower: new(3, 3), upper: new(2, 2));
        Assert.Equal((movedX, movedY), (MathF.Round(view.X, 2), MathF.Round(view.Y, 2)));
    }
}
