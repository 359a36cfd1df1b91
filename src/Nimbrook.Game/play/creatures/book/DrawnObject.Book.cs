namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>Whether the book may merge it.</summary>
    public virtual bool IsMergeableFromDragonBookUI => Idle && !Selected && !WasUnlockedWithGems && Definition is { Matchable: true };
}

public partial class Monster
{
    /// <summary>Also from its bed, but not from a fight, nor with full hands.</summary>
    public override bool IsMergeableFromDragonBookUI => base.IsMergeableFromDragonBookUI && !AwayFromHome && m_carryObject == null && MonsterState is not (MonsterStateID.Attack or MonsterStateID.DropItem);

    internal void ComeToMerge()
    {
        if (InAHome) TryEjectFromHome();
        else SetToIdleIfInterruptible(allowForceDropOfItem: false).Forget();
    }
}
