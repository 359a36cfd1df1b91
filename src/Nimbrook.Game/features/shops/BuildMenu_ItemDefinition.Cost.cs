namespace Nimbrook;

// Each thing of the same kind that the player has makes the next one dearer, whether it stands, waits or hides in a bubble.
public sealed partial class BuildMenu_ItemDefinition
{
    public int GetCurrentCost()
    {
        if (!HasCostIncrement) return BaseCost;

        int owned = DrawnObject.CategoryObjects.GetValueOrDefault(CostIncrementCategory)?.Sum(static thing => thing.Definition is { } kind ? Weight(kind) : 0) ?? 0;
        if (Game.InAHomeArea)
        {
            foreach (var (prefabName, count) in GoodsShipManager.Instance.GetPrefabNameFromGoodsShip()) owned += WeightOf(prefabName) * count;
            foreach (var orb in DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LootOrbs) ?? [])
                if (!orb.Dead) owned += orb.CustomLootBundle.GetAllListPrefabNames().Sum(WeightOf);
        }
        return BaseCost + owned * CostIncrement;
    }

    int WeightOf(string prefabName)
    {
        if (MatchObjectDefinition.TryGetValue(prefabName, out var kind)) return kind.HasCategory(CostIncrementCategory) ? Weight(kind) : 0;

        Log.Error("Cannot find Definition for item: " + prefabName);
        return 0;
    }

    /// <summary>It takes three of a level to make one of the next.</summary>
    static int Weight(MatchObjectDefinition kind) => (int)Math.Pow(3, Math.Max(kind.ItemLevel - 1, 0));
}
