namespace Nimbrook;

/// <summary>What the wood does by itself when the player is at home.</summary>
static class ForestVisit
{
    /// <summary>From a run whose wood has gone.</summary>
    public static void GiveWhatWaits()
    {
        ForestManager.Instance.CheckLastRewards();
        if (ForestManager.Instance.LastRewardDic.Count > 0) AutoPanelC.Instance.SetAutoQueue(UIPanel_Forest_FinishReward.SetReissueRewards);
    }
}
