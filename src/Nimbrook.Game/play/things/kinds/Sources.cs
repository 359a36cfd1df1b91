namespace Nimbrook;

/// <summary>Where things come from that no merge has made.</summary>
public static class Sources
{
    /// <summary>Of what somebody gives.</summary>
    public const float Often = 0.3f, Sometimes = 0.05f;

    /// <summary>How far below somebody who gives things is still near to him.</summary>
    const int MergesAhead = 2;

    /// <summary>How often a thing gives one of them. What is harvested away before it has given one is no source.</summary>
    public static float ShareOf(List<MatchObjectDefinition> parts, MatchObjectDefinition giver)
    {
        float harvest = ShareOf(parts, giver.HarvestLoot);
        if (giver.HarvestIsExhaustible && harvest * giver.HarvestCharges <= 1) harvest = 0;
        return Math.Max(Math.Max(harvest, ShareOfWork(parts, giver)), Math.Max(ShareOf(parts, giver.BreaksInto), ShareOf(parts, giver.TapBehavior?.CreateOnTap)));
    }

    /// <summary>On the Far Shore a craftsman makes a building of its site, and finds things in rocks and mines.</summary>
    static float ShareOfWork(List<MatchObjectDefinition> parts, MatchObjectDefinition giver) =>
        !Game.InDemonIsland || !giver.HasCategory(CategoryID.DemonIsland) ? 0
        : parts.Exists(part => IsSiteOf(giver, part)) ? 1
        : Features.All.Any(feature => feature.ChestHolds?.Invoke(giver).Any(name => parts.Exists(part => part.PrefabName == name)) == true) ? Often
        : 0;

    /// <summary>That of a castle has to be fed first.</summary>
    static bool IsSiteOf(MatchObjectDefinition site, MatchObjectDefinition building) =>
        site.DelayFinishTo == building.PrefabName && site.HasCategory(CategoryID.building) && !building.HasCategory(CategoryID.castle);

    /// <summary>So many can be built at once: their sites stand there.</summary>
    public static int SitesOf(MatchObjectDefinition building) =>
        Game.InDemonIsland ? DrawnObject.DrawnObjectLists.Where(all => IsSiteOf(all.Key, building)).Sum(static all => all.Value.Count(IsOpen)) : 0;

    static float ShareOf(List<MatchObjectDefinition> parts, LootTable? loot) =>
        loot?.Outcomes().Where(outcome => parts.Exists(part => part.PrefabName == outcome.Prefab)).Sum(static outcome => outcome.Chance) ?? 0;

    /// <summary>"Harvest more from: Redcap Pair". What often gives it here comes first, then at home the shop, what seldom gives it, the wind and what the player knows. Null for what only merges make.</summary>
    public static string? Tell(MatchObjectDefinition kind)
    {
        if (GiverHere(kind) is { } here) return Name(here, kind);
        if (!Game.InHomeCampArea) return null;
        if (ShopOf(kind) is { } shop) return shop.Gems > 0 ? LanguageManager.GetText("Info/From/Gems").With(shop.Gems) : LanguageManager.GetText("Info/From/Shop");
        if (ShareOf([kind], WindHere) >= Sometimes) return LanguageManager.GetText("Info/From/Wind");

        return Name(kind, giver => giver.m_discoveryState != DiscoveryItemStateID.Undiscovered && (giver.ChainObj == null || giver.ChainObj != kind.ChainObj));      // those have to be made of it
    }

    /// <summary>For whoever wishes for it and finds nobody who gives any: what can be merged into somebody who does, on grey land, under the mist, among the gifts of a week, or away from the camp.</summary>
    public static string? TellWhereItWaits(MatchObjectDefinition kind)
    {
        if (!Game.InHomeCampArea) return null;
        if (TellOfMerging(kind) is { } merging) return merging;
        if (DrawnObject.DrawnObjectLists.Any(all => HasSome(all.Key) && all.Value.Exists(static one => one is { Dead: true, InFog: false }))) return LanguageManager.GetText("Info/From/Grey");
        if (Board.Instance.HidesUnderMist(HasSome)) return LanguageManager.GetText("Info/From/Mist");

        if (Features.All.Select(feature => feature.HasSome?.Invoke(kind)).FirstOrDefault(static place => place != null) is { } place) return LanguageManager.GetText("Info/From/Place").With(place);

        return kind.AWeek > 0 ? LanguageManager.GetText("Info/From/Gifts") : null;

        bool HasSome(MatchObjectDefinition other) => other == kind || ShareOf([kind], other) >= Often;
    }

