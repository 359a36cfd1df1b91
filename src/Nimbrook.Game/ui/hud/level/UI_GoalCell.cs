/*
 * Shows one of GoalManager.StarGoals with icon, count, star and a bubble of text. InitInfo ties
 * the cell to an index, UpdateInfo draws the goal it is handed, and a tap arrives in
 * Event_MainAction, which finds the goal by that index. Both kinds of bubble text go through Say,
 * which shares one timer and one tween name, so a new text replaces the one before.
 */
namespace Nimbrook;

/// <summary>One goal: what it is about, how far it is, and its star. A tap tells what to do; at home it takes the star.</summary>
public sealed partial class UI_GoalCell : Component
{
    const float SecondsOfBubble = 2.6f, FadeSeconds = 0.2f;
    const string BubbleMovement = "bubble";

    public Component_Vexa_DrawnObjectIcon _icon_item = null!;
    public Label _main_Label = null!;
    public Node _icon_Star = null!, _icon_StarEmpty = null!, _go_tipNew = null!;
    public Widget _com_goalProgressPopup = null!;       // the bubble beside it
    public Label m_labelCount = null!;

    int _curIndex;
    Routine? bubble;

    /// <summary>
    /// Looked up at each use, so it follows changes of the list; an index out of range gives null,
    /// and a tap then does nothing.
    /// </summary>
    Goal? Goal => GoalManager.StarGoals.ElementAtOrDefault(_curIndex);

    public void InitInfo(int index)
    {
        _curIndex = index;
        Node.IsOn = true;
        _com_goalProgressPopup.Node.IsOn = false;
    }

    public void UpdateInfo(Goal goal)
    {
        // Read before the star is set below, so that the star jumps only when the goal turns
        // complete, not at each later update.
        bool wasComplete = _icon_Star.IsOn;
        _icon_item.Show(goal.HasIcon ? goal.IconPrefabName : goal.PrefabName);
        _main_Label.Text = goal.Complete ? LanguageManager.GetText("SceneUI/GoalProgress/Completed") : $"{goal.TimesDoneSoFar}/{goal.TimesToComplete}";
        _icon_Star.IsOn = goal.Complete;
        _icon_StarEmpty.IsOn = !goal.Complete;
        // The mark needs an open goal, never viewed, in a level never completed; without a current
        // level the pattern fails and there is no mark.
        _go_tipNew.IsOn = !goal.Complete && !goal.EverViewed && Game.Instance.CurrentLevel?.Data is { EverCompleted: false };
        if (goal.Complete && !wasComplete) Tween.PunchScale(_icon_Star, new(0.6f, 0.6f, 0), 0.5f);
    }

    public void ShowGoalProgress(Goal goal)
    {
        if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Complete }) return;

        Say(goal.Complete ? $"{goal.Text}\n[2F8F4E]{LanguageManager.GetText("SceneUI/GoalProgress/Completed")}[-]" : $"{goal.Text}\n{LanguageManager.GetText("SceneUI/GoalProgress/Progress")} {goal.CountLabelText}");
        Tween.PunchScale(Node, new(0.08f, 0.08f, 0), 0.4f);
    }

    public void Event_MainAction()
    {
        if (Goal is not { } goal) return;

        // Only a finished goal outside a level area goes on to OnNextQuestClick. A finished goal
        // inside a level shows its help like an open one.
        if (goal.Complete && !Game.InALevelArea)
        {
            InLevel_UIEventHandler.Instance.OnNextQuestClick(_curIndex, ignoreIncomplete: false);
            return;
        }
        goal.EverViewed = true;
        _go_tipNew.IsOn = false;
        Say($"{goal.Text}\n{goal.HelpText}");
    }

    void Say(string text)
    {
        // The old timer must go first, or it would fade out the new text before its time is over.
        bubble?.Stop();
        m_labelCount.Text = text;
        _com_goalProgressPopup.Node.IsOn = true;
        _com_goalProgressPopup.Alpha = 0;
        // A fade still under way would pull at the same alpha as the new one.
        Tween.Stop(_com_goalProgressPopup.Node, BubbleMovement);
        Tween.Fade(_com_goalProgressPopup, 1, FadeSeconds).Named(BubbleMovement);
        // The 2.6 seconds run from the start of the fade-in, which takes 0.2, so the text stands
        // in full for about 2.4. The cell may be gone when the timer fires, hence the check.
        bubble = DelayInvoke.DelayDo(() => { if (this) Tween.Fade(_com_goalProgressPopup, 0, FadeSeconds).Named(BubbleMovement).Then(HideGoalProgress); }, SecondsOfBubble);
    }

    public void HideGoalProgress()
    {
        // When the bubble is hidden early, a timer left running would still start a fade on it.
        bubble?.Stop();
        _com_goalProgressPopup.Node.IsOn = false;
    }
}
