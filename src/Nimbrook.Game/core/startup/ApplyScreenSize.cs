namespace Nimbrook;

/// <summary>Keeps a widget as large as the screen, whatever becomes of the window.</summary>
public sealed class ApplyScreenSize : Component
{
    const float ManualHeight = 1080;                    // of the virtual screen
    const float SecondsBetweenLooks = 1;

    public Vector2 Scale = Vector2.One;                 // shares of the screen

    protected override void OnShown() => Run(ApplyRect());

    IEnumerator<Wait> ApplyRect()
    {
        while (true)
        {
            float unit = ManualHeight / Screen.Height;
            if (Node.Get<Widget>() is { } widget) widget.Size = 2 * new Vector2(MathF.Ceiling(Screen.Width * unit / 2), MathF.Ceiling(Screen.Height * unit / 2)) * Scale;
            yield return Wait.Seconds(SecondsBetweenLooks);
        }
    }
}
