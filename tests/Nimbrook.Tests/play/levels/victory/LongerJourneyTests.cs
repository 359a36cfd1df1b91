using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A challenge with its prize, and a chain of tasks in the camp. Wherever the program is stopped on the way, the end is the same.</summary>
public class LongerJourneyTests
{
    const string Challenge = "Level_1_4_Challenge", Prize = "Dragon_Grass_1_Root", Ball = "Element_LootBall_Reward";

    [Theory]
    [InlineData("challenge", "1 win, 2 prizes, ")]
    [InlineData("tasks", "0 win, 0 prizes, 2 gems, 1 coins")]
    public void Prizes_and_goods_are_given_once_wherever_the_program_stops(string journey, string rewards)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(journey, folder.Path, static (journey, folder) =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel));
            PlayedStart.SkipLessons(game);
            if (journey == "tasks")
            {
                LocalSaveManager.SetString(Consts.CKey_ChainGoal_All, "shells_1;n,1;");
                ChainGoalManager.Instance.Load();
            }
            QmSaveLoad.SaveEssentials();
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "expected"), PlayToTheEnd(game, journey));
            store.IsCopying = false;
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        string expected = File.ReadAllText(folder["expected"]);
        Assert.StartsWith(rewards, expected);
        Assert.True(stops.Length > 4);
        Parallel.ForEach(stops, new ParallelOptions { MaxDegreeOfParallelism = 4 }, stop => Fresh.Start(journey, stop, static (journey, stop) =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), PlayToTheEnd(game, journey));
        }));
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {expected}"), stops.Select(static stop => $"{Path.GetFileName(stop)}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });

    /// <summary>Does what a player would do next, until nothing is left to do.</summary>
    static string PlayToTheEnd(GameHost game, string journey)
    {
        for (int steps = 0, quiet = 0; quiet < 6; steps++)
        {
            Assert.True(steps < 200, "the journey goes on for ever");
            game.Seconds(0.5f);
            Game.TutorialOn = false;
            if (Game.GameState != GameStateID.InLevel || !Game.HasResetMainPanel || Game.IsChangingScenes || Game.Instance.CurrentLevel is not { } level) continue;

            if (UIManager.Instance.GetLastShowingUI() is GoalNews news) news.ClickCloseBtnEvent();
            else if (!level.IsHomeLevel) PlayChallenge(level);
            else if (UIManager.HasUI()) UIManager.Instance.CloseAllUI();        // the map
            else if (journey == "challenge" && !LevelDataManager.LevelData[Challenge]!.EverCompleted) LevelManager.Instance.EnterLevelAndChargeEnergy(Challenge);
            else if (DrawnObject.GetDefObject(Ball) is [var ball, ..]) ball.Tapped();
            else if (ChainGoalManager.Instance.Running is [var task, ..]) _ = DrawnObject.CreateInFreeCell(task.TargetPrefab);
            else quiet++;
        }
        Assert.Empty(game.Errors);
        Assert.False(LocalSaveManager.HasKey(LevelWin.Key) || LocalSaveManager.HasKey(Consts.CKey_ChainGoal_CacheReward));
        return $"{LevelDataManager.LevelData[Challenge]!.TimesWon} win, {Count(Prize)} prizes, {Currencies.GetCurrencyAmount(CurrencyID.Premium)} gems, {Count("Magic_Coin_2_Root")} coins";
    }

    static void PlayChallenge(Level level)
    {
        if (UIManager.Instance.GetLastShowingUI() is Component_Vexa_ChallengeVictory { isShowUI: true } victory)
        {
            if (victory.DoubleBtn.IsOn) victory.OnDoubleRewardsClicked();
            else victory.OnOKClicked();
        }
        else if (level.m_state == LevelStateID.Playing && !UIManager.HasUI()) Game.Instance.LevelCompleted();
        else if (CommonUISystem.Instance.uiPanel_LevelComplete is { IsAsking: true } screen) screen.ContinueTapped();
    }

    static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
}
