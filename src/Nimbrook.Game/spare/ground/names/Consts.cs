namespace Nimbrook;

public static partial class Consts
{
    public const string PlayerGroupNumber = "";             // where players chat

    public const string EG_Purchased = "EG_Purchased";

    public const string D_AD_VideoReward = "D_AD_Video_", D_AD_VideoRewardTimes = "D_AD_Times_", D_AD_VideoRewardUnlock = "D_AD_Lock_",
        D_AD_VideoRewardWatched = "D_AD_Watch_", D_AD_VideoRewardCollected = "D_AD_Collect_", D_AD_VideoRewardNewDayUpdate = "D_AD_NewDay_";
    public const string PlayerPrefsDemonIslandSyncKey = "10218";

    public const string DeluxeNewbieChest_Popup = "DNC_P";

    public const string LocalPlayerCampName = "LocalPlayerCampName";
    public const string BabyHome_Tutor = "BabyHome_Tutor";
    public const string PlayerPrefs_ReduceOpenChestCost = "ReduceOpenChestCost", PlayerPrefs_PremiumLand1_AdDay = "PremiumLand1_AdDay",
        PlayerPrefs_PremiumLand2_AdDay = "PremiumLand2_AdDay", PlayerPrefs_PremiumLand3_AdDay = "PremiumLand3_AdDay",
        PlayerPrefs_PremiumLand0_AdDay = "PremiumLand0_AdDay";
    public const string FirstLike = "FirstLike";
    public const string U_Interval = "U_";
    public const string TrackEvent_ElfPower10 = "TrackEvent_EPTe", TrackEvent_ElfPower20 = "TrackEvent_EPTw",
        TrackEvent_ElfPower50 = "TrackEvent_EPF", TrackEvent_ElfPower100 = "TrackEvent_EPOH", TrackEvent_ElfPower200 = "TrackEvent_EPTH",
        TrackEvent_HealLand50 = "TrackEvent_HLF", TrackEvent_HealLand100 = "TrackEvent_HLOH", TrackEvent_HealLand150 = "TrackEvent_HLOF",
        TrackEvent_HealLand200 = "TrackEvent_HLTH", TrackEvent_HealLand300 = "TrackEvent_HLThH", TrackEvent_UnlockLevel3 = "TrackEvent_ULT",
        TrackEvent_UnlockLevel7 = "TrackEvent_ULS", TrackEvent_UnlockLevel11 = "TrackEvent_ULE";

    public const string WorldUILayerName = "WorldUI";
    public const string FlyingShadowLayerName = "Flying Shadows";
    public const string FlyingObjectLayerName = "Flying Objects";
    public const string screenHeigh = "1080";
    public const string BabyRootPath = "baby_Root";
    public const string BabyHomePath = "BabyHome_Root";
    public const string Mat_Gray = "Materials/Custom_GrayShader";
    public const string BabyHomeEnterPanel = "BabyHomeEnterPanel";
    public const string Common_NewDiamondPack = "Common_NewDiamondPack";
}
