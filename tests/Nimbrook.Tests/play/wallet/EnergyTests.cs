using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class EnergyTests
{
    const int Cycle = 300;

    static void Begin(int energy)
    {
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Energy] = 30;
        Currencies.k_energyEveryNSeconds = Cycle;
        Currencies.Init();
        Currencies.CurrencyAmounts[CurrencyID.Energy] = energy;
    }

    /// <summary>Energy before, seconds since the next one was due → energy, seconds until the next.</summary>
    [Theory]
    [InlineData("10 -5", "10 5")]
    [InlineData("10 10", "11 290")]
    [InlineData("10 650", "13 250")]
    [InlineData("29 650", "30 300")]        // full: the next one waits for the first that is spent
    [InlineData("35 650", "35 300")]
    [InlineData("10 -90000", "10 300")]     // the clock was a day ahead
    public void Energy_comes_back_by_the_clock(string before, string after) => Fresh.Start(before, after, static (before, after) =>
    {
        string[] given = before.Split(' ');
        Begin(int.Parse(given[0]));
        Currencies.s_nextEnergyTime = new(-int.Parse(given[1]));

        Currencies.UpdateEnergyFromAppointment();
        string[] expected = after.Split(' ');
        Assert.Equal(int.Parse(expected[0]), Currencies.Energy);
        Assert.InRange(Currencies.s_nextEnergyTime!.SecondsLeft, int.Parse(expected[1]) - 2, int.Parse(expected[1]));
    });

    [Fact]
    public void The_strongest_buff_still_takes_a_second_for_each() => Fresh.Start(static () =>
    {
        Begin(energy: 10);
        Currencies.s_nextEnergyTime = new(-2);
        BuffImproveManager.Instance.AddBuff(new(BuffImproveID.Dragon_Energe_Recovery, 1, BuffTimeTypeID.TimeEnd, 60, 0, false, "test"));

        Currencies.UpdateEnergyFromAppointment();
        Assert.InRange(Currencies.Energy, 13, 14);
    });

    /// <summary>Energy and gems before; filled up or seven more → energy and gems.</summary>
    [Theory]
    [InlineData("3 100 fill", "30 46")]
    [InlineData("3 53 fill", "3 53")]
    [InlineData("30 100 fill", "30 100")]   // came back while the player was asked
    [InlineData("28 100 more", "35 86")]
    public void Energy_for_gems(string before, string after) => Fresh.Start(before, after, static (before, after) =>
    {
        string[] given = before.Split(' ');
        App.Settings = new MemoryStore();
        new PlayedBoard(".").LetSave();
        Begin(int.Parse(given[0]));
        Currencies.k_energyCostInPremium = 2;
        Currencies.CurrencyAmounts[CurrencyID.Premium] = int.Parse(given[1]);

        if (given[2] == "fill") Currencies.Event_EnergyRefillPurchaseRequested();
        else Currencies.Event_EnergyBoostPurchaseRequested();
        Assert.Equal(after, $"{Currencies.Energy} {Currencies.Premium}");
    });
}
