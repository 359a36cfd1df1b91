using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class StoredCampTests
{
    /// <summary>Also after the next start, though the services have a copy of the other one.</summary>
    [Fact]
    public void Whoever_goes_on_with_a_camp_finds_it_as_it_was()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            Currencies.UpdateCurrencyAmount(CurrencyID.Premium, 7, false, true, "");
            string kept = StoredCamps.Keep()!;
            Currencies.UpdateCurrencyAmount(CurrencyID.Premium, 1000, false, true, "");
            DrawnObject.CreateInFreeCell("Dreamflower_5").Forget();
            Game.Instance.SaveCurrentSceneAndPlayerData(uploadCloud: true, newPlayerBlock: false);
            game.Seconds(3);

            var camp = Game.Instance.CurrentLevel;
            StoredCamps.GoOnWith(kept);
            Assert.True(game.Until(() => Game.Instance.CurrentLevel != camp && PlayedStart.IsHome()));
            game.Seconds(1);
            Check();
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            Check();
        });
    }

    static void Check()
    {
        Assert.Equal(7, Currencies.Premium);
        Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static thing => thing.Definition?.PrefabName == "Dreamflower_5");
    }
}
