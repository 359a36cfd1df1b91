namespace Nimbrook;

// What is said in one place stands in lines: what was said before and is still read makes room.
public sealed partial class FloatingText
{
    const float LineWidth = 1.1f, LineHeight = 0.45f, RaiseSeconds = 0.15f;

    const float SamePlace = 0.4f, SameTime = 0.3f;

    static readonly List<FloatingText> shown = [];

    Vector2 place;                                      // in the world
    float? highest;                                     // of praise: nothing but more praise raises it farther
    int points;                                         // that it tells of
    float? startHeight;                                 // in its parent, once it has been raised

    /// <summary>Points that come together are one number.</summary>
    static void ShowPoints(int points, Vector3 position, float scale)
    {
        var sum = shown.Find(one => one.points > 0 && one.m_lifetime.TimeLeft > k_secondsToLive - SameTime && Vector2.Distance(one.place, Globals.Vec2(position)) < SamePlace);
        if (!sum) sum = ShowGain(FloatingTextManager.PointsAmountPrefabName, points, position, scale, Tilt);
        if (!sum) return;

        sum.points += points;
        sum.Node.Below<Label>()!.Text = $"+{sum.points}";
    }

    void TakePlace(Vector3 position)
    {
        place = Globals.Vec2(position);
        float free = place.Y + LineHeight;
        foreach (var other in shown.Where(other => Math.Abs(other.place.X - place.X) < LineWidth && other.place.Y > place.Y - LineHeight).OrderBy(static other => other.place.Y))
        {
            if (other.place.Y >= free) break;

            float missing = free - other.place.Y;
            other.RaiseBy(highest == null && other.highest is { } limit ? Math.Clamp(limit - other.place.Y, 0, missing) : missing);
            free += LineHeight;
        }
        shown.Add(this);
    }

    void RaiseBy(float height)
    {
        const string raise = "Raise";
        place.Y += height;
        startHeight = (startHeight ?? Node.Position.Y) + height;
        Tween.Stop(Node, raise);
        Tween.Move(Node, new(float.NaN, startHeight.Value, float.NaN), RaiseSeconds).Named(raise);
    }

    protected override void OnDestroyed() => shown.Remove(this);
}
