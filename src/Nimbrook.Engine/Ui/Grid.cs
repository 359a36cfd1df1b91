using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Lays out its shown children: when IsOn is set, even if it was on, when one comes or goes, and when asked.</summary>
public sealed class Grid : Component, IArranges
{
    const float GlideSeconds = 0.2f;
    static readonly List<Node> items = [];
    int arranged;

    public Vector2 Cell { get; set; }                       // 0: as large as the first child
    public int PerLine { get; set; }                        // 0: all in one line
    public bool Columns { get; set; }                       // fills columns instead of lines
    public Pivot From { get; set; }                         // the point of the whole that stays on the node
    public bool Even { get; set; }                          // a last line that isn't full stands in the middle
    public bool Glide { get; set; }                         // children that are already there glide to their new place

    public new bool IsOn { get => base.IsOn; set { base.IsOn = value; if (value) Arrange(); } }

    internal override void Entered() { UiLayout.Add(this); arranged = 0; }
    internal override void Left() => UiLayout.Remove(this);
    void IArranges.ArrangeIfChanged() { if (arranged != Arranging.Mark(Node)) Arrange(); }

    public void Arrange()
    {
        Arranging.Shown(Node, items);
        bool wasArranged = arranged != 0;
        arranged = Arranging.Mark(Node);
        if (items.Count == 0) return;

        var cell = Cell == default ? Arranging.SizeOf(items[0]) : Cell;
        int perLine = PerLine > 0 ? Math.Min(PerLine, items.Count) : items.Count, lines = (items.Count + perLine - 1) / perLine;
        var whole = Rect.Around(default, cell * (Columns ? new Vector2(lines, perLine) : new(perLine, lines)), From);
        float aside = Even ? (lines * perLine - items.Count) / 2f : 0;
        for (int i = 0; i < items.Count; i++)
        {
            var (along, across) = ((float)(i % perLine), i / perLine);
            if (across == lines - 1) along += aside;
            var place = Columns ? new Vector2(across, along) : new(along, across);
            var corner = new Vector2(whole.Left + place.X * cell.X, whole.Top - (place.Y + 1) * cell.Y);
            Arranging.Put(items[i], new(corner.X, corner.Y, corner.X + cell.X, corner.Y + cell.Y), Glide && wasArranged ? GlideSeconds : 0);
        }
    }
}
