namespace Nimbrook;

/// <summary>Makes things of the interface by the address of their template, and keeps what is given back for the next who asks.</summary>
public sealed partial class UIPoolManager : Component
{
    public static UIPoolManager Instance = null!;

    readonly Dictionary<string, Queue<Node>> gOPoollDict = [];

    /// <summary>Shown when the callback gets it; null when there is no such template.</summary>
    public void SpawnAsync(string pathKey, Node? parent, Action<Node?>? CB = null) => Hand(Take(pathKey, parent).Alive() ?? Make(pathKey, parent), CB);

    /// <summary>The callback gets it before it is shown.</summary>
    public Node? Spawn(string poolKey, Template? template, Node? parent, Action<Node>? cb = null, Vector3 localPosition = default, Quaternion? localRotation = null, Vector3? localScale = null)
    {
        if (Waiting(poolKey) is not { } waiting) return CreateOne(template, parent, cb, localPosition, localRotation, localScale);

        Place(waiting, parent, localPosition, localRotation, localScale);
        cb?.Invoke(waiting);
        waiting.IsOn = true;
        return waiting;
    }

    public Node? CreateOne(Template? template, Node? parent, Action<Node>? cb = null, Vector3 localPosition = default, Quaternion? localRotation = null, Vector3? localScale = null)
    {
        if (!template) return null;

        var node = template.Create(parent);
        Place(node, parent, localPosition, localRotation, localScale);
        cb?.Invoke(node);
        node.IsOn = true;
        return node;
    }

    /// <summary>Gives a thing back. One more than the limit stays; without a key, or with a limit below 0, it is destroyed.</summary>
    public void UnSpawn(string pathKey, Node? gO, int maxCycleCount)
    {
        if (!gO || gO.Parent == Node) return;   // given back already

        gO.IsOn = false;
        if (maxCycleCount < 0 || pathKey == "" || CountOf(pathKey) > maxCycleCount)
        {
            gO.Destroy();
            return;
        }
        gO.Attach(Node, keepWorld: false);
        (gO.Position, gO.Rotation) = (Vector3.Zero, Quaternion.Identity);
        if (!gOPoollDict.TryGetValue(pathKey, out var waiting)) gOPoollDict[pathKey] = waiting = new();
        waiting.Enqueue(gO);
    }

    int CountOf(string pathKey) => gOPoollDict.TryGetValue(pathKey, out var waiting) ? waiting.Count : 0;

    Node? Waiting(string pathKey)
    {
        if (!gOPoollDict.TryGetValue(pathKey, out var waiting)) return null;

        while (waiting.TryDequeue(out var node))
            if (node) return node;
        return null;
    }

    Node? Take(string pathKey, Node? parent)
    {
        if (Waiting(pathKey) is not { } node) return null;

        Place(node, parent);
        node.IsOn = true;
        return node;
    }

    Node? Make(string pathKey, Node? parent)
    {
        var template = AddressableManager.LoadAsset<Template>(pathKey.Replace('\\', '/'));
        if (!template) Log.Error($"pathKey:{pathKey} is null.");
        return CreateOne(template, parent);
    }

    static Node? Hand(Node? made, Action<Node?>? to)
    {
        to?.Invoke(made);
        return made;
    }

    static void Place(Node node, Node? parent, Vector3 position = default, Quaternion? rotation = null, Vector3? scale = null)
    {
        if (node.Parent != parent) node.Attach(parent, keepWorld: false);
        (node.Position, node.Rotation, node.Scale) = (position, rotation ?? Quaternion.Identity, scale ?? Vector3.One);
    }

    protected override void OnCreated() => Instance = this;
}
