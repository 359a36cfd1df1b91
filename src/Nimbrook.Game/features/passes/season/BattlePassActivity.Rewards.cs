namespace CorvaneGames.Nimbrook.Activity;

/// <summary>How a reward of the pass stands with the player.</summary>
public enum BattlePassRewardState { None, InsufficientLevel, Lock, Ready, AlreadyOpened, Unlocking }

public sealed partial class BattlePassActivity
{
    /// <summary>A reward that can be taken.</summary>
    public readonly record struct WaitingReward(int Level, bool IsPaid, RewardItem Item);

    public RewardItem? GetRewardNormal(int level) => BattlePassData.GetData(level)?.normalRewardMonthly;
    public RewardItem? GetRewardPay(int level) => BattlePassData.GetData(level)?.PayReward(vipLevel, monthlyIndex);

    /// <summary>The greatest brookling that the golden row gives this month; of two alike the earlier one.</summary>
    public MonsterDefinition? GetRewardPayGoodDragon() =>
        Enumerable.Range(1, BattlePassData.LEVEL_MAX)
            .Select(level => MatchObjectDefinition.GetDefinition(GetRewardPay(level)?.PrefabName ?? "") as MonsterDefinition)
            .OfType<MonsterDefinition>().MaxBy(static one => one.ItemLevel);

    /// <param name="shownLevel">Up to there, for a panel that still shows an earlier level.</param>
    public BattlePassRewardState StateOf(int level, bool isPaid, int shownLevel)
    {
        if (level > shownLevel) return BattlePassRewardState.InsufficientLevel;
        if (isPaid && !m_isPayGoldPass) return BattlePassRewardState.Lock;
        return (isPaid ? m_receivePay : m_receiveNormal)[level - 1] ? BattlePassRewardState.AlreadyOpened : BattlePassRewardState.Ready;
    }

    /// <summary>Reached and not taken, of both rows if the gold pass is there.</summary>
    public List<WaitingReward> Waiting()
    {
        var waiting = new List<WaitingReward>();
        for (int level = 1; level <= m_curentLevel; level++)
        {
            if (StateOf(level, isPaid: false, m_curentLevel) == BattlePassRewardState.Ready) waiting.Add(new(level, false, GetRewardNormal(level)!));
            if (StateOf(level, isPaid: true, m_curentLevel) == BattlePassRewardState.Ready) waiting.Add(new(level, true, GetRewardPay(level)!));
        }
        return waiting;
    }

    /// <summary>Cheap enough for every second.</summary>
    public int CanReceiveCount
    {
        get
        {
            int count = 0;
            for (int i = 0; i < m_curentLevel; i++) count += (m_receiveNormal[i] ? 0 : 1) + (m_isPayGoldPass && !m_receivePay[i] ? 1 : 0);
            return count;
        }
    }

    /// <summary>Everything that waits. Null, and nothing was taken, when there is nothing or while the game may not save.</summary>
    /// <param name="isAsked">The player has tapped for it: a blessing opens its window.</param>
    public List<WaitingReward>? ReceiveAll(bool isAsked = true)
    {
        var waiting = Waiting();
        if (waiting.Count == 0 || !Trade.Claim([.. waiting.Where(static one => !one.Item.IsBuff).Select(static one => ToGoods(one.Item))], RewardFromType.BigBattlePass, mark: () =>
            {
                foreach (var one in waiting) (one.IsPaid ? m_receivePay : m_receiveNormal)[one.Level - 1] = true;
                foreach (var one in waiting)
                    if (one.Item is RewardItemBuff blessing) Bless(blessing, isAsked);
                Changed();
            })) return null;

        foreach (var one in waiting) TellEvent($"claim_{(one.IsPaid ? "golden" : "free")}_{one.Level}");
        return waiting;
    }

    static void Bless(RewardItemBuff blessing, bool show)
    {
        if (CompetitionSeason.Instance.SeasonEndTime is not { Going: true } end) return;

        if (show) UIGlobal.ShowBuffWindow(blessing, hideFirstUI: false);
        blessing.EndCutOff = end;
        blessing.GetRewardLucky();
    }

    /// <summary>The pass is another one now, and begins with what it gives itself.</summary>
    void BlessAgain()
    {
        for (int level = 1; level <= m_curentLevel; level++)
            if (m_receivePay[level - 1] && GetRewardPay(level) is RewardItemBuff blessing) Bless(blessing, show: false);
    }

    /// <summary>For who comes when the season is over. A blessing would end with it.</summary>
    internal MissedStep? Missed => NextLevelData is not { } next ? null
        : new(Consts.UIPanel_ReclaimPanel_BP, m_curentLevel, TaskShare,
            ToGoods(next.normalRewardMonthly),
            m_isPayGoldPass && GetRewardPay(next.level) is { IsBuff: false } paid ? ToGoods(paid) : null,
            GemSpendTo.BPReclaimGem, FinishTask);

    static GoodsData ToGoods(RewardItem reward) => new(reward.PrefabName, reward.Num);
}
