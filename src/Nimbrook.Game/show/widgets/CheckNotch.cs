namespace Nimbrook;

/// <summary>Keeps away from a notch at the left edge of the screen: what fills the screen begins beside it, anything else moves over.</summary>
public sealed class CheckNotch : Component
{
    float moved;

    protected override void OnShown()
    {
        Screen.Resized += Match;
        Match();
    }

    protected override void OnHidden() => Screen.Resized -= Match;

    void Match()
    {
        if (Node.Get<Widget>() is not { } widget || Node.Above<UiRoot>() is not { } root) return;

        float notch = QuenbySdk.GetNotchHeight() * root.UnitsPerPixel;
        if (notch == moved) return;

        if (widget.Held is { Fills: true }) widget.Anchor(null, offsets: new(notch, 0, 0, 0));
        else Node.Position += new Vector3(notch - moved, 0, 0);
        moved = notch;
    }
}
