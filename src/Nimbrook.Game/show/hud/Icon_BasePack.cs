namespace Nimbrook;

/// <summary>An offer beside the board: what is sold, how long it stays, and a red dot while something can be taken. The HUD finds its place and refreshes it.</summary>
public sealed class Icon_BasePack : UI_HudButton
{
    const float Room = 92;                                      // for a picture of any size

    /// <summary>The line of an offer in the table of buttons. At home it lies at Odda's, while the offer is open.</summary>
    /// <param name="picture">Of what is sold: an icon, or any thing of the world.</param>
    /// <param name="ends">By the server's clock.</param>
    /// <param name="isNew">The player has not looked at what it has now.</param>
    public static HudButton Of(
        string name, int order, string picture, Action open, Func<bool> isOpen,
        Func<DateTime>? ends = null, Func<bool>? canTake = null, Action? seen = null, Func<bool>? isNew = null) => new(name, HudRow.Offers)
    {
        Shelf = Shelf.Shop, Order = order, Icon = picture, Tapped = open, Shows = place => place.IsAHomeArea && isOpen(), Ends = ends, Seen = seen,
        News = canTake == null ? null : () => canTake() ? HudButton.Mark : isNew?.Invoke() == true ? HudButton.New : 0,
    };

    /// <summary>After a purchase or a claim, so that no icon waits for the next second.</summary>
    public static void RefreshState() => UIPanel_MainPanel.Current?.RefreshButtons();

    public override void Refresh(HudButton button)
    {
        base.Refresh(button);
        icon.ShowFitted(button.IconNow?.Invoke() ?? button.Icon, Room);
    }
}
