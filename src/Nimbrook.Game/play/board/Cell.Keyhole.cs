namespace Nimbrook;

// A rectangle of cells that waits for a key. The lower left one is the keyhole, the others belong to it.
public sealed partial class Cell
{
    public bool IsSubKeyhole;
    public bool IsKeyhole { get; set { field = value; m_board.UpdateLists(this); } }
    public bool IsUnlocked { get; set { field = value; m_board.UpdateLists(this); } }
    public FogGroupID KeyedFogGroupId;                  // what the key opens
    public MatchObjectDefinition? KeyObjectDefinition;

    public Component_KeyObject? KeyObjectSilhoutte;     // the key's outline, while it is missing

    Node? m_pendingPlacementParticles;

    public bool IsLockedKeyhole => IsKeyhole && !IsUnlocked;

    /// <summary>The kind that it asks for, or a greater one of its chain: whoever has merged on is not locked out.</summary>
    public bool FitsKeyhole(DrawnObject key) => key.Definition is { } kind && KeyObjectDefinition is { } asked
        && (kind.PrefabName == asked.PrefabName || asked.HasChain && kind.ChainObj == asked.ChainObj && kind.ChainPosition > asked.ChainPosition);

    bool KeyholeAccepts(DrawnObject newOccupant) => !IsLockedKeyhole && !IsSubKeyhole || FitsKeyhole(newOccupant);

    void ShowPendingKey()
    {
        if (!IsLockedKeyhole || m_pendingPlacementParticles || !FitsKeyhole(m_occupant!)) return;

        m_pendingPlacementParticles = PrefabDB.Find(PrefabDB.kPrefabName_Particles_KeyholdPendingUnlock).Alive()?.Create();
        m_pendingPlacementParticles.Alive()?.WorldPosition = new(Center, 0);
    }

    internal void HidePendingKey()
    {
        m_pendingPlacementParticles.Alive()?.Destroy();
        m_pendingPlacementParticles = null;
    }
}
