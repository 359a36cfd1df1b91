namespace Nimbrook;

/// <summary>A short word beside a goal: how far it is.</summary>
public sealed class Component_Vexa_GoalProgressPopup : Component
{
    const float SecondsShown = 1.3f, FadeSeconds = 0.2f;
    const string Movement = "progress";

    public Widget bubble = null!;
    public Label m_labelCount = null!;

    Routine? untilHidden;

    /// <summary>It takes the place of the one before.</summary>
    public void Show(Node beside, string countText, bool isComplete)
    {
        HideNow();
        m_labelCount.Text = isComplete ? LanguageManager.GetText("SceneUI/GoalProgress/Completed") : LanguageManager.GetText("SceneUI/GoalProgress/Progress").With(countText);
        Node.WorldPosition = Node.WorldPosition with { Y = beside.WorldPosition.Y };
        bubble.Node.IsOn = true;
        bubble.Alpha = 0;
        Tween.Fade(bubble, 1, FadeSeconds).Named(Movement);
        untilHidden = DelayInvoke.DelayDo(() => { if (this) Tween.Fade(bubble, 0, FadeSeconds).Named(Movement).Then(HideNow); }, SecondsShown);
    }

    public void HideNow()
    {
        untilHidden?.Stop();
        Tween.Stop(bubble.Node, Movement);
        bubble.Node.IsOn = false;
    }
}
