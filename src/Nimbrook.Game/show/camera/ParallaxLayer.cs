namespace Nimbrook;

/// <summary>One layer of a sky. The nearer it is, the more it moves when the player looks elsewhere. What the wind carries out on one side comes back on the other.</summary>
public sealed class ParallaxLayer : Component
{
    const float Edge = 1600;                            // beyond the widest screen

    public float m_movementFactor;                      // on the screen, for one unit of the world
    public float wind;                                  // on the screen, in a second
    public Vector2 most = new(float.PositiveInfinity);  // for what ends somewhere

    Vector2 moved;

    protected override void OnFrame()
    {
        var wanted = Vector2.Clamp(Accelerometer.Way * m_movementFactor, -most, most);
        if (wind == 0 && wanted == moved) return;

        var at = Node.Position + new Vector3(wanted - moved + new Vector2(wind * Time.Delta, 0), 0);
        moved = wanted;
        if (wind != 0) at.X = MathF.IEEERemainder(at.X, Edge * 2);
        Node.Position = at;
    }
}
