namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_ReclaimPanel_DailyQuestBP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_DailyQuestBP",
        UIPanel_DailyQuest_Rule = "Prefabs/Vexa/GameUI/UIPanel_DailyQuest_Rule",
        UIPanel_DailyQuest_new = "UIPanel_DailyQuest_new",
        WorldUI_DailyQuest_Progress = "Prefabs/Vexa/InWorld/WorldUI_DailyQuest_Progress";

    public const string DailyQuest_OpenThisTime = "DQ_OTT", DailyQuest_BuyVipTime = "DQ_BVT";
}
