namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_AdConfirm = "Prefabs/Vexa/GameUI/UIPanel_AdConfirm",
        UIPanel_AutoToAd = "Prefabs/Vexa/GameUI/UIPanel_AutoToAd",
        UIPanel_BalloonVideo = "Prefabs/Vexa/PremiumShop/UIPanel_BalloonVideo";
}
