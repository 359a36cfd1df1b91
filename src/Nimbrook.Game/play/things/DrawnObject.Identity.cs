/*
 * Gives objects their numbers and keeps the shared indexes by number, kind, category and role. The
 * number should be settled with SetGuid before AddToCategoryLists enters the object in the indexes
 * and remembers its kind in listedAs. RemoveFromCategoryLists takes it out again by that
 * remembered kind, and SceneChangeCleanup empties everything at once.
 */
namespace Nimbrook;

// Who it is, and the lists in which others find it.
public partial class DrawnObject
{
    public const ulong k_NO_GUID = 0;

    public static readonly Dictionary<MatchObjectDefinition, List<DrawnObject>> DrawnObjectLists = [];
    public static readonly Dictionary<ulong, DrawnObject> GuidMap = [];
    public static readonly Dictionary<CategoryID, List<DrawnObject>> CategoryObjects = [];
    public static readonly List<DrawnObject> Harvestables = [], OffGridObjects = [], Buildables = [], Stealables = [], EnemyBreakables = [], LivingDragonBreakables = [];

    /// <summary>The next number to give. Above every number in use, also of things that lie inside others.</summary>
    public static ulong s_guidCounter = 1;

    public ulong m_guid;
    public string m_guidString = "0";

    MatchObjectDefinition? listedAs;                    // null: in no list

    public void SetGuid()
    {
        // A number that is already there is kept and pushes the counter past it: 7 with the
        // counter at 1 leaves 8 as the next to give.
        if (m_guid == k_NO_GUID) ResetToNewGuid();
        s_guidCounter = Math.Max(s_guidCounter, m_guid + 1);
    }

    /// <summary>
    /// Leaves GuidMap alone: an object already in it would still be found under its old number
    /// only.
    /// </summary>
    public void ResetToNewGuid()
    {
        m_guid = s_guidCounter++;
        m_guidString = m_guid.ToString();
    }

    public void AddToGuidMap()
    {
        // Whoever came first keeps the number; the newcomer changes.
        if (GuidMap.TryGetValue(m_guid, out var other) && other != this)
        {
            Log.Error($"{this} has the number of {other}; it gets a new one");
            ResetToNewGuid();
        }
        GuidMap[m_guid] = this;
    }

    public static DrawnObject? TryGetFromGuidMap(ulong guid) => GuidMap.GetValueOrDefault(guid).Alive();

    IEnumerable<(bool Belongs, List<DrawnObject> List)> RoleLists(MatchObjectDefinition def)
    {
        yield return (def.HarvestLoot != null, Harvestables);
        yield return (def.Stealable, Stealables);
        yield return (def.EnemyBreakable, EnemyBreakables);
        yield return (def.DragonBreakable && !Dead && !InFog, LivingDragonBreakables);
        yield return (!def.RequiresCellPlacement, OffGridObjects);
    }

    public void AddToCategoryLists()
    {
        // A second call, or one without a definition, does nothing.
        if (listedAs != null || Definition is not { } def) return;

        listedAs = def;
        AddToGuidMap();
        foreach (var (belongs, list) in RoleLists(def))
            if (belongs) list.Add(this);
        foreach (var category in def.Categories) ListOf(CategoryObjects, category).Add(this);
        ListOf(DrawnObjectLists, def).Add(this);
    }

    public void RemoveFromCategoryLists()
    {
        // Goes by the kind it was listed under, as Definition may have been set anew since.
        if (listedAs is not { } def) return;

        listedAs = null;
        GuidMap.Remove(m_guid);
        // Dead and InFog may have changed since it was added, so the flag is ignored and each list
        // is tried; removing what is absent does nothing.
        foreach (var (_, list) in RoleLists(def)) list.Remove(this);
        foreach (var category in def.Categories) ListOf(CategoryObjects, category).Remove(this);
        ListOf(DrawnObjectLists, def).Remove(this);
    }

    static List<DrawnObject> ListOf<K>(Dictionary<K, List<DrawnObject>> lists, K key) where K : notnull =>
        lists.TryGetValue(key, out var list) ? list : lists[key] = [];

    /// <summary>
    /// The role lists are emptied in place, but those per kind and category are let go: one fetched
    /// earlier through GetDefObject keeps its old content. The number counter runs on.
    /// </summary>
    public static void SceneChangeCleanup()
    {
        foreach (var list in new[] { Harvestables, OffGridObjects, Buildables, Stealables, EnemyBreakables, LivingDragonBreakables }) list.Clear();
        CategoryObjects.Clear();
        DrawnObjectLists.Clear();
        GuidMap.Clear();
    }

    /// <summary>
    /// A copy, so the caller may destroy objects while going through it.
    /// </summary>
    public static List<DrawnObject> GetAllDrawnObjects() => [.. DrawnObjectLists.Values.SelectMany(static list => list)];

    /// <summary>
    /// Also a copy, and empty rather than null for a category without objects.
    /// </summary>
    public static List<DrawnObject> GetDrawnObjectsByCategoryID(CategoryID category) => [.. CategoryObjects.GetValueOrDefault(category) ?? []];

    /// <summary>The living objects of a kind: the list itself, not a copy.</summary>
    public static List<DrawnObject>? GetDefObject(string prefabName) =>
        MatchObjectDefinition.TryGetValue(prefabName, out var def) ? DrawnObjectLists.GetValueOrDefault(def) : null;
}
