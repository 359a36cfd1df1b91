namespace Nimbrook;

// How far newcomers come is counted.
public sealed partial class UI_TutorManager
{
    /// <summary>The names of the events.</summary>
    public enum TutorTrack
    {
        teach1_merge_airelf = 1, teach2_merge_flower, teach3_gather_flower, teach4_click_coin, teach5_improve_elfpower3, teach6_click_eggnest, teach7_elf_harvest5,
        teach8_complete_level, teach9_get_freelife, teach10_improve_elfpower6, teach11_merge_soulEgg, teach12_unlock_areaD, teach13_complete_level2,
        teach14_complete_level3, teach15_complete_level4, teach16_improve_elfpower8, teach17_complete_challengelevel, teach18_unlock_task,
    }

    static string? MilestoneOf(TutorStep step) => step switch
    {
        TutorStep.SD_DragonEggs => nameof(TutorTrack.teach1_merge_airelf),
        TutorStep.SD_MergeStep2 => nameof(TutorTrack.teach2_merge_flower),
        TutorStep.Tome_Essence => nameof(TutorTrack.teach3_gather_flower),
        TutorStep.Tip_TapCoin => nameof(TutorTrack.teach4_click_coin),
        TutorStep.Tome_TapEggNests => nameof(TutorTrack.teach6_click_eggnest),
        TutorStep.Tip_SoulEgg2 => nameof(TutorTrack.teach11_merge_soulEgg),
        TutorStep.Tip_HomeLevelGoal => nameof(TutorTrack.teach18_unlock_task),
        TutorStep.Tip_DemonIsland2 => "demonisland_step1_merge_rudder",
        TutorStep.Tip_DemonIsland_Craftsman => "demonisland_step2_merge_craftsman",
        TutorStep.Tip_DemonIsland_Task2 => "demonisland_step5_task_success",
        TutorStep.Tip_DemonIsland_DemonShip2 or TutorStep.Tip_DemonIsland_DemonShip3 => "demonisland_step8_ship_success",
        TutorStep.Tip_DemonIsland_CraftsmanGem1 => "demonisland_step15_merge_craftsmangem",
        TutorStep.Tip_DemonIsland_CraftsmanGem2 => "demonisland_step16_use_craftsmangem",
        _ => null,
    };

    /// <summary>Of the first tasks, when the player takes their rewards.</summary>
    internal static string? MilestoneOf(string taskName) => taskName switch
    {
        "UpgradeDragonPower_01" => nameof(TutorTrack.teach5_improve_elfpower3),
        "ElfHarvest" => nameof(TutorTrack.teach7_elf_harvest5),
        "CompleteLevel" => nameof(TutorTrack.teach8_complete_level),
        "UpgradeDragonPower_02" => nameof(TutorTrack.teach10_improve_elfpower6),
        "UpgradeDragonPower_03" => nameof(TutorTrack.teach16_improve_elfpower8),
        "CompleteLevel_hard" => nameof(TutorTrack.teach17_complete_challengelevel),
        _ => null,
    };

    /// <summary>Of mist that has lifted.</summary>
    internal static string? MilestoneOf(FogGroupID lifted) => lifted switch
    {
        FogGroupID.D => nameof(TutorTrack.teach12_unlock_areaD),
        FogGroupID.DI1 => "demonisland_step4_unlock_area1",
        FogGroupID.DI2 => "demonisland_step7_unlock_area2",
        FogGroupID.DI3 => "demonisland_step10_unlock_area3",
        FogGroupID.DI4 => "demonisland_step14_unlock_area4",
        _ => null,
    };

    /// <summary>Of an islet that was won for the first time.</summary>
    internal static string? MilestoneOf(LevelData won) => won.LevelIndex switch
    {
        2 => nameof(TutorTrack.teach13_complete_level2),
        3 => nameof(TutorTrack.teach14_complete_level3),
        4 => nameof(TutorTrack.teach15_complete_level4),
        _ => null,
    };
}
