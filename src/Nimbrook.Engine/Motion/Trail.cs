/*
 * Remembers where a node has been and draws ribbons between those places. Entered registers the
 * trail with Motion; each Move then drops places older than Seconds, records the present one and
 * asks for a redraw. Build turns the remaining places into quads. The places are kept in world
 * space, so a moved node leaves them behind, and Build converts them back into the node's own
 * space.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A soft ribbon of light behind a node that moves, thinner and paler towards its end.</summary>
public sealed class Trail : Drawing, IMoving
{
    const float tip = 0.15f;                            // share of its length in which it widens

    readonly List<(Vector2 Place, double Time)> points = [];   // in the world, the oldest first
    bool isMoving;

    public float Seconds { get; set; } = 0.4f;          // until a place is left
    public float Width { get; set; } = 0.2f;

    public void Clear()
    {
        points.Clear();
        Redraw();
    }

    internal override void Entered()
    {
        base.Entered();
        // isMoving is still true if the trail left and entered again between two moves; a second
        // Add would then register it twice.
        if (isMoving) return;

        isMoving = true;
        Motion.Add(this);
    }

    internal override void Left()
    {
        base.Left();
        Clear();
    }

    bool IMoving.Move()
    {
        isMoving = IsAwake;
        if (!IsAwake) return false;

        var at = Node.WorldPosition;
        var place = new Vector2(at.X, at.Y);
        // The oldest come first, so counting stops at the first place that is young enough.
        int gone = 0;
        while (gone < points.Count && Time.Now - points[gone].Time > Seconds) gone++;
        points.RemoveRange(0, gone);
        // A node at rest renews the time of its newest place, so the list does not grow with
        // identical ones.
        if (points.Count > 0 && points[^1].Place == place) points[^1] = (place, Time.Now);
        else points.Add((place, Time.Now));
        if (gone > 0 || points.Count > 1) Redraw();
        return true;
    }

    internal override void Build(QuadList quads)
    {
        // Without an inverse, as with a scale of zero, there is nothing to draw.
        if (points.Count < 2 || !Matrix4x4.Invert(Node.WorldMatrix, out var toOwn)) return;

        var (last, lastAcross, lastLight) = (points[0].Place, Vector2.Zero, 0f);
        for (int i = 1; i < points.Count; i++)
        {
            var (place, time) = points[i];
            var way = place - last;
            // Normalizing so short a way could give NaN. last stays, so the next place is measured
            // from there.
            if (way.LengthSquared() < 1e-8f) continue;

            float age = Math.Clamp((float)(Time.Now - time) / MathF.Max(Seconds, 1e-3f), 0, 1), light = (1 - age) * (1 - age);
            // At age 0 the half width is 0.3 of Width / 2; the factor reaches 1 at age 0.105, and
            // 1 - age narrows it to nothing at age 1.
            var across = Vector2.Normalize(new(-way.Y, way.X)) * (Width / 2 * (1 - age) * MathF.Min(1, 0.3f + age / tip));
            // Half reads last and lastLight, so both sides must be built before these advance.
            Half(across, lastAcross);
            Half(-across, -lastAcross);
            (last, lastAcross, lastLight) = (place, across, light);

            // From the bright middle to the edge, which is clear.
            void Half(Vector2 edge, Vector2 lastEdge)
            {
                var quad = quads.Add(Renderer.Plain);
                quad[0] = Corner(last + lastEdge, 0);
                quad[1] = Corner(place + edge, 0);
                quad[2] = Corner(last, lastLight);
                quad[3] = Corner(place, light);
            }
        }

        Vertex Corner(Vector2 at, float alpha) => new() { Position = Vector2.Transform(at, toOwn), U = 32768, V = 32768, Color = new Color(1, 1, 1, alpha).Packed };
    }
}
