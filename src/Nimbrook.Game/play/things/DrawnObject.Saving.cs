using System.Runtime.CompilerServices;
using static System.Runtime.CompilerServices.MethodImplOptions;

namespace Nimbrook;

public partial class DrawnObject
{
    SaveData_DrawnObject? substitutedFor;               // what this version of the game cannot make is saved as it came

    /// <summary>It only passes by, and is nobody's.</summary>
    public bool IsPassing;

    /// <summary>
    /// Objects in passing states are left out. One without a definition is saved, since only a
    /// definition can say that its kind is not.
    /// </summary>
    [MethodImpl(AggressiveOptimization)]
    public virtual bool ShouldSave() => !IsPassing && MatchState is not (MatchStateID.BeingCarried or MatchStateID.Icon or MatchStateID.Keyhole or MatchStateID.DrawOnly or MatchStateID.Dying or MatchStateID.Death)
        && OriginalDefinition is null or { Saves: true };

    /// <summary>Creatures of the camp have their own record, also while something stands in for them.</summary>
    protected virtual bool BelongsToPlace => substitutedFor?.m_monsterData is not { m_homeLevelID: { Length: > 0 } };

    /// <summary>
    /// The bare this asks whether the object is still alive, before its state is looked at.
    /// </summary>
    bool ShouldSaveToLevelFile() => this && !InFog && ShouldSave() && BelongsToPlace;

    /// <summary>All objects of the level, and what an earlier version of the game could not restore.</summary>
    [MethodImpl(AggressiveOptimization)]
    public static List<SaveData_DrawnObject> GetSaveDataForAllDrawnObjects()
    {
        var records = PlaceRecords.Things();
        // A dying object fails ShouldSave, so the record of its successor goes in instead. A save
        // made while it shrinks therefore holds what comes next and not what is leaving.
        foreach (var thing in GuidMap.Values)          // in the order of the memory, which is much quicker than kind by kind
            if (thing.ShouldSaveToLevelFile()) records.Add(thing.CopyInto(PlaceRecords.Thing()));
            else if (thing.successorToSave is { } next) records.Add(next);
        records.AddRange(Board.Instance.RecordsToKeep);
        return records;
    }

    /// <summary>
    /// Fills a fresh record, whereas the list for the whole level takes its records from
    /// PlaceRecords.
    /// </summary>
    public SaveData_DrawnObject GetSaveDataObject() => CopyInto(new());

    [MethodImpl(AggressiveOptimization)]
    SaveData_DrawnObject CopyInto(SaveData_DrawnObject record)
    {
        if (substitutedFor != null) return substitutedFor.At(new(PlaceToSave, Z));

        var def = OriginalDefinition;
        record.Definition = def;
        record.m_guid = m_guid;
        record.m_isOriginalObjectInitialized = isOriginalObjectInitialized;
        record.m_prefabName = def?.PrefabName ?? PrefabName;
        record.m_widthInTiles = def?.WidthInTiles ?? WidthCell;
        record.m_heightInTiles = def?.HeightInTiles ?? HeightCell;
        record.m_requiresCellPlacement = RequiresCellPlacement;
        // Icons and things that are only drawn have no place on the board, so loading must not
        // move anything to this position.
        record.m_exists_position = MatchState is not (MatchStateID.Icon or MatchStateID.DrawOnly);
        record.m_position = new(PlaceToSave, Z);
        // False without a definition, unlike the harvest charges and dynamic strength below, which
        // are then saved anyway.
        record.m_exists_tapsLeft = def is { NumTaps.Max: not 0 };
        record.m_tapsLeft = m_tapsLeft;
        record.m_startingTaps = m_startingTaps;
        record.m_onTapCostPaid = m_onTapCostPaid;
        record.m_nextTapRechargeTime = nextTapRecharge;
        // The rest of the wait, besides its end: with the end at 1000 and the clock at 940 it is
        // 60, and at 1010 it is 0. ReadUse adds it to the clock of that time for what lay in an
        // orb, so 60 read at 5000 gives 5060.
        record.m_totalRemainTapRechargeTime = nextTapRecharge == 0 ? 0 : (int)Math.Max(0, nextTapRecharge - TimeC.Cn.GetEpochTimestampFromNow());
        record.m_curTapRemainTapTimes = curTapRemainTapTimes;
        record.m_exists_tapRechargeTimer = m_tapRechargeTimer != null;
        record.m_tapRechargeTimer = m_tapRechargeTimer?.GetSaveDataObject();
        record.m_exists_harvestCharges = def is null or { HarvestIsExhaustible: true };
        record.m_harvestChargesLeft = m_harvestChargesLeft;
        record.m_startingHarvestCharges = m_startingHarvestCharges;
        record.m_exists_deathTimer = m_deathTimer != null;
        record.m_deathTimerData = m_deathTimer?.GetSaveDataObject();
        record.m_exists_customLootBundle = HasCustomLoot;
        record.m_customLootData = HasCustomLoot ? CustomLootBundle.GetSaveDataObject() : null;
        record.m_exists_spawnChargesLeft = def is { SpawnsObjects: true };
        record.m_spawnChargesLeft = m_spawnChargesLeft;
        record.m_exists_dynamicStrength = def is null or { UsesDynamicStrength: true };
        record.m_dynamicStrength = m_dynamicStrength;
        record.m_exists_objectLabelComponent = HasLabel;
        record.m_objectLabelComponent = HasLabel ? ObjectLabel!.GetSaveDataObject() : null;
        record.m_hp = HP;
        record.m_wasDeadWhenSaved = Dead;
        record.m_isBeingCarried = MatchState == MatchStateID.BeingCarried;
        Node.Get<ISavedWithThing>()?.SaveInto(record);
        record.shipData = ShipData?.GetSaveDataObject();
        return record;
    }

