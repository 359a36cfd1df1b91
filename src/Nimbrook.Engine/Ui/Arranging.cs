using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What grids and tables share.</summary>
static class Arranging
{
    const string Movement = "arrange";

    public static void Shown(Node parent, List<Node> into)
    {
        into.Clear();
        foreach (var child in parent.Children)
            if (child.IsOn) into.Add(child);
    }

    /// <summary>A number that changes when a child comes, goes or changes its place among the others.</summary>
    public static int Mark(Node parent)
    {
        var mark = new HashCode();
        foreach (var child in parent.Children)
            if (child.IsOn) mark.Add(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(child));
        return mark.ToHashCode() | 1;
    }

    public static Vector2 SizeOf(Node item) => item.Below<Widget>() is { } widget ? widget.Area.Size * new Vector2(item.Scale.X, item.Scale.Y) : default;

    /// <summary>Into the middle of its cell, wherever its own pivot is.</summary>
    public static void Put(Node item, Rect cell, float seconds)
    {
        var middle = item.Get<Widget>() is { } widget ? widget.Area.Center * new Vector2(item.Scale.X, item.Scale.Y) : default;
        var place = new Vector3(cell.Center - middle, item.Position.Z);
        Tween.Stop(item, Movement);
        if (seconds > 0 && item.IsShown) Tween.Move(item, place, seconds).With(Ease.OutQuad).Named(Movement);
        else item.Position = place;
    }
}
