namespace Nimbrook;

/// <summary>Takes things out of the camp that must not be there any more, wherever they lie, and gives others for them. Each repair is made once.</summary>
public static class RemoveErrorSystem
{
    const string NestsRepaired = "ENRS627", CraftsmenRepaired = "EWRS";
    const string NewNest = "Elf_Midsummer_Robin_NewNest", Craftsman = "DI_Item_MagicCraftsman";

    static readonly string[] withdrawnNests = ["Elf_Midsummer_Robin_Nest", "Elf_Midsummer_Robin2_Nest"];

    public static void Check()
    {
        if (!Game.InAHomeArea) return;

        CheckErrorNestStats();
        CheckErrorWorkerStats();
    }

    /// <summary>Two new nests, however many there were.</summary>
    internal static void CheckErrorNestStats()
    {
        if (LocalSaveManager.GetInt(NestsRepaired, 0) > 0) GoodsShipManager.Instance.CheckRobinNewNestInGoodsShip();
        else Repair(NestsRepaired, NewNest,
            static () => withdrawnNests.Sum(static nest => RemoveFromBoard(nest) + GoodsShipManager.Instance.RemoveItemFromAllGoodsShip(nest)),
            static _ => Rewards.Give([new(NewNest, 2)], RewardFromType.None, RewardPlace.Home));
    }

    /// <summary>He is of use on the Far Shore only, and waits there.</summary>
    internal static void CheckErrorWorkerStats()
    {
        if (LocalSaveManager.GetInt(CraftsmenRepaired, 0) == 0) Repair(CraftsmenRepaired, Craftsman,
            static () => RemoveFromBoard(Craftsman) + GoodsShipManager.Instance.RemoveItemFromHomeGoodsShip(Craftsman),
            static removed => Rewards.Give([new(Craftsman, removed)], RewardFromType.None, RewardPlace.Shore.Loose));
    }

    /// <summary>One step: a program that is stopped finds the old things again, or the new ones with the mark.</summary>
    static void Repair(string mark, string given, Func<int> remove, Action<int> replace)
    {
        if (!MatchObjectDefinition.ContainsKey(given) || QmSaveLoad.BlockSave(true)) return;

        App.Settings.Transaction(() =>
        {
            if (remove() is > 0 and var removed) OfferClaim.Run(() => replace(removed));
            LocalSaveManager.SetInt(mark, 1);
        });
    }

    static int RemoveFromBoard(string kind)
    {
        var lying = XUtils.Tools.GetDefAvailableObject(kind, removeDead: false, removeInFog: false) ?? [];
        foreach (var thing in lying) thing.DestroyDrawnObject(DeathReasonID.Error);
        int removed = lying.Count;
        foreach (var orb in XUtils.Tools.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs) ?? [])
        {
            if (!orb.HasCustomLoot || !orb.CustomLootBundle.RemoveLoot(kind, out int count)) continue;

            removed += count;
            if (!orb.HasCustomLoot) orb.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        }
        return removed;
    }
}
