using System.Globalization;

namespace Nimbrook;

public enum IslandPowerSourceFrom { HomeMerge, IslandClick, IslandCastle, IslandAD }
public enum IslandPowerSpendTo { UnlockArea }
public enum IslandEnergySourceFrom { ADReward, Billing, LuckyDraw, Item }
public enum IslandEnergySpendTo { Obstacle, Mine, Castle }

// The island: its energy, its extra craftsmen, and what videos have sped up there.
public static partial class LocalDB
{
    const int VideosOfOneVisit = 3;
    const string EndOfFreeEnergy = "Key_DemonIslandInfiniteEnergyTime", EndOfExtraWorker = "Key_DemonIslandExWorkerTime", ExtraWorkers = "Key_DIEWBT";
    const string SpedUp = "Key_IslandRecordSpeedADGuidSet";

    public static long ExWorkerTime => GetLong(EndOfExtraWorker);
    public static int ExWorkerBuyTimes => LocalSaveManager.GetInt(ExtraWorkers, 0);

    /// <summary>One more was hired, and stays until then.</summary>
    public static void UpdateDemonIslandExWorkerTime(long time, bool upload, bool isFree = false)
    {
        if (isFree) Endings.Run(Hire);
        else App.Settings.Transaction(() =>
        {
            Endings.NoteBought(Billing.IslandExtraWorkerBillingID, EndOfExtraWorker, ExtraWorkers);
            Hire();
        });
        if (upload) QmSaveLoad.TrySaveOrUpload(true, true);

        void Hire()
        {
            UpdateDemonIslandExWorkerBuyTimes(ExWorkerBuyTimes + 1);
            Set(EndOfExtraWorker, time);
        }
    }

    public static void UpdateDemonIslandExWorkerBuyTimes(int times) => LocalSaveManager.SetInt(ExtraWorkers, times);

    public static bool IsInfiniteEnergy() => GetInfiniteEnergyLeftSeconds() > 0;
    public static int GetInfiniteEnergyLeftSeconds() => (int)Math.Clamp(GetLong(EndOfFreeEnergy) - TimeC.Cn.GetEpochTimestampFromNow(second: true), int.MinValue, int.MaxValue);

    public static void UpdateDemonIslandInfiniteEnergyTime(long time, bool upload)
    {
        Set(EndOfFreeEnergy, time);
        if (upload) QmSaveLoad.TrySaveOrUpload(false, true);
    }

    public static bool CanSpeedUpIslandAD(string guid) => guid != "" && TextsIn(SpedUp) is { Count: < VideosOfOneVisit } spedUp && !spedUp.Contains(guid);
    public static void RecordIslandSpeedAD(string guid) => AddText(SpedUp, guid);
    public static void ResetIslandADRecord() => LocalSaveManager.SetString(SpedUp, "");

    /// <summary>The player was not on the island today.</summary>
    public static bool IsIslandNewDay() =>
        DateTime.TryParseExact(LocalSaveManager.GetString(Consts.IslandLastEnterTime, "19700101000000"), DateFormat, plain, DateTimeStyles.None, out var last) && last.Date != TimeC.Cn.Now.Date;

    public static void UpdateIslandTime() => LocalSaveManager.SetString(Consts.IslandLastEnterTime, TextOf(TimeC.Cn.Now));

    public static void UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom sourceFrom, int addNum) => Add(KeyOf("IPo.Source", (int)sourceFrom), addNum);
    public static void UpdateIslandPowerSpendInOneDay(IslandPowerSpendTo spendTo, int addNum) => Add(KeyOf("IPo.Spend", (int)spendTo), addNum);
    public static void UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom sourceFrom, int addNum) => Add(KeyOf("IEn.Source", (int)sourceFrom), addNum);
    public static void UpdateIslandEnergySpendInOneDay(IslandEnergySpendTo spendTo, int addNum) => Add(KeyOf("IEn.Spend", (int)spendTo), addNum);
}
