namespace Nimbrook;

public partial class UICommonIconItem
{
    public void HideDrawnObject() => SetShown(false);
    public void ShowDrawnObject() => SetShown(true);

    void SetShown(bool shown) => countLabel.Node.IsOn = objNameLabel.Node.IsOn = drawnObjectIcon.Node.IsOn = shown;
}
