/*
 * Keeps in LocalSaveManager what this device knows of the running event level and the one before
 * it: id, time, ranking id, and flags for help and goal rewards. Each value has its own key, and
 * an update touches only that key, so moving the running level to the last one takes several calls
 * by the caller. KeepClaim and LevelIn are generic because the festival members use them too, with
 * another enum and other keys.
 */
namespace Nimbrook;

// The event level that runs and the one before it. Festivals have the same under their own keys.
public static partial class LocalDB
{
    const string LastRealEvent = "CK_last_E_id", EventClaims = "InfoRankRwd";

    /// <summary>
    /// Saved by name and not by number: members of the enum may be reordered, but after a renaming
    /// the id saved under the old name no longer parses and reads as the default.
    /// </summary>
    public static EventLevelID curEventLevelId => LevelIn<EventLevelID>("EvtLvId");
    public static EventLevelID lastEventLevelId => LevelIn<EventLevelID>("LstEvtLvId");
    public static long eventLevelStartSecTime => GetLong("EvtLvStartTime");
    public static long lastEventLevelCloseSecTime => GetLong("LstEvEndTime");
    public static string curEventLevelRankId => LocalSaveManager.GetString("EvtRkId", "");
    public static string lastEventLevelRankId => LocalSaveManager.GetString("LstEvtRkId", "");
    public static bool eventLevelRankHelpPushState => IsOn("EvtLvRankHelpSt");

    public static bool GetEventLevelHelpPushState() => IsOn("EvtLvHelpSt");
    public static bool GetEventLevelGoalRewardClaimState() => IsOn("EvtGoalRwdSt");

    public static void UpdateEventLevelHelpPushState(bool state) => Set("EvtLvHelpSt", state);
    public static void UpdateEventLevelRankHelpPushState(bool state) => Set("EvtLvRankHelpSt", state);
    public static void UpdateEventLevelGoalRewardClaimState(bool state) => Set("EvtGoalRwdSt", state);
    public static void UpdateEventLevelId(EventLevelID id) => LocalSaveManager.SetString("EvtLvId", id.ToString());
    /// <summary>
    /// Takes the seconds as text and stores them as they come. eventLevelStartSecTime reads the
    /// same key as a number.
    /// </summary>
    public static void UpdateEventLevelStartTime(string secTimeStr) => LocalSaveManager.SetString("EvtLvStartTime", secTimeStr);
    public static void UpdateEventLevelRankId(string rankId) => LocalSaveManager.SetString("EvtRkId", rankId);
    public static void UpdateLastEventLevelRankId(string rankId) => LocalSaveManager.SetString("LstEvtRkId", rankId);
    public static void UpdateLastEventLevelEndTime(string secTimeStr) => LocalSaveManager.SetString("LstEvEndTime", secTimeStr);
    public static void UpdateLastEventLevelIsFestival(bool state) => Set("LstEvtIsFstvl", state);

    public static void UpdateLastEventLevelId(EventLevelID id)
    {
        LocalSaveManager.SetString("LstEvtLvId", id.ToString());
        // Moves on only for a real level. After level A and then NONE, the last level reads as
        // NONE while this key still names A.
        if (id > EventLevelID.NONE) LocalSaveManager.SetString(LastRealEvent, id.ToString());
    }

    /// <summary>The rewards of closed rankings, for <see cref="RankRewardInfo{TLevel}.ReadAll"/>.</summary>
    public static string GetEventRankRewardInfo() => LocalSaveManager.GetString(EventClaims, "");

    public static void UpdateEventRankRewardInfo(EventLevelID levelId, string rankId, long rankEndSecTime, bool claimedState) =>
        KeepClaim(EventClaims, new RankRewardInfo<EventLevelID>(levelId, rankId, rankEndSecTime, claimedState));

    /// <summary>
    /// Reads all claims under the key, sets the one for this level and writes the whole text back.
    /// Claims are filed by level name, so a second call for the same level, say first with
    /// claimedState false and then true, replaces the entry, and those of other levels stay.
    /// </summary>
    static void KeepClaim<TLevel>(string key, RankRewardInfo<TLevel> claim) where TLevel : struct, Enum
    {
        var all = RankRewardInfo<TLevel>.ReadAll(LocalSaveManager.GetString(key, ""));
        all[claim.LevelId.ToString()] = claim;
        LocalSaveManager.SetString(key, RankRewardInfo<TLevel>.TextOf(all));
    }

    /// <summary>A text that is no level's name reads as NONE.</summary>
    static TLevel LevelIn<TLevel>(string key) where TLevel : struct, Enum => Enum.TryParse(LocalSaveManager.GetString(key, "Undefine"), out TLevel id) ? id : default;
}
