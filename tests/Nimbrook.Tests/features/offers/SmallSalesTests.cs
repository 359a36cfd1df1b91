/*
 * Tries the gem bank, the daily lottery and the lucky cards that hang on SaleManager, the way a
 * player meets them: by spending, waiting and taking. The tests open a home camp through Enter,
 * push the server clock on with Later and compare the balance of gems or the waiting things before
 * and after. Where something has to outlast a start, two Fresh.Start blocks run one after the
 * other and share the folder, so the second finds only what the first has stored.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SmallSalesTests
{
    /// <summary>Halves go to the even neighbour, and the bank remembers over a start.</summary>
    [Theory]
    [InlineData("30", 1000, 29, 1000)]
    [InlineData("30", 1000, 30, 1500)]
    [InlineData("30", 1001, 30, 1501)]
    [InlineData("7", 1500, 7, 1605)]
    public void Gems_that_were_saved_come_back_with_interest(string term, int gems, int days, int back)
    {
        using var folder = new TemporaryFolder();
        // Static lambdas capture nothing, so folder and numbers are handed in as arguments. For
        // 1001 gems over 30 days the interest is 500.5, which goes to 500, and 1501 come back;
        // 1500 gems over 7 days earn 105.
        Fresh.Start(folder.Path, term, gems, static (folder, term, gems) =>
        {
            using var game = Enter(folder, gems: 5000);
            var bank = SaleManager.Instance.gemBank;
            // Less than 1000, more than 1500 and the terms 1 and 2 are refused, and the untouched
            // 5000 shows that a refusal costs nothing.
            foreach (var (other, count) in new[] { ("30", 999), ("30", 1501), ("1", 1000), ("2", 1000) }) Assert.False(bank.SaveGem(other, count));
            Assert.Equal(5000, Gems);
            Assert.True(bank.SaveGem(term, gems));
            // While one deposit lies in the bank a second is refused, even for another term.
            Assert.False(bank.SaveGem("7", 1000));
            Assert.Equal(5000 - gems, Gems);
        });
        Fresh.Start(folder.Path, term, days, back, static (folder, term, days, back) =>
        {
            using var game = Enter(folder);
            int before = Gems;
            Later(days);
            // One day too early the taking still succeeds, but brings back only the 1000 that were
            // paid in.
            Assert.True(SaleManager.Instance.gemBank.TakeGem(term));
            Assert.False(SaleManager.Instance.gemBank.TakeGem(term));
            Assert.Equal(back, Gems - before);
        });
    }

    /// <summary>Each thing comes once, tier after tier, also when the game was left in between; after the last one the next row lies there.</summary>
    [Fact]
    public void The_lottery_gives_each_thing_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder);
            var lottery = SaleManager.Instance.dailyLottery;
            Assert.Null(lottery.ReceiveRandomReward());
            Draw(lottery, 3);
            Assert.Equal(3, lottery.GetAllRewards().SelectTimeList.Sum());
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder);
            var lottery = SaleManager.Instance.dailyLottery;
            var all = lottery.GetAllRewards();
            Assert.Equal(3, all.SelectTimeList.Take(4).Sum());
            // Three of the first four are gone already, so Count - 4 further draws make Count - 1
            // and leave exactly one.
            Draw(lottery, all.Count - 4);
            Assert.Equal(1, lottery.GetAllRewards().UnSelectCount);
            Draw(lottery, 1);
            Assert.Equal(("2", 0), (lottery.LotteryId, lottery.GetAllRewards().SelectTimeList.Sum()));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Also over the end of a row, and each thing lies in the camp's ball.</summary>
    [Fact]
    public void What_has_come_together_in_the_basket_is_drawn_at_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(folder.Path);
        var lottery = SaleManager.Instance.dailyLottery;
        // Two more than the row holds, so that ReceiveAll must go on into the next row; its second
        // call must add nothing.
        int due = lottery.GetAllRewards().Count + 2;
        for (int day = 0; day < due; day++, Later(1)) lottery.AddLuckTimes();
        int things = Things();
        lottery.ReceiveAll();
        lottery.ReceiveAll();
        Assert.Equal((0, due), (lottery.LuckTimes, Things() - things));
        Assert.Empty(game.Errors);

        static int Things() => GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Sum(static thing => thing.Value);
    });

    [Fact]
    public void Each_tenth_card_and_one_of_ten_is_a_good_one() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(folder.Path, gems: 309);
        var good = LuckyCard.Things.Take(4).ToHashSet();
        var cards = SaleManager.Instance.luckyCard;
        for (int card = 1; card <= 20; card++)
        {
            // These ten come between the fourth and fifth single card and do not shift the count:
            // the tenth and twentieth single cards stay the good ones. All thirty cards together
            // cost 300 of the 309 gems.
            if (card == 5) Assert.Single(cards.TenPump()!, good.Contains);
            Assert.Equal(card % 10 == 0, good.Contains(cards.SinglePump()!));
        }
        Assert.Equal(9, Gems);
        Assert.Null(cards.SinglePump());
        Assert.Equal(9, Gems);
    });

    static int Gems => Currencies.GetCurrencyAmount(CurrencyID.Premium);

    // A game that is tried runs ahead of the clock by which the next one begins.
    static void Later(int days) => TimeC.Server.GetServerTimeSuccess(TimeC.Server.ServerTime + (long)(TimeSpan.FromDays(days) + TimeSpan.FromMinutes(20)).TotalMilliseconds);

    /// <summary>
    /// A luck time has to be added before each draw, since without one ReceiveRandomReward gives
    /// null.
    /// </summary>
    static void Draw(LotteryDailyPackage lottery, int times)
    {
        for (; times > 0; times--)
        {
            lottery.AddLuckTimes();
            Assert.NotNull(lottery.ReceiveRandomReward());
            Later(1);
        }
    }

    static GameHost Enter(string folder, int? gems = null)
    {
        var game = PlayedStart.AtHome(folder);
        // Only the difference is credited, and it may be negative, so the balance ends at the
        // wanted number whatever the camp began with; null leaves it as it is.
        if (gems is { } wanted) Currencies.Credit(CurrencyID.Premium, wanted - Gems, forceAdd: true, "test");
        return game;
    }
}
