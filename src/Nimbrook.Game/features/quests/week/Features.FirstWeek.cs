using MyGame.Task;

namespace Nimbrook;

public static partial class Features
{
    const int FirstWeekPack = 731, LastWeekPack = 737;

    static Feature FirstWeek() => new()
    {
        Tables = [new("tasks of the first week", SevenDayTaskManager.Instance.Load)],
        ReadMarks = SevenDayTaskManager.Instance.ReloadFromSave,
        Records = [new("the first week", SevenDayTaskManager.Instance.ReloadFromSave)],
        PlaceReady = SevenDayTaskManager.Instance.Look,
        EverySecond = SevenDayTaskManager.Instance.TryStart,
        NewDay = SevenDayTaskManager.Instance.CountDay,
        Purchases = Enumerable.Range(FirstWeekPack, LastWeekPack - FirstWeekPack + 1)
            .ToDictionary(static id => id, static _ => new Action<int, List<GoodsData>>(static (id, _) => SevenDayTaskManager.Instance.Pack_PaySuccess(id))),
        Buttons =
        [
            new("BtnPos_SevenDayTask", HudRow.Offers)
            {
                Shelf = Shelf.Week,
                Order = 5,
                Icon = "icon_trophy",
                Tapped = UIPanel_SevenDayTask.Show,
                After = TutorStep.Tip_SevenDayTask,
                Shows = static place => place.IsAHomeArea && SevenDayTaskManager.Instance.IsOpen,
                News = static () => SevenDayTaskManager.Instance.Waiting,
                Take = SevenDayTaskManager.Instance.TakeAll,
                Ends = static () => SevenDayTaskManager.Instance.Task_GetEndTime,
            },
            Icon_BasePack.Of("BtnPos_SevenDayPack", 80, "dragon_cloud_0", static () => SevenDayTaskManager.Instance.OpenPanel_SevenDayPack(),
                static () => !SevenDayTaskManager.Instance.Pack_IsOver && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_SevenDayTask),
                ends: static () => SevenDayTaskManager.Pack_GetEndTime, seen: SevenDayTaskManager.Instance.Pack_TrackBtnShow),
        ],
        Lessons = { [TutorStep.Tip_SevenDayTask] = Lesson.When(static () => SevenDayTaskManager.Instance.IsOpen) },
        Gallery =
        [
            new("UIPanel_SevenDayTask", static () => { SevenDayTaskManager.Instance.BeginToday(); UIPanel_SevenDayTask.Show(); }),
            new("UIPanel_SevenDayPack", static () => { SevenDayTaskManager.Instance.BeginToday(); SevenDayTaskManager.Instance.OpenPanel_SevenDayPack(); }),
        ],
        Tools = [new("begin the first week", SevenDayTaskManager.Instance.BeginToday)],
    };
}
