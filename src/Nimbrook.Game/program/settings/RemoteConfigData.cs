using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Remote settings as trees. What the backend does not set, or not readably, has a default.</summary>
public static partial class RemoteConfigData
{
    static readonly Dictionary<RemoteConfigKey, JsonNode> settings = [];
    static readonly HashSet<string> unreadable = [];    // each is told of once

    public static JsonNode? Request(RemoteConfigKey key, out bool flag)
    {
        flag = true;
        InitRemoteConfigData(key);
        string text = RemoteCfgC.Instance.TryGetConfigString(key.ToString());
        try
        {
            if (text != "" && JsonNode.Parse(text) is { } tree) settings[key] = tree;
        }
        catch (JsonException problem)
        {
            if (unreadable.Add(text))
            {
                Log.Error(problem, $"The remote setting {key} cannot be read.");
                QmAnalyticsHelper.TrackError("unreadable setting", $"{key}", problem.Message);
            }
        }
        return settings.GetValueOrDefault(key);
    }

    /// <param name="flag">Always true: the settings are known now.</param>
    public static JsonNode? GetRemoteConfigJsonData(RemoteConfigKey key, bool ForceRequst, out bool flag)
    {
        flag = true;
        return !ForceRequst && settings.TryGetValue(key, out var tree) ? tree : Request(key, out flag);
    }

    /// <summary>What the backend says now. Null without any members.</summary>
    public static JsonObject? Of(RemoteConfigKey key) => GetRemoteConfigJsonData(key, ForceRequst: true, out _) as JsonObject;

    /// <summary>A member that is written as a number or as a text with one.</summary>
    public static int Number(RemoteConfigKey key, string name, int usual) =>
        int.TryParse(GetRemoteConfigJsonData(key, ForceRequst: false, out _)?[name]?.ToString(), CultureInfo.InvariantCulture, out int number) ? number : usual;

    public static void InitRemoteConfigData(RemoteConfigKey key)
    {
        if (!settings.ContainsKey(key) && defaults.TryGetValue(key, out string? text)) settings[key] = JsonNode.Parse(text)!;
    }

    public static bool GetRemoteConfigBoolean(RemoteConfigKey key, string subKeyStr = "") => bool.TryParse(Member(key, subKeyStr), out bool value) && value;

    static string? Member(RemoteConfigKey key, string name) =>
        Of(key)?[name == "" ? key.ToString() : name]?.ToString();
}
