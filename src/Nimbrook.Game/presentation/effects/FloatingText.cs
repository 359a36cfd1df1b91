namespace Nimbrook;

/// <summary>A few words in the world that grow, stay for two seconds and close to a line. How they rise and fade is up to their template.</summary>
public sealed partial class FloatingText : Component
{
    const float LifeSeconds = 2, GrowSeconds = 0.3f, CloseSeconds = 0.15f;
    const float LineWidth = 1.1f, LineHeight = 0.45f, RaiseSeconds = 0.15f;

    static readonly List<FloatingText> shown = [];

    Vector2 place;                                      // in the world
    float? startHeight;                                 // in its parent, once it has been raised
    Vector2? flyTo;
    float flySeconds;
    Action? ended;

    /// <summary>At the end of its time, which becomes longer by the flight.</summary>
    public FloatingText FlyToPosition(Vector2 world, float seconds)
    {
        (flyTo, flySeconds) = (world, seconds);
        return this;
    }

    public FloatingText AddCompleteCallback(Action callback)
    {
        ended = callback;
        return this;
    }

    /// <summary>At a place of the world. Only templates with a label can say something.</summary>
    static FloatingText? Create(string template, string text, Vector3 position, float scale, float tilt = 0, bool isTerm = false)
    {
        if (PrefabDB.Find(template).Alive()?.Create() is not { } node) return null;
        if (node.Below<Label>() is not { } label)
        {
            GuiManager.ErrorMessage($"{template} has no label for \"{text}\"");
            node.Destroy();
            return null;
        }

        if (isTerm) label.Term = text;
        else label.Text = text;
        node.WorldPosition = position;
        node.Turn = Globals.Random(-tilt, tilt);
        node.Scale = Vector3.UnitZ;
        Tween.Scale(node, new(scale, scale, 1), GrowSeconds).With(Ease.OutBack);
        var made = node.Add<FloatingText>();
        made.place = new(position.X, position.Y);
        made.RaiseOthers();
        made.Run(made.Live());
        return made;
    }

    /// <summary>What was said here before and is still read makes room, a line for each.</summary>
    void RaiseOthers()
    {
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

    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(LifeSeconds - CloseSeconds);
        if (flyTo is { } there)
        {
            yield return Wait.Seconds(CloseSeconds);
            Tween.Move(Node, new(there, Node.WorldPosition.Z), flySeconds, world: true).With(Ease.InQuad);
            yield return Wait.Seconds(flySeconds - CloseSeconds);
        }
        Tween.Scale(Node, Vector3.UnitX + Vector3.UnitZ, CloseSeconds);
        yield return Wait.Seconds(CloseSeconds);

        ended?.Invoke();
        Node.Destroy();
    }
}
