using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class DriftlandTests
{
    const int Points = 240;                                     // four gifts of the first land

    /// <summary>Wherever the program is stopped from the first point to the settling and after: each gift that was reached arrives, and none comes twice.</summary>
    [Fact]
    public void What_was_reached_comes_home_once_wherever_the_game_is_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Visit(game);
            store.IsCopying = true;
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(Points, autoSave: true);
            game.Seconds(1);
            GoHome(game);
            Assert.False(EventArea.Event.Track.HasWaiting);         // the gifts have come with him
            Drift(game);
            Assert.Equal(Expected, Given());
            Assert.Equal(new FinishedTrack(EventLevelID.Tropic, EventSettlement.Last(festival: false)!.End, false, 4), EventSettlement.Last(festival: false));
            Assert.False(QmSaveLoad.HasGameData("Level_Event_Tropic"));
            store.IsCopying = false;
            Assert.Empty(game.Errors);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.NotEmpty(stops);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            bool hadPoints = QmSaveLoad.LoadLevelData("Level_Event_Tropic") is { m_currentPoints: > 0 } || Given() != "";
            Drift(game);
            Assert.Equal((Path.GetFileName(stop), hadPoints ? Expected : ""), (Path.GetFileName(stop), Given()));
        });
    }

    internal static void Visit(GameHost game, EventLevelID land = EventLevelID.Tropic)
    {
        EventTools.Visit(EventArea.Event, land);
        Assert.True(game.Until(static () => EventArea.Here != null && !QmSaveLoad.BlockSave(true)));
    }

    static string Expected => "Dreamflower_3 x2, Event_Elf1_0 x2, Fruit_Cherries x2, Magic_Coin_3_Root x3";

    /// <summary>What has arrived in the camp, by ship and by post.</summary>
    /// <param name="names">Only these, where other features send theirs too.</param>
    internal static string Given(ICollection<string>? names = null)
    {
        PlayedStart.OpenPost();
        return string.Join(", ", GoodsShipManager.Instance.AllShipDataList.Select(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)).OfType<OwnedLevel>()
            .SelectMany(static ship => ship.dataDict)
                .Where(thing => names?.Contains(thing.Key.prefabName) != false)
            .GroupBy(static thing => thing.Key.prefabName)
            .Select(static things => $"{things.Key} x{things.Sum(static thing => thing.Value)}").Order(StringComparer.Ordinal));
    }

    [Fact]
    public void Mist_lifts_while_the_player_plays_on()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            Visit(game);
            game.Seconds(4);
            Assert.False(UIManager.HasUI());                    // what is told on arrival stops nobody
            DrawnObject.TotalDragonPower = 1;
            Game.Instance.CheckToUnfogInHomeAreaAfterAddDragonPower(default, 1);
            Assert.True(game.Until(static () => CommonUISystem.InputBlock || !Board.Instance.GetFogArea(FogGroupID.A).Alive()));
            Assert.False(CommonUISystem.InputBlock);
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void Glints_that_could_light_a_lantern_glow_when_nobody_taps_them()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            Visit(game);
            DrawnObject.CreateInFreeCell("Event_Point_4").Forget();
            Assert.True(game.Until(static () => Glowing > 0, atMostSeconds: 60));
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(1, autoSave: true);
            Assert.True(game.Until(static () => Glowing == 0, atMostSeconds: 3));
        });
    }

    static int Glowing => DrawnObject.GetAllDrawnObjects().Count(static thing => thing.Node.Get<Component_PartnerFlash>().Alive() != null);

    [Fact]
    public void Every_land_of_the_calendar_can_be_entered_and_left()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            var lands = LevelDataManager.LevelData.Values.Where(static level => level.IsEventLevel).ToList();
            Assert.Equal(12, lands.Count);
            foreach (var land in lands)
            {
                var area = EventArea.Of(land.IsFestivalLevel);
                EventTools.Visit(area, Enum.Parse<EventLevelID>(land.LevelID[EventArea.LevelPrefix.Length..]));
                Assert.True(game.Until(() => Game.CurrentLevelID == land.LevelID && !QmSaveLoad.BlockSave(true)), land.LevelID);
                game.Seconds(1);
                Assert.True(area.HasVisited && area.Track.Steps.Count > 0 && land.ChainGoals.Count == 3 && (land.FogGoals.Count == 5 || Board.Instance.m_fogMap!.Has(FogGroupID.Event_J)), land.LevelID);
                foreach (var gift in area.Track.Steps.SelectMany(step => area.Track.GiftsOf(step, onlyShow: true).Concat(area.Track.VipGiftsOf(step))))
                    Assert.True(MatchObjectDefinition.ContainsKey(gift.goodsName), gift.goodsName);
            }

            // Festlings lift its mist, as brooklings do at home. The camp's glow is not theirs.
            int atHome = LocalDB.TryGetHomeDragonPower();
            DrawnObject.CreateInFreeCell("Event_Elf1_2").Forget();
            Assert.True(game.Until(static () => Board.Instance.m_fogMap!.FogAreas.Count == 4, atMostSeconds: 60));
            Assert.Equal(atHome, LocalDB.TryGetHomeDragonPower());
            GoHome(game);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>The first one has golden gifts left, which nobody loses by a farewell. While a question is in front, Escape closes that alone.</summary>
    [Fact]
    public void Two_lands_take_leave_one_after_the_other()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            EventSettlement.Keep(EventArea.Event, new(EventLevelID.Tropic, LocalDB.GetServerSecTimeNow() - 1, true, 4));
            EventSettlement.Keep(EventArea.Festival, new(EventLevelID.Halloween, LocalDB.GetServerSecTimeNow() - 1, false, 4));
            UIPanel_MainPanel.Current!.RefreshButtons();
            UIManager.Instance.OpenUIPanel(UIPanel_Today.Address);
            game.Seconds(1);
            Assert.Equal([EventArea.Event.NameOf(EventLevelID.Tropic)], Farewells());

            UIPanel_MainPanel.Press("driftlandGoneBtnToday");
            game.Seconds(1);
            var farewell = (UIPanel_Common_ReclaimPanel)UIManager.Instance.GetLastShowingUI()!;
            farewell.Event_ReclaimReward();
            game.Seconds(1);
            Assert.NotEqual(farewell, UIManager.Instance.GetLastShowingUI());
            game.Play("0 key Escape\n+1 look");
            Assert.Equal(farewell, UIManager.Instance.GetLastShowingUI());

            farewell.OnConfirm();
            game.Seconds(2);
            Assert.IsType<UIPanel_Today>(UIManager.Instance.GetLastShowingUI());
            Assert.Equal([EventArea.Festival.NameOf(EventLevelID.Halloween)], Farewells());
            Assert.NotNull(EventReclaim.Of(EventArea.Event));

            UIPanel_MainPanel.Press("feastLandGoneBtnToday");
            game.Seconds(1);
            Assert.IsType<UIPanel_Festival_ReclaimPanel>(UIManager.Instance.GetLastShowingUI());
            game.Play("0 key Escape\n+1 look");
            Assert.IsType<UIPanel_Today>(UIManager.Instance.GetLastShowingUI());
            Assert.Empty(game.Errors);
        });

        static IEnumerable<string> Farewells()
        {
            var cards = new List<UI_ShelfCard>();
            UIManager.Instance.GetLastShowingUI()!.Node.AllBelow(cards);
            return cards.Where(static card => card.words.Text == LanguageManager.GetText("Reclaim/Look")).Select(static card => card.title.Text);
        }
    }

    /// <summary>By the hours between his visits: which land a newcomer finds, and which one then comes. In its last second it is still there, or one of the calendar would slip in.</summary>
    [Fact]
    public void Newcomers_meet_three_lands_before_the_calendar() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetInt("VerCode.", 500);
        var now = new DateTimeOffset(2026, 3, 4, 10, 0, 0, TimeSpan.FromHours(8));
        var seen = new List<string>();
        foreach (double hours in new[] { 0, 24, 0.1, 48, 0.1, 62.8, 24, 0.1 })
        {
            now = now.AddHours(hours);
            TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
            seen.Add($"{NewcomersEvents.Running?.eventId}");
            Assert.True(seen[^1] != "" || !NewcomersEvents.AreGoingOn || NewcomersEvents.Next!.startSecTime <= LocalDB.GetServerSecTimeNow());   // nobody is told to wait for the calendar's
            NewcomersEvents.BeginNext();                        // at home
            seen.Add($"{NewcomersEvents.Running?.eventId}");
        }
        Assert.Equal(" Tropic Tropic Tropic  SummerBeach SummerBeach SummerBeach  Undead Undead Undead Undead Undead  ", string.Join(' ', seen));
        TimeC.Server.GetServerTimeSuccess(now.AddDays(10).ToUnixTimeMilliseconds());
        Assert.True(NewcomersEvents.Running == null && !NewcomersEvents.AreGoingOn);
    });

    /// <summary>A player who looks in every second day, takes what is reached now and then, and is away for two weeks in between.</summary>
    [Fact]
    public void Six_weeks_leave_nothing_behind_and_lose_nothing()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new MemoryStore();
            using var game = Start(store, folder);
            LevelDataManager.GetLevel1Data()!.TimesWon = 1;
            DrawnObject.TotalDragonPower = 100;
            var visits = new List<string>();
            for (int day = 0; day < 42; day += day == 14 ? 14 : 2)
            {
                CommonMythicDungeon.Instance.CheckEvent();
                game.Seconds(1);
                PlayedStart.OpenPost();
                Assert.True(game.Until(static () => EventArea.Event.IsRunning || EventArea.Festival.IsRunning, atMostSeconds: 130), $"day {day}: nothing passes by");
                foreach (var area in new[] { EventArea.Event, EventArea.Festival })
                {
                    if (!area.IsRunning) continue;

                    EventVisit.Enter(area);
                    Assert.True(game.Until(() => EventArea.Here == area && !QmSaveLoad.BlockSave(true)), $"day {day}: {area.Current}");
                    Game.Instance.CurrentLevel!.UpdateEventLevelScore(120, autoSave: true);
                    visits.Add($"{area.Current} {area.End}");
                    GoHome(game);
                    DrawnObject.TotalDragonPower = 100;
                }
                Pass(day == 14 ? 14 : 2);
            }
            Pass(10);
            CommonMythicDungeon.Instance.CheckEvent();
            game.Seconds(1);

            // Each visit of a land brought 120 points a time: what they reach is the same list for all but the first two.
            var expected = new Dictionary<string, int>();
            foreach (var land in visits.GroupBy(static visit => visit))
            {
                var id = Enum.Parse<EventLevelID>(land.Key.Split(' ')[0]);
                int left = 120 * land.Count();
                foreach (var step in EventLevelScoreRewardData.For(id, EventArea.Event))
                {
                    if (left < step.goalScore) break;
                    left -= step.goalScore;
                    expected[step.Gifts[0].goodsName] = expected.GetValueOrDefault(step.Gifts[0].goodsName) + step.Gifts[0].goodsCount;
                }
            }
            Assert.Equal(string.Join(", ", expected.Select(static gift => $"{gift.Key} x{gift.Value}").Order(StringComparer.Ordinal)), Given(expected.Keys));
            Assert.True(visits.Distinct().Count() > 8, string.Join('\n', visits));
            var kept = store.Entries()
                .Select(static entry => entry.Key)
                .Where(key => key.Contains(EventArea.LevelPrefix, StringComparison.Ordinal)
                    && !key.Contains($"{EventArea.Event.Current}")
                    && !key.Contains($"{EventArea.Festival.Current}"));
            Assert.Empty(kept);
            Assert.Empty(Menu_ItemsDiscovered.NewEventDiscoveryList.Concat(Menu_ItemsDiscovered.NewFestivalDiscoveryList));
            Assert.Empty(game.Errors);
        });
    }

    internal static void Pass(int days)
    {
        Time.Ahead += TimeSpan.FromDays(days);
        TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeMilliseconds());
    }

    // When the money has come, and where its golden gifts go: to the land they were meant for, else to the camp, else to the next land.
    [Fact]
    public void Golden_gifts_come_however_late_they_are_paid()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            var track = EventArea.Event.Track;
            foreach (bool isLate in new[] { false, true })
            {
                Visit(game);
                Game.Instance.CurrentLevel!.UpdateEventLevelScore(20, autoSave: true);
                GoHome(game);
                OfferNotes.Put("vip 582", $"{EventArea.Event.Current},{EventArea.Event.End}");
                if (!isLate) Pay();
                Assert.Equal(!isLate, track.isPayVip);
                Drift(game);
                Assert.Equal(isLate ? "Fruit_Cherries x4, Premium_1_Root x5" : "Fruit_Cherries x2, Premium_1_Root x5", Given());
            }
            Pay();                                              // the second land has gone for good
            Assert.Equal("Fruit_Cherries x4, Premium_1_Root x10", Given());
            Pay();                                              // nobody knows for which
            EventTools.TakeUp(EventArea.Event, EventLevelID.Baking);
            Assert.True(track.isPayVip);
        });

        static void Pay() => OfferClaim.Run(static () => ScoreRewardTrack.BuySucceedCallBack(ScoreRewardTrack.EventBillingId, []));
    }

    internal static GameHost Start(MemoryStore store, string folder)
    {
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        PlayedStart.SkipLessons(game);
        return game;
    }

    internal static void GoHome(GameHost game)
    {
        Game.Instance.Request_LoadHome(false);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        game.Seconds(1);
    }

    /// <summary>The land drifts on while the player is at home.</summary>
    internal static void Drift(GameHost game)
    {
        Pass(4);
        CommonMythicDungeon.Instance.CheckEventLevelState().Forget();
        game.Seconds(1);
    }
}
