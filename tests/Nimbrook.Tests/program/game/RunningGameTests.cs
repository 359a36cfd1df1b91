using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>What the game does for the player while he is in his camp, and when he goes.</summary>
public class RunningGameTests
{
    /// <summary>Notes when the camp was saved.</summary>
    sealed class WatchedStore : MemoryStore
    {
        public readonly List<double> Saves = [];

        protected override void Changed(string key, object? value) { if (key == Consts.LEVEL_HOME) Saves.Add(Time.RealNow); }
    }

    static (GameHost Game, WatchedStore Store, NullBackend Backend) Play()
    {
        var (store, backend) = (new WatchedStore(), new NullBackend());
        var game = new GameHost(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(new MemoryStore()), Settings = store }, backend);
        PlayUntilHome(game);
        game.Seconds(5);
        store.Saves.Clear();
        return (game, store, backend);
    }

    [Fact]
    public void A_busy_player_is_saved_every_two_seconds_and_after_a_block_at_once() => Fresh.Start(static () =>
    {
        var (game, store, _) = Play();
        double began = Time.RealNow;
        for (int halfSecond = 0; halfSecond < 120; halfSecond++)
        {
            Game.Instance.SaveLevelOrCamp(0, force: false);
            game.Seconds(0.5f);
        }
        Assert.InRange(store.Saves.Count, 28, 32);
        Assert.InRange(store.Saves.Prepend(began).Zip(store.Saves).Max(static pair => pair.Second - pair.First), 1.9, 2.1);

        game.Seconds(5);
        store.Saves.Clear();
        Game.BlockSaveAndUpload = true;
        Game.Instance.SaveLevelOrCamp(0, force: false);
        game.Seconds(5);
        Assert.Empty(store.Saves);
        Game.BlockSaveAndUpload = false;
        game.Frames(2);
        Assert.Single(store.Saves);
        game.Dispose();
    });

    [Fact]
    public void Who_leaves_and_hides_the_window_has_left() => Fresh.Start(static () =>
    {
        var (game, store, backend) = Play();
        SkipLessons(game);
        game.Seconds(3);
        store.Saves.Clear();
        Game.Instance.Quit();
        game.Seconds(0.4f);
        game.Tap("Yes");                                    // it was meant for what the question has covered
        Assert.Empty(store.Saves);
        game.Seconds(0.6f);
        game.Tap("Yes");
        Assert.Single(store.Saves);
        backend.Events.Enqueue(new(InputKind.Paused, 0, default, default, null));
        game.Frames(3);
        Assert.True(App.HasEnded);
        game.Dispose();
    });

    [Fact]
    public void A_channel_that_asks_itself_is_left_at_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path, channel: AppId.Aligame);
        PlayUntilHome(game);
        Game.Instance.Quit();
        game.Seconds(2);
        Assert.True(App.HasEnded);
    });

    [Theory]
    // what is asked for at once, and where the player is then
    [InlineData("Level_Nowhere", "Level_Home_Ex")]
    [InlineData("Level_1_1 Level_Home_Ex Level_1_2", "Level_1_2")]
    [InlineData("Level_Nowhere Level_1_1", "Level_1_1")]
    public void The_last_request_for_a_place_holds_and_one_that_fails_leads_home(string requests, string expected) => Fresh.Start(requests, expected, static (requests, expected) =>
    {
        var (game, _, _) = Play();
        foreach (string place in requests.Split(' ')) Game.Instance.LoadLevel(place);
        game.Seconds(10);
        Assert.Equal((expected, GameStateID.InLevel, false), (Game.CurrentLevelID, Game.GameState, QmSaveLoad.BlockSave(true)));
        game.Dispose();
    });

    [Fact]
    public void A_background_covers_windows_of_any_shape() => Fresh.Start(static () =>
    {
        var (game, _, backend) = Play();
        var screen = new Node("Screen").Add<UiRoot>();
        var background = new Node("Background", screen.Node).Add<Widget>();
        background.Node.Add<ApplyScreenSize>();
        foreach (var (width, height) in new[] { (1000, 1000), (3000, 1000) })
        {
            backend.Screen = (width, height, 96);
            game.Seconds(1.5f);
            Assert.True(background.Size.X >= screen.Width && background.Size.Y >= screen.Height, $"{background.Size} in {width} × {height}");
        }
        game.Dispose();
    });

    sealed class FullDisk : MemoryStore
    {
        public bool IsFull;

        public override string? Trouble => IsFull ? "The disk is full." : null;
        public override Task Flush() => IsFull ? Task.FromException(new IOException(Trouble)) : Task.CompletedTask;
    }

    [Fact]
    public void Nobody_leaves_unsaved_without_knowing_it() => Fresh.Start(static () =>
    {
        var disk = new FullDisk();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(new MemoryStore()), Settings = disk });
        PlayUntilHome(game);
        SkipLessons(game);

        disk.IsFull = true;
        game.Frames(2);
        Assert.Contains(disk.Trouble!, Said("Error screen/Panel/Text"));
        game.Tap("Okay");

        Game.Instance.Quit();
        game.Seconds(1);
        Assert.Contains(disk.Trouble!, Said("UIPanel_GenericPopup2/Container/Body"));
        Press("UIPanel_GenericPopup2/Container/Yes");
        Assert.Contains(disk.Trouble!, Said("UIPanel_GenericPopup2/Container/Body"));
        disk.IsFull = false;
        Press("UIPanel_GenericPopup2/Container/Yes");
        Assert.Equal(LanguageManager.GetText("Script/Android_BackExitConfirm_Body"), Said("UIPanel_Goodbye/Container/Body"));

        disk.IsFull = true;
        App.Quit();                                         // the window is closed
        game.Seconds(1);
        Assert.False(App.HasEnded);
        Assert.Contains(disk.Trouble!, Said("Error screen/Panel/Text"));
        Press("Leave anyway");
        Assert.True(App.HasEnded);

        string Said(string label) => Node.Named(label)!.Get<Label>()!.Text;

        void Press(string button)
        {
            game.Tap(button);
            game.Seconds(1);
        }
    });

    [Fact]
    public void A_camp_that_cannot_be_built_keeps_its_save()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            SellOne(game);
            App.Settings.Transaction(() => LocalSaveManager.SetInt("later", 1), keepBefore: true);
            SellOne(game);
            Remember(folder);
            Assert.NotEmpty(App.Settings.EarlierTexts(Consts.LEVEL_HOME));
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            game.Until(static () => Game.Instance, atMostSeconds: 10);
            Game.Instance.homeMapData = new MapData { m_widthInCells = 1, m_heightInCells = 1 };      // and no land
            Assert.True(game.Until(static () => Node.Named("Error screen"), atMostSeconds: 10));
            Game.Instance.homeMapData = null;
            Assert.Equal("try again", PlayUntilHome(game));
            Compare(folder);
        });

        static void SellOne(GameHost game)
        {
            DrawnObject.GetAllDrawnObjects().Find(static thing => thing.m_metaCell != null)!.DestroyDrawnObject(DeathReasonID.Sold);
            Game.Instance.SaveLevelOrCamp(0, force: true);
            game.Seconds(3);
        }
    }
}
