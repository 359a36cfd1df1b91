using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class NewcomerTests
{
    [Fact]
    public void All_lessons_are_played_to_their_end()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            var newcomer = new Newcomer(game);
            var seen = new List<string>();
            float waited = 0;
            for (int steps = 0; UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_TapCoin); steps++)
            {
                Assert.True(steps < 300, string.Join('\n', seen.TakeLast(30)));
                string place = Newcomer.Place;
                if (seen.LastOrDefault() != place) seen.Add(place);
                waited = newcomer.Follow() ? 0 : waited + 0.5f;
                game.Seconds(0.5f);
                Assert.True(waited < 30, string.Join('\n', seen.TakeLast(30)));
            }
            Assert.Empty(game.Errors);
        });
    }
}
