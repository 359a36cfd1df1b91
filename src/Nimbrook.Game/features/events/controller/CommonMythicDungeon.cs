namespace Nimbrook;

/// <summary>Brings what the player has of driftlands in line with the calendar: settles those that have gone, takes up those that have come.</summary>
public sealed partial class CommonMythicDungeon : SingletonClass<CommonMythicDungeon>
{
    const int LeastGlow = 20, SecondsOfADay = 86400;

    readonly Dictionary<EventArea, Task> checks = [];

    /// <summary>Whether driftlands come for this player. Asking moves nothing on.</summary>
    public bool CheckEventOpened()
    {
        if (LocalDB.TryGetHomeDragonPower() < LeastGlow || !LevelDataManager.Level1EverCompleted) return false;

        return NewcomersEvents.AreGoingOn || EventLevelConfig.Instance.CheckEventReady() && !UI_TutorManager.Instance.IsTutoring();
    }

    /// <summary>They have no ranking, and never come with the calendar.</summary>
    public static bool IsNewPlayerEvent(EventLevelID id) => id is EventLevelID.SummerBeach or EventLevelID.Tropic;

    /// <summary>The player has come to a place.</summary>
    public void CheckEvent()
    {
        TimeC.Server.RequestServerTime(() =>
        {
            if (!TimeC.IsOnlineBefore || !Game.InAHomeArea) return;

            FestivalLevelFirestoreConfig.Instance.Request();
            EventLevelFirestoreConfig.Instance.Request();
            CheckFestivalLevelState().Forget();
            CheckEventLevelState().Forget();
        });
    }

    public async Task CheckEventLevelState(Action? endCall = null)
    {
        await Check(EventArea.Event);
        endCall?.Invoke();
    }

    public Task CheckFestivalLevelState() => Check(EventArea.Festival);

    /// <summary>A second call waits for the first.</summary>
    Task Check(EventArea area) => checks.GetValueOrDefault(area) is { IsCompleted: false } running ? running : checks[area] = CheckNow(area);

    static async Task CheckNow(EventArea area)
    {
        if (!Game.InAHomeArea || !TimeC.IsOnlineBefore) return;

        await area.Track.LoadScoreRewardData();
        long now = LocalDB.GetServerSecTimeNow();
        if (EventArea.IsReal(area.Current) && area.End < now)
        {
            var gone = area.Current;
            EventSettlement.Run(area.IsFestival);
            if (EventSettlement.Last(area.IsFestival)?.Id == gone && !IsNewPlayerEvent(gone)) PaymentPackManager.Instance.OfferKeepsake();
        }
        TryClaimRankRewards(area);
        if (!area.IsFestival && !IsThere(area) && Instance.CheckEventOpened()) NewcomersEvents.BeginNext();
        if (area.IsFestival && !NewcomersEvents.HasSecondBegun || !Instance.CheckEventOpened()) return;

        var next = area.Schedule.Current;
        if (next == null || !EventLevelInfo.IsActive(next.GetEventState()) || IsSame(area, next)) ForgetLast(area, now);
        else TakeUp(area, next);
        UIPanel_MainPanel.Current?.RefreshButtons();
        PassingLands.Look();
    }

    static partial void TryClaimRankRewards(EventArea area);

    static bool IsThere(EventArea area) => EventArea.IsReal(area.Current);
    static bool IsSame(EventArea area, EventLevelInfo entry) => area.Current == entry.eventId && area.Start == entry.startSecTime;

    /// <summary>What came before it is settled first: nothing of it gets lost, and nothing is left over.</summary>
    internal static void TakeUp(EventArea area, EventLevelInfo entry)
    {
        if (IsThere(area)) EventSettlement.Run(area.IsFestival);
        if (IsThere(area)) return;                      // the game may not save now

        Endings.Run(() =>
        {
            EventSettlement.ForgetLast(area);
            QmSaveLoad.ClearLevelData(area.LevelOf(entry.eventId));
            area.Current = entry.eventId;
            area.Start = entry.startSecTime;
            area.TotalSeconds = entry.TotalSeconds;
            LocalSaveManager.SetInt(OpenKey(area), 0);
            LocalSaveManager.SetInt("Remains.Unlock", 0);
            area.Track.Begin(entry);
        });
    }

    /// <summary>Whether the player was on the land that runs: told once.</summary>
    internal static string OpenKey(EventArea area) => area.IsFestival ? "Remains.FestivalOpen" : "Remains.Open";

    /// <summary>Its place in the ranking is shown for a day.</summary>
    static void ForgetLast(EventArea area, long now)
    {
        if (!IsThere(area) && EventArea.IsReal(area.Last) && now - area.LastEnd > SecondsOfADay) Endings.Run(() => EventSettlement.ForgetLast(area));
    }

    /// <summary>The player has arrived on a driftland: from now on he takes part in its settling.</summary>
    internal static void NoteVisit(EventArea area)
    {
        if (area.HasVisited || !IsThere(area)) return;

        App.Settings.Transaction(() =>
        {
            (area.Last, area.LastEnd, area.LastRankId) = (area.Current, area.End, area.RankId);
            if (area.IsFestival) LocalDB.UpdateLastEventLevelIsFestival(false);
        });
    }
}
