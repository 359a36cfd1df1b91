/*
 * Switches icon, name and count of an item together, and lets the count move to another label.
 */
namespace Nimbrook;

public partial class UICommonIconItem
{
    public void HideDrawnObject() => SetShown(false);
    public void ShowDrawnObject() => SetShown(true);

    void SetShown(bool shown) => countLabel.Node.IsOn = objNameLabel.Node.IsOn = drawnObjectIcon.Node.IsOn = shown;

    /// <summary>The count stands on another label from now on.</summary>
    public void SetCountLabel(Label label, int count)
    {
        // The old label goes off first, or its number would stay visible beside the new one.
        countLabel.Node.IsOn = false;
        countLabel = label;
        UpdateCountLabel(count);
    }
}
