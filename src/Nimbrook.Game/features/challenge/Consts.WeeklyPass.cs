namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_ReclaimPanel_MiniBP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_MiniBP",
        UIPanel_BuyMiniBP_Tips = "Prefabs/Vexa/GameUI/UIPanel_BuyMiniBP_Tips",
        UIPanel_MergeChallenge = "Prefabs/Vexa/PremiumShop/UIPanel_MergeChallenge",
        UIPanel_MergeChallengeGift = "Prefabs/Vexa/PremiumShop/UIPanel_MergeChallengeGift",
        UIPanel_MiniBPUpdate = "Prefabs/Vexa/PremiumShop/UIPanel_MiniBPUpdate",
        UIPanel_MergeChallenge_Notice = "Prefabs/Vexa/PremiumShop/UIPanel_MergeChallenge_Notice";
}
