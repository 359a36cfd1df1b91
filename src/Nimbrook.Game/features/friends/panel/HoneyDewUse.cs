namespace Nimbrook;

/// <summary>Honeydew on the board. A tap on it shows a button above it.</summary>
public sealed class HoneyDewUse : Component
{
    const float Higher = -0.45f;

    Component_ProgressMeter? popup;

    DrawnObject Dew => Node.Get<DrawnObject>()!;

    public void Show()
    {
        if (popup) return;

        popup = Component_ProgressMeter.AddAbove(Dew, Consts.PopUp_HoneyDew, Higher);
        if (popup.Alive()?.ProgressBar.Alive()?.Get<Friend_Honeydew>() is { } button) button.SetDrawobject(Dew);
    }

    public void Hide()
    {
        if (popup) popup.DetachProgressBar();
        popup = null;
    }

    protected override void OnFrame()
    {
        if (popup && (!Dew.Selected || MasterObjectMover.IsDraggingObject)) Hide();
    }
}
