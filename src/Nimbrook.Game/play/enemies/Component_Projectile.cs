namespace Nimbrook;

/// <summary>A shot: held by its launcher at first, then on its way to its target. It goes when that is gone.</summary>
public sealed class Component_Projectile : Component
{
    const float SecondsToLive = 60, Acceleration = 100, Sideways = 0.2f, InFront = 0.2f;

    static readonly RangeF burst = new(-Sideways, Sideways);

    readonly Timer m_maxLifetime = new(SecondsToLive);
    DrawnObject m_owner = null!;
    ProjectileDefinition m_projectileDef = null!;
    Component_BurstToTarget? m_burstComponent;
    DrawnObject? m_target;
    Vector2 lastPlace;

    public void Init(ProjectileDefinition definition) => (m_owner, m_projectileDef) = (Node.Get<DrawnObject>()!, definition);

    /// <summary>It can be seen and heard from now on.</summary>
    public void Chambered()
    {
        if (m_projectileDef.SFX_Chamber != "") AudioPlayer.PlaySound(m_projectileDef.SFX_Chamber);
        if (m_projectileDef.SFX_InChamberLoop is { } loop) AudioManager.LoopAt(loop, Node);
    }

    public void ShootAt(DrawnObject target)
    {
        (m_target, lastPlace) = (target, m_owner.Position2D);
        m_burstComponent = Node.GetOrAdd<Component_BurstToTarget>();
        var body = target.m_projectileLauncher ? target.m_projectileLauncher.Node : target.Node;   // beings are hit where their hands are
        m_burstComponent.Init(body, m_owner.Position2D, burst, Acceleration, m_projectileDef.MoveSpeed);
        if (m_projectileDef.SFX_Shoot != "") AudioPlayer.PlaySound(m_projectileDef.SFX_Shoot);
    }

    protected override void OnFrame()
    {
        if (m_burstComponent == null || Game.IsSimulationPaused()) return;

        if (!m_target || m_target.Killed || m_maxLifetime.IsUpdateDone(Time.Delta)) Kill();
        else if (m_burstComponent.ReachedTarget()) HitTarget(m_target);
        else LookAhead();
    }

    /// <summary>Its picture flies to the right. To the left it is turned over, so that a face is never upside down.</summary>
    void LookAhead()
    {
        var way = m_owner.Position2D - lastPlace;
        lastPlace = m_owner.Position2D;
        if (way == default) return;

        float side = way.X < 0 ? -1 : 1;
        Node.Scale = new(side, 1, 1);
        Node.Turn = float.RadiansToDegrees(MathF.Atan2(way.Y * side, way.X * side));
    }

    void HitTarget(DrawnObject target)
    {
        Globals.CreateFromPrefabAt(PrefabDB.Find(m_projectileDef.HitParticleEffectPrefabName), new(m_owner.Position2D, target.Z - InFront));
        if (m_projectileDef.SFX_HitTarget != "") AudioPlayer.PlaySound(m_projectileDef.SFX_HitTarget);
        ObjectAnim.PlayObjectHitByProjectile(target);
        if (target is Being being) MonsterAnim.Play(being, "hurt");
        target.DoDamage(m_projectileDef.DamagePerHit);
        Kill();
    }

    void Kill() => m_owner.DestroyDrawnObject(DeathReasonID.ReachedTarget);
}
