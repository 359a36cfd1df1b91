/*
 * Makes nodes from templates, given by name or directly, and puts them at a position. Names go
 * through Create, which looks them up in PrefabDB, and CreateFromPrefabAt then makes the node. The
 * tasks are already complete when awaited, so the code after an await goes on at once.
 */
namespace Nimbrook;

// Things made from templates. Everything is there when a call returns; an await does not wait.
public sealed partial class Globals
{
    /// <summary>"Root" is a new empty node.</summary>
    public static Task<Node?> CreateFromPrefab(string prefabName) => Task.FromResult(Create(prefabName));

    static Node? Create(string prefabName)
    {
        // Caught before the lookup, so this name needs no template.
        if (prefabName == PrefabDB.kPrefabName_Root) return CreateNewRoot();

        var template = PrefabDB.Find(prefabName);
        // There is no return here: the null goes on, adds a warning and ends as a null node.
        if (!template) Log.Error($"CreateFromPrefab prefabName:{prefabName} is null.");
        return CreateFromGameObject(template);
    }

    public static Node? CreateFromGameObject(Template? template) => CreateFromPrefabAt(template, Vector3.Zero);

    public static Node? CreateFromPrefabAt(Template? template, Vector3 position)
    {
        if (!template)
        {
            Log.Warn("Trying to create from a prefab that is null! Oh Noes! (Yes, you are passing in NULL to a Globals::Create call)");
            return null;
        }

        var node = template!.Create();
        node.WorldPosition = position;
        return node;
    }

    /// <summary>Fails when there is no such template.</summary>
    public static async Task<Node> CreateFromPrefabAt(string prefabName, Vector3 position, Action<Node>? endCall = null)
    {
        var node = await CreateFromPrefab(prefabName);
        if (!node) throw new InvalidOperationException($"There is no template \"{prefabName}\".");

        node!.WorldPosition = position;
        // Called after the position is set, so endCall finds the node in its place.
        endCall?.Invoke(node);
        return node;
    }

    public static Node CreateNewRoot() => new("Root");
}
