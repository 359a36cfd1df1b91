namespace Nimbrook;

/// <summary>The page of the free gifts for coming each day: a place for each day, and below them today's buttons.</summary>
public sealed class UILoginReward : Component, MsgMediator
{
    public UILoginRewardItem weekDay = null!, lastDay = null!, monthDay = null!;    // to copy
    public Node week = null!, weekGrid = null!, monthGrid = null!;
    public Node claimBtn = null!, videoBtn = null!, nextDayBtn = null!, NOAD = null!;
    public Label dayLabel = null!, videoRewardNum = null!;

    readonly List<UILoginRewardItem> items = [];

    LoginTrack? track;
    Component_Vexa_FreeRewards panel = null!;
    (int Day, bool Gift, bool Film) shown;

    public void InitPanel(Component_Vexa_FreeRewards panel)
    {
        (this.panel, track) = (panel, LoginTrack.Current);
        foreach (var item in items) item.Node.Destroy();
        items.Clear();
        week.IsOn = track.IsWeek;
        for (int day = 1; day <= track.Days; day++)
        {
            var item = (!track.IsWeek ? monthDay : day == track.Days ? lastDay : weekDay).Node.Copy(track.IsWeek ? weekGrid : monthGrid).Get<UILoginRewardItem>()!;
            item.SetInfo(track, day);
            items.Add(item);
        }
        Refresh();
        if (track.HasGift) QmAnalyticsHelper.FirebaseTrackEvent("sign_video_show");
    }

    protected override void OnShown() => MsgFacade.RegistorMediator(this);
    protected override void OnHidden() => MsgFacade.RemoveMediator(this);

    /// <summary>A missed day was bought back.</summary>
    public void HandleMsg(MsgType msgId, object? data)
    {
        if (msgId == MsgType.UpdateDailyRewardItemState && track != null) Refresh();
    }

    /// <summary>The next day, or the next month, begins while one looks.</summary>
    protected override void OnFrame()
    {
        if (track == null) return;
        if (shown == State) ShowFilm();
        else if (items.Count != track.Days || !track.IsWeek && items.Count > 0 && shown.Day > track.Today || track.IsWeek && LoginTrack.Month.HasGift) InitPanel(panel);
        else Refresh();
    }

    (int Day, bool Gift, bool Film) State => (track!.Today, track.HasGift, track.HasFilm);

    Component_Vexa_VideoReward_Item_DrawnObject Today => items[track!.Today - 1].iconItem;

    void Refresh()
    {
        shown = State;
        claimBtn.IsOn = track!.HasGift;
        nextDayBtn.IsOn = !track.HasGift && !track.HasFilm;
        ShowFilm();
        videoRewardNum.Text = $"x{track.TimesForFilm}";
        dayLabel.Text = LanguageManager.GetText("UI/DayCount").With(track.Today);
        foreach (var item in items) item.Refresh();
        panel.UpdatePIP();
    }

    /// <summary>One that has been watched is gone until tomorrow.</summary>
    void ShowFilm()
    {
        videoBtn.IsOn = track!.HasFilm && AdManager.CanShowAD();
        NOAD.IsOn = track.HasFilm && !videoBtn.IsOn;
    }

    public void ClaimNormalReward()
    {
        panel.GivesFrom = [Today];
        track!.TryTake();
    }

    public void ClaimVideoReward()
    {
        panel.GivesFrom = [Today];
        track!.Watch(static () => { });
    }
}
