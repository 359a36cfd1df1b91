namespace Nimbrook;

// What a tap gives: the things that were put into the object, else rolls of its table, and then the bonus.
public sealed partial class Component_OnTapBehavior
{
    const float SecondsBehindPanel = 0.25f, InFront = -1.5f;
    const float SecondsBetweenProducts = 0.05f;         // as they are seen; each has its cells before it hops

    /// <summary>Told of the kind of each thing that comes out of one that was tapped, in orbs or not.</summary>
    internal static event Action<string>? CameOut;

    static readonly RangeI m_lootOrbCapacity = new(1, 5);

    Vector2 Place(DrawnObject product) => product.Definition!.SpawnAtSpawnersRoot ? m_owner.Position2D : m_owner.DrawnObjectPosition2D;

    /// <summary>False when one of them found no room. It is saved with the object, and the next tap begins with it.</summary>
    async Task<bool> DropLoot_NotInOrbs()
    {
        if (!m_owner.HasCustomLoot && m_behavior.CreateOnTap is { } table) m_owner.CustomLootBundle.AddLoot(table, m_behavior.CreationCount_Range.Random());
        int isOut = 0;
        while (m_owner.HasCustomLoot)
        {
            if (await m_owner.CustomLootBundle.TryDrop_CheckFreeCells(m_owner.Position3D) is not { } product) return false;

            HopOut(product, isOut++);
        }

        foreach (string name in RollBonus())
            if (DrawnObject.Make(name) is { } bonus) HopOut(bonus, isOut++);
        return true;
    }

    void HopOut(DrawnObject product, int afterOthers)
    {
        float delay = afterOthers * SecondsBetweenProducts + (UIManager.HasUI() ? SecondsBehindPanel : 0);
        product.PositionTapSpawn(Place(product), delay, () => product.AttachParticles("ParticleSystem_HomeLand_FallGlow", InFront));
        product.Initialize();
        CameOut?.Invoke(product.Definition!.PrefabName);
        ObjectAnim.PlayNewObjectAppear(product);
        Flasher.FlashWhite(m_owner);
        if (IsPrecious(product)) product.AttachParticles(PrefabDB.kPrefabName_Particles_ShopBuyImpact, InFront);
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

    void AddBonus(LootBundle loot)
    {
        if (m_behavior.BonusLoot is { } first) loot.AddLoot(first, m_behavior.BonusLootCount_Range.Random());
        if (m_behavior.BonusLoot_2 is { } second && Globals.Chance(m_behavior.BonusLoot_2_Chance)) loot.AddLoot(second, m_behavior.BonusLoot_2_CountRange.Random());
        if (m_behavior.BonusLootList is { } list) loot.AddLoot(list);
    }

    /// <summary>Nobody has to unpack twice what can lie on the land at once.</summary>
    bool HasMuchRoom => Board.Instance.EmptyLivingCells.Count > 2 * (m_owner.HasCustomLoot ? m_owner.CustomLootBundle.Count : m_behavior.CreationCount_Range.Max);

    /// <summary>Orbs lie off the grid, so all of it finds room. The bonus is in the last one.</summary>
    async Task<bool> DropLoot_UseLootOrbs()
    {
        var orbs = new List<LootBundle>();
        if (m_owner.HasCustomLoot) orbs.Add(m_owner.CustomLootBundle);
        else if (m_behavior.CreateOnTap is { } table)
            for (int left = m_behavior.CreationCount_Range.Random(), count; left > 0; left -= count)
            {
                var loot = new LootBundle();
                loot.AddLoot(table, count = Math.Min(left, m_lootOrbCapacity.Random()));
                orbs.Add(loot);
            }
        if (orbs.Count > 0) AddBonus(orbs[^1]);
        foreach (string name in orbs.SelectMany(static loot => loot.GetAllListPrefabNames())) CameOut?.Invoke(name);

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
