/*
 * Keeps for festivals the same values that the event members keep for events, under separate keys,
 * so that a festival and an event can be noted side by side without overwriting each other. Ids
 * are stored as enum names and read through LevelIn, and reward claims go through KeepClaim. The
 * caller updates the running festival and the last one by separate calls.
 */
namespace Nimbrook;

// The festival level that runs and the one before it.
public static partial class LocalDB
{
    const string LastRealFestival = "CK_last_F_id", FestivalClaims = "FsInfoRkRwd";

    /// <summary>
    /// Reads as the enum's default when the key is missing or its text can't be parsed.
    /// </summary>
    public static FestivalLevelID curFestivalLevelId => LevelIn<FestivalLevelID>("FstLvId");
    public static FestivalLevelID lastFestivalLevelId => LevelIn<FestivalLevelID>("LstFsttLvId");
    public static long festivalLevelStartSecTime => GetLong("FstLvStartTime");
    public static long lastFestivalLevelCloseSecTime => GetLong("LstFsEndTime");
    public static string curFestivalLevelRankId => LocalSaveManager.GetString("FstRkId", "");
    public static string lastFestivalLevelRankId => LocalSaveManager.GetString("LstFstRkId", "");
    public static bool festivalLevelRankHelpPushState => IsOn("FstLvRankHelpSt");

    public static bool GetFestivalLevelHelpPushState() => IsOn("FstLvHelpSt");
    public static bool GetFestivalLevelGoalRewardClaimState() => IsOn("FstGoalRwdSt");

    public static void UpdateFestivalLevelHelpPushState(bool state) => Set("FstLvHelpSt", state);
    public static void UpdateFestivalLevelRankHelpPushState(bool state) => Set("FstLvRankHelpSt", state);
    public static void UpdateFestivalLevelGoalRewardClaimState(bool state) => Set("FstGoalRwdSt", state);
    public static void UpdateFestivalLevelId(FestivalLevelID id) => LocalSaveManager.SetString("FstLvId", id.ToString());
    public static void UpdateFestivalLevelStartTime(string secTimeStr) => LocalSaveManager.SetString("FstLvStartTime", secTimeStr);
    public static void UpdateFestivalLevelRankId(string rankId) => LocalSaveManager.SetString("FstRkId", rankId);
    public static void UpdateLastFestivalLevelRankId(string rankId) => LocalSaveManager.SetString("LstFstRkId", rankId);
    /// <summary>
    /// Writer and reader meet only in the key's text: lastFestivalLevelCloseSecTime must name the
    /// same key, or it would no longer see this time.
    /// </summary>
    public static void UpdateLastFestivalLevelEndTime(string secTimeStr) => LocalSaveManager.SetString("LstFsEndTime", secTimeStr);

    public static void UpdateLastFestivalLevelId(FestivalLevelID id)
    {
        LocalSaveManager.SetString("LstFsttLvId", id.ToString());
        // NONE as the last festival doesn't wipe out the last real one, which stays under its own
        // key.
        if (id > FestivalLevelID.NONE) LocalSaveManager.SetString(LastRealFestival, id.ToString());
    }

    /// <summary>
    /// The claims of all festivals in one text, empty before the first was kept.
    /// </summary>
    public static string GetFestivalRankRewardInfo() => LocalSaveManager.GetString(FestivalClaims, "");

    /// <summary>
    /// A claim for a festival that is already listed replaces the older entry. Event claims lie
    /// under another key and aren't touched.
    /// </summary>
    public static void UpdateFestivalRankRewardInfo(FestivalLevelID levelId, string rankId, long rankEndSecTime, bool claimedState) =>
        KeepClaim(FestivalClaims, new RankRewardInfo<FestivalLevelID>(levelId, rankId, rankEndSecTime, claimedState));
}
