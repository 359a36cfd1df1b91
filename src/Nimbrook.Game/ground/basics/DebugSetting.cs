namespace Nimbrook;

/// <summary>What testers may do. A game for players has none.</summary>
public sealed class DebugSetting
{
    public static DebugSetting? Instance;

    public bool DebugGuideFlag;
}
