/*
 * Checks the monthly camp event: its points and gifts, the tunes, the drums, and the second chance
 * that comes after the song. Enter starts or resumes a game on a folder and moves its clock to the
 * wished moment, and SetDate later moves a running game to another one and has the event looked up
 * again. Tests of what is kept use several starts on one folder, so the second start knows just
 * what the first one saved or wrote there. The plain calculations are tested without entering a
 * game.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class CampEventTests
{
    /// <summary>
    /// The event runs on the first date and is in its countdown on the second, six days later.
    /// </summary>
    static readonly DateTime inTheSong = new(2031, 5, 10, 12, 0, 0), afterIt = new(2031, 5, 16, 12, 0, 0);

    /// <summary>
    /// Read anew on each use, because SetDate can put the record of another month in place.
    /// </summary>
    static SaveData_Event Record => QmEventManager.Record!;

    /// <summary>
    /// The points 10, 30 and 60 are totals, so the gifts need 10, 20 and 30 of their own. With 59
    /// points two are reached, and 59 - 30 = 29 of 30 lie in the third. Past the end the last step
    /// stays full: 99 gives 30 of 30, just as 60 does.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 10)]
    [InlineData(10, 1, 0, 20)]
    [InlineData(59, 2, 29, 30)]
    [InlineData(60, 3, 30, 30)]     // the last gift comes at exactly its points
    [InlineData(99, 3, 30, 30)]
    public void Points_reach_one_gift_after_the_other(int points, int level, int inside, int size) => Assert.Equal(new(level, inside, size), QmEventProgress.Of([10, 30, 60], points));

    /// <summary>
    /// Fitting factors are multiplied, 2 * 3 = 6. A factor of 0 is passed over and does not wipe
    /// out the product, so 0 and 5 give 5. With no fitting factor there are no points.
    /// </summary>
    [Theory]
    [InlineData("2,3", 6)]
    [InlineData("0,5", 5)]
    [InlineData("", 0)]
    public void Whatever_fits_multiplies(string times, int points) => Fresh.Start(times, points, static (times, points) =>
    {
        // Empty entries are dropped, so that "" gives no factors; int.Parse would throw on an
        // empty text.
        var fitting = times.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static one => new QmeventActionRewardMultiplier { CurrencyMultiplier = int.Parse(one) });
        // The factor for level 7 must not touch an item of level 2. If it did, the first case
        // would give 600.
        var reward = new QmEventActionReward { Multipliers = [.. fitting, new() { Level = 7, CurrencyMultiplier = 100 }] };
        Assert.Equal(points, reward.PointsFor(new MatchObjectDefinition { ItemLevel = 2 }));
    });

    /// <summary>Five dew flowers are worth five points, and what was reached lies in the camp after the next start, once.</summary>
    [Fact]
    public void Merging_five_brings_points_and_gifts_that_stay()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder, inTheSong);
            for (int i = 0; i < 5; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_0").Forget();
            game.Seconds(2);
            game.Drag("object:Dragon_Crimson_0,1", "object:Dragon_Crimson_0,3");
            Assert.True(game.Until(static () => Record.m_eventProgress == 5));

            // The merge has already brought 5, so this lands on the last threshold exactly, where
            // the last gift is due.
            QmEventManager.RecieveEventCurrency(Record.m_rewardProgressThresholds[^1] - 5);
            game.Seconds(4);
            Assert.Equal((5, 5), (QmEventManager.ProgressOf(Record).level, Record.m_rewardsGiven));
            Assert.Equal(5, Record.m_rewardIds.Count(IsInCamp));
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder, inTheSong.AddHours(1));
            game.Seconds(2);
            Assert.Equal((Record.m_rewardProgressThresholds[^1], 5), (Record.m_eventProgress, Record.m_rewardsGiven));
            // IsInCamp is content with one or more. Here it must be exactly one of each, so a gift
            // handed out again at the start would show.
            Assert.All(Record.m_rewardIds.Distinct(), static gift => Assert.Single(DrawnObject.GetDefObject(gift)!));

            // The next month begins anew, in the same camp.
            SetDate(game, inTheSong.AddMonths(1));
            Assert.Equal(0, Record.m_eventProgress);
        });
    }

    /// <summary>
    /// Both conditions are needed: ten days since the first login, and enough glow. The first case
    /// fails by one day, the last by its glow alone.
    /// </summary>
    [Theory]
    [InlineData(9, 50, false)]
    [InlineData(10, 50, true)]
    [InlineData(10, 6, false)]
    public void A_young_camp_hears_nothing_of_it(int days, int glow, bool isShown) => Fresh.Start(days, glow, isShown, static (days, glow, isShown) =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(folder.Path, inTheSong);
        // This has to follow Enter, which sets the first login 20 days back on a new folder and
        // the power to 50.
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-days));
        DrawnObject.TotalDragonPower = glow;
        Assert.Equal(isShown, UIPanel_MainPanel.On(Shelf.Events).Any(static card => card.Name == "CampEventBtn"));
    });

    /// <summary>What is tapped or paid for between two songs is not lost.</summary>
    [Fact]
    public void Tunes_wait_for_the_next_song() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(folder.Path, inTheSong);
        // The goods are noted while the song is on, and the payment for them arrives after it.
        var goods = QmTimedEventOfferManager.Goods;
        SetDate(game, afterIt);
        Assert.Equal(CampEventState.Countdown, QmEventManager.State);
        OfferClaim.Run(() => Billing.Instance.OnPaymentWithPayloadResult(
            QuenbySdk.PaymentResult.Success, QmTimedEventOfferManager.BillingId, QmJson.Serialize(new BillingData(QmTimedEventOfferManager.BillingId, goods))!));
        Assert.Equal(goods.Select(static one => one.goodsName).Order(), GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().Keys.Order());

        // Both are the same tune; only the order of the taps tells them apart.
        var (great, small) = (DrawnObject.CreateInFreeCell("Event_Tune_3").Result!, DrawnObject.CreateInFreeCell("Event_Tune_3").Result!);
        game.Seconds(1);
        great.Tapped();
        small.Tapped();                                     // too much for one song: it stays
        game.Seconds(2);
        // The first tune is used up and its 100 points wait as currency, while the second is still
        // in the camp.
        Assert.Equal((false, true, 100), (great.Alive() is { }, small.Alive() is { }, QmCurrencyManager.GetCurrencyValue(QmCurrencyManager.QmCurrencyId.EventCurrency)));

        SetDate(game, inTheSong.AddMonths(1));
        small.Tapped();
        // The 100 that waited and the 100 of the second tune both count for the new month, and
        // none is left waiting.
        Assert.Equal((200, 0), (Record.m_eventProgress, QmCurrencyManager.GetCurrencyValue(QmCurrencyManager.QmCurrencyId.EventCurrency)));
    });

    [Fact]
    public void One_drum_in_three_hours_is_free()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder, inTheSong);
            // The small drum is free and the largest costs 160, so 5 must be left after both.
            Currencies.Premium = 165;
            Assert.Equal((0, 160), (QmGachaManager.CostOf(QmGachaManager.GachaLevel.Small), QmGachaManager.CostOf(QmGachaManager.GachaLevel.ExtraLarge)));
            foreach (var level in (QmGachaManager.GachaLevel[])[QmGachaManager.GachaLevel.Small, QmGachaManager.GachaLevel.ExtraLarge])
            {
                var drum = QmGachaManager.TryPurchaseGacha(level)!;
                var inside = drum.CustomLootBundle.GetAllListPrefabNames();
                var tier = QmGachaManager.TierOf(level)!;
                // A tune counts by its Strength and other things count as 0, so this is the sum of
                // points in the drum.
                int tunes = inside.Sum(static name => name.StartsWith("Event_Tune_", StringComparison.Ordinal) ? (int)MatchObjectDefinition.Definitions[name]!.Strength : 0);
                // The sum may pass the maximum by up to 4, since points are laid out in whole
                // things and a rest can be rounded up.
                Assert.InRange(tunes, tier.MinResource, tier.MaxResource + 4);
                Assert.True(inside.Count(static name => !name.StartsWith("Event_Tune_", StringComparison.Ordinal)) >= tier.MinRewards);
            }
            Assert.Equal(5, Currencies.Premium);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            // 2.9 hours is 2:54 after the free drum, so the small one still has its price. At 3.2
            // hours, which is 3:12, it is free again.
            using var game = Enter(folder, inTheSong.AddHours(2.9));
            Assert.Equal((5, 5), (QmGachaManager.CostOf(QmGachaManager.GachaLevel.Small), Currencies.Premium));
            // The drums were never opened, so both must still be there with their loot after the
            // restart.
            Assert.Equal(2, DrawnObject.GetAllDrawnObjects().Count(static thing => thing.GetPrefabName!.StartsWith("Event_Drum_", StringComparison.Ordinal) && thing.HasCustomLoot));
            SetDate(game, inTheSong.AddHours(3.2));
            Assert.Equal(0, QmGachaManager.CostOf(QmGachaManager.GachaLevel.Small));
        });
    }

    /// <summary>
    /// The largest worth goes first. For 37 with 5 and 25 that is 25, then 5 and 5, and the rest of
    /// 2 takes another 5, which makes 40. With a worth of 1 the sum is exactly 37.
    /// </summary>
    [Theory]
    [InlineData(37, "5,25", "25,5,5,5")]       // 2 are left, and become one more
    [InlineData(37, "1,5,25", "25,5,5,1,1")]
    [InlineData(0, "5", "")]
    public void Points_lie_in_as_few_things_as_can_be(int value, string worths, string things) =>
        Assert.Equal(things, string.Join(',', QmGachaManager.GetCurrencyRewards(worths.Split(',').ToDictionary(int.Parse, static worth => worth), value)));

    /// <summary>The game ends after the drums were paid for: what they have drawn comes with the next start, however late that is.</summary>
    [Fact]
    public void After_the_song_gifts_come_once_more()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder, inTheSong);
            // Ten points past the fourth threshold leave the fifth gift as the next one to buy.
            QmEventManager.RecieveEventCurrency(Record.m_rewardProgressThresholds[3] + 10);
            game.Seconds(2);
            SetDate(game, afterIt);
            var record = EventEncore.ForNextGift!;
            int price = EventEncore.PriceOfNextGift(record);
            // One gem short must be refused.
            Currencies.Premium = price - 1;
            Assert.False(EventEncore.BuyNextGift(record));
            // Enough for the gift, for one roll at 170, and 19 over. The second purchase fails
            // because all five gifts are given by then.
            Currencies.Premium = price + 170 + 19;
            Assert.Equal((true, false, 5), (EventEncore.BuyNextGift(record), EventEncore.BuyNextGift(record), record.m_rewardsGiven));
            Assert.True(IsInCamp(record.m_rewardIds[^1]));

            // The tuple is evaluated from left to right, so the gems are read after both rolls:
            // one roll has been paid, the second refused.
            Assert.Equal((true, false, 19), (EventEncore.Roll(record), EventEncore.Roll(record), Currencies.Premium));
            Assert.Equal(3, record.m_rewardsDoubled.Distinct().Count());
            // The doubled gifts are kept as places in m_rewardIds. Their names go into a file,
            // because the next start has to compare them and shares no variables with this one.
            File.WriteAllLines(Path.Combine(folder, "gifts"), record.m_rewardsDoubled.Select(gift => record.m_rewardIds[gift]).Order());
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder, afterIt.AddDays(40));
            game.Seconds(2);
            // The ship holds names with counts. Each name is repeated as often as it counts, and
            // both sides are sorted, so that the order of delivery does not matter.
            Assert.Equal(File.ReadLines(Path.Combine(folder, "gifts")), GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().SelectMany(static gift => Enumerable.Repeat(gift.Key, gift.Value)).Order());
            Assert.False(EventEncore.IsOpen);
        });
    }

    /// <summary>In the camp, and once. The sky of the event goes with it.</summary>
    [Fact]
    public void Whoever_is_there_hears_that_the_song_is_over() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(folder.Path, inTheSong);
        // The picture must be set before Arrive, which is what brings it into the sky.
        QmEventManager.eventDefinition!.Data.event_backdrop_sprite_name = "sky_stars";
        QmEventManager.Arrive();
        Assert.Equal("sky_stars", Sky());
        SetDate(game, afterIt);
        Assert.True(game.Until(static () => UIManager.HasUI()));
        game.Seconds(1);
        Assert.Equal("sky_home", Sky());
        game.Tap("Container/Ok");
        // A second message would have had three seconds to open.
        game.Seconds(3);
        Assert.False(UIManager.HasUI());
        Assert.Empty(game.Errors);

        static string Sky() => LevelSky.Current!.Back.Children[0].Child("Picture")!.Get<Image>()!.PictureName;
    });

    /// <summary>
    /// Both a missing list and an empty one mean that the thing is not there.
    /// </summary>
    static bool IsInCamp(string thing) => DrawnObject.GetDefObject(thing) is { Count: > 0 };

    static GameHost Enter(string folder, DateTime date)
    {
        // Asked before the game begins, since a run can create the save folder itself.
        bool isFirst = !Directory.Exists(Path.Combine(folder, "save"));
        var game = PlayedStart.Begin(folder);
        // The clock is moved before the way home is played, so that the start already happens on
        // the wished date.
        Time.Ahead += date - TimeC.Cn.Now;
        PlayedStart.PlayUntilHome(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        if (isFirst)
        {
            PlayedStart.SkipLessons(game);
            // Twenty days are well past the ten that the event asks for. On later starts the saved
            // login time is left alone.
            LocalDB.SetFirstLoginTime(date.AddDays(-20));
        }
        DrawnObject.TotalDragonPower = 50;
        // Playing home has taken some time, so the date is set once more, and the event is looked
        // up with a fresh configuration.
        SetDate(game, date);
        return game;
    }

    static void SetDate(GameHost game, DateTime date)
    {
        MergeChallengeTests.SetDate(date);
        RemoteCfgC.Instance.GetAllConfigs();
        // The count is taken after asking, so the answer has to arrive while Until lets the game
        // run. Looking for the event before that would use the old configuration.
        int answers = RemoteCfgC.Instance.Answers;
        Assert.True(game.Until(() => RemoteCfgC.Instance.Answers > answers));
        QmEventManager.LookForEvent();
    }
}
