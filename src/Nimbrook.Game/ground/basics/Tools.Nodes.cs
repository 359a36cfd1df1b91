/*
 * Sets a node's placement in one call and gathers components from a sequence of nodes into a new
 * list.
 */
namespace XUtils;

// Trees of nodes. Places, turns and sizes are those within the parent.
public static partial class Tools
{
    static Node Place(Node node, Vector3 position, Quaternion? rotation, Vector3? scale)
    {
        node.Position = position;
        node.Rotation = rotation ?? Quaternion.Identity;
        node.Scale = scale ?? Vector3.One;
        return node;
    }

    /// <summary>
    /// Null or dead nodes are skipped. includeInactive counts only together with includeChild;
    /// otherwise a node gives at most one component.
    /// </summary>
    public static List<T> GetComponents<T>(IEnumerable<Node?> transList, bool includeChild = false, bool includeInactive = false) where T : Component
    {
        var found = new List<T>();
        foreach (var node in transList)
        {
            if (!node) continue;
            if (includeChild) node.AllBelow(found, includeInactive);
            else if (node.Get<T>().Alive() is { } component) found.Add(component);
        }
        return found;
    }
}
