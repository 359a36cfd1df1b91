using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class NewcomerTests
{
    const float SecondsOfPatience = 40;

    [Fact]
    public void All_lessons_are_played_to_their_end()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayUntil(game, TutorStep.Tip_DragonBook);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>The last places tell where it hangs.</summary>
    static void PlayUntil(GameHost game, TutorStep last)
    {
        var newcomer = new Newcomer(game);
        var seen = new List<string>();
        float waited = 0;
        for (int steps = 0; UI_TutorManager.Instance.GetTutorState(last); steps++)
        {
            if (seen.LastOrDefault() != Newcomer.Place) seen.Add(Newcomer.Place);
            if (Game.InALevelArea && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing } && !UIManager.HasUI()) new LevelPlayer(game).Play();
            waited = newcomer.Play() ? 0 : waited + 0.5f;
            game.Seconds(0.5f);
            Assert.True(waited < SecondsOfPatience && steps < 1500, $"{waited} s, {steps} steps\n" + string.Join('\n', seen.TakeLast(60)));
        }
    }
}
