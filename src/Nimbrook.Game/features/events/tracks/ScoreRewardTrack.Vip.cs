using System.Globalization;

namespace Nimbrook;

// The golden gifts are bought once for each driftland. An order may be granted much later: its note says for which one it was.
public abstract partial class ScoreRewardTrack
{
    public const int EventBillingId = 582, FestivalBillingId = 436;

    const int LeastDays = 2;

    public int BillingId => Area.IsFestival ? FestivalBillingId : EventBillingId;

    string NoteKey => $"vip {BillingId}";
    string WaitsKey => Area.Prefix + "_VipWaits";       // paid for, and no driftland was there to have it
    string BoughtKey => Area.IsFestival ? Consts.Festival_VipBuyTimes : Consts.E_VipBuyTimes;

    /// <param name="action">Shows it, once it is granted.</param>
    /// <param name="over">For a land that has gone; else for the one that is here.</param>
    public void BuyVipBilling(Action action, FinishedTrack? over = null)
    {
        if (over?.IsPayVip ?? isPayVip) return;

        var id = over?.Id ?? Area.Current;
        OfferNotes.Put(NoteKey, string.Create(CultureInfo.InvariantCulture, $"{id},{over?.End ?? Area.End}"));
        var best = EventLevelScoreRewardData.For(id, Area).Reverse().SelectMany(step => VipGiftsOf(id, step)).DistinctBy(static gift => gift.goodsName);
        if (over != null) Billing.SellUntil(TimeC.Cn.FromUnixTime(over.End + EventSettlement.SecondsKept), BillingId, best);       // they come at once
        else Billing.SellPassUntil(TimeC.Cn.FromUnixTime(Area.End), BillingId, best);
        Billing.Instance.MainPayWithCallBack(BillingId, null, action);
    }

    /// <summary>The order was granted, perhaps after a restart.</summary>
    public static void BuySucceedCallBack(int billingId, List<GoodsData> goods) => (billingId == FestivalBillingId ? EventArea.Festival : EventArea.Event).Track.Grant();

    void Grant()
    {
        string? meant = OfferNotes.Take(NoteKey);
        LoadScoreRewardData().Forget();
        if (!isPayVip && EventArea.IsReal(Area.Current) && (meant == null || meant == string.Create(CultureInfo.InvariantCulture, $"{Area.Current},{Area.End}"))) Own();
        else if (EventSettlement.Last(Area.IsFestival) is { IsPayVip: false } over && meant == string.Create(CultureInfo.InvariantCulture, $"{over.Id},{over.End}"))
        {
            var gifts = EventLevelScoreRewardData.For(over.Id, Area).Take(over.Steps).SelectMany(static step => step.VipGifts);
            EventSettlement.SendHome([.. gifts.Select(gift => gift with { goodsName = Area.ObjectOf(over.Id, gift.goodsName) })], over.Id);
            EventSettlement.Keep(Area, over with { IsPayVip = true });
            for (int step = 1; step <= over.Steps; step++) QmAnalyticsHelper.TrackRemains(Area, over.Id, $"bp_reward{step}", 1);
        }
        else LocalSaveManager.SetInt(WaitsKey, 1);
        CountBought();
    }

    internal LastingPurchase Vip => new([BillingId], CanOwn, () => Own());

    /// <summary>A driftland that is about to leave is not worth it: then it is for the next one.</summary>
    bool CanOwn()
    {
        LoadScoreRewardData().Forget();
        return !isPayVip && EventArea.IsReal(Area.Current) && TimeC.Cn.FromUnixTime(Area.End).AddDays(-LeastDays) > TimeC.Cn.Now;
    }

    bool Own()
    {
        Endings.NoteBought(BillingId, RecordKey);
        return isPayVip = true;
    }

    bool TakeWaitingVip()
    {
        bool waits = LocalSaveManager.GetInt(WaitsKey, 0) > 0;
        LocalSaveManager.DeleteKey(WaitsKey);
        return waits;
    }

    /// <summary>For gems, where money isn't asked for. False when there are too few of them.</summary>
    public bool BuyVip()
    {
        if (isPayVip || Trade.Buy(CurrencyID.Premium, BuyVipCost, [], Area.ScoreSource, Own) != TradeResult.Done) return false;

        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, BuyVipCost);
        CountBought();
        QmAnalyticsHelper.TrackRemains(Area, "remain_bpreward", BuyVipCost);
        return true;
    }

    void CountBought()
    {
        int times = LocalSaveManager.GetInt(BoughtKey, 0) + 1;
        LocalSaveManager.SetInt(BoughtKey, times);
        QmAnalyticsHelper.TrackRemains(Area, "bp_reward_buy", times);
    }
}
