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
            EventTools.Visit(EventArea.Event, EventLevelID.Tropic);
            Assert.True(game.Until(static () => EventArea.Here != null && !QmSaveLoad.BlockSave(true)));
            store.IsCopying = true;
            Game.Instance.CurrentLevel!.UpdateEventLevelScore(Points, autoSave: true);
            game.Seconds(1);
            GoHome(game);
            Drift(game);
            Assert.Equal(Expected, Given());
            Assert.Equal(new FinishedTrack(EventLevelID.Tropic, EventSettlement.Last(festival: false)!.End, false, 4), EventSettlement.Last(festival: false));
            Assert.False(QmSaveLoad.HasGameData("Level_Event_Tropic"));
            store.IsCopying = false;
            Assert.Empty(game.Errors);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.NotEmpty(stops);
        Parallel.ForEach(stops, new ParallelOptions { MaxDegreeOfParallelism = 4 }, static stop => Fresh.Start(stop, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            bool hadPoints = QmSaveLoad.LoadLevelData("Level_Event_Tropic") is { m_currentPoints: > 0 } || Given() != "";
            Drift(game);
            Assert.Equal((Path.GetFileName(stop), hadPoints ? Expected : ""), (Path.GetFileName(stop), Given()));
        }));
    }

    static string Expected => "Dreamflower_3 x2, Event_Elf1_0 x2, Fruit_Cherries x2, Magic_Coin_3_Root x3";

    /// <summary>Gifts in ships for the camp. They came in no other way.</summary>
    static string Given() => string.Join(", ", GoodsShipManager.Instance.AllShipDataList.Select(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)).OfType<OwnedLevel>()
        .SelectMany(static ship => ship.dataDict).GroupBy(static thing => thing.Key.prefabName).Select(static things => $"{things.Key} x{things.Sum(static thing => thing.Value)}").Order(StringComparer.Ordinal));

    [Fact]
    public void Every_land_of_the_calendar_can_be_entered_and_left()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            var lands = LevelDataManager.LevelData.Values.Where(static level => level.IsEventLevel).ToList();
            Assert.Equal(10, lands.Count);
            foreach (var land in lands)
            {
                var area = EventArea.Of(land.IsFestivalLevel);
                EventTools.Visit(area, Enum.Parse<EventLevelID>(land.LevelID[EventArea.LevelPrefix.Length..]));
                Assert.True(game.Until(() => Game.CurrentLevelID == land.LevelID && !QmSaveLoad.BlockSave(true)), land.LevelID);
                game.Seconds(1);
                Assert.True(area.HasVisited && area.Track.Steps.Count > 0 && land.ChainGoals.Count == 3 && land.FogGoals.Count == 5, land.LevelID);
                foreach (var gift in area.Track.Steps.SelectMany(step => area.Track.GiftsOf(step, onlyShow: true).Concat(area.Track.VipGiftsOf(step)))) Assert.True(MatchObjectDefinition.ContainsKey(gift.goodsName), gift.goodsName);
            }
            GoHome(game);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>The camp's glow, and the hours since the last land of a newcomer came: which step he is at, and what is there.</summary>
    [Fact]
    public void Newcomers_meet_three_lands_before_the_calendar() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetInt("VerCode.", 500);
        var now = new DateTimeOffset(2026, 3, 4, 10, 0, 0, TimeSpan.FromHours(8));
        var seen = new List<string>();
        foreach (int hours in new[] { 0, 23, 1, 47, 1, 62, 1, 24 })
        {
            now = now.AddHours(hours);
            TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
            seen.Add($"{NewcomersEvents.Running?.eventId}");
            NewcomersEvents.BeginNext();                        // at home
            seen.Add($"{NewcomersEvents.Running?.eventId}");
        }
        Assert.Equal(" Tropic Tropic Tropic  SummerBeach SummerBeach SummerBeach  Undead Undead Undead Undead Undead  ", string.Join(' ', seen));
        TimeC.Server.GetServerTimeSuccess(now.AddDays(10).ToUnixTimeMilliseconds());
        Assert.True(NewcomersEvents.Running == null && !NewcomersEvents.AreGoingOn);
    });

    static GameHost Start(MemoryStore store, string folder)
    {
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        PlayedStart.SkipLessons(game);
        return game;
    }

    static void GoHome(GameHost game)
    {
        Game.Instance.Request_LoadHome(false);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        game.Seconds(1);
    }

    /// <summary>The land drifts on while the player is at home.</summary>
    static void Drift(GameHost game)
    {
        Time.Ahead += TimeSpan.FromDays(4);
        TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeMilliseconds());
        CommonMythicDungeon.Instance.CheckEventLevelState().Forget();
        game.Seconds(1);
    }
}
