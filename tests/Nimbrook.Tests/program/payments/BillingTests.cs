using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class BillingTests
{
    [Theory]
    // born how many years and days ago; spent how much, how many months ago; the price; whether it may be bought
    [InlineData("11 364 | 0 0 | 6 | no")]
    [InlineData("12 0 | 0 0 | 50 | yes")]
    [InlineData("12 0 | 0 0 | 50.5 | no")]
    [InlineData("14 0 | 180 0 | 20 | yes")]
    [InlineData("14 0 | 180 0 | 21 | no")]
    [InlineData("14 0 | 200 1 | 50 | yes")]
    [InlineData("14 0 | 200 12 | 50 | yes")]
    [InlineData("16 0 | 0 0 | 100 | yes")]
    [InlineData("17 0 | 0 0 | 100.5 | no")]
    [InlineData("17 0 | 301 0 | 100 | no")]
    [InlineData("18 0 | 9000 0 | 648 | yes")]
    [InlineData("18 0 | 0 0 | ??? | no")]
    [InlineData("18 0 | 0 0 | 0 | no")]
    public void Young_players_have_a_limit(string given) => Fresh.Start(given, static given =>
    {
        App.Settings = new MemoryStore();
        string[][] parts = [.. given.Split('|').Select(static part => part.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        GameLoginC.birthDate = TimeC.Cn.Now.Date.AddYears(-int.Parse(parts[0][0])).AddDays(-int.Parse(parts[0][1])).Ticks;
        InnerMetrics.PurchaseInCurrentMonth = float.Parse(parts[1][0]);
        InnerMetrics.MostRecentSpend = new(TimeC.Cn.Now.AddMonths(-int.Parse(parts[1][1])));
        Assert.Equal(parts[3][0] == "yes", Billing.CheckUnderagePayLimit(new PremiumCurrencyPackDefinition { LocalizedCost = parts[2][0] }, out string refusal));
        Assert.Equal(parts[3][0] == "yes", refusal == "");
        Assert.Equal(parts[0][0] == "18", Billing.CheckUnderagePayLimit(7, out _));     // whatever it costs
    });

    [Theory]
    [InlineData(EventTypeID.NONE)]
    [InlineData(EventTypeID.DemonIsland)]
    [InlineData(EventTypeID.Type1_ResourceCollection)]
    [InlineData(EventTypeID.FestivalScoreCollection)]
    public void Whatever_is_bought_is_somewhere(EventTypeID place) => Fresh.Start(place, static place =>
    {
        App.Settings = new MemoryStore();
        App.Sdk = new LocalSdk(new MemoryStore());
        QuenbySdk.Init();
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            Dreamflower_1 | 1 | 1 | x
            """));
        _ = new PlayedBoard(". . .");
        Currencies.Init();
        Game.Instance.CurrentLevel!.Data!.EventType = place;
        var (gems, things) = (Gems(), 0);
        foreach (int id in Enumerable.Range(1, 740).Concat([-33, -34, -35, -36, -37, 1020]))
        {
            Billing.Instance.OnPaymentWithPayloadResult(
                QuenbySdk.PaymentResult.Success, id,
                $$"""{"billingId":{{id}},"goodsList":[{"goodsType":3,"goodsName":"","goodsCount":1},{"goodsType":1,"goodsName":"Dreamflower_1","goodsCount":1}]}""");
            Assert.Equal((id, gems + 1, true), (id, Gems(), Waiting() > things));
            (gems, things) = (Gems(), Waiting());
        }
        Assert.Equal(746, InnerMetrics.NumPurchasesMade);
        Assert.Empty(Report.Errors);
    });

    static int Gems() => Currencies.Premium + InLetters(GoodsType.Premium);

    static int InLetters(GoodsType kind) => LocalDB.LocalMailList.SelectMany(static mail => mail.goodsList!).Where(goods => goods.goodsType == kind).Sum(static goods => goods.goodsCount);

    static int Waiting() => InLetters(GoodsType.Item) + GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.ownedLevelList.Sum(static level => level.dataDict.Values.Sum()));

    [Fact]
    public void A_shop_without_prices_speaks_the_language_of_the_player() => Fresh.Start(static () =>
    {
        var options = new LocalOptions();
        options.TrySet("shop", "free");
        App.Sdk = new LocalSdk(new MemoryStore(), options);
        QuenbySdk.Init();
        foreach (string word in new[] { "Nimm", "もらう" })
        {
            Label.Translate = _ => word;
            Assert.Equal(word, UIGlobal.GetOrrinIdPrice(1));
        }
    });

    [Fact]
    public void What_cannot_be_given_is_not_counted_as_given() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Currencies.Init();
        foreach (var (id, payload) in new[] { (7, ""), (8, "short"), (9, """{"billingId":9,"goodsList":[]}"""), (10, """{"billingId":10,"goodsList":[{"goodsType":1,"goodsName":"Nothing","goodsCount":1}]}""") })
            Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, id, payload);
        Assert.Equal((0, 4), (InnerMetrics.NumPurchasesMade, Report.Errors.Count));
    });

    [Fact]
    public void The_month_begins_anew_with_its_first_purchase() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Currencies.Init();
        PremiumCurrencyPackDefinition.LoadDefinitions(Sheet("gems | 1 | a | 10 | 6", "again | 1 | a | 10 | 6", "gems | 2 | a | 99 | 30", "apple | 3 | | 10 | 6"));
        PremiumCurrencyPackDefinition.UpdateWithRemoteStoreData();
        Assert.Equal(["gems", "again"], PremiumCurrencyPackDefinition.Definitions.Select(static pack => pack.SaveID));

        foreach (var (monthsAgo, expected) in new[] { (0, 6), (0, 12), (1, 6), (0, 12), (12, 6) })
        {
            if (InnerMetrics.MostRecentSpend != null) InnerMetrics.MostRecentSpend = new(TimeC.Cn.Now.AddMonths(-monthsAgo));
            Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, 1);
            Assert.Equal(expected, InnerMetrics.PurchaseInCurrentMonth);
        }
        Assert.Equal((5, 30, 6, 50, 50), (InnerMetrics.NumPurchasesMade, InnerMetrics.TotalPurchasePrice, InnerMetrics.HighestPurchaseAmount, InnerMetrics.GemsPurchased, Currencies.Premium));
        Assert.True(ShopSaveManager.IsBuyToday(PremiumCurrencyPackDefinition.Definitions[0]) && ShopSaveManager.IsBuyThisWeek(PremiumCurrencyPackDefinition.Definitions[0]));
    });

    static ExcelTextDatabase Sheet(params string[] rows)
    {
        var table = new ExcelTextDatabase();
        table.Read("packs", SheetText.Write(["Save ID", "Orrin ID", "AppleID", "Amount", "Cost"], [.. rows.Select(static row => row.Split('|', StringSplitOptions.TrimEntries))]));
        return table;
    }
}
