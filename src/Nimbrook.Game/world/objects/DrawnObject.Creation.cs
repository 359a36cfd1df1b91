namespace Nimbrook;

// How objects come into the world. Each of these waits for the template at most; the object itself appears in one step.
public partial class DrawnObject
{
    public static Task<DrawnObject?> Create(string prefabName, Template? particlesToAddPrefab = null, float particleZPush = -0.5f, bool IsUseCache = true, bool isIcon = false) => NotBuilt.Yet("objects", Task.FromResult<DrawnObject?>(null));
    public static Task<DrawnObject?> CreateTemporaryObject(string prefabName, int width, int height, MatchObjectDefinition? originalDef) => NotBuilt.Yet("objects", Task.FromResult<DrawnObject?>(null));
    public static Task<SaveData_DrawnObject?> Create_SaveData(MatchObjectDefinition defToCreateFrom) => NotBuilt.Yet("objects", Task.FromResult<SaveData_DrawnObject?>(null));

    /// <summary>On a free place near the middle of the screen or the given centre; in a loot orb when the board is full.</summary>
    public static Task<DrawnObject?> CreateInFreeCell(string prefabName, Template? particlesPrefab = null, bool shakeCameraVerticalImpact = false, bool allowLootOrb = true, Vector3? searchCenter = null, float particleZPush = -0.5f, bool forceLootOrb = false, float delayForAnim = 0) => NotBuilt.Yet("objects", Task.FromResult<DrawnObject?>(null));

    /// <summary>At the point, from where it flies to a free place. When the board is full it goes into the given loot orb or a new one.</summary>
    public static Task<DrawnObject?> CreateAtPointAndSwoopToFreeCell(string prefabName, Vector2 creationPoint, LootOrb? lootOrb = null, Template? particlesPrefab = null, bool shakeCameraVerticalImpact = false, float particleZPush = -0.5f, bool noSwoopingToCell = false) => NotBuilt.Yet("objects", Task.FromResult<DrawnObject?>(null));

    public void SetDefinition(MatchObjectDefinition definition) => Definition = OriginalDefinition = definition;
}
