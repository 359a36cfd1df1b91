namespace Nimbrook;

// Small questions about the game.
public sealed partial class Globals
{
    static readonly string[] castleChests =
    [
        "DI_A_StormPort_Max", "DI_B_AlchemyGuild_Max", "DI_C_TwilightCamp_Max", "DI_D_PeacefulForest_Max", "DI_E_MistySwamp_Max", "DI_F_Valhalla_Max",
        "DI_G_HolyTemple_Max", "DI_H_IcecrowCitadel_Max", "DI_I_WebLair_Max", "DI_J_DragonSoulVault_Max", "DI_K_WailingGraveyard_Max", "DI_L_HellAbyss_Max",
    ];

    public static Monster? GetRandomMonsterFromList(List<DrawnObject>? list) => RandomElement(list?.OfType<Monster>().ToList());

    /// <summary>Null without a name.</summary>
    public static LootTable? TryGetLoot(string? lootName) => string.IsNullOrEmpty(lootName) ? null : LootTable.GetLoot_CreateIfNecessary(lootName);

    /// <summary>The castle that a gift of the island should help: the first that the player has not found, or else one that can still grow.</summary>
    public static MatchObjectDefinition? GetCastleChestDef()
    {
        foreach (string name in castleChests)
            if (MatchObjectDefinition.TryGetValue(name, out var chest) && chest.m_islandDiscoveryState == DiscoveryItemStateID.Undiscovered) return chest;
        if (Game.InDemonIsland && DrawnObject.CastleUp.Find(static castle => castle.IsUpLevel) is { } growing) return growing.Definition;

        return MatchObjectDefinition.GetDefinition(RandomElement(castleChests));
    }

    public static void RemoveAllParticleSystemsFrom(Node obj)
    {
        var particles = new List<Particles>();
        obj.AllBelow(particles, hidden: true);
        foreach (var one in particles) one.Node.Destroy();
    }
}
