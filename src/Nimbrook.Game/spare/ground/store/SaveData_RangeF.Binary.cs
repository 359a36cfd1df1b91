/*
 * Lists the old record's fields in order: format 1, m_min, m_max.
 */
namespace Nimbrook;

public sealed partial class SaveData_RangeF : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_min).Value(ref m_max);
}
