namespace XUtils;

public static partial class Tools
{
    public static Node Instantiate(Node template, Vector3 localPos, Quaternion localRotation) => Instantiate(template, null, localPos, localRotation, template.Scale);

    public static Node Instantiate(Node template, Node? parent, Vector3 localPos, Quaternion? localRotation = null, Vector3? localScale = null) =>
        Place(template.Copy(parent), localPos, localRotation, localScale);

    public static Node Instantiate(Template template, Node? parent, Vector3 localPos, Quaternion? localRotation = null, Vector3? localScale = null) =>
        Place(template.Create(parent), localPos, localRotation, localScale);

    /// <summary>Copies the node of a component and gives the copy's component.</summary>
    public static T? Instantiate<T>(T? template, Node? parent, Vector3 localPos, Quaternion? localRotation = null, Vector3? localScale = null) where T : Component =>
        template ? Instantiate(template.Node, parent, localPos, localRotation, localScale).Get<T>() : null;

    public static Node instantiateUI(Node template, Node parent) => template.Copy(parent);
    public static Node instantiateUI(Node template, Node parent, Vector3 localPos) => Instantiate(template, parent, localPos, template.Rotation, template.Scale);

    public static Node InstantiateRectTransform(Node rTrans, Node parent, Vector2 anchorPos, Vector3 localScale) =>
        Instantiate(rTrans, parent, new(anchorPos, rTrans.Position.Z), rTrans.Rotation, localScale);

    /// <summary>A copy that stands as the original does, for a tutorial to point at. Its movements stay behind.</summary>
    public static Node instantiateGuideUI(Node uiElement, Node parent, bool active)
    {
        var copy = instantiateUI(uiElement, parent, uiElement.Position);
        DestroyComponent<Clips>(copy);
        copy.IsOn = active;
        return copy;
    }

    public static void DestroyChildren(Node root)
    {
        for (int i = root.Children.Count - 1; i >= 0; i--) root.Children[i].Destroy();
    }

    public static void SetLayerRecursive(Node? trans, int layer) => Globals.SetLayerOnAll(trans, layer);

    /// <summary>The names from below the root down to the target: "Body/Flame".</summary>
    public static string GetUIAddress(Node root, Node targetGo)
    {
        string path = targetGo.Name;
        for (var node = targetGo.Parent; node && node != root && node.Parent; node = node.Parent) path = $"{node.Name}/{path}";
        return path;
    }

    public static T? GetComponent<T>(Node? trans, bool includeChild = false, bool includeInactive = false) where T : Component =>
        !trans ? null : includeChild ? trans.Get<T>().Alive() ?? trans.Below<T>(includeInactive) : trans.Get<T>();

    public static void DestroyComponent<T>(Node? trans, bool includeChild = false, bool includeInactive = false) where T : Component
    {
        foreach (var component in GetComponents<T>(trans, includeChild, includeInactive)) component.DestroyNow();
    }
}
