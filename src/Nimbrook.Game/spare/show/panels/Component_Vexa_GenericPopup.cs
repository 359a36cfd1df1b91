namespace Nimbrook;

/// <summary>Tells an answer to whoever asked. The buttons of the popup call it.</summary>
public sealed class Component_Vexa_GenericPopup : Component
{
    Action? onConfirm, onCancel;

    public void Init(Action? onConfirm, Action? onCancel) => (this.onConfirm, this.onCancel) = (onConfirm, onCancel);
    public void OnConfirmClicked() => onConfirm?.Invoke();
    public void OnCancelClicked() => onCancel?.Invoke();
}
