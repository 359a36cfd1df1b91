namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_ReclaimPanel_DailyQuestBP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_DailyQuestBP",
        UIPanel_DailyQuest_Rule = "Prefabs/Vexa/GameUI/UIPanel_DailyQuest_Rule",
        UIPanel_DailyQuest_new = "UIPanel_DailyQuest_new",
        WorldUI_DailyQuest_Progress = "Prefabs/Vexa/InWorld/WorldUI_DailyQuest_Progress";
}
