/*
 * Lays out the tutorial's record, which is just the list of tips shown before.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.TUTORIAL)]
public sealed partial class SaveData_Tutorial : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).List(ref m_tipsShownBefore);
}
