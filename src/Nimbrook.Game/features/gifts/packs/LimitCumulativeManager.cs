/*
 * Sells the pack and keeps the further gifts that its purchases unlock. Three saved values belong
 * together: the number of purchases, the list of claimed gifts, and the end of the week to which
 * both belong. Reads compare that end with the present one and treat values of another week as
 * empty. BuyPackSuccess writes the values, ClaimRightReward extends the list, and SendLeftovers
 * posts what was not taken and sets the number back to 0.
 */
namespace Nimbrook;

/// <summary>Each purchase gives the rewards, and opens the next one of the others.</summary>
public sealed class LimitCumulativeConfig
{
    public string rewards = "", price = "", cumulativeRewards = "", percent = "";
    public int billingID;
}

/// <summary>A pack that can be bought three times a week. Each time one of three further gifts can be taken.</summary>
public static class LimitCumulativeManager
{
    public const int MostPurchases = 3;
    const string LimitCumulativeBuyTimes = "LimitCumulativeBuyTimes";
    const string LastBuyLimitCumulativePackEndTime = "LastBuyLimitCumulativePackEndTime";
    const string ClaimedRightRewardKey = "ClaimedRightRewardKey";
    const string Page = "LimitCumulativePack";

    static readonly PackConfig<LimitCumulativeConfig> config = new("LimitCumulativeConfig");
    /// <summary>
    /// A newcomer gets it on days 3 and 4, later players on Thursday and Friday, as Until and End
    /// are the first days without it.
    /// </summary>
    static readonly PackWeek week = new(First: 3, Until: 5, DayOfWeek.Thursday, DayOfWeek.Saturday);

    public static LimitCumulativeConfig? GetConfig => config.Value;
    public static DateTime GetCurrentPackEndTime => week.Ends;
    public static bool IsOpenLimitCumulativePack => !GameCfgC.IsBlockPayment() && config.IsSwitchedOn && config.Value != null && week.IsNow;

    /// <summary>In this week.</summary>
    public static int buyTimes => IsOfOtherWeek ? 0 : LocalSaveManager.GetInt(LimitCumulativeBuyTimes, 0);
    public static int GetLeftTimes => MostPurchases - buyTimes;
    public static bool CheckIfCanClaim => Enumerable.Range(0, MostPurchases).Any(CanClaim);

    /// <summary>
    /// Compares dates without the time of day. Once a period has ended, Ends already names the next
    /// one, so the old values stop counting at once, though they stay saved for SendLeftovers.
    /// </summary>
    static bool IsOfOtherWeek => LocalSaveManager.GetTime(LastBuyLimitCumulativePackEndTime).Date != GetCurrentPackEndTime.Date;
    static List<int> Claimed => IsOfOtherWeek ? [] : ReadClaimed();
    static List<int> ReadClaimed() => LocalSaveManager.GetString(ClaimedRightRewardKey, "") is { Length: > 0 } list ? QmJson.Deserialize<List<int>>(list) ?? [] : [];

    public static bool IsClaimed(int gift) => Claimed.Contains(gift);
    /// <summary>
    /// Gifts count from 0: after two purchases 0 and 1 can be claimed, and 2 cannot.
    /// </summary>
    public static bool CanClaim(int gift) => gift < buyTimes && !IsClaimed(gift);

    public static void OpenLimitCumulativePanel()
    {
        if (IsOpenLimitCumulativePack) BasePackManager.Open(Consts.UIPanel_LimitCumulativePack, static () => Track(QmAnalyticsHelper.ActionType.Open));
    }

    internal static void Track(QmAnalyticsHelper.ActionType action) => BasePackManager.Track(Page, action, config.Value!.billingID);

    public static void BuyPackSuccess(int billingId, List<GoodsData> goods)
    {
        // Has to come first, since the lines below overwrite the values from which the old week's
        // leftovers are worked out.
        SendLeftovers();
        int times = buyTimes;
        // The list is cleared before the new end is saved; afterwards IsOfOtherWeek is false, and
        // old claims would block this week's gifts.
        if (IsOfOtherWeek) LocalSaveManager.SetString(ClaimedRightRewardKey, "");
        LocalSaveManager.SetInt(LimitCumulativeBuyTimes, Math.Min(times + 1, MostPurchases));
        LocalSaveManager.SetTime(LastBuyLimitCumulativePackEndTime, GetCurrentPackEndTime);
    }

    /// <summary>Of a week that is over.</summary>
    public static void SendLeftovers()
    {
        int bought = LocalSaveManager.GetInt(LimitCumulativeBuyTimes, 0);
        // Without the configuration the gifts cannot be named, so the saved values wait until it
        // is there.
        if (bought == 0 || config.Value == null || !TimeC.Helper.IsOver(LocalSaveManager.GetTime(LastBuyLimitCumulativePackEndTime), BasePackManager.LongestEvent)) return;

        Endings.Run(() =>
        {
            // Reads the saved list directly, because Claimed is empty for another week and gifts
            // already taken would be sent again.
            var taken = ReadClaimed();
            // With two purchases and gift 0 taken, Take keeps 0 and 1, and only 1 is posted.
            Letter.SendLeftovers([.. Gifts.Take(bought).Where((_, gift) => !taken.Contains(gift))], "Board/Icon_LimitCumulativePack");
            // The 0 makes the next call return early, so the letter is not sent each second.
            LocalSaveManager.SetInt(LimitCumulativeBuyTimes, 0);
        }, LastBuyLimitCumulativePackEndTime, ClaimedRightRewardKey);
    }

    static List<GoodsData> Gifts => GoodsData.GetGoodsData(config.Value?.cumulativeRewards);

    public static bool ClaimRightReward(int gift) =>
        CanClaim(gift) && Gifts.ElementAtOrDefault(gift) is { } goods
        && Trade.Claim([goods], RewardFromType.Billing, () => LocalSaveManager.SetString(ClaimedRightRewardKey, QmJson.Serialize((int[])[.. Claimed, gift])!));
}
