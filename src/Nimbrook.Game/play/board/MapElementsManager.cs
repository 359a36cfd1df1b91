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
    static readonly Vector2[] aside = [new(0, -3), new(3, 0), new(-3, 0), new(0, 4), new(6, 0), new(-6, 0)];     // units; what is hidden is no higher or wider

    public static string LoadLandCellPrefabName(string oldName) => land.GetValueOrDefault(oldName, oldName);

    /// <summary>Odda's barge on the brook, once in each camp. It is no part of the board and comes anew with each visit.</summary>
    public static void LoadDailyQuestPrefab()
    {
        if (DrawnObject.GetDefObject(DailyQuestPrefabName) is { Count: > 0 } || PrefabDB.Find(DailyQuestMarker) is not { } marker || DrawnObject.Make(DailyQuestPrefabName) is not { } ship) return;

        var place = marker.Create();
        var at = Globals.Vec2(place.Child("Place")!.WorldPosition);
        place.Destroy();
        ship.SetRootPosition(at);
        var (x, y) = Board.IndexAt(at);
        ship.IsLoot = Board.Instance.FoggedAt(x, y);    // it swims on the mist, in front of its banks
        ship.Initialize();
    }

    /// <summary>What is set down behind the barge, or behind what she wants, would be seen by nobody: then a place beside it is looked for.</summary>
    internal static MetaCell? InSight(Vector2 near, Func<Vector2, MetaCell?> find)
    {
        if (find(near) is not { } place) return null;

        var hidden = HiddenLand();
        if (!IsWithin(hidden, place.Center)) return place;

        foreach (var way in aside)
            if (find(near + way) is { } other && !IsWithin(hidden, other.Center)) return other;
        return place;
    }

    /// <summary>Where the barge and what she wants stand before the land.</summary>
    internal static List<Box> HiddenLand()
    {
        var hidden = new List<Box>();
        if (DrawnObject.GetDefObject(DailyQuestPrefabName) is not [{ InFog: false } ship, ..]) return hidden;

        var half = new Vector2(ship.Width, ship.Height) / 2;
        var middle = Globals.Vec2(ship.DrawnCenter);
        hidden.Add(Box.Between(new(middle.X - half.X, ship.Y, 0), new(middle + half, 0)));
        if (ship.Node.Get<Component_ProgressMeter>().Alive()?.ProgressBar.Alive() is { } bubble) hidden.Add(Globals.GetTotalBounds(bubble));
        return hidden;
    }

    internal static bool IsWithin(List<Box> parts, Vector2 place) => parts.Exists(part => part.Contains(new(place, part.Center.Z)));

    /// <summary>The plinth of the daily chest, once in each camp. The player may move it. On a full board it comes with the next visit.</summary>
    public static void LoadDailyChestPrefab()
    {
        if (DrawnObject.GetDefObject(QmDailyChestsManager.Daily_Chest_Prefab) is { Count: > 0 } || PrefabDB.Find(DailyChestPrefab) is not { } marker) return;

        var place = marker.Create();
        DrawnObject.CreateInFreeCell(QmDailyChestsManager.Daily_Chest_Prefab, allowLootOrb: false, searchCenter: place.Child("Place")!.WorldPosition).Forget();
        place.Destroy();
    }
}
