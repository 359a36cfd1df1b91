namespace Nimbrook;

/// <summary>What the wood does by itself when the player is at home.</summary>
static class ForestVisit
{
    static ForestEventInfo? invited;                        // once in each run of the game

    /// <summary>From a run whose wood has gone.</summary>
    public static void GiveWhatWaits()
    {
        ForestManager.Instance.CheckLastRewards();
        if (ForestManager.Instance.LastRewardDic.Count > 0) AutoPanelC.Instance.SetAutoQueue(UIPanel_Forest_FinishReward.SetReissueRewards);
    }

    public static void Invite()
    {
        var wood = ForestManager.Instance;
        if (!wood.IsRunning || !wood.CheckForestOpen() || wood.CurForestEvent!.IsSame(invited) || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Forest) || UI_DailyPopupItem.CheckUIDailyPopupData(UI_DailyPopupItem.UI_DailyPopupType.ForestEnter)) return;

        AutoPanelC.Instance.SetAutoQueue(() =>
        {
            invited = wood.CurForestEvent;
            UIPanel_Forest_Enter.Open();
        });
    }
}
