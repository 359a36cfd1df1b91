namespace Nimbrook;

/// <summary>The nursery book: chapters of twelve tasks, which make the baby's home cosier and uncover a picture.</summary>
public sealed partial class BabyTaskSystem
{
    public const int StarsForHome = 30, StarsForClothes = 45;
    const string FirstTask = "1_1";

    public static readonly BabyTaskSystem Instance = new();
    public static readonly Dictionary<string, BabyTask_TaskData> taskDataDict = [];
    public static readonly Dictionary<int, BabyTask_ChapterData> chapterDataDict = [];

    public int CurrentChapterID { get; private set; } = -1;

    /// <summary>How many tasks could be done now.</summary>
    public static int Waiting => taskDataDict.Values.Count(static task => task.IsCanReceive);

    public void InitSystem()
    {
        var (tasks, chapters) = (QmSaveLoad.Load<SaveData_BabyTask_TaskData>(QmSaveLoad.Activity_BabyTask_Task), QmSaveLoad.Load<SaveData_BabyTask_ChapterData>(QmSaveLoad.Activity_BabyTask_Chapter));
        LoadSheets();
        foreach (var saved in tasks?.taskDataList ?? [])
            if (taskDataDict.TryGetValue(saved.taskID ?? "", out var task)) (task.IsUnlock, task.IsCollected, task.IsPlayOver) = (saved.isUnlock, saved.IsCollected, saved.IsPlayOver);
        foreach (var saved in chapters?.chapterDataList ?? [])
            if (chapterDataDict.TryGetValue(saved.ChapterID, out var chapter))
                (chapter.IsUnlock, chapter.PictureUnlockArray, chapter.isCollectArray) = (saved.isUnlock, Twelve(saved.pictureUnlockArray), Twelve(saved.isCollectArray));
        foreach (var task in taskDataDict.Values)
            if (task.taskID == FirstTask || task.parentList.Exists(static parent => parent is { IsUnlock: true, IsCollected: true })) Unlock(task);
        RefreshCurrentChapterID();
    }

