/*
 * Ties one row of the challenge's data to the live score and purchase flag of
 * MiniBattlePassSystem, so a step needs no update when either changes.
 */
namespace Nimbrook;

/// <summary>A step of the running half.</summary>
public sealed class MiniBattlePassTask(MiniBattlePassDataItem data) : PassStep(data.BattleItemID, Consts.MBP_ItemReceived, Consts.MBP_ItemVipReceived)
{
    public readonly MiniBattlePassDataItem Data = data;

    public override int ScoreToFinish => Data.ScoreToFinish;
    /// <summary>
    /// Meeting the threshold exactly is enough: of 100 needed, 100 completes it and 99 does not.
    /// </summary>
    public override bool Complete => MiniBattlePassSystem.Instance.MiniBattlePassScore >= Data.ScoreToFinish;
    public override bool HasVip => MiniBattlePassSystem.Instance.isBuyVip;
    public override IReadOnlyList<RewardItemSystem.RewardID> RewardList(bool isVip) => Data.RewardList(isVip);
}
