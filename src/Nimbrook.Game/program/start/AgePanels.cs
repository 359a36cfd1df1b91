namespace Nimbrook;

/// <summary>Tells a minor that the hours for playing are over. He can only leave, and all is saved before.</summary>
public sealed class UIPanel_UnderagePanel : PopupUIBase
{
    public void Quit() => QuenbySdk.ForceQuit();

    protected override void OnFrame()
    {
        if (Input.WentUp(Key.Escape)) Quit();
    }

    public override void TapBeside() { }
}

/// <summary>From which age the game is meant to be played.</summary>
public sealed class UIPanel_12Plus : PopupUIBase
{
    public override void ClickCloseBtnEvent() => UIManager.Instance.CloseUIPanel(this);
}
