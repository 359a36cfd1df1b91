namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UIPanel_Discovery_Island = "Prefabs/Vexa/DemonIslandUI/UIPanel_Discovery_Island";
}
