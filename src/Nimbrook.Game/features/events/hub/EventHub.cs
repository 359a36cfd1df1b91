namespace Nimbrook;

/// <summary>The button at home that leads to the driftlands and to the Far Shore.</summary>
public static partial class EventHub
{
    public static bool IsOpen => HasDriftlands || Shore.IsOpen;
    public static bool IsLandHere => EventArea.Event.IsRunning || EventArea.Festival.IsRunning;
    public static bool HasDriftlands => CommonMythicDungeon.Instance.CheckEventOpened();

    /// <summary>Gifts that wait count; a land on which the player has not been yet calls him, too.</summary>
    public static int News =>
        Waiting(EventArea.Event) + Waiting(EventArea.Festival) is > 0 and var gifts ? gifts
        : IsNew(EventArea.Event) || IsNew(EventArea.Festival) || Shore.IsCalling ? HudButton.Mark
        : 0;

    static (bool IsOpen, bool IsCalling) Shore
    {
        get
        {
            bool isOpen = false, isCalling = false;
            LookAtShore(ref isOpen, ref isCalling);
            return (isOpen, isCalling);
        }
    }

    static partial void LookAtShore(ref bool isOpen, ref bool isCalling);

    static int Waiting(EventArea area) => area.IsRunning ? area.Track.scoreRewardList.Count(ScoreRewardTrack.CanReceive) : 0;
    static bool IsNew(EventArea area) => area.IsRunning && !area.HasVisited;

    /// <summary>The one that is there, or the one that comes next.</summary>
    public static EventLevelID Land
    {
        get
        {
            var (land, festival) = (EventArea.Event, EventArea.Festival);
            var shown = land.IsRunning || !festival.IsRunning ? land.Current : festival.Current;
            if (!EventArea.IsReal(shown)) shown = land.Schedule.Next?.eventId ?? shown;
            return EventArea.IsReal(shown) ? shown : EventLevelID.Tropic;
        }
    }

    /// <summary>On its card. Between two driftlands it tells when the next one comes.</summary>
    public static string ToDo
    {
        get
        {
            if (Shore.IsCalling && !IsNew(EventArea.Event) && !IsNew(EventArea.Festival)) return LanguageManager.GetText("Board/EventPullDataBtn/Shore");

            EventArea[] areas = [EventArea.Event, EventArea.Festival];
            if (IsLandHere
                || areas.Select(static area => area.Schedule.Next).OfType<EventLevelInfo>().MinBy(static land => land.startSecTime) is not { } next)
                return LanguageManager.GetText("Board/EventPullDataBtn/Do");

            long left = next.startSecTime - LocalDB.GetServerSecTimeNow();
            return left > 0 ? LanguageManager.GetText("Event/StartsIn").With(UIGlobal.GetFormatTime((int)left)) : LanguageManager.GetText("Event/Soon");
        }
    }

    public static void Open()
    {
        if (!TimeC.IsOnlineBefore) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_Entrance);
        QmAnalyticsHelper.TrackDoor(1, QmAnalyticsHelper.ActionType.Open);
    }
}
