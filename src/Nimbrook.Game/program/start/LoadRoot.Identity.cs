/*
 * Holds the start back until the player's identity is verified, and tells minors whether they may
 * play now. UI_CheckShowIdentityVerification opens the form and waits on GameLoginC.IDVerify;
 * Click_RealNameVerified hands name and number to the SDK, and UI_IdVerifyResult sets the outcome
 * that can end that wait. ShowIdVerifyTipsPanel waits in the same way, for agreedUnderage.
 */
namespace Nimbrook;

public sealed partial class LoadRoot
{
    public Node uipanel_RealNameVerified = null!, ui_VerifyFail = null!, uipanel_12Plus = null!, uipanel_UnderagePanel = null!;
    public TextField input_name = null!, input_idCard = null!;
    public Node btn_UnderageOK = null!, btn_UnderageQuit = null!, txt_Welcome = null!, txt_Hours = null!;

    /// <summary>
    /// The number as it was sent, so that typing on while the answer is pending does not change
    /// whose birthday is read.
    /// </summary>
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

    /// <summary>Nobody needs them any longer.</summary>
    void ForgetNumber() => submittedId = input_name.Text = input_idCard.Text = "";

    public void CloseVerify()
    {
        ForgetNumber();
        uipanel_RealNameVerified.IsOn = false;
        // IDVerify stays as it was, so the check that waits for Success goes on waiting.
        GameLoginC.IdVerifyState = IdVerifyState.Cancel;
        LetEnter();
    }

    /// <summary>Shows how the verification went and gives the record of it.</summary>
    public Dictionary<string, object?> UI_IdVerifyResult(IdVerifyState idState)
    {
        long born = long.MaxValue;
        // Success counts only with a readable birthday; otherwise it becomes Fail here, before the
        // state is stored, since storing Success would end the wait. Without a sent number the one
        // in the field is read.
        if (idState == IdVerifyState.Success && !TimeC.Helper.TryReadBirthday(submittedId != "" ? submittedId : input_idCard.Text, out born)) idState = IdVerifyState.Fail;
        GameLoginC.IdVerifyState = idState;
        GameLoginC.IDVerify = idState.ToString();
        if (idState != IdVerifyState.Success)
        {
            // The fields keep their text, so the player can correct it and send it again.
            submittedId = "";
            ShowTip(ui_VerifyFail);
            return new() { [GameLoginC.VerifyKey] = GameLoginC.IDVerify };
        }
        // Only now, as the birthday above was read from this number.
        ForgetNumber();
        uipanel_RealNameVerified.IsOn = btnEnter.Node.IsOn = false;
        ShowTip(ui_VerifySuccess);
        GameLoginC.birthDate = born;
        return new() { [GameLoginC.VerifyKey] = GameLoginC.IDVerify, [GameLoginC.BirthDate] = $"{born}" };
    }

    /// <summary>Within the hours that minors may play they can go on, otherwise only leave.</summary>
    public async Task ShowIdVerifyTipsPanel(bool isInLimitTime)
    {
        btn_UnderageOK.IsOn = txt_Welcome.IsOn = isInLimitTime;
        btn_UnderageQuit.IsOn = txt_Hours.IsOn = !isInLimitTime;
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
