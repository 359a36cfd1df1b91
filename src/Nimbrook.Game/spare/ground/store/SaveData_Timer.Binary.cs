/*
 * Lists the old record's fields: format 1, two times, an optional range.
 */
namespace Nimbrook;

public sealed partial class SaveData_Timer : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_timeLeft).Value(ref m_originalTime).RecordIfThere(ref m_timeRange);
}
