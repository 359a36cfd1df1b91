namespace Nimbrook;

/// <summary>A camp is put in the place of another only by somebody who has typed four digits. Each question has its own.</summary>
public sealed class UIPanelMismatchDataConfirm : PopupUIBase
{
    const int Codes = 9999;

    sealed class Question(CampBackup copy, Action confirmed) : PopupUIBaseData
    {
        public readonly CampBackup Copy = copy;
        public readonly Action Confirmed = confirmed;
    }

    // From the template.
    public Label tipTxt = null!;
    public TextField inputTxt = null!;
    public Node normalConfirmBtn = null!, grayConfirmBtn = null!;

    string randomPasswardStr = "";
    Action? confirmAction;

    internal static void Ask(CampBackup copy, Action confirmed) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_CampCopyConfirm, afferentData: new Question(copy, confirmed));

    public override void InitPanel()
    {
        InitAsPopup();
        inputTxt.Changed = _ => ShowWhetherRight();
        inputTxt.Entered = _ => OnConfirm();
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        var question = (Question)data;
        confirmAction = question.Confirmed;
        randomPasswardStr = $"{Globals.RandomInt(1, Codes):0000}";
        tipTxt.Text = LanguageManager.GetText("Copies/Type").With(question.Copy.Day(), randomPasswardStr);
        inputTxt.Text = "";
        ShowWhetherRight();
    }

    public override void OnShowEnd() => inputTxt.HasFocus = true;

    void ShowWhetherRight() => grayConfirmBtn.IsOn = !(normalConfirmBtn.IsOn = inputTxt.Text == randomPasswardStr);

    public void OnConfirm()
    {
        if (inputTxt.Text != randomPasswardStr) return;

        ClickCloseBtnEvent();
        Once.Call(ref confirmAction);
    }
}
