namespace Nimbrook;

/// <summary>How far the tasks of the nursery book are.</summary>
public sealed partial class SaveData_BabyTask_TaskData : SaveRecord<SyncData_BabyTask_TaskData>
{
    public List<SaveData_BabyTask_TaskInfo> taskDataList = [];

    protected override void Fields(RecordFields f) => f.List(SyncData_BabyTask_TaskData.Keys.taskDataList, ref taskDataList);
}

public sealed class SyncData_BabyTask_TaskData : KeyedSyncObject<SyncData_BabyTask_TaskData.Keys>
{
    public enum Keys { taskDataList }
}

/// <summary>One task in a save.</summary>
public sealed partial class SaveData_BabyTask_TaskInfo : SaveRecord<SyncData_BabyTask_TaskInfo>
{
    public string? taskID;
    public bool isUnlock, IsCollected, IsPlayOver;

    protected override void Fields(RecordFields f) => f
        .Value(SyncData_BabyTask_TaskInfo.Keys.taskID, ref taskID).Value(SyncData_BabyTask_TaskInfo.Keys.isUnlock, ref isUnlock)
        .Value(SyncData_BabyTask_TaskInfo.Keys.IsCollected, ref IsCollected).Value(SyncData_BabyTask_TaskInfo.Keys.IsPlayOver, ref IsPlayOver);
}

public sealed class SyncData_BabyTask_TaskInfo : KeyedSyncObject<SyncData_BabyTask_TaskInfo.Keys>
{
    public enum Keys { taskID, isUnlock, IsCollected, IsPlayOver }
}

/// <summary>How far the chapters of the nursery book are.</summary>
public sealed partial class SaveData_BabyTask_ChapterData : SaveRecord<SyncData_BabyTask_ChapterData>
{
    public List<SaveData_BabyTask_ChapterInfo> chapterDataList = [];

    protected override void Fields(RecordFields f) => f.List(SyncData_BabyTask_ChapterData.Keys.chapterDataList, ref chapterDataList);
}

public sealed class SyncData_BabyTask_ChapterData : KeyedSyncObject<SyncData_BabyTask_ChapterData.Keys>
{
    public enum Keys { chapterDataList }
}

/// <summary>One chapter in a save.</summary>
public sealed partial class SaveData_BabyTask_ChapterInfo : SaveRecord<SyncData_BabyTask_ChapterInfo>
{
    public int ChapterID;
    public bool isUnlock;
    public List<int> pictureUnlockArray = [], isCollectArray = [];

    protected override void Fields(RecordFields f) => f
        .Value(SyncData_BabyTask_ChapterInfo.Keys.ChapterID, ref ChapterID).Value(SyncData_BabyTask_ChapterInfo.Keys.isUnlock, ref isUnlock)
        .List(SyncData_BabyTask_ChapterInfo.Keys.pictureUnlockArray, ref pictureUnlockArray).List(SyncData_BabyTask_ChapterInfo.Keys.isCollectArray, ref isCollectArray);
}

public sealed class SyncData_BabyTask_ChapterInfo : KeyedSyncObject<SyncData_BabyTask_ChapterInfo.Keys>
{
    public enum Keys { ChapterID, isUnlock, pictureUnlockArray, isCollectArray }
}
