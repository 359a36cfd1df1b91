namespace Nimbrook;

/// <summary>What developers may switch, and how a caught failure is told. A game for players has no switches.</summary>
public sealed class DebugSetting
{
    const string EndOfFrame = "[0x00000] in <00000000000000000000000000000000>";    // written by some runtimes behind each frame of a trace
    const int FramesTold = 3;

    public static DebugSetting? Instance;

    public bool DebugGuideFlag;                         // everything played may be cleared
    public bool DebugShowFPS;

    public static void LogError(string message) => Log.Error(message);

    /// <summary>In one line: who played, what went wrong and where.</summary>
    public static void LogError(Exception e, string message) => LogError(LineOf(e, message, GameLoginC.Uid));

    internal static string LineOf(Exception e, string message, string uid) => $"message:{message} uid:{uid} e:{e.Message} stack:{InnermostOf(e.StackTrace ?? "")}";

    static string InnermostOf(string trace) =>
        trace.Contains(EndOfFrame) ? string.Concat(trace.Split(EndOfFrame, StringSplitOptions.RemoveEmptyEntries).Take(FramesTold))
        : string.Join(' ', trace.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Take(FramesTold));
}
