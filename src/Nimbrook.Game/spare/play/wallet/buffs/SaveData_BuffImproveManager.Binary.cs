/*
 * Describes the buff manager's record, whose format 21 is also its first: just the list of buffs.
 */
namespace Nimbrook;

public sealed partial class SaveData_BuffImproveManager : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(21, first: 21).List(ref m_buffList);
}