    /// <summary>What only lies over others while a merge may follow goes back to the cells that it would fall back to. What flies has arrived.</summary>
    Vector2 PlaceToSave
    {
        [MethodImpl(AggressiveOptimization)]
        get
        {
            // Cells count before the drawn position, so an object still moving towards its cells
            // is saved at their centre.
            if (RequiresCellPlacement && m_metaCell is not null) return (IsOnlyOver(this) ? PlaceToFallBackTo : m_metaCell).Center;

            return MatchState == MatchStateID.SwoopingToOffGridLocation ? m_offGridSwoopTarget : Position2D;
        }
    }

    /// <summary>The object of a record. Without a template something stands in for it, or it waits in a loot orb; null when even that is not possible.</summary>
    public static async Task<DrawnObject?> LoadFromSave_Entity(SaveData_DrawnObject loadData, bool droppedFromInstanceLoot = false, Vector3 startPos = default)
    {
        // The old names are exchanged only in a home area, and before the lookup, so that the
        // template is sought under the new name.
        string name = Game.InAHomeArea ? NameAtHome(loadData.m_prefabName ?? "") : loadData.m_prefabName ?? "";
        var made = MatchObjectDefinition.TryGetValue(name, out var def) ? Make(name) : null;
        if (made == null)
        {
            made = MakeTemporary(name, loadData.m_widthInTiles, loadData.m_heightInTiles, def);
            if (made == null) return null;

            // Set before InitFromSaveData, because BelongsToPlace and CopyInto go by it as soon as
            // the object can be saved.
            made.substitutedFor = loadData;
        }

        made.DroppedFromInstanceLoot = droppedFromInstanceLoot;
        // Only a first position: a saved one replaces it in InitFromSaveData, except for what
        // dropped from an orb, which stays here.
        made.SetRootPosition(startPos.X, startPos.Y, startPos.Z);
        await made.InitFromSaveData(loadData);
        // The object may be gone after its initialization, and then whatever is now known under
        // the saved guid is returned, which can be null.
        return made.IsDestroyed ? TryGetFromGuidMap(loadData.m_guid) : made;
    }

    /// <summary>Things of a festival that is long over are others at home.</summary>
    static string NameAtHome(string saved)
    {
        const string haunted = "Event_HauntedHouse_", festive = "Event_";

        // Only the first part is cut off: Event_GreatPumpkin becomes GreatPumpkin, and the haunted
        // houses keep the rest of their names.
        if (saved == "Event_GreatPumpkin" || saved.StartsWith(haunted)) return saved[festive.Length..];

        return saved is "Event_PileOfPumpkins" or "Event_Pumpkin_1" or "Event_Pumpkin_2" or "Event_Pumpkin_3" or "Event_Halloween_Chest_1" or "Event_Halloween_Chest_2"
            or "Event_Halloween_Vault_1" or "Event_Halloween_Vault_2" or "Event_Halloween_Vault_3" ? "Magic_Coin_3_Root" : saved;
    }

