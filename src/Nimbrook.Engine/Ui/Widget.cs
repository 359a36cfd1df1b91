using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A rectangle on a panel. Its alpha multiplies into everything below it. By itself it draws nothing, but can be touched.</summary>
public class Widget : Drawing, IShown
{
    Vector2 size;
    Pivot pivot;
    int depth;
    float alpha = 1;

    public virtual Vector2 Size { get => size; set { if (size != value) { size = value; Redraw(); } } }
    public Pivot Pivot { get => pivot; set { if (pivot != value) { pivot = value; Redraw(); } } }
    public int Depth { get => depth; set { if (depth != value) { depth = value; PanelOrder.Mark(Node); } } }
    public float Alpha { get => alpha; set { if (alpha != value) { alpha = value; PanelOrder.Fade(this); } } }

    /// <summary>Its place in the drawing order. Panels count in steps of 4, so that other drawings fit between.</summary>
    public int Queue => PanelQueue >= 0 ? PanelQueue : PanelOrder.FirstQueue;

    /// <summary>Bottom left, top left, top right, bottom right.</summary>
    public Vector2[] WorldCorners
    {
        get
        {
            var (area, matrix) = (Area, Node.WorldMatrix);
            return [Vector2.Transform(new(area.Left, area.Bottom), matrix), Vector2.Transform(new(area.Left, area.Top), matrix),
                Vector2.Transform(new(area.Right, area.Top), matrix), Vector2.Transform(new(area.Right, area.Bottom), matrix)];
        }
    }

    /// <summary>Holds the four edges at shares of another node's rectangle (null: of the widget around it, else of the screen), moved by offsets.</summary>
    public void Anchor(Node? to, float left = 0, float bottom = 0, float right = 1, float top = 1, Vector4 offsets = default) =>
        (HeldBy, Held) = (to, new Hold { Shares = new(left, bottom, right, top), Offsets = offsets });

    /// <summary>From now on its position is the distance from a point of the widget around it, else of the screen.</summary>
    public void Anchor(Pivot corner) => (HeldBy, Held) = (null, new Hold { Corner = corner });

    public Hold? Held { get; set; }
    public Node? HeldBy { get; set; }

    int IShown.ShownPlace { get; set; }

    internal virtual Rect Area => Rect.Around(default, Size, Pivot);

    internal override void Entered()
    {
        base.Entered();
        UiLayout.Add(this);
    }

    /// <summary>What was set, not what follows from the picture or the text.</summary>
    internal override void TakeOver(Component original, Func<Thing?, Thing?> inCopy)
    {
        base.TakeOver(original, inCopy);
        size = ((Widget)original).size;
    }

    internal override void Left()
    {
        base.Left();
        UiLayout.Remove(this);
    }
}
