/*
 * Runs the privacy dialogs from a developer page with scripted reactions. Open lists the tools,
 * Show creates the controller on first use, and Listen attaches the reactions to its events. A
 * reaction reports the answer through Tell and may promote the next dialog; since the controller
 * raises the event before it takes from the queue, that dialog follows at once. Accepting the
 * notice, for instance, leads to Consent, and the answer there to PrivacySettings.
 */
namespace Nimbrook;

/// <summary>For developers: the privacy dialogs, with somebody who plays the other side and lists each answer. Players do not meet them.</summary>
static class PrivacyTools
{
    const string Address = "Prefabs/Vexa/Popup/DataPolicy", GoodCode = "1234";
    const float SecondsToReturn = 0.2f;                 // into the game, which then asks for the computer's language

    static GDPRDialogController? controller;

    /// <summary>
    /// None has no dialog and Confirmation needs an address, so neither is offered; Confirmation is
    /// reached by way of ShowMyData.
    /// </summary>
    public static void Open() => DeveloperPage.List("Data policy",
    [
        .. Enum.GetValues<DialogType>().Where(static type => type is not (DialogType.None or DialogType.Confirmation)).Select(static type => new DeveloperTool($"{type}", () => Show(type))),
        .. Enum.GetValues<SupportedLanguage>().Select(static language => new DeveloperTool($"notice in {language}", () => DelayInvoke.DelayDo(() =>
        {
            // Has to come after the focus has returned: PrivacyText switches to the system's
            // language at that moment and would undo this choice.
            Translator.SwitchTranslation(language);
            Show(DialogType.Notice);
        }, SecondsToReturn))),
    ]);

    internal static void Show(DialogType type)
    {
        if (!controller)
        {
            // Listen is called only together with creation; a second call on the same controller
            // would run its reactions twice.
            controller = Assets.Get<Template>(Address)!.Create(UIManager.GetUIParent(UILayer.MostTop)).Get<GDPRDialogController>()!;
            Listen(controller);
        }
        controller!.ShowDialog(type);
    }

    static void Listen(GDPRDialogController dialogs)
    {
        // The controller hands out this same queue each time, so the handlers can hold on to it.
        var next = dialogs.BuildQueue();
        dialogs.OnTermOfServiceResult += accepted => Then($"terms: {accepted}", () => next.Promote(DialogType.Consent, new() { [DialogOptions.SHOW_WITH_ALLOW_DENY] = true }));
        dialogs.OnConsentResult += allowed => Then(
            $"consent: {allowed}",
            () => next.Promote(DialogType.PrivacySettings, new() { [DialogOptions.CONSENT_STATUS] = allowed ? ConsentStatus.ACCEPT : ConsentStatus.DENY }));
        dialogs.OnConsentResultWithImmediateSync += (changed, status) => Tell($"consent: {status}{(changed ? ", changed" : "")}");
        dialogs.OnShowMyDataRequest += () => Then("wants to see the data", () => next.Promote(DialogType.ShowMyData));
        dialogs.OnShowMyData += email => Then("gave an address", () => Confirm(email));
        dialogs.OnRequestCode += email => Then("has a code", () => Confirm(email));
        dialogs.OnRequestNewCode += email => Then("wants a new code", () => Confirm(email));
        dialogs.OnConfirmation += (_, code) => Then("gave a code", () => next.Promote(code == GoodCode ? DialogType.Success : DialogType.Error));
        // A refusal queues nothing; if nothing else waits, the controller then hides itself.
        dialogs.OnDeleteDataRequest += confirmed => Then($"delete: {confirmed}", () => { if (confirmed) next.Promote(DialogType.DeleteMyDataConfirmation); });
        dialogs.OnDeleteDataConfirmedRequest += confirmed => Then($"really delete: {confirmed}", () => { if (confirmed) next.Promote(DialogType.DeletedData); });
        dialogs.OnDeletedDataResult += static () => Tell("has seen that all is gone");
        dialogs.OnTermsOfServiceOpenRequest += static _ => Tell("opens the terms");
        dialogs.OnPrivacyPolicyOpenRequest += static _ => Tell("opens the privacy policy");
        dialogs.OnLegalAdsOpenRequest += static _ => Tell("opens the page about adverts");

        // With an empty address the dialog sends the player back to ShowMyData.
        void Confirm(string email) => next.Promote(DialogType.Confirmation, new() { [DialogOptions.CONFIRMATION_EMAIL] = email });
    }

    static void Then(string answer, Action queue)
    {
        Tell(answer);
        queue();
    }

    static void Tell(string answer)
    {
        Log.Info($"data policy: {answer}");
        Cheats.Tell(answer);
    }
}
