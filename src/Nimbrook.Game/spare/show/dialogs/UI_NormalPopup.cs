/*
 * Fills in the popup's title and content, and replaces what its OK button does.
 */
namespace Nimbrook;

public partial class UI_NormalPopup
{
    public void SetInfo(string title, string content, Action? clickOkAction)
    {
        (titleLabel.Text, contentLabel.Text) = (title, content);
        btnOK.Tapped = clickOkAction;
    }
}
