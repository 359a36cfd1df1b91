namespace Nimbrook;

/// <summary>The last place of a full line of buttons: brings out those behind it, and puts them away again.</summary>
public sealed class UI_MoreButtons : Component
{
    const float SecondsOpen = 5;

    public HudRow row;                          // filled by the template
    public Label count = null!;
    public Node pip = null!;

    int behind;
    bool hasNews;
    Routine? closing;

    public bool IsOpen { get; private set; }

    public void Event_Clicked()
    {
        closing?.Stop();
        IsOpen = !IsOpen;
        CommonUISystem.Instance.mainPanel!.RefreshButtons();
    }

    /// <summary>Something comes to one of them.</summary>
    public void OpenForAWhile()
    {
        Event_Clicked();
        closing = DelayInvoke.DelayDo(() => { if (this) PutAway(); }, SecondsOpen);
    }

    /// <summary>The player has chosen one.</summary>
    public void PutAway()
    {
        if (IsOpen) Event_Clicked();
    }

    /// <summary>The line is looked through anew.</summary>
    public void Begin() => (behind, hasNews) = (0, false);

    public void PutBehind(bool hasNews) => (behind, this.hasNews) = (behind + 1, this.hasNews || hasNews && !IsOpen);

    public void Show(Vector3 place)
    {
        Node.IsOn = behind > 0;
        Node.Position = place;
        pip.IsOn = hasNews;
        count.Text = IsOpen ? "–" : $"+{behind}";
    }

    public void Hide() => Node.IsOn = IsOpen = false;
}
