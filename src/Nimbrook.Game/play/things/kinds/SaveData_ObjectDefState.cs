using Keys = Nimbrook.SyncData_ObjectDefState.Keys;

namespace Nimbrook;

/// <summary>Which kinds of things the player has discovered and tapped, in a save: lists of template names.</summary>
public sealed partial class SaveData_ObjectDefState : SaveRecord<SyncData_ObjectDefState>
{
    public List<string> m_discoveredItems = [], m_justDiscoveredItems = [], m_everTappedForTapArrows = [], m_islandDiscoveredItems = [], m_islandJustDiscoveredItems = [];

    public static SaveData_ObjectDefState GetSaveDataObject()
    {
        var record = new SaveData_ObjectDefState();
        foreach (var kind in MatchObjectDefinition.Definitions.Values)
        {
            Note(kind.m_discoveryState, record.m_discoveredItems, record.m_justDiscoveredItems);
            Note(kind.m_islandDiscoveryState, record.m_islandDiscoveredItems, record.m_islandJustDiscoveredItems);
            if (kind.EverTapped) record.m_everTappedForTapArrows.Add(kind.PrefabName);

            void Note(DiscoveryItemStateID state, List<string> known, List<string> fresh)
            {
                if (state == DiscoveryItemStateID.Discovered) known.Add(kind.PrefabName);
                else if (state == DiscoveryItemStateID.JustDiscoveredAndUnlockable) fresh.Add(kind.PrefabName);
            }
        }
        return record;
    }

    /// <summary>Gives the states back to the kinds. Names that no kind has any more are left out.</summary>
    public void InitObjectDefStateFromSaveData()
    {
        foreach (var kind in MatchObjectDefinition.Definitions.Values)
        {
            kind.m_discoveryState = kind.m_islandDiscoveryState = kind.Prediscovered ? DiscoveryItemStateID.Discovered : DiscoveryItemStateID.Undiscovered;
            kind.EverTapped = false;                        // another player may have tapped it
        }
        foreach (var kind in Kinds(m_discoveredItems.Concat(m_islandDiscoveredItems))) kind.m_discoveryState = kind.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        foreach (var kind in Kinds(m_justDiscoveredItems)) kind.m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        foreach (var kind in Kinds(m_islandJustDiscoveredItems)) kind.m_islandDiscoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        foreach (var kind in Kinds(m_everTappedForTapArrows)) kind.EverTapped = true;
    }

    static IEnumerable<MatchObjectDefinition> Kinds(IEnumerable<string> names)
    {
        foreach (string name in names)
            if (MatchObjectDefinition.Definitions.TryGetValue(name, out var kind)) yield return kind;
    }

    protected override void Fields(RecordFields f) => f
        .List(Keys.DiscoveredItems, ref m_discoveredItems)
        .List(Keys.JustDiscoveredItems, ref m_justDiscoveredItems)
        .List(Keys.EverTappedForTapArrows, ref m_everTappedForTapArrows)
        .List(Keys.IslandDiscoveredItems, ref m_islandDiscoveredItems).List(Keys.IslandJustDiscoveredItems, ref m_islandJustDiscoveredItems);
}

public sealed class SyncData_ObjectDefState : KeyedSyncObject<SyncData_ObjectDefState.Keys>
{
    public enum Keys { DiscoveredItems, JustDiscoveredItems, EverTappedForTapArrows, IslandDiscoveredItems, IslandJustDiscoveredItems }
}
