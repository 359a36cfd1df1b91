namespace Nimbrook;

/// <summary>
/// Sleeps with the land below it until the land beside it changes, and wakes its own cell then. After a while, or when it is tapped,
/// it heals the four cells around it and is used up. While another hums nobody waits: so it goes through a whole garden.
/// </summary>
public sealed class Component_NeighborHealer : Component
{
    const float SecondsBeforePulse = 5, SecondsAfterAnother = 0.3f, SecondsOfHum = 3, SecondsFromPulseToHeal = 0.75f, SecondsBetweenLooks = 2;

    static readonly Quaternion pulseRotation = Quaternion.CreateFromYawPitchRoll(MathF.PI / 2, -14 * MathF.PI / 180, 0);

    public string Leaves = "";                          // from the template: a loot table, for places that have a row of it

    static double lastHum = double.NegativeInfinity;    // of any of them

    enum NeighborHealStateID { NotStarted, CountDownBeforeVFX, PlayVFX, CountDownToHeal, Done }

    readonly Timer m_delayTimer = new(SecondsBeforePulse), NeighborCheckTime = new(SecondsBetweenLooks);
    NeighborHealStateID m_state;
    int NeighborDeadObjNum;                             // when it looked last

    /// <summary>Also while it lies hidden, and land wakes beside it.</summary>
    DrawnObject m_drawnObject => Node.Get<DrawnObject>()!;

    /// <summary>Larger ones have too many neighbours.</summary>
    Cell? OwnCell => m_drawnObject.m_metaCell is { Area: 1 } place ? place.Anchor : null;

    protected override void OnStarted()
    {
        if (m_drawnObject.MatchState == MatchStateID.Icon) Destroy();
        else if (!m_drawnObject.Dead) m_state = NeighborHealStateID.CountDownBeforeVFX;
    }

    protected override void OnFrame()
    {
        if (Game.IsSimulationPaused() || m_drawnObject.IsDying) return;

        switch (m_state)
        {
            case NeighborHealStateID.NotStarted when NeighborCheckTime.IsUpdateDone(Time.Delta):
                NeighborCheckTime.Reset();
                CheckNeighborDeadObjNum();
                break;
            case NeighborHealStateID.CountDownBeforeVFX when m_delayTimer.IsUpdateDone(Time.Delta): m_state = NeighborHealStateID.PlayVFX; break;
            case NeighborHealStateID.PlayVFX: Pulse(); break;
            case NeighborHealStateID.CountDownToHeal when m_delayTimer.IsUpdateDone(Time.Delta): HealNeighbors(); break;
        }
    }

    /// <summary>A thing beside it has woken or gone.</summary>
    void CheckNeighborDeadObjNum()
    {
        int count = 0;
        if (OwnCell is { } cell)
            foreach (var neighbour in (ReadOnlySpan<Cell?>)[cell.m_left, cell.m_right, cell.m_up, cell.m_down])
                if (neighbour is { Dead: true, Occupied: true }) count++;
        if (count < NeighborDeadObjNum) HealSelf();
        NeighborDeadObjNum = count;
    }

    public void NeighborWasHealed()
    {
        if (!m_drawnObject.IsDying && m_drawnObject.Dead) HealSelf();
    }

    void HealSelf()
    {
        if (OwnCell is { } cell) cell.TryInstantHeal();
        else Log.Error($"{m_drawnObject} heals neighbours but does not lie on one cell");
        if (Time.Now - lastHum < SecondsOfHum) m_delayTimer.Set(SecondsAfterAnother);
        m_state = NeighborHealStateID.CountDownBeforeVFX;
    }

    public void Tapped()
    {
        if (m_state is NeighborHealStateID.NotStarted or NeighborHealStateID.CountDownBeforeVFX) m_state = NeighborHealStateID.PlayVFX;
    }

    void Pulse()
    {
        if (PrefabDB.Find(PrefabDB.kPrefabName_Particles_NeighborHealBurst).Alive()?.Create() is { } pulse) (pulse.WorldPosition, pulse.Rotation) = (m_drawnObject.Position3D, pulseRotation);
        AudioPlayer.PlaySound("SFX_ActivateNeighborHealerWoosh");
        m_delayTimer.Set(SecondsFromPulseToHeal);
        m_state = NeighborHealStateID.CountDownToHeal;
    }

    void HealNeighbors()
    {
        m_state = NeighborHealStateID.Done;
        lastHum = Time.Now;
        if (Leaves != "") LootTable.GetLoot_CreateIfNecessary(Leaves).TryDropWithinRadius(m_drawnObject, 1, useSwoop: true).Forget();
        var cell = OwnCell;
        m_drawnObject.TrySetToSetToDying(DeathReasonID.PurposeFulfilled);
        if (cell != null && cell.TryInfiniteHealNeighbors()) AudioPlayer.PlaySound("SFX_ActivateNeighborHealer");
    }
}
