/*
 * Lays out a monster home: sleepers, then relaxers, then a sleep appointment that may be missing.
 */
namespace Nimbrook;

public sealed partial class SaveData_MonsterHome : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).List(ref m_sleeperGuids).List(ref m_relaxerGuids).RecordIfThere(ref m_sleepTimeAppointment);
}
