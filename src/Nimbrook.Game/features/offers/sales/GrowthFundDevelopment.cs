/*
 * Pays out rewards for stars, once per row of the GrowthFund sheet. LoadGrowthFundData fills the
 * shared GrowthConfig, and the saved flags in receiveFund tell by index which rows were paid.
 * GetIndexReceiveState joins both with the player's stars, and counting, showing and paying all
 * rest on its answer.
 */
using System.Globalization;

namespace Nimbrook;

public enum ReceiveStateID { Error, UnReceive, CanReceive, Received }

/// <summary>What the fund gives to whoever has more stars than this.</summary>
public sealed record GrowthFundData(int id, int limitStar, List<CurrencyItem> rewardList);

/// <summary>Pays for the stars that were won.</summary>
public sealed partial class GrowthFundDevelopment : SaveRecord<QmSyncObject>
{
    enum Keys { IsPayGrowthFund, ReceiveFund }

    List<bool> receiveFund = [];        // shorter than the sheet when that has grown

    public static IReadOnlyList<GrowthFundData> GrowthConfig { get; private set; } = [];

    public bool IsPayGrowthFund { get; private set; } = true;   // nothing sells it

    public int Waiting => GrowthConfig.Count(row => GetIndexReceiveState(row.id) == ReceiveStateID.CanReceive);

    /// <summary>
    /// The id is the row's position, which also picks its saved flag. New rows belong at the end,
    /// or flags would pass to other rows.
    /// </summary>
    public static void LoadGrowthFundData() => GrowthConfig =
        [.. new ExcelTextDatabase().InitByResources("GrowthFund").Rows.Select(static (row, index) => new GrowthFundData(index, row.Cell("star").Int32, Rewards(row.Cell("reward").String)))];

    /// <summary>
    /// Entries that don't fit are dropped without a word: "a,5;b,0;c" leaves only five of a.
    /// </summary>
    static List<CurrencyItem> Rewards(string text)
    {
        var rewards = new List<CurrencyItem>();
        foreach (string entry in text.Split(';'))
            if (entry.Split(',') is [var key, var number] && int.TryParse(number, CultureInfo.InvariantCulture, out int amount) && amount > 0) rewards.Add(new(key, amount));
        return rewards;
    }

    public ReceiveStateID GetIndexReceiveState(int index)
    {
        if (index < 0 || index >= GrowthConfig.Count) return ReceiveStateID.Error;
        if (!IsPayGrowthFund) return ReceiveStateID.UnReceive;
        // An index past the end of the list reads as false, so rows added later count as not yet
        // received.
        if (receiveFund.ElementAtOrDefault(index)) return ReceiveStateID.Received;
        // The limit must be passed, not just met: with a limit of 10, the eleventh star opens the
        // reward.
        return GrowthConfig[index].limitStar < LevelDataManager.TotalStarsEarned ? ReceiveStateID.CanReceive : ReceiveStateID.UnReceive;
    }

    /// <summary>
    /// The state is checked first, so a row that was paid already returns false and gives nothing.
    /// </summary>
    public bool ReceiveGrowthFund(int index) => GetIndexReceiveState(index) == ReceiveStateID.CanReceive && OfferClaim.Run(() =>
    {
        foreach (var reward in GrowthConfig[index].rewardList) reward.GetRewardLucky();
        while (receiveFund.Count <= index) receiveFund.Add(false);
        // The list has just been filled up with false as far as needed: two flags and index 4 make
        // it five long.
        receiveFund[index] = true;
        SaleManager.Instance.SaveSales();
    });

    protected override void Fields(RecordFields f)
    {
        bool isPaid = IsPayGrowthFund;
        // The list is a field and goes in directly, while the property needs a copy that is put
        // back after reading.
        f.Value(Keys.IsPayGrowthFund, ref isPaid).List(Keys.ReceiveFund, ref receiveFund);
        if (f.IsReading) IsPayGrowthFund = isPaid;
    }
}
