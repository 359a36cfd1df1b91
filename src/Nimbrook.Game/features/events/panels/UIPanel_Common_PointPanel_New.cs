namespace Nimbrook;

/// <summary>The gifts of the driftland on which the player stands.</summary>
public sealed class UIPanel_Common_PointPanel_New : PopupUIBase
{
    // From the template.
    public EventTrackBoard board = null!;
    public Label title = null!, timeLeft = null!;
    public Node shipPlace = null!;

    long shownSecond = -1;

    public override void InitPanel() => InitAsPopup(new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace });

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        title.Text = area.NameOf(area.Current);
        board.Show(area);
    }

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (now == shownSecond || EventArea.Here is not { } area) return;

        shownSecond = now;
        timeLeft.Text = UIGlobal.GetFormatTime((int)Math.Max(0, area.End - now));
    }

    public void Event_Help() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_GameRules);
}
