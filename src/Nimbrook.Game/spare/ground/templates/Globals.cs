/*
 * Creates a node from a named template, places and turns it, and only then calls endCall. The
 * returned task is already complete.
 */
namespace Nimbrook;

public partial class Globals
{
    /// <summary>Null when there is no such template.</summary>
    public static Task<Node?> CreateFromPrefabAt(string prefabName, Vector3 position, Quaternion rotation, Action<Node>? endCall = null)
    {
        var template = PrefabDB.Find(prefabName);
        // endCall isn't called in this case.
        if (!template) return Task.FromResult<Node?>(null);

        var node = CreateFromPrefabAt(template, position)!;
        node.WorldRotation = rotation;
        endCall?.Invoke(node);
        return Task.FromResult<Node?>(node);
    }
}
