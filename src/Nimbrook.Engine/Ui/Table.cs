/*
 * Sets the children that Arranging.Shown gives into a grid growing right and down from 0,0. While
 * entered, the table is known to UiLayout, and ArrangeIfChanged arranges only when the node's mark
 * differs from the one kept by the last run. Arrange measures the columns over all items before it
 * places any, since a later line may hold the widest.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Lays out children of different sizes from the upper left: each column as wide as its widest, each line as high as its highest.</summary>
public sealed class Table : Component, IArranges
{
    static readonly List<Node> items = [];
    int arranged;

    public int Columns { get; set; }                        // 0: all in one line
    public Vector2 Gap { get; set; }

    public new bool IsOn { get => base.IsOn; set { base.IsOn = value; if (value) Arrange(); } }

    internal override void Entered() { UiLayout.Add(this); arranged = 0; }
    internal override void Left() => UiLayout.Remove(this);
    void IArranges.ArrangeIfChanged() { if (arranged != Arranging.Mark(Node)) Arrange(); }

    public void Arrange()
    {
        Arranging.Shown(Node, items);
        arranged = Arranging.Mark(Node);
        int columns = Columns > 0 ? Columns : Math.Max(items.Count, 1);
        var widths = new float[columns];
        // With 2 columns, items 0 and 2 share widths[0]; if that comes to 30 and Gap.X is 10, the
        // second column starts at 40.
        for (int i = 0; i < items.Count; i++) widths[i % columns] = MathF.Max(widths[i % columns], Arranging.SizeOf(items[i]).X);

        float top = 0;
        for (int first = 0; first < items.Count; first += columns)
        {
            int end = Math.Min(first + columns, items.Count);
            float height = 0, left = 0;
            for (int i = first; i < end; i++) height = MathF.Max(height, Arranging.SizeOf(items[i]).Y);
            for (int i = first; i < end; i++)
            {
                Arranging.Put(items[i], new(left, top - height, left + widths[i - first], top), 0);
                left += widths[i - first] + Gap.X;
            }
            top -= height + Gap.Y;
        }
    }
}
