namespace Nimbrook;

// The view ends where the map ends: at home it stops there, in a level it is pulled back softly.
public sealed partial class CameraManager
{
    const float Spring = 0.33f;                         // of the way back, in 1/60 s
    static readonly Vector2 skyAroundHome = new(4, 5);  // world units beyond the land: room for the baby's house, and for the buttons below it

    Vector2 lower, upper;                               // at home of all it shows, in a level of its middle
    bool isHomeArea;

    /// <summary>The outline of the land, where its middle lies at another height at each place.</summary>
    public PolygonOutline? poly;

    /// <summary>It moves only sideways, along the middle of the land.</summary>
    public bool LockedToHorizontal;

    public float HorizontalLockYPos => !LockedToHorizontal ? Y : poly.Alive() is { } land ? MiddleOf(land, X) : 0;

    /// <summary>Halfway between the lowest and the highest point of an outline at a place; of the limits where it does not reach.</summary>
    float MiddleOf(PolygonOutline land, float x)
    {
        var (lowest, highest) = (float.MaxValue, float.MinValue);
        var at = Globals.Vec2(land.Node.WorldPosition) + land.Offset;
        for (int i = 0; i < land.Points.Length; i++)
        {
            var (from, to) = (land.Points[i] + at, land.Points[(i + 1) % land.Points.Length] + at);
            if (x <= MathF.Min(from.X, to.X) || x >= MathF.Max(from.X, to.X)) continue;

            float y = float.Lerp(from.Y, to.Y, (x - from.X) / (to.X - from.X));
            (lowest, highest) = (MathF.Min(lowest, y), MathF.Max(highest, y));
        }
        return lowest > highest ? (lower.Y + upper.Y) / 2 : (lowest + highest) / 2;
    }

    void SetLimits(Box land, bool isHomeArea)
    {
        var beyond = isHomeArea ? skyAroundHome : default;
        (lower, upper, this.isHomeArea) = (Globals.Vec2(land.Min) - beyond, Globals.Vec2(land.Max) + beyond, isHomeArea);
    }

    /// <summary>The nearest place to a point where the limits let it stay. When it shows more than there is, that is the middle.</summary>
    internal Vector2 Reachable(Vector2 point)
    {
        if (LockedToHorizontal) point.Y = HorizontalLockYPos;
        if (lower == upper || DEBUG.CameraBoundsUnlocked) return point;     // no place has been entered yet

        var inside = isHomeArea ? ScreenSizeInWorldCoords / 2 : default;
        return new(Within(point.X, lower.X + inside.X, upper.X - inside.X), Within(point.Y, lower.Y + inside.Y, upper.Y - inside.Y));

        static float Within(float at, float from, float to) => from > to ? (from + to) / 2 : Math.Clamp(at, from, to);
    }

    void StayInBounds()
    {
        var way = Reachable(Position2D) - Position2D;
        if (way != default) Position2D += isHomeArea ? way : way * (1 - MathF.Pow(1 - Spring, Time.Delta * 60));
        if (LockedToHorizontal) Position2D = new(X, HorizontalLockYPos);
    }
}
