using System.Globalization;

namespace Nimbrook;

/// <summary>The wood: when it is there, for whom, and the one run through it. After each call memory and store agree, wherever the program is stopped.</summary>
public sealed partial class ForestManager : SingletonClass<ForestManager>
{
    const string LastRefreshKey = "ForestSaveKey_LastRefreshDateTime", PlayTimesKey = "ForestSaveKey_PlayTimesToday", VideoTimesKey = "ForestSaveKey_VideoReviveTimesToday",
        InfoKey = "ForestSaveKey_LastForestInfo", LevelKey = "ForestSaveKey_CurForestLevel", ReviveTimesKey = "ForestSaveKey_ReviveTimes", RewardsKey = "ForestSaveKey_Rewards",
        OpenIndexKey = "ForestSaveKey_OpenIndex", SafeCountKey = "ForestSaveKey_SafeLevelCount", BoxGemsKey = "ForestSaveKey_OpenedBoxCount", ReviveGemsKey = "ForestSaveKey_ReviveGemCost",
        LuckyKey = "ForestSaveKey_NormalLuckyRewardChance", SafeLuckyKey = "ForestSaveKey_SafeLuckyRewardChance", MonsterKey = "ForestSaveKey_MonsterChance", LastRewardsKey = "ForestSaveKey_LastRewards";

    ForestEventInfo? lastForestInfo;                        // the visit to which the run belongs; null without a run

    /// <summary>The level at which the run is, 1 to 50. What the player still looks at may be the one before: <see cref="CurLevelData"/>.</summary>
    public int CurForestLevel { get; private set; }
    public int ReviveTimes { get; private set; }
    public int SafeLevelCount { get; private set; }         // of picks without a hushling; see Met and Revived
    public int OpenedBoxGemCost { get; private set; }       // gems spent in this run
    public int ReviveGemCost { get; private set; }
    public int NormalLuckyRewardChance { get; private set; }    // in a thousand, as all chances
    public int SafeLuckyRewardChance { get; private set; }
    public int MonsterChance { get; private set; }
    public int PlayTimesToday { get; private set; }
    public int VideoReviveTimesToday { get; private set; }

    /// <summary>What the run has won, and on each level the places of the chests that gave something.</summary>
    public Dictionary<string, int> RewardDic { get; private set; } = [];
    public Dictionary<int, List<int>> OpenIndexDic { get; private set; } = [];

    /// <summary>From a run whose wood has gone. They wait until the player is at home.</summary>
    public Dictionary<string, int> LastRewardDic { get; private set; } = [];

    public bool HasRun => lastForestInfo != null;
    public bool IsFree => PlayTimesToday == 0;
    public bool IsFirstPlayToday => PlayTimesToday == 1;
    public bool CanVideoRevive => VideoReviveTimesToday < RemoteVideoReviveTimesOneday;

    /// <summary>Reads what is stored; again when a cloud copy has replaced it.</summary>
    public void InitSystem()
    {
        ClearRun();
        PlayTimesToday = LocalSaveManager.GetInt(PlayTimesKey, 0);
        VideoReviveTimesToday = LocalSaveManager.GetInt(VideoTimesKey, 0);
        LastRewardDic = Stored<Dictionary<string, int>>(LastRewardsKey) ?? [];
        if (Stored<ForestEventInfo>(InfoKey) is { } info)
        {
            lastForestInfo = info;
            CurForestLevel = Math.Clamp(LocalSaveManager.GetInt(LevelKey, 1), 1, ForestConfig.LastLevel);
            ReviveTimes = LocalSaveManager.GetInt(ReviveTimesKey, 0);
            SafeLevelCount = LocalSaveManager.GetInt(SafeCountKey, 0);
            (OpenedBoxGemCost, ReviveGemCost) = (LocalSaveManager.GetInt(BoxGemsKey, 0), LocalSaveManager.GetInt(ReviveGemsKey, 0));
            (NormalLuckyRewardChance, SafeLuckyRewardChance, MonsterChance) = (LocalSaveManager.GetInt(LuckyKey, 0), LocalSaveManager.GetInt(SafeLuckyKey, 0), LocalSaveManager.GetInt(MonsterKey, 0));
            RewardDic = Stored<Dictionary<string, int>>(RewardsKey) ?? [];
            OpenIndexDic = Stored<Dictionary<int, List<int>>>(OpenIndexKey) ?? [];
        }
        CheckIsNewDayAndRefresh();
    }

    public void CheckIsNewDayAndRefresh()
    {
        if (LocalDB.TryGetDate(LocalSaveManager.GetString(LastRefreshKey, ""), out var last) && !TimeC.Helper.IsLaterDay(last)) return;

        PlayTimesToday = VideoReviveTimesToday = 0;
        Endings.Run(() =>
        {
            LocalSaveManager.SetString(LastRefreshKey, LocalDB.TextOf(TimeC.Cn.Now));
            SaveCounts();
        });
    }

    void SaveCounts()
    {
        LocalSaveManager.SetInt(PlayTimesKey, PlayTimesToday);
        LocalSaveManager.SetInt(VideoTimesKey, VideoReviveTimesToday);
    }

    /// <summary>All of the run, as one.</summary>
    void SaveCurForestInfo()
    {
        App.Settings.Transaction(() =>
        {
            Store(InfoKey, lastForestInfo);
            LocalSaveManager.SetInt(LevelKey, CurForestLevel);
            LocalSaveManager.SetInt(ReviveTimesKey, ReviveTimes);
            Store(RewardsKey, RewardDic.Count > 0 ? RewardDic : null);
            Store(OpenIndexKey, OpenIndexDic.Count > 0 ? OpenIndexDic : null);
            LocalSaveManager.SetInt(SafeCountKey, SafeLevelCount);
            LocalSaveManager.SetInt(BoxGemsKey, OpenedBoxGemCost);
            LocalSaveManager.SetInt(ReviveGemsKey, ReviveGemCost);
            LocalSaveManager.SetInt(LuckyKey, NormalLuckyRewardChance);
            LocalSaveManager.SetInt(SafeLuckyKey, SafeLuckyRewardChance);
            LocalSaveManager.SetInt(MonsterKey, MonsterChance);
            SaveCounts();
        });
    }

    /// <summary>The run is over.</summary>
    void ClearLevelData()
    {
        ClearRun();
        Store(InfoKey, null);
    }

    void ClearRun()
    {
        (lastForestInfo, CurLevelData, LastRewardData) = (null, null, null);
        CurForestLevel = ReviveTimes = SafeLevelCount = OpenedBoxGemCost = ReviveGemCost = NormalLuckyRewardChance = SafeLuckyRewardChance = MonsterChance = 0;
        IsCurlevelSafe = HasGetLuckyReward = false;
        (RewardDic, OpenIndexDic) = ([], []);
    }

    static void Store(string key, object? value) => LocalSaveManager.SetString(key, value == null ? "" : QmJson.Serialize(value));
    static T? Stored<T>(string key) where T : class => LocalSaveManager.GetString(key, "") is { Length: > 0 } text ? QmJson.Deserialize<T>(text) : null;
}
