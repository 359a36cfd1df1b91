namespace Nimbrook;

// What happens when a task is done.
public sealed partial class ChainGoalManager
{
    const float SecondsUntilPaid = 1.5f;                // after coming home, and before it is tried again

    void CompleteWhatIsDone()
    {
        foreach (var done in _activeChainGoalsList.FindAll(static task => task.CanComplete))
        {
            _activeChainGoalsList.Remove(done);
            if (done.RewardList.Count > 0) unpaid.Add(done.GoalId);
            Start(done.NextGoalIds);
            Completed?.Invoke(done);
        }
    }

    /// <summary>In the camp, where tasks count. What an earlier visit left undone is done now.</summary>
    public void CheckScene()
    {
        if (!Game.InHomeCampArea) return;

        if (_activeChainGoalsList.Exists(static task => task.CanComplete))
        {
            CompleteWhatIsDone();
            Save();
            Changed?.Invoke();
        }
        if (unpaid.Count > 0) DelayInvoke.DelayDo(TryClaimReward, SecondsUntilPaid);
    }

    /// <summary>Pays the goods of all tasks that are done, each in a step of its own. They wait while the game may not save, as when the assistant merges.</summary>
    public void TryClaimReward()
    {
        while (unpaid.Count > 0 && Game.InHomeCampArea && OfferClaim.Run(PayNext)) { }
        if (unpaid.Count > 0 && Game.InHomeCampArea) DelayInvoke.DelayDo(TryClaimReward, SecondsUntilPaid);
    }

    void PayNext()
    {
        string id = unpaid[0];
        unpaid.RemoveAt(0);
        if (GetChainGoal(id) is { } done) Pay(done);
        Save();
    }

    /// <summary>Things fall onto the camp, all else is counted at once.</summary>
    static void Pay(ChainGoal done)
    {
        var things = done.RewardList.FindAll(static goods => goods.goodsType == GoodsType.Item);
        Rewards.Give([.. done.RewardList.Except(things)], RewardFromType.HomeChainGoal);
        Rewards.Give(things, RewardFromType.HomeChainGoal, RewardPlace.Board, RewardShow.Quiet);
        AudioPlayer.PlaySound("SFX_StarImpact");
    }
}
