namespace Nimbrook;

// How large things are, and what lies where.
public sealed partial class Globals
{
    /// <summary>A coordinate outside it is a fault.</summary>
    public static readonly RangeF k_CRAZY_FLOAT_POSITION_CHECK_RANGE = new(-9999, 9999);

    static readonly Box UnitBox = new(Vector3.Zero, Vector3.One);

    /// <summary>What is drawn of a shown node, in the world. Nothing to measure gives a box of size 1, nothing to draw one of size 0.</summary>
    public static Box GetTotalBounds(Node obj, bool checkEnable = true, bool ignoreMesh = false, bool ignoreTextMesh = false)
    {
        if (!obj.IsOn) return UnitBox;

        var drawings = new List<Drawing>();
        obj.AllBelow(drawings);
        if (drawings.Count == 0) return NothingIn(obj);
        if (ignoreMesh) return UnitBox;

        drawings.RemoveAll(drawing => ignoreTextMesh && drawing is Label || checkEnable && !drawing.IsOn);
        return Around(drawings) ?? UnitBox;
    }

    /// <summary>What is drawn below a node, as large as within that node: how an icon sees the thing in it.</summary>
    public static Box GetUITotalBounds(Node superAnchor)
    {
        if (!superAnchor.IsOn) return UnitBox;

        var drawings = new List<Drawing>();
        superAnchor.AllBelow(drawings);
        if (Around(drawings) is not { } bounds) return UnitBox;

        var scale = superAnchor.WorldScale;
        return new(superAnchor.FromWorld(bounds.Center), InfinityAndNaNCheck(bounds.Size / scale));
    }

    static Box NothingIn(Node obj)
    {
        Log.Warn("Trying to get the bounds of something with no sprite or mesh renderers: " + obj.Name);
        return default;
    }

    internal static Box? Around(List<Drawing> drawings)
    {
        if (drawings.Count == 0) return null;

        var all = drawings[0].Bounds;
        foreach (var drawing in drawings) all = all.With(drawing.Bounds);
        return all;
    }

    /// <summary>Bad numbers become 0.</summary>
    public static Vector3 InfinityAndNaNCheck(Vector3 vector)
    {
        var good = new Vector3(Finite(vector.X), Finite(vector.Y), Finite(vector.Z));
        if (good != vector) Log.Warn($"Found vector with NaN or Infinity:({vector.X}, {vector.Y}, {vector.Z})");
        return good;

        static float Finite(float number) => float.IsFinite(number) ? number : 0;
    }

    public static Vector3 Vec3(Vector2 vector) => new(vector, 0);
    public static Vector2 Vec2(Vector3 vector) => new(vector.X, vector.Y);
}
