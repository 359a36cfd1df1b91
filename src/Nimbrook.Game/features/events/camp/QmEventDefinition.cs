using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

public enum CampEventState { Countdown, Live, Finished }

/// <summary>An event in the camp, as the services describe it. The player's part in it is a <see cref="SaveData_Event"/>.</summary>
public sealed class QmEventDefinition(LiveEventRO description)
{
    public readonly QmEventCustomData Data = QmJson.Deserialize<QmEventCustomData>(description.CustomData) ?? new();
    public readonly LiveEventGachaRO? Drums = description.GachaData;

    /// <summary>Things that hold points, by how many.</summary>
    public readonly Dictionary<int, string> CurrencyToPrefabNameDict = description.CurrencyToPrefabNameDict ?? [];
    public readonly List<LiveEventRewardTierRO> Tiers = description.RewardData?.Tiers ?? [];

    public readonly DateTime Notice = TimeC.Cn.FromUnixTime(description.TeaserStartDateTimestamp);
    public readonly DateTime eventStart = TimeC.Cn.FromUnixTime(description.StartDateTimestamp);
    public readonly DateTime eventEnd = TimeC.Cn.FromUnixTime(description.EndDateTimestamp);

    public string ID => description.ID ?? Data.level_name ?? "";
    public string Name => description.Name ?? "";
    public long EndTimestamp => description.EndDateTimestamp;

    public CampEventState GetEventState() => TimeC.Cn.Now < eventStart ? CampEventState.Countdown : TimeC.Cn.Now < eventEnd ? CampEventState.Live : CampEventState.Finished;
}

/// <summary>How far somebody is with the gifts of an event.</summary>
/// <param name="level">The step that is worked for: as many are reached.</param>
/// <param name="progressInCurrentTier">Of <paramref name="pointsInCurrentTier"/>. After the last step both are those of that one.</param>
public readonly record struct QmEventProgress(int level, int progressInCurrentTier, int pointsInCurrentTier)
{
    public float relativeProgressInCurrentTier => pointsInCurrentTier <= 0 ? 1 : (float)progressInCurrentTier / pointsInCurrentTier;

    /// <param name="thresholds">All points up to each step.</param>
    public static QmEventProgress Of(IReadOnlyList<int> thresholds, int points)
    {
        int level = 0;
        while (level < thresholds.Count && thresholds[level] <= points) level++;
        if (thresholds.Count == 0) return default;

        int shown = Math.Min(level, thresholds.Count - 1), before = shown == 0 ? 0 : thresholds[shown - 1];
        return new(level, Math.Min(points, thresholds[shown]) - before, thresholds[shown] - before);
    }
}
