/*
 * Describes one buff in formats 20 and 21; the name of its source is there only since 21.
 */
namespace Nimbrook;

public sealed partial class SaveData_BuffImprove : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(21, first: 20)
        .Name(ref buffId).Value(ref buffValue).Name(ref buffType)
        .Record(ref startTime).Record(ref endTime).Value(ref numberOfTimes)
        .Since(21).Value(ref sourceName);
}
