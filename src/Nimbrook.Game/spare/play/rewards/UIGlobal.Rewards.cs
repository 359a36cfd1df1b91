namespace Nimbrook;

public static partial class UIGlobal
{
    /// <summary>A thing, as many times as it says.</summary>
    public static void GiveReward(RewardItem reward, bool showTip = false, bool isGoldenBall = false) =>
        RewardItemSystem.GiveReward([new(reward.PrefabName, reward.Num)], reward.GetRewardFromType, new() { Tells = showTip, IsGolden = isGoldenBall });
}
