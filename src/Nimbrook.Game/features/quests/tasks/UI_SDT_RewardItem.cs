using Nimbrook;

namespace MyGame.Task;

/// <summary>A step, and what it brings.</summary>
public sealed class UI_SDT_RewardItem : Component
{
    public UICommonIconItem _icon = null!;
    public Label _labelPartScore = null!;
    public Node _btnReceive = null!, _taken = null!;

    CommonProgressData step;
    TaskDaysPanel panel = null!;

    public void SetInfo(CommonProgressData step, TaskDaysPanel panel)
    {
        (this.step, this.panel, Node.IsOn) = (step, panel, true);
        _labelPartScore.Text = $"{step.ProgressScore}";
        if (step.RewardList.Count > 0) _icon.InitIconAsync(step.RewardList[0].IconName, step.RewardList[0].goodsCount);
    }

    public void Refresh()
    {
        _btnReceive.IsOn = panel.Manager.IsReached(step);
        _taken.IsOn = panel.Manager.Task_GetProgressReceived >= step.ProgressId;
    }

    public void ReceiveTapped()
    {
        panel.GivesFrom = [_icon];
        if (panel.Manager.Task_TryReceiveProgressReward()) panel.RefreshState();
    }
}
