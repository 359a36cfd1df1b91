using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>What the mist of one area of the island asks for.</summary>
public sealed class DemonIslandFogDefinition
{
    static readonly Dictionary<FogGroupID, DemonIslandFogDefinition> DemonIslandFogs = [];

    public readonly string GoalID, PremiseName;         // the thing that must have been found; none: empty
    public readonly FogGroupID FogGroupID, RequestFogGroupId;   // the area before it; NONE: none
    public readonly int Cost;                           // horns
    readonly string objectiveType;

    DemonIslandFogDefinition(ExcelRow row)
    {
        GoalID = row.Cell("Goal ID").String;
        FogGroupID = row.Cell("Fog Group").Enum<FogGroupID>();
        objectiveType = row.Cell("Objective Type").String;
        Cost = row.Cell("Count").Int32;
        PremiseName = row.Cell("Premise").String;
        RequestFogGroupId = row.Cell("Request Fog") is { HasValue: true } before ? before.Enum<FogGroupID>() : FogGroupID.NONE;
    }

    public static void LoadDemonIslandFogConfig() => Load(new ExcelTextDatabase().InitByResources("DemonIslandFogs").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        DemonIslandFogs.Clear();
        foreach (var fog in rows.Select(static row => new DemonIslandFogDefinition(row)))
            if (!DemonIslandFogs.TryAdd(fog.FogGroupID, fog)) Log.Error($"the mist {fog.FogGroupID} has two rows");
    }

    public static bool TryGetDefinition(FogGroupID group, out DemonIslandFogDefinition? fog) => DemonIslandFogs.TryGetValue(group, out fog);

    /// <summary>Land that is bought says so; all other mist is lifted with horns.</summary>
    public GameActionTypeID GetActionTypeID =>
        Enum.TryParse("Island" + objectiveType, out GameActionTypeID land) && land is >= GameActionTypeID.IslandPremiumLand1 and <= GameActionTypeID.IslandGemLand2 ? land : GameActionTypeID.IslandPower;

    /// <summary>With the others of the sheet, each time that is read.</summary>
    public static IEnumerable<Goal> Goals() => DemonIslandFogs.Values.Select(static fog => new Goal
    {
        LevelID = Consts.LEVEL_ISLAND, LocalID = fog.GoalID, textKey = "Goals/Title/Fog", GoalType = fog.GetActionTypeID, TimesToComplete = Math.Max(1, fog.Cost), FogGroup = fog.FogGroupID,
    });

    /// <summary>The area before it is free, and its thing was found.</summary>
    public bool IsIslandFogUnlock => !IsRequestOpen && (PremiseName == "" || IsPremiseFound);

    /// <summary>The area before it still lies under mist.</summary>
    public bool IsRequestOpen => RequestFogGroupId != FogGroupID.NONE && Board.Instance.m_fogMap!.FogAreas.TryGetValue(RequestFogGroupId, out var area) && !area.m_inCompletionPhase;

    /// <summary>The thing that has to be made first. Null when it was found, or when there is none.</summary>
    public MatchObjectDefinition? Missing => PremiseName == "" || IsPremiseFound ? null : MatchObjectDefinition.GetDefinition(PremiseName);

    public bool IsPremiseFound => MatchObjectDefinition.TryGetValue(PremiseName, out var thing) && thing.m_islandDiscoveryState is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered;
}
