using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>From home through the first level and back again. Wherever the program is stopped on the way, the end is the same.</summary>
public class JourneyTests
{
    const string FirstLevel = "Level_1_1", Ball = "Element_LootBall_Reward", Gift = "Dreamflower_1", Bought = "Treasure_Gem_1";
    const int GemsAtFirst = 50, Price = 7, WayIn = 3;       // gems, and energy for the islet

    [Fact]
    public void Rewards_are_credited_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel));
            PlayedStart.SkipLessons(game);
            Currencies.Credit(CurrencyID.Premium, GemsAtFirst, forceAdd: true, "");
            LocalSaveManager.SetString(Consts.NTTS_LastTaskName, "CompleteLevel,0");
            NewTutorTaskSystem.Instance.CheckAnyIncompleteTask();
            QmSaveLoad.SaveEssentials();
            store.IsCopying = true;
            string rewards = Tell(wins: 1, gems: GemsAtFirst - Price, gifts: Count(Gift) + 3, bought: Count(Bought) + 1, energy: Currencies.Energy - WayIn);
            string expected = PlayToTheEnd(game);
            Assert.StartsWith(rewards, expected);
            Assert.EndsWith("CompleteLevel,1", expected);
            store.IsCopying = false;
            File.WriteAllText(Path.Combine(folder, "expected"), expected);
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        string expected = File.ReadAllText(folder["expected"]);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), PlayToTheEnd(game));
        });
        Assert.True(stops.Length > 10);
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {expected}"), stops.Select(static stop => $"{Path.GetFileName(stop)}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });

    /// <summary>Does what a player would do next, until nothing is left to do.</summary>
    internal static string PlayToTheEnd(GameHost game)
    {
        for (int steps = 0, quiet = 0; quiet < 5; steps++)
        {
            Assert.True(steps < 200, "the journey goes on for ever");
            game.Seconds(0.5f);
            if (Game.GameState != GameStateID.InLevel || !Game.HasResetMainPanel || Game.IsChangingScenes || Game.Instance.CurrentLevel is not { } level) continue;

            var first = LevelDataManager.LevelData[FirstLevel]!;
            first.EnergyCost = WayIn;
            if (!level.IsHomeLevel) PlayLevel(game, level);
            else if (!first.EverCompleted) LevelManager.Instance.EnterLevelAndChargeEnergy(FirstLevel);
            else if (DrawnObject.GetDefObject(Ball) is [var ball, ..]) ball.Tapped();
            else quiet++;
        }
        Assert.Empty(game.Errors);
        Assert.Empty(GoodsShipManager.Instance.AllShipDataList);
        Assert.False(QmSaveLoad.HasGameData(FirstLevel) || LocalSaveManager.HasKey(LevelWin.Key));
        var islet = LevelDataManager.LevelData[FirstLevel]!;
        Assert.Equal(islet.TimesWon, LevelDataManager.LevelData[Consts.LEVEL_START_1B]!.TimesWon);      // whoever changes to the other set goes on there
        return $"{Tell(islet.TimesWon, Currencies.GetCurrencyAmount(CurrencyID.Premium), Count(Gift), Count(Bought), Currencies.Energy)}, "
            + $"{islet.HighScore} points, {LocalSaveManager.GetString(Consts.NTTS_LastTaskName, "")}";
    }

    static string Tell(int wins, int gems, int gifts, int bought, int energy) => $"{wins} win, {gems} gems, {gifts} flowers, {bought} crystals, {energy} energy";

    static void PlayLevel(GameHost game, Level level)
    {
        OfferOneThingForGems(level.Data!);
        if (level.IsStaying) LevelPlayer.GoHome(game);
        else if (level.m_state == LevelStateID.Playing && !UIManager.HasUI()) MergePieces(game);
        if (CommonUISystem.Instance.uiPanel_LevelComplete is { IsAsking: true } victory) victory.ContinueTapped();
        if (CommonUISystem.Instance.bringHomeMenu is not { isShowUI: true } menu) return;

        foreach (var offer in level.Win!.Offers.ToArray()) level.Win.TryTake(offer.Slot);
        menu.Event_CloseBtnClick();
    }

    /// <summary>First five in the row, then the three that win. One of them at each call.</summary>
    internal static void MergePieces(GameHost game)
    {
        if (Board.Instance.GetCell(3, 4)!.Occupant.Alive()?.GetPrefabName == "GaiaStatue_Broken_Root") game.Drag("cell:3,4", "cell:3,2");
        else game.Drag("cell:2,0", "cell:5,3");
    }

    /// <summary>Whatever chance says, so that all runs can be compared.</summary>
    static void OfferOneThingForGems(LevelData level)
    {
        LevelDataManager.LevelData["Level_2_2"]!.TimesWon = 1;      // from there on things can be bought
        MatchObjectDefinition.Definitions[Bought]!.TakeHomeCost = Price;
        Globals.k_pickAndChoose_BasicEggIsFreeChance_VictoryChest = Globals.k_pickAndChoose_ChanceOfBasicEggIfNotFree = Globals.k_pickAndChoose_EliteNestChance = Globals.k_pickAndChoose_ExaltedNestChance = -1;
        (level.CreationLootDisabled, level.PremiumRewardChance) = (true, 1);
    }

    static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
}
