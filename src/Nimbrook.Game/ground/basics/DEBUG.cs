namespace Nimbrook;

/// <summary>Switches of the developers. In a shipped game all diagnostics are off.</summary>
public static class DEBUG
{
    public static bool SkipApplicationPauseEventInEditor = true;
    public static bool PrintDebugLogMessages, PrintInput, PrintMouseCoords, CheckErrors_ThisIsASlowOperation, LogRecipes, PrintClickedObjects,
        PrintObjectCreation, PrintLootTables, PrintNoMatchRecipeWarning, PrintHarvestableCount, CheckForMissingOrDupedKeys, PrintObjectDestruction,
        PrintMatchChains, PrintObjectCreationTimes, PrintCurrencyCapUpdates, PrintSaveLoadMessages, PrintSharedDeadMaterialCounts,
        ForceAllMonstersToRelax, ForceAllMonstersToSleep, EnemiesOff, Tips_AllowRepeats, UnlockAllLevels, AllowCrashIntoDataLoading,
        CameraBoundsUnlocked, CameraDebugCoordsEnabled, CameraDebugStateEnabled, DisableMatching, BypassAdTimeouts, PrintBackButtonStack,
        PrintGoalsOnLoad, PrintSaveJsonTxt;

    public static void Log(string message) => Engine.Log.Info(message);
    public static void LogWarning(string message) => Engine.Log.Warn(message);
    public static void LogError(string message) => Engine.Log.Error(message);
    public static void LogX(string message) => Log(message);
    public static void LogWarningX(string message) => LogWarning(message);
    public static void LogErrorX(string message) => LogError(message);
    public static void LogFormat(string format, params object?[] args) => Log(string.Format(format, args));

    // Notes of single developers. Nobody else reads them.
    public static void LogE(string message) { }
    public static void LogErrorE(string message) { }
    public static void LogOvO(string message) { }
    public static void LogErrorOvO(string message) { }
    public static void LogStatisticTime(string message) { }
}
