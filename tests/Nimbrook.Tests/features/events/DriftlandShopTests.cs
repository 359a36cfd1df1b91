/*
 * Checks what is bought, won, collected and handed over on the driftlands. The main test runs
 * named stories from a table: each one prepares a game, takes its steps and describes its state as
 * a text after every step, while the store leaves copies behind. Each copy is then started as a
 * game of its own, and its state must be one of the texts noted before. The other tests play
 * single rules in one start, on a store in memory. The helpers at the bottom and between the tests
 * drive the board, the panels and the waiting goods for both kinds.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DriftlandShopTests
{
    const string Wonder = "EventWonder_Tropic_1";

    /// <param name="State">All that the steps take and give.</param>
    sealed record Story(Action<GameHost> Begin, Func<string> State, params Action<GameHost>[] Steps);

    /// <summary>
    /// A story's state text must change with each step, and it must read the same after a restart,
    /// when the player may no longer be on the land. That is why several of them read saved level
    /// data instead of the board.
    /// </summary>
    static readonly Dictionary<string, Story> stories = new()
    {
        ["a spin takes its price and gives its prize"] = new(
            static game =>
            {
                Visit(game);
                // Three spins cost 100, 200 and 300, so the coins suffice and 400 are left.
                Currencies.Emblems = 1000;
                // Copying begins after this. Without the save, a copy could show a state older
                // than the first one noted.
                QmSaveLoad.SaveAllTogether();
            },
            static () => $"{Currencies.Emblems} coins, {Waiting} things, next for {new LuckyWheel(EventArea.Event).GemCost}",
            Spin, Spin, Spin),
        ["a box brings its points"] = new(
            static game =>
            {
                Visit(game);
                // The A chest costs 49, so 11 gems are left and a second one is too dear. The
                // points are read from the running level on the land, and from its saved data
                // elsewhere.
                Currencies.Premium = 60;
                QmSaveLoad.SaveAllTogether();
            },
            static () => $"{Currencies.Premium} gems, {Waiting} things, {(EventArea.Here != null ? Game.Instance.CurrentLevel!.Points : QmSaveLoad.LoadLevelData("Level_Event_Tropic")!.m_currentPoints)} points",
            static _ => Assert.Equal(TradeResult.Done, new GemChests(EventArea.Event).Take(GemChests.Chest.free, GemChests.Way.Free)),
            static _ =>
            {
                var shop = new GemChests(EventArea.Event);
                Assert.Equal(TradeResult.SoldOut, shop.Take(GemChests.Chest.free, GemChests.Way.Free));
                Assert.Equal(TradeResult.Done, shop.Take(GemChests.Chest.A, GemChests.Way.Gems));
                Assert.Equal(TradeResult.TooDear, shop.Take(GemChests.Chest.A, GemChests.Way.Gems));
            }),
        ["a second wonder becomes pieces, and pieces make the first one grow"] = new(
            static game =>
            {
                foreach (var thing in DrawnObject.GetAllDrawnObjects()) thing.DestroyDrawnObject_Immediate();     // room for two
                EventMiracleC.Instance.GainFragmentCount(EventLevelID.Tropic, 10);
                // The first wonder is put down here and the second by the first step. The name on
                // the board stays the same then, so it is the count of pieces that has to change
                // the state.
                Put(game);
            },
            static () => $"{string.Join(' ', Wonders)}, {EventMiracleC.Instance.GetFragmentCount(EventLevelID.Tropic)} pieces",
            Put,
            static game =>
            {
                Grow(game);
                Assert.Equal(("EventWonder_Tropic_2", 0), (Assert.Single(Wonders), EventMiracleC.Instance.GetFragmentCount(EventLevelID.Tropic)));
                // Growing without pieces must leave the wonder as it is.
                Grow(game);
                Assert.Equal("EventWonder_Tropic_2", Assert.Single(Wonders));         // it has no pieces left
            }),
        ["a fruit counts once, and the old tree pays once"] = new(
            static game =>
            {
                Visit(game, EventLevelID.Pharaoh);
                // Two fruits are laid, one for each of the two steps.
                Lay(game, "Pharaoh_NewPlay_4");
            },
            static () => $"{Left("Pharaoh_NewPlay_4", EventLevelID.Pharaoh)} fruits, {PharaohEventManager.Instance.currentPoint} points, {WaitingOn(EventLevelID.Pharaoh)} things",
            static game => Tap(game, "Pharaoh_NewPlay_4"),
            static game =>
            {
                Tap(game, "Pharaoh_NewPlay_4");
                // After both fruits the old tree stands at level 3 with 90 points, and 9 things in
                // all wait for this land.
                Assert.Equal((3, 90, 9), (PharaohEventManager.Instance.currentLevel, PharaohEventManager.Instance.currentPoint, WaitingOn(EventLevelID.Pharaoh)));
            }),
        ["a rose counts once, and the clouds stay away"] = new(
            static game =>
            {
                Visit(game, EventLevelID.Beauty);
                Lay(game, "Beauty_NewPlay_4");
            },
            static () => $"{Left("Beauty_NewPlay_4", EventLevelID.Beauty)} roses, {BeautyEventManager.Instance.currentPoint} points",
            static game => Tap(game, "Beauty_NewPlay_4"),
            static game =>
            {
                Tap(game, "Beauty_NewPlay_4");
                // Two roses have cleared the clouds of group C, and group D is still closed.
                Assert.False(Board.Instance.m_fogMap!.Has(FogGroupID.Event_C));
                Assert.True(Board.Instance.m_fogMap.Has(FogGroupID.Event_D));
            }),
        ["a rose gives light when no cloud is left"] = new(
            static game =>
            {
                Visit(game, EventLevelID.Beauty);
                // This fills all phases at once, so the roses that follow have no cloud to clear
                // and their points go to the level.
                BeautyEventManager.Instance.AddPoint(BeautyEventManager.Instance.Phases.Sum(static phase => phase.phaseScore));
                Lay(game, "Beauty_NewPlay_4");
            },
            static () => $"{Left("Beauty_NewPlay_4", EventLevelID.Beauty)} roses, {QmSaveLoad.LoadLevelData("Level_Event_Beauty")!.m_currentPoints} points",
            static game => Tap(game, "Beauty_NewPlay_4"),
            static game =>
            {
                Assert.False(Board.Instance.m_fogMap!.Has(FogGroupID.Event_J));      // although nobody has closed the tip
                Tap(game, "Beauty_NewPlay_4");
                Assert.Equal(90, Game.Instance.CurrentLevel!.Points);
            }),
        ["a gift is sold once more, cheaper after a film"] = new(
            static game =>
            {
                Visit(game);
                Game.Instance.CurrentLevel!.UpdateEventLevelScore(130, autoSave: true);         // three gifts
                Assert.True(Track.GiveReached());
                // After the film the third gift costs 9, which leaves 21. The second costs 16,
                // which leaves 5, too little for the first. At home 7 things wait at the
                // beginning, and the two purchases add 3 and 2.
                Currencies.Premium = 30;
                QmSaveLoad.SaveAllTogether();
            },
            static () => $"{Currencies.Premium} gems, {WaitingAtHome} things, {Track.PriceAgain(2)} for the third",
            static _ => Track.CountFilm(2),
            static _ => Assert.Equal((TradeResult.Done, TradeResult.SoldOut, 21), (Track.BuyAgain(2), Track.BuyAgain(2), Currencies.Premium)),
            static _ => Assert.Equal((TradeResult.Done, TradeResult.TooDear, 5, 2 + 2 + 3 + 3 + 2), (Track.BuyAgain(1), Track.BuyAgain(0), Currencies.Premium, WaitingAtHome))),
        ["what was missed can be had once more"] = new(
            static game =>
            {
                Visit(game);
                Game.Instance.CurrentLevel!.UpdateEventLevelScore(240, autoSave: true);         // four of six gifts
                // The land has to be left and then drift away before the missed gifts are offered.
                DriftlandTests.GoHome(game);
                DriftlandTests.Drift(game);
                // Two gifts were missed. The first purchase costs 42 and the second 60, so the
                // gems are just enough and nothing is left to buy after them.
                Currencies.Premium = 102;
                QmSaveLoad.SaveAllTogether();
            },
            static () => $"{Currencies.Premium} gems, {DriftlandTests.Given(["Life_Orb_4_Root", "Premium_1_Root", Wonder])}",
            static _ => Assert.Equal((TradeResult.Done, 60), (EventReclaim.Buy(EventArea.Event), Currencies.Premium)),
            static _ =>
            {
                Assert.Equal((TradeResult.Done, 0), (EventReclaim.Buy(EventArea.Event), Currencies.Premium));
                Assert.Equal(TradeResult.SoldOut, EventReclaim.Buy(EventArea.Event));
                Assert.Equal($"{Wonder} x1, Life_Orb_4_Root x2, Premium_1_Root x5", DriftlandTests.Given(["Life_Orb_4_Root", "Premium_1_Root", Wonder]));
                var last = EventLevelScoreRewardData.For(EventLevelID.Tropic, EventArea.Event)[^1];
                Assert.Equal(Wonder, Track.GiftsOf(EventLevelID.Tropic, last, onlyShow: true)[0].goodsName);      // the farewell shows what was given

                // The offer still stands after everything is bought. It goes only when the same
                // land is made current again, begun a minute ago and lasting an hour.
                Assert.NotNull(EventReclaim.Waiting(EventArea.Event));
                (EventArea.Event.Current, EventArea.Event.Start, EventArea.Event.TotalSeconds) = (EventLevelID.Tropic, LocalDB.GetServerSecTimeNow() - 60, 3600);
                Assert.Null(EventReclaim.Waiting(EventArea.Event));         // nobody says goodbye to a land that is back
            }),
    };

    static ScoreRewardTrack Track => EventArea.Event.Track;

    /// <summary>
    /// Only the names are handed to the test; the story itself is looked up inside the start.
    /// </summary>
    public static TheoryData<string> Names => [.. stories.Keys];

    /// <summary>Wherever the program is stopped, each step is whole or has not happened.</summary>
    [Theory, MemberData(nameof(Names))]
    public void Nothing_is_half_done(string name)
    {
        using var folder = new TemporaryFolder();
        // This file carries words between the starts: first the name of the story, later the name
        // and below it one state on each line.
        string seen = Path.Combine(folder.Path, "seen");
        File.WriteAllText(seen, name);
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = DriftlandTests.Start(store, folder);
            string seen = Path.Combine(folder, "seen");
            var story = stories[File.ReadAllText(seen)];
            story.Begin(game);
            // The state before the first step belongs to the list, because a program stopped early
            // in that step may rightly come back to it.
            var states = new List<string> { story.State() };
            // Only the steps are copied, not the preparation, whose halfway states are in no list.
            store.IsCopying = true;
            foreach (var step in story.Steps)
            {
                step(game);
                states.Add(story.State());
            }
            store.IsCopying = false;
            Assert.Empty(game.Errors);
            // Two equal states would hide whether the step between them had happened.
            Assert.Equal(states.Count, states.Distinct().Count());
            // The old content is read before the file is written anew, so the name stays on the
            // first line.
            File.WriteAllLines(seen, [File.ReadAllText(seen), .. states]);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        // Without a single copy the check below would pass with nothing tested.
        Assert.NotEmpty(stops);
        Fresh.StartEach(stops, static stop =>
        {
            // The copies lie directly in the test's folder, so the noted states are one level up.
            string[] lines = File.ReadAllLines(Path.Combine(stop, "..", "seen"));
            using var game = DriftlandTests.Start(StoppableStore.Read(stop), stop);
            // The name on the first line is left out. A copy with 900 coins but without the prize
            // of that spin would match no line and fail.
            Assert.Contains(stories[lines[0]].State(), lines[1..]);
        });
    }

    /// <summary>
    /// Spin gives null when it cannot be paid, so this also makes sure that the step did something.
    /// </summary>
    static void Spin(GameHost game) => Assert.NotNull(new LuckyWheel(EventArea.Event).Spin());

    static void Lay(GameHost game, string thing)
    {
        // The creation is not awaited. The two seconds let both things arrive, and the save puts
        // them into the level data that Left counts.
        for (int i = 0; i < 2; i++) DrawnObject.CreateInFreeCell(thing).Forget();
        game.Seconds(2);
        QmSaveLoad.SaveAllTogether();
    }

    static void Tap(GameHost game, string thing)
    {
        // Takes the first thing of that name, so at least one has to be on the board.
        DrawnObject.GetDefObject(thing)![0].Tapped();
        game.Seconds(2);
    }

    /// <summary>
    /// Counts in the saved level and not on the board, so it also works after a restart, when the
    /// land is not open.
    /// </summary>
    static int Left(string thing, EventLevelID land) => QmSaveLoad.LoadLevelData(EventArea.LevelPrefix + land)!.m_drawnObjectsData!.Count(one => one.m_prefabName == thing);

    static void Visit(GameHost game, EventLevelID land = EventLevelID.Tropic)
    {
        DriftlandTests.Visit(game, land);
        game.Seconds(1);
    }

    static void CloseAll(GameHost game)
    {
        // Closing one panel can bring up the next, so this goes on until none is left.
        while (UIManager.HasUI())
        {
            UIManager.Instance.GetLastShowingUI()!.ClickCloseBtnEvent();
            game.Seconds(1);
        }
    }

    static void TakeFreeBox(GameHost game)
    {
        // Goes through the panel and its button, and leaves the panel open for the caller.
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewEvent_DiamondPack);
        game.Seconds(1);
        game.Tap("One/Free");
    }

    static int Waiting => WaitingOn(EventLevelID.Tropic);
    static int WaitingAtHome => GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Sum(static thing => thing.Value);

    /// <summary>
    /// A ship without goods for this land gives null, and OfType drops it before the sum.
    /// </summary>
    static int WaitingOn(EventLevelID land) => GoodsShipManager.Instance.AllShipDataList
        .Select(ship => ship.GetOwnedLevel(EventArea.LevelPrefix + land))
        .OfType<OwnedLevel>()
        .Sum(static ship => ship.dataDict.Values.Sum());

    /// <summary>However little the next lantern lacks, and also where glints count more.</summary>
    [Fact]
    public void A_box_brings_all_the_light_that_it_names()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Visit(game, EventLevelID.Undead);
            // The exact prices of the three chests, 1029 in all, so that no gem may be left.
            Currencies.Premium = 49 + 290 + 690;
            foreach (var chest in new[] { GemChests.Chest.A, GemChests.Chest.B, GemChests.Chest.C }) Assert.Equal(TradeResult.Done, new GemChests(EventArea.Event).Take(chest, GemChests.Way.Gems));
            // The chests name 100, 1000 and 2000 points, and the level must have 3100, with
            // nothing added or cut off.
            Assert.Equal((100 + 1000 + 2000, 0), (Game.Instance.CurrentLevel!.Points, Currencies.Premium));
        });
    }

    /// <summary>The clip's button takes the place of the free one.</summary>
    [Fact]
    public void A_double_tap_on_the_free_box_begins_no_clip()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Visit(game);
            // Panels that greet the visitor would lie over the box.
            CloseAll(game);
            TakeFreeBox(game);
            Assert.True(new GemChests(EventArea.Event).HasClip);
            // No time passes between the free box and this tap, as in a double tap, so it must
            // start nothing. A second later the same button works.
            game.Tap("One/Clip");
            Assert.False(AdManager.AdIsPlaying);
            game.Seconds(1);
            game.Tap("One/Clip");
            Assert.True(AdManager.AdIsPlaying);
        });
    }

    [Fact]
    public void The_last_lantern_has_its_feast_when_a_box_has_lit_it()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Visit(game);
            // One point short of all the steps together, so that the free box is sure to light the
            // last lantern.
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(Track.Steps.Sum(static step => step.goalScore) - 1, autoSave: true);
            // The gifts reached so far may open panels of their own. They get time to appear and
            // are closed, so that what shows later comes from the box.
            game.Seconds(10);
            CloseAll(game);
            Assert.False(Track.IsFullLevel);
            TakeFreeBox(game);
            Assert.True(Track.IsFullLevel);
            game.Seconds(1);
            CloseAll(game);
            // The feast shows as the banner on the main panel, once the box's own panels are
            // closed.
            Assert.True(game.Until(static () => UIPanel_MainPanel.Current!.banner.Node.IsOn));
            Assert.False(UIManager.HasUI());
        });
    }

    /// <summary>The great prize comes nearer with each spin, but not in the first five. Then the wheel, its price and its five spins begin anew.</summary>
    [Fact]
    public void What_was_won_turns_into_the_great_prize()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Visit(game);
            var wheel = new LuckyWheel(EventArea.Event);
            // A new wheel is remembered as text, to compare with the one after each great prize.
            string fresh = string.Join(' ', wheel.Layout);
            // In each round, great counts the great fields expected on the wheel: one at the start
            // and one more after each ordinary win. A great win sets it to 0, which ends the
            // round.
            for (int round = 0; round < 4; round++)
                for (int spin = 1, great = 1; great > 0; spin++)
                {
                    // The wheel gets exactly its price, so the next try without a coin must give
                    // null. In a round the price is 100 times the number of the spin.
                    Currencies.Emblems = wheel.GemCost;
                    Assert.Equal(100 * spin, Currencies.Emblems);
                    var win = wheel.Spin()!.Value;
                    Assert.Equal(0, Currencies.Emblems);
                    Assert.Null(wheel.Spin());                  // without a coin
                    Assert.True(spin > 5 || !win.IsGreat);
                    great = win.IsGreat ? 0 : great + 1;
                    // After the first ordinary win two fields are great, after the second three. A
                    // great win brings the wheel back to one.
                    Assert.Equal(win.IsGreat ? 1 : great, wheel.Layout.Count(static field => field.IsGreat));
                    Assert.True(!win.IsGreat || fresh == string.Join(' ', wheel.Layout));
                }

            Currencies.Emblems = 100;
            // This spin would raise the price to 200, but a day later it is back at 100.
            wheel.Spin();
            DriftlandTests.Pass(1);
            Assert.Equal(100, wheel.GemCost);
        });
    }

    static IEnumerable<string> Wonders => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.EventWonder).Select(static wonder => wonder.GetPrefabName!);

    static void Grow(GameHost game)
    {
        DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.EventWonder)[0].Node.Get<EventMiracleUpgradeObject>()!.UpgradeAfterDelay().Forget();
        // The upgrade runs by itself after a delay and is not awaited, so the game needs this time
        // to finish it.
        game.Seconds(5);
    }

    static void Put(GameHost game)
    {
        DrawnObject.CreateInFreeCell(Wonder).Forget();
        game.Seconds(1);
        // Holds for the first wonder and for the second, which must not stay on the board beside
        // it.
        Assert.Single(Wonders);
        QmSaveLoad.SaveAllTogether();
    }

    /// <summary>Ordered on a driftland, paid at home, and paid when it has gone.</summary>
    [Fact]
    public void What_was_ordered_on_a_land_finds_its_way_there()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Visit(game);
            // The orders are noted while the player is still on the land, since both payments come
            // after leaving it.
            foreach (int id in EventPacks.BillingIds) EventPacks.NoteOrder(EventArea.Event, id);
            DriftlandTests.GoHome(game);

            var light = EventPacks.Of(EventArea.Event, EventPacks.Points).First();
            Pay(light);
            // The land still exists, so the pack counts as taken there, and its light must not
            // turn up among the goods at home.
            Assert.Equal((1, ""), (EventPacks.TimesTaken(EventArea.Event, light), DriftlandTests.Given(["Event_Point_5"])));
            DriftlandTests.Drift(game);
            Assert.Equal(6, EventSettlement.Last(festival: false)!.Steps);        // its light has lit all lanterns

            var festlings = EventPacks.Of(EventArea.Event, EventPacks.Festlings).First();
            Pay(festlings);
            // Now the land is gone. The pack no longer counts for it, and its festlings are handed
            // over all the same.
            Assert.Equal((0, "Event_Elf1_2 x1, Event_Elf2_2 x1"), (EventPacks.TimesTaken(EventArea.Event, festlings), DriftlandTests.Given(["Event_Elf1_2", "Event_Elf2_2"])));
        });

        // Plays a successful payment whose payload names the pack and its goods on this land.
        static void Pay(EventPack pack) => OfferClaim.Run(() => Billing.Instance.OnPaymentWithPayloadResult(
            QuenbySdk.PaymentResult.Success, pack.BillingId, QmJson.Serialize(new BillingData(pack.BillingId, pack.GoodsOn(EventArea.Event)))!));
    }

    /// <summary>From Friday to Sunday, each egg twice.</summary>
    [Fact]
    public void The_book_sells_eggs_once_a_week()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            foreach (string egg in new[] { "Event_Elf1_0", "Event_Elf2_0" }) DrawnObject.CreateInFreeCell(egg).Forget();
            game.Seconds(2);
            InnerMetrics.NumPurchasesMade = 1;
            // Fourteen days bring each weekday twice, whatever day the test begins on.
            for (int day = 0; day < 14; day++)
            {
                int sold = 0;
                // Buys until the book refuses. The limit of 9 lets a book without an end fail
                // below instead of running on.
                for (; sold < 9 && ElvesBookBillingManager.CheckEggCanBuy("Event_Elf1_0", out int left); sold++)
                {
                    // Before the first purchase 2 are left, before the second 1.
                    Assert.Equal(2 - sold, left);
                    ElvesBookBillingManager.BuySucceedCallBack(0, ElvesBookBillingManager.LoadBillingDataByUserLevel("Event_Elf1_0").goodsList!);
                }
                var today = TimeC.Cn.Now.DayOfWeek;
                // The weekday stands on both sides so that a failure names it.
                Assert.Equal((today, today is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday), (today, ElvesBookBillingManager.IsOpen));
                // Two are sold on a Friday, and none on Saturday and Sunday because Friday has
                // used them up. Only a test that begins on one of those two days still finds them
                // on its first day.
                Assert.True(sold == (today == DayOfWeek.Friday || day == 0 && ElvesBookBillingManager.IsOpen ? 2 : 0), $"{today}: {sold}");
                DriftlandTests.Pass(1);
            }
        });
    }
}
