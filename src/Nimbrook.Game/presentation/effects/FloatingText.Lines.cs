namespace Nimbrook;

// What is said in one place stands in lines: what was said before and is still read makes room.
public sealed partial class FloatingText
{
    const float LineWidth = 1.1f, LineHeight = 0.45f, RaiseSeconds = 0.15f;

    static readonly List<FloatingText> shown = [];

    Vector2 place;                                      // in the world
    float? startHeight;                                 // in its parent, once it has been raised

    void TakePlace(Vector3 position)
    {
        place = Globals.Vec2(position);
        float free = place.Y + LineHeight;
        foreach (var other in shown.Where(other => Math.Abs(other.place.X - place.X) < LineWidth && other.place.Y > place.Y - LineHeight).OrderBy(static other => other.place.Y))
        {
            if (other.place.Y >= free) break;

            other.RaiseBy(free - other.place.Y);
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
