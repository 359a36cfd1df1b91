using System.Text.Json;
using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>
/// What the game asks for once a run: a file for each feature in <c>content/platform/settings</c>, and what follows from the day. Where several
/// name the same setting, their members come together.
/// </summary>
static class RemoteSettings
{
    const string Folder = "settings/";

    /// <summary>Each is a function of the day alone: whoever asks twice, or tomorrow, hears the same about it.</summary>
    static readonly Func<DateTime, JsonObject>[] dated = [Celebrations.On, WeeklyOffers.On, LuckyDays.On, EventCalendar.On, ForestCalendar.On, Parties.On, CampWeek.On];

    /// <param name="time">Unix milliseconds.</param>
    public static JsonObject At(long time)
    {
        var settings = new JsonObject();
        foreach (var part in Written().Concat(dated.Select(part => part(Calendar.Day(time))))) Join(settings, part);
        return settings;
    }

    static IEnumerable<JsonObject> Written()
    {
        var assembly = typeof(RemoteSettings).Assembly;
        foreach (string name in assembly.GetManifestResourceNames().Where(static name => name.StartsWith(Folder)).Order(StringComparer.Ordinal))
            yield return (JsonObject)JsonNode.Parse(assembly.GetManifestResourceStream(name)!)!;
    }

    static void Join(JsonObject all, JsonObject part)
    {
        foreach (var (name, value) in part.ToArray())
            if (value is JsonObject members && all[name] is JsonObject there) Join(there, members);
            else all[name] = value?.DeepClone();
    }
}
