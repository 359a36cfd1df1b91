namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        Modal_BanReceived = "Prefabs/Vexa/GameUI/Modal_BanReceived",
        Modal_ReportReceived = "Prefabs/Vexa/GameUI/Modal_ReportReceived",
        Modal_BlockOrReport = "Prefabs/Vexa/GameUI/Modal_BlockOrReport",
        Modal_BlockUnBlock = "Prefabs/Vexa/GameUI/Modal_BlockUnBlock",
        Modal_Report = "Prefabs/Vexa/GameUI/Modal_Report",
        UIPanel_DailyQuest_Help = "Prefabs/Vexa/GameUI/UIPanel_DailyQuest_Help",
        UIPanel_DailyQuest_RewardTip = "Prefabs/Vexa/GameUI/UIPanel_DailyQuest_RewardTip",
        DailyQuestShipClick = "Prefabs/Vexa/PremiumShop/DailyQuestShipClick",
        UIPanel_Friend = "Prefabs/Vexa/PremiumShop/UIPanel_Friend",
        UIPanel_Friend_QuizRules = "Prefabs/Vexa/PremiumShop/UIPanel_Friend_QuizRules",
        UIPanel_Friend_GameRules = "Prefabs/Vexa/PremiumShop/UIPanel_Friend_GameRules",
        UIPanel_FriendConfirm = "Prefabs/Vexa/PremiumShop/UIPanel_FriendConfirm",
        UIPanel_FriendLike = "Prefabs/Vexa/PremiumShop/UIPanel_FriendLike",
        PopUp_HoneyDew = "Prefabs/Vexa/PremiumShop/Friend_Honeydew_Popup";
}
