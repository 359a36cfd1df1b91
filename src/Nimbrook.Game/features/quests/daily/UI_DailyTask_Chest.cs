namespace Nimbrook;

/// <summary>One of the chests below the tasks of the day.</summary>
public sealed class UI_DailyTask_Chest : Component
{
    public UICommonIconItem icon = null!;
    public Node SelectChestBG = null!, ReceiveChestBG = null!, CollectedChestBG = null!, day = null!, link = null!;      // the last to the next one

    const float SizeOfToday = 1.2f;

    UIPanel_DailyTask tasks = null!;

    public void SetInfo(int index, UIPanel_DailyTask tasks)
    {
        this.tasks = tasks;
        if (DailyTaskData.DayRewards.ElementAtOrDefault(index) is not { } reward) { Node.IsOn = false; return; }

        int today = DailyTaskSystem.ChestOfToday;
        bool canTake = index == today && DailyTaskSystem.Instance.CanTakeChest;
        icon.InitIconAsync(reward.IconName, reward.goodsCount);
        icon.drawnObjectIcon.Node.On().Tapped = _ => Event_ChestReceive();
        CollectedChestBG.IsOn = index < today || index == today && DailyTaskSystem.ChestTakenToday;
        link.IsOn = index < today;
        ReceiveChestBG.IsOn = canTake;
        SelectChestBG.IsOn = day.IsOn = index == today && !canTake && !CollectedChestBG.IsOn;
        Node.Scale = new(SelectChestBG.IsOn ? SizeOfToday : 1);
    }

    /// <summary>Another than the one that can be taken tells what may be in it.</summary>
    public void Event_ChestReceive()
    {
        if (!ReceiveChestBG.IsOn)
        {
            icon.OnInfo();
            return;
        }
        tasks.Board.GivesFrom = icon;
        if (DailyTaskSystem.Instance.TryTakeChest()) tasks.Refresh();
    }
}
