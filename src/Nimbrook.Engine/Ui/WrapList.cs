using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A long list on few nodes: nodes that leave the view come back at the other end with a new index.</summary>
/// <remarks>Indices follow the axes: to the right they grow, downwards they go 0, -1, -2.</remarks>
public class WrapList : Component
{
    protected readonly List<Node> items = [];
    Panel? panel;
    ScrollView? view;

    public int ItemSize { get; set; } = 100;
    public int First { get; set; }
    public int Last { get; set; }                           // equal to First: endless
    public bool HideOutside { get; set; } = true;
    public Action<Node, int, int>? Fill { get; set; }       // node, its place, its index

    protected bool IsFirstTime { get; private set; } = true;
    protected bool IsHorizontal => view.Alive()?.Horizontal == true;

    internal override void Entered()
    {
        panel = Node.Above<Panel>();
        view = Node.Above<ScrollView>();
        if (panel == null) return;

        panel!.ClipMoved += Moved;
        if (IsFirstTime) LineUp();
        Wrap();
        IsFirstTime = false;
    }

    internal override void Left() { if (panel) panel!.ClipMoved -= Moved; }

    void Moved(Panel panel) => Wrap();

    /// <summary>Takes the children in the order in which they stand, and puts them one after the other.</summary>
    protected void LineUp()
    {
        items.Clear();
        items.AddRange(Node.Children);
        items.Sort((a, b) => IsHorizontal ? a.Position.X.CompareTo(b.Position.X) : b.Position.Y.CompareTo(a.Position.Y));
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Position = IsHorizontal ? new(i * ItemSize, 0, 0) : new(0, -i * ItemSize, 0);
            Place(items[i], i);
        }
    }

    /// <summary>Sends what is further away than half of the row to its other end.</summary>
    protected virtual void Wrap()
    {
        if (!panel || !Matrix4x4.Invert(Node.WorldMatrix, out var toOwn)) return;

        var seen = panel!.Area.Through(panel.Node.WorldMatrix * toOwn);
        float row = ItemSize * items.Count, middle = IsHorizontal ? seen.Center.X : seen.Center.Y, reach = (IsHorizontal ? seen.Width : seen.Height) / 2 + ItemSize;
        bool allFound = true;
        for (int i = 0; i < items.Count; i++)
        {
            float place = Along(items[i]);
            int rows = (int)MathF.Round((middle - place) / row);
            if (rows != 0)
            {
                float wanted = place + rows * row;
                if (First == Last || IndexAt(wanted) >= First && IndexAt(wanted) <= Last)
                {
                    var position = items[i].Position;
                    items[i].Position = IsHorizontal ? position with { X = wanted } : position with { Y = wanted };
                    place = wanted;
                    Place(items[i], i);
                }
                else allFound = false;
            }
            if (HideOutside && Ui.Pressed() != items[i]) items[i].IsOn = MathF.Abs(place - middle) < reach;
        }
        if (!view) return;
        view!.KeepInside = !allFound;
        view.ContentChanged();
    }

    protected virtual void Place(Node item, int place) => Fill?.Invoke(item, place, IndexAt(Along(item)));

    protected int IndexAt(float along) => (int)MathF.Round(along / ItemSize);
    float Along(Node item) => IsHorizontal ? item.Position.X : item.Position.Y;
}
