namespace Nimbrook;

// The player may keep it out of the way: then only its tab looks out at the edge.
public sealed partial class Component_ObjectInfoBar
{
    static readonly Vector3 hiddenAt = new(0, -300, 0), tuckedAt = new(0, -192, 0), besideWords = new(110, 0, 0);

    public Node arrow = null!;                          // on the tab; points where a tap sends the plate

    /// <summary>Who says something stands at its left.</summary>
    static Vector3 Place => !Game.Instance.ShowingObjectInfoBar ? tuckedAt : TomeTip.IsBesidePlate ? besideWords : default;

    public void ShowHideButtonPressed()
    {
        Game.Instance.ShowingObjectInfoBar = !Game.Instance.ShowingObjectInfoBar;
        Rise();
        if (!Game.Instance.ShowingObjectInfoBar) TomeTip.ShowGameTip("Tip_InfoBar");
    }

    void Rise(float secondsUntilShown = 0)
    {
        bool isHidden = !ChooseContainer.IsOn;
        ChooseContainer.IsOn = true;
        arrow.Turn = Game.Instance.ShowingObjectInfoBar ? 90 : -90;
        Tween.Stop(ChooseContainer, Moving);
        Tween.Move(ChooseContainer, Place, RiseSeconds).With(Ease.OutBack).After(isHidden ? secondsUntilShown : 0).Named(Moving);
    }
}
