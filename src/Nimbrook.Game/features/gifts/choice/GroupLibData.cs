using System.Text.Json;

namespace Nimbrook;

/// <summary>Groups of things from the remote settings. An offer that names a group holds one of them.</summary>
public static class GroupLibData
{
    /// <summary>Those that exist. Empty for a name that is no group.</summary>
    public static List<string> GetGroupLibDataList(string group)
    {
        try { return [.. (JsonSerializer.Deserialize<string[]>(RemoteCfgC.Instance.TryGetConfigString(group) is { Length: > 0 } text ? text : "[]") ?? []).Where(MatchObjectDefinition.ContainsKey)]; }
        catch (JsonException problem)
        {
            Log.Error(problem, $"The group {group} cannot be read.");
            return [];
        }
    }

    /// <summary>A name that is no group stands for itself.</summary>
    public static string GetRandomName(string name) => GetGroupLibDataList(name) is { Count: > 0 } members ? members[Globals.RandomInt(0, members.Count - 1)] : name;
}
