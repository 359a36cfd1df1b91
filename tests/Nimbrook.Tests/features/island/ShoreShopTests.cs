using System.Globalization;
using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ShoreShopTests
{
    static readonly DateTimeOffset wednesday = new(2031, 5, 7, 10, 0, 0, TimeSpan.FromHours(8));

    static void SetClock(DateTimeOffset now) => TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());

    static GameHost Camp(string folder)
    {
        var game = PlayedStart.Begin(folder);
        PlayedStart.Enter(game);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        PlayedStart.SkipLessons(game);
        SetClock(wednesday);
        return game;
    }

    [Fact]
    public void Each_helping_of_vigour_costs_more_until_prices_begin_anew() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        (Currencies.Emblems, Currencies.Premium) = (5000, 5000);
        int vigour = ShoreBoard.Vigour, bought = 0;
        var now = wednesday;
        // helpings and hours, with the price after each
        foreach (var (step, price) in new[] { ("buy", "1000 Emblems"), ("23:50", "1000 Emblems"), ("buy", "30 Premium"), ("buy", "60 Premium"),
            ("23:49", "60 Premium"), ("0:01", "1000 Emblems"), ("buy", "30 Premium") }
            .Concat(Enumerable.Range(2, 6).Select(static count => ("buy", $"{count * 30} Premium"))).Append(("buy", "210 Premium")))
        {
            if (step != "buy") SetClock(now += TimeSpan.Parse(step, CultureInfo.InvariantCulture));
            else if (UI_EnergyShop_Btn.Buy(UI_EnergyShop_Btn.Price) == TradeResult.Done) bought++;
            Assert.Equal(price, $"{UI_EnergyShop_Btn.Price.Amount} {UI_EnergyShop_Btn.Price.Currency}");
        }
        Assert.Equal(TradeResult.SoldOut, UI_EnergyShop_Btn.Buy((CurrencyID.Emblems, 1000)));          // the price rose behind the question
        Assert.Equal((11, vigour + 1100), (bought, ShoreBoard.Vigour));
    });

    [Theory]
    [InlineData("09:30", "07:00", true, "10:00")]
    [InlineData("09:30", "08:30", false, "12:00")]
    [InlineData("10:00", "07:00", false, "12:00")]
    [InlineData("23:30", "07:00", false, "1.08:00")]
    [InlineData("09:30", "14:00", false, "12:00")]                      // the clock was set back a little …
    [InlineData("09:30", "300.00:00", true, "10:00")]                   // … or was wrong when the last card was turned
    public void A_card_can_be_turned_once_in_each_part_of_the_day(string now, string last, bool expected, string nextChange)
    {
        var today = new DateTime(2031, 5, 7);
        var time = today + TimeSpan.Parse(now, CultureInfo.InvariantCulture);
        Assert.Equal(expected, IslandLuckyDraw.CheckTimeTreeReward(today + TimeSpan.Parse(last, CultureInfo.InvariantCulture), time));
        Assert.Equal(today + TimeSpan.Parse(nextChange, CultureInfo.InvariantCulture), IslandLuckyDraw.NextChange(expected, time));
    }

    [Fact]
    public void What_was_on_a_card_does_not_come_again_that_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        int vigour = ShoreBoard.Vigour;
        LuckyDrawDefinition.Load(DrawnSheet.Of("""
            Uid | Reward | Weights_1 | Weights_2 | Weights_3 | Weights_4
            often | 30 | 1 | 1 | 1 | 1
            never | 50 | 0 | 0 | 0 | 0
            """));
        SetClock(wednesday.AddHours(-1));
        Assert.Equal(30, IslandLuckyDraw.Draw(4)!.Reward);
        Assert.Null(IslandLuckyDraw.Draw(1));
        SetClock(wednesday.AddHours(3));
        Assert.Null(IslandLuckyDraw.Draw(4));                           // it lies open
        Assert.Equal(50, IslandLuckyDraw.Draw(1)!.Reward);
        SetClock(wednesday.AddHours(8));
        Assert.Null(IslandLuckyDraw.Draw(2));                           // nothing is left
        Assert.Equal(vigour + 80, ShoreBoard.Vigour);
    });

    [Theory]
    // days after Wednesday, 10 o'clock, on which the player looks → whether the pack is there
    [InlineData("0 0.99 1.01", "yes yes no")]
    [InlineData("3 4 5", "no no yes")]                                  // weekend, and the next Monday
    [InlineData("0 buy 0.1 7", "yes no yes")]
    [InlineData("0 buy 364", "yes yes")]                                // the same week of the next year
    public void A_pack_for_workdays_comes_once_a_week(string looks, string expected) => Fresh.Start(looks, expected, static (looks, expected) =>
    {
        App.Settings = new MemoryStore();
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland_Mine, false);
        var seen = new List<string>();
        foreach (string look in looks.Split(' '))
            if (look == "buy") DemonIslandManager.Workday.BuySucceedCallBack();
            else
            {
                SetClock(wednesday.AddDays(double.Parse(look, CultureInfo.InvariantCulture)));
                seen.Add(DemonIslandManager.Workday.Check() ? "yes" : "no");
            }
        Assert.Equal(expected, string.Join(' ', seen));
    });

    /// <summary>Whoever comes at every hour gets seven days of it, and can buy it again on the eighth.</summary>
    [Fact]
    public void A_card_for_a_week_gives_vigour_on_seven_days() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        int vigour = ShoreBoard.Vigour;
        IslandMenu_ItemDefinition.LoadDefinitions(DrawnSheet.Of("""
            Save ID | Orrin ID | Tag | Reward | Key-PackName | Currency | Order | Subscription Days | Purchase Limit CD | Purchase Times | Cost
            week | | | 30 | | Premium | 1 | 7 | 7 | 1 | 60
            small | 453 | | 100 | | Billing | 2 | | 1 | 2 |
            """));
        Currencies.Premium = 100;
        var (card, small) = (Component_Vexa_IslandMenu.MenuItemDefinitions[0], Component_Vexa_IslandMenu.MenuItemDefinitions[1]);
        Assert.Equal(TradeResult.Done, card.Buy(60));
        for (int hour = 1; hour < 24 * 7 - 10; hour++)
        {
            SetClock(wednesday.AddHours(hour));
            card.TryReceive();
            Assert.NotEqual(TradeResult.Done, card.Buy(0));
        }
        Assert.Equal(vigour + 7 * 30, ShoreBoard.Vigour);
        SetClock(wednesday.AddDays(7));
        Assert.False(card.TryReceive());
        Assert.Equal(IslandMenu_ItemDefinition.CardState.ToBuy, card.State);

        for (int i = 0; i < 2; i++) Component_Vexa_IslandMenu.BuySucceedCallBack(453);          // no shop is open
        Assert.Equal(0, small.Left);
    });

    /// <summary>Nobody hatches on the shore. Chests cost more with each that lies there, and both come back.</summary>
    [Fact]
    public void The_shore_sells_eggs_for_home_and_chests_for_here() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        IslandTools.CrossOver();
        Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
        IslandTools.SkipLessons();
        (Currencies.Emblems, Currencies.Premium) = (5000, 5000);
        ShopWare egg = UberShopSystem.WaresOf(ShopTab.Egg).First(), chest = UberShopSystem.WaresOf(ShopTab.Chest).First();
        int price = chest.GetCurrentCost();
        UberShopSystem.OpenAt(ShopTab.Egg);
        game.Seconds(1);
        game.Tap("Eggs/Shelves/Cards/Card/Plate");
        game.Seconds(1);
        game.Tap("UIPanel_ConfirmPurchase/Container/Pay");
        game.Seconds(1);
        Assert.Contains(GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME), waiting => waiting.Key.prefabName == egg.PrefabName);
        Assert.Equal((true, "Back tomorrow"), (egg.IsSoldOut, egg.SoldOutText));

        UberShopSystem.OpenAt(ShopTab.Chest);
        game.Seconds(1);
        for (int i = 0; i < 3; i++)
        {
            game.Tap("Chests/Shelves/Cards/Card/Plate");
            game.Seconds(1);
        }
        Assert.Equal((3, true), (GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_ISLAND).Single(waiting => waiting.Key.prefabName == chest.PrefabName).Value, chest.IsSoldOut));
        Assert.NotNull(DrawnObject.CreateInFreeCell(chest.PrefabName).Result);
        Assert.True(chest.GetCurrentCost() > price);
        UberShopSystem.UpdateIslandItemsShop(force: true);
        Assert.False(chest.IsSoldOut);
        Assert.Empty(game.Errors);
    });

    /// <summary>The first time with Wick's help. What he leads to costs nothing.</summary>
    [Fact]
    public void Whoever_has_no_vigour_left_finds_a_helping() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        var lessons = UI_TutorManager.Instance;
        LocalDB.SetFirstLoginTime(new(2020, 1, 1));
        IslandTools.CrossOver();
        foreach (var step in Enum.GetValues<TutorStep>())
            if (UI_TutorManager.IsOfIsland(step) && step != TutorStep.Tip_DemonIsland_EnergyShop) lessons.UpdateTutorState(step, false);
        Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
        game.Seconds(5);
        Assert.False(UIManager.HasUI());
        Currencies.IslandEnergy = 0;

        var rock = DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.obstacle).OfType<ObstacleObject>().First(static rock => !rock.Dead && !rock.InFog);
        rock.ClickFreeToClear();
        Assert.True(lessons.IsTutoring(TutorStep.Tip_DemonIsland_EnergyShop));
        var player = new Newcomer(game);
        for (int i = 0; i < 40 && lessons.IsTutoring(); i++)
        {
            player.Play();
            game.Seconds(0.5f);
        }
        Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_EnergyShop)));
        game.Seconds(1);
        game.Tap("Buy");
        Assert.Equal(UI_EnergyShop_Btn.Helping, ShoreBoard.Vigour);
        Assert.Empty(game.Errors);
    });
}
