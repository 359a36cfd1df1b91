namespace Nimbrook;

/// <summary>The platform's side bar: who comes back from there finds a gift, once.</summary>
public sealed class SideRewardManager : SingletonClass<SideRewardManager>
{
    const string ReceivedSideRewardsKey = "receivedSideRewardsKey", RemoteCfgKey = "sideRewards";

    public bool isLoginFromSide, canShowNagative = true;        // opened from there; there is one to go to

    /// <summary>As the backend has it, such as "gems,10;Dreamflower_3,2".</summary>
    public List<RewardItemSystem.RewardID> Rewards => field is { Count: > 0 } ? field : field = Read();

    public bool WasReceived => LocalSaveManager.GetBool(ReceivedSideRewardsKey, false);

    /// <summary>Something is waiting, or there is a way to it.</summary>
    public bool HasGift => QuenbySdk.Mini != null && !WasReceived && Rewards.Count > 0 && (canShowNagative || QuenbySdk.IsFromSidebarCard());

    static List<RewardItemSystem.RewardID> Read() =>
        QuenbyJson.Deserialize(RemoteCfgC.Instance.TryGetConfigString(RemoteCfgKey)) is Dictionary<string, object?> config
            ? Tools.GetRewardIDs(ServerUtils.GetString(config, "reward"))
            : [];

    public void CheckIfCanNavigate(bool state) => canShowNagative = state;
    public void RefreshLoginFromSide() => isLoginFromSide = QuenbySdk.IsFromSidebarCard();

    /// <summary>Gift and mark in one step; an empty gift marks nothing.</summary>
    public bool TryTake()
    {
        if (WasReceived || Rewards.Count == 0) return false;

        return OfferClaim.Run(() =>
        {
            LocalSaveManager.SetBool(ReceivedSideRewardsKey, true);
            RewardItemSystem.GiveReward(Rewards, RewardFromType.Default);
        });
    }
}
