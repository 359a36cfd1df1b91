/*
 * Describes a constructible at format 1: the target's name, the time left as a nested record, and
 * the speed-up cost.
 */
namespace Nimbrook;

public sealed partial class SaveData_Constructible : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_targetPrefabName).Record(ref m_timeLeft).Value(ref m_speedUpCost);
}
