namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_BuyBP_Tips = "Prefabs/Vexa/GameUI/UIPanel_BuyBP_Tips",
        UIPanel_GoldPassCard = "Prefabs/Vexa/GameUI/UIPanel_GoldPassCard",
        UIPanel_ReclaimPanel_BP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_BP",
        UIPanel_ReclaimPanel_DailyQuestBP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_DailyQuestBP",
        UIPanel_ReclaimPanel_MiniBP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_MiniBP";
}
