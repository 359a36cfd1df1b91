namespace Nimbrook;

/// <summary>How far the tasks of the nursery book are.</summary>
public sealed partial class SaveData_BabyTask_TaskData : SaveRecord<SyncData_BabyTask_TaskData>
{
    public List<SaveData_BabyTask_TaskInfo> taskDataList = [];

    public override void Put(SyncWriter to) => to.SetList(SyncData_BabyTask_TaskData.Keys.taskDataList, taskDataList);
    public override void Import(QmSyncObject data) => taskDataList = data.GetRecords<SyncData_BabyTask_TaskData.Keys, SaveData_BabyTask_TaskInfo>(SyncData_BabyTask_TaskData.Keys.taskDataList);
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

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_BabyTask_TaskInfo.Keys.taskID, taskID);
        to.Set(SyncData_BabyTask_TaskInfo.Keys.isUnlock, isUnlock);
        to.Set(SyncData_BabyTask_TaskInfo.Keys.IsCollected, IsCollected);
        to.Set(SyncData_BabyTask_TaskInfo.Keys.IsPlayOver, IsPlayOver);
    }

    public override void Import(QmSyncObject data)
    {
        taskID = data.GetString(SyncData_BabyTask_TaskInfo.Keys.taskID);
        isUnlock = data.GetBool(SyncData_BabyTask_TaskInfo.Keys.isUnlock);
        IsCollected = data.GetBool(SyncData_BabyTask_TaskInfo.Keys.IsCollected);
        IsPlayOver = data.GetBool(SyncData_BabyTask_TaskInfo.Keys.IsPlayOver);
    }
}

public sealed class SyncData_BabyTask_TaskInfo : KeyedSyncObject<SyncData_BabyTask_TaskInfo.Keys>
{
    public enum Keys { taskID, isUnlock, IsCollected, IsPlayOver }
}

/// <summary>How far the chapters of the nursery book are.</summary>
public sealed partial class SaveData_BabyTask_ChapterData : SaveRecord<SyncData_BabyTask_ChapterData>
{
    public List<SaveData_BabyTask_ChapterInfo> chapterDataList = [];

    public override void Put(SyncWriter to) => to.SetList(SyncData_BabyTask_ChapterData.Keys.chapterDataList, chapterDataList);
    public override void Import(QmSyncObject data) => chapterDataList = data.GetRecords<SyncData_BabyTask_ChapterData.Keys, SaveData_BabyTask_ChapterInfo>(SyncData_BabyTask_ChapterData.Keys.chapterDataList);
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

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_BabyTask_ChapterInfo.Keys.ChapterID, ChapterID);
        to.Set(SyncData_BabyTask_ChapterInfo.Keys.isUnlock, isUnlock);
        to.SetList(SyncData_BabyTask_ChapterInfo.Keys.pictureUnlockArray, pictureUnlockArray);
        to.SetList(SyncData_BabyTask_ChapterInfo.Keys.isCollectArray, isCollectArray);
    }

    public override void Import(QmSyncObject data)
    {
        ChapterID = data.GetInt(SyncData_BabyTask_ChapterInfo.Keys.ChapterID);
        isUnlock = data.GetBool(SyncData_BabyTask_ChapterInfo.Keys.isUnlock);
        pictureUnlockArray = data.GetInts(SyncData_BabyTask_ChapterInfo.Keys.pictureUnlockArray);
        isCollectArray = data.GetInts(SyncData_BabyTask_ChapterInfo.Keys.isCollectArray);
    }
}

public sealed class SyncData_BabyTask_ChapterInfo : KeyedSyncObject<SyncData_BabyTask_ChapterInfo.Keys>
{
    public enum Keys { ChapterID, isUnlock, pictureUnlockArray, isCollectArray }
}
