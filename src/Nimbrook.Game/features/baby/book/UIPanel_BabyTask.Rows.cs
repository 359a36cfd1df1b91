namespace Nimbrook;

// The right page.
public sealed partial class UIPanel_BabyTask
{
    const float SecondsOfCheck = 0.45f, SecondsToLeave = 0.3f, SecondsToCome = 0.35f;
    const float Aside = 800;

    public Node rows = null!, comingSoon = null!;
    public UI_BabyTask_Task taskCell = null!;
    public UI_BabyTask_Chapter chapterCell = null!;
    public UI_BabyTask_Film film = null!;

    readonly List<UI_BabyTask_Task> taskUIList = [];

    void ShowRows()
    {
        var known = taskUIList.ConvertAll(static row => row.Task);
        taskUIList.Clear();
        foreach (var row in rows.Children.ToArray())
            if (row != film.Node && row != comingSoon) row.Destroy();

        var tasks = currentTabType == TabType.Task ? Book.GetCurrentShowTaskData() : [];
        foreach (var task in tasks)
        {
            taskUIList.Add(taskCell.Node.Copy(rows).Get<UI_BabyTask_Task>()!);
            taskUIList[^1].SetTaskInfo(task, this);
            if (known.Count > 0 && !known.Contains(task)) Come(taskUIList[^1].Node);
        }
        if (currentTabType == TabType.Chapter)
            foreach (var chapter in BabyTaskSystem.chapterDataDict.Values.Where(static chapter => chapter.IsFinishedPicture)) chapterCell.Node.Copy(rows).Get<UI_BabyTask_Chapter>()!.SetChapterInfo(chapter, this);
        comingSoon.IsOn = currentTabType == TabType.Task && tasks.Count == 0;
        film.Node.IsOn = currentTabType == TabType.Task && AdManager.EnableWatchAD;
        film.Node.Attach(null);
        film.Node.Attach(rows);                         // the last one
    }

    static void Come(Node row)
    {
        row.Scale = new(0.5f, 0.5f, 1);
        Tween.Scale(row, Vector3.One, SecondsToCome).With(Ease.OutBack);
    }

    IEnumerator<Wait> HideBabyTaskItem(BabyTask_TaskData done)
    {
        if (taskUIList.Find(row => row.Task == done) is not { } row) yield break;

        AudioPlayer.PlaySound("SFX_QuestComplete");
        row.ShowCheck(SecondsOfCheck);
        yield return Wait.Seconds(SecondsOfCheck);

        Tween.MoveBy(row.Node, new(-Aside, 0, 0), SecondsToLeave);
        Tween.Fade(row.Node.Get<Widget>()!, 0.01f, SecondsToLeave);
        yield return Wait.Seconds(SecondsToLeave);
    }

    /// <summary>The book closes, and the nursery shows it.</summary>
    internal void Complete(BabyTask_TaskData task)
    {
        if (!task.IsCanReceive)
        {
            Toast.ShowTip(LanguageManager.GetText("BabyTask/NeedStar").With(task.starCondition), InfoTextColorID.Red, Toast.TextTypeID.Text);
            return;
        }
        if (task.IsPlayOver) return;

        UIManager.Instance.CloseUIPanel(this);
        Book.FinishTaskData(task.taskID);
    }

    internal void ShowGifts() => SetRewardInfo(Current);
    internal void Look(BabyTask_ChapterData chapter) => ShowPictureContainer(chapter, null);
}
