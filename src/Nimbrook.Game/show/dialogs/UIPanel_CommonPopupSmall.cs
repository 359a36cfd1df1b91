/*
 * Shows a message with one button in one of three colours, and treats closing it as an answer too.
 * InitFromDefinition sets texts, colour and callbacks and allows a new answer. OK and cancel both
 * go through Answer, so only the first of them has an effect beyond closing.
 */
namespace Nimbrook;

/// <summary>What a small popup with one coloured button says and does.</summary>
public sealed class UIPanelData_CommonPopupSmall(string title, string body, UIBtnType uiBtnType, string btnTxt, Action? OKCallback = null, Action? cancelCallback = null)
    : ModalDialogDefinition(Consts.UIPanel_CommonPopupSmall)
{
    public string titleStr = title, bodyStr = body, btnTxt = btnTxt;
    public UIBtnType uiBtnType = uiBtnType;             // green, blue or red
    public Action? OKCallback = OKCallback, cancelCallback = cancelCallback;
}

/// <summary>A small popup with one coloured button.</summary>
public sealed class UIPanel_CommonPopupSmall : QuestionPopup
{
    public Node closeBtn = null!, greenBtn = null!, blueBtn = null!, redBtn = null!;
    public Label greenBtnLabel = null!, blueBtnLabel = null!, redBtnLabel = null!, titleLabel = null!, bodyLabel = null!;

    Action? OKCallback, cancelCallback;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var def = (UIPanelData_CommonPopupSmall)definition;
        (titleLabel.Text, bodyLabel.Text) = (def.titleStr, def.bodyStr);
        (OKCallback, cancelCallback) = (def.OKCallback, def.cancelCallback);
        (greenBtn.IsOn, blueBtn.IsOn, redBtn.IsOn) = (def.uiBtnType == UIBtnType.Green, def.uiBtnType == UIBtnType.Blue, def.uiBtnType == UIBtnType.Red);
        // All three labels can take the text because at most one button is on; a type other than
        // these three leaves none on.
        greenBtnLabel.Text = blueBtnLabel.Text = redBtnLabel.Text = def.btnTxt;
    }

    public void Event_OK() => Answer(OKCallback);
    public void Event_Cancel() => Answer(cancelCallback);
    /// <summary>
    /// A tap outside counts as cancelling and runs cancelCallback, while
    /// UIPanel_CommonPopupDoubleBtn leaves such a tap to its base class.
    /// </summary>
    public override void TapBeside() => Event_Cancel();
}
