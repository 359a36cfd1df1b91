using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>A task of the day on its note.</summary>
public sealed class UI_DailyTask_Item : Component
{
    public Label TaskTitle = null!;
    public UI_CommonSlider TaskProgress = null!;
    public UICommonIconItem TaskReward = null!;
    public Component_Vexa_DrawnObjectIcon TaskThing = null!;
    public Node TaskIconObjects = null!;                // where no thing says it, a picture for the type, under its name
    public Node ReceiveBtn = null!, GoToBtn = null!, CompletedBtn = null!, Shine = null!;

    DailyTask task = null!;
    UIPanel_DailyTask notes = null!;

    public void SetItemInfo(DailyTask task, UIPanel_DailyTask notes)
    {
        (this.task, this.notes, Node.IsOn) = (task, notes, true);
        TaskThing.Show(task.Data.Thing);
        foreach (var picture in TaskIconObjects.Children) picture.IsOn = task.Data.Thing == "" && picture.Name == $"{task.Data.TaskType}";
        TaskTitle.Text = LanguageManager.GetText(task.Data.Key_Title).With(task.Data.TimesToComplete);
        if (task.Data.rewardList.Count > 0) TaskReward.InitIconAsync(task.Data.rewardList[0].name, task.Data.rewardList[0].count);
        RefreshTaskItem();
    }

    public void RefreshTaskItem()
    {
        TaskProgress.SetSlider(task.TimesDoneSoFar, task.Data.TimesToComplete);
        ReceiveBtn.IsOn = Shine.IsOn = task.IsWaiting;
        TaskProgress.Node.IsOn = !task.Complete;
        GoToBtn.IsOn = !task.Complete;
        CompletedBtn.IsOn = task.Receive;
    }

    /// <summary>Energy that does not fit is lost, so the player is asked.</summary>
    public void Event_ReceiveClicked()
    {
        int energy = task.Data.Energy;
        if (energy > 0 && Currencies.Energy + energy > Rewards.MostEnergy) UIManager.Show(new ModalDefinition_EnergyStoreLimit(energy, Take), UILayer.PopupFront);
        else Take();
    }

    void Take()
    {
        if (!IsDestroyed) notes.Board.GivesFrom = TaskReward;
        if (!task.TryReceive()) return;

        QmAnalyticsHelper.FirebaseTrackEvent($"dailytask_taskreward_claim{DailyTaskSystem.Instance.HowManyTasksReceivedToday}");
        QmAnalyticsHelper.FirebaseTrackEvent($"dailytask_finish_task{task.Data.TaskID + 1}");
        PayRechargeManager.TryOpenSubscriptionPanel();
        if (IsDestroyed) return;

        RefreshTaskItem();
        notes.Refresh();
    }

    public void Event_GoToClicked()
    {
        UIManager.Instance.CloseUIPanel(notes.Board);
        switch (task.Data.TaskType)
        {
            case TaskType.PlayLevel: LevelManager.Instance.ShowLevelPanel(); break;
            case TaskType.WatchVideo: Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.VideoTab); break;
            case TaskType.BuyItem or TaskType.Diamond: UberShopSystem.OpenUberShop(); break;
            default: Ways.FindWayTo(task.Data.PrefabName, task.Data.TargetCategory, task.Data.GoalType); break;
        }
    }
}