    /// <summary>"Merge three Little Saplings. Harvest more from: Berry Bush", when such saplings lie there, or what they are made of.</summary>
    static string? TellOfMerging(MatchObjectDefinition kind) =>
        Enumerable.Range(0, MergesAhead)
            .Select(ahead => Find(kind, giver => giver.ChainObj != kind.ChainObj && ShareOf([kind], giver) >= Often && Ways.Before(giver).ElementAtOrDefault(ahead) is { } part && IsAwake(part)))
            .FirstOrDefault(static giver => giver != null) is { } nearest
            ? $"{GoalText.MadeOf(nearest.PrefabName, GameActionTypeID.Create, isHere: false)}\n{Name(nearest, kind)}"
            : null;

    /// <summary>Who gives it on this land. What the shop has, too, nobody leaves to chance.</summary>
    public static MatchObjectDefinition? GiverHere(MatchObjectDefinition kind) =>
        Find(kind, IsAwake) is { } giver && (ShareOf([kind], giver) >= Often || !IsSold(kind)) ? giver : null;

    /// <summary>The player need not wait for luck.</summary>
    public static bool IsCertain(MatchObjectDefinition kind) => IsSold(kind) || GiverHere(kind) is { } giver && ShareOf([kind], giver) >= Often;

    static bool IsAwake(MatchObjectDefinition kind) => DrawnObject.GetDefObject(kind.PrefabName)?.Exists(static one => one is { InFog: false, Dead: false, m_metaCell: not null }) == true;

    static MatchObjectDefinition? Find(MatchObjectDefinition kind, Func<MatchObjectDefinition, bool> isMeant) =>
        MatchObjectDefinition.Definitions.Values
            .Where(giver => giver != kind && !giver.HasCategory(CategoryID.LootOrbs) && isMeant(giver) && ShareOf([kind], giver) >= Sometimes)
            .OrderByDescending(giver => ShareOf([kind], giver) >= Often)
            .ThenByDescending(static giver => giver.HarvestLoot != null)
            .ThenByDescending(giver => ShareOf([kind], giver))
            .FirstOrDefault();

    static string? Name(MatchObjectDefinition kind, Func<MatchObjectDefinition, bool> isMeant) => Find(kind, isMeant) is { } giver ? Name(giver, kind) : null;

    static string Name(MatchObjectDefinition giver, MatchObjectDefinition kind)
    {
        string way = giver.BreaksInto != null ? "Info/From/Break" : giver.HarvestLoot != null ? "Info/From/Harvest" : IsSiteOf(giver, kind) ? "Info/From/Site" : "Info/From/Open";
        return LanguageManager.GetText(way).With(giver.Name);
    }

    /// <summary>Somebody in this camp gives one of them, or it can be bought, or the wind brings it.</summary>
    public static bool IsAnyHere(List<MatchObjectDefinition> parts) =>
        ShareOf(parts, WindHere) >= Sometimes
        || DrawnObject.DrawnObjectLists.Keys.Any(giver => ShareOf(parts, giver) >= Sometimes && IsHere(giver))
        || parts.Exists(IsSold);

    static bool IsSold(MatchObjectDefinition kind) => ShopOf(kind) != null;

    /// <summary>Where the player can buy it whenever he likes, and for how many gems: 0 for what costs coins.</summary>
    public static (ShopTab Tab, int Gems)? ShopOf(MatchObjectDefinition kind) =>
        Game.InHomeCampArea ? Features.All.Select(feature => feature.SoldAt?.Invoke(kind)).FirstOrDefault(static shop => shop != null) : null;

    static LootTable? WindHere => Game.InHomeCampArea ? Game.Instance.CurrentLevel!.Data!.WindLootData?.Loot : null;

    static bool IsHere(MatchObjectDefinition giver) => DrawnObject.GetDefObject(giver.PrefabName)?.Exists(IsOpen) == true;

    /// <summary>On the Far Shore nobody works on land that sleeps.</summary>
    static bool IsOpen(DrawnObject thing) => thing is { InFog: false, m_metaCell: not null } && !(thing.Dead && Game.InDemonIsland);
}
