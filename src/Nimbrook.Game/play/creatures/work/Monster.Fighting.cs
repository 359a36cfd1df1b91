namespace Nimbrook;

// Against enemies, and things that creatures break. It stands beside them and throws sparks until they are gone.
public partial class Monster
{
    const float ChanceOfBattleCry = 0.15f;

    DrawnObject? counted;                               // whose attackers it is one of

    void MonsterUpdate_Attack()
    {
        if (BadActionTarget || m_actionTarget!.Killed)
        {
            StopAttacking();
            SetToIdle();
            return;
        }

        switch (BeingSubstate_InBattleState)
        {
            case BeingSubstate_InBattleID.GetIntoPosition: BeingUpdate_Attack_GetIntoPosition(MonsterDef!.FastSpeed); break;
            case BeingSubstate_InBattleID.JustArrivedAtTarget:
                counted = m_actionTarget;
                counted.Attackers_DragonStartedAttacking();
                BeingUpdate_Attack_JustArrivedAtTarget();
                break;
            default: BeingUpdate_Attack_Attacking(MonsterDef!.FastSpeed); break;
        }
    }

    /// <summary>The caller says what it does next.</summary>
    public void StopAttacking()
    {
        counted.Alive()?.Attackers_DragonFinishedAttacking();
        counted = null;
        ClearFlipTarget();
        m_projectileLauncher.Alive()?.StopShooting();
    }

    public bool CanAutonomouslyAttack(DrawnObject target) =>
        CanFight && !target.Killed && (target is Enemy ? target.BeingIsAttackable : target.AvailableForGeneralUse) && InRangeToAttack(target);

    public Task InitiatePlayerDirectedAttackOn(DrawnObject target)
    {
        if (!CanFight) return Task.CompletedTask;

        InitiateAttackOn(target);
        m_userCampIntent.Set(target, MonsterStateID.Attack);
        if (Globals.Chance(ChanceOfBattleCry)) Shouts.Shout(ShoutCategoryID.BattleCry, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
        if (PrefabDB.Find(PrefabDB.kPrefabName_GameObject_RedTarget) is { } marker) marker.Create(target.m_localPositionAnimTarget).WorldPosition = target.DrawnObjectPosition with { Z = target.Z - 1 };
        AudioPlayer.PlaySound("SFX_TargetEnemy");
        return Task.CompletedTask;
    }

    /// <summary>The first who may be interrupted. Those who fight go on.</summary>
    public static Task TrySendAttackerToTarget(DrawnObject target) => Send(target, all: false);

    public static Task TrySendAllAttackersToTarget(Enemy enemy) => Send(enemy, all: true);

    static async Task Send(DrawnObject target, bool all)
    {
        if (Monsters.TrueForAll(static one => one.InAHome)) SayThatNobodyComes(target);
        foreach (var one in Monsters.ToArray())
        {
            if (!target || target.Killed) return;
            if (!one || !one.CanFight || one.MonsterState == MonsterStateID.Attack || !await one.SetToIdleIfInterruptible(allowForceDropOfItem: true) || !target) continue;

            one.InitiatePlayerDirectedAttackOn(target).Forget();
            if (!all) return;
        }
    }
}
