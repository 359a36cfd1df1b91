namespace Nimbrook;

/// <summary>Greets who was away for long, and leads to his gifts. On the days after they hang on the board.</summary>
public sealed class UIPanel_ReturnReward_WelcomeBack : PopupUIBase
{
    public Label timeLeft = null!;

    int shownSecond = -1;

    public override void InitPanel() => InitAsPopup(UIPriority.Unique);

    /// <summary>It goes with the last of its days.</summary>
    protected override void OnFrame()
    {
        if (ReturnerState.ShowTimeLeft(timeLeft, ref shownSecond) && !ReturnerState.returnRewardOpen) ClickCloseBtnEvent();
    }

    public void Event_ConfirmClick()
    {
        ClickCloseBtnEvent();
        UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, UIPanel_ReturnReward.Show);
    }
}
