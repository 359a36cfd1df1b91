using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

/// <summary>The event in the camp: for a week each month something that one does there anyway brings points, and points bring gifts.</summary>
public static partial class QmEventManager
{
    public const int EVENT_POPUP_DRAGON_POWER = 7;      // Glow from which somebody hears of events at all
    const int FirstDay = 10;                            // before, a camp has enough that is new
    const int DaysKept = 14;                            // after its end; longer while something waits that was paid for

    /// <summary>The last one that was told, whether it is still to come, goes on or is over.</summary>
    public static QmEventDefinition? eventDefinition { get; private set; }

    static QmEventDefinition? played;                   // goes on where the player is

    static readonly List<SaveData_Event> userEventData = [];
    public static IEnumerable<SaveData_Event> Records => userEventData;

    /// <summary>A new number whenever something has changed that is shown.</summary>
    public static int Changes { get; private set; }

    public static void OnSave(SaveData_PlayerData data) => data.eventsData = userEventData.ConvertAll(static record => record.Copy());

    public static void OnLoad(SaveData_PlayerData data)
    {
        userEventData.Clear();
        userEventData.AddRange(data.eventsData.Where(static record => record.m_rewardsDoubled.Count > 0 || record.End.AddDays(DaysKept) > Endings.Sure));
        foreach (var record in userEventData) record.m_timeOfLastFreeGacha = Math.Min(record.m_timeOfLastFreeGacha, FileTime.Of(TimeC.Cn.Now));      // the clock was set back
        Describe();
    }

    /// <summary>The player's own camp, where gifts may lie.</summary>
    public static bool IsAtHome => Game.InHomeCampArea && !Game.Visiting;

    /// <summary>When nothing is known or it is over.</summary>
    public static void LookForEvent()
    {
        if (eventDefinition?.GetEventState() is null or CampEventState.Finished && LiveEventRO.Announced is { } next) OnEventSuccess(next);
    }

    /// <summary>What cannot be read leaves the one that was there.</summary>
    internal static void OnEventSuccess(LiveEventRO description)
    {
        try
        {
            eventDefinition = new(description);
            Describe();
        }
        catch (Exception error) { Log.Error(error, "the event in the camp cannot be read:"); }
    }

    /// <summary>Into the player's record, which is new when he has none of this event. His points stay.</summary>
    static void Describe()
    {
        Changes++;
        if (eventDefinition is not { } told) return;

        if (Record == null) userEventData.Add(new() { m_eventId = told.ID });
        var record = Record!;
        (record.m_eventName, record.m_eventIconName, record.m_timeOfEventEnd) = (told.Name, told.Data.event_icon_sprite_name, told.EndTimestamp);
        (record.m_rewardIds, record.m_rewardProgressThresholds) = (told.Tiers.ConvertAll(static tier => tier.RewardObjectID ?? ""), told.Tiers.ConvertAll(static tier => tier.Tier));
    }

    /// <summary>The player's part in the event that was told last. By its own name, for all of them are played in the same camp.</summary>
    public static SaveData_Event? Record => userEventData.Find(static record => record.m_eventId == eventDefinition?.ID);

    public static CampEventState? State => TimeC.IsOnlineBefore ? eventDefinition?.GetEventState() : null;

    /// <summary>The player may know of it.</summary>
    public static bool CanSeeEvent => IsForAll || LocalDB.TryGetHomeDragonPower() >= EVENT_POPUP_DRAGON_POWER && BasePackManager.DaysSinceFirstLogin >= FirstDay;
    public static bool AreEventsUnlockedForPlayer => IsForAll || CanSeeEvent && eventDefinition is { } told && LocalDB.TryGetHomeDragonPower() >= told.Data.dragon_power_threshold;

    /// <summary>A developer tries it, in whatever camp.</summary>
    internal static bool IsForAll { get; set; }

    /// <summary>It has been announced, and is not over.</summary>
    public static bool IsShown => CanSeeEvent && (State == CampEventState.Live || State == CampEventState.Countdown && TimeC.Cn.Now >= eventDefinition!.Notice);

    /// <summary>While it is still to come.</summary>
    public static string BeginsIn => LanguageManager.GetText("Challenge/BeginsIn").With(UIGlobal.GetFormatTime(eventDefinition!.eventStart - TimeC.Cn.Now));

    /// <summary>Points count here and now.</summary>
    public static bool IsPlayed => State == CampEventState.Live && AreEventsUnlockedForPlayer && Game.CurrentLevelID == eventDefinition!.Data.level_name;

    /// <summary>The event has its own sky, and a word at its end for whoever is there.</summary>
    public static void Follow()
    {
        var now = IsPlayed ? eventDefinition : null;
        if (now == played || MasterObjectMover.IsDraggingObject) return;

        bool isOver = now == null && Game.CurrentLevelID == played!.Data.level_name && (played.GetEventState() == CampEventState.Finished || State == CampEventState.Finished);
        played = now;
        LevelSky.Current.Alive()?.SetPicture(now?.Data.event_backdrop_sprite_name ?? "");
        if (isOver) UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, static () => GameUtil.ShowGenericPopup(LanguageManager.GetText("Board/CampEventBtn"), LanguageManager.GetText("Song/Over"), "tune_3"));
    }

    /// <summary>Another place has a sky of its own.</summary>
    public static void Arrive()
    {
        played = null;
        Follow();
    }

    public static void Open() => UIManager.Show(State == CampEventState.Countdown ? Consts.UIPanel_EventEntry : Consts.UIPanel_LiveEvent);

    /// <summary>The player has seen what he could not know.</summary>
    public static void MarkSeen()
    {
        if (Record is not { } record) return;

        if (State == CampEventState.Countdown) record.m_hasTeaserBeenShown = true;
        else record.m_hasEventStartedBeenShown = true;
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    public static bool IsNew => Record is { } record && !(State == CampEventState.Countdown ? record.m_hasTeaserBeenShown : record.m_hasUserStartedEvent || record.m_hasEventStartedBeenShown);
}
