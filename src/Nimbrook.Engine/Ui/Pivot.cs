using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A point of a rectangle: its middle, a corner or the middle of a side.</summary>
public enum Pivot { Center, Left, Right, Top, Bottom, TopLeft, TopRight, BottomLeft, BottomRight }

static class Pivots
{
    /// <summary>Where the point lies: 0,0 is the lower left corner, 1,1 the upper right one.</summary>
    public static Vector2 Share(this Pivot pivot) => pivot switch
    {
        Pivot.Left => new(0, 0.5f),
        Pivot.Right => new(1, 0.5f),
        Pivot.Top => new(0.5f, 1),
        Pivot.Bottom => new(0.5f, 0),
        Pivot.TopLeft => new(0, 1),
        Pivot.TopRight => new(1, 1),
        Pivot.BottomLeft => new(0, 0),
        Pivot.BottomRight => new(1, 0),
        _ => new(0.5f, 0.5f),
    };
}
