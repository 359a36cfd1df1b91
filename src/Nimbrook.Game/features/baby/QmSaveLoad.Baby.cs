namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string Activity_Clothes = "ChangeClothes", Activity_BabyTask_Task = "BabyTaskTask", Activity_BabyTask_Chapter = "BabyTaskChapter";

    static readonly SavedRecord
        clothes = Add(new(Activity_Clothes, ClothesChangeManager.GetSaveDataObject, GoesWithGame: false) { OlderForm = typeof(SaveData_ClothesData) }),
        babyTasks = Add(new(Activity_BabyTask_Task, BabyTaskSystem.GetTaskSave, GoesWithGame: false) { OlderForm = typeof(SaveData_BabyTask_TaskData) }),
        babyChapters = Add(new(Activity_BabyTask_Chapter, BabyTaskSystem.GetChapterSave, GoesWithGame: false) { OlderForm = typeof(SaveData_BabyTask_ChapterData) });
}
