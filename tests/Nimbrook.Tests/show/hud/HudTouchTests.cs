using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class HudTouchTests
{
    [Fact]
    public void What_the_player_reads_lets_no_touch_through_to_the_land()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["camp"], static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.Enter(game);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            string[] pieces = ["Energy", "Stone", "Coins", "Gems", "Profile", "Profile/Name"];
            Assert.Equal(pieces, pieces.Where(static piece => Places.TryFind(piece, needsTouch: true, out _)));
        });
    }
}
