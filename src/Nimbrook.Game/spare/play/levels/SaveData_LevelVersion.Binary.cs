namespace Nimbrook;

public sealed partial class SaveData_LevelVersion : IOldRecord
{
    // With these two the older form of a level begins.
    void IOldRecord.Fields(OldFields f) => f.Format(5, first: 5).Value(ref version);
}
