/*
 * Shows a question with two buttons whose texts, looks and actions come from the definition.
 * InitFromDefinition has to run before each showing: it takes over the callbacks and, through
 * QuestionPopup, allows a new answer. Both buttons go through Answer, which runs one callback at
 * most and then asks the popup to close.
 */
namespace Nimbrook;

/// <summary>What a popup with two buttons of any colour says and does.</summary>
public sealed class UIPanelData_CommonPopupDoubleBtn(
    string title, string body, UIBtnType btnLeftType, string btnLeftTxt, UIBtnType btnRightType, string btnRightTxt, Action? btnLeftCallback = null,
    Action? btnRightCallback = null)
    : ModalDialogDefinition(Consts.UIPanel_CommonPopupDoubleBtn)
{
    public string titleStr = title, bodyStr = body, btnLeftTxt = btnLeftTxt, btnRightTxt = btnRightTxt;
    public UIBtnType btnLeftType = btnLeftType, btnRightType = btnRightType;
    public Action? btnLeftCallback = btnLeftCallback, btnRightCallback = btnRightCallback;
}

/// <summary>A popup with two buttons of any colour. Beside them it closes without an answer.</summary>
public sealed class UIPanel_CommonPopupDoubleBtn : QuestionPopup
{
    public Image btnLeft = null!, btnRight = null!;
    public Label btnLeftLabel = null!, btnRightLabel = null!, titleLabel = null!, bodyLabel = null!;

    Action? btnLeftCallback, btnRightCallback;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Clears the mark of the last answer. Without it a panel that is used again would close on
        // a tap but run no callback.
        base.InitFromDefinition(definition);
        var def = (UIPanelData_CommonPopupDoubleBtn)definition;
        (titleLabel.Text, bodyLabel.Text) = (def.titleStr, def.bodyStr);
        (btnLeftCallback, btnRightCallback) = (def.btnLeftCallback, def.btnRightCallback);
        (btnLeftLabel.Text, btnRightLabel.Text) = (def.btnLeftTxt, def.btnRightTxt);
        UIGlobal.SetButtonLook(btnLeft, btnLeftLabel, def.btnLeftType);
        UIGlobal.SetButtonLook(btnRight, btnRightLabel, def.btnRightType);
    }

    public void ClickBtnLeft() => Answer(btnLeftCallback);
    public void ClickBtnRight() => Answer(btnRightCallback);
    /// <summary>
    /// Goes around Answer, so neither callback runs and the caller isn't told.
    /// </summary>
    public void ClickCloseBtn() => ClickCloseBtnEvent();
}
