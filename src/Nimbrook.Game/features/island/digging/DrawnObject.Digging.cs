namespace Nimbrook;

// What lies in a thing of the Far Shore is shown above it until a tap lets it out.
public partial class DrawnObject
{
    Component_ShowLoot? m_showLoot;

    /// <summary>Something lies in it that a tap lets out.</summary>
    public bool HasShowLoot => Game.InDemonIsland && RequiresCellPlacement && MatchState is not (MatchStateID.Death or MatchStateID.Icon or MatchStateID.DrawOnly)
        && m_metaCell is not null && !Dead && !InFog && m_customLootBundle is { HasPrefabLoot: true } && !HasCategory(CategoryID.Dupe);

    /// <summary>After its loot has changed.</summary>
    public void UpdateShowLoot()
    {
        if (!HasShowLoot) DeleteWorldUIShowLoot();
        else if (m_showLoot) m_showLoot.ShowFirst();
        else m_showLoot = Component_ShowLoot.Over(this);
    }

    void DeleteWorldUIShowLoot()
    {
        m_showLoot.Alive()?.Leave();
        m_showLoot = null;
    }

    /// <summary>Onto the land, each thing beside it; eggs, creatures and nests go home. False when there was no room for all: the rest stays inside.</summary>
    public Task<bool> DropChestCustomLoot_NotInOrbs() => Task.FromResult(IslandLoot.Drop(this));
}
