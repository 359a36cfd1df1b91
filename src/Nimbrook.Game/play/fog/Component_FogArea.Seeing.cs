namespace Nimbrook;

// A sign of which the edge of the screen, a button or a counter hides a piece is neither seen nor touched: half a word invites nobody.
public sealed partial class Component_FogArea
{
    const float SecondsToGrow = 0.2f;

    internal bool IsSignReplaced;                       // something else stands there for a while

    internal bool IsWholeInView => boxCol is not { } board || FreeView.Shows(InWorld(board.Offset - board.Size / 2), InWorld(board.Offset + board.Size / 2));

    /// <summary>How much larger it is than where the game begins.</summary>
    internal static float SizeOfSign(float zoom) => CameraManager.Instance.Alive() is { } view ? MathF.Pow(zoom / view.StartingZoom, SteadinessOfSign) : 1;

    /// <summary>Where its sign can be read and tapped, in the world.</summary>
    internal Box? ShownSign => boxCol is { Node.IsShown: true } board && Sign is { IsShown: true } ? board.Bounds : null;

    Vector2 InWorld(Vector2 place) => Globals.Vec2(Node.ToWorld(new(place, 0)));

    void ShowOnlyWhole()
    {
        if (m_inCompletionPhase || boxCol is not { } board || Sign.Alive() is not { } sign) return;

        bool isWhole = IsWholeInView && !IsSignReplaced;
        m_progressMeter.Alive()?.ProgressBar.Alive()?.IsOn = isWhole;       // it lies in the interface, not on the sign
        if (sign.IsOn == isWhole) return;

        sign.IsOn = board.IsOn = isWhole;
        if (!isWhole) return;

        sign.Scale = new(0, 0, 1);
        Tween.Scale(sign, Vector3.One, SecondsToGrow).With(Ease.OutBack);
    }
}
