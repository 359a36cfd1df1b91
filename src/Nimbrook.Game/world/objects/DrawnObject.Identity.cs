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

    public void SetGuid() => NotBuilt.Yet("numbers of objects");
    public void AddToGuidMap() => NotBuilt.Yet("numbers of objects");
    public static DrawnObject? TryGetFromGuidMap(ulong guid) => GuidMap.GetValueOrDefault(guid).Alive();
    public void AddToCategoryLists() => NotBuilt.Yet("lists of objects");
    public void RemoveFromCategoryLists() => NotBuilt.Yet("lists of objects");
    public static void SceneChangeCleanup() => NotBuilt.Yet("lists of objects");

    /// <summary>The living objects of a kind: the list itself, not a copy.</summary>
    public static List<DrawnObject>? GetDefObject(string prefabName) =>
        MatchObjectDefinition.TryGetValue(prefabName, out var def) ? DrawnObjectLists.GetValueOrDefault(def) : null;
}
