/*
 * Shows a message on the start screen and runs an action once it is confirmed.
 */
namespace Nimbrook;

public partial class GameStartUIC
{
    /// <summary>A message over the start screen.</summary>
    public void PopupNormal(string title, string content, Action? confirmed)
    {
        // Without a living loadRoot and its popup nothing is shown, and confirmed is not called.
        if (loadRoot.Alive()?.ui_NormalPopup is not { } popup) return;

        popup.Node.IsOn = true;
        popup.SetInfo(title, content, () =>
        {
            // Hidden before confirmed runs, so that confirmed can open the next message without it
            // being closed again.
            popup.Node.IsOn = false;
            confirmed?.Invoke();
        });
    }
}
