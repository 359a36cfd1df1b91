namespace Nimbrook;

// A sign of which the edge of the screen or a button hides a piece is neither seen nor, in the camp, touched: half a word invites nobody.
public sealed partial class Component_FogArea
{
    const float BelowCounters = 0.915f, LeftCounters = 0.2f, HeightOfButtons = 0.19f, LeftButtons = 0.25f, RightButtons = 0.69f;     // of the view, from its lower left corner
    const float SecondsToGrow = 0.2f;

    internal bool IsWholeInView
    {
        get
        {
            if (boxCol is not { } board || CameraManager.Camera is not { } camera) return true;

            var size = new Vector2(Screen.Width, Screen.Height);
            var low = camera.ToScreen(Node.ToWorld(new(board.Offset - board.Size / 2, 0))) / size;
            var high = camera.ToScreen(Node.ToWorld(new(board.Offset + board.Size / 2, 0))) / size;
            return low.X > 0 && low.Y > 0 && high.X < 1 && high.Y < 1 && (high.Y < BelowCounters || high.X < LeftCounters) && (low.Y > HeightOfButtons || low.X > LeftButtons && high.X < RightButtons);
        }
    }

    void ShowOnlyWhole()
    {
        if (boxCol is not { } board || Sign.Alive() is not { } sign) return;

        bool isWhole = IsWholeInView;
        m_progressMeter.Alive()?.ProgressBar.Alive()?.IsOn = isWhole;       // it lies in the interface, not on the sign
        if (sign.IsOn == isWhole) return;

        sign.IsOn = board.IsOn = isWhole;
        if (!isWhole) return;

        sign.Scale = new(0, 0, 1);
        Tween.Scale(sign, Vector3.One, SecondsToGrow).With(Ease.OutBack);
    }
}
