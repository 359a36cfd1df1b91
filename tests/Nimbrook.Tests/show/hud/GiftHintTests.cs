using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GiftHintTests
{
    [Fact]
    public void Arrows_to_presents_on_the_same_side_can_all_be_seen()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["camp"], static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            var present = new Node { WorldPosition = new(-200, 0, 0) };
            foreach (var type in Enum.GetValues<GiftHintType>()) UIHintManager.BindObject(type, present, static () => true);
            game.Frames(3);

            var hints = new List<Homeland_GiftHint>();
            CommonUISystem.Instance.mainPanel!.UI_HomeLand.AllBelow(hints);
            float[] heights = [.. hints.Where(static hint => hint.mMoveTrans.IsOn).Select(static hint => hint.mMoveTrans.WorldPosition.Y).Order()];
            Assert.Equal(Enum.GetValues<GiftHintType>().Length, heights.Length);
            Assert.All(heights.Zip(heights.Skip(1)), static pair => Assert.True(pair.Second - pair.First >= Homeland_GiftHint.Size - 1));
        });
    }
}
