namespace Nimbrook;

// Which tutorials are still to come. What changes is written together with the board it belongs to.
public sealed partial class UI_TutorManager
{
    public const string KeyFirstGamePlay = "_game_firstplay_fortutor";     // 1: this player began with tutorials

    const int CoinsForFirstEgg = 71;
    const string PurseLent = "Tutor_Gift_Tip_ItemStore";

    static readonly Dictionary<TutorStep, string> keys = Enum.GetValues<TutorStep>().ToDictionary(static step => step, static step => "Tutor_" + step);

    readonly Dictionary<string, int> unsaved = [];

    /// <summary>True while the tutorial is still to do.</summary>
    public bool GetTutorState(TutorStep tutorStep) => Get(keys[tutorStep], PendingAtFirst(tutorStep)) > 0;

    /// <summary>Pending or done. It reaches the store with the next save of the board, which is asked for at once.</summary>
    public void UpdateTutorState(TutorStep tutorStep, bool pending) => Set(keys[tutorStep], pending ? 1 : 0);

    /// <summary>Whoever isn't one has had all tutorials.</summary>
    public bool CheckNewPlayer() => LocalSaveManager.GetInt(KeyFirstGamePlay, 0) > 0;

    /// <summary>Without a mark of the first play all are over, but for the one at whose end six cells lose their ground.</summary>
    int PendingAtFirst(TutorStep step) => CheckNewPlayer() || step == TutorStep.Tip_DemonIsland2 ? 1 : 0;

    int Get(string key, int otherwise) => unsaved.TryGetValue(key, out int value) ? value : LocalSaveManager.GetInt(key, otherwise);

    void Set(string key, int value)
    {
        if (Get(key, -1) == value) return;

        unsaved[key] = value;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
    }

    /// <summary>Called within the transaction of a board.</summary>
    internal static void WriteStates()
    {
        if (!instance) return;

        foreach (var (key, value) in instance.unsaved) LocalSaveManager.SetInt(key, value);
        instance.unsaved.Clear();
    }

    /// <summary>The first egg can be paid, once: a shop lesson that comes again finds what is left.</summary>
    void LendPurse(TutorStep step)
    {
        if (step != TutorStep.Tip_ItemStore || Get(PurseLent, 0) > 0) return;

        Set(PurseLent, 1);
        if (Currencies.GetCurrencyAmount(CurrencyID.Emblems) < CoinsForFirstEgg) Currencies.SetCurrencyAmount(CurrencyID.Emblems, CoinsForFirstEgg, false);
    }
}
