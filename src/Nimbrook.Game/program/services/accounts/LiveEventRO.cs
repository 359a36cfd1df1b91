namespace CorvaneGames.Module.Services.GameBackend;

public enum EnumLiveEventStatus { NOT_STARTED, TEASER, STARTED, ENDED }

/// <summary>A timed event as the backend describes it. Its members' names are the keys of its JSON; times are seconds of the game's clock.</summary>
public sealed partial class LiveEventRO
{
    const string Setting = "live_event";

    /// <summary>The one that goes on, or else the next one, as the services have sent it with their settings. Each caller gets a record of his own.</summary>
    public static LiveEventRO? Announced => RemoteCfgC.Instance.TryGetConfigString(Setting) is { Length: > 0 } text ? QmJson.Deserialize<LiveEventRO>(text) : null;

    public string? ResourceIcon { get; set; }
    public Dictionary<int, string>? CurrencyToPrefabNameDict { get; set; }
    public string? CustomData { get; set; }
    public string? ID { get; set; }
    public string? Name { get; set; }
    public string? Description { get; set; }
    public bool IsActive { get; set; }
    public EnumLiveEventStatus Status { get; set; }
    public string? Platform { get; set; }
    public string? AppId { get; set; }
    public string? MinAppVersion { get; set; }
    public long TeaserStartDateTimestamp { get; set; }
    public long StartDateTimestamp { get; set; }
    public long EndDateTimestamp { get; set; }
    public LiveEventRewardRO? RewardData { get; set; }
    public LiveEventGachaRO? GachaData { get; set; }

    /// <summary>Paths by role: "icon", "teaser".</summary>
    public Dictionary<string, string>? ExternalResources { get; set; }

    /// <summary>Texts by key, then by language.</summary>
    public Dictionary<string, Dictionary<string, string>>? Localizations { get; set; }
}

public sealed class LiveEventRewardRO
{
    public string? ID { get; set; }
    public List<LiveEventRewardTierRO> Tiers { get; set; } = [];
}

/// <summary>What is given when the score reaches the tier.</summary>
public sealed class LiveEventRewardTierRO
{
    public int Tier { get; set; }
    public string? RewardObjectID { get; set; }
}

/// <summary>Chests by the name of their tier.</summary>
public sealed class LiveEventGachaRO
{
    public Dictionary<string, LiveEventGachaTierRO> GachaTierMap { get; set; } = [];
}

public sealed class LiveEventGachaTierRO
{
    public LiveEventGachaEntryRO[] Items { get; set; } = [];
    public string? PrefabName { get; set; }
    public int Cost { get; set; }
    public int MinResource { get; set; }
    public int MaxResource { get; set; }
    public int MinRewards { get; set; }
    public int MaxRewards { get; set; }
}

public sealed class LiveEventGachaEntryRO
{
    public string? RewardId { get; set; }
    public int Weight { get; set; }
    public int Quantity { get; set; }
}