    static void LoadSheets()
    {
        chapterDataDict.Clear();
        taskDataDict.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("BabyTask_Chapter").Whole().Rows)
            if (BabyTask_ChapterData.Of(row) is var chapter) chapterDataDict.Add(chapter.ChapterID, chapter);
        foreach (var row in new ExcelTextDatabase().InitByResources("BabyTask_Task").Whole().Rows)
            if (BabyTask_TaskData.Of(row) is var task) taskDataDict.Add(task.taskID, task);
        foreach (var task in taskDataDict.Values)
            foreach (string next in task.unlockTaskIDList) taskDataDict[next].parentList.Add(task);
    }

    static int[] Twelve(List<int> saved) => [.. saved.Concat(new int[BabyTask_ChapterData.Pieces]).Take(BabyTask_ChapterData.Pieces)];

    static void Unlock(BabyTask_TaskData task) => task.IsUnlock = chapterDataDict[task.ChapterID].IsUnlock = true;

    static IEnumerable<BabyTask_TaskData> TasksOf(int chapter) => taskDataDict.Values.Where(task => task.ChapterID == chapter);

    /// <summary>The first open one in which there is something left, else the last open one.</summary>
    public void RefreshCurrentChapterID()
    {
        var open = chapterDataDict.Values.Where(static chapter => chapter.IsUnlock).Select(static chapter => chapter.ChapterID).Order().ToList();
        if (open.Count > 0) CurrentChapterID = open.Find(static id => TasksOf(id).Any(static task => !task.IsCollected)) is > 0 and var id ? id : open[^1];
    }

    public List<BabyTask_TaskData> GetCurrentShowTaskData()
    {
        RefreshCurrentChapterID();
        return [.. TasksOf(CurrentChapterID).Where(static task => task is { IsUnlock: true, IsCollected: false })];
    }

    public static BabyTask_ChapterData? GetChapterData(int chapterID) => chapterDataDict.GetValueOrDefault(chapterID);

    /// <summary>The player has done it: from here on it is stored. Then the nursery shows what has changed; where it can't, the book opens again.</summary>
    public void FinishTaskData(string taskID)
    {
        if (!taskDataDict.TryGetValue(taskID, out var task) || !task.IsCanReceive || task.IsPlayOver) return;

        task.IsPlayOver = true;
        SaveBabyTask();
        NurseryCall.Answered();
        UIPanel_BabyHome.ShowChange(task);
    }

    /// <summary>Uncovers a piece of the picture for a task that is done, and opens what follows it.</summary>
    /// <returns>The piece; -1 when there was nothing to do.</returns>
    public int Collect(BabyTask_TaskData task)
    {
        int piece = GetRandomUnlockPictureIndex(task.ChapterID);
        if (piece < 0 || !task.IsPlayOver || task.IsCollected) return -1;

        task.IsCollected = true;
        chapterDataDict[task.ChapterID].PictureUnlockArray[piece] = 1;
        foreach (string next in task.unlockTaskIDList) Unlock(taskDataDict[next]);
        SaveBabyTask();
        return piece;
    }

    public static int GetRandomUnlockPictureIndex(int chapterID)
    {
        int[] covered = [.. (GetChapterData(chapterID)?.PictureUnlockArray ?? []).Index().Where(static piece => piece.Item == 0).Select(static piece => piece.Index)];
        return covered.Length == 0 ? -1 : covered[Globals.RandomInt(0, covered.Length - 1)];
    }

    public static void TakeGifts(BabyTask_ChapterData chapter) => OfferClaim.Run(() => { foreach (int need in chapter.rewardDict.Keys) TryTakeGift(chapter, need); });

    /// <summary>The mark and what is given for it are one step.</summary>
    public static bool TryTakeGift(BabyTask_ChapterData chapter, int need) => chapter.CanCollect(need) && OfferClaim.Run(() =>
    {
        chapter.isCollectArray[need - 1] = 1;
        foreach (var (type, amount) in chapter.rewardDict[need])
            if (type == BabyTask_ChapterData.RewardType.Premium) Rewards.Give([new("gems", amount)], RewardFromType.Default);
            else Currencies.CreditOrPutBack(type == BabyTask_ChapterData.RewardType.Coin ? CurrencyID.Emblems : CurrencyID.Stone, amount, Globals.GetScreenCenter_WorldSpace());
    });

    public static void SaveBabyTask() => QmSaveLoad.Save(
        new Dictionary<string, object> { [QmSaveLoad.Activity_BabyTask_Task] = GetTaskSave()!, [QmSaveLoad.Activity_BabyTask_Chapter] = GetChapterSave()! },
        forceUpload: false, fullCondition: true);

    internal static SaveData_BabyTask_TaskData? GetTaskSave() => taskDataDict.Count == 0 ? null
        : new()
        {
            taskDataList = [.. taskDataDict.Values.Select(static task => new SaveData_BabyTask_TaskInfo
            {
                taskID = task.taskID,
                isUnlock = task.IsUnlock,
                IsCollected = task.IsCollected,
                IsPlayOver = task.IsPlayOver,
            })],
        };

    internal static SaveData_BabyTask_ChapterData? GetChapterSave() => chapterDataDict.Count == 0 ? null
        : new()
        {
            chapterDataList = [.. chapterDataDict.Values.Select(static chapter => new SaveData_BabyTask_ChapterInfo
            {
                ChapterID = chapter.ChapterID,
                isUnlock = chapter.IsUnlock,
                pictureUnlockArray = [.. chapter.PictureUnlockArray],
                isCollectArray = [.. chapter.isCollectArray],
            })],
        };

    /// <summary>For developers: as for somebody who has all the stars.</summary>
    internal void DoNext()
    {
        if (GetCurrentShowTaskData() is not [var task, ..]) return;

        task.IsPlayOver = true;
        Collect(task);
    }
}
