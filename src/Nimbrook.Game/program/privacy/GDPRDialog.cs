/*
 * Shows the privacy dialogs and turns their buttons into calls to the controller.
 * GDPRDialogController finds a dialog by its Type and calls RequestShow, which reads the options,
 * sets texts and buttons and turns the node on. A button then reports an answer through the
 * controller, which tells the listeners and hides the dialog, or asks it to show another dialog
 * directly. What an answer leads to is left to the listeners; written text is checked here for its
 * form alone.
 */
using System.Text.RegularExpressions;

namespace Nimbrook;

/// <summary>One of the dialogs about data and privacy. It checks what is written and hands every answer on.</summary>
public abstract class GDPRDialog : Component
{
    /// <summary>
    /// The controller takes the first dialog below it with the wanted Type, so a second one with
    /// the same Type would not be reached.
    /// </summary>
    public abstract DialogType Type { get; }

    /// <summary>
    /// Looked up anew at each use; a dialog has to sit below a controller, or the calls of its
    /// buttons fail.
    /// </summary>
    internal GDPRDialogController Controller => Node.Above<GDPRDialogController>()!;

    /// <summary>Prepares and shows itself. False when another one is shown in its place.</summary>
    public virtual bool RequestShow(Dictionary<DialogOptions, object> options) => Node.IsOn = true;

    /// <summary>
    /// A missing option, a null and a value of another type all give the fallback, so a wrong type
    /// passes without notice.
    /// </summary>
    protected static T Option<T>(Dictionary<DialogOptions, object> options, DialogOptions option, T otherwise) => options.TryGetValue(option, out object? value) && value is T given ? given : otherwise;

    public void Close() => Controller.HideDialog(true);
}

public sealed class NoticeDialog : GDPRDialog
{
    public PrivacyText noticeBody = null!;

    public override DialogType Type => DialogType.Notice;

    public override bool RequestShow(Dictionary<DialogOptions, object> options)
    {
        Node.IsOn = true;
        noticeBody.Show(Option(options, DialogOptions.EXISTING_PLAYER_FIRST_TIME_AFTER_Nimbrook, false) ? "Notice_BodyForExistingPlayers" : "Notice_BodyForNewPlayers");
        return true;
    }

    public void Accept() => Controller.HideDialogWithTermsOfServiceResult(true);
}

public sealed class ConsentDialog : GDPRDialog
{
    public Node footerAllowDeny = null!, footerOk = null!;
    public ToggleButton consentChangeStatusButton = null!;
    public PrivacyText consentStatusTitle = null!;

    ConsentStatus consentStatus, wipConsentStatus;      // before, and as it is set now

    public override DialogType Type => DialogType.Consent;

    public override bool RequestShow(Dictionary<DialogOptions, object> options)
    {
        Node.IsOn = true;
        // Just one footer is on: Allow and Deny when asked for, otherwise Ok, which is also what a
        // call without options gets.
        footerAllowDeny.IsOn = Option(options, DialogOptions.SHOW_WITH_ALLOW_DENY, false);
        footerOk.IsOn = !footerAllowDeny.IsOn;
        consentStatus = Option(options, DialogOptions.CONSENT_STATUS, ConsentStatus.NO_RESPONSE);
        Set(consentStatus);
        return true;
    }

    /// <summary>
    /// Whatever is not ACCEPT appears as off, so NO_RESPONSE looks like DENY but stays different
    /// for the comparison in Ok.
    /// </summary>
    void Set(ConsentStatus status)
    {
        wipConsentStatus = status;
        consentChangeStatusButton.Turn(status == ConsentStatus.ACCEPT);
        consentStatusTitle.Show(status == ConsentStatus.ACCEPT ? "Consent_On" : "Consent_Off");
    }

    /// <summary>
    /// From NO_RESPONSE the first flip gives ACCEPT and the second DENY; Ok then reports a change,
    /// since DENY is not where it began.
    /// </summary>
    public void Flip() => Set(consentChangeStatusButton.isOn ? ConsentStatus.DENY : ConsentStatus.ACCEPT);
    public void Accept() => Controller.HideDialogWithConsentResult(true);
    public void Deny() => Controller.HideDialogWithConsentResult(false);
    public void Ok() => Controller.HideDialogWithConsentResultWithImmediateSync(wipConsentStatus != consentStatus, wipConsentStatus);
}

public sealed class PrivacySettingsDialog : GDPRDialog
{
    public Node changeConsentStatusButton = null!;

    ConsentStatus consentStatus;

    public override DialogType Type => DialogType.PrivacySettings;

    public override bool RequestShow(Dictionary<DialogOptions, object> options)
    {
        changeConsentStatusButton.IsOn = !Option(options, DialogOptions.SKIP_CONSENT, false);
        consentStatus = Option(options, DialogOptions.CONSENT_STATUS, ConsentStatus.NO_RESPONSE);
        return base.RequestShow(options);
    }

    /// <summary>
    /// The listener is told while the dialog is still current; hiding it then brings up the next of
    /// the queue. A link within a text leaves its dialog open instead.
    /// </summary>
    public void OpenTerms()
    {
        Controller.HandleTermsOfServiceOpenRequest(Type);
        Controller.HideDialog(false);
    }

