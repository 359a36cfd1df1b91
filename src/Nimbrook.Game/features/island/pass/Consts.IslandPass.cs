namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_BuyIslandBP_Tips = "Prefabs/Vexa/DemonIslandUI/UIPanel_BuyIslandBP_Tips",
        UIPanel_DI_MergeChallenge_Notice = "Prefabs/Vexa/DemonIslandUI/UIPanel_DI_MergeChallenge_Notice",
        UIPanel_IslandBattlePass = "Prefabs/Vexa/DemonIslandUI/UIPanel_IslandBattlePass",
        UIPanel_ReclaimPanel_IslandBP = "Prefabs/Vexa/DemonIslandUI/UIPanel_ReclaimPanel_IslandBP";

    public const string IBP_BPIndex = "IBP_Index", IBP_Reclaim = "IBP_Reclaim", IBP_BPScore = "IBP_Score", IBP_VIPBuy = "IBP_VIP",
        IBP_ItemReceived = "IBP_Received_", IBP_ItemVipReceived = "IBP_VipReceived_", IBP_BPPlusIndex = "IBP_BPPI";
}
