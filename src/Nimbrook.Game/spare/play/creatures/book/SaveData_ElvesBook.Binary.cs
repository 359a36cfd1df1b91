/*
 * Lays out the book's record: breeds seen first, then breeds discovered.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.DRAGON_BOOK)]
public sealed partial class SaveData_ElvesBook : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).List(ref seenBreeds).List(ref discoveredBreeds);
}
