using System.Globalization;

namespace Nimbrook;

public sealed class CumulativeByDayConfig
{
    public string openTime = "", endTime = "";      // yyyyMMddHHmmss; the second does not belong to it
    public int leastPayNum;                         // in yuan
    public bool isOpen;
    public List<CumulativeByDayConfigData> dataList = [];
}

/// <summary>For newcomers. The day on which the player first came is day 0.</summary>
public sealed class CumulativeByDayConfig_Fresh
{
    public int fresh_openDay, fresh_endDay, fresh_leastPayNum;
    public bool isOpen;
    public List<CumulativeByDayConfigData> fresh_dataList = [];
}

public sealed class CumulativeByDayConfigData
{
    public int phase, needPayDay;                   // counted from 1
    public string rewards = "";
}

/// <summary>For a while each day with a purchase counts, and some numbers of days give a gift.</summary>
public static class CumulativeByDayManager
{
    const int LeastGlow = 21;
    const string ConfigKey = "cumulativeByDayConfig", ConfigKey_Fresh = ConfigKey + "_Fresh", Page = "CumulativeByDay", Title = "累充活动";
    const string CurrentCumulativeDay = "CumulativeByDay_CurrentCumulativeDay";
    const string LastEndTime = "CumulativeByDay_LastEndTime";
    const string FinishState = "CumulativeByDay_FinishState";
    const string LastPayDay = "CumulativeByDay_LastPayDay";
    const string Due = "CumulativeByDay_Due";

    static readonly PackConfig<CumulativeByDayConfig> usual = new(ConfigKey);
    static readonly PackConfig<CumulativeByDayConfig_Fresh> fresh = new(ConfigKey_Fresh);
    static readonly CumulativeByDayConfig ofNewcomers = new();

    /// <summary>That of newcomers comes first. Both must be there.</summary>
    static CumulativeByDayConfig? Config
    {
        get
        {
            if (usual.Value is not { } forAll || fresh.Value is not { } young) return null;
            if (!young.isOpen || BasePackManager.DaysSinceFirstLogin < young.fresh_openDay || BasePackManager.DaysSinceFirstLogin >= young.fresh_endDay) return forAll;

            var first = GameUtil.GetFirstLoginTime();
            (ofNewcomers.openTime, ofNewcomers.endTime) = (Write(first.AddDays(young.fresh_openDay)), Write(first.AddDays(young.fresh_endDay)));
            (ofNewcomers.leastPayNum, ofNewcomers.isOpen, ofNewcomers.dataList) = (young.fresh_leastPayNum, true, young.fresh_dataList);
            return ofNewcomers;
        }
    }

    public static IReadOnlyList<CumulativeByDayConfigData> Stages => Config?.dataList ?? [];
    public static DateTime Ends => Read(Config?.endTime);
    public static bool IsOpen => !GameCfgC.IsBlockPayment()
        && Config is { isOpen: true } config
        && GameUtil.GetCampDragonPower() >= LeastGlow
        && TimeC.Helper.CheckIfTimeBetweenTwoDate(TimeC.Cn.Now, Read(config.openTime), Read(config.endTime));

    /// <summary>Days with a purchase, of those that count now.</summary>
    public static int curPayDay => IsOfThisTime ? LocalSaveManager.GetInt(CurrentCumulativeDay, 0) : 0;
    public static bool IsPayToday => TimeC.IsToday(LocalSaveManager.GetTime(LastPayDay));

    public static bool CheckIfCanReceive => IsOpen && Stages.Any(CheckIfCanReceivePhase);
    public static bool CheckIfCanReceivePhase(CumulativeByDayConfigData stage) => IsOpen && !GetFinishState(stage) && curPayDay >= stage.needPayDay;
    public static bool GetFinishState(CumulativeByDayConfigData stage) => IsOfThisTime && LocalSaveManager.GetBool(FinishState + stage.phase, false);

    /// <summary>What is stored belongs to the time that runs now, and not to one before.</summary>
    static bool IsOfThisTime => LocalSaveManager.GetTime(LastEndTime) == Ends;

    public static void OpenPanel()
    {
        if (!IsOpen) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_CumulativeByDay);
        Track(QmAnalyticsHelper.ActionType.Open);
    }

    internal static void Track(QmAnalyticsHelper.ActionType action) => QmAnalyticsHelper.TrackBillStatistics(Page, action, Title);

    /// <summary>After each purchase, in the same step.</summary>
    public static void TrySetPayToday(int billingId)
    {
        if (!IsOpen || (int)UIGlobal.YuanFor(billingId) < Config!.leastPayNum) return;

        SendLeftovers();
        if (!IsOfThisTime) Endings.Run(Reset);
        if (IsPayToday) return;

        LocalSaveManager.SetInt(CurrentCumulativeDay, curPayDay + 1);
        LocalSaveManager.SetTime(LastPayDay, TimeC.Cn.Now);
        NoteDue();
    }

    /// <summary>What can be taken now. When its time is over nobody tells any more what it was.</summary>
    static void NoteDue() => LocalSaveManager.SetString(Due, string.Join(';', Stages.Where(CheckIfCanReceivePhase).Select(static stage => stage.rewards)));

    /// <summary>Of a time that is over.</summary>
    public static void SendLeftovers()
    {
        if (LocalSaveManager.GetString(Due, "") is { Length: > 0 } due && TimeC.Helper.IsOver(LocalSaveManager.GetTime(LastEndTime), BasePackManager.LongestEvent)) Endings.Run(() =>
        {
            Letter.SendLeftovers(GoodsData.GetGoodsData(due), "Board/Icon_CumulativeByDay");
            LocalSaveManager.DeleteKey(Due);
        });
    }

    static void Reset()
    {
        LocalSaveManager.SetTime(LastEndTime, Ends);
        LocalSaveManager.SetInt(CurrentCumulativeDay, 0);
        LocalSaveManager.SetString(LastPayDay, "");
        foreach (var stage in Stages) LocalSaveManager.SetBool(FinishState + stage.phase, false);
    }

    public static bool Receive(CumulativeByDayConfigData stage)
    {
        if (!CheckIfCanReceivePhase(stage) || !Trade.Claim(GoodsData.GetGoodsData(stage.rewards), RewardFromType.Default, () =>
        {
            LocalSaveManager.SetBool(FinishState + stage.phase, true);
            NoteDue();
        })) return false;

        QmAnalyticsHelper.TrackCumulative($"{stage.phase}");
        return true;
    }

    static string Write(DateTime time) => time.ToString(Consts.TimeFormat_second, CultureInfo.InvariantCulture);
    static DateTime Read(string? time) => TimeC.Helper.ParseTime(time);
}
