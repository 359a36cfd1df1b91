using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class OwnChoiceTests
{
    [Theory]
    // price of one, how many are wanted → how many fit, billing id
    [InlineData("0.40", 1, 1, 0)]
    [InlineData("1.73", 1, 1, 1002)]
    [InlineData("1.25", 2, 2, 1002)]                // halves go to the even neighbour
    [InlineData("1.75", 2, 2, 1004)]
    [InlineData("27.72", 4, 3, 1083)]
    [InlineData("100.40", 1, 1, 1100)]
    public void The_price_follows_what_is_picked(string price, int wanted, int count, int billingId) => Fresh.Start(price, wanted, count, billingId, static (price, wanted, count, billingId) =>
    {
        QmSaveLoad.Save(QmSaveLoad.HOME_STATS, new SaveData_HomeStats { m_dragonPower = 500 }, fullCondition: false);      // a small camp gets small packs
        var choice = new OwnChoice(4);
        var thing = new CellBillingData("Dreamflower_6", 0, float.Parse(price, System.Globalization.CultureInfo.InvariantCulture), 30);
        Assert.True(choice.Pick(thing));
        for (int more = 1; more < wanted; more++) choice.Change(0, 1);
        Assert.Equal((count, billingId, 30 * count), (choice[0].Count, choice.BillingId, choice.Gems));

        Assert.False(choice.Pick(thing));                                               // it is in already
        foreach (string other in new[] { "b", "c", "d" }) Assert.True(choice.Pick(thing with { goodsName = other, discountPrice = 0 }));
        Assert.False(choice.Pick(thing with { goodsName = "fifth", discountPrice = 0 }));
        choice.Change(1, -1);
        Assert.True(choice.Pick(thing with { goodsName = "fifth", discountPrice = 0 }));
        Assert.Equal((1, GoodsType.Premium), (choice.PlaceOf(thing with { goodsName = "fifth" }), choice.Goods[0].goodsType));
    });

    [Fact]
    public void In_a_small_camp_there_are_only_as_many_places_as_can_be_filled() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var choice = new OwnChoice(8);
        foreach (var data in OptionalBillingData.GetBillingDataList.OrderBy(static data => data.discountPrice))
        {
            bool hasRoom = choice.HasRoomFor(0);
            Assert.Equal(hasRoom, choice.Pick(data));
            if (!hasRoom) return;
        }
        Assert.Fail("it never was full");
    });

    [Fact]
    public void Where_nothing_costs_money_the_shop_gives_it_once_a_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "shop=buy");
        PlayedStart.SkipLessons(game);
        foreach (var data in OptionalBillingData.GetBillingDataList.Take(2)) Assert.True(OwnChoice.OfShop.Pick(data));
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_UberShop);
        game.Seconds(2);
        int gems = Currencies.Premium;
        game.Tap("UIPanel_OptionalBilling_UberShop/Container/Picked/Buy");
        Assert.True(game.Until(static () => !UIManager.HasUI()));                       // it goes when it has given
        Assert.True(Currencies.Premium > gems);
        Assert.True(OwnChoice.WaitsForTomorrow);
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void The_limited_pack_and_the_focus_keep_their_time() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        LevelDataManager.GetLevel1Data()!.TimesWon = 1;
        var noon = new DateTimeOffset(2031, 5, 7, 12, 0, 0, TimeSpan.FromHours(8));
        Set(0);
        Assert.False(TimeLimitedPackData.IsOpen);                                       // nothing was bought yet
        InnerMetrics.NumPurchasesMade = 1;
        Assert.Equal(7200, TimeLimitedPackData.GetRemainSeconds);
        Look();
        foreach (var (hours, isOpen) in new[] { (1.9, true), (2.1, false), (11.9, false), (12.1, true), (14.2, false) })
        {
            Set(hours);
            Assert.Equal((hours, isOpen), (hours, TimeLimitedPackData.IsOpen));
            Look();
        }
        static void Look() { foreach (var offer in UIPanel_MainPanel.On(Shelf.Shop)) offer.Seen?.Invoke(); }      // its time begins when its card is seen

        var (flower, tree) = (MatchObjectDefinition.Definitions["Dreamflower_1"]!, MatchObjectDefinition.Definitions["Green_Tree_1"]!);
        var lit = DrawnObject.CreateInFreeCell("Dreamflower_1").Result!;
        DrawnObject.CreateInFreeCell("Green_Tree_1").Forget();
        game.Seconds(1);
        Assert.Equal("flower, tree, , flower", string.Join(", ", new[] { flower, tree, tree, flower }.Select(kind =>
        {
            ConcentrateWorkC.SetToConcentrateWork(kind);
            return !ConcentrateWorkC.WorkIsValid() ? "" : ConcentrateWorkC._workTarget == flower ? "flower" : "tree";
        })));
        game.Seconds(1);
        Assert.True(lit.Node.Get<Component_WorkLight>());
        Set(14.2 + 0.51);
        Assert.False(ConcentrateWorkC.WorkIsValid());
        game.Seconds(1);
        Assert.False(lit.Node.Get<Component_WorkLight>());
        Assert.Empty(game.Errors);

        void Set(double hours) => TimeC.Server.GetServerTimeSuccess(noon.AddHours(hours).ToUnixTimeMilliseconds());
    });
}
