namespace Nimbrook;

public sealed class CumulativePaymentConfig
{
    public string openTime = "", endTime = "";
    public List<CumulativePaymentConfigData> dataList = [];
}

public sealed class CumulativePaymentConfigData
{
    public int phase, needPayNum;                   // counted from 1; in yuan, rising
    public string rewards = "";
}

/// <summary>For a while everything that is paid counts together, and each amount that is reached gives a reward. Newcomers have a time of their own.</summary>
public static class CumulativePaymentManager
{
    const int LeastGlow = 21;
    const int FirstFreshDay = 2, EndOfFreshDays = 5;
    const string ConfigKey = "cumulativePaymentConfig", ConfigKey_Fresh = ConfigKey + "_Fresh", Page = "CumulativePayment", Title = "累充活动";
    const string CurrentPayNum = "CumulativePayment_CurrentPayNum", LastEndTime = "CumulativePayment_LastEndTime", FinishState = "CumulativePayment_FinishState", Due = "CumulativePayment_Due";

    static readonly PackConfig<CumulativePaymentConfig> usual = new(ConfigKey), fresh = new(ConfigKey_Fresh);

    static bool IsFreshVerTime => BasePackManager.DaysSinceFirstLogin is >= FirstFreshDay and < EndOfFreshDays;

    public static IReadOnlyList<CumulativePaymentConfigData> Phases => (IsFreshVerTime ? fresh : usual).Value?.dataList ?? [];
    public static DateTime Ends => IsFreshVerTime ? GameUtil.GetFirstLoginTime().AddDays(EndOfFreshDays) : TimeC.Helper.ParseTime(usual.Value?.endTime);
    public static int curPayNum => LocalSaveManager.GetInt(CurrentPayNum, 0);

    public static bool IsOpen => !GameCfgC.IsBlockPayment()
        && Phases.Count > 0
        && TimeC.Helper.CheckIfTimeBetweenTwoDate(TimeC.Cn.Now, IsFreshVerTime ? default : TimeC.Helper.ParseTime(usual.Value?.openTime), Ends)
        && GameUtil.GetCampDragonPower() >= LeastGlow;

    /// <summary>How many amounts are reached.</summary>
    public static int GetCurPhase => Phases.TakeWhile(static phase => phase.needPayNum <= curPayNum).Count();

    /// <summary>From the amount that was reached last to the next one.</summary>
    public static float GetSliderValue
    {
        get
        {
            int reached = GetCurPhase;
            if (reached == Phases.Count) return 1;

            int from = reached == 0 ? 0 : Phases[reached - 1].needPayNum;
            return (float)(curPayNum - from) / (Phases[reached].needPayNum - from);
        }
    }

    public static bool CheckIfCanReceive => Phases.Any(CheckIfCanReceivePhase);
    public static bool CheckIfCanReceivePhase(CumulativePaymentConfigData phase) => curPayNum >= phase.needPayNum && !GetFinishState(phase) && IsOpen;
    public static bool GetFinishState(CumulativePaymentConfigData phase) => LocalSaveManager.GetBool(FinishState + phase.phase, false);

    public static void OpenPanel()
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_CumulativePayment);
        Track(QmAnalyticsHelper.ActionType.Open);
    }

    internal static void Track(QmAnalyticsHelper.ActionType action) => QmAnalyticsHelper.TrackBillStatistics(Page, action, Title);

    /// <summary>After each purchase, in the same step.</summary>
    public static void SetPayNum(int billingId)
    {
        if (!IsOpen) return;

        CheckIfNeedRefresh();
        LocalSaveManager.SetInt(CurrentPayNum, curPayNum + (int)UIGlobal.YuanFor(billingId));
        NoteDue();
    }

    /// <summary>What can be taken now. When its time is over nobody tells any more what it was.</summary>
    static void NoteDue() => LocalSaveManager.SetString(Due, string.Join(';', Phases.Where(CheckIfCanReceivePhase).Select(static phase => phase.rewards)));

    /// <summary>When the time to which the amount belongs is over, it begins anew with the next one. What was reached and not taken comes by post.</summary>
    public static void CheckIfNeedRefresh()
    {
        if (!TimeC.Helper.IsOver(LocalSaveManager.GetTime(LastEndTime), BasePackManager.LongestEvent)) return;

        if (LocalSaveManager.GetString(Due, "") is { Length: > 0 } due) Endings.Run(() =>
        {
            Letter.SendLeftovers(GoodsData.GetGoodsData(due), "Board/Icon_CumulativePayment");
            LocalSaveManager.DeleteKey(Due);
        });
        if (IsOpen) Endings.Run(() =>
        {
            LocalSaveManager.SetTime(LastEndTime, Ends);
            LocalSaveManager.SetInt(CurrentPayNum, 0);
            foreach (var phase in Phases) LocalSaveManager.SetBool(FinishState + phase.phase, false);
        });
    }

    public static bool Receive(CumulativePaymentConfigData phase)
    {
        if (!CheckIfCanReceivePhase(phase) || !Trade.Claim(GoodsData.GetGoodsData(phase.rewards), RewardFromType.Default, () =>
        {
            LocalSaveManager.SetBool(FinishState + phase.phase, true);
            NoteDue();
        })) return false;

        QmAnalyticsHelper.TrackCumulative($"{phase.phase}");
        return true;
    }
}
