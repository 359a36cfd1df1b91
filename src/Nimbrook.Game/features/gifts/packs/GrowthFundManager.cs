namespace Nimbrook;

public sealed class GrowthFundConfig
{
    public int billingID = Billing.GrowthFundBillingID;
    public List<GrowthFundConfigData> dataList = [];
}

public sealed class GrowthFundConfigData
{
    public int phase, needElfPower, gemNum;
}

/// <summary>The funds, one after the other.</summary>
public sealed class GrowthFundConfig_New
{
    public List<GrowthFundConfig> configList = [];
}

/// <summary>Bought once, it gives back gems each time the camp glows brighter. When all is taken, the next fund is for sale.</summary>
public static class GrowthFundManager
{
    const int LeastGlow = 18;
    const string BuyPass = "GrowthFund_BuyPass";
    const string FinishState = "GrowthFund_FinishState";
    const string AutoPopupPhase = "GrowthFund_AutoPopupPhase";
    const string ForceShowPipKey = "GrowthFund_ForceShowPipKey";
    const string New_GrowthPhase = "GrowthFund_New_GrowthPhase";

    static readonly PackConfig<GrowthFundConfig> first = new("growthFundConfig");       // sold before there was a list
    static readonly PackConfig<GrowthFundConfig_New> list = new("growthFundConfig_New");

    /// <summary>The one that is for sale, or gives now. Null after the last.</summary>
    public static GrowthFundConfig? Config => !HasFirst ? list.Value?.configList.ElementAtOrDefault(Index) : first.Value;

    public static bool IsOpen => !GameCfgC.IsBlockPayment() && GameUtil.GetCampDragonPower() >= LeastGlow && Config != null;
    public static bool IsBought => HasFirst || LocalSaveManager.GetBool($"{BuyPass}_{Index}", false);
    public static int GetTotalGem => Config?.dataList.Sum(static phase => phase.gemNum) ?? 0;

    public static bool HasGift => Config is { } fund && fund.dataList.Exists(CanReceive);

    /// <summary>What it gives to a camp that glows brighter, once it was bought.</summary>
    public static GlowAim? NextGift() => IsBought && Config?.dataList.Find(static phase => !IsReached(phase)) is { } next ? new(next.needElfPower, "Mist/FundAt", next.gemNum, OpenPanel) : null;

    /// <summary>There is something new to see.</summary>
    public static bool IsNew => LocalSaveManager.GetBool(ForceShowPipKey, true);

    static bool HasFirst => LocalSaveManager.GetBool(BuyPass, false);
    static int Index => LocalSaveManager.GetInt(New_GrowthPhase, 0);

    public static bool IsReached(GrowthFundConfigData phase) => GameUtil.GetCampDragonPower() >= phase.needElfPower;
    public static bool GetPhaseFinishState(GrowthFundConfigData phase) => LocalSaveManager.GetBool(FinishState + phase.phase, false);
    public static bool CanReceive(GrowthFundConfigData phase) => IsBought && IsReached(phase) && !GetPhaseFinishState(phase);

    public static void OpenPanel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_GrowthFund);
    public static void WasSeen() => LocalSaveManager.SetBool(ForceShowPipKey, false);

    public static void OnBuyPassSuccess(int billingId, List<GoodsData> goods) => LocalSaveManager.SetBool($"{BuyPass}_{Index}", true);

    public static bool Receive(GrowthFundConfigData phase)
    {
        if (!CanReceive(phase) || !Trade.Claim([new("gems", phase.gemNum)], RewardFromType.GrowthFund, () => Finish(phase))) return false;

        QmAnalyticsHelper.TrackGrowthFund($"{phase.phase}");
        return true;
    }

    /// <summary>With the last one the next fund follows, which is not bought yet.</summary>
    static void Finish(GrowthFundConfigData phase)
    {
        LocalSaveManager.SetBool(FinishState + phase.phase, true);
        var phases = Config!.dataList;
        if (!phases.TrueForAll(GetPhaseFinishState)) return;

        foreach (var done in phases) LocalSaveManager.SetBool(FinishState + done.phase, false);
        LocalSaveManager.SetInt(AutoPopupPhase, 0);
        if (HasFirst) LocalSaveManager.SetBool(BuyPass, false);
        else LocalSaveManager.SetInt(New_GrowthPhase, Index + 1);
    }

    /// <summary>The icon calls when the camp is bright enough for one more, until the player has looked.</summary>
    public static void TryAutoPopup()
    {
        if (!Game.InAHomeArea || !IsOpen) return;

        int seen = LocalSaveManager.GetInt(AutoPopupPhase, -1), reached = Config!.dataList.Where(IsReached).Select(static phase => phase.phase).DefaultIfEmpty().Max();
        if (reached <= seen) return;

        LocalSaveManager.SetInt(AutoPopupPhase, reached);
        LocalSaveManager.SetBool(ForceShowPipKey, true);
    }
}
