using CorvaneGames.Nimbrook.Goals;
using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ChallengeTests
{
    [Theory]
    // targets of 4:00, 3:00 and 2:30, and 1:40 of the first version
    [InlineData(ChallengeLevelV2VariantID.Variant1_Easier, 300, 225, 188)]
    [InlineData(ChallengeLevelV2VariantID.Variant2_Normal, 240, 180, 150)]
    [InlineData(ChallengeLevelV2VariantID.Variant3_Harder, 180, 153, 135)]
    [InlineData(ChallengeLevelV2VariantID.Variant4_EasierFirstPartOnly, 300, 180, 150)]
    [InlineData(ChallengeLevelV2VariantID.Variant5_V1TimesPlus2Levels, 100, 180, 150)]
    public void Each_round_has_its_time(ChallengeLevelV2VariantID variant, params int[] expected)
    {
        float[] targets = [240, 180, 150];
        Assert.Equal(expected, targets.Select((target, round) => (int)new ChallengeLevelData((ChallengeLevelDifficultyID)round, null, 0, target, 100).TimeLimitIn(variant)));
    }

    /// <summary>The clock of a whole challenge: it waits while the player reads, asks when it is over, and sells time.</summary>
    [Fact]
    public void Time_runs_out_is_bought_and_refused()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, "clips=watched", level: "Level_1_4_Challenge");
            PlayedStart.Enter(game);
            Game.TutorialOn = false;                    // nobody explains it
            Assert.True(game.Until(static () => Game.InAChallengeArea && UIManager.Instance.GetLastShowingUI() is Component_Vexa_ModalChallengeCountdown));
            var clock = ChallengeLevelController.Instance;
            Assert.Equal(90, clock.TimeLeftInSeconds);
            Assert.True(game.Until(static () => !UIManager.HasUI()));
            game.Seconds(2);
            Assert.InRange(clock.TimeLeftInSeconds, 80, 89.9);

            Currencies.Credit(CurrencyID.Premium, 1000, forceAdd: true, "");
            var paid = new List<int>();
            for (int i = 0; i < 5; i++)
            {
                clock.AwardMoreTime(0.1f - clock.TimeLeftInSeconds);
                Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Component_Vexa_ModalBuyTime { isShowUI: true }, atMostSeconds: 5));
                int before = Currencies.GetCurrencyAmount(CurrencyID.Premium);
                game.Seconds(0.5f);
                game.Tap("UIPanel_BuyMoreTime/Container/Yes");
                paid.Add(before - Currencies.GetCurrencyAmount(CurrencyID.Premium));
                Assert.InRange(clock.TimeLeftInSeconds, 29, 30.1);
                game.Seconds(1);
            }
            Assert.Equal([0, 50, 100, 200, 200], paid);

            clock.AwardMoreTime(0.1f - clock.TimeLeftInSeconds);
            Assert.True(game.Until(static () => Places.TryFind("UIPanel_BuyMoreTime/Container/Film", true, out _), atMostSeconds: 5));
            game.Tap("UIPanel_BuyMoreTime/Container/Film");
            Assert.True(game.Until(static () => !UIManager.HasUI(), atMostSeconds: 5));
            Assert.InRange(clock.TimeLeftInSeconds, 10, 15.1);

            clock.OnExtraTimeCancelled();
            Assert.Equal(LevelStateID.Playing, Game.Instance.CurrentLevel!.m_state);
            clock.AwardMoreTime(0.1f - clock.TimeLeftInSeconds);
            Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Component_Vexa_ModalBuyTime { isShowUI: true }, atMostSeconds: 5));
            game.Seconds(0.5f);
            AndroidBackPathItem.AndroidBackButtonPressed();
            Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel, atMostSeconds: 30));
            Assert.Equal(0, LevelDataManager.LevelData["Level_1_4_Challenge"]!.TimesWon);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>In the first round nobody says anything, and there is no shop. Later somebody explains the round: the clock waits for whoever reads, and not for whoever plays meanwhile.</summary>
    [Fact]
    public void The_clock_starts_with_the_first_merge()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_4_Challenge");
            var clock = ChallengeLevelController.Instance;
            Assert.True(game.Until(() => !UIManager.HasUI() && clock.TimeLeftInSeconds < clock.TotalTimeInSeconds * 0.25f, atMostSeconds: 120));
            Assert.False(TomeTip.IsShowing || InLevel_UIEventHandler.HasShop);

            clock.AwardMoreTime(100);
            Game.Instance.CurrentLevel!.Data!.TimesWon = 1;
            Assert.True(Game.Instance.CurrentLevel.ShowLevelStartTipAndStartMusic());
            float begun = clock.TimeLeftInSeconds;
            game.Seconds(1);
            Assert.Equal(begun, clock.TimeLeftInSeconds);

            var egg = DrawnObject.GetAllDrawnObjects().First(static thing => thing.Definition?.MatchRecipe != null && thing.IsInADraggableState());
            GameActionHandler.RegisterAction(GameActionTypeID.Match, egg);
            game.Seconds(1);
            Assert.True(TomeTip.IsShowing);
            Assert.InRange(begun - clock.TimeLeftInSeconds, 0.9f, 1.2f);
        });
    }

    /// <summary>Its first prize comes twice, and the player is shown where.</summary>
    [Fact]
    public void The_first_prize_is_explained_until_it_is_home()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_4_Challenge");
            Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Component_Vexa_ModalChallengeCountdown));
            PlayedStart.SkipLessons(game);
            foreach (var step in new[] { TutorStep.Tip_GetLevelElf1, TutorStep.Tip_GetLevelElf2 }) UI_TutorManager.Instance.UpdateTutorState(step, true);
            Assert.True(game.Until(static () => !UIManager.HasUI()));

            Game.Instance.LevelCompleted();
            var player = new Newcomer(game);
            player.PlayUntil(static () => UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_GetLevelElf1), 30);
            player.PlayUntil(static () => !UI_TutorManager.Instance.IsTutoring(), 30);
            Assert.IsType<Component_Vexa_ChallengeVictory>(UIManager.Instance.GetLastShowingUI()).OnOKClicked();
            Assert.True(game.Until(static () =>
            {
                if (PlayedStart.IsHome() && Game.HasResetMainPanel && UIManager.HasUI()) UIManager.Instance.CloseAllUI();       // the map
                return !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_GetLevelElf2) && Places.TryFind("Way", needsTouch: true, out _);
            }, atMostSeconds: 60));
            CameraManager.Instance.CenterAt(default);
            game.Tap("Way");
            Assert.True(game.Until(static () => Places.TryFind("object:Element_LootBall_Reward", needsTouch: true, out _)));
            while (TutorTargets.Of("LootBallReward", "").That(Filter.LootOrbWithChallengeReward).Count > 0) game.Tap("object:Element_LootBall_Reward");
            Assert.True(game.Until(static () => DrawnObject.GetDefObject("Dragon_Grass_1_Root") is { Count: 2 }, atMostSeconds: 10));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Without a way home in between: what was won waits there.</summary>
    [Fact]
    public void The_next_round_begins_at_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_2_3_Challenge");
            Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Component_Vexa_ModalChallengeCountdown));
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !UIManager.HasUI()));

            Game.Instance.LevelCompleted();
            Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Component_Vexa_ChallengeVictory { isShowUI: true }, atMostSeconds: 30));
            int energy = Currencies.Energy;
            Currencies.SetCurrencyAmount(CurrencyID.Energy, 0, true);
            Assert.False(LevelManager.Instance.HasNextRound(Game.Instance.CurrentLevel!.Data!, 1));       // it costs again, though the won one lies saved
            Currencies.SetCurrencyAmount(CurrencyID.Energy, energy, true);
            ((Component_Vexa_ChallengeVictory)UIManager.Instance.GetLastShowingUI()!).OnNextRoundClicked();
            Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Component_Vexa_ModalChallengeCountdown or Component_LevelGoalPopup, atMostSeconds: 30));
            Assert.IsType<Component_Vexa_ModalChallengeCountdown>(UIManager.Instance.GetLastShowingUI());       // he knows the task
            Assert.Equal((1, 60), (Game.Instance.CurrentLevel!.Data!.TimesWon, ChallengeLevelController.Instance.TimeLeftInSeconds));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>In the second round, which has a minute.</summary>
    [Fact]
    public void Whoever_is_quick_has_the_second_prize_for_nothing()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_4_Challenge");
            var level = Game.Instance.CurrentLevel!;
            level.Data!.TimesWon = 1;
            foreach (var (seconds, price) in new[] { (29f, 0), (31f, level.Data.ChallengeData[1].RewardDupeCostGems) })
            {
                level.PlayerTime = seconds;
                Assert.Equal(price, ChallengePrize.Of(level.Data)[1].Price);
            }
        });
    }

    /// <summary>And it leads on with its first win, unless the islet of its place had done so.</summary>
    [Fact]
    public void A_challenge_holds_its_place_until_it_was_won_three_times()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            LevelData challenge = LevelDataManager.LevelData["Level_1_4_Challenge"]!, islet = LevelDataManager.LevelData["Level_2_1"]!;
            // wins of the challenge, of the islet → what is played there, what the last win of the challenge opened
            foreach (var (wins, winsOfIslet, played, opened) in new[] { (0, 0, challenge, ""), (1, 0, challenge, "6"), (1, 1, challenge, ""), (2, 0, challenge, ""), (3, 0, islet, "") })
            {
                (challenge.TimesWon, islet.TimesWon) = (wins, winsOfIslet);
                Assert.Equal((played, opened), (LevelManager.Instance.GetActiveLevelData(5), string.Join(' ', UIPanel_ChooseLevel.OpenedBy(challenge.LevelID))));
            }
        });
    }
}
