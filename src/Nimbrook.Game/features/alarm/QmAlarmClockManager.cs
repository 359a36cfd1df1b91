namespace Nimbrook;

/// <summary>A clock that shortens every nap for good. It is sold for a while.</summary>
/// <param name="id">That of its pack in the catalogue, too.</param>
/// <param name="sleepReduction">Of a hundred.</param>
/// <param name="timeout">Seconds.</param>
public sealed record QmAlarmClock(string id, int sleepReduction, int timeout);

/// <summary>Clocks fall into the camp when it has earned enough stars, from its second week on (switches.json).</summary>
public static class QmAlarmClockManager
{
    public const string Offered = PrefabDB.kPrefabName_AlarmBonus_0, Bought = PrefabDB.kPrefabName_AlarmBonus_1;
    const int MostAtOnce = 3, GoalsPassedOver = 6, ReductionOfMerged = 50;

    static readonly QmAlarmClock[] alarmClocks = [new("alarm_bonus_1", 15, 1800), new("alarm_bonus_2", 15, 7200), new("alarm_bonus_3", 15, 86400)];
    static readonly int[] starGoals = [10, 15, 22, 40, 55, 70, 125, 135, 145];

    static List<string> purchasedAlarmIds = [];
    static List<int> spawnedStarGoals = [];             // each lets one fall, once

    public static int TotalSleepReduction { get => Component_MonsterHome.SleepReduction; private set => Component_MonsterHome.SleepReduction = value; }

    static List<DrawnObject> OnBoard => DrawnObject.GetDefObject(Offered) ?? [];

    public static void OnEnterHome()
    {
        if (NimbrookAppConfig.ALARM_BONUSES_ENABLED && Game.InHomeCampArea) PassOver(LevelDataManager.TotalHomeStarsEarned);
    }

    /// <summary>Stars from before bring nothing, but for the last goals.</summary>
    internal static void PassOver(int stars)
    {
        foreach (int goal in starGoals[..GoalsPassedOver])
            if (goal <= stars && !spawnedStarGoals.Contains(goal)) spawnedStarGoals.Add(goal);
    }

    public static void Look()
    {
        if (NimbrookAppConfig.ALARM_BONUSES_ENABLED && Game.InHomeCampArea && Board.Instance.EmptyLivingCells.Count > 0) Look(LevelDataManager.TotalHomeStarsEarned);
    }

    internal static void Look(int stars)
    {
        int free = MostAtOnce - OnBoard.Count - purchasedAlarmIds.Count;
        foreach (int goal in starGoals)
        {
            if (free <= 0 || goal > stars) return;
            if (spawnedStarGoals.Contains(goal)) continue;

            free--;
            spawnedStarGoals.Add(goal);
            DrawnObject.CreateInFreeCell(Offered, PrefabDB.Find(PrefabDB.kPrefabName_Particles_EarthImpact), shakeCameraVerticalImpact: true, allowLootOrb: false).Forget();
            AudioPlayer.PlaySound("SFX_StarImpact");
        }
    }

    public static QmAlarmClock? GetAlarmClockWithId(string? id) => Array.Find(alarmClocks, clock => clock.id == id);

    /// <summary>Of a hundred: all clocks do the same, and the last one has its full price. 0 where they are given away.</summary>
    internal static int DiscountOn(QmAlarmClock clock) => PriceOf(alarmClocks[^1]) is > 0 and var full ? (int)Math.Round(100 * (1 - PriceOf(clock) / full)) : 0;

    /// <summary>Yuan or evenings.</summary>
    static decimal PriceOf(QmAlarmClock clock) => PremiumCurrencyPackDefinition.GetBundlePackDefinition(clock.id) is not { BillingId: var id } ? 0
        : UIGlobal.IsForMoney(id) ? UIGlobal.YuanFor(id)
        : UIGlobal.EveningsFor(id);

    /// <summary>One that was not bought, and that no other one on the board is.</summary>
    internal static QmAlarmClock? GetNextAlarmClock() =>
        Array.Find(alarmClocks, static clock => !purchasedAlarmIds.Contains(clock.id) && !OnBoard.Exists(other => other.Node.Get<Component_AlarmBonus>().Alive()?.alarmClock == clock));

    /// <summary>Also when the payment arrives after it has gone.</summary>
    public static void OnPurchaseAlarm(int billingId, List<GoodsData> goods)
    {
        if (GetAlarmClockWithId(PremiumCurrencyPackDefinition.GetPackDefinition(billingId)?.SaveID) is not { } clock || purchasedAlarmIds.Contains(clock.id)) return;

        purchasedAlarmIds.Add(clock.id);
        TotalSleepReduction = Math.Max(TotalSleepReduction, purchasedAlarmIds.Count * clock.sleepReduction);
        OnBoard.Find(offered => offered.Node.Get<Component_AlarmBonus>().Alive()?.alarmClock == clock).Alive()?.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }

    public static void OnAlarmsMerge() => TotalSleepReduction = ReductionOfMerged;

    public static void OnSave(SaveData_PlayerData data) => (data.purchasedAlarmIds, data.spawnedStarGoals, data.totalSleepReduction) = ([.. purchasedAlarmIds], [.. spawnedStarGoals], TotalSleepReduction);
    public static void OnLoad(SaveData_PlayerData data) => (purchasedAlarmIds, spawnedStarGoals, TotalSleepReduction) = ([.. data.purchasedAlarmIds], [.. data.spawnedStarGoals], data.totalSleepReduction);
}
