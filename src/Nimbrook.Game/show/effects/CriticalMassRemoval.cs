namespace Nimbrook;

public enum MassRemovalTypeID { UNSET, MiscParticles, ChestParticles, OrbFloatingAnim }

/// <summary>On decoration of which a place bears only so much. When there is too much of a kind, no more of it is shown until the next place.</summary>
public sealed class CriticalMassRemoval : Component
{
    const int K_REMOVE_AT_COUNT = 15;

    static readonly Dictionary<MassRemovalTypeID, List<Thing>> registered = [];
    static readonly HashSet<MassRemovalTypeID> limitHit = [];

    public MassRemovalTypeID m_removalType;

    /// <summary>Particles go whole. Of an orb that hovers only the hovering does.</summary>
    Thing? Decoration => m_removalType == MassRemovalTypeID.OrbFloatingAnim ? Node.Get<Component_BaseAnimTween>() : Node;

    protected override void OnStarted()
    {
        if (m_removalType == MassRemovalTypeID.UNSET) GuiManager.ErrorMessage($"{Node} does not say which kind of decoration it is");
        else if (Node.Above<DrawnObject>() is { MatchState: MatchStateID.Icon or MatchStateID.DrawOnly }) return;       // a picture in a panel
        else if (limitHit.Contains(m_removalType)) Remove(Decoration);
        else if (Decoration is { } decoration) Register(decoration);
    }

    /// <summary>The particles of chests that are there may stay.</summary>
    void Register(Thing decoration)
    {
        if (!registered.TryGetValue(m_removalType, out var all)) all = registered[m_removalType] = [];
        all.RemoveAll(static one => !one);
        all.Add(decoration);
        if (all.Count <= K_REMOVE_AT_COUNT) return;

        limitHit.Add(m_removalType);
        if (m_removalType != MassRemovalTypeID.ChestParticles)
            foreach (var one in all) Remove(one);
        all.Clear();
    }

    static void Remove(Thing? decoration)
    {
        (decoration as Component_BaseAnimTween).Alive()?.StopAnim();
        decoration.Alive()?.Destroy();
    }

    public static void SceneChangeCleanup()
    {
        registered.Clear();
        limitHit.Clear();
    }
}
