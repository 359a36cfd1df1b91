namespace Nimbrook;

/// <summary>A chest each day, on its plinth in the camp, once the first level is won.</summary>
public static partial class QmDailyChestsManager
{
    public const string Daily_Chest_Prefab = "DailyChestPlinth_Root";

    /// <summary>A little less than a day, so that nobody has to come later each day.</summary>
    public static readonly TimeSpan dailyChestInterval = TimeSpan.FromHours(23);

    static DateTime _timeOfLastDailyChest = FileTime.First;     // so a new player has his first one at once
    static int _totalDailyFreeChestsReceived, _numOfTimesPlayerEnteredCamp;

    public static bool HasWonFirstLevel => Lessons.HasComeHome(Lessons.ReturnWithChest) && LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_START_1, out var first) && first.TimesWon > 0;
    public static bool IsDailyChestUnlocked() => HasWonFirstLevel && GetTimeUntilDailyChestUnlocked() < TimeSpan.Zero;
    public static bool IsShowLight() => _numOfTimesPlayerEnteredCamp > 1;
    public static string? GetIdOfNextDailyChest() => DailyChestDefinition.GetChestDefinitionAfterDays(_totalDailyFreeChestsReceived)?.ChestId;

    /// <summary>Negative once the chest is there. Never more than one whole wait, also when the clock was set back.</summary>
    public static TimeSpan GetTimeUntilDailyChestUnlocked()
    {
        var (now, last) = (TimeC.Cn.Now, TimeC.Helper.Corrected(_timeOfLastDailyChest));
        if (last > now && Endings.IsSure(now)) last = _timeOfLastDailyChest = now;      // a clock that may be wrong changes nothing
        var wait = last + dailyChestInterval - now;
        return wait < dailyChestInterval ? wait : dailyChestInterval;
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
        _totalDailyFreeChestsReceived = Math.Max(0, data.totalDailyChestsReceived);
        _numOfTimesPlayerEnteredCamp = data.numOfTimesPlayerEnteredCamp;
    }
}
