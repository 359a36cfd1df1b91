namespace Brevin;

/// <summary>Whether the actions that start the game's framework write to the log.</summary>
public static class GlobleConfig
{
    public const bool DEFAULT_SHOW_GAME_PROTOTYPEACTION_INIT_LOG = false;
    public static readonly string show_Game_ProtoTypeAction_Init_Log_Key = "SHOW_GAME_PROTOTYPEACTION_INIT_LOG";
    public static readonly bool show_Game_ProtoTypeAction_Init_Log = DEFAULT_SHOW_GAME_PROTOTYPEACTION_INIT_LOG;

    public static bool IsShowGameProtoTypeActionInitLog() => false;
}
