namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_ReclaimPanel_MiniBP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_MiniBP",
        UIPanel_BuyMiniBP_Tips = "Prefabs/Vexa/GameUI/UIPanel_BuyMiniBP_Tips",
        UIPanel_MergeChallenge = "Prefabs/Vexa/PremiumShop/UIPanel_MergeChallenge",
        UIPanel_MergeChallengeGift = "Prefabs/Vexa/PremiumShop/UIPanel_MergeChallengeGift",
        UIPanel_MiniBPUpdate = "Prefabs/Vexa/PremiumShop/UIPanel_MiniBPUpdate",
        UIPanel_MergeChallenge_Notice = "Prefabs/Vexa/PremiumShop/UIPanel_MergeChallenge_Notice";

    public const string MBP_BPIndex = "MBT_Index", MBP_BPScore = "MBP_Score", MBP_VIPBuy = "MBP_VIP", MBP_ItemReceived = "MBP_Received_",
        MBP_ItemVipReceived = "MBP_VipReceived_", MBP_OpenBefore = "MBP_OpenBefore", MBP_MainPanelBtnClickedBefore = "MBP_BtnClicked",
        MBP_VIPAffordable = "MBP_Affordable", MBP_GiftLeftPurchased = "MBP_LeftPurchased", MBP_GiftRightPurchased = "MBP_RightPurchased",
        MBP_UnlockBefore = "MBP_UnlockBefore", MBP_NewTrackEvent = "MBP_NTE", MBP_NewReclaim = "MBP_NReclaim", MBP_BPPlusIndex = "MBP_BPPI",
        MBP_NewBPUpdateReady = "MBP_NBPUR";
}
