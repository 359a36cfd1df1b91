/*
 * Offers three packs for a few days a week and closes when one of them is bought. The only saved
 * state is the end of the period in which the player bought; while it falls on the same date as
 * the present end, IsOpenThreeChooseOnePack is false. BuyPackSuccess saves it when the payment
 * arrives.
 */
namespace Nimbrook;

public sealed class ThreeChooseOneConfig
{
    public ThreeChooseOneItemConfig item_small = new(), item_mid = new(), item_big = new();

    public int[] BillingIds => [item_small.billingID, item_mid.billingID, item_big.billingID];
}

/// <summary>The gems come first among the rewards.</summary>
public sealed class ThreeChooseOneItemConfig
{
    public string rewards = "", originPrice = "", price = "", percent = "";
    public int billingID;
}

/// <summary>Three packs of which the player can buy one. Then they are gone until the next week.</summary>
public static class ThreeChooseOneManager
{
    public const string LastBuyPackEndTimeKey = "LastBuyPackEndTimeKey";
    const string Page = "ThreeChooseOnePack";

    static readonly PackConfig<ThreeChooseOneConfig> config = new("ThreeChooseOneConfig");
    /// <summary>
    /// Days 5 and 6 for a newcomer, Monday and Tuesday later on.
    /// </summary>
    static readonly PackWeek week = new(First: 5, Until: 7, DayOfWeek.Monday, DayOfWeek.Wednesday);

    public static ThreeChooseOneConfig? GetConfig => config.Value;
    public static DateTime GetCurrentPackEndTime => week.Ends;
    /// <summary>
    /// An open order for any of the three closes the offer as well, so a second pack cannot be
    /// chosen while the first payment is on its way.
    /// </summary>
    public static bool IsOpenThreeChooseOnePack => !GameCfgC.IsBlockPayment()
        && config.IsSwitchedOn
        && config.Value != null
        && week.IsNow
        && !CheckIfHasBuyThisPack
        && !config.Value.BillingIds.Any(Billing.HasOpenOrder);

    static bool CheckIfHasBuyThisPack => LocalSaveManager.GetTime(LastBuyPackEndTimeKey).Date == GetCurrentPackEndTime.Date;

    public static void OpenThreeChooseOnePanel()
    {
        if (IsOpenThreeChooseOnePack) BasePackManager.Open(Consts.UIPanel_ThreeChooseOnePack, static () => Track(QmAnalyticsHelper.ActionType.Open));
    }

    internal static void Track(QmAnalyticsHelper.ActionType action) => BasePackManager.Track(Page, action, config.Value!.BillingIds);

    /// <summary>A payment that arrives between two weeks does not close the next one.</summary>
    public static void BuyPackSuccess(int billingId, List<GoodsData> goods)
    {
        // Between two periods Ends already names the coming one, and saving it would count that
        // one as bought.
        if (week.IsNow) LocalSaveManager.SetTime(LastBuyPackEndTimeKey, GetCurrentPackEndTime);
    }
}
