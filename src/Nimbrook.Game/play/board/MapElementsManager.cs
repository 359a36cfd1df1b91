namespace Nimbrook;

/// <summary>What the land of a camp looks like.</summary>
public static class MapElementsManager
{
    // A camp begins with the other square of the pattern than a level.
    static readonly Dictionary<string, string> land = new()
    {
        ["Cell_Grass_Light"] = "Cell_Grass_Dark", ["Cell_Grass_Dark"] = "Cell_Grass_Light",
        ["Cell_Dirt_LightBrown"] = "Cell_Dirt_MottledBrown", ["Cell_Dirt_MottledBrown"] = "Cell_Dirt_LightBrown",
        ["Cell_Orange_Light"] = "Cell_Orange_Dark", ["Cell_Orange_Dark"] = "Cell_Orange_Light",
    };

    public const string DailyQuestPrefabName = PrefabDB.kPrefabName_DailyQuest_Ship;

    const string DailyChestPrefab = "SceneHome_DailyTimeBox", DailyQuestMarker = "SceneWorld_AirShop";

    public static string LoadLandCellPrefabName(string oldName) => land.GetValueOrDefault(oldName, oldName);

    /// <summary>Where Odda's barge swims on the brook of each camp, in the world.</summary>
    public static Vector2? PlaceOfBarge => Game.InHomeCampArea ? PlaceIn(DailyQuestMarker) : null;

    /// <summary>Once in each camp. It is no part of the board and comes anew with each visit.</summary>
    public static void LoadDailyQuestPrefab()
    {
        if (DrawnObject.GetDefObject(DailyQuestPrefabName) is { Count: > 0 } || PlaceIn(DailyQuestMarker) is not { } at || DrawnObject.Make(DailyQuestPrefabName) is not { } ship) return;

        ship.SetRootPosition(at);
        var (x, y) = Board.IndexAt(at);
        ship.IsLoot = Board.Instance.FoggedAt(x, y);    // it swims on the mist, in front of its banks
        ship.Initialize();
    }

    /// <summary>The plinth of the daily chest, once in each camp. The player may move it. On a full board it comes with the next visit.</summary>
    public static void LoadDailyChestPrefab()
    {
        if (DrawnObject.GetDefObject(QmDailyChestsManager.Daily_Chest_Prefab) is { Count: > 0 } || PlaceIn(DailyChestPrefab) is not { } at) return;

        DrawnObject.CreateInFreeCell(QmDailyChestsManager.Daily_Chest_Prefab, allowLootOrb: false, searchCenter: Globals.Vec3(at)).Forget();
    }

    static Vector2? PlaceIn(string marker)
    {
        if (PrefabDB.Find(marker).Alive()?.Create() is not { } made) return null;

        var at = Globals.Vec2(made.Child("Place")!.WorldPosition);
        made.Destroy();
        return at;
    }
}
