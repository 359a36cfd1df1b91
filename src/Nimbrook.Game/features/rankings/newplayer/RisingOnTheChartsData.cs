using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Stored by their numbers. Those above 100 come again and again.</summary>
public enum RankType { None, ElfPower, Merge, MergeChallenge = 101 }

/// <summary>The player's part in one of the boards, as it is stored.</summary>
/// <param name="eventName">As the backend calls it.</param>
public sealed class RisingOnTheChartsData(RankType type, string eventName, string setting)
{
    const string Saved = "CK_r_p_", TimeFormat = "yyyyMMddHHmmss";

    readonly PackConfig<JsonObject> config = new(setting);
    JsonObject? read;

    public RankType Type => type;
    public string EventName => eventName;

    public int Point { get; private set; }
    public int ProgressClaimedLevel { get; private set; }
    public bool IsSettled { get; private set; }
    public DateTime EndTime { get; private set; }           // of the period of these points; the first of all moments before there are any
    public string RankId { get; private set; } = "";        // given by the backend

    public RankSettings Settings
    {
        get
        {
            if (field == null || config.Value != read) field = RankSettings.Read(read = config.Value);
            return field;
        }
    }

    public string KeyOf(DateTime end) => eventName + end.ToString(Consts.TimeFormat_Day, CultureInfo.InvariantCulture);

    /// <summary>Its time is over, and its gifts have not been given.</summary>
    public bool IsDue => !IsSettled && EndTime != default && EndTime <= TimeC.Cn.Now;

    /// <summary>What its card says.</summary>
    public string ToNext => Settings.Stages.Find(stage => stage.Score > Point) is { } next ? LanguageManager.GetText("Challenge/ToNext").With(next.Score - Point) : LanguageManager.GetText("Challenge/AllReached");

    public int StagesReached => Settings.Stages.Count(stage => stage.Score <= Point);
    public List<GoodsData> WaitingGifts => [.. Settings.Stages.Take(StagesReached).Skip(ProgressClaimedLevel).Select(static stage => stage.Reward)];

    public void Load()
    {
        string[] parts = LocalSaveManager.GetString(Saved + (int)type, "").Split(',');
        int Number(int index) => int.TryParse(parts.ElementAtOrDefault(index), NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
        (Point, ProgressClaimedLevel, IsSettled, RankId) = (Number(0), Number(1), Number(2) > 0, parts.ElementAtOrDefault(4) ?? "");
        EndTime = DateTime.TryParseExact(parts.ElementAtOrDefault(3), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var end) ? end : default;
    }

    /// <summary>Together with the merge or the egg that has brought the points.</summary>
    void Save() => LocalSaveManager.SetWithPlace(
        Saved + (int)type,
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Point},{ProgressClaimedLevel},{(IsSettled ? 2 : 0)},{EndTime.ToString(TimeFormat, CultureInfo.InvariantCulture)},{RankId}"));

    public void Begin(DateTime end)
    {
        (Point, ProgressClaimedLevel, IsSettled, EndTime, RankId) = (0, 0, false, end, "");
        Save();
    }

    public void SetRankPoint(int point)
    {
        Point = point;
        Save();
    }

    public void SetRankId(string id)
    {
        RankId = id;
        Save();
    }

    public void ClaimStages()
    {
        ProgressClaimedLevel = StagesReached;
        Save();
    }

    public void Settle()
    {
        IsSettled = true;
        Save();
    }
}
