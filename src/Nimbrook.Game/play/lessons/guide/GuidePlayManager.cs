namespace Nimbrook;

/// <summary>Who is new here, and what the hand shows on the first islets. The step is stored when one is finished; above 999 nothing plays.</summary>
public sealed partial class GuidePlayManager : Component
{
    public const int GUIDE_GAME_START = 0, GUIDE_START_PLAYANIMATION = 1, GUIDE_LEVEL_START_1 = 21, GUIDE_LEVEL_START_2 = 22, GUIDE_LEVEL_START_3 = 23,
        GUIDE_LEVEL_START_1B = 101, GUIDE_LEVEL_START_2B = 102, GUIDE_INTERRUPT = 1000;
    public const string Key_Guide_Step = "_game_guide_step", Key_guide_subStep = "_game_guide_substep";

    public static GuidePlayManager? Instance;
    public static bool PauseSimulate;

    bool isUpdated;                                     // the store was asked
    int step = GUIDE_INTERRUPT;

    public static bool IsNoPlay => !Instance || Instance.GuideStep > 999;

    /// <summary>Whoever has none stored is new. Before the player's records are there nothing plays.</summary>
    public int GuideStep
    {
        get
        {
            if (!isUpdated && GameLoginC.IsDownloadSuccessOnce) (isUpdated, step) = (true, LocalSaveManager.GetInt(Key_Guide_Step, GUIDE_GAME_START));
            return step;
        }
    }

    public bool IsGuideStep(int wanted) => GuideStep == wanted;

    /// <summary>Not stored: who stops now begins this step anew.</summary>
    public void SetStep(int next) => (isUpdated, step) = (true, next);

    /// <summary>With 0 the present one.</summary>
    public void FinishStep(int finished)
    {
        int present = GuideStep;
        SetStep((finished == 0 ? present : finished) == GUIDE_GAME_START ? GUIDE_START_PLAYANIMATION : GUIDE_INTERRUPT);
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetInt(Key_Guide_Step + present, 1);
            LocalSaveManager.SetInt(Key_Guide_Step, step);
            LocalSaveManager.SetInt(Key_guide_subStep, 0);
        });
    }

    /// <summary>Another player, perhaps: his records are read again.</summary>
    public void ReloadGameLoad() => (isUpdated, step) = (false, GUIDE_INTERRUPT);

    protected override void OnCreated() => Instance = this;
}
