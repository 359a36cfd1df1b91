namespace Nimbrook;

/// <summary>Events and festivals are twins. This is all in which they differ: whatever serves both is written once, over one of the two.</summary>
public sealed class EventArea
{
    public const string LevelPrefix = "Level_Event_";

    public static readonly EventArea Event = new(isFestival: false), Festival = new(isFestival: true);

    public bool IsFestival { get; }

    EventArea(bool isFestival) => IsFestival = isFestival;

    public static EventArea Of(bool isFestival) => isFestival ? Festival : Event;

    /// <summary>On whose land the player stands; null anywhere else.</summary>
    public static EventArea? Here => Game.InAFestivalArea ? Festival : Game.InACommonEventArea ? Event : null;

    /// <summary>For keys of the store that both have.</summary>
    public string Prefix => IsFestival ? "F" : "E";

    public BaseEventFirestoreConfig Schedule => IsFestival ? FestivalLevelFirestoreConfig.Instance : EventLevelFirestoreConfig.Instance;
    public ScoreRewardTrack Track => IsFestival ? FestivalLevelScoreRewardManager.Instance : EventLevelScoreRewardManager.Instance;

    /// <summary>For what is given there.</summary>
    public RewardPlace Place => IsFestival ? RewardPlace.Festival : RewardPlace.Event;
    public string WaitingKey => IsFestival ? Consts.SendItemsToFestivalLevel : Consts.SendItemsToEventLevel;     // what waited there when it ended
    public RewardFromType ScoreSource => IsFestival ? RewardFromType.FestivalLevelScoreReward : RewardFromType.EventLevelScoreReward;
    public RewardFromType GoalSource => IsFestival ? RewardFromType.FestivalLevelGoalReward : RewardFromType.EventLevelGoalReward;

    /// <summary>The land that has been taken up from the schedule. Festivals have the names of events.</summary>
    public EventLevelID Current
    {
        get => IsFestival ? SameName<EventLevelID>(LocalDB.curFestivalLevelId) : LocalDB.curEventLevelId;
        set
        {
            if (IsFestival) LocalDB.UpdateFestivalLevelId(SameName<FestivalLevelID>(value));
            else LocalDB.UpdateEventLevelId(value);
        }
    }

    /// <summary>The one on which the player was last.</summary>
    public EventLevelID Last
    {
        get => IsFestival ? SameName<EventLevelID>(LocalDB.lastFestivalLevelId) : LocalDB.lastEventLevelId;
        set
        {
            if (IsFestival) LocalDB.UpdateLastFestivalLevelId(SameName<FestivalLevelID>(value));
            else LocalDB.UpdateLastEventLevelId(value);
        }
    }

    /// <summary>Like all times of events in whole seconds of Unix time. 0: never.</summary>
    public long Start
    {
        get => IsFestival ? LocalDB.festivalLevelStartSecTime : LocalDB.eventLevelStartSecTime;
        set
        {
            if (IsFestival) LocalDB.UpdateFestivalLevelStartTime($"{value}");
            else LocalDB.UpdateEventLevelStartTime($"{value}");
        }
    }

    /// <summary>From its start to its end.</summary>
    public int TotalSeconds
    {
        get => LocalSaveManager.GetInt(IsFestival ? "FstLvTotalTime" : "EvtLvTotalTime", 0);
        set => LocalSaveManager.SetInt(IsFestival ? "FstLvTotalTime" : "EvtLvTotalTime", value);
    }

    public long End => Start + TotalSeconds;

    public long LastEnd
    {
        get => IsFestival ? LocalDB.lastFestivalLevelCloseSecTime : LocalDB.lastEventLevelCloseSecTime;
        set
        {
            if (IsFestival) LocalDB.UpdateLastFestivalLevelEndTime($"{value}");
            else LocalDB.UpdateLastEventLevelEndTime($"{value}");
        }
    }

    public string RankId
    {
        get => IsFestival ? LocalDB.curFestivalLevelRankId : LocalDB.curEventLevelRankId;
        set
        {
            if (IsFestival) LocalDB.UpdateFestivalLevelRankId(value);
            else LocalDB.UpdateEventLevelRankId(value);
        }
    }

