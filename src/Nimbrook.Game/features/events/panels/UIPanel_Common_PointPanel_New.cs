namespace Nimbrook;

/// <summary>The gifts of the driftland on which the player stands.</summary>
public sealed class UIPanel_Common_PointPanel_New : PopupUIBase
{
    // From the template.
    public EventTrackBoard board = null!;
    public Label title = null!;
    public Node shipPlace = null!;

    public override void InitPanel() => InitAsPopup(new() { onlyHomeShip = true, closeToCollectToShipImmediately = false, homeShipPos = shipPlace });

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        title.Text = area.NameOf(area.Current);
        board.Show(area);
    }

    public void Event_Help() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_GameRules);
}
