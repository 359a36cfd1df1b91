namespace Nimbrook;

public enum EnemyStateID { Idle, Spawning, DropItem, Wander, KillTile, StealSomething, BreakSomething }

/// <summary>A hushling: turns living land grey and shoots at things.</summary>
public sealed partial class Enemy : Being
{
    const float SmallestSize = 0.8f, LargestSize = 1.2f, ChanceOfShout = 0.2f;

    public static readonly List<Enemy> Enemies = [];

    public Node? m_EyesEvil;                            // shown while it means harm
    public EnemyStateID EnemyState;
    public Timer m_spawnTimer = new(4, 10);             // after it came out of a cave

    public EnemyDefinition? EnemyDef => Definition as EnemyDefinition;

    protected override void OnCreated()
    {
        base.OnCreated();
        float size = Globals.Random(SmallestSize, LargestSize);
        Node.Scale *= new Vector3(size, size, 1);
        m_restingScale = m_originalScale = Node.Scale;
    }

    protected override void Joined()
    {
        base.Joined();
        if (EnemyDef is { } kind) m_idleTimer = new(kind.IdleTimeRange);
        Enemies.Add(this);
    }

    /// <summary>Right after a cave has made it.</summary>
    public void SpawnInit()
    {
        EnemyState = EnemyStateID.Spawning;
        m_spawnTimer.Reset();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!this || EnemyDef == null || CurrentLevel == null || Game.IsSimulationPaused()) return;

        if (Idle) EnemyUpdate();
        MonsterAnim.Follow(this, MonsterAnim.PoseOf(this));
    }

    void EnemyUpdate()
    {
        switch (EnemyState)
        {
            case EnemyStateID.Idle:
                if (m_idleTimer.IsUpdateDone(Time.Delta)) ChooseAnAction();
                break;
            case EnemyStateID.Spawning:
                if (!m_spawnTimer.IsUpdateDone(Time.Delta)) break;

                if (Globals.Chance(ChanceOfShout)) Shouts.Shout(ShoutCategoryID.EnemyAppear, ShoutPrefabID.FloatingTextPro_ShoutRed, this);
                ChooseAnAction();
                break;
            case EnemyStateID.DropItem: BeingUpdate_DropItem(); break;
            case EnemyStateID.Wander: BeingUpdate_Wander(); break;
            case EnemyStateID.KillTile: EnemyUpdate_KillTile(); break;
            case EnemyStateID.BreakSomething: EnemyUpdate_BreakSomething(); break;
        }
    }

    public override void SetToIdle()
    {
        base.SetToIdle();
        EnemyState = EnemyStateID.Idle;
        ShowEvilEyes(false);
    }

    public override void SetToWander()
    {
        base.SetToWander();
        EnemyState = EnemyStateID.Wander;
    }

    public override bool CarryAndDrop(DrawnObject carryObject)
    {
        if (!base.CarryAndDrop(carryObject)) return false;

        EnemyState = EnemyStateID.DropItem;
        return true;
    }

    void ShowEvilEyes(bool shown)
    {
        if (m_EyesEvil) m_EyesEvil.IsOn = shown;
    }

    public override void Tapped()
    {
        base.Tapped();
        if (BeingIsAttackable) Monster.TrySendAttackerToTarget(this).Forget();
    }

    public override void DoubleTapped()
    {
        if (BeingIsAttackable) Monster.TrySendAllAttackersToTarget(this).Forget();
    }

    protected override void DieFromNoHP()
    {
        GoalManager.Instance.SkorvinKilled();
        base.DieFromNoHP();
        MonsterAnim.Play(this, "leave");
    }

    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        StopEvilAction();
        m_projectileLauncher.Alive()?.StopShooting();
        Enemies.Remove(this);
        base.Leaving(reason, tellOthers);
    }

    /// <summary>The weakest that can be hurt.</summary>
    public static Enemy? GetEnemyWithLeastLife()
    {
        Enemy? weakest = null;
        foreach (var enemy in Enemies)
            if (!enemy.Killed && enemy.IsInAKillableState && (weakest == null || enemy.HP < weakest.HP)) weakest = enemy;
        return weakest;
    }

    public static int GetNumLivingEnemies() => Enemies.Count;
    public static void Enemy_SceneChangeCleanup() => Enemies.Clear();
}
