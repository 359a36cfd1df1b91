namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_PremiumLandInfo = "Prefabs/Vexa/GameUI/UIPanel_PremiumLandInfo",
        LuckyPackSign = "Prefabs/Vexa/PackUI/LuckyPack/LuckyPackSign",
        UIPanel_LuckyPack = "Prefabs/Vexa/PackUI/LuckyPack/UIPanel_LuckyPack";
}
