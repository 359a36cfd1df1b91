namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UI_EndlessReward_Item = "Prefabs/Vexa/GameUI/UI_EndlessReward_Item";
}
