namespace Nimbrook;

/// <summary>
/// Names in the island's tables that stand for one thing in each area: "Chest_A2" is the second chest of the area it comes from.
/// </summary>
/// <param name="plexName">What such a name begins with; the place in the chain follows.</param>
/// <param name="ID">What it has to be.</param>
/// <param name="branchPremise">Before the last of the chain stands on the land, it is one of the chain itself.</param>
/// <param name="_onMatchFunc">Finds it when it comes from nowhere.</param>
public sealed partial record ComplexDefinition(string plexName, CategoryID ID, bool branchPremise = false, Func<int, MatchObjectDefinition?>? _onMatchFunc = null)
{
    const string CastleChest = "CH_GN";

    static readonly string[] castleChests =
    [
        "DI_A_StormPort_Max", "DI_B_AlchemyGuild_Max", "DI_C_TwilightCamp_Max", "DI_D_PeacefulForest_Max", "DI_E_MistySwamp_Max", "DI_F_Valhalla_Max",
        "DI_G_HolyTemple_Max", "DI_H_IcecrowCitadel_Max", "DI_I_WebLair_Max", "DI_J_DragonSoulVault_Max", "DI_K_WailingGraveyard_Max", "DI_L_HellAbyss_Max",
    ];

    static readonly ComplexDefinition[] Complexs =
    [
        new("Main_A", CategoryID.building),
        new("Chest_A", CategoryID.chest),
        new("Dynamic_A", CategoryID.building, branchPremise: true),
        new("Holder_A", CategoryID.holder),
        new("config_object_CH", CategoryID.chest, _onMatchFunc: EUtils.GetSceneNextUnlockBuildingDefinition),
        new("building", CategoryID.building, _onMatchFunc: EUtils.GetSceneTopABCDUnlockBuildingDefinition),
    ];

    /// <summary>Which area of the island a kind belongs to.</summary>
    public static CategoryID AreaOf(MatchObjectDefinition kind) => kind.Categories switch
    {
        [CategoryID.DemonIsland, _, var area, ..] => area,
        [_, var area, ..] => area,
        _ => CategoryID.NONE,
    };

    /// <summary>All kinds of that area that are of the other category, too.</summary>
    public static IEnumerable<MatchObjectDefinition> InArea(CategoryID area, CategoryID category) =>
        area == CategoryID.NONE ? [] : (MatchObjectDefinition.CategoryObjects.GetValueOrDefault(area.ToString()) ?? []).Where(kind => kind.HasCategory(category));

    public static bool TryGetValue(string value, out ComplexDefinition? entry) => (entry = Array.Find(Complexs, one => value.StartsWith(one.plexName, StringComparison.Ordinal))) != null;

    /// <summary>The template that the name means, or null.</summary>
    public static string? TryGetParsePrefabName(string? value, MatchObjectDefinition? source)
    {
        if (MatchObjectDefinition.TryGetValue(value, out var itself)) return itself.PrefabName;
        if (string.IsNullOrEmpty(value) || !TryGetValue(value, out var entry)) return null;

        string number = value[entry!.plexName.Length..];
        int position = number == "" ? 0 : number.Int32();
        if (source is { Template: CastleChest }) source = GetCastleChestDef();
        return (source == null ? entry._onMatchFunc?.Invoke(position) : entry.FindIn(AreaOf(source), position))?.PrefabName;
    }

    /// <summary>The castle that a gift of the island should help: the first that the player has not found, or else one that can still grow.</summary>
    static MatchObjectDefinition? GetCastleChestDef()
    {
        foreach (string name in castleChests)
            if (MatchObjectDefinition.TryGetValue(name, out var chest) && chest.m_islandDiscoveryState == DiscoveryItemStateID.Undiscovered) return chest;
        if (Game.InDemonIsland && CastleObject.CastleUp.Find(static castle => castle.IsUpLevel) is { } growing) return growing.Definition;

        return MatchObjectDefinition.GetDefinition(Globals.RandomElement(castleChests));
    }

    MatchObjectDefinition? FindIn(CategoryID area, int position)
    {
        var found = InArea(area, ID).FirstOrDefault(kind => kind.ChainPosition == position);
        if (!branchPremise || found == null || DiscoveryChain.GetChainsListByChainName(found.EnglishChainName) is not { Count: > 0 } chain) return found;

        return EUtils.IsExistPieceInScene(chain[^1].PrefabName) ? found : chain.Find(member => member.ChainPosition == position);
    }
}
