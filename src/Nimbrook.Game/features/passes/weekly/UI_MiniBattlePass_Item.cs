/*
 * Shows one step and passes taps on to its panel. SetItemInfo has to come first, as it sets the
 * task and the panel that all else reads; Refresh can then run as often as the panel likes, since
 * it derives everything from the task and the pass.
 */
namespace Nimbrook;

/// <summary>One step of the merge challenge: its points, the free gift below them and the golden one above, which may be two things.</summary>
public sealed class UI_MiniBattlePass_Item : Component
{
    public Component_Vexa_DrawnObjectIcon ItemRewardIcon = null!, VIPItemRewardIcon = null!, Double_VIPItemRewardIcon1 = null!, Double_VIPItemRewardIcon2 = null!;
    public Label ItemRewardCount = null!, VIPItemRewardCount = null!, score = null!;
    public Node ReceivedBG = null!, ReceiveBtn = null!, ReceiveParticle = null!, VIPReceivedBG = null!, VIPReceiveBtn = null!, VIPReceiveParticle = null!, VIPBuyLockBG = null!;
    public Image mark = null!;

    MiniBattlePassTask task = null!;
    UIPanel_MiniBattlePass panel = null!;

    public void SetItemInfo(MiniBattlePassTask task, UIPanel_MiniBattlePass panel)
    {
        (this.task, this.panel) = (task, panel);
        score.Text = $"{task.Data.ScoreToFinish}";
    }

    public void Refresh()
    {
        // Both lists need at least one entry as long as their gift is not taken, because index 0
        // is read below.
        var (free, vip) = (task.Data.RewardList(isVip: false), task.Data.RewardList(isVip: true));
        // With two golden rewards, vip[0] and vip[1] go to the pair of double icons; with one,
        // vip[0] goes to the single icon.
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
        // Needs the step reached, the second row bought and the gift not yet taken; the free row
        // above needs no purchase.
        VIPReceiveBtn.IsOn = VIPReceiveParticle.IsOn = task.IsWaiting(isVip: true);
        // Depends on the purchase alone, so reached steps stay locked too until the second row is
        // bought.
        VIPBuyLockBG.IsOn = !MiniBattlePassSystem.Instance.isBuyVip;
    }

    /// <summary>
    /// A double golden gift also starts from the place of the single golden icon.
    /// </summary>
    public Vector3 PlaceOf(bool isVip) => (isVip ? VIPItemRewardIcon : ItemRewardIcon).Node.WorldPosition;

    public void Event_FreeRewardClicked() => panel.GiftTapped(task, isVip: false);
    public void Event_VIPRewardClicked() => panel.GiftTapped(task, isVip: true);
    /// <summary>
    /// Entry 1 is the second golden reward, so a tap that only explains needs a list of two. If the
    /// gift waits, the tap takes everything and the entry is not used.
    /// </summary>
    public void Event_VIPRewardClicked2() => panel.GiftTapped(task, isVip: true, entry: 1);
}
