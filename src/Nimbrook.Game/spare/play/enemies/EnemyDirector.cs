/*
 * Counts as set up once there is a scenario, and can move a present onslaught timer to 0.
 */
namespace Nimbrook;

public partial class EnemyDirector
{
    public bool SetupComplete => Scenario != null;

    public void ForceNextOnslaught() => m_onslaughtTimer?.TimeTravelTo(0);
}
