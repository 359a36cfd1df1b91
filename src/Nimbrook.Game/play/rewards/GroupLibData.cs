using System.Text.Json;

namespace Nimbrook;

/// <summary>Groups of things, by the names that offers write in place of one thing. Stored, and the key of the remote setting that changes the group.</summary>
public enum GroupLibDataType
{
    group_egg_1, group_egg_2, group_egg_3, group_elflv1_1, group_elflv1_2, group_elflv1_3, group_elflv2_1, group_elflv2_2, group_elflv2_3, group_elflv3_1, group_elflv3_2, group_elflv3_3,
    group_elflv4_1, group_elflv4_2, group_elflv4_3, group_nest_1, group_nest_2, group_nest_3, group_object_0, group_object_1, group_object_2, group_object_3, group_object_4,
}

/// <summary>Who asks. Each keeps its own draws, under this name.</summary>
public enum GroupLibUseType
{
    Default, VideoShop, TimeLimitPack, BalloonVideo, EndlessTreasure, DailyTask, MiniBattlePass, EnergyGift, BlackFriday, BoosterPack, ThreeDaysPack1, ThreeDaysPack2, ThreeDaysPack3,
    DeluxeOptionalPack1, DeluxeOptionalPack2, DeluxeOptionalPack3, DailyQuest, DiamondShop, ReturnReward, AnniversaryShop, IslandBattlePass, IslandCastleUnlock, NewTutorTask,
    ThreeDaysNewbiePack1, ThreeDaysNewbiePack2, ThreeDaysNewbiePack3,
}

/// <summary>An offer that names a group holds one of its things, the same one until it is due to change.</summary>
public sealed partial class GroupLibData : SingletonClass<GroupLibData>
{
    const string DATA_NAME = "GLDName.", REFRESH_TIME = "GLDRT.";

    readonly Dictionary<GroupLibDataType, (int Answer, List<string> Members)> libDataDic = [];

    /// <summary>The thing that stands for the group today. A name that is no group gives the default.</summary>
    /// <param name="refreshDataSeconds">How long a new draw stays; for all groups that this user asks for together.</param>
    public string GetRandomName(string groupDataType, GroupLibUseType useType, int refreshDataSeconds, string defaultData)
    {
        var members = GetGroupLibDataList(groupDataType);
        if (members.Count == 0) return defaultData;

        string nameKey = DATA_NAME + groupDataType + useType, timeKey = REFRESH_TIME + useType, kept = LocalSaveManager.GetString(nameKey, "");
        bool isDue = LocalSaveManager.GetTime(timeKey) is var due && (due <= TimeC.Cn.Now || due > TimeC.Cn.Now.AddSeconds(refreshDataSeconds));       // the clock was ahead
        if (!isDue && MatchObjectDefinition.ContainsKey(kept)) return kept;

        var existing = members.FindAll(MatchObjectDefinition.ContainsKey);
        if (existing.Count > 0) members = existing;
        string drawn = members[Globals.RandomInt(0, members.Count - 1)];
        App.Settings.Transaction(() =>
        {
            if (isDue) LocalSaveManager.SetString(timeKey, $"{TimeC.Cn.Now.AddSeconds(refreshDataSeconds):yyyyMMddHHmmss}");
            LocalSaveManager.SetString(nameKey, drawn);
        });
        return drawn;
    }

    /// <summary>The same until midnight.</summary>
    public string GetNameOfToday(string groupDataType, GroupLibUseType useType) => GetRandomName(groupDataType, useType, Tools.GetCurrentDayRemainSeconds(), groupDataType);

    /// <summary>The goods of a text in which groups can stand.</summary>
    public static List<GoodsData> GetGoodsOfToday(string? rewards, GroupLibUseType useType) =>
        GoodsData.GetGoodsData(rewards).ConvertAll(one => one.goodsType == GoodsType.Item ? one with { goodsName = Instance.GetNameOfToday(one.goodsName, useType) } : one);

    /// <summary>All, also those that don't exist. Empty for a name that is no group.</summary>
    public List<string> GetGroupLibDataList(string groupDataType) => Enum.TryParse(groupDataType, ignoreCase: true, out GroupLibDataType type) && Enum.IsDefined(type) ? GetAllNameInOneGroup(type) : [];

    public List<string> GetAllNameInOneGroup(GroupLibDataType dataType)
    {
        var remote = RemoteCfgC.Instance;
        if (!libDataDic.TryGetValue(dataType, out var known) || known.Answer != remote.Answers) libDataDic[dataType] = known = (remote.Answers, Read(dataType));
        return known.Members;
    }

    public bool CheckNameInGroupLib(string name, GroupLibDataType dataType) => GetAllNameInOneGroup(dataType).Contains(name);

    static List<string> Read(GroupLibDataType type)
    {
        string written = RemoteCfgC.Instance.TryGetConfigString($"{type}");
        if (written.Length < 10) return Usual(type);

        try { return JsonSerializer.Deserialize<List<string>>(written) ?? []; }
        catch (JsonException problem)
        {
            Log.Error(problem, $"The group {type} cannot be read.");
            return [];
        }
    }
}
