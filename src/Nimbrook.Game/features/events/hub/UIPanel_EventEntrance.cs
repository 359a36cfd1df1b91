namespace Nimbrook;

/// <summary>The driftlands that pass by now, and what comes next.</summary>
public sealed class UIPanel_EventEntrance : PopupUIBase
{
    const float SecondsToWait = 5;
    const float WidthOfOne = 800;
    const int NoTime = 1, NoCalendar = 3;

    // From the template.
    public RemoteItem remoteEventItem = null!, remoteFestivalItem = null!;
    public Widget window = null!;
    public Node close = null!, daily = null!;

    static bool IsKnown => TimeC.IsOnlineBefore && EventLevelFirestoreConfig.Instance.RequestState == EventRequestState.Success && FestivalLevelFirestoreConfig.Instance.RequestState == EventRequestState.Success;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        remoteFestivalItem.Node.IsOn = NewcomersEvents.HasSecondBegun;
        if (!remoteFestivalItem.Node.IsOn) ShowOne();
        UI_DailyPopupItem.ShowOn(daily, UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter);
        CheckState();
    }

    void ShowOne()
    {
        remoteEventItem.Node.Position = remoteEventItem.Node.Position with { X = 0 };
        window.Size = window.Size with { X = WidthOfOne };
        close.Position = close.Position with { X = WidthOfOne / 2 - 26 };
    }

    void CheckState()
    {
        remoteEventItem.SetState(RemoteItemState.eLoading);
        remoteFestivalItem.SetState(RemoteItemState.eLoading);
        EventLevelFirestoreConfig.Instance.Request();
        FestivalLevelFirestoreConfig.Instance.Request();
        if (IsKnown) Load();
        else DelayInvoke.DelayDo(() => { if (Node) LoadOrFail(); }, SecondsToWait);
    }

    void Load()
    {
        remoteEventItem.StartLoading();
        remoteFestivalItem.StartLoading();
    }

    void LoadOrFail()
    {
        if (IsKnown) { Load(); return; }

        remoteEventItem.SetState(RemoteItemState.eLoadFailed);
        remoteFestivalItem.SetState(RemoteItemState.eLoadFailed);
        QmAnalyticsHelper.TrackEvent("loadevent_error", TimeC.IsOnlineBefore ? "getremoteconfig_error,1" : "requestservertime_error,1");
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_NoNet_Event, UILayer.Popup, success: panel =>
            (panel as UIPanel_NoNet_Event).Alive()?.SetCallBack(CheckState, ClickCloseBtnEvent, TimeC.IsOnlineBefore ? NoCalendar : NoTime));
    }
}
