namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_AirBalloon_Diamond = "Prefabs/Vexa/GameUI/UIPanel_AirBalloon_Diamond",
        UIPanel_PaymentPack = "Prefabs/Vexa/PackUI/PaymentPack/UIPanel_PaymentPack",
        UIPanel_ResourcePack = "Prefabs/Vexa/PremiumShop/UIPanel_ResourcePack";
}
