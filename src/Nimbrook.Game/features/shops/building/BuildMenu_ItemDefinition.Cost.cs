/*
 * Prices the next piece by the weight of what the player already has in CostIncrementCategory.
 * Things in play and the targets of building sites count everywhere, cargo of ships and loot orbs
 * only in a home area. WeightOfLevel weighs each by its level, and Price makes the cost from the
 * sum.
 */
namespace Nimbrook;

// Each thing of the same kind that the player has makes the next one dearer, whether it stands, is being built, waits or hides in a bubble.
public sealed partial class BuildMenu_ItemDefinition
{
    public override int GetCurrentCost()
    {
        if (!HasCostIncrement) return BaseCost;

        long owned = DrawnObject.CategoryObjects.GetValueOrDefault(CostIncrementCategory)?.Sum(static thing => thing.Definition is { } kind ? WeightOfLevel(kind.ItemLevel) : 0) ?? 0;
        owned += DrawnObject.Buildables.Sum(site => site.Constructible.Alive()?.m_targetDefinition is { } target ? WeightOf(target.PrefabName) : 0);
        if (Game.InAHomeArea)
        {
            // Cargo can carry the prefab name of a building site, as Delivered does, so the menu
            // id is tried first to weigh the finished thing.
            foreach (var ship in GoodsShipManager.Instance.AllShipDataList)
                foreach (var (thing, count) in ship.GetOwnedLevel(Game.CurrentLevelID)?.dataDict ?? [])
                    owned += WeightOf(Component_Vexa_BuildMenu.GetBuildItemDef(thing.shopBuildMenuItemDefSaveId)?.PrefabName ?? thing.prefabName) * count;
            foreach (var orb in DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LootOrbs) ?? [])
                if (!orb.Dead) owned += orb.CustomLootBundle.GetAllListPrefabNames().Sum(WeightOf);
        }
        return Price(BaseCost, owned, CostIncrement);
    }

    long WeightOf(string prefabName)
    {
        // A name without a definition weighs 0 and is logged, so there is still a price.
        if (MatchObjectDefinition.TryGetValue(prefabName, out var kind)) return kind.HasCategory(CostIncrementCategory) ? WeightOfLevel(kind.ItemLevel) : 0;

        Log.Error("Cannot find Definition for item: " + prefabName);
        return 0;
    }
}
