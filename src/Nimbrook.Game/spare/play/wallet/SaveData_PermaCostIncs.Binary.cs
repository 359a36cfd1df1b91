/*
 * Describes the permanent cost increments at format 1, as one set of counts.
 */
namespace Nimbrook;

public sealed partial class SaveData_PermaCostIncs : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Counts(ref PermaIncrements);
}
