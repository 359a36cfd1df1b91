namespace Nimbrook;

public abstract partial class Being
{
    /// <summary>Whoever has no shots, or no place from which they come, never fights.</summary>
    public bool CanFight => m_projectileLauncher;

    protected override void Joined()
    {
        base.Joined();
        if (Definition!.BasicAttackProjectile == null || Node.Below<Component_ProjectileLauncher>() is not { } launcher) return;

        m_projectileLauncher = launcher;
        launcher.Init(this);
    }

    public void BeingUpdate_Attack_JustArrivedAtTarget() => BeingSubstate_InBattleState = BeingSubstate_InBattleID.Attacking;
    public void BeingUpdate_Attack_Attacking(float maxSpeed) => MaintainAttackPosition(maxSpeed);
}
