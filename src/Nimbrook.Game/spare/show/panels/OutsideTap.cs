namespace Nimbrook;

/// <summary>For panels: closes by an action, and can be told to stay.</summary>
public sealed class ClosePanelByClickExternal : OutsideTap
{
    bool canDestory = true;
    Action? hideAction;

    protected override bool IsListening => canDestory;

    public void SetCanDestory(bool canDestory) => this.canDestory = canDestory;
    public void SetHideAction(Action? hideAction) => this.hideAction = hideAction;

    public override void Hide()
    {
        Event_ToCallWhenHideIsActivated?.Invoke();
        if (hideAction != null) hideAction();
        else Node.IsOn = false;
    }
}
