/*
 * Holds program-wide switches that are false until something sets them, and a shortcut to the
 * engine's log.
 */
namespace Nimbrook;

/// <summary>Switches of the developers. In a shipped game all diagnostics are off.</summary>
public static partial class DEBUG
{
    public static bool PrintDebugLogMessages, PrintInput, PrintMouseCoords, CheckErrors_ThisIsASlowOperation, LogRecipes, PrintClickedObjects,
        PrintObjectCreation, PrintLootTables, PrintNoMatchRecipeWarning, PrintHarvestableCount, CheckForMissingOrDupedKeys, PrintObjectDestruction,
        PrintMatchChains, PrintObjectCreationTimes, PrintCurrencyCapUpdates, PrintSaveLoadMessages, PrintSharedDeadMaterialCounts,
        ForceAllMonstersToRelax, ForceAllMonstersToSleep, EnemiesOff, Tips_AllowRepeats, UnlockAllLevels, AllowCrashIntoDataLoading,
        CameraBoundsUnlocked, CameraDebugCoordsEnabled, CameraDebugStateEnabled, DisableMatching, BypassAdTimeouts, PrintBackButtonStack,
        PrintGoalsOnLoad, PrintSaveJsonTxt;

    /// <summary>
    /// No switch is asked here, so a caller tests its own first. Engine.Log is written out because
    /// plain Log would mean this method.
    /// </summary>
    public static void Log(string message) => Engine.Log.Info(message);
}
