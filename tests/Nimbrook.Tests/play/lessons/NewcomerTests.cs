using System.Numerics;
using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The first minutes of somebody who does what he is told, and of somebody who does not.</summary>
public class NewcomerTests
{
    static readonly TutorStep[] lastLessons = [TutorStep.Tome_TapEggNests, TutorStep.Tip_TapBubble];        // one or the other, by chance

    const float SecondsOfPatience = 40;
    const int StopsToTry = 12;
    const int GemsOfSoulEgg = 3;                        // he may have merged it by then
    const int SingleCoins = 20;                         // they lie about, and chance decides who picks them up
    const int CoinsAfterSoulEgg = 80;                   // of the task that follows it, soon or late

    /// <summary>Whenever the window is closed, the next start goes on there, and nothing is lost or given twice.</summary>
    [Fact]
    public void All_lessons_are_played_to_their_end_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            PlayedStart.PlayUntilHome(game);
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "expected"), PlayToTheEnd(game));
            store.IsCopying = false;
        });

        string expected = File.ReadAllText(folder["expected"]);
        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").OrderBy(static stop => int.Parse(stop[(stop.LastIndexOf(' ') + 1)..]))];
        stops = [.. stops.Where((_, i) => i % Math.Max(1, stops.Length / StopsToTry) == 0)];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), PlayToTheEnd(game));
        });
        string[] ends = [.. stops.Select(static stop => File.ReadAllText(Path.Combine(stop, "end")))];
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {Lessons(expected)}"), stops.Zip(ends, static (stop, end) => $"{Path.GetFileName(stop)}: {Lessons(end)}"));
        Assert.All(ends, end => Assert.InRange(Coins(end), Coins(expected) - SingleCoins, Coins(expected) + SingleCoins));

        Assert.All(ends, static end => Assert.True(Gems(end) is 0 or GemsOfSoulEgg, end));

        static string Lessons(string end) => end.Split(" gems; ")[1];
        static int Gems(string end) => int.Parse(end.Split(" coins, ")[1].Split(' ')[0]);
        static int Coins(string end) => int.Parse(end.Split(" coins, ")[0]);
    }

    /// <summary>Whatever is moved, merged or thrown away between the lessons: he is never stuck.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Who_does_something_else_finds_the_way_to_the_islets(int seed)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, seed, static (folder, seed) =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            var newcomer = new Newcomer(game) { Stubborn = new Random(seed) };
            newcomer.PlayUntil(static () => Lessons.IsWayToIsletsOpen, SecondsOfPatience);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>He taps the egg before he drags it, by its head, which is in front of another cell. Then he taps whom he has hatched instead of the words about it.</summary>
    [Fact]
    public void Who_taps_first_goes_on_as_well()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            for (int tip = 0; tip < 2; tip++)
            {
                game.Seconds(5);
                game.Tap("Bubble");
            }
            game.Seconds(1);
            string head = Head(19);
            game.Tap(head);
            game.Seconds(1.2f);
            game.Drag(head, Head(20));
            Assert.True(game.Until(static () => Monster.Monsters.Count == 1 && TomeTip.GetTip("Tip_EvilFog")!.IsOnDisplay));

            game.Seconds(1);
            game.Tap(Newcomer.On(Globals.Vec2(Monster.Monsters[0].DrawnCenter)));
            Assert.True(game.Until(static () => !TomeTip.GetTip("Tip_EvilFog")!.IsOnDisplay, atMostSeconds: 8));      // it passes by
        });

        static string Head(int x) => Newcomer.On(Board.Instance.GetCell(x, 12)!.Center + new Vector2(0, 0.7f));
    }

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });

    static string PlayToTheEnd(GameHost game)
    {
        Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel && Game.HasResetMainPanel));
        new Newcomer(game).PlayUntil(static () => LevelDataManager.GetLevel1Data()!.EverCompleted && PlayedStart.IsHome() && !Lessons.AreFirst
            && !Array.Exists(lastLessons, UI_TutorManager.Instance.GetTutorState), SecondsOfPatience);
        Assert.Empty(game.Errors);
        // Whoever merges the eggs before he is told how needs none of the last three; whose coins were picked up by a brookling is told of none.
        var lessons = Enum.GetValues<TutorStep>()
            .Where(static step => step is <= TutorStep.Tip_ThanksgivingActivity
                and not (TutorStep.Tip_TapCoin or TutorStep.Tip_SoulEgg1 or TutorStep.Tip_SoulEgg2 or TutorStep.Tip_DragonBook))
            .Where(static step => !UI_TutorManager.Instance.GetTutorState(step));
        return $"{Currencies.GetCurrencyAmount(CurrencyID.Emblems) + StillToCome - Present} coins, {Currencies.GetCurrencyAmount(CurrencyID.Premium)} gems; had {string.Join(' ', lessons)}";
    }

    /// <summary>What the tasks pay that he has not done yet: chance decides which of them he has done by then.</summary>
    static int StillToCome => (NewTutorTaskSystem.Instance.HasTaskRunning("CompleteLevel_02") ? 0 : CoinsAfterSoulEgg)
        + NewTutorTaskSystem.Instance.ActiveTasks.Sum(static task => task.RewardPrefabName.Split(',') is ["Emblems", var coins] ? int.Parse(coins) : 0);

    /// <summary>What he was given to pay the first egg: the more he had, the less it was.</summary>
    static int Present => LocalSaveManager.GetInt(UI_TutorManager.PurseFilled, 1) - 1;
}
