/*
 * Stores the purchase counts as the only entry of this save.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.PURCHASE_HISTORY)]
public sealed partial class SaveData_PurchaseHistory : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Counts(ref counts);
}
