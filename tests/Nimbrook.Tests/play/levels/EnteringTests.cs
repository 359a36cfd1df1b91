using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class EnteringTests
{
    [Theory]
    // cost in the sheet, saved, exits, won in the save, most that fits, what is charged
    [InlineData(5, false, 3, false, 30, 5)]
    [InlineData(5, true, 3, false, 30, 8)]
    [InlineData(5, true, 3, false, 6, 6)]
    [InlineData(0, true, 3, false, 30, 0)]
    [InlineData(5, true, 3, true, 30, 0)]
    public void Who_leaves_often_pays_more(int cost, bool isSaved, int exits, bool isWon, int cap, int expected) =>
        Fresh.Start(cost, isSaved, exits, isWon, cap, expected, static (cost, isSaved, exits, isWon, cap, expected) =>
        {
            App.Settings = new MemoryStore();
            Currencies.CurrencyCaps[CurrencyID.Energy] = cap;
            var level = new LevelData { LevelID = "Level_1_1", EnergyCost = cost, TimesExitedWithoutEnd = exits };
            if (isSaved) QmSaveLoad.SaveTogether(new Dictionary<string, object> { ["Level_1_1"] = new SaveData_Level { m_levelComplete = isWon } });
            Assert.Equal(expected, LevelManager.Instance.GetEntryCost(level));
        });

    /// <summary>The button that begins an islet comes to where the one was that opens the map.</summary>
    [Fact]
    public void A_double_tap_opens_the_map_and_begins_no_islet()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !UIManager.HasUI() && Places.TryFind("btn_Home_ChooseLevel", needsTouch: true, out _), 10));
            game.Play("0 tap 1790,940\n+0.09 tap 1790,940");
            game.Seconds(1);
            Assert.True(PlayedStart.IsHome() && UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_LevelInfo));

            // Without energy he is told so, and finds the map as it was.
            Currencies.SetCurrencyAmount(CurrencyID.Energy, 0, true);
            Assert.False(LevelManager.Instance.EnterLevelAndChargeEnergy("Level_1_2"));
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_EnergyInfo_new)));
            game.Seconds(1);
            Assert.Contains("enough for this islet", ((Component_Vexa_ModalEnergyInfo)UIManager.Instance.GetLastShowingUI()!).labelFull.Text);
            game.Play("0 key Escape");
            game.Seconds(2);
            Assert.True(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ChooseLevel_2021) is { isShowUI: true, Node.IsShown: true });
            Currencies.SetCurrencyAmount(CurrencyID.Energy, 9, true);
            game.Tap("btnPlay");
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel && !Game.InHomeCampArea));
        });
    }

    [Theory]
    // levels won, places that are open, the next one to play
    [InlineData("", "1", 1)]
    [InlineData("1", "1 2 3", 2)]
    [InlineData("1 3", "1 2 3", 2)]
    [InlineData("1 2 3 4", "1 2 3 4", int.MaxValue)]
    public void A_win_opens_the_places_after_it(string won, string open, int next) => Fresh.Start(won, open, next, static (won, open, next) =>
    {
        App.Settings = new MemoryStore();
        string[] unlocks = ["Level_2,Level_3", "Level_4", "", ""];
        for (int place = 1; place <= 4; place++)
        {
            LevelDataManager.LevelData[$"Level_{place}"] = new(DrawnSheet.Of($"Level ID | Level Complete Sound Index | Starts Visible | LevelUnlocks\nLevel_{place} | 1 | {(place == 1 ? "x" : "")} | {unlocks[place - 1]}")[0])
            {
                TimesWon = won.Contains($"{place}") ? 1 : 0, LevelPageIndex = 1,
            };
            LevelDataManager.LevelIndexInfoDict[place] = [$"Level_{place}", "", "", ""];
        }
        foreach (var level in LevelDataManager.LevelData.Values) level.PostLoadProcess();

        var places = LevelManager.Instance.GetUnlockLevelData();
        Assert.Equal(open, string.Join(' ', Enumerable.Range(1, 4).Where(static place => LevelManager.Instance.GetActiveLevelData(place)!.IsUnLock())));
        Assert.Equal((next, open[^1] - '0'), (places.maxCanPlayLevelIndex, places.maxUnlockLevelIndex));
    });

    /// <summary>The player hears of it once, and may send brooklings away afterwards.</summary>
    [Fact]
    public void The_Glow_of_the_camp_wakes_an_islet_for_good() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (int place in LevelDataManager.LevelIndexInfoDict.Keys)
            if (LevelManager.At(place).Level is { GlowToOpen: 0 } level) level.TimesWon = 1;
        var sleeping = LevelDataManager.LevelData["Level_3_2"]!;
        LevelManager.Instance.SetLastEnterLevelData_MaxCanPlayIndex(int.MaxValue);
        Assert.Equal((true, false, false), Tell());

        DrawnObject.TotalDragonPower = sleeping.GlowToOpen;
        Assert.Equal((false, true, true), Tell());
        game.Seconds(1.1f);
        DrawnObject.TotalDragonPower = 1;
        Assert.Equal((false, true, true), Tell());

        LevelManager.Instance.ShowLevelPanel();
        game.Seconds(8);
        Assert.Equal((false, true, false), Tell());
        Assert.Same(sleeping, Assert.IsType<Component_Vexa_LevelInfoPanel>(UIManager.Instance.GetLastShowingUI()).m_currentLevelData);

        (bool, bool, bool) Tell() => (sleeping.WaitsForGlow, sleeping.IsUnLock(), LevelManager.Instance.HasIsletWoken);
    });

    /// <summary>The first time its save stays, for the fault may pass. After the second the islet begins from its map, and what was paid for it is given back.</summary>
    [Fact]
    public void An_islet_that_cannot_be_built_twice_begins_anew()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_2");
            game.Seconds(4);
            GoHome();
            Currencies.SetCurrencyAmount(CurrencyID.Energy, 9, true);

            var islet = LevelDataManager.LevelData["Level_1_2"]!;
            islet.AllGoalsIDMap["broken"] = null!;
            Assert.Equal((true, 9), ComeBack());
            Assert.Equal((false, 10), ComeBack());

            islet.AllGoalsIDMap.Remove("broken");
            LevelManager.Instance.EnterLevelAndChargeEnergy("Level_1_2");
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_2"), atMostSeconds: 30));

            (bool IsSaved, int Energy) ComeBack()
            {
                UIManager.Instance.CloseAllUI();
                game.Seconds(1);
                Assert.True(LevelManager.Instance.EnterLevelAndChargeEnergy("Level_1_2"));
                GoHome();
                return (Level.LevelSaveFileExists("Level_1_2"), Currencies.Energy);
            }

            void GoHome()
            {
                if (!Game.IsChangingScenes && Game.CurrentLevelID == "Level_1_2") Game.Instance.Request_LoadHome(false);
                game.Seconds(1);
                Assert.True(game.Until(static () => PlayedStart.IsHome() && !Game.IsChangingScenes, atMostSeconds: 30));
                game.Seconds(3);
            }
        });
    }

    /// <summary>From home into a level and back, as a player goes. A second press on the way changes nothing.</summary>
    [Fact]
    public void A_place_takes_its_land_along()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder, Seed = 5 });
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => IsPlaying(Consts.LEVEL_HOME), atMostSeconds: 30));
            int cells = CountCells();

            Assert.Equal((true, false), (LevelManager.Instance.EnterLevelAndChargeEnergy("Level_1_1"), LevelManager.Instance.EnterLevelAndChargeEnergy("Level_1_1")));
            Assert.True(game.Until(static () => IsPlaying("Level_1_1"), atMostSeconds: 30));
            Assert.Equal(Board.Instance.AllCells.Count, CountCells());

            Game.Instance.Request_LoadHome(false);
            Assert.True(game.Until(static () => IsPlaying(Consts.LEVEL_HOME), atMostSeconds: 30));
            Assert.Equal(cells, CountCells());
        });

        static bool IsPlaying(string level) => Game.CurrentLevelID == level && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing && !Game.IsChangingScenes;
    }

    static int CountCells()
    {
        var cells = new List<Cell>();
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Nodes) root.AllBelow(cells);
        return cells.Count(static cell => cell.Node.WorldPosition.Y > UPoolCache.UnLookPosition.Y);
    }
}
