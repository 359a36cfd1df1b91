/*
 * Lays out a monster's record; the name came with format 2, so format 1 ends with the limitless
 * energy seconds. The carried object may be missing.
 */
namespace Nimbrook;

public sealed partial class SaveData_Monster : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2)
        .Value(ref m_homeLevelID).Value(ref m_currentLevelID).RecordIfThere(ref m_carryObject).Value(ref m_workCapacityLeft).Value(ref m_limitlessEnergyLeftSecs)
        .Since(2).Value(ref m_name);
}
