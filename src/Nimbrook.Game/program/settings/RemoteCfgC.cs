using System.Text.Json;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>What the backend configures: JSON texts by name, read anew after each login. Some have variants for groups of players.</summary>
public sealed class RemoteCfgC : SingletonClass<RemoteCfgC>
{
    /// <summary>Entries that several features read.</summary>
    public static class RemoteKey
    {
        public const string OpenMiniIosPay = "open_mini_ios_pay", Common = "common";
    }

    const string VariantsOf = "_TypeConfig", DefaultVariant = "defaultConfig";
    static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    public static bool ReadyToReadConfig;       // loading is over; features that start before wait for it

    readonly Dictionary<string, string> entries = [];

    /// <summary>How often the entries have come. Whoever keeps one reads it again when this has grown.</summary>
    public int Answers { get; private set; }

    public void GetAllConfigs() => CloudFuncC.RequestRemoteConfig();

    /// <summary>Entries that are not among the new ones stay.</summary>
    public void RequestSuccess(Dictionary<string, object?>? data)
    {
        foreach (var (name, value) in data ?? []) entries[name] = QuenbyJson.Serialize(value);
        Answers++;
        GameCfgC.TryLoadCommonCfg();
        GameCfgC.IsRemoteCfgRequest = true;
    }

    /// <summary>Who was never given the other levels does not get them by accident.</summary>
    public void RequestFail()
    {
        if (!LocalSaveManager.HasKey(LevelManager.LevelABTest)) entries.TryAdd(nameof(RemoteConfigKey.level), """{"show":"false"}""");
        GameCfgC.IsRemoteCfgRequest = true;
        Log.Error("There is no remote configuration; what was known stays.");
    }

    /// <summary>The text for this player, or "".</summary>
    public string TryGetConfigString(string name) => entries.TryGetValue(name, out string? text) ? TryGetConfigByUserType(name, text) : "";

    /// <summary>Hands over the text as it came, for all players.</summary>
    public void TryRequestCommonConfig(string name, Action<bool, string>? callback)
    {
        bool isKnown = entries.TryGetValue(name, out string? text);
        callback?.Invoke(isKnown, text ?? "");
    }

    public string TryGetConfigByUserType(string name, string text)
    {
        if (name == "" || name.EndsWith(VariantsOf, StringComparison.Ordinal) || Parse(text) is not JsonObject variants || !variants.ContainsKey(DefaultVariant)) return text;

        string list = TryGetConfigString(name + VariantsOf), chosen = list == "" ? DefaultVariant : TryGetData(list);
        if (variants.TryGetPropertyValue(chosen, out var variant)) return AsText(variant);

        Log.Error($"The remote configuration {name} has no variant {chosen}.");
        return "";
    }

    /// <summary>The name of the first variant whose conditions the player meets.</summary>
    public static string TryGetData(string list)
    {
        try { return JsonSerializer.Deserialize<List<ConfigTypeData>>(list, withFields)?.Find(GameUtil.TryGetConfigType)?.targetCfg ?? DefaultVariant; }
        catch (JsonException problem)
        {
            Log.Error(problem, "A list of variants cannot be read, so the default holds.");
            return DefaultVariant;
        }
    }

    static JsonNode? Parse(string text)
    {
        try { return JsonNode.Parse(text); }
        catch (JsonException) { return null; }
    }

    static string AsText(JsonNode? value) => value?.GetValueKind() == JsonValueKind.String ? value.GetValue<string>() : value?.ToJsonString() ?? "";
}
