using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GiftHintTests
{
    [Theory]
    [InlineData(-200, 0)]
    [InlineData(0, 200)]                                // side by side: arrows that look up would cover the words above them
    public void Arrows_to_presents_on_the_same_side_can_all_be_seen(int x, int y)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["camp"], x, y, static (folder, x, y) =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            var present = new Node { WorldPosition = CameraManager.ScreenCenterWorldCoords + new Vector3(x, y, 0) };
            foreach (var type in Enum.GetValues<GiftHintType>()) UIHintManager.BindObject(type, present, static () => true);
            game.Frames(3);

            var hints = new List<Homeland_GiftHint>();
            CommonUISystem.Instance.mainPanel!.UI_HomeLand.AllBelow(hints);
            float[] places = [.. hints.Where(static hint => hint.mMoveTrans.IsOn).Select(hint => x == 0 ? hint.mMoveTrans.WorldPosition.X : hint.mMoveTrans.WorldPosition.Y).Order()];
            float size = x == 0 ? Homeland_GiftHint.Size.X : Homeland_GiftHint.Size.Y;
            Assert.Equal(Enum.GetValues<GiftHintType>().Length, places.Length);
            Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First >= size - 1));
        });
    }
}
