using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>One visit of the wood, as the calendar has it. A run is stored with it, under these names. Times are whole seconds of Unix time.</summary>
public sealed class ForestEventInfo
{
    public ForestType type;
    public long noticeSecTime, startSecTime, endSecTime;
    public int openVerionCode, maxOpenVerionCoder = int.MaxValue;

    public bool IsSame(ForestEventInfo? other) => other != null && type == other.type && endSecTime == other.endSecTime;

    /// <summary>False when it describes no wood that could come.</summary>
    public bool TryParseData(JsonObject? eventDics)
    {
        if (eventDics == null || !Enum.TryParse($"{eventDics["event_id"]}", ignoreCase: true, out type) || !Enum.IsDefined(type) || type == ForestType.None) return false;

        if (int.TryParse($"{eventDics["open_version_code"]}", CultureInfo.InvariantCulture, out int least)) openVerionCode = least;
        if (int.TryParse($"{eventDics["max_open_version_code"]}", CultureInfo.InvariantCulture, out int most)) maxOpenVerionCoder = most;
        foreach (var dates in (eventDics["dates"] as JsonArray ?? []).TakeWhile(static one => one is JsonObject).Cast<JsonObject>())
        {
            BaseEventFirestoreConfig.ReadDate($"{type}", dates, "notice", ref noticeSecTime);
            BaseEventFirestoreConfig.ReadDate($"{type}", dates, "start", ref startSecTime);
            BaseEventFirestoreConfig.ReadDate($"{type}", dates, "end", ref endSecTime);
        }
        if (noticeSecTime <= startSecTime && startSecTime < endSecTime) return true;

        Log.Error($"{type} cannot be announced at {noticeSecTime}, begin at {startSecTime} and end at {endSecTime}");
        return false;
    }
}
