/*
 * Turns the count in m_lootLeftToDrop into products, which either hop out of the owner one by one
 * or are packed into loot orbs. Both ways lower that count as they go. Custom loot of the owner
 * takes the place of the rolled table, and the bonus is rolled once the count has reached 0.
 */
namespace Nimbrook;

// What a tap gives: the things that were put into the object, else rolls of its table, and then the bonus.
public sealed partial class Component_OnTapBehavior
{
    const float SecondsBehindPanel = 0.25f, InFront = -1.5f;
    const float SecondsBetweenProducts = 0.05f;         // as they are seen; each has its cells before it hops

    static readonly RangeI m_lootOrbCapacity = new(1, 5);

    Vector2 Place(DrawnObject product) => product.Definition!.SpawnAtSpawnersRoot ? m_owner.Position2D : m_owner.DrawnObjectPosition2D;

    /// <summary>False when one of them found no room.</summary>
    async Task<bool> DropLoot_NotInOrbs()
    {
        int isOut = 0;
        // The count falls only after a product is out. If the third of five finds no room, 3 are
        // left, and a later call can go on from there.
        for (; m_lootLeftToDrop > 0; m_lootLeftToDrop--)
        {
            if (await NextProduct() is not { } product) return false;

            HopOut(product, isOut++);
        }

        // Reached only when the loop has run out, so a drop that stops early rolls no bonus.
        foreach (string name in RollBonus())
            if (DrawnObject.Make(name) is { } bonus) HopOut(bonus, isOut++);
        return true;
    }

    async Task<DrawnObject?> NextProduct()
    {
        if (m_owner.HasCustomLoot) return await m_owner.CustomLootBundle.TryDrop_CheckFreeCells(m_owner.Position3D);

        string? rolled = m_behavior.CreateOnTap?.DropPrefab();
        // Room is checked for the rolled kind before anything is made. A roll that does not fit is
        // not kept, so the next call rolls anew.
        return MatchObjectDefinition.TryGetValue(rolled, out var kind) && !Board.Instance.BoardTooFullFor(kind) ? DrawnObject.Make(kind.PrefabName) : null;
    }

    void HopOut(DrawnObject product, int afterOthers)
    {
        // The third product has two before it and waits 0.1 seconds, or 0.35 while there is UI.
        float delay = afterOthers * SecondsBetweenProducts + (UIManager.HasUI() ? SecondsBehindPanel : 0);
        product.PositionTapSpawn(Place(product), delay, () => product.AttachParticles("ParticleSystem_HomeLand_FallGlow", InFront));
        product.Initialize();
        ObjectAnim.PlayNewObjectAppear(product);
        Flasher.FlashWhite(m_owner);
        if (IsPrecious(product)) product.AttachParticles("ParticleRoot_ShopBuyImpact", InFront);
    }

    /// <summary>Life that comes out of a treasure.</summary>
    bool IsPrecious(DrawnObject product) =>
        (m_owner.HasCategory(CategoryID.TreasureChests) || m_owner.HasCategory(CategoryID.LootOrbs))
        && (product.HasCategory(CategoryID.Eggs) || product.HasCategory(CategoryID.Nests) || product.HasCategory(CategoryID.Dragons));

    IEnumerable<string> RollBonus()
    {
        var bonus = new LootBundle();
        AddBonus(bonus);
        return bonus.GetAllListPrefabNames();
    }

    /// <summary>
    /// The first bonus comes whenever it has a table, the second also needs its chance, and the
    /// list is added whole.
    /// </summary>
    void AddBonus(LootBundle loot)
    {
        if (m_behavior.BonusLoot is { } first) loot.AddLoot(first, m_behavior.BonusLootCount_Range.Random());
        if (m_behavior.BonusLoot_2 is { } second && Globals.Chance(m_behavior.BonusLoot_2_Chance)) loot.AddLoot(second, m_behavior.BonusLoot_2_CountRange.Random());
        if (m_behavior.BonusLootList is { } list) loot.AddLoot(list);
    }

    /// <summary>Orbs lie off the grid, so all of it finds room. The bonus is in the last one.</summary>
    async Task<bool> DropLoot_UseLootOrbs()
    {
        var orbs = new List<LootBundle>();
        while (m_lootLeftToDrop > 0)
        {
            var loot = new LootBundle();
            // An orb never takes more than is left: with 2 to go, a roll of 5 gives 2.
            int count = Math.Min(m_lootLeftToDrop, m_lootOrbCapacity.Random());
            // Custom loot goes into a single orb as it is. Taking the whole remaining count ends
            // the loop after this pass.
            if (m_owner.HasCustomLoot) (loot, count) = (m_owner.CustomLootBundle, m_lootLeftToDrop);
            else if (m_behavior.CreateOnTap is { } table) loot.AddLoot(table, count);
            m_lootLeftToDrop -= count;
            orbs.Add(loot);
        }
        // Without any orb there is nothing to put a bonus into, and none is rolled.
        if (orbs.Count > 0) AddBonus(orbs[^1]);

        foreach (var loot in orbs)
            if (await LootOrb.Create(loot) is { } orb)
            {
                orb.SetRootPosition(m_owner.Position2D);
                Globals.MoveDropToFreeMetaCell(orb, ObjectPlacementMoveTypeID.Swoop, allowStickyCells: true);
                orb.Initialize();
            }
        return true;
    }
}
