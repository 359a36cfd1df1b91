/*
 * Lists the old record's fields in order: format 2, then m_timestamp.
 */
namespace Nimbrook;

public sealed partial class SaveData_TimeStamp : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2).Value(ref m_timestamp);
}
