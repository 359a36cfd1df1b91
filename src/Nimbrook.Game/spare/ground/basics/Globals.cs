/*
 * Gathers helpers for trees of nodes: touch areas, sizes, distances, materials and visibility.
 * Most collect the components with AllBelow first and then work through that list.
 */
namespace Nimbrook;

public enum MaterialTypeID { SharedMaterial, InstancedMaterial }
public enum VisibilityID { Visible, Invisible }

public partial class Globals
{
    /// <summary>Where a shown node can be touched, in the world.</summary>
    public static Box GetTotalColliderBounds(Node? obj)
    {
        // A missing or hidden node gives the unit box, not an empty one.
        if (!obj || !obj.IsOn) return UnitBox;

        var outlines = new List<Outline>();
        obj.AllBelow(outlines);
        // Polygon outlines do not count; the remaining boxes are joined into one.
        outlines.RemoveAll(outline => outline is PolygonOutline);
        return outlines.Count == 0 ? NothingIn(obj) : outlines.Select(outline => outline.Bounds).Aggregate((all, next) => all.With(next));
    }

    /// <summary>A box within a node, as large as within another above it. Turns do not count.</summary>
    public static Box CalcRelativeBounds(Node renderRoot, Node renderTf, Vector3 center, Vector3 size)
    {
        // Multiplies the scales from the node up to the root, whose own scale is left out: a width
        // of 2 with scales 3 and 0.5 gives 3.
        for (var node = renderTf; node && node != renderRoot; node = node.Parent) size *= Vector3.Abs(node.Scale);
        // The center goes through world space, so unlike the size it does follow turns.
        return new(renderRoot.FromWorld(renderTf.ToWorld(center)), size);
    }

    public static float DistanceBetween(Node obj1, Node obj2) => Vector2.Distance(Vec2(obj1.WorldPosition), Vec2(obj2.WorldPosition));
    /// <summary>
    /// A copy, so the tree may change while a caller walks through it; no children give null, not
    /// an empty list.
    /// </summary>
    public static IReadOnlyList<Node>? GetChildren(Node? parent) => parent && parent.Children.Count > 0 ? [.. parent.Children] : null;

    /// <summary>The memory looks after itself.</summary>
    public static void GarbageCollect() { }

    /// <summary>Returns the material that was there before, to give it back later.</summary>
    public static Material? SetMaterialOnAll(Node replaceOn, Material targetMaterial, MaterialTypeID materialTypeToReturn, MaterialTypeID materialTypeToSet)
    {
        var sprites = new List<Sprite>();
        replaceOn.AllBelow(sprites, hidden: true);
        if (sprites.Count == 0) return null;

        // Taken before the loop, from the first sprite only.
        var before = materialTypeToReturn == MaterialTypeID.InstancedMaterial ? sprites[0].Material : sprites[0].SharedMaterial;
        foreach (var sprite in sprites)
        {
            if (materialTypeToSet == MaterialTypeID.InstancedMaterial) sprite.Material = targetMaterial;
            else sprite.SharedMaterial = targetMaterial;
        }
        return before;
    }

    public static Vector2 InfinityAndNaNCheck(Vector2 vector) => Vec2(InfinityAndNaNCheck(Vec3(vector)));

    public static void SetVisibility(Node obj, VisibilityID visibility)
    {
        var drawings = new List<Drawing>();
        obj.AllBelow(drawings);
        // Switches the drawings and not their nodes, so the nodes themselves stay on.
        foreach (var drawing in drawings) drawing.IsOn = visibility == VisibilityID.Visible;
    }
}
