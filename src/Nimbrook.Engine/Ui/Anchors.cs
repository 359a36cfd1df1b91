using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>How a widget holds on to the rectangle around it: with its four edges, or with its distance from one point. Copies keep it.</summary>
public readonly record struct Hold
{
    internal Pivot? Corner { get; init; }
    internal Vector4 Shares { get; init; }
    internal Vector4 Offsets { get; init; }
    internal Rect Last { get; init; }               // the rectangle that its place already allows for

    public bool Fills => Corner == null;
}

/// <summary>Puts widgets right when the rectangle they hold on to has changed. Between changes they may be moved freely.</summary>
static class Anchors
{
    public static void Update(ShownList<Widget> shown)
    {
        foreach (var widget in shown)
            if (widget.Held != null) Update(widget);
    }

    static void Update(Widget widget)
    {
        var hold = widget.Held!.Value;
        if (Around(widget) is not { } around || around == hold.Last) return;

        var node = widget.Node;
        if (hold.Corner is { } corner)
        {
            var moved = around.At(corner.Share()) - hold.Last.At(corner.Share());
            node.Position += new Vector3(moved, 0);
        }
        else
        {
            var (shares, by) = (hold.Shares, hold.Offsets);
            var min = around.At(new(shares.X, shares.Y)) + new Vector2(by.X, by.Y);
            var max = around.At(new(shares.Z, shares.W)) + new Vector2(by.Z, by.W);
            widget.Size = Vector2.Max(max - min, Vector2.Zero);
            node.Position = new(min + widget.Size * widget.Pivot.Share(), node.Position.Z);
            if (widget is Panel { ClipOffset: var scrolled }) node.Position -= new Vector3(scrolled, 0);
        }
        widget.Held = hold with { Last = around };
    }

    /// <summary>What a widget holds on to, in the units of its parent.</summary>
    static Rect? Around(Widget widget)
    {
        var parent = widget.Node.Parent.Alive();
        if (widget.HeldBy.Alive() is { } other)
        {
            if (other.Get<Widget>() is not { } target) return null;
            var inverse = Matrix4x4.Identity;
            if (parent != null && !Matrix4x4.Invert(parent.WorldMatrix, out inverse)) return null;
            return target.Area.Through(other.WorldMatrix * inverse);
        }

        // Reckoned upwards from the parent, so that a window that grows from nothing does not disturb what is in it.
        var toAround = Matrix4x4.Identity;
        bool straight = true;
        for (var node = parent; node != null; node = node.Parent.Alive())
        {
            if (AreaOf(node) is { } area)
            {
                if (straight) return area;
                return Matrix4x4.Invert(toAround, out var inverse) ? area.Through(inverse) : null;
            }
            toAround *= Matrix4x4.CreateScale(node.Scale) * Matrix4x4.CreateFromQuaternion(node.Rotation) * Matrix4x4.CreateTranslation(node.Position);
            straight = false;
        }
        return null;
    }

    static Rect? AreaOf(Node node)
    {
        if (node.Get<UiRoot>() is { } root) return Rect.Around(default, new(root.Width, root.Height), Pivot.Center);
        return node.Get<Widget>() is { } widget && widget.Area is { Width: > 0, Height: > 0 } area ? area : null;
    }
}
