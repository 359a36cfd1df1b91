namespace Nimbrook;

/// <summary>Which castle a gift or an offer should help.</summary>
static class CastleHelp
{
    const string Castle = "_Max";                       // the end of its name; its pieces have their number there

    /// <summary>Those that can still grow.</summary>
    public static List<string> Growing => [.. CastleObject.CastleUp.Where(static castle => castle.IsUpLevel).Select(static castle => castle.Definition!.PrefabName)];

    /// <summary>The first that the player does not know yet, in the order of the areas; when he knows all, one that he has.</summary>
    public static string? Next => MatchObjectDefinition.Definitions.Values
        .OrderBy(static kind => kind.PrefabName, StringComparer.Ordinal)
        .FirstOrDefault(static kind => kind.HasCategory(CategoryID.castle)
            && kind.PrefabName.EndsWith(Castle, StringComparison.Ordinal)
            && IsUnknown(kind))?.PrefabName
        ?? OneOfMine;

    /// <summary>Rather one that can still grow.</summary>
    public static string? OneOfMine => Growing is { Count: > 0 } growing ? growing.Random()
        : CastleObject.CastleUp.Select(static castle => castle.Definition!.PrefabName).ToList() is { Count: > 0 } all ? all.Random()
        : null;

    public static bool IsUnknown(MatchObjectDefinition kind) => kind.m_islandDiscoveryState == DiscoveryItemStateID.Undiscovered;

    /// <summary>Null when there is none.</summary>
    public static string? PieceOf(string? castle, int tier) => castle?.Replace(Castle, $"_{tier}") is { } piece && MatchObjectDefinition.ContainsKey(piece) ? piece : null;
}
