/*
 * Keeps one privacy dialog on screen and passes from one to the next. ShowDialog replaces the
 * current dialog at once, while HideDialog ends it, reports it through OnHide and takes the next
 * from the queue. A caller fills the queue he gets from BuildQueue and starts it with Dequeue, or
 * lets the hiding of a dialog do so. After hiding, the controller's own node stays on only for a
 * further dialog or the loading indicator.
 */
namespace Nimbrook;

public enum DialogType { None, Notice, Consent, PrivacySettings, ShowMyData, Confirmation, Success, DeleteMyData, DeleteMyDataConfirmation, DeletedData, Error }
public enum DialogOptions { SHOW_WITH_ALLOW_DENY, EXISTING_PLAYER_FIRST_TIME_AFTER_Nimbrook, SKIP_CONSENT, CONFIRMATION_EMAIL, SHOW_ENTER_EMAIL_ERROR, CONSENT_STATUS, CONNECTION_ERROR }
public enum ConsentStatus { NO_RESPONSE, ACCEPT, DENY }

/// <summary>Shows one dialog about data and privacy at a time, then the next of its queue, and tells others what the player answers. It sends and stores nothing.</summary>
public sealed partial class GDPRDialogController : Component
{
    public Node loadingIndicator = null!;

    readonly List<GDPRDialog> dialogs = [];
    GDPRDialog? currentDialog;
    Dictionary<DialogOptions, object>? currentDialogOptions;
    DialogQueue? queue;

    public event Action? OnQueueCompleted;
    public event Action<DialogType>? OnShow;
    public event Action<DialogType, bool>? OnHide;                  // whether with the dialog's close button

    public DialogType CurrentDialogType => currentDialog ? currentDialog!.Type : DialogType.None;

    protected override void OnCreated() => Node.AllBelow(dialogs, hidden: true);

    public void ShowDialog(DialogType dialogType, Dictionary<DialogOptions, object>? options = null)
    {
        // Asking for the dialog already on screen changes nothing, and new options for it are
        // dropped.
        if (dialogType == CurrentDialogType) return;

        if (currentDialog) currentDialog!.Node.IsOn = false;
        Node.IsOn = true;
        (currentDialog, currentDialogOptions) = (dialogs.Find(dialog => dialog.Type == dialogType), options);
        if (currentDialog && currentDialog!.RequestShow(options ?? [])) OnShow?.Invoke(dialogType);
    }

    public void HideDialog(bool closeAction)
    {
        if (currentDialog is not { } dialog) return;

        dialog.Node.IsOn = false;
        OnHide?.Invoke(dialog.Type, closeAction);
        // Must be cleared before Dequeue, or ShowDialog would take a queued dialog of the same
        // type for the current one and ignore it.
        currentDialog = null;
        Dequeue();
        HideWhenIdle();
    }

    void HideWhenIdle() => Node.IsOn = currentDialog || loadingIndicator.IsOn;

    // What is shown next

    public DialogQueue BuildQueue() => queue ??= new();

    public DialogType Dequeue()
    {
        if (queue == null) return DialogType.None;
        // The event is raised whenever an existing queue is found empty, so it can come again
        // after each later dialog; without BuildQueue it does not come.
        if (queue.Take() is not { } next) { OnQueueCompleted?.Invoke(); return DialogType.None; }

        ShowDialog(next.Type, next.Options);
        return next.Type;
    }

    /// <summary>Dialogs that wait; the first is shown next.</summary>
    public sealed class DialogQueue
    {
        readonly List<(DialogType Type, Dictionary<DialogOptions, object>? Options)> stack = [];

        public DialogQueue Add(DialogType type, Dictionary<DialogOptions, object>? options = null)
        {
            stack.Add((type, options));
            return this;
        }

        /// <summary>
        /// Goes before what waits: promoting A and then B shows B first.
        /// </summary>
        public DialogQueue Promote(DialogType type, Dictionary<DialogOptions, object>? options = null)
        {
            stack.Insert(0, (type, options));
            return this;
        }

        internal (DialogType Type, Dictionary<DialogOptions, object>? Options)? Take()
        {
            if (stack.Count == 0) return null;

            var first = stack[0];
            stack.RemoveAt(0);
            return first;
        }
    }
}
