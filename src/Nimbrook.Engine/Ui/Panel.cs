using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Groups widgets: one depth, one clip rectangle. Numbers its widgets.</summary>
/// <remarks>With depth 0 it stands where it is in the tree; any other depth places it among all panels.</remarks>
public sealed class Panel : Widget
{
    Box? clip;
    bool isWindow;
    Vector2 clipOffset;
    readonly ClipArea area = new();

    /// <summary>Nothing below is seen outside it. In the panel's units; the offset is added. Scroll views have one as large as their panel.</summary>
    public Box? Clip
    {
        get => clip ?? (isWindow && base.Area is var own ? new Box(new(own.Center, 0), new(own.Size, 0)) : null);
        set { if (clip != value) { clip = value; PanelOrder.MarkOnly(this); ClipMoved?.Invoke(this); } }
    }
    public Vector2 ClipOffset { get => clipOffset; set { if (clipOffset != value) { clipOffset = value; ClipMoved?.Invoke(this); } } }
    public event Action<Panel>? ClipMoved;

    internal bool IsWindow { set { isWindow = value; PanelOrder.MarkOnly(this); } }
    internal bool IsClipping => clip != null || isWindow;

    // What the drawing order keeps of it.
    internal List<PanelContent> Content { get; } = [];      // directly on it
    internal List<Drawing> Ruled { get; } = [];             // the sprites and particles among them
    internal int RuledIn;                                   // round
    internal PanelSurroundings Surroundings = new(null, null, 1, 0, Layer.Default, 0);
    internal bool IsStale, IsNumbered;
    internal bool IsPlaced;                                 // by its own depth
    internal int LastQueue;

    (Layer, int) knownLayer;

    internal bool HasOtherLayer => knownLayer != (Layer, Order);
    internal void TakeLayer() => knownLayer = (Layer, Order);

    internal override void Entered()
    {
        base.Entered();
        PanelOrder.Add(this);
    }

    internal override void Left()
    {
        base.Left();
        PanelOrder.Remove(this);
    }

    internal override Rect Area
    {
        get
        {
            var own = clip is { } box ? Rect.Around(new(box.Center.X, box.Center.Y), new(box.Size.X, box.Size.Y), Pivot.Center) : base.Area;
            return new(own.Left + clipOffset.X, own.Bottom + clipOffset.Y, own.Right + clipOffset.X, own.Top + clipOffset.Y);
        }
    }

    /// <summary>What it lets through: its own rectangle within that of the panel around it.</summary>
    internal ClipArea? ShownArea(ClipArea? around)
    {
        if (clip == null && !isWindow) return around;

        var shown = Area.Through(Node.WorldMatrix);
        (area.Min, area.Max) = (new(shown.Left, shown.Bottom), new(shown.Right, shown.Top));
        if (around != null) (area.Min, area.Max) = (Vector2.Max(area.Min, around.Min), Vector2.Min(area.Max, around.Max));
        return area;
    }
}

/// <summary>What a panel puts in order: its widgets, panels that stand among them, and sprites or particles, which have the depth of the widget around them.</summary>
readonly record struct PanelContent(Drawing Drawing, int Depth);
