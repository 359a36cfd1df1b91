namespace Nimbrook;

/// <summary>Closes a dialog when the player taps beside it or presses Escape.</summary>
public abstract class OutsideTap : Component
{
    static readonly List<OutsideTap> shown = [];
    static int takenInFrame = -1;
    int shownInFrame;

    public Action? Event_ToCallWhenHideIsActivated;

    /// <summary>One of them answers Escape, or has just done so. The press is not for anybody else.</summary>
    internal static bool TakesEscape => takenInFrame == Time.Frame || shown.Exists(static one => one.IsListening);

    protected virtual bool IsListening => true;

    public abstract void Hide();

    protected override void OnShown()
    {
        shownInFrame = Time.Frame;
        shown.Add(this);
    }

    protected override void OnHidden() => shown.Remove(this);

    protected override void OnFrame()
    {
        if (!IsListening || shownInFrame == Time.Frame) return;     // the tap that opened it

        if (Game.AndroidBackButtonOrESCPressed()) takenInFrame = Time.Frame;
        else if (!IsTappedBeside()) return;

        Hide();
    }

    /// <summary>Another panel is not beside it.</summary>
    protected virtual bool IsTappedBeside()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Began } touch, ..]) return false;
        if (Ui.Pressed(touch.Finger) is not { } tapped) return true;

        for (var node = tapped; node; node = node.Parent)
            if (node == Node || node.Get<Component_Vexa_IsModal>().Alive() != null) return false;
        return true;
    }
}

/// <summary>Fades with its transition, if it has one.</summary>
public sealed class Component_Vexa_CloseWithExternalTap : OutsideTap
{
    public Action? Event_CustomToHideOrDestroy;

    public override void Hide()
    {
        Event_ToCallWhenHideIsActivated?.Invoke();
        Event_CustomToHideOrDestroy?.Invoke();
        if (Node.Get<Component_Vexa_UITransition>().Alive() is { } transition) transition.Hide();
        else Node.IsOn = false;
    }
}
