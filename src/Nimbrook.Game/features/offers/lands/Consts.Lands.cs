namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_PremiumLandInfo = "Prefabs/Vexa/GameUI/UIPanel_PremiumLandInfo",
        LuckyPackSign = "Prefabs/Vexa/PackUI/LuckyPack/LuckyPackSign",
        UIPanel_LuckyPack = "Prefabs/Vexa/PackUI/LuckyPack/UIPanel_LuckyPack";

    public const string CKey_LastPay_LuckPackDate = "CK_lp_lpd";
}
