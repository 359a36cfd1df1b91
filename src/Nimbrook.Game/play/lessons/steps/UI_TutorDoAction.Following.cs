/*
 * Starts another tutorial once none is running. RunTutorLater picks it from the parameters and a
 * remote switch; Follow waits, starts it, and skips ahead when its things are missing.
 */
namespace Brevin;

// Another tutorial, when this one is over.
public sealed partial class UI_TutorDoAction
{
    const float SecondsUntilNext = 0.6f;
    const int StepsBeforeEnd = 3;                       // look, words and hand of a lesson whose things are gone

    void RunTutorLater()
    {
        // The second name wins only if it is given, remoteKey is a known key and its "show" is
        // true; else the first counts.
        bool isOther = paramValue2 != "" && Enum.TryParse(remoteKey, ignoreCase: true, out RemoteConfigKey key) && RemoteConfigData.GetRemoteConfigBoolean(key, "show");
        if (Enum.TryParse(isOther ? paramValue2 : paramValue1, ignoreCase: true, out TutorStep next)) Follow(next).Forget();
    }

    static async Task Follow(TutorStep next)
    {
        await Wait.Seconds(SecondsUntilNext);
        await Wait.Until(static () => !Manager.IsTutoring());
        // Tip_SoulEgg2 is started whatever its state; others need GetTutorState to be true.
        if (next != TutorStep.Tip_SoulEgg2 && !Manager.GetTutorState(next)) return;

        Manager.RunTutorWithTutorStep(next);
        // With four Dreamflower_1 instead of five, SD_MergeStep2 is moved on up to three times,
        // and less if the flowers turn up or it ends.
        for (int i = 0; i < StepsBeforeEnd && !HasThingsFor(next) && Manager.IsTutoring(next); i++) Manager.GoNextTutor();
        if (next == TutorStep.Tip_SoulEgg2) UIPanel_MainPanel.Current?.btn_Home_ChooseLevel.IsOn = true;
    }

    static bool HasThingsFor(TutorStep step) => step switch
    {
        TutorStep.SD_MergeStep2 => TutorTargets.Of("", "Dreamflower_1").Count >= 5,
        TutorStep.SD_MergeStep1 => TutorTargets.Of("", "PlainGrass").Count >= 3,
        TutorStep.SD_DragonEggs => TutorTargets.Of("", Globals.k_DEFAULT_EGG).Count >= 3,
        _ => true,
    };
}
