namespace Nimbrook;

/// <summary>Unfolds the buttons that are seldom needed, and counts the news behind them while they are folded away.</summary>
public sealed class UI_Infold_Btn : Component
{
    const float Seconds = 0.25f;
    const string Movement = "fold";

    public Node infolderGroup = null!, arrow = null!, Pip = null!;      // filled by the template
    public Label PipCount = null!;

    public bool IsOpen { get; private set; }

    public void Event_Clicked() => Turn(!IsOpen);
    public void ForceUnfold() => Turn(true);
    public void ForceFold() => Turn(false);

    protected override void OnCreated() => (infolderGroup.Scale, infolderGroup.IsOn) = (default, false);

    /// <summary>Also in the middle of the other movement.</summary>
    void Turn(bool open)
    {
        IsOpen = open;
        infolderGroup.IsOn = true;
        if (open) Pip.IsOn = false;
        Tween.Stop(infolderGroup, Movement);
        Tween.Scale(infolderGroup, open ? Vector3.One : default, Seconds).With(open ? Ease.OutBack : Ease.InQuad).Named(Movement).Then(() => infolderGroup.IsOn = IsOpen);
        Tween.Turn(arrow, open ? 180 : 0, Seconds).Named(Movement);
    }

    public void UpdatePip(int news)
    {
        Pip.IsOn = news > 0 && !IsOpen;
        PipCount.Text = news.ToString();
    }
}
