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

    /// <summary>The guide of older camps had steps for what these teach today.</summary>
    static readonly Dictionary<int, TutorStep[]> lessonsOfOldSteps = new()
    {
        [3] = [TutorStep.SD_DragonEggs, TutorStep.SD_MergeStep1], [4] = [TutorStep.Tome_Essence_drag, TutorStep.Tome_Essence],
    };

    /// <summary>Once the player's records are there, and before anybody asks for a lesson. All of it is stored in one step.</summary>
    public static void BeginGame()
    {
        var guide = GuidePlayManager.Instance ? GuidePlayManager.Instance : new Node(nameof(GuidePlayManager)) { OutlivesScenes = true }.Add<GuidePlayManager>();
        guide.ReloadGameLoad();
        BeginWatching();
        if (lessonsOfOldSteps.TryGetValue(guide.GuideStep, out var lessons)) App.Settings.Transaction(() =>
        {
            foreach (var step in lessons) LocalSaveManager.SetInt("Tutor_" + step, 1);
            guide.FinishStep(0);
        });
        if (!guide.IsGuideStep(GuidePlayManager.GUIDE_GAME_START)) return;

        bool hasCamp = QmSaveLoad.HasGameData(Consts.LEVEL_HOME);
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetInt(UI_TutorManager.KeyFirstGamePlay, 1);
            if (hasCamp) KeepOldCamp();
            guide.FinishStep(hasCamp || ChangeAnimation.IsLeftOut || App.Level != null ? GuidePlayManager.GUIDE_START_PLAYANIMATION : GuidePlayManager.GUIDE_GAME_START);
        });
    }

    static void KeepOldCamp()
    {
        LocalSaveManager.SetInt(Consts.NTTS_FinishAllTask, 1);
        foreach (var step in knownInOldCamps) LocalSaveManager.SetInt("Tutor_" + step, 0);
    }
}
