using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The next level of the season, for gems.</summary>
public sealed class UIPanel_ReclaimPanel_BP : PassReclaim
{
    static BattlePassActivity Pass => BattlePassActivity.Instance;

    protected override int Level => Pass.m_curentLevel;
    protected override (GoodsData, GoodsData)? Next => Pass.NextLevelData is { } next ? (Goods(next.normalRewardMonthly), Goods(Pass.GetRewardPay(next.level)!)) : null;
    protected override bool HasPaidRow => Pass.m_isPayGoldPass;
    protected override GemSpendTo? SpentOn => GemSpendTo.BPReclaimGem;
    protected override void Complete() => Pass.FinishTask();
    protected override void ReceiveAll() => Pass.ReceiveAll();

    static GoodsData Goods(RewardItem reward) => new(reward.PrefabName, reward.Num);
}
