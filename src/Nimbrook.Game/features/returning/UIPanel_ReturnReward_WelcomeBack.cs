namespace Nimbrook;

/// <summary>Greets who was away for long, and leads to his gifts. On the days after they hang on the board.</summary>
public sealed class UIPanel_ReturnReward_WelcomeBack : PopupUIBase
{
    public Label timeLeft = null!;

    int shownSecond = -1;

    public override void InitPanel() => InitAsPopup(UIPriority.Unique);

    protected override void OnFrame() => ReturnerState.ShowTimeLeft(timeLeft, ref shownSecond);

    public void Event_ConfirmClick()
    {
        ClickCloseBtnEvent();
        UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, UIPanel_ReturnReward.Show);
    }
}
