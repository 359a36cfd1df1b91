/*
 * Shows the caret and the selection as two plain widgets below the label's node. ShowMarks makes
 * them and HideMarks destroys them; between the two, ShowCaret places them from the label's and
 * line's state, and does nothing while one is missing. TellPlace then passes the caret's rectangle
 * on screen to the backend, but only when it has changed.
 */
using System.Numerics;

namespace Nimbrook.Engine;

// The caret, what is selected, and where the system shows its choice of Chinese and Japanese signs.
public sealed partial class TextField
{
    const float BlinkSeconds = 1, CaretWidth = 0.08f, Below = 0.3f, Above = 0.95f;      // from the base line, in font sizes
    const float SelectionAlpha = 0.25f;

    Mark? caret, selection;
    double since;                                           // the caret was last moved: from then on it blinks
    Box place;                                              // of the caret, in pixels

    void ShowMarks()
    {
        since = Time.RealNow;
        // Forgets the place told last, so that new marks are reported even where the old caret
        // stood.
        place = default;
        caret = new Node("Caret", label!.Node).Add<Mark>();
        selection = new Node("Selection", label.Node).Add<Mark>();
        selection.Depth = label.Depth - 1;
        selection.Color = ink with { A = SelectionAlpha };
    }

    void HideMarks()
    {
        caret.Alive()?.Node.Destroy();
        selection.Alive()?.Node.Destroy();
    }

    void ShowCaret()
    {
        if (!label || !caret || !selection) return;

        label!.Reveal(line.Caret);
        float width = label.FontSize * CaretWidth;
        var at = label.PlaceOf(line.Caret);
        caret!.Stand(at.X - width / 2, at.X + width / 2, at.Y, label.FontSize);
        // Counted from the last move: 0.3 seconds after it the caret has the ink's alpha, at 0.7
        // it has none. Resetting since therefore shows it at once.
        caret.Color = ink with { A = (Time.RealNow - since) % BlinkSeconds < BlinkSeconds / 2 ? ink.A : 0 };
        selection!.Stand(label.Inside(label.PlaceOf(line.From).X), label.Inside(label.PlaceOf(line.To).X), at.Y, label.FontSize);
        TellPlace();
    }

    void TellPlace()
    {
        if (UiHits.CameraOf(Node) is not { } camera) return;

        var corners = caret!.WorldCorners;
        var now = Box.Between(new(camera.ToScreen(new(corners[0], 0)), 0), new(camera.ToScreen(new(corners[2], 0)), 0));
        if (now == place) return;

        place = now;
        App.Backend.TakeText(true, now);
    }

    /// <summary>A plain rectangle.</summary>
    sealed class Mark : Widget
    {
        public void Stand(float left, float right, float baseLine, float fontSize)
        {
            // At font size 20 it is 25 high with its middle 6.5 above the base line, so it reaches
            // from 6 below to 19 above.
            Size = new(right - left, (Above + Below) * fontSize);
            Node.Position = new((left + right) / 2, baseLine + (Above - Below) / 2 * fontSize, 0);
        }

        internal override void Build(QuadList quads) => quads.Add(Area.Left, Area.Bottom, Area.Right, Area.Top, Color.White);
    }
}
