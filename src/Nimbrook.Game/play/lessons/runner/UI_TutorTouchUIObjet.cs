namespace Brevin;

/// <summary>The player has to press a control. All else is dark.</summary>
public sealed class UI_TutorTouchUIObjet : UI_TutorAtomBaseData
{
    public string controlParentName = "", ControlName_ = "";   // see InterfaceControls
    public int controlIdx = -1;
    public float controlDelayHighlight, clickDelayDestroy;
    public int animatorState = -1;

    readonly List<Touchable> buttons = [];
    Action<Node>? press;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => turn.Run(async () =>
    {
        Manager.ShowMask();
        await Wait.Seconds(controlDelayHighlight);
        await Wait.Until(static () => !UIManager.IsShowingPanel);
        if (turn.IsOver) return;
        if (InterfaceControls.Find(controlParentName, ControlName_, controlIdx) is not { } control)
        {
            turn.GoOn();
            return;
        }

        Manager.HighLightUIItem(control);
        Manager.PlayAnimator(animator, animatorState);
        control.AllBelow(buttons);
        press = _ => Pressed(turn);
        foreach (var button in buttons) button.Tapped += press;
        if (buttons.Count == 0) turn.GoOn();            // there is nothing to press
        await WaitUntilGone(control, turn);
    });

    void Pressed(TutorTurn turn)
    {
        Leave();
        Manager.HideMask();                             // what the button opens is free
        turn.GoOnAfter(clickDelayDestroy);
    }

    /// <summary>The panel around it was closed, or the button is hidden: nobody could press it any more.</summary>
    static async Task WaitUntilGone(Node control, TutorTurn turn)
    {
        await Wait.Until(() => turn.IsOver || !control || !control.IsShown);
        await Wait.Frame;
        turn.GoOn();
    }

    public override void OnEndTutor() => Leave();

    void Leave()
    {
        foreach (var button in buttons)
            if (button) button.Tapped -= press;
        buttons.Clear();
        Manager.EndHighLightUI();
        Manager.EndTomeTip();
    }
}
