namespace Nimbrook;

public static partial class UExt
{
    public static bool SetEnable(this Component? com, bool flag)
    {
        if (!com) return false;

        com.IsOn = flag;
        return true;
    }

    public static bool SetEnableComponent<T>(this Component? com, bool enable) where T : Component => com && com.Node.Get<T>().SetEnable(enable);

    public static void SetX(this Component? com, float x) => com.SetPos(com ? com.Node.WorldPosition with { X = x } : default);
    public static void SetY(this Component? com, float y) => com.SetPos(com ? com.Node.WorldPosition with { Y = y } : default);
    public static void AddY(this Component? com, float y) => com.SetPos(com ? com.Node.WorldPosition + new Vector3(0, y, 0) : default);

    public static void SetPos(this Component? com, Vector3 pos)
    {
        if (com) com.Node.WorldPosition = pos;
    }

    /// <summary>Destroys the whole node of the component.</summary>
    public static void DestroyObject(this Component? o)
    {
        if (o) o.Node.Destroy();
    }

    public static T SafeGetComponent<T>(this Node o) where T : Component, new() => o.GetOrAdd<T>();
    public static T GetOrAddComponent<T>(this Node go) where T : Component, new() => go.GetOrAdd<T>();

    public static bool RemoveComponent<T>(this Component? com) where T : Component
    {
        var found = com ? com.Node.Get<T>() : null;
        found.DestroySelf();
        return found;
    }

    public static T? GetComponentInChildrenWithoutSelf<T>(this Node self) where T : Component
    {
        foreach (var child in self.Children)
            if (child.IsOn && child.Below<T>() is { } found) return found;
        return null;
    }

    /// <summary>Puts the node and all below it into a group of nodes.</summary>
    public static void ChangeLayer(this Node trans, string targetLayer) => Globals.SetLayerOnAll(trans, Groups.Named(targetLayer));

    public static bool ContainsLayer(this int aLayerMask, int aLayer) => (aLayerMask & 1 << aLayer) != 0;
}
