namespace Nimbrook;

/// <summary>A place behind everything. In windows of another shape it keeps its own and grows until no edge of it shows.</summary>
public sealed class CoversScreen : Component
{
    protected override void OnShown()
    {
        Screen.Resized += Cover;
        Cover();
    }

    protected override void OnHidden() => Screen.Resized -= Cover;

    void Cover()
    {
        if (Node.Get<Widget>() is { } place && Node.Above<UiRoot>() is { } root) place.Size *= MathF.Max(root.Width / place.Size.X, root.Height / place.Size.Y);
    }
}
