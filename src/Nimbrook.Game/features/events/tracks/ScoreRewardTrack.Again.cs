namespace Nimbrook;

// A gift that was taken can be had once more, for gems. Each film makes it cheaper.
public abstract partial class ScoreRewardTrack
{
    public const int VIDEO_GEM_REDUCE = 15;
    const int SecondsBetweenFilms = 300;

    public bool HasAgain(int step) => EventLevelConfig.Instance.hasGiftsAgain && !Area.IsFestival && Area.IsRunning && scoreRewardList[step].rewardReceivedTimes == 1;

    /// <summary>0 is a present.</summary>
    public int PriceAgain(int step) => Math.Max(0, Steps[step].gemPrice - VIDEO_GEM_REDUCE * scoreRewardList[step].watchVideoTimes);

    /// <summary>The first gift alone, as this land has it: a wonder comes only once.</summary>
    public GoodsData GiftAgain(int step) => Named(Area.Current, [Steps[step].Gifts[0]])[0];

    /// <summary>Paid, given and counted in one step.</summary>
    public TradeResult BuyAgain(int step)
    {
        int price = PriceAgain(step);
        var result = Trade.Buy(CurrencyID.Premium, price, [], Area.ScoreSource, () =>
        {
            if (!HasAgain(step)) return false;

            scoreRewardList[step].rewardReceivedTimes++;
            if (price > 0) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, price);
            Rewards.Give([GiftAgain(step)], Area.ScoreSource, RewardPlace.Home);
            return true;
        });
        if (result == TradeResult.Done) QmAnalyticsHelper.TrackRemains(Area, price > 0 ? "remains_pointdouble" : $"point_reward_double{step + 1}", Math.Max(1, price));
        return result;
    }

    /// <summary>Until the next film. One that lies further ahead comes from a clock that was wrong then.</summary>
    public int SecondsToFilm(int step)
    {
        long since = LocalDB.GetServerSecTimeNow() - scoreRewardList[step].watchVideoSecTime;
        return since is >= 0 and < SecondsBetweenFilms ? (int)(SecondsBetweenFilms - since) : 0;
    }

    public void CountFilm(int step) => OfferClaim.Run(() =>
    {
        scoreRewardList[step].watchVideoTimes++;
        scoreRewardList[step].watchVideoSecTime = LocalDB.GetServerSecTimeNow();
    });
}
