namespace Nimbrook;

/// <summary>A message on the start screen, where there are no panels yet.</summary>
public sealed class UI_NormalPopup : Component
{
    public Label titleLabel = null!, contentLabel = null!;
    public Button btnOK = null!;

    public void SetInfo(string title, string content, Action? clickOkAction)
    {
        (titleLabel.Text, contentLabel.Text) = (title, content);
        btnOK.Tapped = clickOkAction;
    }
}
