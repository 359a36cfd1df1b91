using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class DeletingTests
{
    [Fact]
    public void A_new_game_begins_when_all_saves_are_deleted()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = new MemoryStore() });
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing));
            PlayedStart.SkipLessons(game);
            int things = OnBoard();
            DrawnObject.GetAllDrawnObjects()[0].DestroyDrawnObject_Immediate();
            Currencies.Credit(CurrencyID.Premium, 500, false, "test");
            MatchObjectDefinition.GetDefinition("Home_Chest_3")!.m_discoveryState = DiscoveryItemStateID.Discovered;
            var camp = Game.Instance.CurrentLevel;

            SaveLoad.DELETE_ALL_SAVES();
            game.Seconds(1);
            game.Tap("Yes");
            Assert.True(game.Until(() => Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing } now && now != camp && Game.HasResetMainPanel));
            game.Seconds(3);
            Assert.Equal((things, 0, DiscoveryItemStateID.Undiscovered), (OnBoard(), Currencies.Premium, MatchObjectDefinition.GetDefinition("Home_Chest_3")!.m_discoveryState));
            Assert.Equal(things, QmSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!.m_drawnObjectsData!.Count);
            Assert.Empty(game.Errors);
        });

        static int OnBoard() => DrawnObject.GetAllDrawnObjects().Count(static thing => thing.m_metaCell != null);
    }

    [Fact]
    public void What_is_not_named_goes_in_one_transaction()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using (var store = new JournalStore(folder, ownThread: false))
            {
                App.Settings = store;
                foreach (string key in new[] { "a", "b", "c" }) store.Set(key, 1);
                new[] { "b", "d" }.DeleteAllPrefsWithout();
                Assert.Equal(["b"], store.Entries().Select(static entry => entry.Key));
            }
            Assert.Equal(["a", "c"], StoreFile.Read(Path.Combine(folder, "journal.0")).Entries[^1].Changes.Keys.Order());
        });
    }
}
