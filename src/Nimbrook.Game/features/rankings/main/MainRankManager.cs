namespace Nimbrook;

/// <summary>All camps of the valley by their Glow, their stars and their islets. They are asked for once a day; the player's own line is always of now.</summary>
public sealed class MainRankManager : SingletonClass<MainRankManager>
{
    public enum RankType { ElfPower, Star, Level }

    const int GlowToOpen = 40;

    /// <param name="PlayTime">Seconds. Of two with equal points the one who has taken longer stands first.</param>
    sealed record MainRankData(string Uid, string Name, string Image, int Power, int Star, int Level, int PlayTime)
    {
        public int Point(RankType type) => type switch { RankType.ElfPower => Power, RankType.Star => Star, _ => Level };
    }

    static readonly string[] keys = ["3", "4", "5"];    // of the boards, in an answer

    readonly Dictionary<RankType, List<MainRankData>> boards = [];
    DateTime answered, askedForAim;

    public static bool IsOpen => Game.InAHomeArea && LocalDB.TryGetHomeDragonPower() >= GlowToOpen;

    public static void OpenPanel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MainRank);

    public static string GetRankName(RankType type) => type switch
    {
        RankType.ElfPower => CnConst.MainRank.RankName.ElfPower,
        RankType.Star => CnConst.MainRank.RankName.Star,
        _ => CnConst.MainRank.RankName.Level,
    };

    /// <summary>False when nothing is known.</summary>
    public async Task<bool> TryGetRankFromCloud()
    {
        if (answered.Date != TimeC.Cn.Now.Date && await CloudAsk.Send(CloudFuncC.FuncName.Rank_GetBaseRanks, "{}") is { IsGood: true, Data: Dictionary<string, object?> data })
        {
            foreach (var type in Enum.GetValues<RankType>())
                if (data.GetValueOrDefault(keys[(int)type]) is List<object?> rows) boards[type] = [.. rows.OfType<Dictionary<string, object?>>().Select(Read)];
            answered = TimeC.Cn.Now;
        }
        return boards.Count > 0;
    }

    static MainRankData Read(Dictionary<string, object?> row) => new(ServerUtils.GetString(row, "uid"), ServerUtils.GetString(row, "name"), ServerUtils.GetString(row, "image"),
        ServerUtils.GetInt(row, "power"), ServerUtils.GetInt(row, "star"), ServerUtils.GetInt(row, "level"), ServerUtils.GetInt(row, "playTime"));

    static MainRankData Self
    {
        get
        {
            var mine = PlayerInfoData.Instance.GetMyUserModel();
            return new(GameLoginC.Uid, mine.CampName, mine.ProfilePicUrl, LocalDB.TryGetHomeDragonPower(), LevelDataManager.TotalStarsEarned, LevelManager.TryGetUnLockMaxLevel(), LocalDB.GetUserPlayTime());
        }
    }

    /// <summary>The camp that is the next brighter one.</summary>
    public GlowAim? NextToOutshine()
    {
        if (!IsOpen) return null;
        if (askedForAim != TimeC.Cn.Now.Date)
        {
            askedForAim = TimeC.Cn.Now.Date;
            TryGetRankFromCloud().Forget();
        }
        int glow = LocalDB.TryGetHomeDragonPower();
        return boards.GetValueOrDefault(RankType.ElfPower)?.Where(line => line.Power >= glow && !GameLoginC.IsSelf(line.Uid)).MinBy(static line => line.Power) is { } next
            ? new(next.Power + 1, "Mist/OutshineAt", next.Name, OpenPanel)
            : null;
    }

    /// <summary>The best first, the player among them. What he once had counts, if it was more.</summary>
    public List<RankData> GetRankAndRefreshSelf(RankType type)
    {
        var lines = boards.GetValueOrDefault(type) ?? [];
        var own = lines.Where(static line => GameLoginC.IsSelf(line.Uid)).Append(Self).MaxBy(line => line.Point(type))!;
        return [.. lines.Where(static line => !GameLoginC.IsSelf(line.Uid)).Append(own).OrderByDescending(line => line.Point(type)).ThenByDescending(static line => line.PlayTime)
            .Select((line, index) => new RankData(line.Uid, line.Name, line.Image, index + 1, line.Point(type)))];
    }
}
