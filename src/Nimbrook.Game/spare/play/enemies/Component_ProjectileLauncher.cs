/*
 * Drops a target first, so that CheckForNoTargets already sees the list without it.
 */
namespace Nimbrook;

public partial class Component_ProjectileLauncher
{
    public void StopShootingAt(DrawnObject target)
    {
        m_targets.Remove(target);
        CheckForNoTargets();
    }
}
