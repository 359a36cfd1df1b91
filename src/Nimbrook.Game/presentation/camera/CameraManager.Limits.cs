namespace Nimbrook;

// The view ends where the map ends: at home it stops there, in a level it is pulled back softly.
public sealed partial class CameraManager
{
    const float Spring = 0.33f;                         // of the way back, in 1/60 s
    static readonly Vector2 skyAroundHome = new(4, 3);  // world units beyond the land

    Vector2 lower, upper;                               // at home of all it shows, in a level of its middle
    bool isHomeArea;

    void SetLimits(Box land, bool isHomeArea)
    {
        var beyond = isHomeArea ? skyAroundHome : default;
        (lower, upper, this.isHomeArea) = (Globals.Vec2(land.Min) - beyond, Globals.Vec2(land.Max) + beyond, isHomeArea);
    }

    /// <summary>The nearest place to a point where the limits let it stay. When it shows more than there is, that is the middle.</summary>
    Vector2 Reachable(Vector2 point)
    {
        if (lower == upper) return point;               // no place has been entered yet

        var inside = isHomeArea ? ScreenSizeInWorldCoords / 2 : default;
        return new(Within(point.X, lower.X + inside.X, upper.X - inside.X), Within(point.Y, lower.Y + inside.Y, upper.Y - inside.Y));

        static float Within(float at, float from, float to) => from > to ? (from + to) / 2 : Math.Clamp(at, from, to);
    }

    void StayInBounds()
    {
        var way = Reachable(Position2D) - Position2D;
        if (way != default) Position2D += isHomeArea ? way : way * (1 - MathF.Pow(1 - Spring, Time.Delta * 60));
    }
}
