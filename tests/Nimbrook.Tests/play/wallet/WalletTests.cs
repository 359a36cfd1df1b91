/*
 * Checks the arithmetic of the wallet: what a credit does to an amount and its cap, how a buff
 * enlarges a storage, and what happens when a storage is built or lost. Each row is one line of
 * text, split into currency, amount, cap and change. Currencies.Init runs first, and the row's
 * amount and cap are then written over what it set.
 */
using System.Globalization;
using Xunit;

namespace Nimbrook.Tests;

public class WalletTests
{
    [Theory]
    // what is there, its cap, what comes, by force or not → what is there then, the cap, what did not fit
    [InlineData("Emblems 98/100 +5", "100/100 3")]
    [InlineData("Emblems 100/100 +5", "100/100 5")]
    [InlineData("Emblems 120/100 +5", "120/100 5")]
    [InlineData("Emblems 120/100 -30", "90/100 0")]
    [InlineData("Energy 30/30 +5!", "35/30 0")]
    [InlineData("Energy 35/30 +1", "35/30 1")]
    [InlineData("Premium 90/100 +20", "110/110 0")]
    [InlineData("Premium 4/100 -10", "0/100 0")]
    [InlineData("IslandPower 0/1 +50", "50/50 0")]
    [InlineData("Premium 2000000000/2000000000 +2000000000", "2147483647/2147483647 0")]
    [InlineData("Stone 5/2147483647 +2147483647!", "2147483647/2147483647 0")]
    [InlineData("Stone 5/300 -2147483647", "0/300 0")]
    public void What_comes_in_and_goes_out(string change, string expected) => Fresh.Start(change, expected, static (change, expected) =>
    {
        string[] parts = change.Split(' ', '/');
        var currency = Enum.Parse<CurrencyID>(parts[0]);
        Currencies.Init();
        Currencies.CurrencyAmounts[currency] = int.Parse(parts[1]);
        Currencies.SetBaseCurrencyCaps(currency, int.Parse(parts[2]));

        // Credit returns what found no room: 98 of 100 takes 2 of 5 and gives back 3. Force goes
        // past the cap, while gems and island power pull their cap up with them. A sum beyond int
        // stops at 2147483647 and a debt stops at 0, and both return 0.
        int left = Currencies.Credit(currency, int.Parse(parts[3].TrimEnd('!'), NumberStyles.AllowLeadingSign), parts[3].EndsWith('!'), "test");
        Assert.Equal(expected, $"{Currencies.GetCurrencyAmount(currency)}/{Currencies.GetBaseCurrencyCaps(currency)} {left}");
    });

    /// <summary>
    /// 3 × 1.5 = 4.5 becomes 4 and 5 × 1.5 = 7.5 becomes 8. The last row is one more than 2^24,
    /// which a float can't hold, so the cap must not pass through one.
    /// </summary>
    [Theory]
    [InlineData(3, 0.5f, 4)]    // halves go to the even neighbour
    [InlineData(5, 0.5f, 8)]
    [InlineData(16_777_217, 0, 16_777_217)]
    public void A_buff_makes_storages_larger(int cap, float buff, int larger) => Assert.Equal(larger, Currencies.WithStorageBuff(cap, buff));

    [Theory]
    [InlineData("Stone 400/400 -50", "350/350")]
    [InlineData("Emblems 400/400 -50", "400/350")]  // coins stay, even when they no longer fit
    [InlineData("Stone 400/400 -500", "300/300")]   // never below what fits without a storage
    [InlineData("Stone 0/2147483647 +50", "0/2147483647")]
    public void A_storage_comes_or_goes(string change, string expected) => Fresh.Start(change, expected, static (change, expected) =>
    {
        string[] parts = change.Split(' ', '/');
        var currency = Enum.Parse<CurrencyID>(parts[0]);
        // This is the floor for the cap: 400 - 500 would be -100, but 300 remains, and the stone
        // is cut to 300 with it.
        Globals.CurrencyBaseStorageAmounts[currency] = 300;
        Currencies.Init();
        Currencies.CurrencyAmounts[currency] = int.Parse(parts[1]);
        Currencies.SetBaseCurrencyCaps(currency, int.Parse(parts[2]));

        Currencies.UpdateCurrencyCap(currency, int.Parse(parts[3], NumberStyles.AllowLeadingSign), true);
        Assert.Equal(expected, $"{Currencies.GetCurrencyAmount(currency)}/{Currencies.GetBaseCurrencyCaps(currency)}");
    });
}
