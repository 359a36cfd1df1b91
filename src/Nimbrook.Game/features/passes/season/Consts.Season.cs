namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_BuyBP_Tips = "Prefabs/Vexa/GameUI/UIPanel_BuyBP_Tips",
        UIPanel_GoldPassCard = "Prefabs/Vexa/GameUI/UIPanel_GoldPassCard",
        UIPanel_ReclaimPanel_BP = "Prefabs/Vexa/GameUI/UIPanel_ReclaimPanel_BP",
        UIPanel_BattlePass = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass",
        UIPanel_BattlePass_ElfIntroduce = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass_ElfIntroduce",
        UIPanel_BattlePass_LevelReward = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass_LevelReward",
        UIPanel_BattlePass_LevelRule = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass_LevelRule",
        UIPanel_BattlePass_LevelUpgrade = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass_LevelUpgrade",
        UIPanel_BattlePass_Purchase = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass_Purchase",
        UIPanel_BattlePass_ShowReward = "Prefabs/Vexa/BattlePass/UIPanel_BattlePass_ShowReward",
        UIPanel_GoalBattlePassInfo = "Prefabs/Vexa/GameUI/UIPanel_GoalBattlePassInfo";

    public const string BP_BuyDLC = "BP_DLC", BP_BuyVipDLC = "BP_VIPDLC", BP_BuyVipVip = "BP_VIPVIP", BP_LastOpenLevel = "BP_LOL", BP_NewSeasonTip = "BP_NST";
}
