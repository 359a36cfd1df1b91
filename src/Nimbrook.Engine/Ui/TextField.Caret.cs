using System.Numerics;

namespace Nimbrook.Engine;

// The caret, and what is selected. Beside it the system shows its choice of Chinese and Japanese signs.
public sealed partial class TextField
{
    const float BlinkSeconds = 1, CaretWidth = 0.08f, CaretHeight = 1.2f, CaretMiddle = 0.33f;   // above the base line; in font sizes

    Bar? caret;
    double since;                                           // the caret was last moved: from then on it blinks
    Box place;                                              // of the caret, in pixels

    void ShowCaret()
    {
        if (!label || !caret) return;

        label!.Reveal(line.Caret);
        label.Selected = (line.From, line.To);
        var at = label.PlaceOf(line.Caret);
        caret!.Node.Position = new(at.X, at.Y + CaretMiddle * label.FontSize, 0);
        caret.Size = new Vector2(CaretWidth, CaretHeight) * label.FontSize;
        caret.Color = ink with { A = (Time.RealNow - since) % BlinkSeconds < BlinkSeconds / 2 ? ink.A : 0 };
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
    sealed class Bar : Widget
    {
        internal override void Build(QuadList quads) => quads.Add(Area.Left, Area.Bottom, Area.Right, Area.Top, Color.White);
    }
}
