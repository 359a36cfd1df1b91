/*
 * Sends the game's messages on to the engine's log. The names ending in X do the same as the plain
 * ones, while the developers' own calls write nothing, although their arguments are still worked
 * out.
 */
namespace Nimbrook;

public static partial class DEBUG
{
    public static bool SkipApplicationPauseEventInEditor = true;
    public static void LogWarning(string message) => Engine.Log.Warn(message);
    public static void LogX(string message) => Log(message);
    public static void LogWarningX(string message) => LogWarning(message);
    public static void LogErrorX(string message) => LogError(message);
    /// <summary>
    /// Braces in the format must be placeholders with a matching argument, or string.Format throws.
    /// </summary>
    public static void LogFormat(string format, params object?[] args) => Log(string.Format(format, args));

    // Notes of single developers. Nobody else reads them.
    public static void LogE(string message) { }
    public static void LogErrorE(string message) { }
    public static void LogOvO(string message) { }
    public static void LogErrorOvO(string message) { }
    public static void LogStatisticTime(string message) { }

    public static void LogError(string message) => Engine.Log.Error(message);
}
