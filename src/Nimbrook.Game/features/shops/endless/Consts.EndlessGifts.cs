namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UIPanel_EndlessTreasure = "Prefabs/Vexa/GameUI/UIPanel_EndlessTreasure";
}
