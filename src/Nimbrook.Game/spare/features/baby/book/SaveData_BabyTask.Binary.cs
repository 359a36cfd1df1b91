/*
 * Describes the baby task saves for the old binary format, one Fields method per record. The calls
 * run from left to right and set the order of the values, so a changed order would misread
 * existing saves.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.Activity_BabyTask_Task)]
public sealed partial class SaveData_BabyTask_TaskData : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(55, first: 55).List(ref taskDataList);
}

public sealed partial class SaveData_BabyTask_TaskInfo : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(44, first: 0)
        .Value(ref taskID).Value(ref isUnlock)
        .Value(ref IsCollected).Value(ref IsPlayOver);
}

[OldFile(QmSaveLoad.Activity_BabyTask_Chapter)]
public sealed partial class SaveData_BabyTask_ChapterData : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(55, first: 0).List(ref chapterDataList);
}

public sealed partial class SaveData_BabyTask_ChapterInfo : IOldRecord
{
    /// <summary>
    /// Both lists follow the plain values, pictures first; the reader depends on that order.
    /// </summary>
    void IOldRecord.Fields(OldFields f) => f.Format(22, first: 22)
        .Value(ref ChapterID).Value(ref isUnlock)
        .List(ref pictureUnlockArray).List(ref isCollectArray);
}
