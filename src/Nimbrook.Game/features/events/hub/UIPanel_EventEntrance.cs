namespace Nimbrook;

/// <summary>The driftlands that pass by now, and what comes next.</summary>
public sealed class UIPanel_EventEntrance : PopupUIBase
{
    const float SecondsToWait = 5;
    const float WidthOfOne = 700, HeightOfOne = 720, Margin = 80, MarginAbove = 140, MostWidth = 1680, CloseFromEdge = 26, RibbonFromEdge = 16;
    const int NoTime = 1, NoCalendar = 3;

    // From the template.
    public RemoteItem remoteEventItem = null!, remoteFestivalItem = null!, remoteForestItem = null!;
    public LandEntry? remoteDemonIslandItem;
    public Widget window = null!;
    public Node close = null!, ribbon = null!;

    static bool IsKnown => TimeC.IsOnlineBefore && EventLevelFirestoreConfig.Instance.RequestState == EventRequestState.Success && FestivalLevelFirestoreConfig.Instance.RequestState == EventRequestState.Success;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        remoteEventItem.Node.IsOn = EventHub.HasDriftlands;
        remoteFestivalItem.Node.IsOn = EventHub.HasDriftlands && NewcomersEvents.HasSecondBegun;
        remoteForestItem.Node.IsOn = EventHub.HasDriftlands && NewcomersEvents.HasSecondBegun && remoteForestItem.IsListed;
        Arrange([.. new[] { remoteEventItem, remoteFestivalItem, remoteForestItem, remoteDemonIslandItem }.OfType<LandEntry>().Select(static land => land.Node).Where(static land => land.IsOn)]);
        CheckState();
    }

    /// <summary>Side by side, as many as there are.</summary>
    void Arrange(Node[] lands)
    {
        float scale = MathF.Min(1, MostWidth / (WidthOfOne * lands.Length)), step = WidthOfOne * scale, width = lands.Length * step + Margin, height = HeightOfOne * scale + MarginAbove;
        for (int i = 0; i < lands.Length; i++)
        {
            lands[i].Position = lands[i].Position with { X = (i - (lands.Length - 1) / 2f) * step };
            lands[i].Scale = new(scale, scale, 1);
        }
        window.Size = new(width, height);
        close.Position = new(width / 2 - CloseFromEdge, height / 2 - CloseFromEdge, 0);
        ribbon.Position = new(0, height / 2 - RibbonFromEdge, 0);
    }

    void CheckState()
    {
        remoteDemonIslandItem.Alive()?.StartLoading();
        if (remoteForestItem.Node.IsOn) remoteForestItem.StartLoading();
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
