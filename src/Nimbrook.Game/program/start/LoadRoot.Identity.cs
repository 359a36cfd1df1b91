namespace Nimbrook;

public sealed partial class LoadRoot
{
    public Node uipanel_RealNameVerified = null!, ui_VerifyFail = null!, uipanel_12Plus = null!, uipanel_UnderagePanel = null!;
    public TextField input_name = null!, input_idCard = null!;
    public Node btn_UnderageOK = null!, btn_UnderageQuit = null!;

    string submittedId = "";
    bool agreedUnderage;

    /// <summary>Ends when the player is verified; closing the form does not.</summary>
    public async Task UI_CheckShowIdentityVerification(string idVerify)
    {
        if (GameCfgC.NeedSkipIdentityVerification() || idVerify == nameof(IdVerifyState.Success)) return;

        uipanel_RealNameVerified.IsOn = true;
        await Wait.Until(static () => GameLoginC.IDVerify == nameof(IdVerifyState.Success));
    }

    public void Click_RealNameVerified()
    {
        if (input_name.Text == "" || input_idCard.Text == "") return;

        submittedId = input_idCard.Text;
        QuenbySdk.WXVerify(input_name.Text, submittedId);
    }

    public void CloseVerify()
    {
        uipanel_RealNameVerified.IsOn = false;
        GameLoginC.IdVerifyState = IdVerifyState.Cancel;
        LetEnter();
    }

    /// <summary>Shows how the verification went and gives the record of it.</summary>
    public Dictionary<string, object?> UI_IdVerifyResult(IdVerifyState idState)
    {
        GameLoginC.IdVerifyState = idState;
        if (idState != IdVerifyState.Success)
        {
            ShowTip(ui_VerifyFail);
            return new() { [GameLoginC.VerifyKey] = idState.ToString() };
        }
        uipanel_RealNameVerified.IsOn = false;
        ShowTip(ui_VerifySuccess);
        GameLoginC.birthDate = TimeC.Helper.ConverIDNumToDate(submittedId != "" ? submittedId : input_idCard.Text);
        return new() { [GameLoginC.VerifyKey] = idState.ToString(), [GameLoginC.BirthDate] = GameLoginC.birthDate.ToString() };
    }

    /// <summary>Within the hours that minors may play they can go on, otherwise only leave.</summary>
    public async Task ShowIdVerifyTipsPanel(bool isInLimitTime)
    {
        btn_UnderageOK.IsOn = isInLimitTime;
        btn_UnderageQuit.IsOn = !isInLimitTime;
        uipanel_UnderagePanel.IsOn = true;
        await Wait.Until(() => agreedUnderage);
    }

    public void UnderageOK()
    {
        uipanel_UnderagePanel.IsOn = false;
        agreedUnderage = true;
    }

    public void UnderageQuit() => QuenbySdk.ForceQuit();
    public void Click12Plus() => uipanel_12Plus.IsOn = true;
    public void Close12Plus() => uipanel_12Plus.IsOn = false;
}
