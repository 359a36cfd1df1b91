/*
 * Describes the BRING_HOME record at format 1, whose one field is the list of drawn objects.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.BRING_HOME)]
public sealed partial class SaveData_BringHome : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).List(ref m_drawnObjectsData);
}
