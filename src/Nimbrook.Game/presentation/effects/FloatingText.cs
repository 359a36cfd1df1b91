namespace Nimbrook;

/// <summary>A few words in the world that grow, stay for two seconds and close to a line. How they rise and fade is up to their template.</summary>
public sealed partial class FloatingText : Component
{
    const float LifeSeconds = 2, GrowSeconds = 0.3f, CloseSeconds = 0.15f;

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
        made.Run(made.Live());
        return made;
    }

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
