namespace Nimbrook;

public enum AndroidBackPathItemTypeID { LoadWorldMap, LoadLevel }

/// <summary>A place that the player left for the map, and what Escape does.</summary>
public sealed partial record AndroidBackPathItem(AndroidBackPathItemTypeID Type, string TargetLevelID)
{
    static readonly List<AndroidBackPathItem> BackButtonStack = [];     // the last one is on top

    public static void ResetAndInitStack() => BackButtonStack.Clear();

    public static bool IsLastItemWorldMap() => BackButtonStack is [.., { Type: AndroidBackPathItemTypeID.LoadWorldMap }];

    static void Add(AndroidBackPathItem item)
    {
        if (BackButtonStack.Count == 0 || BackButtonStack[^1] != item) BackButtonStack.Add(item);
        if (DEBUG.PrintBackButtonStack) DEBUG.Log(GetAsString());
    }

    /// <summary>No way leads back into a level that is over.</summary>
    public static void LevelJustWonOrLost(string levelId)
    {
        if (IsLastItemWorldMap()) BackButtonStack.RemoveAt(BackButtonStack.Count - 1);
        BackButtonStack.RemoveAll(item => item.Type == AndroidBackPathItemTypeID.LoadLevel && item.TargetLevelID == levelId);
    }

    public static string GetAsString() => string.Concat(BackButtonStack.Select(static (item, index) => $"[{index}] - {item.Type}{item.Place}    "));

    string Place => !LevelDataManager.LevelData.TryGetValue(TargetLevelID, out var level) ? "" : level.IsAHomeArea ? "--> ---HOME---" : $"--> {level.LevelBanner}";
}
