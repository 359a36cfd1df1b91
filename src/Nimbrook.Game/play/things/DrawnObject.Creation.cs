/*
 * Builds board objects from their templates and settles where each one ends up: on a free cell,
 * over a random cell when its kind needs none, at a given point, or inside a loot orb. Make
 * resolves the kind, copies the template through FromTemplate and sets the definition, but leaves
 * the result unplaced and uninitialized. The methods that create for the board then give it a
 * position, call Initialize and finish with ShowArrival. Where no room is left, PutIntoOrb does
 * the same for an orb that carries the thing, so callers may get back an orb instead of what they
 * named.
 */
namespace Nimbrook;

// How objects come into the world. The asynchronous forms wrap one synchronous core: what ships with the game never has to be waited for.
public partial class DrawnObject
{
    const string TemporaryPrefix = "Temporary_Object_";

    /// <summary>An object without a place; whoever asks for it puts it somewhere.</summary>
    public static Task<DrawnObject?> Create(string prefabName, Template? particlesToAddPrefab = null, float particleZPush = -0.5f, bool isIcon = false)
    {
        var made = Make(prefabName, isIcon);
        if (made != null && particlesToAddPrefab) made.AttachParticles(particlesToAddPrefab!, particleZPush);
        return Task.FromResult(made);
    }

    /// <summary>
    /// An empty name gives null without a report, an unknown one gives null with an error. The
    /// template comes from the definition's own PrefabName, not from the name asked for, which need
    /// not be the same.
    /// </summary>
    internal static DrawnObject? Make(string prefabName, bool isIcon = false)
    {
        if (string.IsNullOrEmpty(prefabName)) return null;
        if (KindFor(prefabName, isIcon) is not { } def) { Log.Error($"there is no object \"{prefabName}\""); return null; }

        var made = FromTemplate(def.PrefabName);
        if (made != null) made.SetDefinition(def);
        return made;
    }

    static DrawnObject? FromTemplate(string prefabName)
    {
        var node = PrefabDB.Find(prefabName).Alive()?.Create();
        if (node == null) return null;

        var made = node.Below<DrawnObject>(hidden: true);
        if (made != null) return made;

        Log.Error($"template \"{prefabName}\" has no {nameof(DrawnObject)}");
        // The copy exists by now, so without this each failed call would leave a useless node
        // behind.
        node.Destroy();
        return null;
    }

    /// <summary>Stands in for something that this version of the game cannot make.</summary>
    static DrawnObject? MakeTemporary(string prefabName, int width, int height, MatchObjectDefinition? originalDef)
    {
        // The size picks the kind: 1 by 1 looks for Temporary_Object_1x1. Without such a kind, or
        // without its template, the result is null.
        if (!MatchObjectDefinition.TryGetValue($"{TemporaryPrefix}{width}x{height}", out var def) || FromTemplate(def.PrefabName) is not { } made) return null;

        (made.Definition, made.OriginalDefinition, made.IsTemporary) = (def, originalDef, true);
        // Keeps the name of what was wanted, not that of the substitute; a known original kind
        // goes before the name passed in.
        made.PrefabName = originalDef?.PrefabName ?? prefabName;
        return made;
    }

    public static Task<SaveData_DrawnObject?> Create_SaveData(MatchObjectDefinition defToCreateFrom) => Task.FromResult(RecordOfNew(defToCreateFrom));

    /// <summary>The record that a new object of this kind would have.</summary>
    internal static SaveData_DrawnObject? RecordOfNew(MatchObjectDefinition kind)
    {
        if (Make(kind.PrefabName) is not { } made) return null;

        // Set before Initialize, so that it runs with this state and not as for an object meant
        // for the board. The object lives only within this call: once its record is taken it goes,
        // without OnObjectDestroy being raised.
        made._matchState = MatchStateID.ForSaveData;
        made.Initialize();
        var record = made.GetSaveDataObject();
        made.DestroyDrawnObject_Immediate();
        return record;
    }

    /// <summary>On a free place near the middle of the screen or the given centre; in a loot orb when the board is full.</summary>
    public static async Task<DrawnObject?> CreateInFreeCell(
        string prefabName, Template? particlesPrefab = null, bool shakeCameraVerticalImpact = false, bool allowLootOrb = true, Vector3? searchCenter = null,
        float particleZPush = -0.5f, bool forceLootOrb = false, float delayForAnim = 0)
    {
        var center = Globals.Vec2(searchCenter ?? CameraManager.ScreenCenterWorldCoords);
        if (KindFor(prefabName, isIcon: false) is not { } def) { Log.Error($"there is no object \"{prefabName}\""); return null; }

        // Stays null when the kind needs no cell, when an orb is forced, or when the board has no
        // room. The next line tells the first case from the others.
        var free = def.RequiresCellPlacement && !forceLootOrb && !Board.Instance.BoardTooFullFor(def) ? Board.Instance.GetEmptyMetaCellNear(center, def.WidthInTiles, def.HeightInTiles) : null;
        // allowLootOrb has the last word: when it is false, even forceLootOrb yields null.
        if (forceLootOrb || def.RequiresCellPlacement && free is null) return allowLootOrb ? await PutIntoOrb(def.PrefabName, center) : null;

        // A kind that needs no cell appears over the centre of a random living cell, so
        // searchCenter has no say for it. Without a living cell nothing is made.
        var land = def.RequiresCellPlacement ? null : Board.Instance.GetRandomLivingCell(false);
        if (free is null && land == null) return null;

        // PlaceIn both makes the object and puts it on the cells found; only one that needs no
        // cell gets its position by hand below.
        var made = free is null ? Make(def.PrefabName) : def.PlaceIn(free, isLevelLoad: true);
        if (made == null) return null;

        if (land != null) made.SetRootPosition(land.Center);
        made.Initialize();                              // belongs to the player from here on, also for a save in this frame
        // Only the show waits. The object is in play already and may be gone before the delay
        // ends, hence the check.
        if (delayForAnim > 0) DelayInvoke.DelayDo(() => { if (!made.IsDestroyed) made.ShowArrival(particlesPrefab, particleZPush, shakeCameraVerticalImpact); }, delayForAnim, ignoreTimeScale: true);
        else made.ShowArrival(particlesPrefab, particleZPush, shakeCameraVerticalImpact);
        return made;
    }

