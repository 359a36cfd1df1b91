namespace Nimbrook;

public partial class SyncData_Level
{
    /// <summary>Whether this is the save of a level, and one with objects if it must not be empty.</summary>
    public static bool HasData(QmSyncObject levelObj, bool allowEmpty) =>
        levelObj.Has(Keys.DrawnObjects) && (allowEmpty || !levelObj.Node(Keys.DrawnObjects).IsEmpty());
}
