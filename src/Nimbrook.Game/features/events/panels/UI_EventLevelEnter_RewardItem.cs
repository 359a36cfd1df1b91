namespace Nimbrook;

/// <summary>One step: its lantern, which fills with light from below, its gift, and the golden one.</summary>
public sealed class UI_EventLevelEnter_RewardItem : Component
{
    // From the template.
    public Image lit = null!;
    public Node glow = null!, price = null!, rays = null!, done = null!, vipDone = null!, vipLock = null!, vipRays = null!;
    public Node again = null!;
    public Label priceLabel = null!, againPrice = null!;
    public UICommonIconItem gift = null!, secondGift = null!, vipGift = null!;

    /// <summary>The gift was taken, and is wanted once more.</summary>
    internal Action? Again;

    /// <param name="before">Points of all steps before it.</param>
    public void Show(ScoreRewardTrack track, int index, int before)
    {
        var step = track.Steps[index];
        Show(track.GiftsOf(step, onlyShow: true), track.VipGiftsOf(step), $"{before + step.goalScore:N0}");
    }

    public void Show(List<GoodsData> gifts, List<GoodsData> vipGifts, string price)
    {
        Fill(gift, gifts[0]);
        secondGift.Node.IsOn = gifts.Count > 1;
        if (gifts.Count > 1) Fill(secondGift, gifts[1]);
        Fill(vipGift, vipGifts[0]);
        priceLabel.Text = price;
    }

    public void UpdateStatus(ScoreRewardTrack track, int index)
    {
        var state = track.scoreRewardList[index];
        float light = state.isCompleted ? 1 : index == track.curRewardIdx && track.curRewardNeedScore > 0 ? track.curRewardCollectedScore / (float)track.curRewardNeedScore : 0;
        lit.Amount = light;
        glow.IsOn = state.isCompleted;
        price.IsOn = !state.isCompleted;
        rays.IsOn = ScoreRewardTrack.CanReceive(state);
        done.IsOn = state.rewardReceivedTimes > 0;
        again.IsOn = Again != null && track.HasAgain(index);
        if (again.IsOn) againPrice.Text = track.PriceAgain(index) is > 0 and var gems ? $"{gems}" : LanguageManager.GetText("Menu/Free");
        vipRays.IsOn = track.isPayVip && ScoreRewardTrack.CanReceiveVip(state);
        vipDone.IsOn = state.rewardReceivedPayTimes > 0;
        vipLock.IsOn = !track.isPayVip;
    }

    /// <summary>Of a land that has gone.</summary>
    /// <param name="isOffered">The first that was not reached.</param>
    public void UpdateReclaimStatus(bool isReached, bool isOffered, bool isPayVip)
    {
        lit.Amount = isReached ? 1 : 0;
        glow.IsOn = done.IsOn = isReached;
        price.IsOn = false;
        rays.IsOn = isOffered;
        vipRays.IsOn = isOffered && isPayVip;
        vipDone.IsOn = isReached && isPayVip;
        vipLock.IsOn = !isPayVip;
    }

    public void Event_Again() => Again?.Invoke();

    static void Fill(UICommonIconItem item, GoodsData goods) => item.InitIconAsync(goods.goodsName, goods.goodsCount);
}
