/*
 * Turns each answer from a dialog into an event and then clears the way for the next dialog. The
 * HideDialogWith methods differ only in the event they raise and its arguments; all run through
 * Hide, which ends in HideDialog. The Handle methods and OpenLink raise an event alone, so the
 * dialog stays until somebody hides it.
 */
namespace Nimbrook;

// What the player answers. Who listens is told first; what he queues is then shown in place of the dialog.
public sealed partial class GDPRDialogController
{
    public event Action<bool>? OnTermOfServiceResult, OnConsentResult, OnDeleteDataRequest, OnDeleteDataConfirmedRequest;
    public event Action<bool, ConsentStatus>? OnConsentResultWithImmediateSync;     // whether it changed, and what it is
    public event Action<string>? OnShowMyData, OnRequestCode, OnRequestNewCode;     // by e-mail
    public event Action<string, string>? OnConfirmation;                            // e-mail and code
    public event Action? OnShowMyDataRequest, OnDeletedDataResult;
    public event Action<DialogType>? OnTermsOfServiceOpenRequest, OnPrivacyPolicyOpenRequest, OnCorvanePrivacyPolicyOpenRequest, OnLegalAdsOpenRequest;

    /// <summary>
    /// With no listener the event is skipped and the dialog is hidden all the same.
    /// </summary>
    public void HideDialogWithTermsOfServiceResult(bool accepted) => Hide(() => OnTermOfServiceResult?.Invoke(accepted));
    public void HideDialogWithConsentResult(bool allowed) => Hide(() => OnConsentResult?.Invoke(allowed));
    public void HideDialogWithConsentResultWithImmediateSync(bool changed, ConsentStatus status) => Hide(() => OnConsentResultWithImmediateSync?.Invoke(changed, status));
    public void HideDialogWithShowMyDataResult(string email) => Hide(() => OnShowMyData?.Invoke(email));
    public void HideDialogWithConfirmationResult(string email, string code) => Hide(() => OnConfirmation?.Invoke(email, code));
    public void HideDialogWithNewCodeRequest(string email) => Hide(() => OnRequestNewCode?.Invoke(email));
    public void HideDialogWithEnterCodeRequest(string email) => Hide(() => OnRequestCode?.Invoke(email));
    public void HideDialogWithShowMyDataRequest() => Hide(() => OnShowMyDataRequest?.Invoke());
    public void HideDialogWithDeleteMyDataResult(bool confirmed) => Hide(() => OnDeleteDataConfirmedRequest?.Invoke(confirmed));
    public void HideDialogWithDeleteMyDataRequestResult(bool confirmed) => Hide(() => OnDeleteDataRequest?.Invoke(confirmed));
    public void HideDialogWithDeletedDataResult() => Hide(() => OnDeletedDataResult?.Invoke());

    public void HandleTermsOfServiceOpenRequest(DialogType from) => OnTermsOfServiceOpenRequest?.Invoke(from);
    public void HandlePrivacyPolicyOpenRequest(DialogType from) => OnPrivacyPolicyOpenRequest?.Invoke(from);

    /// <summary>
    /// The name comes from the link that a PrivacyText found under the pointer; a name not listed
    /// here does nothing.
    /// </summary>
    internal void OpenLink(string link, DialogType from)
    {
        switch (link)
        {
            case "tosLink": HandleTermsOfServiceOpenRequest(from); break;
            case "privacyPolicyLink": HandlePrivacyPolicyOpenRequest(from); break;
            case "corvanePrivacyPolicyLink": OnCorvanePrivacyPolicyOpenRequest?.Invoke(from); break;
            case "legalAds": OnLegalAdsOpenRequest?.Invoke(from); break;
        }
    }

    /// <summary>
    /// The order matters, as HideDialog takes the next dialog from the queue: what a listener
    /// queues during tell can be shown at once, what came later would wait. A listener should queue
    /// rather than call ShowDialog, because HideDialog would hide the dialog just shown.
    /// </summary>
    void Hide(Action tell)
    {
        tell();
        HideDialog(false);
    }
}