    /// <summary>
    /// True when the object went through MainInitialization; false when its ship was not taken or
    /// it went into an orb, and then that step is skipped.
    /// </summary>
    public async Task<bool> InitFromSaveData(SaveData_DrawnObject data)
    {
        var def = OriginalDefinition;
        // Must be set before MainInitialization, which otherwise would fill the object up anew and
        // count it as just made.
        LoadedFromSave = true;
        m_guid = data.m_guid;
        m_guidString = m_guid.ToString();
        isOriginalObjectInitialized = data.m_isOriginalObjectInitialized;
        (WidthCell, HeightCell, _requiresCellPlacement) = (data.m_widthInTiles, data.m_heightInTiles, data.m_requiresCellPlacement);
        PrefabName = data.m_prefabName ?? "";
        // Filled from the definition first, so that ReadUse can lay the saved values over it and
        // what the record lacks keeps its starting value.
        if (def != null) FillUp(def);
        ReadUse(data);
        if (data.m_exists_customLootBundle && data.m_customLootData != null) CustomLootBundle = new(data.m_customLootData);
        WasDeadWhenSaved = data.m_wasDeadWhenSaved;
        if (ShipRoot != null && !TakeShip(data.shipData)) return false;
        if (data.m_exists_position && !DroppedFromInstanceLoot)
        {
            // The bounds check needs a definition; without one the saved position is taken as it
            // is.
            var place = def == null ? data.m_position : Globals.WideLevelBoundsCheck(def, data.m_position);
            SetRootPosition(place.X, place.Y, place.Z);
        }

        // Cells are taken here only while the level loads or an offer gives land back. Things off
        // the grid and those recorded as carried go on without them.
        if ((CurrentLevel is { LoadComplete: false } || OfferClaim.GivesLandBack) && RequiresCellPlacement && !data.m_isBeingCarried && !TakePlaceWhileLoading()) return await GoIntoOrb();

        await MainInitialization();
        return true;
    }

    /// <summary>
    /// What has no flag is copied as it is, or only when its data is not null, so a missing timer
    /// does not clear one that is already there.
    /// </summary>
    void ReadUse(SaveData_DrawnObject data)
    {
        if (data.m_exists_tapsLeft) (m_tapsLeft, m_startingTaps) = (data.m_tapsLeft, data.m_startingTaps);
        m_onTapCostPaid = data.m_onTapCostPaid;
        (nextTapRecharge, curTapRemainTapTimes) = (data.m_nextTapRechargeTime, data.m_curTapRemainTapTimes);
        if (DroppedFromInstanceLoot && nextTapRecharge > 0) nextTapRecharge = TimeC.Cn.GetEpochTimestampFromNow() + data.m_totalRemainTapRechargeTime;   // the clock stood still in there
        if (data.m_tapRechargeTimer != null) m_tapRechargeTimer = new(data.m_tapRechargeTimer);
        if (data.m_exists_harvestCharges) (m_harvestChargesLeft, m_startingHarvestCharges) = (data.m_harvestChargesLeft, data.m_startingHarvestCharges);
        if (data.m_deathTimerData != null) m_deathTimer = new(data.m_deathTimerData);
        if (data.m_exists_spawnChargesLeft) m_spawnChargesLeft = data.m_spawnChargesLeft;
        if (data.m_exists_dynamicStrength) m_dynamicStrength = data.m_dynamicStrength;
        if (data.m_objectLabelComponent?.m_labelText is { } label) SetLabel(label);
        HP = data.m_hp;
        Node.Get<ISavedWithThing>()?.ReadFrom(data);
    }

    /// <summary>
    /// Tries the cells centred on the saved position, then empty ones near it. False when there are
    /// none or they cannot be occupied, which sends the object into an orb.
    /// </summary>
    bool TakePlaceWhileLoading()
    {
        int width = Definition!.WidthInTiles, height = Definition.HeightInTiles;
        var place = Board.Instance.GetMetaCell_CenteredOn(X, Y, width, height);
        if (place is null || place.Occupied) place = Board.Instance.GetEmptyMetaCellNear(Position2D, width, height);
        if (place is null) return false;

        SetRootPosition(place.Center);
        return OccupyMetaCell(place);
    }

    /// <summary>
    /// The result is false in any case, so that InitFromSaveData can return it directly as its own.
    /// </summary>
    async Task<bool> GoIntoOrb()
    {
        Log.Warn($"{this} finds no place and waits in a loot orb");
        await LootOrb.CreateFromInstance(this);
        return false;
    }
}
