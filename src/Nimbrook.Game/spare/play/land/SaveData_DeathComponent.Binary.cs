/*
 * Lays out the state of dead land: level, target and maximum HP, then revival points and their
 * multiplier.
 */
namespace Nimbrook;

public sealed partial class SaveData_DeathComponent : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1)
        .Value(ref m_deadLevel).Value(ref m_HP_Target).Value(ref m_maxHP)
        .Value(ref m_revivalPoints).Value(ref m_revivalPointsMultiplier);
}
