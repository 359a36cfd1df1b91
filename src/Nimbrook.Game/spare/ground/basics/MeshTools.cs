namespace Nimbrook;

/// <summary>Measures what a tree of nodes draws. Nothing measured yet is a box without size at the origin.</summary>
public static class MeshTools
{
    /// <summary>As if the node stood at the origin, not turned. Direct children can be left out, with all below them.</summary>
    public static Box ComputerBounds(Node target, Func<Node, bool>? ignoreFunc = null)
    {
        var (place, turn) = (target.WorldPosition, target.WorldRotation);
        (target.WorldPosition, target.WorldRotation) = (Vector3.Zero, Quaternion.Identity);

        Vector3 max = default, min = default, center = default;
        var bounds = ClacBounds(target, ref max, ref min, ref center, ignoreFunc);

        (target.WorldPosition, target.WorldRotation) = (place, turn);
        return bounds;
    }

    public static Box ClacBounds(Node obj, ref Vector3 max, ref Vector3 min, ref Vector3 center, Func<Node, bool>? ignoreFunc = null)
    {
        if (obj.Get<Drawing>().Alive() is { } own) (max, min) = (own.Bounds.Max, own.Bounds.Min);
        RecursionClacBounds(obj, ref max, ref min, ignoreFunc);
        ClacCenter(out center, max, min);
        return Box.Between(min, max);
    }

    public static void RecursionClacBounds(Node obj, ref Vector3 max, ref Vector3 min, Func<Node, bool>? ignoreFunc = null)
    {
        foreach (var child in obj.Children)
        {
            if (child.Get<Drawing>().Alive() is { } drawing)
            {
                if (ignoreFunc?.Invoke(child) == true) continue;

                var bounds = drawing.Bounds;
                (max, min) = max == default && min == default ? (bounds.Max, bounds.Min) : (Vector3.Max(max, bounds.Max), Vector3.Min(min, bounds.Min));
            }
            RecursionClacBounds(child, ref max, ref min);
        }
    }

    public static void ClacCenter(out Vector3 center, Vector3 max, Vector3 min) => center = (max + min) / 2;
}
