namespace Nimbrook;

/// <summary>Measures what a tree of nodes draws.</summary>
public static class MeshTools
{
    /// <summary>As if the node stood at the origin, not turned. Direct children can be left out, with all below them.</summary>
    public static Box ComputerBounds(Node target, Func<Node, bool>? ignoreFunc = null)
    {
        var (place, turn) = (target.WorldPosition, target.WorldRotation);
        (target.WorldPosition, target.WorldRotation) = (Vector3.Zero, Quaternion.Identity);

        var drawings = new List<Drawing>();
        if (target.Get<Drawing>().Alive() is { } own) drawings.Add(own);
        foreach (var child in target.Children)
            if (ignoreFunc == null || child.Get<Drawing>() == null || !ignoreFunc(child)) child.AllBelow(drawings, hidden: true);
        var bounds = Globals.Around(drawings);

        (target.WorldPosition, target.WorldRotation) = (place, turn);
        return bounds ?? default;
    }
}
