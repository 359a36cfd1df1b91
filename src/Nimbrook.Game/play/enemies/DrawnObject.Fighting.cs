namespace Nimbrook;

public partial class DrawnObject
{
    public Component_ProjectileLauncher? m_projectileLauncher;
    public int m_numDragonAttackers;

    public bool HasDragonAttackers => m_numDragonAttackers > 0;

    /// <summary>The range is a square around it.</summary>
    public bool InRangeToAttack(DrawnObject target) =>
        Definition is { AttackInitiationRange: var range } && Math.Abs(target.X - X) < range && Math.Abs(target.Y - Y) < range;

    // Each creature that has started finishes once.
    public void Attackers_DragonStartedAttacking() => m_numDragonAttackers++;
    public void Attackers_DragonFinishedAttacking() => m_numDragonAttackers--;

    public bool EnemeyCanTargetForUse => AvailableForGeneralUse && !Selected;

    /// <summary>An enemy wants it for itself alone.</summary>
    public bool TryClaimForEnemyAction()
    {
        if (!EnemeyCanTargetForUse) return false;

        SetMatchState(MatchStateID.ReservedByEnemy);
        ObjectAnim.PlayObjectTargettedByEnemy(this);
        return true;
    }

    public void UnclaimByEnemy()
    {
        if (MatchState != MatchStateID.ReservedByEnemy) return;

        SetMatchState(MatchStateID.Idle);
        ObjectAnim.Stop_ObjectTargettedByEnemy(this);
    }
}
