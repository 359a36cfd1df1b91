using Nimbrook;

namespace MyGame.Task;

/// <summary>A task on its note.</summary>
public sealed class UI_SDT_TaskItem : Component
{
    public Label _taskDesc = null!, _labelRewardScore = null!;
    public UI_CommonSlider _taskSlider = null!;
    public UICommonIconItem _taskReward = null!;
    public Node _btnClaim = null!, _btnGo = null!, _goCompleted = null!, _shine = null!, _animStartPos = null!;

    internal CommonTaskData task = null!;
    TaskDaysPanel panel = null!;

    public void SetInfo(CommonTaskData task, TaskDaysPanel panel)
    {
        (this.task, this.panel, Node.IsOn) = (task, panel, true);
        _taskDesc.Text = LanguageManager.GetText(task.Desc).With(task.TimesToComplete);
        _labelRewardScore.Text = $"+{task.RewardScore}";
        if (task.RewardList.Count > 0) _taskReward.InitIconAsync(task.RewardList[0].IconName, task.RewardList[0].goodsCount);
        Refresh();
    }

    public void Refresh()
    {
        _taskSlider.SetSlider(task.TimesDoneSoFar, task.TimesToComplete);
        _btnClaim.IsOn = _shine.IsOn = task.IsWaiting;
        _btnGo.IsOn = task.IsUnComplete && task.JumpPos != JumpPosType.None;
        _goCompleted.IsOn = task.IsCompleted;
    }

    public void ClaimTapped()
    {
        panel.GivesFrom = [_taskReward];
        if (!panel.Manager.Task_TryCompletedTask(task)) return;

        panel.FlyScore(_animStartPos.WorldPosition, task.RewardScore);
        panel.SortTasks();
        panel.RefreshState();
    }

    public void GoTapped() => task.ShowWay();
}
