/*
 * Keeps the rewards of closed rankings as one JSON text, keyed by name. ReadAll turns such a text
 * into a dictionary and leaves out invalid entries; TextOf writes a dictionary back in the same
 * form. Export stores each field as a string, so Import has to parse them again.
 */
using System.Globalization;
using System.Text.Json;

namespace Nimbrook;

/// <summary>A reward that a closed ranking owes the player, or has given him.</summary>
public sealed record RankRewardInfo<TLevel>(TLevel LevelId, string EventRankId, long RankEndSecTime, bool Claimed) where TLevel : struct, Enum
{
    const long NoTime = 888;                            // up to here no ranking has ended

    public bool IsValid => Convert.ToInt32(LevelId) >= 1 && EventRankId != "" && RankEndSecTime > NoTime;

    /// <summary>What is valid in a stored text, by the names of the levels.</summary>
    public static Dictionary<string, RankRewardInfo<TLevel>> ReadAll(string text)
    {
        var all = new Dictionary<string, RankRewardInfo<TLevel>>();
        if (text == "") return all;

        // Other kinds are passed over before Import, because TryGetProperty throws on anything but
        // an object.
        foreach (var (name, value) in QmJson.Deserialize<Dictionary<string, JsonElement>>(text) ?? [])
            if (value.ValueKind == JsonValueKind.Object && Import(value) is { IsValid: true } info) all[name] = info;
        return all;
    }

    public static string TextOf(Dictionary<string, RankRewardInfo<TLevel>> all) => JsonText.Of(all.ToDictionary(static one => one.Key, static one => (object?)one.Value.Export()));

    static RankRewardInfo<TLevel> Import(JsonElement data)
    {
        // A field that is missing or unreadable leaves its default. Zero as level or end makes
        // IsValid false, so ReadAll drops the entry; a claim that cannot be read counts as not
        // claimed.
        Enum.TryParse(Text("LevelId"), ignoreCase: true, out TLevel level);
        long.TryParse(Text("RankEndSecTime"), NumberStyles.Integer, CultureInfo.InvariantCulture, out long end);
        bool.TryParse(Text("Claimed"), out bool claimed);
        return new(level, Text("EventRankId"), end, claimed);

        string Text(string name) => data.TryGetProperty(name, out var value) ? value.ToString() : "";
    }

    Dictionary<string, object?> Export() => new()
    {
        ["LevelId"] = LevelId.ToString(), ["EventRankId"] = EventRankId, ["RankEndSecTime"] = RankEndSecTime.ToString(CultureInfo.InvariantCulture), ["Claimed"] = Claimed.ToString(),
    };
}
