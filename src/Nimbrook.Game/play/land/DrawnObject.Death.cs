using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// Things on dead land sleep until the land comes back to life.
public partial class DrawnObject
{
    /// <summary>From now on it can be used, and counts.</summary>
    public static event Action<DrawnObject>? OnBecomeAlive;

    public Component_FilledWithDeath? DeathComponent;

    public bool Dead => DeathComponent;
    public bool OnAnyDeadCell => m_metaCell is { Dead: true };

    /// <summary>Makes it as dead as the land below it.</summary>
    public void TryAddDeathComponents()
    {
        if (Dead || !m_root || Definition is not { ImmuneToDeathComponent: false } kind) return;

        int level = RequiresCellPlacement ? m_metaCell?.GetAverageDeathLevel() ?? 0 : Board.Instance.GetCell(X, Y) is { Dead: true } below ? below.DeathComponent!.DeadLevel : 0;
        if (level == 0) return;

        DeathComponent = Node.Add<Component_FilledWithDeath>();
        DeathComponent.InitDeadLevel(level, m_root, giveRevivalScore: false);
        BrevinTween.DisableBaseAnims(this);             // who sleeps doesn't sway
        if (kind.DragonBreakable) LivingDragonBreakables.Remove(this);
    }

    /// <summary>Large things wait for the last of their cells.</summary>
    public void TryRemoveDeathComponents()
    {
        if (!Dead || OnAnyDeadCell) return;

        var death = DeathComponent!;
        DeathComponent = null;
        death.ReturnToLife();
        BrevinTween.EnableBaseAnims(this);
        WakeUp();
        TryAddBigTapArrow();
        if (listedAs is { DragonBreakable: true }) LivingDragonBreakables.Add(this);
        Features.Run(static feature => feature.Awake, this);
        GameActionHandler.RegisterAction(GameActionTypeID.Have, this);
        OnBecomeAlive?.Invoke(this);
    }

    public void NeighborCellJustRevived(Cell neighborNowLiving) => CustomCalls.OnNeighbourHealed(this);
}
