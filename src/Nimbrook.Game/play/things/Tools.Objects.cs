/*
 * Answers questions about the objects on the board from the lists that DrawnObject keeps by
 * category and by kind. The queries copy or filter those lists, so a caller may change the result,
 * and the value sums are built on the query by category.
 */
namespace XUtils;

// Objects on the board. Each answer is a list of its own.
public static partial class Tools
{
    /// <summary>The corners of a cell's shadow around an object, in the world.</summary>
    public static readonly Vector2[] singleGridShadowOffset = [new(-0.34f, -0.47f), new(-0.85f, 0.19f), new(0.40f, 0.48f), new(0.90f, -0.15f)];

    /// <summary>Null when there is none.</summary>
    public static List<DrawnObject>? GetDrawnObjectsByCategoryID(CategoryID categoryId, bool DeadOnly = false, bool OwnedOnly = false)
    {
        // Null means the category has no objects listed. A filter below that matches nothing gives
        // an empty list instead.
        if (!DrawnObject.CategoryObjects.TryGetValue(categoryId, out var all) || all.Count == 0) return null;
        // DeadOnly is tested first, so it wins when both flags are set.
        if (DeadOnly) return all.FindAll(static o => o && o.Dead);
        // Without a flag the list is copied unfiltered, dead and fogged objects included.
        return OwnedOnly ? all.FindAll(static o => o && !o.Dead && !o.InFog) : [.. all];
    }

    /// <summary>Null when there is none.</summary>
    public static List<DrawnObject>? GetDefAvailableObject(string? prefabName, bool removeDead = true, bool removeInFog = true) =>
        string.IsNullOrEmpty(prefabName) || DrawnObject.GetDefObject(prefabName) is not { Count: > 0 } all ? null : Filter(all, removeDead, removeInFog);

    public static List<DrawnObject> GetAllDrawnObjects(bool removeDead, bool removeInFog) =>
        Filter(DrawnObject.DrawnObjectLists.Values.SelectMany(static list => list), removeDead, removeInFog);

    /// <summary>
    /// The test of o itself stands first, because Dead and InFog are read from it.
    /// </summary>
    static List<DrawnObject> Filter(IEnumerable<DrawnObject> objects, bool removeDead, bool removeInFog) =>
        [.. objects.Where(o => o && !(removeDead && o.Dead) && !(removeInFog && o.InFog))];

    /// <summary>
    /// Each strength is cast to int before it is added, and an object without a definition counts
    /// as 0.
    /// </summary>
    public static int GetMapCoinValue() => Owned(CategoryID.Coins).Sum(static o => (int)(o.Definition?.Strength ?? 0));

    /// <summary>What the island's things are worth.</summary>
    public static int GetMapHornValue() => Owned(CategoryID.mana).Sum(static o => o.Definition?.CreationScore ?? 0);

    static List<DrawnObject> Owned(CategoryID category) => GetDrawnObjectsByCategoryID(category, OwnedOnly: true) ?? [];

    public static Vector2[]? GetTargetRect(DrawnObject? obj, float rectExtraRate)
    {
        if (!obj) return null;

        var place = Globals.Vec2(obj.Node.WorldPosition);
        // At (10, 5) with a rate of 2, the corner (0.40, 0.48) lands on (10.80, 5.96).
        return Array.ConvertAll(singleGridShadowOffset, corner => place + corner * rectExtraRate);
    }
}
