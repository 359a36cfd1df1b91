/*
 * Plays a new game to the home, credits premium currency and forces a save once saving is not
 * blocked, then runs five seconds more in a fixed folder.
 */
using Xunit;
namespace Nimbrook.Tests;
public class TempSaveTests
{
    [Fact]
    public void Save() => Fresh.Start(static () =>
    {
        Directory.CreateDirectory("/tmp/centre/home");
        using var game = PlayedStart.Begin("/tmp/centre/home");
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        game.Until(static () => !QmSaveLoad.BlockSave(true) && !UIManager.HasUI());
        Currencies.Credit(CurrencyID.Premium, 3000, false, "");
        Game.Instance.SaveLevelOrCamp(0, force: true);
        game.Seconds(5);
    });
}
