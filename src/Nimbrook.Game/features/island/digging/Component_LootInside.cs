namespace Nimbrook;

/// <summary>What lies in its thing is shown above that until a tap lets it out.</summary>
public sealed class Component_LootInside : Component
{
    Component_ShowLoot? bubble;

    internal void Show(DrawnObject thing)
    {
        if (bubble) bubble.ShowFirst();
        else bubble = Component_ShowLoot.Over(thing);
    }

    internal void Hide()
    {
        bubble.Alive()?.Leave();
        bubble = null;
    }
}

static class LootInside
{
    extension(DrawnObject thing)
    {
        /// <summary>Something lies in it that a tap lets out.</summary>
        internal bool HasShowLoot => Game.InDemonIsland && thing.RequiresCellPlacement && thing.MatchState is not (MatchStateID.Death or MatchStateID.Icon or MatchStateID.DrawOnly)
            && thing.m_metaCell is not null && !thing.Dead && !thing.InFog && thing.HasCustomLoot && thing.CustomLootBundle.HasPrefabLoot && !thing.HasCategory(CategoryID.Dupe);

        /// <summary>After its loot has changed.</summary>
        internal void UpdateShowLoot()
        {
            if (thing.HasShowLoot) thing.Node.GetOrAdd<Component_LootInside>().Show(thing);
            else thing.Node.Get<Component_LootInside>().Alive()?.Hide();
        }
    }
}
