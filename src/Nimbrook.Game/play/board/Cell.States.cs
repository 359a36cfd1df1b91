using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// Dead or alive.
public sealed partial class Cell
{
    /// <summary>Set by whoever adds dead land or takes it away, who then calls Board.UpdateLists.</summary>
    public Component_FilledWithDeath? m_deathComponent;

    public Component_FilledWithDeath? DeathComponent => m_deathComponent.Alive();
    public bool Dead => m_deathComponent is { Destroyed: false };

    static bool InPlay => DrawnObject.CurrentLevel is { LoadComplete: true };

    public void MakeDead(int deadLevel)
    {
        if (deadLevel > DeadLevel.s_MaxDeadLevel)
        {
            Log.Error($"Trying to make cell dead in MakeDead() with dead level ({deadLevel}) that is higher than the maximum dead level of {DeadLevel.s_MaxDeadLevel}");
            deadLevel = DeadLevel.s_MaxDeadLevel;
        }
        ResetDeadening();
        m_board.AddDeathComponentToCell(this).InitDeadLevel(deadLevel, Node, giveRevivalScore: true);
        m_board.UpdateLists(this);
        m_occupant.Alive()?.TryAddDeathComponents();
        foreach (var one in DrawnObject.OffGridObjects)
            if (ContainsPoint(one.Position2D)) one.TryAddDeathComponents();
        if (!InPlay) return;

        m_board.TryAddLevelDyingVFX();
        ShowEffect(PrefabDB.kPrefabName_ParticlesTileDeadened);
        AudioPlayer.PlaySound("SFX_TileKilled");
        BrevinTween.ShakeCamera_LandKilled();
        if (m_board.LivingCells.Count == 0) DrawnObject.CurrentLevel!.SetState(LevelStateID.Defeat);
    }

    public void TryInstantHeal()
    {
        if (Dead) m_deathComponent!.InstantHeal(1);
    }

    /// <summary>Heals it within a moment, however deep it is. False when it lives.</summary>
    public bool TryInfiniteHeal()
    {
        if (!Dead) return false;

        m_deathComponent!.HitByInfiniteHeal();
        return true;
    }

    /// <summary>False when all its neighbours live.</summary>
    public bool TryInfiniteHealNeighbors()
    {
        bool isAnyHealed = false;
        foreach (var neighbour in (ReadOnlySpan<Cell?>)[m_left, m_right, m_up, m_down]) isAnyHealed |= neighbour is { } cell && cell.TryInfiniteHeal();
        return isAnyHealed;
    }

    /// <summary>At once, as when fog lifts from healed land.</summary>
    public void ForceReturnedToLife()
    {
        if (Dead) m_deathComponent!.ReturnToLife();
    }

    /// <summary>Only for its dead land, which tells of each revival once.</summary>
    internal void CellReturnedToLife()
    {
        m_deathComponent = null;
        m_board.TryRemoveLevelDyingVFX();
        m_board.UpdateLists(this);
        m_occupant.Alive()?.TryRemoveDeathComponents();
        for (int i = DrawnObject.OffGridObjects.Count - 1; i >= 0; i--)
            if (DrawnObject.OffGridObjects[i] is { Dead: true } above && ContainsPoint(above.Position2D)) above.TryRemoveDeathComponents();

        ShowEffect(PrefabDB.kPrefabName_Particles_TileRestored);
        if (!Game.InDemonIsland) AudioPlayer.PlaySound("SFX_ReviveDeadLand");      // there it wakes in large pieces
        GoalManager.Instance.HealLandCell();
        Features.Run(static feature => feature.LandHealed);
        m_board.TellWhenAllIsHealed();
        foreach (var neighbour in (ReadOnlySpan<Cell?>)[m_left, m_right, m_up, m_down]) CellReturnedToLife_NotifyNeighbor(neighbour);
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    void CellReturnedToLife_NotifyNeighbor(Cell? neighbour)
    {
        if (neighbour is { m_occupant: { IsDestroyed: false } beside } && !ReferenceEquals(beside, m_occupant)) beside.NeighborCellJustRevived(this);
    }

    void ShowEffect(string template)
    {
        var effect = PrefabDB.Find(template).Alive()?.Create();
        if (effect) effect!.WorldPosition = Node.WorldPosition;
    }
}
