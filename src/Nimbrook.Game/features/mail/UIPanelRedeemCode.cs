namespace Nimbrook;

/// <summary>Takes a code from a letter.</summary>
public sealed class UIPanelRedeemCode : PopupUIBase
{
    const int ShortestCode = 3;

    public TextField inputTxt = null!;
    public Button requestBtn = null!;

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Redeem_Code, UILayer.Popup);

    public override void InitPanel()
    {
        InitAsPopup(cycle: UICycleType.Cycle);
        inputTxt.Entered = _ => OnConfirm();
    }

    public override void OnShowBegin() => ResetRequestState();

    public override void OnShowEnd() => inputTxt.HasFocus = true;

    public void OnConfirm()
    {
        if (!requestBtn.IsOn) return;
        if (inputTxt.Text.Length < ShortestCode)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/RedeemCode/Failure"));
            return;
        }

        requestBtn.IsOn = false;
        RedeemCodeC.Instance.VerifyRedeemCode(inputTxt.Text, ClickCloseBtnEvent, ResetRequestState).Forget();
    }

    void ResetRequestState()
    {
        if (IsDestroyed) return;

        (inputTxt.Text, requestBtn.IsOn) = ("", true);
    }
}
