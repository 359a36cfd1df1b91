namespace Nimbrook.Engine;

/// <summary>
/// Makes a window as high as what it says. Below the ribbon its parts stand in rows: what has the same height in the template is one row.
/// Whatever sits on the upper edge stays there.
/// </summary>
public sealed class FittedPaper : Component
{
    const float Between = 32, Below = 62;                   // units: from row to row, and to the lower edge
    const float OnEdge = 90;                                // so near to it a part belongs to the edge
    const string Light = "Rays";                            // shines past its row

    public Image Window = null!;
    public float Above = 100;                               // from the upper edge to the first row

    readonly List<(Node Part, float FromEdge)> edge = [];
    readonly List<(Node Part, float Height)> rows = [];     // from above, as the template has them
    int shown;

    protected override void OnStarted()
    {
        float top = Window.Node.Position.Y + Window.Size.Y / 2;
        foreach (var part in Node.Children.Where(part => part != Window.Node))
            if (part.Position.Y > top - OnEdge) edge.Add((part, part.Position.Y - top));
            else rows.Add((part, part.Position.Y));
        rows.Sort(static (a, b) => b.Height.CompareTo(a.Height));
    }

    protected override void OnFrame()
    {
        if (shown == What()) return;

        shown = What();
        var filled = rows.GroupBy(static row => row.Height, static row => row.Part).Select(static row => (Parts: row.ToList(), Height: row.Max(HeightOf))).Where(static row => row.Height > 0).ToList();
        float height = Above + Below + filled.Sum(static row => row.Height) + Between * Math.Max(0, filled.Count - 1), y = height / 2;
        Window.Node.Position = Window.Node.Position with { Y = 0 };
        Window.Size = Window.Size with { Y = height };
        foreach (var (part, fromEdge) in edge) part.Position = part.Position with { Y = y + fromEdge };

        y -= Above;
        foreach (var (parts, high) in filled)
        {
            foreach (var part in parts) part.Position = part.Position with { Y = y - high / 2 };
            y -= high + Between;
        }
    }

    /// <summary>Changes with each text, and with what is there.</summary>
    int What()
    {
        var hash = new HashCode();
        foreach (var (part, _) in rows)
        {
            hash.Add(part.IsOn);
            if (part.Get<Label>() is { } label) hash.Add(label.Text);
        }
        return hash.ToHashCode();
    }

    static float HeightOf(Node part) => !part.IsOn || part.Name == Light ? 0
        : part.Get<Label>() is { } label ? label.Text == "" ? 0 : label.Measure(label.Text).Y
        : (part.Get<Widget>() is { } widget ? widget.Size.Y : 0) * part.Scale.Y;
}
