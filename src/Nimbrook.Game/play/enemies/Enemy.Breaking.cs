namespace Nimbrook;

// It shoots at a thing until its time is up or the thing is broken.
public sealed partial class Enemy
{
    DrawnObject? claimed;                               // what it has for itself alone

    bool TrySetToBreakSomething()
    {
        if (!CanFight || Board.Instance.BoardTooFullForBeingToMakeNewObjects) return false;

        foreach (var thing in Globals.RandomizedListCopy(EnemyBreakables))
            if (thing.EnemeyCanTargetForUse && thing.Definition!.ItemLevel <= EnemyDef!.Break_UpToLevel)
            {
                InitiateBreak(thing);
                return true;
            }
        return false;
    }

    public void InitiateBreak(DrawnObject target)
    {
        m_actionTarget = target;
        EnemyState = EnemyStateID.BreakSomething;
        BeingSubstate_InBattleState = BeingSubstate_InBattleID.GetIntoPosition;
        ChooseDesiredAttackPosition();
        m_projectileLauncher.Alive()?.StartShootingAt(target);
        Laugh();
    }

    void EnemyUpdate_BreakSomething()
    {
        if (BadActionTarget || m_actionTarget!.Killed)
        {
            StopBreaking();
            return;
        }

        switch (BeingSubstate_InBattleState)
        {
            case BeingSubstate_InBattleID.GetIntoPosition: BeingUpdate_Attack_GetIntoPosition(EnemyDef!.FastSpeed); break;
            case BeingSubstate_InBattleID.JustArrivedAtTarget:
                if (Board.Instance.BoardTooFullForBeingToMakeNewObjects || !m_actionTarget.TryClaimForEnemyAction())
                {
                    StopBreaking();
                    break;
                }
                claimed = m_actionTarget;
                m_usageTimer.Set(EnemyDef!.SecondsToAttackForRange);
                SetFlipTarget(m_actionTarget);
                BeingUpdate_Attack_JustArrivedAtTarget();
                break;
            default:
                if (m_usageTimer.IsUpdateDone(Time.Delta)) StopBreaking();
                break;
        }
    }

    void StopBreaking()
    {
        BreakObject_StopAndCleanUp();
        SetToIdle();
    }

    /// <summary>Gives back what it has claimed itself, nothing else.</summary>
    void BreakObject_StopAndCleanUp()
    {
        DetachProgressBar();
        ClearFlipTarget();
        m_projectileLauncher.Alive()?.StopShooting();
        claimed.Alive()?.UnclaimByEnemy();
        claimed = null;
    }
}
