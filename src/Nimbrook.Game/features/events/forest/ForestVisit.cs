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

    public static void Invite()
    {
        var wood = ForestManager.Instance;
        if (!wood.IsRunning || !wood.CheckForestOpen() || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Forest) || UI_DailyPopupItem.CheckUIDailyPopupData(UI_DailyPopupItem.UI_DailyPopupType.ForestEnter)) return;

        AutoPanelC.Instance.Announce("Forest", $"{wood.CurForestEvent!.type},{wood.CurForestEvent.endSecTime}", UIPanel_Forest_Enter.Open);
    }
}
