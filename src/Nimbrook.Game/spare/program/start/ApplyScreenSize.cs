namespace Nimbrook;

/// <summary>Keeps a widget as large as the screen, whatever becomes of the window.</summary>
public sealed class ApplyScreenSize : Component
{
    const float SecondsBetweenLooks = 1;

    public Vector2 Scale = Vector2.One;                 // shares of the screen

    protected override void OnShown() => Run(ApplyRect());

    IEnumerator<Wait> ApplyRect()
    {
        while (true)
        {
            if (Node.Get<Widget>() is { } widget && Node.Above<UiRoot>() is { } screen)
                widget.Size = 2 * new Vector2(MathF.Ceiling(screen.Width / 2), MathF.Ceiling(screen.Height / 2)) * Scale;
            yield return Wait.Seconds(SecondsBetweenLooks);
        }
    }
}
