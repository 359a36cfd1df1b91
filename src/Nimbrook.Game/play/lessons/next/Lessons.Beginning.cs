namespace Nimbrook;

// Who is new, and who has played before there were lessons.
public static partial class Lessons
{
    /// <summary>What somebody has learned by himself who has a camp already.</summary>
    static readonly TutorStep[] knownInOldCamps =
    [
        TutorStep.SD_MysteryIsland, TutorStep.SD_DragonEggs, TutorStep.Tip_EvilFog, TutorStep.SD_MergeStep1, TutorStep.SD_MergeStep2, TutorStep.Tome_Essence_drag, TutorStep.Tome_Essence,
        TutorStep.Tome_DeadLand, TutorStep.SD_TapBall, TutorStep.SD_TapBall_02, TutorStep.SD_MergeStep3, TutorStep.Tip_TapCoin, TutorStep.Tip_ItemStore, TutorStep.Tome_TapEggNests,
        TutorStep.Tip_DragonBook, TutorStep.Tip_AllAsleep, TutorStep.SD_Rewards_FirstLevel, TutorStep.Tip_TapBubble, TutorStep.SD_Rewards,
        TutorStep.Tip_SoulEgg1, TutorStep.Tip_SoulEgg2, TutorStep.Tip_HomeLevelGoal,
    ];

    /// <summary>Once the player's records are there, and before anybody asks for a lesson. All of it is stored in one step.</summary>
    public static void BeginGame()
    {
        var guide = GuidePlayManager.Instance ? GuidePlayManager.Instance : new Node(nameof(GuidePlayManager)) { OutlivesScenes = true }.Add<GuidePlayManager>();
        guide.ReloadGameLoad();
        BeginWatching();
        if (!guide.IsGuideStep(GuidePlayManager.GUIDE_GAME_START) && !guide.IsGuideStep(GuidePlayManager.GUIDE_START_PLAYANIMATION)) return;

        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetInt(UI_TutorManager.KeyFirstGamePlay, 1);
            if (QmSaveLoad.HasGameData(Consts.LEVEL_HOME)) KeepOldCamp();
            guide.FinishStep(GuidePlayManager.GUIDE_START_PLAYANIMATION);
        });
    }

    static void KeepOldCamp()
    {
        LocalSaveManager.SetInt(Consts.NTTS_FinishAllTask, 1);
        foreach (var step in knownInOldCamps) LocalSaveManager.SetInt("Tutor_" + step, 0);
    }
}
