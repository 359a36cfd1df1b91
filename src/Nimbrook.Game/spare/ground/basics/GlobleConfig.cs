namespace Brevin;

/// <summary>Whether the actions that start the game's framework write to the log.</summary>
public static class GlobleConfig
{
    public static bool IsShowGameProtoTypeActionInitLog() => false;
}
