namespace Nimbrook;

// What a merge gives is heavy: it lands, and the ground gives way.
public static partial class ObjectAnim
{
    const string Land = "Land", Wave = "GroundWave";
    const float FallSeconds = 0.11f, FlatSeconds = 0.1f, TallSeconds = 0.12f, SettleSeconds = 0.14f;
    const float WaveReach = 3.3f, WaveSeconds = 0.55f, SecondsBetweenRings = 0.07f;     // in steps of the grid
    const float WaveDepth = -0.27f, DepthLeftPerRing = 0.64f;                           // the punch shows two thirds of it
    const float Darkest = 0.16f;                        // of its light a cell loses while it is down

    static readonly Color inShade = new(0.6f, 0.62f, 0.6f);
    static readonly Vector3 falling = new(1.12f, 1.3f, 1), flat = new(1.24f, 0.72f, 1), tall = new(0.93f, 1.12f, 1);

    /// <summary>It comes down from above and is flat for a moment.</summary>
    public static void PlayLanding(DrawnObject drawnObject)
    {
        var (node, rest) = (drawnObject.Node, drawnObject.m_restingScale);
        Tween.Stop(node, Land);
        node.Scale = rest * falling;
        To(flat, FallSeconds, Ease.InQuad).Then(() => To(tall, FlatSeconds, Ease.OutQuad).Then(() => To(Vector3.One, TallSeconds + SettleSeconds, Ease.OutBack)));

        Tween To(Vector3 scale, float seconds, Ease ease) => Tween.Scale(node, rest * scale, seconds).With(ease).Named(Land);
    }

    /// <summary>The cells around it sink a little and rise again, ring by ring, with all that stands on them.</summary>
    public static void PlayGroundWave(Vector2 place, float weight = 1)
    {
        var (middleX, middleY) = Board.IndexAt(place);
        int reach = (int)WaveReach;
        for (int right = -reach; right <= reach; right++)
            for (int up = -reach; up <= reach; up++)
                if (MathF.Sqrt(right * right + up * up) is <= WaveReach and var ring && Board.Instance.GetCell(middleX + right, middleY + up) is { IsCovered: false } cell)
                {
                    var sinks = new Vector3(0, WaveDepth * weight * MathF.Pow(DepthLeftPerRing, ring), 0);
                    float wait = FallSeconds + ring * SecondsBetweenRings;
                    Sink(cell, sinks, wait);
                    if (cell.Occupant.Alive()?.m_localPositionAnimTarget is { } moved && (Tween.Count(moved) == 0 || Tween.Count(moved, Wave) > 0)) Tween.PunchMove(moved, sinks, WaveSeconds).After(wait).Named(Wave);
                }
    }

    static void Sink(Cell cell, Vector3 by, float wait)
    {
        Tween.PunchMove(cell.Node, by, WaveSeconds).After(wait).Named(Wave);
        if (cell.Node.Get<Sprite>() is not { } turf) return;

        Tween.Stop(cell.Node, Wave, "ColorTo", finish: true);
        float light = 1 - Darkest * by.Y / WaveDepth;
        Tween.Tint(turf, new(turf.Color.R * light, turf.Color.G * light, turf.Color.B * light, turf.Color.A), WaveSeconds / 4).With(Ease.OutQuad, Repeat.PingPong, times: 2).After(wait).Named(Wave);
        LayBedUnder(cell, turf, wait + WaveSeconds);
    }

    /// <summary>Dark turf where the cell rests: between two that sink by turns one would see the sky.</summary>
    static void LayBedUnder(Cell cell, Sprite turf, float seconds)
    {
        var bed = new Node("Bed", cell.Node.Parent) { WorldPosition = new(cell.Center, cell.Center.Y), Scale = cell.Node.Scale };
        var copy = bed.Add<Sprite>();
        (copy.Picture, copy.SharedMaterial, copy.Color, copy.Order) = (turf.Picture, turf.SharedMaterial, inShade, turf.Order - 1);
        bed.Add<Component_AutoKillTimer>().Init(seconds);
    }
}
