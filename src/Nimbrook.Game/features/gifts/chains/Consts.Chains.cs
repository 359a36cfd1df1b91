namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_InfinityPack = "Prefabs/Vexa/PackUI/UIPanel_InfinityPack",
        UIPanel_MysteryBox = "Prefabs/Vexa/PackUI/MysteryBoxPack/UIPanel_MysteryBox",
        UIPanel_MysteryBoxPool = "Prefabs/Vexa/PackUI/MysteryBoxPack/UIPanel_MysteryBoxPool",
        UIPanel_MysteryBox_DrawAnim = "Prefabs/Vexa/PackUI/MysteryBoxPack/UIPanel_MysteryBox_DrawAnim";

    public const string UI_InfinityPackItemCard = "Prefabs/Vexa/PackUI/UI_InfinityPackItemCard",
        Icon_MysteryBox = "Prefabs/Vexa/PackUI/MysteryBoxPack/Icon_MysteryBox", UI_MysteryBoxPoolItem = "Prefabs/Vexa/PackUI/MysteryBoxPack/UI_MysteryBoxPoolItem",
        UI_MysteryBox_DrawCard = "Prefabs/Vexa/PackUI/MysteryBoxPack/UI_MysteryBox_DrawCard";
}
