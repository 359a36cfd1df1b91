namespace Nimbrook;

// Things of the world as mere pictures.
public sealed partial class Globals
{
    const string FallbackLayer = "Default";
    static readonly Vector3 ScaleWithoutSize = new(0.5f);

    public static void RemoveShadows(DrawnObject obj)
    {
        var shadows = new List<ShadowCompanion>();
        (obj.m_root.Alive() ?? obj.Node).AllBelow(shadows, hidden: true);
        foreach (var shadow in shadows) shadow.TurnOffShadow();
    }

    /// <summary>A copy that only looks like the thing: nothing of it lives.</summary>
    public static async Task<Node?> CreateFromPrefabForShow(string prefabName, Node? parent, bool closeShadow)
    {
        var thing = await CreateFromPrefab(prefabName);
        if (!thing) return null;

        Settle(thing, parent);
        if (closeShadow)
        {
            thing!.Child("Shadow_Ellipse").TrySetActive(false);
            if (thing.Get<DrawnObject>().Alive() is { } living) RemoveShadows(living);
        }

        var components = new List<Component>();
        thing!.AllBelow(components, hidden: true);
        foreach (var component in components)
        {
            if (component is Drawing) component.IsOn = true;
            else component.Destroy();
        }
        return thing;
    }

    static void Settle(Node? node, Node? parent)
    {
        node!.Attach(parent, keepWorld: false);
        (node.Position, node.Rotation, node.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    /// <summary>Makes the larger side of what the node itself draws as long as told.</summary>
    public static void SetLocalScaleToXOnLargestSide(Node obj, float largestSideTargetSize)
    {
        var drawing = obj.Get<Drawing>();
        if (!drawing)
        {
            Log.Error("SetLocalScaleToXOnLargestSide component not found on the object.");
            return;
        }

        var size = drawing.Bounds.Size;
        float factor = largestSideTargetSize / Math.Max(size.X, size.Y);
        obj.Scale = size.X == 0 || size.Y == 0 ? ScaleWithoutSize : InfinityAndNaNCheck(obj.Scale * new Vector3(factor, factor, 1));
    }
}
