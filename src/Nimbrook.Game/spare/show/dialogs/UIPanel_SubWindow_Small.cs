/*
 * Stores the actions for buying and closing together, so each call replaces both, also with null.
 */
namespace Nimbrook;

public partial class UIPanel_SubWindow_Small
{
    public void SetCallBack(Action? buyBtnCallBack, Action? closeBtnCallBack) => (this.buyBtnCallBack, this.closeBtnCallBack) = (buyBtnCallBack, closeBtnCallBack);
}
