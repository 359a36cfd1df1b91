namespace Nimbrook;

/// <summary>Keeps things for which the board had no room, and gives them out when it is tapped. Lies off the grid, so it always finds a place.</summary>
public sealed partial class LootOrb : Component
{
    // The largest sum of item levels for each look.
    static readonly int[] itemLevelMaxesForLootOrbSprites = [2, 4, 7, 12, 16, int.MaxValue];

    DrawnObject m_drawnObject = null!;

    protected override void OnCreated()
    {
        m_drawnObject = Node.Get<DrawnObject>()!;
        m_drawnObject.MakeImmuneToDeathOnCreation = m_drawnObject.IsLoot = true;
    }

    protected override void OnStarted()
    {
        if (!m_drawnObject.HasCustomLoot && !m_drawnObject.LoadedFromSave) SetDefaultLoot();
        if (m_drawnObject.HasCustomLoot) ShowContents();
        else m_drawnObject.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);   // emptied just before it was saved
    }

    /// <summary>Only for an orb that never had contents.</summary>
    void SetDefaultLoot()
    {
        if (m_drawnObject.Definition?.TapBehavior is { CreateOnTap: { } table } tap) m_drawnObject.CustomLootBundle.AddLoot(table, tap.CreationCount_Range.Random());
    }

    /// <summary>An orb with all that is in the bundle, which is empty from then on. It stands nowhere yet. Null leaves everything where it was.</summary>
    public static async Task<DrawnObject?> Create(LootBundle lootBundle)
    {
        var orb = await DrawnObject.Create(LookFor(lootBundle));
        if (orb == null) return null;

        orb.CustomLootBundle.AddLoot(lootBundle);
        lootBundle.Clear();
        return orb;
    }

    public static Task<DrawnObject?> Create(string soloDropPrefab)
    {
        var loot = new LootBundle();
        loot.AddLoot(soloDropPrefab);
        return Create(loot);
    }

    public static Task<DrawnObject?> Create(IEnumerable<SaveData_DrawnObject> drawnObjsSaveData)
    {
        var loot = new LootBundle();
        loot.AddLoot(drawnObjsSaveData);
        return Create(loot);
    }

    public static Task<DrawnObject?> Create(LootTable lootTable, int numItems)
    {
        var loot = new LootBundle();
        loot.AddLoot(lootTable, numItems);
        return Create(loot);
    }

    public static Task<DrawnObject?> Create(IEnumerable<GoodsData> goodsList)
    {
        var loot = new LootBundle();
        foreach (var goods in goodsList) loot.AddLoot(goods.goodsName, goods.goodsCount);
        return Create(loot);
    }

    /// <summary>An orb in the object's place, with its record inside. The object leaves the board in the same step.</summary>
    public static async Task<DrawnObject?> CreateFromInstance(DrawnObject existingObject)
    {
        var orb = await DrawnObject.Create(PrefabDB.kPrefabName_LootOrb1);
        if (orb == null) return null;
        if (existingObject.IsDestroyed) { orb.DestroyDrawnObject_Immediate(); return null; }

        var place = existingObject.Position2D;
        orb.CustomLootBundle.AddLoot(existingObject.GetSaveDataObject());
        existingObject.DestroyDrawnObject_Immediate(DeathReasonID.LootOrbExchange);
        orb.SetRootPosition(place);
        orb.Initialize();

        Globals.CreateFromPrefabAt(PrefabDB.kPrefabName_Particles_OpenChest1, orb.Position3D).Forget();
        AudioPlayer.PlaySound("SFX_OpenLootOrb");
        return orb;
    }

    public const string FromIslet = "Script/Level_OrbRewardsLable", ForLand = "Fog/Present", ForCombo = "Script/ComboBonus";

    internal static List<DrawnObject> Labelled(params string[] labels) => DrawnObject.GetAllDrawnObjects().FindAll(orb => !orb.Selected && orb.ObjectLabel.Alive()?.Key is { } label && labels.Contains(label));

    /// <summary>It gets a label, and all that is in others with the same one: whoever plays on without opening them has one bubble, not a dozen. What comes from an islet takes along all that he has left lying at home.</summary>
    public static void BeTheOnly(DrawnObject orb, string label)
    {
        foreach (var other in Labelled(label == FromIslet ? [FromIslet, ForLand, ForCombo] : [label]))
            if (other != orb && other.CustomLootBundle.TryMoveTo(orb.CustomLootBundle)) other.DestroyDrawnObject_Immediate(DeathReasonID.PurposeFulfilled);
        orb.SetLabel(label);
    }

    public void AddTreasure(string treasureInsidePrefab) => m_drawnObject.CustomLootBundle.AddLoot(treasureInsidePrefab);

    /// <summary>One thing alone always lies in the smallest.</summary>
    internal static string LookFor(LootBundle loot)
    {
        int sum = loot.Count > 1 ? loot.GetItemLevelSumOfLoot() : 0;
        return PrefabDB.kPrefabNames_LootOrbs[Array.FindIndex(itemLevelMaxesForLootOrbSprites, max => sum <= max)];
    }
}
