/*
 * Describes a leaf constructible, whose format 56 is also its first: activation, server start time
 * and video count.
 */
namespace Nimbrook;

public sealed partial class SaveData_LeafConstructible : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(56, first: 56)
        .Value(ref needActivate).Value(ref startConstructServerTime).Value(ref watchVideoTimes);
}
