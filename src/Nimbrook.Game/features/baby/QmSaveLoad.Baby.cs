namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string Activity_Clothes = "ChangeClothes", Activity_BabyTask_Task = "BabyTaskTask", Activity_BabyTask_Chapter = "BabyTaskChapter";

    static readonly SavedRecord
        clothes = Add(new(Activity_Clothes, ClothesChangeManager.GetSaveDataObject, GoesWithGame: false)),
        babyTasks = Add(new(Activity_BabyTask_Task, BabyTaskSystem.GetTaskSave, GoesWithGame: false)),
        babyChapters = Add(new(Activity_BabyTask_Chapter, BabyTaskSystem.GetChapterSave, GoesWithGame: false));
}
