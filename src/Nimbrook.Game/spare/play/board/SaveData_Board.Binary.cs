/*
 * Lays out the board's record: first the list of cells, then the fog map.
 */
namespace Nimbrook;

public sealed partial class SaveData_Board : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).List(ref m_cellsData).Record(ref m_fogMapData);
}
