namespace Nimbrook;

public enum RemoteItemState { eNone, eLoading, eLoadFailed, eComingsoon, eNotice, eRun, eRank, eDownloading, eDownloadFialed }

/// <summary>A place in the list of lands.</summary>
public abstract class LandEntry : Component
{
    /// <summary>Looks what there is to tell of it now.</summary>
    public abstract void StartLoading();
}

/// <summary>A driftland in the list of those that pass by: what it looks like, when it comes or goes, and the way there.</summary>
public partial class RemoteItem : LandEntry
{
    // From the template.
    public bool isFestival;
    public EventPoster eventIconParent = null!;
    public Label lb_title = null!, lb_time = null!, lb_next = null!;
    public Node obj_Loading = null!, obj_loadFailed = null!, btnGo = null!, btnLook = null!, obj_Gifts = null!, shipPos = null!;

    long shownSecond = -1;

    public RemoteItemState RemoteState { get; private set; }

    /// <summary>Whether there is anything to tell of it. Only those with a calendar of their own are asked.</summary>
    public virtual bool IsListed => false;

    protected virtual bool HasGifts => Area.Track.HasWaiting;

    /// <summary>When what is shown now begins or ends; 0: never.</summary>
    protected virtual long Until => RemoteState switch
    {
        RemoteItemState.eRun => Area.End,
        RemoteItemState.eNotice => Area.Start,
        RemoteItemState.eComingsoon or RemoteItemState.eRank => Area.Schedule.Next?.startSecTime ?? 0,
        _ => 0,
    };

    EventArea Area => EventArea.Of(isFestival);

    public void SetState(RemoteItemState state)
    {
        RemoteState = state;
        obj_Loading.IsOn = state is RemoteItemState.eNone or RemoteItemState.eLoading;
        obj_loadFailed.IsOn = state == RemoteItemState.eLoadFailed;
        btnGo.IsOn = state == RemoteItemState.eRun;
        btnLook.IsOn = state == RemoteItemState.eNotice;
        ShowPlace(state == RemoteItemState.eRank);
        obj_Gifts.IsOn = state == RemoteItemState.eRun && HasGifts;
        shownSecond = -1;
    }

    /// <summary>The calendar is known.</summary>
    public override void StartLoading() => Look().Forget();

    protected virtual async Task Look()
    {
        await (isFestival ? CommonMythicDungeon.Instance.CheckFestivalLevelState() : CommonMythicDungeon.Instance.CheckEventLevelState());
        if (!Node) return;
        Task<bool>? place = null;
        LookAtPlace(ref place);
        if (place != null && await place) return;

        SetState(!EventArea.IsReal(Area.Current) ? RemoteItemState.eComingsoon : Area.IsRunning ? RemoteItemState.eRun : RemoteItemState.eNotice);
        ShowWaiting();
        var (shown, next) = (Area.Current, Area.Schedule.Next);
        if (RemoteState == RemoteItemState.eComingsoon && next != null) shown = next.eventId;
        eventIconParent.Show(shown);
        lb_title.Text = EventArea.IsReal(shown) ? Area.NameOf(shown) : LanguageManager.GetText(isFestival ? "UI/Event/TitleName2" : "UI/Event/TitleName1");
        lb_next.Text = RemoteState == RemoteItemState.eRun ? After(shown) : "";
    }

    /// <summary>For a day after a land has gone: the player's place there. Answers false when there is none.</summary>
    partial void LookAtPlace(ref Task<bool>? isShown);
    partial void ShowPlace(bool isShown);

    /// <summary>Which land comes after this one. Says nothing when it is the same again, as a festival's is for a whole season.</summary>
    string After(EventLevelID land) => Area.Schedule.Next is { } next && next.eventId != land ? LanguageManager.GetText("Event/Then").With(Area.NameOf(next.eventId)) : "";

    /// <summary>A ball with what lies there for him.</summary>
    void ShowWaiting()
    {
        var things = EventSettlement.WaitingFor(Area, Area.Current)
            .Where(static goods => goods.goodsType == GoodsType.Item)
            .SelectMany(static goods => Enumerable.Repeat(new ShipCollectData(goods.goodsName, "", false), goods.goodsCount)).ToList();
        var shown = new GoodsShipData();
        if (RemoteState == RemoteItemState.eRun) shown.CollectToOwnedLevel(Area.LevelOf(Area.Current), things);
        InnerUIGoodsShip.ShowAt(shipPos, shown, Area.LevelOf(Area.Current));
    }

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (now == shownSecond) return;

        shownSecond = now;
        long until = Until;
        if (until > 0 && until < now) StartLoading();
        lb_time.Text = RemoteState == RemoteItemState.eRank ? LanguageManager.GetText("UI/Event/End")
            : until <= now ? ""
            : LanguageManager.GetText(RemoteState == RemoteItemState.eRun ? "Event/Left" : "Event/StartsIn").With(UIGlobal.GetFormatTime((int)(until - now)));
    }

    public void ClickToReload() => StartLoading();

    /// <summary>Whoever has nothing to take goes straight there.</summary>
    public virtual void Click_Enter()
    {
        if (Area.IsRunning && !HasGifts)
        {
            EventVisit.Enter(Area);
            return;
        }

        MessageSubscriptionC.Instance.TrySubscript(SubscriptTemplate.EventState, true);
        UIManager.Instance.OpenUIPanel(isFestival ? Consts.UIPanel_Festival_EnterPanel : Consts.UIPanel_Event_EnterPanel);
        QmAnalyticsHelper.TrackDoor(2, QmAnalyticsHelper.ActionType.Open, Area);
    }
}
