namespace Nimbrook;

public sealed partial class Globals
{
    static Dictionary<RewardFromType, Func<bool>> PaidRewards => field ??= Features.All.SelectMany(static feature => feature.PaidRewards).ToDictionary();

    /// <summary>Whether a reward was paid for, and lies in a golden ball.</summary>
    public static bool TryCheckGoldenBall(bool oriState, RewardFromType rewardFromType) =>
        IsRareGift(rewardFromType) || (PaidRewards.TryGetValue(rewardFromType, out var isPaid) ? isPaid() : oriState);

    /// <summary>It comes so seldom that a whole window may show it. What an owned pass brings every day doesn't.</summary>
    public static bool IsRareGift(RewardFromType from) => from is RewardFromType.Billing or RewardFromType.Special_ElfRetrieve or RewardFromType.BirthdayReward;
}
