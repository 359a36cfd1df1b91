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
        Game.Instance.Quit();
        game.Seconds(1);
        game.Tap("Yes");
        Assert.Single(store.Saves);
        backend.Events.Enqueue(new(InputKind.Paused, 0, default, default, null));
        game.Frames(3);
        Assert.True(App.HasEnded);
        game.Dispose();
    });

    [Fact]
    public void A_camp_that_cannot_be_built_keeps_its_save()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            game.Seconds(3);
            using (App.Settings.Transaction(keepBefore: true)) LocalSaveManager.SetInt("later", 1);
            DrawnObject.GetAllDrawnObjects().Find(static thing => thing.m_metaCell != null)!.DestroyDrawnObject(DeathReasonID.Sold);
            game.Seconds(3);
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
    }
}
