namespace Nimbrook;

// Finding, emptying and saving ships.
public sealed partial class GoodsShipManager
{
    /// <summary>A ball has come or lost something since the board was saved: whoever writes the ships also writes the board.</summary>
    public bool HasChangedSinceBoardWasSaved { get; private set; }

    public void BoardWasSaved() => HasChangedSinceBoardWasSaved = false;

    /// <summary>They wait there from now on, wherever the player is. Nobody sees them go.</summary>
    public void LetWait(RewardPlace place, RewardFromType from, IReadOnlyCollection<ShipCollectData> things)
    {
        if (things.Count == 0) return;

        var ship = CreateShipData(from, place.ComesAs, generateSortOrderIdx: true, isGoldenBall: false);
        ship.CollectToOwnedLevel(place.LevelId, things);
        AddGoodsShipData(ship);
        App.Settings.OnTakenBack(() => allShipDataList.Remove(ship));
        if (!ship.ComesInBall) return;

        DelayInvoke.DelayDo(CheckCurrentLevelAllGoodsShip, SecondsUntilShown);
    }

    /// <summary>All that waits at a place, however it comes.</summary>
    public IEnumerable<KeyValuePair<ShipCollectData, int>> WaitingAt(string levelId) => allShipDataList.SelectMany(ship => ship.GetOwnedLevel(levelId)?.dataDict ?? []);

    /// <summary>Where the player is, by the way in which it comes.</summary>
    internal IEnumerable<(GoodsShipData Ship, OwnedLevel Things)> WaitingHere(GoodsShipType comesAs) =>
        from ship in allShipDataList where ship.shipType == comesAs from things in ship.ownedLevelList where things.HasData && RewardPlace.IsHere(things.levelId) select (ship, things);

    /// <summary>The next kind that comes down by itself. Whoever calls puts it on the board in the same <see cref="OfferClaim"/>.</summary>
    internal (ShipCollectData Thing, int Count, RewardFromType From)? TakeLoose()
    {
        if (WaitingHere(GoodsShipType.Loose).FirstOrDefault() is not ({ } ship, { } things)) return null;

        var (thing, count) = things.dataDict.GetAt(0);
        things.dataDict.RemoveAt(0);
        App.Settings.OnTakenBack(() => things.dataDict.Insert(0, thing, count));
        if (!things.HasData) Forget(ship, things.levelId);
        return (thing, count, ship.itemFromType);
    }

    /// <summary>All of it lies on the board since this step.</summary>
    internal void HasLanded(GoodsShipData ship, OwnedLevel things)
    {
        Forget(ship, things.levelId);
        HasChangedSinceBoardWasSaved = true;
    }

    public static GoodsShipData? GetShipDataByGuid(List<GoodsShipData> dataList, string guid) => guid == "" ? null : dataList.Find(ship => ship.guid == guid);
    public static bool CheckHasShipData(List<GoodsShipData> dataList, string guid) => GetShipDataByGuid(dataList, guid) != null;

    public void RemoveShipDataByGUID(GoodsShipData shipData)
    {
        allShipDataList.RemoveAll(ship => ship.guid == shipData.guid);
        currentLevelShipDataList.RemoveAll(ship => ship.guid == shipData.guid);
    }

    /// <summary>What waited for that place is gone.</summary>
    public void ClearLevelAllShipData(string levelId)
    {
        foreach (var ship in allShipDataList.ToArray()) Forget(ship, levelId);
    }

    /// <summary>The ball has dropped its last thing here. Ships with things for other places stay.</summary>
    public void WorldShipClaimFinished(GoodsShipData shipData) => Forget(shipData, Game.CurrentLevelID);

    void Forget(GoodsShipData ship, string levelId)
    {
        var before = ship.ownedLevelList.ToArray();
        if (ship.ownedLevelList.RemoveAll(level => level.levelId == levelId) > 0) App.Settings.OnTakenBack(() =>
        {
            ship.ownedLevelList.Clear();
            ship.ownedLevelList.AddRange(before);
            AddGoodsShipData(ship);
        });
        if (!ship.HasOwnedLevelData) RemoveShipDataByGUID(ship);
    }

    /// <summary>Takes one thing out. Whoever calls puts it on the board in the same step.</summary>
    public void TakeOut(OwnedLevel from, ShipCollectData thing)
    {
        from.PopData(thing);
        HasChangedSinceBoardWasSaved = true;
    }

    /// <summary>What waits for the place where the player is, and how many of each.</summary>
    public Dictionary<string, int> GetPrefabNameFromGoodsShip()
    {
        var waiting = new Dictionary<string, int>();
        foreach (var (thing, count) in WaitingAt(Game.CurrentLevelID)) waiting[thing.prefabName] = waiting.GetValueOrDefault(thing.prefabName) + count;
        return waiting;
    }

    /// <summary>Takes a kind of object out of every ship, and says how many there were.</summary>
    public int RemoveItemFromAllGoodsShip(string removePrefabName) => allShipDataList.Sum(ship => ship.ownedLevelList.Sum(level => level.RemoveData(removePrefabName)));
    public int RemoveItemFromHomeGoodsShip(string removePrefabName) => allShipDataList.Sum(ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.RemoveData(removePrefabName) ?? 0);

    public void PreChangeLevelClearData()
    {
        currentLevelShipDataList.Clear();
        shownInFull.Clear();
        ResetCurrentShipData();
        SentHome = null;
        HasChangedSinceBoardWasSaved = false;
    }

    public List<SaveData_GoodsShip> GetSaveDataGoodsShipList() =>
        [.. allShipDataList.Where(static ship => ship.HasOwnedLevelData).Select(static ship => ship.GetSaveDataObject())];

    /// <summary>The ships of the save take the place of those in memory. Of several with the same number the last counts.</summary>
    public void InitFromSavedData(List<SaveData_GoodsShip> shipListData)
    {
        allShipDataList.Clear();
        foreach (var record in shipListData)
        {
            if (!record.HasOwnedLevelData) continue;

            var ship = new GoodsShipData();
            ship.InitFromSavedData(record);
            allShipDataList.RemoveAll(earlier => earlier.guid == ship.guid);
            allShipDataList.Add(ship);
        }
    }
}
