/*
 * Settles which definition a prefab name really stands for in the present place, or null when none
 * is found. The name of the level egg goes through EggFor, while other names are looked up
 * directly. Kinds barred from events and eggs that may not be had yet both end in the same loot
 * draw.
 */
namespace Nimbrook;

// Some names stand for different kinds in different places.
public partial class DrawnObject
{
    internal static MatchObjectDefinition? KindFor(string prefabName, bool isIcon)
    {
        if (prefabName == Globals.k_LEVEL_EGG) return EggFor(isIcon);

        var kind = MatchObjectDefinition.GetDefinition(prefabName);
        return kind != null && Game.InAnEventArea && kind.HasCategory(CategoryID.NotInEvents) ? InPlaceOfWhatIsNotAllowed() : kind;
    }

    /// <summary>In a level the egg itself. A camp has a chest for it, once it is strong enough; an event only something small.</summary>
    static MatchObjectDefinition? EggFor(bool isIcon)
    {
        var egg = MatchObjectDefinition.GetDefinition(Globals.RandomElement(Board.Instance.LevelEggPrefabNames))
            ?? CurrentLevel?.Data?.GetRandomEggRewardDef()
            ?? MatchObjectDefinition.GetDefinition(Globals.k_DEFAULT_EGG);
        bool isEvent = Game.InAnEventArea || Game.InAChallengeArea;
        if (egg is null or { LEVEL_EGG_HomeProxy: "" } || !isEvent && !Game.InAHomeArea) return egg;

        // An icon skips this test, so it shows the chest even in an event or while dragon power is
        // still below what is needed.
        int needed = egg.LEVEL_EGG_Proxy_MinDragonPower;
        if (!isIcon && (isEvent || TotalDragonPower < needed)) return InPlaceOfWhatIsNotAllowed();

        // The cast drops the fraction of the raised threshold, and reaching it only opens the
        // chance of the greater chest.
        bool isGreat = egg.LEVEL_EGG_HomeProxy_Tier2 != "" && TotalDragonPower >= (int)(Globals.k_minDragonPowerMultiplierToDropT2ProxyChest * needed) && Globals.Chance(Globals.k_chanceOfTier2HomeEggProxyChest);
        return MatchObjectDefinition.GetDefinition(isGreat ? egg.LEVEL_EGG_HomeProxy_Tier2 : egg.LEVEL_EGG_HomeProxy);
    }

    static MatchObjectDefinition? InPlaceOfWhatIsNotAllowed() => MatchObjectDefinition.GetDefinition(Globals.TryGetLoot(LootTable.k_LOOT_FOR_HOME_EGG_PROXY_BELOW_MIN_DP)?.DropPrefab());
}
