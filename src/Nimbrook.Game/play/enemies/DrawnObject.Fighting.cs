namespace Nimbrook;

public partial class DrawnObject
{
    public Component_ProjectileLauncher? m_projectileLauncher;
    public int m_numDragonAttackers;

    public bool IsAnEnemy => this is Enemy;
    public bool HasDragonAttackers => m_numDragonAttackers > 0;

    public bool InRangeToAttack(DrawnObject target) => NotBuilt.Yet("fights", false);
    public void Attackers_DragonStartedAttacking() => NotBuilt.Yet("fights");
    public void Attackers_DragonFinishedAttacking() => NotBuilt.Yet("fights");

    /// <summary>An enemy wants it for itself alone.</summary>
    public bool TryClaimForEnemyAction() => NotBuilt.Yet("enemies", false);
    public void UnclaimByEnemy() => NotBuilt.Yet("enemies");
}
