/*
 * Draws the card of one day and claims its gifts on a tap. SetItemInfo has to come first, as the
 * other methods use the day and the panel it stores. What is taken or open stays in ReturnerState
 * and is read afresh at each UpdateItemInfo.
 */
namespace Nimbrook;

/// <summary>One day with its gifts.</summary>
public sealed class UI_ReturnReward_Item : Component
{
    public Node ReceiveMask = null!, Lock = null!, ReceiveBtn = null!, Today = null!;
    public Label day = null!, TimeLeft = null!;
    public Component_Vexa_VideoReward_Item_DrawnObject[] IconItems = [];

    ReturnRewardDataItem DataItem = null!;
    Component_Vexa_FreeRewards father = null!;

    public void SetItemInfo(ReturnRewardDataItem dataItem, Component_Vexa_FreeRewards father)
    {
        (DataItem, this.father, Node.IsOn) = (dataItem, father, true);
        day.Text = LanguageManager.GetText("Script/Login_Bonus_Day").With(dataItem.Index);
        for (int i = 0; i < IconItems.Length; i++) IconItems[i].SetInfoItem(dataItem.RewardList.ElementAtOrDefault(i));
    }

    public void UpdateItemInfo()
    {
        ReceiveMask.IsOn = ReturnerState.IsReceived(DataItem.Index);
        ReceiveBtn.IsOn = Today.IsOn = ReturnerState.CanReceive(DataItem.Index);
        // With rewardUnlockCount 3, day 4 shows the countdown and the lock begins at day 5.
        bool isTomorrow = TimeLeft.Node.Parent!.IsOn = DataItem.Index == ReturnerState.rewardUnlockCount + 1;
        if (isTomorrow) TimeLeft.Text = Tools.GetCurrentDayRemainString();
        Lock.IsOn = DataItem.Index > ReturnerState.rewardUnlockCount + 1;
    }

    public void Event_Receive()
    {
        // Set before the claim, because the gifts are handed out inside TryReceive.
        father.GivesFrom = IconItems;
        if (!ReturnerState.TryReceive(DataItem.Index)) return;

        UpdateItemInfo();
        father.UpdatePIP();
    }
}
