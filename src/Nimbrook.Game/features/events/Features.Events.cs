namespace Nimbrook;

public static partial class Features
{
    static Feature Events() => new()
    {
        Tables =
        [
            new("things of driftlands", EventObjectConfig.LoadEventObjConfig, Reports: LoadScriptID.EventObjectConfig),
            new("gifts of driftlands", EventLevelScoreRewardData.Load),
            new("gifts for all goals of a driftland", EventLevelGoalRewardConfigData.Load),
        ],
        Daily = [new(Consts.Birthday_Buff_Btn_PipToday)],
        PanelsToAnswer = [Consts.UIPanel_Event_ReclaimPanel, Consts.UIPanel_Festival_ReclaimPanel, Consts.UIPanel_Forest_Activity],
        Purchases = { [ScoreRewardTrack.EventBillingId] = ScoreRewardTrack.BuySucceedCallBack, [ScoreRewardTrack.FestivalBillingId] = ScoreRewardTrack.BuySucceedCallBack },
        GameReady = EventLevelConfig.Instance.RequestConfig,
        PlaceReady = EventVisit.Begin,
        GameReloaded = static () =>
        {
            EventArea.Event.Track.Reload();
            EventArea.Festival.Track.Reload();
        },
    };
}
