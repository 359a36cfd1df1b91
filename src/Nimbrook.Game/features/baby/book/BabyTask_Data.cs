using System.Globalization;

namespace Nimbrook;

/// <summary>A chapter of the nursery book: a picture under twelve covers, and gifts for uncovering it.</summary>
public sealed class BabyTask_ChapterData
{
    public const int Pieces = 12;

    public enum RewardType { Premium, Coin, Stone }

    public int ChapterID;
    public Dictionary<int, List<(RewardType Type, int Amount)>> rewardDict = [];    // by the number of pieces it takes
    public int[] isCollectArray = new int[Pieces];      // at k - 1: the gift for k pieces was taken
    public string spriteName = "", describleKey = "";
    public bool IsUnlock;
    public int[] PictureUnlockArray = new int[Pieces];  // 1 where it is uncovered

    public bool IsFinishedPicture => !PictureUnlockArray.Contains(0);
    public int GetPictureUnlockCount => PictureUnlockArray.Count(static piece => piece == 1);

    public bool CanCollect(int need) => rewardDict.ContainsKey(need) && isCollectArray[need - 1] == 0 && GetPictureUnlockCount >= need;

    public static BabyTask_ChapterData Of(ExcelRow row)
    {
        var chapter = new BabyTask_ChapterData { ChapterID = row["Chapter ID"].Int32, spriteName = row["Picture Name"].String, describleKey = row["Description"].String };
        foreach (string entry in row["Reward"].String.Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split(',') is [var need, var type, var amount]
                && int.TryParse(need, CultureInfo.InvariantCulture, out int pieces)
                && pieces is > 0 and <= Pieces
                && Enum.TryParse(type, out RewardType kind)
                && int.TryParse(amount, CultureInfo.InvariantCulture, out int count))
                (chapter.rewardDict.TryGetValue(pieces, out var gifts) ? gifts : chapter.rewardDict[pieces] = []).Add((kind, count));
            else Log.Error($"chapter {chapter.ChapterID} of the nursery book has an odd reward \"{entry}\"");
        return chapter;
    }
}

/// <summary>Something to do for the baby. It changes a part of its home, from one state to another.</summary>
public sealed class BabyTask_TaskData
{
    public string taskID = "", description = "", spriteName = "";
    public int ChapterID, TaskIndex, starCondition;
    public string[] unlockTaskIDList = [];
    public readonly List<BabyTask_TaskData> parentList = [];
    public string prefabKey = "", beforeState = "", afterState = "", Key_Button = "";
    public bool IsUnlock, IsPlayOver, IsCollected;      // open; done; its piece of the picture was uncovered

    public bool IsDone => IsUnlock && IsPlayOver;
    public bool IsCanReceive => IsUnlock && !IsCollected && LevelDataManager.TotalStarsEarned >= starCondition;

    public static BabyTask_TaskData Of(ExcelRow row)
    {
        string id = row["Task ID"].String;
        int line = id.IndexOf('_');
        return new()
        {
            taskID = id, ChapterID = int.Parse(id[..line], CultureInfo.InvariantCulture), TaskIndex = int.Parse(id[(line + 1)..], CultureInfo.InvariantCulture),
            description = row["Description"].String, spriteName = row["icon"].String, starCondition = row["Star Condition"].Int32, unlockTaskIDList = row["Unlock"].StringArray ?? [],
            prefabKey = row["Prefab"].String, beforeState = row["before"].String, afterState = row["after"].String, Key_Button = row["Key_Button"].String,
        };
    }
}
