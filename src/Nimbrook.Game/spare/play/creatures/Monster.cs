/*
 * Gives the action target as an enemy, or null for another target or none.
 */
namespace Nimbrook;

public partial class Monster
{
    public Enemy? EnemyTarget => m_actionTarget as Enemy;
}