    internal void ShowArrival(Template? particles, float particleZPush, bool shakesCamera)
    {
        ObjectAnim.PlayNewObjectAppear(this);
        if (particles) AttachParticles(particles!, particleZPush);
        if (shakesCamera) BrevinTween.ShakeCamera_VerticalImpact();
    }

    static Task<DrawnObject?> PutIntoOrb(string prefabName, Vector2 place)
    {
        var loot = new LootBundle();
        loot.AddLoot(prefabName);
        return PutIntoOrb(loot, place);
    }

    /// <summary>
    /// The orb starts at the point, is initialized there and then swoops to a free cell. Whether
    /// one was found is not looked at: the orb is returned either way. The size multiplies the
    /// template's scale, so 1 leaves it as it is.
    /// </summary>
    internal static async Task<DrawnObject?> PutIntoOrb(LootBundle loot, Vector2 place, float size = 1)
    {
        if (await LootOrb.Create(loot) is not { } orb) return null;

        orb.Node.Scale *= size;
        orb.SetRootPosition(place);
        orb.Initialize();                               // a save in this frame has it
        ObjectAnim.PlayNewObjectAppear(orb);
        Globals.SwoopDropToFreeMetaCell(orb);
        return orb;
    }

    /// <summary>At the point, from where it flies to a free place. When the board is full it goes into the given loot orb or a new one.</summary>
    public static async Task<DrawnObject?> CreateAtPointAndSwoopToFreeCell(
        string prefabName, Vector2 creationPoint, LootOrb? lootOrb = null, Template? particlesPrefab = null, bool shakeCameraVerticalImpact = false,
        float particleZPush = -0.5f, bool noSwoopingToCell = false)
    {
        var def = KindFor(prefabName, isIcon: false);
        // An unknown kind keeps the name passed in and goes into an orb under it, where
        // CreateInFreeCell would refuse it.
        prefabName = def?.PrefabName ?? prefabName;
        if (def == null || Board.Instance.BoardTooFullFor(def))
        {
            if (!lootOrb) return await PutIntoOrb(prefabName, creationPoint);

            lootOrb!.AddTreasure(prefabName);
            // The caller gets the orb's own object here, not the treasure just added.
            return lootOrb.Node.Get<DrawnObject>();
        }
        if (Make(prefabName) is not { } made) return null;

        made.SetRootPosition(creationPoint);
        // With noSwoopingToCell it stays at the point. Otherwise a failed swoop means that no cell
        // could be had after all: the object, not yet initialized, is removed silently and its
        // name goes into a new orb.
        if (!noSwoopingToCell && !Globals.SwoopDropToFreeMetaCell(made))
        {
            made.DestroyDrawnObject_Immediate();
            return await PutIntoOrb(prefabName, creationPoint);
        }
        made.Initialize();
        made.ShowArrival(particlesPrefab, particleZPush, shakeCameraVerticalImpact);
        return made;
    }

    /// <summary>The same with something inside, which stays there also when all of it goes into an orb.</summary>
    public static Task<DrawnObject?> CreateAndSwoopAndSetCustomLootBundle(
        string prefabName, Vector2 creationPoint, string loot, Template? particlesPrefab = null, bool shakeCameraVerticalImpact = false, float particleZPush = -0.5f)
    {
        var inside = new LootBundle();
        inside.AddLoot(loot);
        return CreateWithLoot(prefabName, creationPoint, inside, particlesPrefab, shakeCameraVerticalImpact, particleZPush);
    }

    public static async Task<DrawnObject?> CreateWithLoot(
        string prefabName, Vector2 creationPoint, LootBundle loot, Template? particlesPrefab = null, bool shakeCameraVerticalImpact = false,
        float particleZPush = -0.5f)
    {
        if (Make(prefabName) is not { } made) return null;

        // Done before the move, so that the contents go along if the object is shoved into an orb.
        made.CustomLootBundle.AddLoot(loot);
        made.SetRootPosition(creationPoint);
        var placed = await Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(made, wasObjectCreatedThisFrame: true);
        // This is either the object itself or the orb that took it, so from here on only the
        // returned one is initialized and shown.
        placed.Initialize();
        placed.ShowArrival(particlesPrefab, particleZPush, shakeCameraVerticalImpact);
        return placed;
    }

    /// <summary>
    /// Both are the same for an ordinary object; MakeTemporary sets them apart to remember the kind
    /// it replaces.
    /// </summary>
    public void SetDefinition(MatchObjectDefinition definition) => Definition = OriginalDefinition = definition;

    /// <summary>
    /// A name without a template adds nothing and is not reported here.
    /// </summary>
    internal void AttachParticles(string particles, float zPush)
    {
        if (PrefabDB.Find(particles) is { } template) AttachParticles(template, zPush);
    }

    void AttachParticles(Template particles, float zPush)
    {
        var effect = particles.Create();
        // The push is added to the object's own depth: at depth 2, the usual -0.5 puts the effect
        // at 1.5.
        effect.WorldPosition = new(X, Y, GetProperZDepth() + zPush);
        effect.Attach(m_root);
    }
}
