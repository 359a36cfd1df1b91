using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>
/// The season pass of a month, as far as the player has come. Each level has a task; whoever has done it takes a reward, and a second one with
/// the gold pass. Panels show what stands here and keep nothing.
/// </summary>
public sealed partial class BattlePassActivity
{
    public static readonly BattlePassActivity Instance = new();

    int m_curentScore;                                  // of old saves; it decides nothing
    bool[] m_receiveNormal = new bool[BattlePassData.LEVEL_MAX], m_receivePay = new bool[BattlePassData.LEVEL_MAX];
    TimeStamp? m_payGoldTime, m_clearPayTime;

    public int m_curentLevel { get; private set; }      // reached, 0 to 30
    public int nextLevelTimesDoneSoFar { get; private set; }
    public int monthlyIndex { get; private set; } = TimeC.Cn.Now.Month;
    public int vipLevel { get; private set; } = 1;      // the badge, which stays from season to season
    public bool m_isPayGoldPass { get; private set; }
    public bool m_isPayGoldPass_Vip { get; private set; }

    // Each sells one thing in a season.
    public bool m_isPayDLC { get; private set; }
    public bool m_isPayVipDLC { get; private set; }

    /// <summary>A new number whenever something has changed that a panel shows.</summary>
    public int Changes { get; private set; }

    /// <summary>Null after the last level.</summary>
    public BattlePassData? NextLevelData => BattlePassData.GetData(m_curentLevel + 1);

    /// <summary>Closed where nothing can be bought, and before its lesson.</summary>
    public static bool IsOpen => !GameCfgC.IsBlockPayment() && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_BattlePass);

    /// <summary>At the end the last task is done.</summary>
    public string UITimesProgress
    {
        get
        {
            int all = (NextLevelData ?? BattlePassData.GetData(BattlePassData.LEVEL_MAX))?.levelTimesToComplete ?? 0;
            return $"{(NextLevelData == null ? all : nextLevelTimesDoneSoFar)}/{all}";
        }
    }

    /// <summary>What the next level asks for.</summary>
    public string TaskText => NextLevelData is { } next ? GoalText.Fill(next.levelTasklocKeyText, "", next.TargetCategory, next.levelTimesToComplete) : LanguageManager.GetText("UI/Battlepass/taskover");

    /// <summary>With how far it is: "Harvest 8 times · 4/8".</summary>
    public string TaskOnCard => TaskText is not [var first, .. var rest] ? "" : char.ToUpperInvariant(first) + rest + (NextLevelData == null ? "" : $" · {UITimesProgress}");

    public float TaskShare => NextLevelData is { levelTimesToComplete: > 0 and var all } ? (float)nextLevelTimesDoneSoFar / all : 1;

    /// <summary>Begins the season of this month. Only the badge stays. The first level is a present.</summary>
    internal void Reset()
    {
        (m_clearPayTime, m_payGoldTime) = (new(), null);
        (m_isPayGoldPass, m_isPayGoldPass_Vip, m_isPayDLC, m_isPayVipDLC) = (false, false, false, false);
        (m_receiveNormal, m_receivePay) = (new bool[BattlePassData.LEVEL_MAX], new bool[BattlePassData.LEVEL_MAX]);
        (monthlyIndex, m_curentLevel, nextLevelTimesDoneSoFar) = (TimeC.Cn.Now.Month, 1, 0);
        foreach (string key in (string[])[Consts.BP_BuyVipVip, Consts.BP_BuyDLC, Consts.BP_BuyVipDLC, Consts.BP_LastOpenLevel, Consts.BP_NewSeasonTip]) LocalSaveManager.SetInt(key, 0);
        BuffImproveManager.Instance.ClearAllBattlePassBuff();
        Changed();
    }

    /// <summary>It is stored with the place, like all that the player has done there.</summary>
    void Changed()
    {
        Changes++;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    static void TellEvent(string action) => QmAnalyticsHelper.TrackEvent("battlepass", $"{action},1,{QmAnalyticsHelper.premiumUser}{(InnerMetrics.NumPurchasesMade > 0 ? "1" : "0")}");
}
