/*
 * Plays one evening on a headless game, then restarts from states saved along the way and compares
 * how each ends. The first run fills the bag, puts all creatures to sleep and wins the islet,
 * while its store keeps copies in "stop N" folders. Each of the chosen stops is then opened in a
 * game of its own, ten hours later, and brought to the same end by EndTheDay. The lambdas are
 * static and capture nothing, so results travel through the files "expected" and "end".
 */
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>
/// The evening of a camp: full bags, tired brooklings, an islet that is won for its chest. Wherever the program stops, ten hours later all are awake,
/// the energy is full, and nothing is missing or there twice.
/// </summary>
public class LongNightTests
{
    const string Islet = "Level_2_2", Gift = "Treasure_Gem_5";
    const int Balls = 23, FewestStops = 10, StopsToTry = 16;

    [Fact]
    public void Everybody_is_rested_and_everything_there_after_ten_hours_away()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
            foreach (var area in new[] { FogGroupID.A0, FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C, FogGroupID.D })
            {
                Board.Instance.m_fogMap!.FogAreas[area]!.Unfog();
                game.Seconds(8);
            }
            for (int i = 0; i < 10; i++)
            {
                LongDayTests.MergeSomething();
                game.Seconds(2);
            }
            Assert.True(Monster.NumMonsters > 2 && Monster.ExistHome);
            // Starts low: with the 10 credited below it is about 13, short of the 30 that is asked
            // for after the ten hours.
            Currencies.Energy = 3;
            QmSaveLoad.SaveLevelStats(LevelDataManager.LevelData[Consts.LEVEL_START_1]!.GetSaveDataObject(), Consts.LEVEL_START_1);
            QmSaveLoad.SaveEssentials();
            QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel!);

            GoodsShipManager.mostInBall = 1;
            for (int i = 0; i < Balls; i++)
            {
                GoodsShipManager.Instance.CollectToShip(RewardFromType.BringHomeReward, [new(Gift, "", true)]);
                GoodsShipManager.Instance.PreChangeLevelClearData();
            }
            // Saved before copying begins, so that even the earliest stop knows of the gifts.
            QmSaveLoad.SaveEssentials();

            store.IsCopying = true;
            GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
            Monster.AllMonsterToSleep();
            // At most 20 rounds of 5 seconds for falling asleep. The save in each round gives the
            // store more moments to stop at.
            for (int i = 0; i < 20 && Monster.ActiveMonsters.Count > 0; i++)
            {
                UIManager.Instance.CloseAllUI();
                game.Seconds(5);
                QmSaveLoad.AutoSaveLevel();
            }
            Assert.Empty(Monster.ActiveMonsters);
            Currencies.Credit(CurrencyID.Energy, 10, forceAdd: true, "");
            // Runs while the store still copies, so stops also fall into the trip to the islet and
            // the victory.
            File.WriteAllText(Path.Combine(folder, "expected"), EndTheDay(game));
            store.IsCopying = false;
            Assert.NotEmpty(ItemBagManager.Instance.Entries);
        });

        string expected = File.ReadAllText(folder["expected"]);
        // Sorted by number, because as text "stop 10" would come before "stop 2".
        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").OrderBy(static stop => int.Parse(stop[(stop.LastIndexOf(' ') + 1)..]))];
        Assert.True(stops.Length > FewestStops, $"only {stops.Length} stops");
        // Takes every n-th stop, with n rounded down: of 40 stops every second one, which makes
        // 20, but of 31 still all.
        stops = [.. stops.Where((_, i) => i % Math.Max(1, stops.Length / StopsToTry) == 0)];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            ((NullBackend)App.Backend).Start += TimeSpan.FromHours(10);
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel && Game.HasResetMainPanel));
            game.Seconds(2);
            // Read before EndTheDay, which may enter the islet and pay energy for it.
            string rest = $"{Currencies.Energy >= 30} ";
            // A stop on the islet skips this check and leaves only the word for the energy.
            if (Game.InHomeCampArea) rest += game.Until(static () => Monster.ActiveMonsters.Count == Monster.NumMonsters);
            File.WriteAllText(Path.Combine(stop, "end"), $"{rest}\n{EndTheDay(game)}");
        });
        // Only the first line is searched for "False"; the rest must equal the expected text.
        // Joining the failures shows all bad stops at once.
        Assert.Equal("", string.Join('\n', stops.Select(stop => (Name: Path.GetFileName(stop), End: File.ReadAllText(Path.Combine(stop, "end")).Split('\n', 2)))
            .Where(stop => stop.End[0].Contains("False") || stop.End[1] != expected).Select(stop => $"{stop.Name}: {string.Join('\n', stop.End)}\ninstead of {expected}")));
    }

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });

    /// <summary>Wins the islet, when that has not happened yet, and tells what there is at home.</summary>
    static string EndTheDay(GameHost game)
    {
        // Each step is half a second, so 200 steps allow 100 seconds. Steps during loading or a
        // change of scene use up that limit but don't count as quiet.
        for (int steps = 0, quiet = 0; quiet < 5; steps++)
        {
            Assert.True(steps < 200, "the day never ends");
            game.Seconds(0.5f);
            if (Game.GameState != GameStateID.InLevel || !Game.HasResetMainPanel || Game.IsChangingScenes || Game.Instance.CurrentLevel is not { } level) continue;

            // One action per step, and the order matters: panels at home are closed before the
            // islet is entered, and quiet steps count only once it is completed.
            if (!level.IsHomeLevel) Win(level);
            else if (UIManager.HasUI()) UIManager.Instance.CloseAllUI();
            else if (!LevelDataManager.LevelData[Islet]!.EverCompleted) LevelManager.Instance.EnterLevelAndChargeEnergy(Islet);
            else quiet++;
        }
        Assert.Empty(game.Errors);
        int inBalls = GoodsShipManager.Instance.AllShipDataList
            .SelectMany(static ship => ship.ownedLevelList)
            .SelectMany(static level => level.dataDict)
            .Where(static one => one.Key.prefabName == Gift)
            .Sum(static one => one.Value);
        int inBag = ItemBagManager.Instance.Entries.SelectMany(static entry => entry.itemList).Where(static one => one.goodsName == Gift).Sum(static one => one.goodsCount);
        // Gifts in balls and in the bag are added up, so it doesn't matter how far the unpacking
        // got, while a lost or doubled gift changes the sum. Creatures are sorted to make the text
        // independent of their order in the list.
        return $"{inBalls + inBag} gifts, {VictoryChestManager.chestsInventory.Count(static chest => chest.IsNotEmpty())} chest, {string.Join(' ', Monster.Monsters.Select(static one => $"{one.m_guid} {one.FirstName}").Order())}";
    }

    /// <summary>
    /// Called again in each step away from home, and goes as far as the open panels allow: complete
    /// the level, tap the victory on, then take what is offered and close the menu, which leads
    /// home.
    /// </summary>
    static void Win(Level level)
    {
        if (level.m_state == LevelStateID.Playing && !UIManager.HasUI()) Game.Instance.LevelCompleted();
        else if (CommonUISystem.Instance.uiPanel_LevelComplete is { IsAsking: true } victory) victory.ContinueTapped();
        if (CommonUISystem.Instance.bringHomeMenu is not { isShowUI: true } menu) return;

        // Goes over a copy, so that taking an offer may change the list.
        foreach (var offer in level.Win!.Offers.ToArray()) level.Win.TryTake(offer.Slot);
        menu.Event_CloseBtnClick();
    }
}
