/*
 * Stores the eggs as one list, with no Format call before it.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.EGG_BANK)]
public sealed partial class SaveData_EggBank : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.List(ref eggs);
}
