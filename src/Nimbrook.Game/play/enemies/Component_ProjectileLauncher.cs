namespace Nimbrook;

public enum ProjectileLauncherStateID { Off, Reloading, RoundChambered }

/// <summary>Shoots at targets, one shot or volley after the other. Stands where the shots come out; whoever has none never fights.</summary>
public sealed partial class Component_ProjectileLauncher : Component
{
    const float InFront = -0.1f;

    readonly List<DrawnObject> m_targets = [];
    readonly Timer m_shotTimer = new(), m_multiBulletTimer = new(), m_reloadTimer = new();
    ProjectileDefinition m_projectileDef = null!;
    DrawnObject m_owner = null!;
    DrawnObject? m_chamberedShot;
    ProjectileLauncherStateID m_state;
    int m_rapidFireBulletsLeft;
    bool m_inMiddleOfMultiShot;

    public bool HasTargets => m_targets.Count > 0;

    /// <summary>Called for those whose kind has a shot.</summary>
    public void Init(DrawnObject drawnObject) => (m_owner, m_projectileDef) = (drawnObject, drawnObject.Definition!.BasicAttackProjectile!);

    public void StartShootingAt(DrawnObject target)
    {
        if (!m_targets.Contains(target)) m_targets.Add(target);
    }

    public void StopShooting()
    {
        m_targets.Clear();
        CheckForNoTargets();
    }

    void CheckForNoTargets()
    {
        if (HasTargets) return;

        m_state = ProjectileLauncherStateID.Off;
        if (m_chamberedShot) m_chamberedShot.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        m_chamberedShot = null;
    }

    protected override void OnFrame()
    {
        if (m_projectileDef == null || Game.IsSimulationPaused()) return;

        switch (m_state)
        {
            case ProjectileLauncherStateID.Off:
                if (HasTargets) BeginVolley();
                break;
            case ProjectileLauncherStateID.Reloading:
                if (m_reloadTimer.IsUpdateDone(Time.Delta)) BeginVolley();
                break;
            case ProjectileLauncherStateID.RoundChambered: Update_RoundChambered(); break;
        }
    }

    void BeginVolley()
    {
        m_inMiddleOfMultiShot = false;
        m_rapidFireBulletsLeft = m_projectileDef.BulletsPerShot;
        m_shotTimer.Set(m_projectileDef.SecondsToFireRange);
        TryChamberARound();
    }

    void TryChamberARound()
    {
        if (DrawnObject.Make(m_projectileDef.PrefabName) is not { } shot) { StopShooting(); return; }
        if (shot.Node.Get<Component_Projectile>() is not { } projectile)
        {
            Log.Error($"template {m_projectileDef.PrefabName} is no projectile");
            shot.DestroyDrawnObject_Immediate();
            StopShooting();
            return;
        }

        (m_chamberedShot, m_state) = (shot, ProjectileLauncherStateID.RoundChambered);
        projectile.Init(m_projectileDef);
        HoldShot();
        projectile.Chambered();
    }

    void HoldShot()
    {
        var place = Node.WorldPosition;
        m_chamberedShot!.SetRootPosition(place.X, place.Y, m_owner.Z + InFront);
    }

    void Update_RoundChambered()
    {
        if (!m_chamberedShot) { TryChamberARound(); return; }

        HoldShot();
        if (!(m_inMiddleOfMultiShot ? m_multiBulletTimer : m_shotTimer).IsUpdateDone(Time.Delta) || !FireChamberedShot()) return;

        if (--m_rapidFireBulletsLeft > 0)
        {
            m_inMiddleOfMultiShot = true;
            m_multiBulletTimer.Set(m_projectileDef.MultishotDelay);
            TryChamberARound();
        }
        else
        {
            m_state = ProjectileLauncherStateID.Reloading;
            m_reloadTimer.Set(m_projectileDef.SecondsToReload);
        }
    }

    /// <summary>At any of the targets. False when that one is gone: the shot is kept for the next.</summary>
    bool FireChamberedShot()
    {
        var target = Globals.RandomElement(m_targets);
        if (!VerifyTarget(target)) return false;

        m_chamberedShot!.Node.Get<Component_Projectile>()!.ShootAt(target!);
        m_chamberedShot = null;
        ObjectAnim.PlayBeingFiredProjectile(m_owner, target!);
        if (m_owner is Being being) MonsterAnim.Play(being, "throw");
        return true;
    }

    bool VerifyTarget(DrawnObject? target)
    {
        if (target && !target.Killed) return true;

        m_targets.RemoveAll(static one => !one || one.Killed);
        CheckForNoTargets();
        return false;
    }
}
