namespace Nimbrook;

/// <summary>A chest each day, on its plinth in the camp, once the first level is won.</summary>
public static partial class QmDailyChestsManager
{
    public const string Daily_Chest_Prefab = "DailyChestPlinth_Root";
    const string Days = "DailyChest.Days";

    /// <summary>A little less than a day, so that nobody has to come later each day.</summary>
    public static readonly TimeSpan dailyChestInterval = TimeSpan.FromHours(23);

    static DateTime _timeOfLastDailyChest = FileTime.First;     // so a new player has his first one at once
    static DaysOnce days = new();                               // that had one
    static int _totalDailyFreeChestsReceived, _numOfTimesPlayerEnteredCamp;

    public static bool HasWonFirstLevel => Lessons.HasComeHome(Lessons.ReturnWithChest) && LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_START_1, out var first) && first.TimesWon > 0;
    public static bool IsDailyChestUnlocked() => HasWonFirstLevel && GetTimeUntilDailyChestUnlocked() < TimeSpan.Zero;
    public static bool IsShowLight() => _numOfTimesPlayerEnteredCamp > 1;
    public static int GetTotalChestsCollected() => _totalDailyFreeChestsReceived;
    public static string? GetIdOfNextDailyChest() => DailyChestDefinition.GetChestDefinitionAfterDays(_totalDailyFreeChestsReceived)?.ChestId;

    /// <summary>Negative once the chest is there. When the clock was set back the wait begins anew, but no day has two.</summary>
    public static TimeSpan GetTimeUntilDailyChestUnlocked()
    {
        var now = TimeC.Cn.Now;
        if (_timeOfLastDailyChest > now) _timeOfLastDailyChest = now;
        var wait = _timeOfLastDailyChest + dailyChestInterval - now;
        return wait < TimeSpan.Zero && days.PlaceOf(now) >= 0 ? TimeC.Helper.CountDownToTomorrow() : wait;
    }

    /// <summary>The share of the wait that is over; above 1 when the chest has waited, too.</summary>
    public static float GetFractionOfTimeLeft() => (float)(1 - GetTimeUntilDailyChestUnlocked() / dailyChestInterval);

    /// <summary>The chest lies in the camp, the next wait has begun and both are saved when this returns. Null while there is none.</summary>
    public static async Task<DrawnObject?> TryClaimChest(Vector3 from)
    {
        if (!IsDailyChestUnlocked() || GetIdOfNextDailyChest() is not { } name) return null;
        if (await DrawnObject.CreateInFreeCell(name, PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: true, searchCenter: from) is not { } chest) return null;

        ResetDailyChestTimer();
        Features.Run(static feature => feature.DailyChestTaken, chest);
        Game.Instance.SaveCurrentSceneAndPlayerData(uploadCloud: false, newPlayerBlock: false);
        return chest;
    }

    static void ResetDailyChestTimer()
    {
        _timeOfLastDailyChest = TimeC.Cn.Now;
        _totalDailyFreeChestsReceived++;
        days.Add(TimeC.Cn.Now);
        LocalSaveManager.SetWithPlace(Days, days.ToString());
    }

    /// <summary>Each time the camp has been entered.</summary>
    public static void OnEnterCamp(bool hasChest)
    {
        if (!hasChest) return;

        _numOfTimesPlayerEnteredCamp++;
        SpawnChest();
    }

    /// <summary>A neighbour has one, too. It is only looked at.</summary>
    public static void OnVisitCamp() => SpawnChest();

    public static void SpawnChest() => MapElementsManager.LoadDailyChestPrefab();

    public static void OnSave(SaveData_PlayerData data)
    {
        data.timeOfLastDailyChest = FileTime.Of(_timeOfLastDailyChest);
        data.totalDailyChestsReceived = _totalDailyFreeChestsReceived;
        data.numOfTimesPlayerEnteredCamp = _numOfTimesPlayerEnteredCamp;
    }

    public static void OnLoad(SaveData_PlayerData data)
    {
        _timeOfLastDailyChest = FileTime.Read(data.timeOfLastDailyChest);
        days = new(LocalSaveManager.GetString(Days, ""));
        _totalDailyFreeChestsReceived = Math.Max(0, data.totalDailyChestsReceived);
        _numOfTimesPlayerEnteredCamp = data.numOfTimesPlayerEnteredCamp;
    }
}
