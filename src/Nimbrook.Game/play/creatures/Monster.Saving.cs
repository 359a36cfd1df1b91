namespace Nimbrook;

// Creatures born at home have an entry of their own, wherever they are. Only those born in a level are saved with it.
public partial class Monster : ISavedWithThing
{
    ulong tiredSince;                                   // when it was saved so, outside
    SaveData_DrawnObject? savedLoad;                    // until it has been taken up again; for ever, when this version of the game cannot make it

    protected override bool BelongsToPlace => !HasAHome;

    public void SaveInto(SaveData_DrawnObject record)
    {
        var load = m_carryObject is { IsDestroyed: false } carried ? carried.GetSaveDataObject() : savedLoad;
        record.m_exists_objectLabelComponent = false;   // its name, while it is selected
        record.m_exists_monsterData = true;
        record.m_monsterData = new()
        {
            m_homeLevelID = m_homeLevelID, m_currentLevelID = m_currentLevelID, m_name = FirstName,
            m_carryObject = load, m_workCapacityLeft = m_workCapacityLeft, m_limitlessEnergyLeftSecs = m_LimitlessEnergyLeftSecs,
            m_tiredSince = m_workCapacityLeft < 1 && !HomeCurrentlyInside ? TimeStamp.Current : 0ul,
        };
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_monsterData is not { } data) return;

        (m_homeLevelID, m_currentLevelID) = (string.IsNullOrEmpty(data.m_homeLevelID) ? "" : Consts.LEVEL_HOME, data.m_currentLevelID ?? "");
        FirstName = data.m_name ?? "";
        isKnown = FirstName != "" && m_currentLevelID != "";       // who comes from an islet has a name, and is as strong as a newborn
        m_workCapacityLeft = m_workCapacityInitial = data.m_workCapacityLeft;
        m_LimitlessEnergyLeftSecs = data.m_limitlessEnergyLeftSecs;
        savedLoad = data.m_carryObject;
        tiredSince = data.m_tiredSince;
    }

    /// <summary>What it was doing when it was saved: it carries its load again, or lies in its burrow.</summary>
    async Task GoOnAfterLoading()
    {
        if (savedLoad != null)
        {
            if (await LoadFromSave_Entity(savedLoad) is not { } load || !this) return;

            savedLoad = null;
            CarryAndDrop(load);
        }
        else if (Game.InAHomeArea && !TryReturnTo(LoadingSleeperToHomeGuidMap, HomeEnterReasonID.Sleep)) TryReturnTo(LoadingRelaxerToHomeGuidMap, HomeEnterReasonID.Relax);
    }

    bool TryReturnTo(Dictionary<ulong, ulong> homes, HomeEnterReasonID reason)
    {
        if (!homes.Remove(m_guid, out ulong guid) || TryGetFromGuidMap(guid).Alive()?.Home is not { } home) return false;

        MonsterState = reason == HomeEnterReasonID.Sleep ? MonsterStateID.Sleep : MonsterStateID.Relax;
        BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.UsingObject;
        home.EnterHome(this, reason, loadedFromSave: true);
        return true;
    }

    public override bool CarryAndDrop(DrawnObject carryObject)
    {
        if (!base.CarryAndDrop(carryObject)) return false;

        MonsterState = MonsterStateID.DropItem;
        m_idleTimer.TimeTravelTo(k_idleTimeRangeJustHarvested.Random());
        return true;
    }

    /// <summary>What it has set down and can build, it builds at once.</summary>
    protected override void JustDroppedCarryItem(DrawnObject carryItem, bool wasForcedByPlayerInteraction)
    {
        if (!wasForcedByPlayerInteraction && carryItem.Constructible && carryItem.TryReserveForBuild(this)) InitiateBuildOnReservedObject(carryItem, AutonomyLevelID.Autonomous);
    }

    void PutLoadIntoOrb()
    {
        if (m_carryObject is { } load && Board.Instance.BoardTooFullFor(load.Definition!)) TryForceDropCarriedItem().Forget();
    }

    Action? noPlace;                                    // made once

    /// <summary>Those who are in the place that is being loaded, after all its objects.</summary>
    internal static async Task LoadSaveMonsterObjects(string levelId)
    {
        foreach (var record in OwnedMonsterManager.GetMonstersWithCurrentLevel(levelId))
            try
            {
                if (await LoadFromSave_Entity(record) is Monster creature) creature.MoveOffGridObjInBoundsIfNeeded();
            }
            catch (Exception error) { Log.Error(error, $"{levelId}, restoring {record.m_prefabName}:"); }   // its entry stays
        foreach (var creature in Monsters.ToArray()) await creature.GoOnAfterLoading();
        if (!Game.InAHomeArea) return;

        var homes = Component_MonsterHome.GetAllMonsterHomes();
        if (homes.Count > 0) LetTiredOnesRest(homes[0]);
        foreach (var home in homes) home.CheckForAppointmentProgress();
    }

    /// <summary>Whoever was still on the way to bed when the player left has slept meanwhile, one after the other.</summary>
    static void LetTiredOnesRest(Component_MonsterHome home)
    {
        int naps = home.Sleepers.Count;
        foreach (var one in Monsters)
            if (one is { tiredSince: > 0, HomeCurrentlyInside: null } && TimeStamp.GetElapsedSecondsSince(new(one.tiredSince)) >= ++naps * home.SleepSeconds) one.RefreshWorkCapacity(bonusEnergy: 0);
    }
}
