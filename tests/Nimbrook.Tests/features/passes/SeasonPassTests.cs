/*
 * Tries the season pass over the turn of months: levels, gifts of the plain and the golden row,
 * purchases, blessings and the offer for a step that was nearly reached. Start brings a camp up on
 * a given store and date and waits until saving and the season are running; SetDate then moves the
 * clock. A season does not turn by the date alone: either UpdateSeason is called or the game has
 * to run on, which Until and Seconds do. Gifts are counted in the goods that wait, so post must be
 * opened first.
 */
using CorvaneGames.Nimbrook.Activity;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class SeasonPassTests
{
    /// <summary>
    /// The level the play in May ends with; the expected gifts are added up over levels 1 to 7.
    /// </summary>
    const int Reached = 7;
    static readonly DateTime may = new(2031, 5, 20, 12, 0, 0);

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    [Fact]
    public void What_was_reached_comes_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            // The game runs once on a store that leaves copies of its state in folders named
            // "stop", and is then taken up again from each of them. Wherever it was cut off, the
            // same gifts must have arrived at the end.
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            // Written before the copying starts, as PlayUntilJune takes these things off again,
            // both in this run and in those that go on from a copy.
            File.WriteAllLines(Path.Combine(folder, "land"), OnLand);
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "end"), PlayUntilJune(game, folder));
            store.IsCopying = false;
            // Counted from the tables, plain and golden gift for each level, and summed by name,
            // so that it can be compared as text with what PlayUntilJune tells.
            File.WriteAllText(
                Path.Combine(folder, "expected"),
                Tell(Enumerable.Range(1, Reached)
                    .SelectMany(static level => (RewardItem[])[
                        BattlePassData.GetData(level)!.normalRewardMonthly, BattlePassData.GetData(level)!.PayReward(1, may.Month)])
                .GroupBy(static gift => gift.PrefabName).ToDictionary(static kind => kind.Key, static kind => kind.Sum(static gift => gift.Num))));
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            // The list of what lay on the land is kept one folder up, and is shared by all stops.
            File.WriteAllText(Path.Combine(stop, "end"), PlayUntilJune(game, Path.Combine(stop, "..")));
        });
        // Without enough copies the comparison below would pass while proving little.
        Assert.True(stops.Length > 6);
        string expected = File.ReadAllText(folder["expected"]);
        // The stop's name stands on both sides, so a failure shows where the game was cut off.
        Assert.All([folder.Path, .. stops], stop => Assert.Equal($"{stop}: {expected}", $"{stop}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    /// <summary>Somebody plays in May, buys the pass while the clock shows July, and plays on.</summary>
    [Fact]
    public void What_was_bought_by_a_wrong_clock_is_there_when_it_is_right_again()
    {
        using var folder = new TemporaryFolder();
        // Three starts on one journal, in this order: four levels in May, the purchase in July,
        // then back to 21 May.
        foreach (string day in new[] { "05-20", "07-14", "05-21" }) Fresh.Start(folder.Path, day, static (folder, day) =>
        {
            Endings.TrustsClock = false;
            using var store = new JournalStore(Path.Combine(folder, "save"));
            using var game = Start(store, folder, DateTime.Parse($"2031-{day} 12:00"));
            if (day == "05-20") while (Pass.m_curentLevel < 4) Do(game, Pass.FinishTask);
            game.Seconds(4);
            if (day == "07-14") Do(game, static () => OfferClaim.Run(static () => Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, BattlePassSystem.BillingID)));
            // In July a season at level 1 shows with the pass bought. Back in May the old level 4
            // is there again, and the pass has come along.
            Assert.Equal((day, day == "07-14" ? 1 : 4, day != "05-20"), (day, Pass.m_curentLevel, Pass.m_isPayGoldPass));
            // The building blessing of 0.1 must hold in July and in May alike, neither lost nor
            // doubled.
            Assert.Equal(day == "05-20" ? 0 : 0.1f, BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Build_Speed));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Takes some gifts, leaves others, buys the gold pass late and comes back in the next month.</summary>
    /// <param name="folder">With what lay in the camp before.</param>
    static string PlayUntilJune(GameHost game, string folder)
    {
        // A copy may have been made after the turn of the month, and then there is nothing left to
        // play. Each step below asks for the state first, so a game that was cut off in between
        // goes on from there.
        if (Pass.monthlyIndex == may.Month)
        {
            while (Pass.m_curentLevel < 4) Do(game, Pass.FinishTask);
            // Only at level 4 itself: gifts for levels 5 to 7 are left lying and must come by
            // themselves when the month ends.
            if (Pass.m_curentLevel == 4) Do(game, static () => Pass.ReceiveAll());
            while (Pass.m_curentLevel < Reached) Do(game, Pass.FinishTask);
            // Bought after the levels were reached, so the golden gifts of all seven are owed
            // afterwards.
            if (!Pass.m_isPayGoldPass) Do(game, static () => OfferClaim.Run(static () => Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, BattlePassSystem.BillingID)));
            // Fourteen days after 20 May is 3 June, so the season has to change while the game
            // runs.
            SetDate(may.AddDays(14));
            Assert.True(game.Until(static () => Pass.monthlyIndex == may.Month + 1));
        }
        // Gives a game that started in June three seconds as well, so that its season is settled
        // before anything is counted.
        Do(game, static () => { });
        Assert.Equal((1, false), (Pass.m_curentLevel, Pass.m_isPayGoldPass));
        Assert.Empty(game.Errors);
        PlayedStart.OpenPost();
        var gifts = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        // Gifts may have left the ball for the land, so both places are counted. What lay there
        // before is taken off again, which needs each of those names to be present still, or the
        // lookup throws.
        foreach (string landed in OnLand) gifts[landed] = gifts.GetValueOrDefault(landed) + 1;
        foreach (string before in File.ReadLines(Path.Combine(folder, "land"))) gifts[before]--;
        // Names that come to 0 are dropped, because the expected text does not hold them.
        return Tell(gifts.Where(static gift => gift.Value != 0).ToDictionary());
    }

    /// <summary>
    /// One name for each thing, repeated for equal ones, so that plain counting gives the numbers.
    /// </summary>
    static IEnumerable<string> OnLand => DrawnObject.GetAllDrawnObjects().Where(static thing => thing.Definition is { RequiresCellPlacement: true }).Select(static thing => thing.GetPrefabName!);

    static void Do(GameHost game, Action deed)
    {
        deed();
        game.Seconds(3);                                                // until it is stored
    }

    /// <summary>
    /// Sorted by ordinal order, so equal contents give equal text whatever order the dictionary
    /// has.
    /// </summary>
    static string Tell(Dictionary<string, int> things) => string.Join(", ", things.OrderBy(static thing => thing.Key, StringComparer.Ordinal).Select(static thing => $"{thing.Value} {thing.Key}"));

    [Fact]
    public void A_season_ends_with_its_month_and_waits_for_what_was_paid() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        // FinishTask lifts the fresh season to level 2, so a 1 afterwards means that a new one
        // began. The same month a year later counts as new, a clock set back from January to
        // December does not.
        foreach (var (from, to, isNew) in new[]
        {
            ("2031-05-31 23:59:58", "2031-06-01", true), ("2031-12-31", "2032-01-01", true), ("2032-01-15", "2033-01-15", true), ("2033-01-15", "2033-01-31 23:59", false), ("2033-01-15", "2032-12-15", false),
        })
        {
            SetDate(DateTime.Parse(from));
            CompetitionSeason.Instance.StartNext();
            Pass.FinishTask();
            SetDate(DateTime.Parse(to));
            CompetitionSeason.Instance.UpdateSeason();
            Assert.Equal((from, to, isNew ? 1 : 2), (from, to, Pass.m_curentLevel));
        }

        SetDate(may);
        CompetitionSeason.Instance.StartNext();
        foreach (var (day, isEnding) in new[] { (28, false), (29, true), (31, true) })           // in the last three days nobody is invited to buy it
        {
            SetDate(new(may.Year, may.Month, day));
            Assert.Equal((day, isEnding), (day, CompetitionSeason.Instance.IsEnding));
        }
        SetDate(may);
        // An order opened on 1 June, when May's season is over but not yet settled.
        OrderBook.Add(new("late", BattlePassSystem.BillingID, "", "", GameLoginC.Uid, (long)TimeC.Cn.GetTimeStamp(may.AddDays(12))));
        SetDate(may.AddDays(13));
        CompetitionSeason.Instance.UpdateSeason();
        // On 2 June the season is ready to turn, but waits while the order is open.
        Assert.True(CompetitionSeason.Instance.ReclaimReady);
        // Counted before the payment, so that only the gifts it brings make up the difference of
        // 3.
        int eggs = Eggs();
        OfferClaim.Run(static () =>
        {
            Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, BattlePassSystem.BillingID);
            OrderBook.Finish("late");
        });
        CompetitionSeason.Instance.UpdateSeason();
        // With the order finished the season turns. The late buyer still gets May's three eggs,
        // and the pass itself does not pass over into June.
        Assert.Equal((6, 3, false), (Pass.monthlyIndex, Eggs() - eggs, Pass.m_isPayGoldPass));

        static int Eggs()
        {
            PlayedStart.OpenPost();
            return GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(BattlePassData.GetCustomReward(may.Month, "BattlePass_Elf_0"));
        }
    });

    [Fact]
    public void Levels_are_bought_once_and_the_VIP_pass_brings_as_many_as_it_says() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        // One gem short of two levels: the first can be paid, the second is too dear, and the
        // level stays at 2.
        Currencies.SetCurrencyAmount(CurrencyID.Premium, BattlePassActivity.LevelCost * 2 - 1, true);
        Assert.Equal((TradeResult.Done, TradeResult.TooDear, 2), (Pass.BuyLevel(2), Pass.BuyLevel(3), Pass.m_curentLevel));
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 1000, true);
        // With gems enough the refusals have other reasons: level 2 is reached already, and BuyDLC
        // sells nothing before the VIP pass. Neither takes a gem.
        Assert.Equal((TradeResult.SoldOut, TradeResult.SoldOut, 1000), (Pass.BuyLevel(2), Pass.BuyDLC(), Currencies.Premium));

        while (Pass.m_curentLevel < 25) Pass.FinishTask();
        Assert.Equal(5, Pass.LevelsWithVip);
        OfferClaim.Run(static () => Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, BattlePassSystem.BillingIDGold, """{"billingId":38}"""));
        // 25 and the 5 promised levels make 30, and with a plain and a golden gift for each level
        // 60 are waiting.
        Assert.Equal((30, 2, true, 60), (Pass.m_curentLevel, Pass.vipLevel, Pass.m_isPayGoldPass, Pass.CanReceiveCount));
        // Neighbouring badges must differ in their rows, otherwise the next check could not tell
        // whether badge 2 is the one in force.
        for (int badge = 2; badge <= BattlePassData.VIP_LEVEL_MAX; badge++) Assert.NotEqual(GoldenRow(badge - 1), GoldenRow(badge));
        Assert.Equal(GoldenRow(2), string.Join(' ', Pass.Waiting().Where(static gift => gift.IsPaid).Select(static gift => Tell(gift.Item))));
        // Sold once for 150 gems, then refused.
        Assert.Equal((TradeResult.Done, TradeResult.SoldOut, 850), (Pass.BuyDLC(), Pass.BuyDLC(), Currencies.Premium));
        Assert.Equal(0.2f, BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Move_Speed));
        // All 60 come in one call, and null says that nothing more waits.
        Assert.Equal(60, Pass.ReceiveAll()!.Count);
        Assert.Null(Pass.ReceiveAll());
        Assert.Empty(game.Errors);

        static string GoldenRow(int badge) => string.Join(' ', Enumerable.Range(1, BattlePassData.LEVEL_MAX).Select(level => Tell(BattlePassData.GetData(level)!.PayReward(badge, may.Month))));
        static string Tell(RewardItem gift) => $"{gift.PrefabName},{gift.Num}";
    });

    [Fact]
    public void A_blessing_outlives_the_pass_that_brought_it_but_not_the_season() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        while (Pass.m_curentLevel < 8) Pass.FinishTask();
        Pay(BattlePassSystem.BillingID);
        // The pass alone gives 0.1. At level 8 the golden gifts include a stronger blessing, which
        // replaces the first instead of adding to it: 0.25, not 0.35.
        Assert.Equal(0.1f, Speed());
        Assert.NotNull(Pass.ReceiveAll());
        Assert.Equal(0.25f, Speed());
        Assert.True(game.Until(static () => Panel<ModalDialog_BuffInfo>(Consts.UIPanel_BuffInfo) is { oldLabel.Text: "+10%", newLabel.Text: "+25%" }));
        OfferClaim.Run(static () => Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, BattlePassSystem.BillingIDGold, """{"billingId":38}"""));
        // The VIP pass must not put the weaker blessing back over the stronger one.
        Assert.Equal(0.25f, Speed());
        SetDate(may.AddMonths(1));
        CompetitionSeason.Instance.UpdateSeason();
        Assert.Equal((6, 0), (Pass.monthlyIndex, Speed()));
        Assert.Empty(game.Errors);

        static float Speed() => BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Move_Speed);
    });

    /// <summary>The next season begins at once, whatever he answers.</summary>
    [Fact]
    public void Whoever_was_near_a_gift_finds_it_at_Oddas() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        var egg = DrawnObject.GetAllDrawnObjects().Find(static thing => thing.GetPrefabName == Globals.k_DEFAULT_EGG)!;
        // Each round plays the season before its month and crosses over on the 2nd. With 5 of 30
        // merges no offer comes, with 15 it does. Leaving it keeps all 100 gems, buying it costs 8
        // and brings two flowers.
        foreach (var (month, merges, answer, gems) in new[] { (6, 5, "", 100), (7, 15, "leave", 100), (8, 15, "buy", 92) })
        {
            while (Pass.m_curentLevel < 6) Pass.FinishTask();
            for (int i = 0; i < merges; i++) GameActionHandler.RegisterAction(GameActionTypeID.Match, egg);     // of thirty
            game.Seconds(2);                            // gifts of levels that were reached by playing come by themselves
            // Flowers and gems are both set down after the gifts of the levels have come, so that
            // only the offer can change them.
            int flowers = Flowers();
            Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, true);
            SetDate(new(may.Year, month, 2));
            LocalDB.CheckNewDay();
            Assert.True(game.Until(() => Pass.monthlyIndex == month));
            // The new season stands at level 1 already, while the offer is still waiting to be
            // opened.
            Assert.Equal((1, answer != ""), (Pass.m_curentLevel, AutoPanelC.Instance.HasAside));
            if (answer != "")
            {
                AutoPanelC.Instance.OpenAside();
                Assert.True(game.Until(static () => Panel<UIPanel_BPReclaimPanel>(Consts.UIPanel_ReclaimPanel_BP) is { isShowUI: true }));
                var panel = Panel<UIPanel_BPReclaimPanel>(Consts.UIPanel_ReclaimPanel_BP)!;
                if (answer == "buy")
                {
                    // Pressed twice, but paid and delivered once.
                    panel.Event_Buy_Pressed();
                    panel.Event_Buy_Pressed();
                }
                else
                {
                    // Closing does not drop the offer at once; a second window has to confirm it.
                    panel.ClickCloseBtn();
                    Assert.True(game.Until(static () => Panel<UIPanel_SecondConfirm>(Consts.UIPanel_SecondConfirm) is { isShowUI: true }));
                    Panel<UIPanel_SecondConfirm>(Consts.UIPanel_SecondConfirm)!.Event_OnConfirm();
                }
                game.Seconds(1);
            }
            Assert.Equal((month, gems, answer == "buy" ? 2 : 0), (month, Currencies.Premium, Flowers() - flowers));
        }
        Assert.Empty(game.Errors);

        static int Flowers() => GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault("Dreamflower_3");
    });

    /// <summary>Also gems of the golden row, after a start in between.</summary>
    [Fact]
    public void What_Odda_has_kept_for_somebody_survives_a_restart() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        SetDate(new(may.Year, 6, 2));
        var missed = new MissedStep(Consts.UIPanel_ReclaimPanel_BP, 6, 0.9f, new("Dreamflower_3", 1), new("gems", 15), null, static () => { });
        UIPanel_BPReclaimPanel.Offer(missed);
        // No second game is started here. The offer set aside is overwritten with an empty one,
        // and PutBack must bring it back from what Offer has stored.
        AutoPanelC.Instance.PutBack(static () => { }, default);
        UIPanel_BPReclaimPanel.PutBack();
        Assert.True(AutoPanelC.Instance.HasAside);

        Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, true);
        AutoPanelC.Instance.OpenAside();
        Assert.True(game.Until(static () => Panel<UIPanel_BPReclaimPanel>(Consts.UIPanel_ReclaimPanel_BP) is { isShowUI: true }));
        Panel<UIPanel_BPReclaimPanel>(Consts.UIPanel_ReclaimPanel_BP)!.Event_Buy_Pressed();
        // The price goes off and the 15 gems of the golden row come on top.
        Assert.Equal(100 - missed.Price + 15, Currencies.Premium);
        game.Seconds(1);
        // Once bought, the stored offer must be gone, so putting back finds nothing.
        UIPanel_BPReclaimPanel.PutBack();
        Assert.False(AutoPanelC.Instance.HasAside);
        Assert.Empty(game.Errors);
    });

    static void Pay(int billingId) => OfferClaim.Run(() => Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, billingId));

    /// <summary>
    /// Null when no such window is alive or it is of another type, which is why the callers match
    /// with a pattern and let Until ask again.
    /// </summary>
    static T? Panel<T>(string address) where T : PopupUIBase => UIManager.Instance.GetUIByPrefabName(address).Alive() as T;

    [Fact]
    public void Only_what_the_next_level_asks_for_counts() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        var egg = DrawnObject.GetAllDrawnObjects().Find(static thing => thing.GetPrefabName == Globals.k_DEFAULT_EGG)!;
        // The level is the one being worked for, so 2 means that the player stands at 1. The rows
        // rise, because FinishTask can only lift the level.
        foreach (var (level, action, counts) in new[]
        {
            (2, GameActionTypeID.HarvestFrom, true),
            (2, GameActionTypeID.Match, false),
            (3, GameActionTypeID.Match, false),
            (4, GameActionTypeID.Activate, true),
            (6, GameActionTypeID.Create, true),
            (7, GameActionTypeID.Match, true),
        })
        {
            while (Pass.m_curentLevel + 1 < level) Pass.FinishTask();
            // Level and progress in one number: one step from 1000 gives 1001, and a step that
            // completes the level gives at least 2000, even though the progress starts again.
            int before = Pass.nextLevelTimesDoneSoFar + Pass.m_curentLevel * 1000;
            GameActionHandler.RegisterAction(action, egg);
            Assert.Equal((level, action, counts), (level, action, Pass.nextLevelTimesDoneSoFar + Pass.m_curentLevel * 1000 != before));
        }
        Assert.Empty(game.Errors);
    });

    static GameHost Start(ISettingsStore store, string folder, DateTime? on = null)
    {
        // Asked before the game runs, since it writes to the store itself. Only a new camp goes
        // through entering and the lessons; one that is taken up again must not.
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        SetDate(on ?? may);
        if (isFirstStart) PlayedStart.Enter(game);
        // Nothing is stored while saving is blocked, so a test that began earlier could lose its
        // first deeds.
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        if (isFirstStart) PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => CompetitionSeason.Instance.IsRunning));
        return game;
    }

    static void SetDate(DateTime date)
    {
        // The device clock is moved by the difference from the present date, so repeated calls do
        // not add up. The server's time is then set to the same moment in milliseconds, so that
        // both clocks agree.
        Time.Ahead += date - TimeC.Cn.Now;
        TimeC.Server.GetServerTimeSuccess(TimeC.Cn.GetTimeStamp(date, second: false));
    }
}
