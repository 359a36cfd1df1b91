namespace Nimbrook;

/// <summary>The driftlands that pass by now, and what comes next.</summary>
public sealed class UIPanel_EventEntrance : PopupUIBase
{
    const float SecondsToWait = 5;
    const float WidthOfOne = 700, Margins = 80, MostWidth = 1700;
    const int NoTime = 1, NoCalendar = 3;

    // From the template.
    public RemoteItem remoteEventItem = null!, remoteFestivalItem = null!, remoteForestItem = null!;
    public Widget window = null!;
    public Node close = null!, daily = null!;

    static bool IsKnown => TimeC.IsOnlineBefore && EventLevelFirestoreConfig.Instance.RequestState == EventRequestState.Success && FestivalLevelFirestoreConfig.Instance.RequestState == EventRequestState.Success;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        remoteFestivalItem.Node.IsOn = NewcomersEvents.HasSecondBegun;
        remoteForestItem.Node.IsOn = NewcomersEvents.HasSecondBegun && RemoteForestItem.IsListed;
        Arrange([.. Items.Where(static item => item.Node.IsOn)]);
        UI_DailyPopupItem.ShowOn(daily, UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter);
        CheckState();
    }

    RemoteItem[] Items => [remoteEventItem, remoteFestivalItem, remoteForestItem];

    /// <summary>Side by side, and smaller when they are many.</summary>
    void Arrange(RemoteItem[] items)
    {
        float width = MathF.Min(WidthOfOne, (MostWidth - Margins) / items.Length), scale = width / WidthOfOne;
        for (int i = 0; i < items.Length; i++)
        {
            items[i].Node.Position = items[i].Node.Position with { X = (i - (items.Length - 1) / 2f) * width };
            items[i].Node.Scale = new(scale, scale, 1);
        }
        window.Size = window.Size with { X = width * items.Length + Margins };
        close.Position = close.Position with { X = window.Size.X / 2 - 26 };
    }

    void CheckState()
    {
        foreach (var item in Items) item.SetState(RemoteItemState.eLoading);
        EventLevelFirestoreConfig.Instance.Request();
        FestivalLevelFirestoreConfig.Instance.Request();
        if (IsKnown) Load();
        else DelayInvoke.DelayDo(() => { if (Node) LoadOrFail(); }, SecondsToWait);
    }

    void Load()
    {
        foreach (var item in Items) item.StartLoading();
    }

    void LoadOrFail()
    {
        if (IsKnown) { Load(); return; }

        foreach (var item in Items) item.SetState(RemoteItemState.eLoadFailed);
        QmAnalyticsHelper.TrackEvent("loadevent_error", TimeC.IsOnlineBefore ? "getremoteconfig_error,1" : "requestservertime_error,1");
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_NoNet_Event, UILayer.Popup, success: panel =>
            (panel as UIPanel_NoNet_Event).Alive()?.SetCallBack(CheckState, ClickCloseBtnEvent, TimeC.IsOnlineBefore ? NoCalendar : NoTime));
    }
}