    public void OpenPolicy()
    {
        Controller.HandlePrivacyPolicyOpenRequest(Type);
        Controller.HideDialog(false);
    }

    /// <summary>
    /// Goes straight to the other dialog: no answer is reported, OnHide is not raised and the queue
    /// is left as it is.
    /// </summary>
    public void ChangeConsent() => Controller.ShowDialog(DialogType.Consent, new() { [DialogOptions.CONSENT_STATUS] = consentStatus });
    public void DeleteMyData() => Controller.ShowDialog(DialogType.DeleteMyData);
    public void ShowMyData() => Controller.HideDialogWithShowMyDataRequest();
}

/// <summary>Asks for a line of text, and says what is wrong with it until it is changed.</summary>
public abstract class WritingDialog : GDPRDialog
{
    public TextField field = null!;
    public Node errorMessage = null!;

    protected override void OnCreated() => field.Changed = _ => errorMessage.IsOn = false;

    protected void ShowEmpty(bool withError)
    {
        Node.IsOn = true;
        field.Text = "";
        // Comes last, because emptying the field can raise Changed, which turns the message off.
        errorMessage.IsOn = withError;
    }
}

public sealed partial class ShowMyDataDialog : WritingDialog
{
    public override DialogType Type => DialogType.ShowMyData;

    public override bool RequestShow(Dictionary<DialogOptions, object> options)
    {
        ShowEmpty(withError: Option(options, DialogOptions.SHOW_ENTER_EMAIL_ERROR, false));
        return true;
    }

    /// <summary>
    /// A text that is no address is passed on as empty, and a ConfirmationDialog opened with that
    /// sends the player back to ShowMyData with the error showing.
    /// </summary>
    public void EnterCode() => Controller.HideDialogWithEnterCodeRequest(IsEmail(field.Text) ? field.Text : "");

    public void Submit()
    {
        if (IsEmail(field.Text)) Controller.HideDialogWithShowMyDataResult(field.Text);
        else errorMessage.IsOn = true;
    }

    internal static bool IsEmail(string text) => Email().IsMatch(text);

    /// <summary>
    /// The part after the @ needs at least one dot and an ending of 2 to 4 signs. The final \z,
    /// unlike $, does not let a line break follow.
    /// </summary>
    [GeneratedRegex(@"^[\w\-.]+@([\w-]+\.)+[\w-]{2,4}\z")]
    private static partial Regex Email();
}

public sealed class ConfirmationDialog : WritingDialog
{
    string email = "";

    public override DialogType Type => DialogType.Confirmation;

    /// <summary>Without an address there is nothing to confirm: it is asked for first.</summary>
    public override bool RequestShow(Dictionary<DialogOptions, object> options)
    {
        email = Option(options, DialogOptions.CONFIRMATION_EMAIL, "");
        if (email != "") ShowEmpty(withError: false);
        else Controller.ShowDialog(DialogType.ShowMyData, new() { [DialogOptions.SHOW_ENTER_EMAIL_ERROR] = true });
        // The call above ran inside the controller's own ShowDialog and has already raised OnShow
        // for ShowMyData, so false keeps the outer call from raising it for Confirmation.
        return email != "";
    }

    public void RequestNewCode() => Controller.HideDialogWithNewCodeRequest(email);

    public void Submit()
    {
        // Whether the code is right is for the listener to say; here it must only not be empty.
        if (field.Text != "") Controller.HideDialogWithConfirmationResult(email, field.Text);
        else errorMessage.IsOn = true;
    }
}

public sealed class SuccessDialog : GDPRDialog
{
    public override DialogType Type => DialogType.Success;
    public void Ok() => Controller.HideDialog(false);
}

public sealed class DeleteMyDataDialog : GDPRDialog
{
    public override DialogType Type => DialogType.DeleteMyData;
    /// <summary>
    /// First of two questions: this one raises OnDeleteDataRequest, the confirmation dialog
    /// OnDeleteDataConfirmedRequest. Cancel is an answer too and is reported as false.
    /// </summary>
    public void Yes() => Controller.HideDialogWithDeleteMyDataRequestResult(true);
    public void Cancel() => Controller.HideDialogWithDeleteMyDataRequestResult(false);
}

public sealed class DeleteMyDataConfirmationDialog : GDPRDialog
{
    public override DialogType Type => DialogType.DeleteMyDataConfirmation;
    public void Yes() => Controller.HideDialogWithDeleteMyDataResult(true);
    public void Cancel() => Controller.HideDialogWithDeleteMyDataResult(false);
}

public sealed class DeletedDataDialog : GDPRDialog
{
    public override DialogType Type => DialogType.DeletedData;
    public void Ok() => Controller.HideDialogWithDeletedDataResult();
}

public sealed class ErrorDialog : GDPRDialog
{
    public PrivacyText errorTitle = null!, errorBody = null!;

    public override DialogType Type => DialogType.Error;

    public override bool RequestShow(Dictionary<DialogOptions, object> options)
    {
        Node.IsOn = true;
        bool connectionError = Option(options, DialogOptions.CONNECTION_ERROR, false);
        errorTitle.Show(connectionError ? "Connection_Error_Title" : "Error_Title");
        errorBody.Show(connectionError ? "Connection_Error_Body" : "Error_Body");
        return true;
    }

    public void Ok() => Controller.HideDialog(false);
}
