namespace Nimbrook;

/// <summary>One step of a pass that lasts half a week: its points, the free gift below them and the golden one above, which may be two things.</summary>
public sealed class UI_PassStep : Component
{
    public Component_Vexa_DrawnObjectIcon ItemRewardIcon = null!, VIPItemRewardIcon = null!, Double_VIPItemRewardIcon1 = null!, Double_VIPItemRewardIcon2 = null!;
    public Label ItemRewardCount = null!, VIPItemRewardCount = null!, score = null!;
    public Node ReceivedBG = null!, ReceiveBtn = null!, ReceiveParticle = null!, VIPReceivedBG = null!, VIPReceiveBtn = null!, VIPReceiveParticle = null!, VIPBuyLockBG = null!;
    public Image mark = null!;

    PassStep task = null!;
    Action takeAll = null!;

    /// <param name="takeAll">One press takes everything that waits.</param>
    public void SetItemInfo(PassStep task, Action takeAll)
    {
        (this.task, this.takeAll) = (task, takeAll);
        score.Text = $"{task.ScoreToFinish}";
    }

    public void Refresh()
    {
        var (free, vip) = (task.RewardList(isVip: false), task.RewardList(isVip: true));
        bool isDouble = vip.Count > 1;
        mark.PictureName = task.Complete ? "round_green" : "round_violet";
        ItemRewardIcon.Show(task.Receive ? "" : free[0].name);
        VIPItemRewardIcon.Show(task.VipReceive || isDouble ? "" : vip[0].name);
        Double_VIPItemRewardIcon1.Show(task.VipReceive || !isDouble ? "" : vip[0].name);
        Double_VIPItemRewardIcon2.Show(task.VipReceive || !isDouble ? "" : vip[1].name);
        ItemRewardCount.Text = task.Receive ? "" : $"x{free[0].count}";
        VIPItemRewardCount.Text = task.VipReceive ? "" : $"x{vip[0].count}";
        (ReceivedBG.IsOn, VIPReceivedBG.IsOn) = (task.Receive, task.VipReceive);
        ReceiveBtn.IsOn = ReceiveParticle.IsOn = task.IsWaiting(isVip: false);
        VIPReceiveBtn.IsOn = VIPReceiveParticle.IsOn = task.IsWaiting(isVip: true);
        VIPBuyLockBG.IsOn = !task.HasVip;
    }

    public Vector3 PlaceOf(bool isVip) => (isVip ? VIPItemRewardIcon : ItemRewardIcon).Node.WorldPosition;

    public void Event_FreeRewardClicked() => Tapped(isVip: false);
    public void Event_VIPRewardClicked() => Tapped(isVip: true);
    public void Event_VIPRewardClicked2() => Tapped(isVip: true, entry: 1);

    /// <summary>What does not wait is explained. A single gift also lies under the place of the second.</summary>
    void Tapped(bool isVip, int entry = 0)
    {
        var gifts = task.RewardList(isVip);
        if (task.IsWaiting(isVip)) takeAll();
        else UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(gifts[Math.Min(entry, gifts.Count - 1)].name), hideFirstUI: false);
    }
}
