using Nimbrook;

namespace MyGame.Task;

/// <summary>A step of the first week, and what it brings.</summary>
public sealed class UI_SDT_RewardItem : Component
{
    public UICommonIconItem _icon = null!;
    public Label _labelPartScore = null!;
    public Node _btnReceive = null!, _taken = null!;

    CommonProgressData step;
    UIPanel_SevenDayTask panel = null!;

    public void SetInfo(CommonProgressData step, UIPanel_SevenDayTask panel)
    {
        (this.step, this.panel, Node.IsOn) = (step, panel, true);
        _labelPartScore.Text = $"{step.ProgressScore}";
        if (step.RewardList.Count > 0) _icon.InitIconAsync(step.RewardList[0].IconName, step.RewardList[0].goodsCount);
    }

    public void Refresh()
    {
        _btnReceive.IsOn = SevenDayTaskManager.Instance.IsReached(step);
        _taken.IsOn = SevenDayTaskManager.Instance.Task_GetProgressReceived >= step.ProgressId;
    }

    public void ReceiveTapped()
    {
        panel.GivesFrom = [_icon];
        if (SevenDayTaskManager.Instance.Task_TryReceiveProgressReward()) panel.RefreshState();
    }
}
