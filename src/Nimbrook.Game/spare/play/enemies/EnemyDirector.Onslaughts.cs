/*
 * Moves the onslaught timer to 0; without a timer nothing happens.
 */
namespace Nimbrook;

public partial class EnemyDirector
{
    public void ForceNextOnslaught() => m_onslaughtTimer?.TimeTravelTo(0);
}
