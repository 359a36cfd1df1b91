/*
 * Holds the prefab paths of three advert panels and the keys for the balloon and chest clips.
 */
namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_AdConfirm = "Prefabs/Vexa/GameUI/UIPanel_AdConfirm",
        UIPanel_AutoToAd = "Prefabs/Vexa/GameUI/UIPanel_AutoToAd",
        UIPanel_BalloonVideo = "Prefabs/Vexa/PremiumShop/UIPanel_BalloonVideo";

    /// <summary>
    /// Values are found by these exact texts, so a changed one no longer leads to what was stored
    /// before.
    /// </summary>
    public const string AD_VideoBalloon = "AD_Balloon_", AD_VideoBalloonWatchTime = "AD_Balloon_Time", AD_VideoChest = "AD_Chest_",
        AD_VideoChestWatchTime = "AD_Chest_Time", AD_VideoChestWatched = "AD_Chest_Watch", AD_VideoChestCollected = "AD_Chest_Collect",
        AD_VideoChestID = "AD_Chest_ID";
}
