namespace Nimbrook;

public static partial class MysteryBoxManager
{
    /// <summary>
    /// What was drawn, in this order. It is the player's already. Null, and nothing is spent, without enough tickets or after the last draw of the day.
    /// </summary>
    /// <param name="times">1 or 10. A free draw is used for a single one.</param>
    public static List<RewardData>? PlayDice(int times)
    {
        CheckIfNeedRefresh();
        bool isFree = times == 1 && GetFreeDrawState;
        if (!IsValid || GetDrawTimes >= limitDrawTimes || !isFree && GetTicketAmount < times) return null;

        var drawn = new List<RewardData>();
        bool isGiven = OfferClaim.Run(() =>
        {
            if (isFree) LocalSaveManager.SetBool(FreeDrawState, false);
            else LocalSaveManager.SetInt(TicketAmount, GetTicketAmount - times);
            LocalSaveManager.SetInt(TodayDrawTimes, GetDrawTimes + times);
            LocalSaveManager.SetTime(LastDrawTime, TimeC.Cn.Now);

            while (drawn.Count < times) drawn.Add(PlayDice());
            Rewards.Give(drawn.ConvertAll(static entry => entry.reward), RewardFromType.Default, show: RewardShow.Nothing);
        });
        if (!isGiven) return null;

        QmAnalyticsHelper.TrackMysteryBox(isFree ? "free" : times == 1 ? "one" : "ten", string.Join(" ,", drawn.Select(static entry => entry.reward.goodsName)) + " ");
        return drawn;
    }

    /// <summary>The tenth draw after the last special reward is a special one again.</summary>
    static RewardData PlayDice()
    {
        int withoutSpecial = LocalSaveManager.GetInt(AccumulateTimes, 0) + 1;
        var special = Pool.Where(static entry => entry is { isSpReward: true, weight: > 0 }).ToList();
        var drawn = Pick(withoutSpecial >= DrawsUntilSpecial && special.Count > 0 ? special : Pool);
        LocalSaveManager.SetInt(AccumulateTimes, drawn.isSpReward ? 0 : withoutSpecial);
        return drawn;
    }

    static RewardData Pick(IReadOnlyList<RewardData> from)
    {
        int left = Globals.RandomInt(1, from.Sum(static entry => entry.weight));
        return from.First(entry => (left -= entry.weight) <= 0);
    }

    /// <summary>The chance of a plain draw.</summary>
    public static float GetDrawProbability(RewardData entry) => (float)entry.weight / Pool.Sum(static entry => entry.weight);

    public static string GetSpRewardName => string.Join(", ", Pool.Where(static entry => entry.isSpReward).Select(static entry => MatchObjectDefinition.GetDefinition(entry.reward.goodsName)?.Name).OfType<string>());
}
