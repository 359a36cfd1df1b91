/*
 * Hands the popup the node that it keeps as its mask container.
 */
namespace Nimbrook;

public partial class PopupUIBase
{
    public void SetBgMask(Node bgMask) => _bgMaskContainer = bgMask;
}
