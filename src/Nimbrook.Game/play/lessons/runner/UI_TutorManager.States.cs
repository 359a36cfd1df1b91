namespace Nimbrook;

// Which tutorials are still to come. What changes is stored together with the board it belongs to.
public sealed partial class UI_TutorManager
{
    public const string KeyFirstGamePlay = "_game_firstplay_fortutor";     // 1: this player began with tutorials

    const int CoinsForFirstEgg = 71;
    const int Done = 0, Pending = 1, PresentWaits = -1;            // over, but what it promised was not taken yet
    internal const string PurseFilled = "Tutor_Purse";             // coins that were added, and one

    static readonly TutorStep[] aboutPaying = [TutorStep.Tip_PaidLand, TutorStep.Tip_MergeAssist, TutorStep.Tip_Broom, TutorStep.Tip_MergeChallenge, TutorStep.Tip_BattlePass];
    static readonly TutorStep[] withPresent = [TutorStep.Tip_ItemStore, TutorStep.Tip_Rebirth, TutorStep.Tip_DemonIsland_Mine];
    static readonly Dictionary<TutorStep, string> keys = Enum.GetValues<TutorStep>().ToDictionary(static step => step, static step => "Tutor_" + step);

    /// <summary>Those of the island also tell how far it was found: nobody has had them by having played before.</summary>
    public static bool IsOfIsland(TutorStep step) => step is >= TutorStep.Tip_DemonIsland_EvilFog and <= TutorStep.Tip_DemonIsland_EnergyBuy;

    /// <summary>True while the tutorial is still to do. Without a first play all are over, but for those of the island.</summary>
    public bool GetTutorState(TutorStep tutorStep)
    {
        if (StateOf(tutorStep) <= Done) return false;
        if (Array.IndexOf(aboutPaying, tutorStep) < 0 || !GameCfgC.IsBlockPayment()) return true;

        UpdateTutorState(tutorStep, false);             // for good, also when paying is possible again
        return false;
    }

    int StateOf(TutorStep tutorStep) => LocalSaveManager.GetInt(keys[tutorStep], CheckNewPlayer() || IsOfIsland(tutorStep) ? Pending : Done);

    /// <summary>Pending or done. The save of the board, with which it is stored, is asked for at once.</summary>
    public void UpdateTutorState(TutorStep tutorStep, bool pending) => Keep(tutorStep, pending ? Pending : Done);

    void Keep(TutorStep tutorStep, int state)
    {
        LocalSaveManager.SetWithPlace(keys[tutorStep], state);
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
    }

    /// <summary>What this lesson gives for nothing waits until it is taken, whatever has become of the lesson.</summary>
    public bool HasPresent(TutorStep lesson) => Array.IndexOf(withPresent, lesson) >= 0 && StateOf(lesson) != Done;

    /// <summary>With it the lesson is done, too.</summary>
    public void TakePresent(TutorStep lesson)
    {
        if (HasPresent(lesson)) UpdateTutorState(lesson, pending: false);
    }

    /// <summary>It has said all, or the player needs it no more. Its present stays.</summary>
    public void FinishLesson(TutorStep lesson)
    {
        if (StateOf(lesson) != PresentWaits) Keep(lesson, HasPresent(lesson) ? PresentWaits : Done);
    }

    /// <summary>Whoever isn't one has had all tutorials.</summary>
    public bool CheckNewPlayer() => LocalSaveManager.GetInt(KeyFirstGamePlay, 0) > 0;

    /// <summary>The first egg can be paid, once: a shop lesson that comes again finds what is left.</summary>
    static void FillPurse()
    {
        if (LocalSaveManager.GetInt(PurseFilled, 0) > 0) return;

        int missing = Math.Max(0, CoinsForFirstEgg - Currencies.Emblems);
        LocalSaveManager.SetWithPlace(PurseFilled, missing + 1);
        if (missing > 0) Currencies.SetCurrencyAmount(CurrencyID.Emblems, CoinsForFirstEgg, false);
    }
}