    public string LastRankId
    {
        get => IsFestival ? LocalDB.lastFestivalLevelRankId : LocalDB.lastEventLevelRankId;
        set
        {
            if (IsFestival) LocalDB.UpdateLastFestivalLevelRankId(value);
            else LocalDB.UpdateLastEventLevelRankId(value);
        }
    }

    /// <summary>On which the player was, and whose gifts he has not had.</summary>
    public List<ClosedBoard> ClosedBoards => IsFestival
        ? [.. RankRewardInfo<FestivalLevelID>.ReadAll(LocalDB.GetFestivalRankRewardInfo()).Values
            .Where(static board => !board.Claimed)
            .Select(static board => new ClosedBoard(SameName<EventLevelID>(board.LevelId), board.EventRankId, board.RankEndSecTime))]
        : [.. RankRewardInfo<EventLevelID>.ReadAll(LocalDB.GetEventRankRewardInfo()).Values
            .Where(static board => !board.Claimed)
            .Select(static board => new ClosedBoard(board.LevelId, board.EventRankId, board.RankEndSecTime))];

    /// <summary>Of the last land, for a day. Null when the player was not on it, or another land is there.</summary>
    public ClosedBoard? LastBoard => LastRankId != "" && !IsReal(Current) && LocalDB.GetServerSecTimeNow() - LastEnd is > 0 and <= 86400 ? new(Last, LastRankId, LastEnd) : null;

    public void ForgetBoard(EventLevelID land)
    {
        if (IsFestival) LocalDB.UpdateFestivalRankRewardInfo(SameName<FestivalLevelID>(land), "", 0, claimedState: true);
        else LocalDB.UpdateEventRankRewardInfo(land, "", 0, claimedState: true);
    }

    /// <summary>The player knows what the board is for.</summary>
    public bool KnowsRanking
    {
        get => IsFestival ? LocalDB.festivalLevelRankHelpPushState : LocalDB.eventLevelRankHelpPushState;
        set
        {
            if (IsFestival) LocalDB.UpdateFestivalLevelRankHelpPushState(value);
            else LocalDB.UpdateEventLevelRankHelpPushState(value);
        }
    }

    public bool IsGoalRewardClaimed
    {
        get => IsFestival ? LocalDB.GetFestivalLevelGoalRewardClaimState() : LocalDB.GetEventLevelGoalRewardClaimState();
        set
        {
            if (IsFestival) LocalDB.UpdateFestivalLevelGoalRewardClaimState(value);
            else LocalDB.UpdateEventLevelGoalRewardClaimState(value);
        }
    }

    /// <summary>The player has been told what is special about the land that runs now.</summary>
    public bool KnowsRules
    {
        get => IsFestival ? LocalDB.GetFestivalLevelHelpPushState() : LocalDB.GetEventLevelHelpPushState();
        set
        {
            if (IsFestival) LocalDB.UpdateFestivalLevelHelpPushState(value);
            else LocalDB.UpdateEventLevelHelpPushState(value);
        }
    }

    /// <summary>The player was on the land that runs.</summary>
    public bool HasVisited => IsReal(Current) && Last == Current && LastEnd == End;

    /// <summary>There is one, and its time is not over.</summary>
    public bool IsRunning => IsReal(Current) && LocalDB.GetServerSecTimeNow() is var now && Start <= now && now <= End;

    public string LevelOf(EventLevelID id) => LevelPrefix + id;
    public string NameOf(EventLevelID id) => LanguageManager.GetText(KeyOf(id));

    /// <summary>The name of the text with its name.</summary>
    public static string KeyOf(EventLevelID id) => "UI/Event/" + id;

    /// <summary>What that land has in the place of a kind that all have.</summary>
    public string ObjectOf(EventLevelID id, string kind) => EventObjectConfig.GetEventObjPrefabName(id, kind);
    public string ObjectOf(string kind) => ObjectOf(Current, kind);

    public static bool IsReal(EventLevelID id) => id is > EventLevelID.NONE and < EventLevelID.MAXEVENTLEVELID;

    static T SameName<T>(Enum id) where T : struct, Enum => Enum.TryParse($"{id}", out T same) ? same : default;
}

/// <summary>The board of a land that has gone.</summary>
/// <param name="End">When the land went.</param>
public sealed record ClosedBoard(EventLevelID Land, string RankId, long End)
{
    public string Key => EventLevelInfo.KeyOf(Land, End);
}
