using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>From the first scene to the camp, with the services that the program has.</summary>
public class StartTests
{
    [Fact]
    public void The_player_finds_his_game_again_even_without_his_saves()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Enter(game);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            Currencies.MakeSureCapIsAtLeast(CurrencyID.Emblems, 500);
            Currencies.Credit(CurrencyID.Emblems, 123, false, "test");
            DrawnObject.GetAllDrawnObjects().Find(static thing => thing.m_metaCell != null)!.DestroyDrawnObject(DeathReasonID.Sold);
            var unknown = MatchObjectDefinition.Definitions.Values.First(static kind =>
                kind is { HasChain: true, m_discoveryState: DiscoveryItemStateID.Undiscovered } && Menu_ItemsDiscovered.ShouldDisplayInDiscovery(kind));
            unknown.m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
            Game.Instance.musicVolume = 0.25f;
            game.Seconds(5);
            Remember(folder);
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));     // nobody has to press anything
            Compare(folder);

            Currencies.Credit(CurrencyID.Emblems, 50, false, "test");
            LocalDB.hasNormalLoginReward7Day = false;               // it was taken here …
            Game.Instance.ReloadFromSave(null);                     // … but not in the saves that another log-in brings
            Assert.True(game.Until(static () => !IsHome(), atMostSeconds: 5) && game.Until(IsHome, atMostSeconds: 10));
            Assert.True(LocalDB.hasNormalLoginReward7Day);
            Compare(folder);
            Assert.Empty(game.Errors);
        });
        Directory.Delete(Path.Combine(folder["player"], "save"), recursive: true);
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Enter(game);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            Compare(folder);
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void Who_quits_in_a_level_goes_on_in_it()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, level: "Level_1_1");
            Enter(game);
            Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_1_1" && Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
            game.Seconds(5);
            Remember(folder);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
            Assert.Equal("Level_1_1", Game.CurrentLevelID);
            Compare(folder);
        });
    }

    [Fact]
    public void He_goes_on_in_the_level_he_left_only_if_its_save_fits()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            void Go(string level)
            {
                Game.Instance.LoadLevel(level);
                Assert.True(game.Until(() => Game.CurrentLevelID == level && Game.GameState == GameStateID.InLevel, atMostSeconds: 20));
                game.Seconds(3);
            }
            void GoOnFrom(string left, string expected)
            {
                Game.Instance.GamePreviouslyExitedOnLevelID = left;
                GameLoader.EnterGame();
                Assert.True(game.Until(static () => Game.GameState != GameStateID.InLevel, atMostSeconds: 5) && game.Until(static () => Game.GameState == GameStateID.InLevel, atMostSeconds: 20));
                Assert.Equal(expected, Game.CurrentLevelID);
                game.Seconds(3);
            }

            foreach (string nowhere in (string[])["", "Level_1_1", "Level_Unknown", Consts.LEVEL_ISLAND]) GoOnFrom(nowhere, Consts.LEVEL_HOME);
            Go("Level_1_1");
            Go(Consts.LEVEL_HOME);
            GoOnFrom("Level_1_1", "Level_1_1");

            Go(Consts.LEVEL_HOME);
            int energy = Currencies.Energy;
            LevelDataManager.LevelData["Level_1_1"]!.EnergyCost = 3;
            LevelDataManager.LevelData["Level_1_1"]!.MapVersion++;       // the level was drawn anew: he is told so, and gets its price back
            GoOnFrom("Level_1_1", Consts.LEVEL_HOME);
            Assert.Equal((false, energy + 3, true), (Level.LevelSaveFileExists("Level_1_1"), Currencies.Energy, UIManager.HasUI()));
        });
    }

    [Fact]
    public void A_start_may_be_stopped_at_any_moment()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder => StartAndKeep(folder, "first"));
        Fresh.Start(folder["player"], static folder => StartAndKeep(folder, "second"));
        string[] stops = [.. Directory.GetDirectories(folder["stopped"]).Order()];
        Assert.True(stops.Length > 4);
        foreach (string stopped in stops.Where((_, index) => index % (stops.Length / 6) == 0))
            Fresh.Start(stopped, static folder =>
            {
                using var game = Begin(folder);
                PlayUntilHome(game);
                Assert.Equal(File.ReadAllText(folder + "/../../player.txt"), Tell());
                Assert.Empty(game.Errors);
            });
    }

    /// <summary>Plays for some seconds, and keeps what is on the disk after each frame that wrote something.</summary>
    static void StartAndKeep(string folder, string name)
    {
        using var game = Begin(folder);
        long written = 0;
        game.Until(() =>
        {
            string[] files = Directory.Exists(Path.Combine(folder, "save")) ? Directory.GetFiles(Path.Combine(folder, "save")) : [];
            long length = files.Sum(static file => new FileInfo(file).Length);
            if (length != written) Keep(files, Path.Combine(folder, "..", "stopped", $"{name} {length}", "save"));
            written = length;
            if (Places.TryFind("Btn_Enter", true, out _)) Enter(game);
            return false;
        }, atMostSeconds: 6);
        Assert.True(IsHome());
        Remember(folder);
    }

    static void Keep(string[] files, string into)
    {
        Directory.CreateDirectory(into);
        foreach (string file in files.Where(static file => !file.EndsWith("lock"))) File.Copy(file, Path.Combine(into, Path.GetFileName(file)));
    }
}
