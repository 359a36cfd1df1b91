using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class OpeningTests
{
    /// <summary>Whoever leaves in the middle of the story sees it again. Whoever skips it is taught at once, and never sees it again.</summary>
    [Fact]
    public void The_story_comes_until_it_was_seen_or_skipped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            ChangeAnimation.IsLeftOut = false;
            PlayedStart.PlayUntilHome(game);
            Assert.True(game.Until(IsTold));
            game.Seconds(3);
            Assert.False(UI_TutorManager.Instance.IsTutoring());
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            Assert.True(game.Until(IsTold));
            game.Tap("Skip");
            Assert.True(game.Until(static () => UI_TutorManager.Instance.IsTutoring(TutorStep.SD_MysteryIsland), atMostSeconds: 6));
            Assert.False(IsTold());
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            Assert.False(game.Until(IsTold, atMostSeconds: 2));

            // An earlier camp takes the place of this one while the game runs.
            LocalSaveManager.SetInt(GuidePlayManager.Key_Guide_Step, GuidePlayManager.GUIDE_START_PLAYANIMATION);
            Game.Instance.BeginAnew();
            Assert.True(game.Until(IsTold));
            game.Tap("Skip");
            Assert.True(game.Until(static () => GuidePlayManager.IsNoPlay && !CommonUISystem.IsOpeningCloudShowing));
        });
    }

    [Fact]
    public void A_step_of_the_older_guide_leads_to_the_lesson_that_teaches_the_same()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            LocalSaveManager.SetInt(GuidePlayManager.Key_Guide_Step, 4);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            Assert.True(UI_TutorManager.Instance.GetTutorState(TutorStep.Tome_Essence));
            Assert.False(UI_TutorManager.Instance.GetTutorState(TutorStep.SD_DragonEggs));
            Assert.True(GuidePlayManager.IsNoPlay);
        });
    }

    static bool IsTold() => Node.Named("UIPanel_Opening");
}
