/*
 * Lays out a goal's progress; whether it was viewed and received came with format 2, so format 1
 * ends at m_completed.
 */
namespace Nimbrook;

public sealed partial class SaveData_Goal : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2)
        .Value(ref m_localID).Value(ref m_timesDoneSoFar).Value(ref m_completed)
        .Since(2).Value(ref m_everViewed).Value(ref m_received);
}
