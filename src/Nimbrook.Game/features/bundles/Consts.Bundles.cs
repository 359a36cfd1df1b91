namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UIPanel_TimedBundle = "Prefabs/Vexa/GameUI/UIPanel_TimedBundle";
}
