using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

// The boat stands at the level that the panel has shown. When more are reached, it sails there and opens one after the other.
public sealed partial class UIPanel_BattlePass
{
    const float StepWidth = 216, SecondsPerStep = 0.55f, SecondsOfSwing = 0.3f, SecondsUntilSailing = 0.7f;

    public WrapList steps = null!;
    public ScrollView scrollView = null!;
    public Node boat = null!, wake = null!, leftTag = null!, rightTag = null!;
    public Label boatLevel = null!, rightTagLevel = null!;
    public Component_Vexa_DrawnObjectIcon boatPassenger = null!;

    static readonly int[] greatLevels = [10, 20, BattlePassData.LEVEL_MAX];

    int shownLevel, rightTarget;
    Routine? sailing;
    double freeSince;

    bool IsSailing => sailing is { IsDone: false };

    UI_BattlePassItem? CardOf(int level) => steps.Node.Children.Select(static card => card.Get<UI_BattlePassItem>()!).FirstOrDefault(card => card.Node.IsShown && card.Level == level);

    Vector3 PlaceInBrook(int level) => steps.Node.Position + new Vector3((level - 1) * StepWidth, 0, 0);

    void TakeHarbour()
    {
        sailing?.Stop();
        shownLevel = Math.Min(LocalSaveManager.GetInt(Consts.BP_LastOpenLevel, 0), Pass.m_curentLevel);
        boat.Position = PlaceInBrook(Math.Max(1, shownLevel));
        boatLevel.Text = $"{Math.Max(1, shownLevel)}";
        steps.Refresh();
        steps.GoTo(Math.Max(0, (shownLevel < Pass.m_curentLevel || Pass.Waiting() is not [var first, ..] ? shownLevel : first.Level) - 1));
        freeSince = Time.RealNow;
    }

    /// <summary>Not before the celebration and whatever else stands before it have closed.</summary>
    void SailWhenFree()
    {
        if (!isShowUI || UIManager.Instance.GetLastShowingUI() != this) freeSince = Time.RealNow;
        else if (shownLevel < Pass.m_curentLevel && !IsSailing && Time.RealNow - freeSince > SecondsUntilSailing) sailing = Run(Sail());
    }

    /// <summary>Whoever closes the panel meanwhile has seen it.</summary>
    IEnumerator<Wait> Sail()
    {
        LocalSaveManager.SetInt(Consts.BP_LastOpenLevel, Pass.m_curentLevel);
        wake.IsOn = true;
        try
        {
            while (shownLevel < Pass.m_curentLevel)
            {
                int level = ++shownLevel;
                steps.GoTo(level - 1, SecondsPerStep);
                Tween.Move(boat, PlaceInBrook(level), SecondsPerStep).With(Ease.InOutSine);
                yield return Wait.Seconds(SecondsPerStep);

                boatLevel.Text = $"{level}";
                Tween.PunchScale(boat, new(0.1f, 0.1f, 0), SecondsOfSwing);
                CardOf(level - 1).Alive()?.Show(level - 1, level);
                CardOf(level).Alive()?.Unlock(level);
            }
        }
        finally
        {
            wake.IsOn = false;
            shownChanges = -1;
        }
    }

    /// <summary>Back to the boat when it is out of sight, and on to the next great gift.</summary>
    void ShowTags()
    {
        var window = scrollView.Node.Get<Panel>()!;
        float Seen(int level) => (PlaceInBrook(level).X - window.ClipOffset.X) / (window.Size.X / 2);     // -1 to 1

        leftTag.IsOn = Seen(Math.Max(1, shownLevel)) < -1;
        int target = Seen(shownLevel) > 1 ? shownLevel : 0;
        foreach (int level in greatLevels)
            if (target == 0 && level >= shownLevel && Seen(level) > 1) target = level;
        rightTag.IsOn = target > 0;
        if (target == 0 || target == rightTarget) return;

        rightTarget = target;
        rightTagLevel.Text = $"{target}";
    }

    public void Event_LeftTag_Tap() => steps.GoTo(Math.Max(0, shownLevel - 1), SecondsPerStep);
    public void Event_RightTag_Tap() => steps.GoTo(rightTarget - 1, SecondsPerStep);
}
