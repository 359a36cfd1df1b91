namespace Nimbrook;

// On the island Odda has a few pieces for castles, and others every six hours.
public static partial class UberShopSystem
{
    const int MostForCastles = 3, TierForCastle = 6;

    static partial void LookAtIsland(ref IEnumerable<ShopWare> wares, ref int gifts) => (wares, gifts) = (Component_Vexa_IslandMenu.GetOffered(), Component_Vexa_IslandMenu.ToReceive);

    /// <summary>While the player is there. What is new can be bought as often as ever.</summary>
    public static void UpdateIslandItemsShop(bool force)
    {
        if (!Game.InDemonIsland || !force && IslandItems.Any() && IslandItemsRenewed > TimeC.Cn.Now && IslandItemsRenewed <= TimeC.Cn.Now + islandItemsStay) return;

        List<string> offer = [.. DrawIslandItems().Distinct()];
        var again = offer.Concat(Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.ChestShop).Select(static chest => chest.PrefabName)).ToHashSet();
        bool isDrawn = OfferClaim.Run(() =>
        {
            LocalSaveManager.SetString(Consts.IUS_SaveGroupItems, string.Join(',', offer));
            LocalSaveManager.SetTime(Consts.IUS_LastRefreshTime, TimeC.Cn.Now);
            foreach (var limit in ShopSaveManager.Record.ShopLimitedItems.Where(limit => again.Contains(limit.m_prefabId ?? ""))) (limit.m_totalPurchased, limit.lastResetTime) = (0, TimeC.Cn.Now);
        });
        if (isDrawn) Refill();
    }

    /// <summary>Of each group the piece for the first castle that is still to be found, and one for each that can grow.</summary>
    internal static IEnumerable<string> DrawIslandItems()
    {
        foreach (var group in Component_Vexa_BuildMenu.ConflictGroupTags.Values)
        {
            var forNewOne = group.Find(static item => MatchObjectDefinition.GetDefinition(item.TargetCastleName ?? "") is { } castle && CastleHelp.IsUnknown(castle));
            if ((forNewOne?.PrefabName ?? CastleHelp.PieceOf(CastleHelp.OneOfMine, TierForCastle)) is { } piece) yield return piece;
        }

        foreach (string castle in Globals.RandomizedListCopy(CastleHelp.Growing).Take(MostForCastles))
            if (CastleHelp.PieceOf(castle, TierForCastle) is { } piece) yield return piece;
    }
}
