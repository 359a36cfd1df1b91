namespace Nimbrook;

public partial class Monster
{
    /// <summary>Also from its bed, but not from a fight, nor with full hands.</summary>
    internal bool CanComeToMerge => !AwayFromHome && m_carryObject == null && MonsterState is not (MonsterStateID.Attack or MonsterStateID.DropItem);

    internal void ComeToMerge()
    {
        if (InAHome) TryEjectFromHome();
        else SetToIdleIfInterruptible(allowForceDropOfItem: false).Forget();
    }
}
