namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_BuyIslandBP_Tips = "Prefabs/Vexa/DemonIslandUI/UIPanel_BuyIslandBP_Tips",
        UIPanel_DI_MergeChallenge_Notice = "Prefabs/Vexa/DemonIslandUI/UIPanel_DI_MergeChallenge_Notice",
        UIPanel_IslandBattlePass = "Prefabs/Vexa/DemonIslandUI/UIPanel_IslandBattlePass",
        UIPanel_ReclaimPanel_IslandBP = "Prefabs/Vexa/DemonIslandUI/UIPanel_ReclaimPanel_IslandBP";
}
