/*
 * Checks the gift offers one by one: when they open, what they sell, how often, and which entries
 * of the settings are refused. The tests start at home through GiftYearTests.AtHome and travel
 * with GiftYearTests.MoveTo, which also fetches the settings again and restarts the offers. Days
 * are counted from one Monday, so an offset modulo 7 gives the weekday. Buy goes through the
 * billing code and returns once the goods are granted; settings of a test's own are put in with
 * PackTests.Configure and last until MoveTo fetches again.
 */
using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GiftOfferTests
{
    /// <summary>
    /// Offset 0 is a Monday, so 6 is the Sunday after it and 9 the Wednesday of the next week.
    /// </summary>
    static readonly DateTime monday = new(2026, 1, 5);

    [Fact]
    public void Three_days_bring_their_gifts_whenever_they_begin() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        var pack = UI_BillingGroup_Btn.ThreeDaysPackBtn;
        foreach (int bought in (int[])[6, 14, 22])                          // a Sunday, a Monday, a Tuesday
        {
            GiftYearTests.MoveTo(game, monday.AddDays(bought));
            Buy(game, new(UI_3DaysPack_Btn.billingID));
            // Day 1 is the day of purchase itself. Bought on Tuesday, offset 22, the pack runs on
            // through Wednesday and Thursday, when it is not on sale, and must stay open for its
            // owner.
            for (int day = 1; day <= 3; day++)
            {
                GiftYearTests.MoveTo(game, monday.AddDays(bought + day - 1));
                // The first two values are equal on both sides. They are there so that a failure
                // shows which purchase and which day it was.
                Assert.Equal((bought, day, true), (bought, day, pack.IsOpen));
                // All three days are tried, and the string keeps those that gave something. On the
                // second day it must be "2": neither an earlier nor a later gift can be had. The
                // same attempt again yields nothing.
                Assert.Equal($"{day}", string.Concat(Enumerable.Range(1, 3).Where(pack.TryReceive)));
                Assert.Equal("", string.Concat(Enumerable.Range(1, 3).Where(pack.TryReceive)));
            }
            // Offsets 9, 17 and 25 are a Wednesday, a Thursday and a Friday, so the pack is
            // neither running nor on sale.
            GiftYearTests.MoveTo(game, monday.AddDays(bought + 3));
            Assert.False(pack.IsOpen);
        }
        Assert.Empty(game.Errors);
    });

    /// <summary>A new week may begin while it runs, and at a start nobody has told yet what is in it.</summary>
    [Fact]
    public void A_day_of_them_that_was_missed_comes_by_post() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        var pack = UI_BillingGroup_Btn.ThreeDaysPackBtn;
        // Kept across both purchases, because the letters of the first stay in the box and are
        // counted again with those of the second.
        List<(string, int)> due = [];
        // In the first case he is back on the third day, while the pack still runs, and only day 2
        // is owed. In the second he took day 1 and stays away for two weeks, so days 2 and 3 are
        // owed.
        foreach (var (bought, taken, missed, back) in new (int, int[], int[], int)[] { (6, [1, 3], [2], 8), (13, [1], [2, 3], 27) })
        {
            GiftYearTests.MoveTo(game, monday.AddDays(bought));
            Buy(game, new(UI_3DaysPack_Btn.billingID));
            foreach (int day in taken)
            {
                GiftYearTests.MoveTo(game, monday.AddDays(bought + day - 1));
                Assert.True(pack.TryReceive(day));
            }
            // Noted while the settings still name the goods, since the next step empties them.
            due.AddRange(missed.SelectMany(pack.GoodsOf).Select(static one => (one.goodsName, one.goodsCount)));

            // A start at which the content is unknown: the status is checked on the new date with
            // an empty entry, and only then does MoveTo fetch the real one. The letters must hold
            // the goods all the same.
            PackTests.Configure("""{"threedays_pack": {}}""");
            pack.AStart();
            MergeChallengeTests.SetDate(monday.AddDays(back).AddHours(12));
            pack.CheckStatus();
            GiftYearTests.MoveTo(game, monday.AddDays(back));
            var letters = LocalDB.LocalMailList.FindAll(static mail => mail.Title == LanguageManager.GetText("GiftCentre/Title/ThreeDays"));
            // Both sides are sorted, so the order of the letters is free, but a gift that is sent
            // twice or left out shows.
            Assert.Equal(due.Order(), letters.SelectMany(static mail => mail.goodsList!).Select(static one => (one.goodsName, one.goodsCount)).Order());
        }
    });

    [Fact]
    public void Whoever_buys_it_often_is_offered_a_better_one() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        string offered = "";
        // One entry for each week, always on a Monday. Two purchases in a row lead one step up and
        // two weeks without one lead a step down: a, a, then b, b, then c; after two refusals b
        // again, and after two more purchases c.
        foreach (bool buys in (bool[])[true, true, true, true, true, false, false, true, true, false])
        {
            // The length of the string so far is the number of the week, as one letter is added on
            // each round.
            GiftYearTests.MoveTo(game, monday.AddDays(7 * offered.Length));
            offered += UI_3DaysPack_Btn.billingID switch { Billing.ThreeDaysBillingID => 'a', Billing.ThreeDaysBillingIDPlus1 => 'b', _ => 'c' };
            if (buys) Buy(game, new(UI_3DaysPack_Btn.billingID));
        }
        Assert.Equal("aabbcccbbc", offered);
    });

    /// <summary>
    /// The values lie on either side of the two steps: 49.96 is still tier 0 and 49.97 already 1,
    /// and likewise 99.96 and 99.97 for tier 2.
    /// </summary>
    [Theory]
    [InlineData(49.96f, 0), InlineData(49.97f, 1), InlineData(99.96f, 1), InlineData(99.97f, 2)]
    public void Whoever_has_paid_more_is_offered_larger_packs(float paid, int tier) => Assert.Equal(tier, UI_BoosterPack_Btn.TierFor(paid));

    [Fact]
    public void A_pack_to_fill_is_sold_out_after_three() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        foreach (var (glow, isOpen) in new[] { (9, false), (10, true) })
        {
            // Set before the move, because MoveTo restarts the offers and checks their status.
            // Offset 2 is a Wednesday, when this pack has its turn; 9 is just too little and 10 is
            // enough.
            DrawnObject.TotalDragonPower = glow;
            GiftYearTests.MoveTo(game, monday.AddDays(2));
            Assert.Equal(isOpen, UI_BillingGroup_Btn.BoosterPackBtn.IsOpen);
        }
        foreach (var pack in UI_BoosterPack_Btn.ThisWeek)
            for (int left = 3; left > 0; left--)
            {
                Assert.Equal((left, true), (pack.Left, UI_BillingGroup_Btn.BoosterPackBtn.IsOpen));
                // The buyer fills the pack himself: the fixed gems come first, then as many things
                // from the pool as the pack has picks.
                Buy(game, new(pack.BillingId, [new("gems", pack.Gems), .. UI_BillingGroup_Btn.BoosterPackBtn.PoolOf(pack).Take(pack.Picks)]));
            }
        // Closed only now, when the last pack of the week has been bought three times. While one
        // of them was left the offer had to stay open.
        Assert.False(UI_BillingGroup_Btn.BoosterPackBtn.IsOpen);
        GiftYearTests.MoveTo(game, monday.AddDays(9));
        Assert.Equal((true, Billing.BoosterBillingID3), (UI_BillingGroup_Btn.BoosterPackBtn.IsOpen, UI_BoosterPack_Btn.ThisWeek[0].BillingId));   // he has paid a lot by now
    });

    [Fact]
    public void The_brookling_is_never_missed_three_times() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        GiftYearTests.MoveTo(game, monday.AddDays(15));
        Assert.Null(UI_BPElfShop_Btn.Chosen);
        UI_BPElfShop_Btn.Choose(1);
        var boxes = UI_BPElfShop_Btn.BoxesOf(UI_BPElfShop_Btn.Chosen!);
        Assert.Equal(["Dragon_River_1_Root", "Dragon_River_Nest", "Dragon_River_2_Root"], boxes.Select(static box => box.Sure.goodsName));
        // An attempt without enough gems must not use up the first purchase, which brings the
        // brookling for certain.
        Assert.Equal((TradeResult.TooDear, true), (UI_BPElfShop_Btn.Buy(boxes[0], out _), UI_BPElfShop_Btn.IsFirst));

        // Enough for 200 boxes at 190 each, so the loop does not stop for want of gems.
        Currencies.Credit(CurrencyID.Premium, 190 * 200, false, "");
        string came = "";
        for (int i = 0; i < 200; i++)
        {
            Assert.Equal(TradeResult.Done, UI_BPElfShop_Btn.Buy(boxes[0], out var content));
            came += content[0] == boxes[0].Sure ? 'x' : '.';
        }
        Assert.StartsWith("x", came);
        // Two misses in a row must occur, or a shop that gave the brookling every time would pass
        // as well. Three must not: after ".." the next one is an x.
        Assert.Contains("..", came);
        Assert.DoesNotContain("...", came);
        Assert.False(UI_BPElfShop_Btn.CanChooseAgain);
    });

    [Fact]
    public void A_festival_with_a_wrong_entry_stays_closed() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        // A sound entry, with one date as text and the other as a number, both of which have to be
        // read.
        const string sale = """{"start_time":"20260126","end_time":20260202,"payID":"44","price":"18","item":"gems,200;Dreamflower_6,2","show":"newyear","usegroup":"false","buy_limit":2}""";
        // Shows first that the unchanged entry is accepted. Otherwise the refusals below would
        // prove nothing.
        Assert.Equal((44, 2), (UI_BlackFriday_Btn.Parse(Read())!.Pack.BillingId, UI_BlackFriday_Btn.Parse(Read())!.Pack.Left));
        (string, string)[] faults =
        [
            ("start_time", "soon"), ("end_time", ""), ("payID", "43"), ("item", ""), ("item", "No_Such_Thing,1"),
            ("show", "NewYear"), ("show", "99"), ("usegroup", "perhaps"), ("buy_limit", ""),
        ];
        // Each round spoils one field of an otherwise good entry, so the refusal can only come
        // from that field. A wrong case in "show" counts as a fault, and so does a number in place
        // of a name.
        foreach (var (name, value) in faults)
        {
            var wrong = Read();
            wrong[name] = value;
            Assert.Equal((name, value, null), (name, value, UI_BlackFriday_Btn.Parse(wrong)));
        }

        // Parsed anew at each call, because the caller changes the object it gets.
        static JsonObject Read() => (JsonObject)JsonNode.Parse(sale)!;
    });

    [Fact]
    public void An_offer_that_names_a_group_sells_one_of_its_things() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        PackTests.Configure("""
            {"threedays_pack": {"start_time": "20260101", "day1": "gems,1;group_egg_1,2"},
            "booster_pack": {"1": [{"elfpower_start": 0, "elfpower_end": 999,
                "pack1": "group_nest_1,1", "pack2": "group_nest_2,1;gems,1", "pack3": "gems,1;gems,2;gems,3",
                "pack4": "gems,1;gems,2;gems,3;gems,4", "pack5": "gems,1;gems,2;gems,3;gems,4;gems,5"}]},
            "battlepass_elf_return": {"start_time": "20260101", "end_time": "20260201",
                "pay1": {"item": "group_elflv1_1,1", "buy_limit": 1}, "pay2": {"item": "group_elflv2_1,1", "buy_limit": 1}, "gem_box": "group_elflv1_2,1"}}
            """);
        // The offers read their content when they start, so this has to follow the settings.
        UI_BillingGroup_Btn.AStart();
        var week = UI_BillingGroup_Btn.ValueBpElfPackBtn;
        // Each index leads to a place where the settings name a group: the second thing of day 1,
        // the first of the pool, and so on. A group name that was not exchanged for a real thing
        // would turn up in the list compared below.
        GoodsData[] sold =
        [
            UI_BillingGroup_Btn.ThreeDaysPackBtn.GoodsOf(1)[1],
            UI_BillingGroup_Btn.BoosterPackBtn.PoolOf(UI_BoosterPack_Btn.ThisWeek[0])[0],
            week.DailyPack!.Goods[0],
            week.LargePack!.Goods[0],
            week.DiamondShopRewardGroup[0],
            UI_EndlessTreasureBtn.Parse(JsonNode.Parse("""{"id501": "group_object_1,1"}""")!)[0].Goods[0],
        ];
        Assert.Equal([], sold.Select(static one => one.goodsName).Where(static name => !MatchObjectDefinition.ContainsKey(name)));
    });

    /// <summary>
    /// The sign in front and the number of decimals are kept, and a text without a number comes
    /// back as it is.
    /// </summary>
    [Theory]
    [InlineData("¥18", "¥36"), InlineData("$2.99", "$5.98"), InlineData("?", "?")]
    public void Twice_a_price_looks_like_a_price(string price, string twice) => Assert.Equal(twice, UIPanel_BlackFriday.Twice(price));

    /// <summary>
    /// The goods come by a callback, perhaps some frames later, so the game is played on until it
    /// has been called. A purchase that is refused makes the wait fail.
    /// </summary>
    static void Buy(GameHost game, BillingData pack)
    {
        bool isGranted = false;
        Billing.Instance.MainPayWithCallBack(pack, () => isGranted = true);
        Assert.True(game.Until(() => isGranted));
    }
}
