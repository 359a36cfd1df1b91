namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_InfinityPack = "Prefabs/Vexa/PackUI/UIPanel_InfinityPack",
        UIPanel_MysteryBox = "Prefabs/Vexa/PackUI/MysteryBoxPack/UIPanel_MysteryBox",
        UIPanel_MysteryBoxPool = "Prefabs/Vexa/PackUI/MysteryBoxPack/UIPanel_MysteryBoxPool",
        UIPanel_MysteryBox_DrawAnim = "Prefabs/Vexa/PackUI/MysteryBoxPack/UIPanel_MysteryBox_DrawAnim";
}
