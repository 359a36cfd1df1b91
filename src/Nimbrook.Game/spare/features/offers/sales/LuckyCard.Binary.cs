/*
 * Stores the unlucky times as the only value.
 */
namespace Nimbrook;

public sealed partial class LuckyCard : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Value(ref unLuckyTimes);
}
