namespace Nimbrook;

/// <summary>One ship: things that wait for the player, by the place where he will get them, and how they come there.</summary>
public sealed partial class GoodsShipData
{
    public string guid = "";
    public RewardFromType itemFromType;
    public int sortOrderIdx = -1;                           // its place among the ships, 0 to 999
    public List<OwnedLevel> ownedLevelList = [];
    public GoodsShipType shipType = GoodsShipType.World;
    public bool isGoldenBall;                               // paid for

    /// <summary>By itself, when it is shown. Not saved: after a start it lies there as a ball.</summary>
    internal bool HopsOut { get; set; }
    internal Vector2? HopsFrom { get; init; }

    public bool ComesInBall => shipType is not (GoodsShipType.Orb or GoodsShipType.Loose);
    public bool HasOwnedLevelData => ownedLevelList.Count > 0;

    public OwnedLevel? GetOwnedLevel(string levelId) => levelId == "" ? null : ownedLevelList.Find(level => level.levelId == levelId);
    public bool HasLevelCollectedData(string levelId) => GetOwnedLevel(levelId) is { HasData: true };

    public ShipCollectData GetFirstData(string levelId) => GetOwnedLevel(levelId)?.GetOneData() ?? ShipCollectData.Empty;

    public void CollectToOwnedLevel(string levelId, IReadOnlyCollection<ShipCollectData> dataList)
    {
        var level = GetOwnedLevel(levelId);
        if (level == null) ownedLevelList.Add(level = new(levelId, false, []));
        level.generated = false;
        level.AddDataList(dataList);
        App.Settings.OnTakenBack(() =>
        {
            foreach (var thing in dataList) level.PopData(thing);
            if (!level.HasData) ownedLevelList.Remove(level);
        });
    }

    /// <summary>A copy, for the ship may be emptied while it is written.</summary>
    public SaveData_GoodsShip GetSaveDataObject() => new()
    {
        guid = guid, itemFromType = itemFromType, sortOrderIdx = sortOrderIdx, shipType = shipType, isGoldenBall = isGoldenBall,
        ownedLevelList = ownedLevelList.ConvertAll(static level => level.Copy()),
    };

    public void InitFromSavedData(SaveData_GoodsShip data)
    {
        (guid, itemFromType, sortOrderIdx) = (data.guid ?? "", data.itemFromType, data.sortOrderIdx);
        (shipType, isGoldenBall, ownedLevelList) = (data.shipType, data.isGoldenBall, data.ownedLevelList ?? []);
    }
}
