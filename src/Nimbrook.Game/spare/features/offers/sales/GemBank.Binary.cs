/*
 * Carries the bank's values through locals that can be passed by ref, and copies them back only
 * when reading.
 */
namespace Nimbrook;

public sealed partial class GemBank : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        var (isPaid, id, gems, time) = (IsPayUnLock, SaveId, SaveGemNumber, SaveTime.GetSaveDataObject());
        f.Value(ref isPaid).Value(ref id).Value(ref gems).Record(ref time);
        if (f.IsReading) (IsPayUnLock, SaveId, SaveGemNumber, SaveTime) = (isPaid, id, gems, new(time));
    }
}
