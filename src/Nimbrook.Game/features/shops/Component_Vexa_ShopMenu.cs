namespace Nimbrook;

public enum ShopButtonID { NONE, ChestShop, EggShop }

/// <summary>What Odda has in eggs and chests where the player is.</summary>
public static class Component_Vexa_ShopMenu
{
    const string Tutorial = "shop_tutorial", FreeChest = "FreeChest";
    const int PowerForFreeChests = 7, RareNestsOnShelf = 3;

    public static readonly Dictionary<string, List<ShopMenu_ItemDefinition>> MenuItemDefinitionsPerTag = [];    // in the order of the sheet

    /// <summary>Each once, in the order in which they are shown. Who can have a nest is offered no single egg of it: nests come first in the sheet's order.</summary>
    public static IEnumerable<ShopMenu_ItemDefinition> GetCandidateShopItemDefinitions(ShopButtonID shopButton)
    {
        var offered = Tags(shopButton).SelectMany(static tag => MenuItemDefinitionsPerTag.GetValueOrDefault(tag) ?? []).Distinct();
        bool areEggs = shopButton == ShopButtonID.EggShop;
        var shown = ShopWare.InOrder(offered.Where(item => item.ObjectDef != null && item.CanShowInShop() && (areEggs ? item.ShowInShopMenu_Eggs : item.ShowInShopMenu_Chest)));
        return areEggs ? shown.DistinctBy(static item => item.Wanted) : shown;
    }

    /// <summary>What stands there of the eggs. Of friends who cost gems only some nests, of those whom a card wishes for or the player knows least; the book has them all.</summary>
    public static IEnumerable<ShopMenu_ItemDefinition> EggsOnShelf
    {
        get
        {
            var eggs = GetCandidateShopItemDefinitions(ShopButtonID.EggShop).ToList();
            var rare = eggs.FindAll(static item => item is { CurrencyType: CurrencyID.Premium, RequireDiscoveryOf: not null });
            var wished = Wishes.Parts();
            return eggs.Except(rare.OrderBy(item => wished.Contains(item.Wanted) ? -1 : item.RequireDiscoveryOf!.ChainObj?.Chain.Count(static age => age is { IsKnown: true })).Skip(RareNestsOnShelf));
        }
    }

    static IEnumerable<string> Tags(ShopButtonID shopButton)
    {
        if (Game.Instance.Alive()?.CurrentLevel?.Data is not { } place) return [];
        if (place.LevelID == Consts.LEVEL_START_4_CHALLENGE) return [Tutorial, .. place.ShopTags];

        var tags = place.ShopTags
            .Where(static tag => !tag.StartsWith(LeafActivityManager.TagPrefix, StringComparison.Ordinal)
                || LeafActivityManager.Instance.IsActivityNow && tag == LeafActivityManager.Instance.CurActivityTypeString);
        return place.IsAHomeArea && shopButton == ShopButtonID.ChestShop && DrawnObject.TotalDragonPower >= PowerForFreeChests ? tags.Append(FreeChest) : tags;
    }
}
