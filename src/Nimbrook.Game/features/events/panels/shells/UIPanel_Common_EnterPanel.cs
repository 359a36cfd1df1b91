namespace Nimbrook;

/// <summary>The way onto a driftland: what it looks like, how long it stays, and everything that can be taken home from it.</summary>
public class UIPanel_Common_EnterPanel : PopupUIBase
{
    // From the template.
    public EventPoster poster = null!;
    public EventLook look = null!;
    public EventTrackBoard board = null!;
    public Label title = null!, timeLeft = null!, powerTxt = null!;
    public Node EntranceGameObject = null!, ForecastGameObject = null!, shipPlace = null!;
    public Slider powerProgressBar = null!;

    long shownSecond = -1;
    EventLevelID shownFor;

    protected virtual EventArea Area => EventArea.Event;

    public override void InitPanel() => InitAsPopup(new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace });

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        Refresh();
        if (EventArea.IsReal(shownFor)) QmAnalyticsHelper.TrackDoor(3, QmAnalyticsHelper.ActionType.Show, Area);
    }

    void Refresh()
    {
        if (!EventArea.IsReal(Area.Current)) { ClickCloseBtnEvent(); return; }

        shownFor = Area.Current;
        Area.Track.LoadScoreRewardData().Forget();
        title.Text = Area.NameOf(shownFor);
        poster.Show(shownFor);
        look.Show(shownFor);
        board.Show(Area);
        EntranceGameObject.IsOn = Area.IsRunning;
        ForecastGameObject.IsOn = !Area.IsRunning;
        int power = LocalDB.TryGetHomeDragonPower(), limit = EventLevelConfig.Instance.dragonPowerLimit;
        powerTxt.Text = power > limit ? $"{limit}+ / {limit}" : $"{power} / {limit}";
        powerProgressBar.Value = limit == 0 ? 1 : Math.Clamp(power / (float)limit, 0, 1);
    }

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (now == shownSecond) return;

        shownSecond = now;
        bool isAhead = now < Area.Start;
        if (Area.Current != shownFor || isAhead != ForecastGameObject.IsOn || now > Area.End) { ComeAndGo().Forget(); return; }

        timeLeft.Text = LanguageManager.GetText(isAhead ? "Event/StartsIn" : "Event/Left").With(UIGlobal.GetFormatTime((int)((isAhead ? Area.Start : Area.End) - now)));
    }

    /// <summary>It has drifted on, or arrived, while one was looking.</summary>
    async Task ComeAndGo()
    {
        await (Area.IsFestival ? CommonMythicDungeon.Instance.CheckFestivalLevelState() : CommonMythicDungeon.Instance.CheckEventLevelState());
        if (Node) Refresh();
    }

    /// <summary>What is about to be left is remembered first; the land itself costs nothing.</summary>
    public void OnEnterEventLevel()
    {
        if (!Area.IsRunning) { Refresh(); return; }

        ClickCloseBtnEvent();
        QmAnalyticsHelper.TrackDoor(3, QmAnalyticsHelper.ActionType.Open, Area);
        EventVisit.Enter(Area);
    }
}

public sealed class UIPanel_Festival_EnterPanel : UIPanel_Common_EnterPanel
{
    protected override EventArea Area => EventArea.Festival;
}
