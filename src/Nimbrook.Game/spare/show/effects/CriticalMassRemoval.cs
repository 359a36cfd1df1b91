namespace Nimbrook;

public enum MassRemovalTypeID { UNSET, MiscParticles, ChestParticles, OrbFloatingAnim }

/// <summary>Decoration of which a place bears only so much. When there is too much of a kind, no more of it is shown until the next place.</summary>
public sealed class CriticalMassRemoval : Component
{
    const int K_REMOVE_AT_COUNT = 15;

    static readonly Dictionary<MassRemovalTypeID, List<Thing>> registered = [];
    static readonly HashSet<MassRemovalTypeID> limitHit = [];

    public MassRemovalTypeID m_removalType;
    public Node? m_objectToRemoveForOptimization;
    public Component? m_componentToRemoveForOptimization;       // in place of the object, for orbs that hover

    protected override void OnStarted()
    {
        if (m_removalType == MassRemovalTypeID.UNSET) GuiManager.ErrorMessage($"{Node} does not say which kind of decoration it is");
        else if ((m_removalType == MassRemovalTypeID.OrbFloatingAnim ? (Thing?)m_componentToRemoveForOptimization : m_objectToRemoveForOptimization) is not { } decoration) Destroy();
        else if (limitHit.Contains(m_removalType)) decoration.Destroy();
        else Register(decoration);
    }

    /// <summary>The particles of chests that are there may stay.</summary>
    void Register(Thing decoration)
    {
        if (!registered.TryGetValue(m_removalType, out var all)) all = registered[m_removalType] = [];
        all.Add(decoration);
        if (all.Count <= K_REMOVE_AT_COUNT) return;

        limitHit.Add(m_removalType);
        if (m_removalType != MassRemovalTypeID.ChestParticles)
            foreach (var one in all) one.Alive()?.Destroy();
        all.Clear();
    }

    public static void SceneChangeCleanup()
    {
        registered.Clear();
        limitHit.Clear();
    }
}
