namespace Nimbrook;

/// <summary>A popup that takes one answer, however often its buttons are tapped.</summary>
public abstract class QuestionPopup : PopupUIBase, IModalDialog
{
    bool isAnswered;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
    }

    protected override void OnFrame() => PressGreenByEnter();

    public virtual void InitFromDefinition(ModalDialogDefinition definition) => isAnswered = false;

    protected void Answer(Action? callback)
    {
        if (!isAnswered)
        {
            isAnswered = true;
            callback?.Invoke();
        }
        ClickCloseBtnEvent();
    }
}
