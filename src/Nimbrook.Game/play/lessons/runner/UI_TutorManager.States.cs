namespace Nimbrook;

// Which tutorials are still to come. What changes is stored together with the board it belongs to.
public sealed partial class UI_TutorManager
{
    public const string KeyFirstGamePlay = "_game_firstplay_fortutor";     // 1: this player began with tutorials

    const int CoinsForFirstEgg = 71;
    internal const string PurseFilled = "Tutor_Purse";             // coins that were added, and one

    static readonly TutorStep[] aboutPaying = [TutorStep.Tip_PaidLand, TutorStep.Tip_MergeAssist, TutorStep.Tip_MergeChallenge, TutorStep.Tip_BattlePass];
    static readonly Dictionary<TutorStep, string> keys = Enum.GetValues<TutorStep>().ToDictionary(static step => step, static step => "Tutor_" + step);

    /// <summary>Those of the island also tell how far it was found: nobody has had them by having played before.</summary>
    public static bool IsOfIsland(TutorStep step) => step is >= TutorStep.Tip_DemonIsland_EvilFog and <= TutorStep.Tip_DemonIsland_EnergyBuy;

    /// <summary>True while the tutorial is still to do. Without a first play all are over, but for those of the island.</summary>
    public bool GetTutorState(TutorStep tutorStep)
    {
        if (LocalSaveManager.GetInt(keys[tutorStep], CheckNewPlayer() || IsOfIsland(tutorStep) ? 1 : 0) <= 0) return false;
        if (Array.IndexOf(aboutPaying, tutorStep) < 0 || !GameCfgC.IsBlockPayment()) return true;

        UpdateTutorState(tutorStep, false);             // for good, also when paying is possible again
        return false;
    }

    /// <summary>Pending or done. The save of the board, with which it is stored, is asked for at once.</summary>
    public void UpdateTutorState(TutorStep tutorStep, bool pending)
    {
        LocalSaveManager.SetWithPlace(keys[tutorStep], pending ? 1 : 0);
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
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
