namespace Nimbrook;

/// <summary>A row of the trader's pass: what it gives to everybody, and above it what it gives to whoever has paid.</summary>
public sealed class UI_DailyQuest_Item : Component
{
    public UICommonIconItem RewardItem = null!, VipRewardItem = null!;
    public Node ReceiveBtn = null!, VipReceiveBtn = null!, ReceivedObj = null!, VipReceivedObj = null!, VipLock = null!, Shine = null!, Burst = null!;
    public Image fg1 = null!;                           // the stone of its number
    public Label ItemLevel = null!;

    UIPanel_DailyQuest_new? Father;

    public int ItemIndex { get; private set; }

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    /// <param name="father">Takes what waits. Null in the pass of somebody else.</param>
    public void SetItemInfo(int index, UIPanel_DailyQuest_new? father, IReadOnlyList<DailyQuestRewardDataItem> free, IReadOnlyList<DailyQuestRewardDataItem> vip)
    {
        (ItemIndex, Father) = (index, father);
        Show(RewardItem, free);
        Show(VipRewardItem, vip);
        ItemLevel.Text = $"{index + 1}";
        Node.IsOn = true;

        void Show(UICommonIconItem icon, IReadOnlyList<DailyQuestRewardDataItem> rows)
        {
            if (index < rows.Count) icon.InitIconAsync(rows[index].First.IconName, rows[index].First.goodsCount);
        }
    }

    public void UpdateItemInfo()
    {
        ShowWay(Manager.FinishedRewardCount, Manager.IsBuyVip);
        ReceivedObj.IsOn = Manager.IsTaken(ItemIndex, isVip: false);
        VipReceivedObj.IsOn = Manager.IsTaken(ItemIndex, isVip: true);
        ReceiveBtn.IsOn = Manager.CanTake(ItemIndex, isVip: false);
        VipReceiveBtn.IsOn = Manager.CanTake(ItemIndex, isVip: true);
        Shine.IsOn = ReceiveBtn.IsOn || VipReceiveBtn.IsOn;
    }

    /// <summary>In the pass of a neighbour: whatever he has reached he has taken.</summary>
    public void UpdateHelpItemInfo(int helpFinishCount, bool isHelpVip)
    {
        ShowWay(helpFinishCount, isHelpVip);
        ReceivedObj.IsOn = ItemIndex < helpFinishCount;
        VipReceivedObj.IsOn = ReceivedObj.IsOn && isHelpVip;
    }

    void ShowWay(int finished, bool isVip)
    {
        fg1.PictureName = ItemIndex < finished ? "round_green" : "round_wood";
        VipLock.IsOn = !isVip;
    }

    /// <summary>It has just been reached.</summary>
    public void Celebrate()
    {
        Burst.IsOn = false;
        Burst.IsOn = true;
        RewardItem.drawnObjectIcon.Punch();
        AudioPlayer.PlaySound("BpBook_RewardUpgrade");
    }

    public void Event_Receive() => Father.Alive()?.ReceiveAllReward();
    public void Event_VipReceive() => Father.Alive()?.ReceiveAllReward();
}
