namespace Nimbrook;

/// <summary>One goal: what it is about, how far it is, and its star. A tap tells what to do; at home it takes the star.</summary>
public sealed partial class UI_GoalCell : Component
{
    const float SecondsOfBubble = 2.6f, SecondsOfProgress = 1.3f, FadeSeconds = 0.2f;
    const float AlphaOfMissed = 0.5f;
    const string BubbleMovement = "bubble";

    public Widget card = null!;
    public Component_Vexa_DrawnObjectIcon _icon_item = null!;
    public Label _main_Label = null!;
    public Node _icon_Star = null!, _icon_StarEmpty = null!, _go_tipNew = null!;
    public Widget _com_goalProgressPopup = null!;       // the bubble beside it
    public Widget progress = null!;                     // a short word of how far it is
    public Label m_labelCount = null!, labelProgress = null!;

    int _curIndex;
    Routine? untilHidden;

    Goal? Goal => GoalManager.StarGoals.ElementAtOrDefault(_curIndex);

    public void InitInfo(int index)
    {
        _curIndex = index;
        Node.IsOn = true;
        HideGoalProgress();
    }

    public void UpdateInfo(Goal goal)
    {
        bool wasComplete = _icon_Star.IsOn;
        _icon_item.Show(goal.HasIcon ? goal.IconPrefabName : goal.PrefabName);
        _main_Label.Text = !goal.Complete ? $"{goal.TimesDoneSoFar}/{goal.TimesToComplete}"
            : Game.InALevelArea ? LanguageManager.GetText("SceneUI/GoalProgress/Completed") : LanguageManager.GetText("Goals/Collect");
        _icon_Star.IsOn = goal.Complete;
        _icon_StarEmpty.IsOn = !goal.Complete;
        _go_tipNew.IsOn = !goal.Complete && !goal.EverViewed && Game.Instance.CurrentLevel?.Data is { EverCompleted: false };
        ShowChances(goal);
        if (goal.Complete && !wasComplete) Tween.PunchScale(_icon_Star, new(0.6f, 0.6f, 0), 0.5f);
    }

    /// <summary>A star that cannot be had any more is pale and asks for nothing.</summary>
    public void ShowChances(Goal goal)
    {
        bool isMissed = Game.InALevelArea && !goal.CanStillBeDone;
        card.Alpha = isMissed ? AlphaOfMissed : 1;
        if (isMissed) _go_tipNew.IsOn = false;
    }

    public void CreateProgressEffect() => Glitter(PrefabDB.kPrefabName_Particles_GoalProgressUI, _icon_item.Node);
    public void CreateCompleteEffect() => Glitter(PrefabDB.kPrefabName_Particles_GoalCompleteUI, _icon_Star);

    static void Glitter(string effect, Node place) => Globals.CreateParticlesOverUI(effect, place.Get<Widget>()!, place).Forget();

    public void ShowGoalProgress(Goal goal)
    {
        if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Complete }) return;

        if (goal.Complete) CreateCompleteEffect();
        else CreateProgressEffect();
        if (goal.Complete) Say($"{goal.Text}\n[2F8F4E]{LanguageManager.GetText("SceneUI/GoalProgress/Completed")}[-]");
        else
        {
            labelProgress.Text = $"{LanguageManager.GetText("SceneUI/GoalProgress/Progress")} {goal.CountLabelText}";
            Show(progress, SecondsOfProgress);
        }
        Tween.PunchScale(Node, new(0.08f, 0.08f, 0), 0.4f);
    }

    public void Event_MainAction()
    {
        if (Goal is not { } goal) return;

        if (goal.Complete && !Game.InALevelArea)
        {
            InLevel_UIEventHandler.Instance.OnNextQuestClick(_curIndex, ignoreIncomplete: false);
            return;
        }
        goal.EverViewed = true;
        _go_tipNew.IsOn = false;
        Say($"{goal.Text}\n{(card.Alpha < 1 ? LanguageManager.GetText("SceneUI/GoalProgress/Missed") : goal.HelpText)}");
    }

    void Say(string text)
    {
        m_labelCount.Text = text;
        Show(_com_goalProgressPopup, SecondsOfBubble);
    }

    /// <summary>One at a time.</summary>
    void Show(Widget bubble, float seconds)
    {
        HideGoalProgress();
        bubble.Node.IsOn = true;
        bubble.Alpha = 0;
        Tween.Fade(bubble, 1, FadeSeconds).Named(BubbleMovement);
        untilHidden = DelayInvoke.DelayDo(() => { if (this) Tween.Fade(bubble, 0, FadeSeconds).Named(BubbleMovement).Then(HideGoalProgress); }, seconds);
    }

    public void HideGoalProgress()
    {
        untilHidden?.Stop();
        foreach (var bubble in new[] { _com_goalProgressPopup, progress })
        {
            Tween.Stop(bubble.Node, BubbleMovement);
            bubble.Node.IsOn = false;
        }
    }
}
