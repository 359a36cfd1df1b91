/*
 * Describes the OBJECT_STATES record: three lists, each after a byte that is no longer kept, the
 * last of them only since format 2.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.OBJECT_STATES)]
public sealed partial class SaveData_ObjectDefState : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2)
        .Gone<byte>().List(ref m_discoveredItems)
        .Gone<byte>().List(ref m_justDiscoveredItems)
        .Since(2).Gone<byte>().List(ref m_everTappedForTapArrows);
}
