namespace Nimbrook;

/// <summary>Questions that many features ask.</summary>
public static partial class GameUtil
{
    /// <summary>Whether the player belongs to the group.</summary>
    public static bool TryGetConfigType(ConfigTypeData compareData) => NotBuilt.Yet("groups of players", false);
}
