using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LessonStartTests
{
    /// <summary>The camp is made ready for each, and whoever does what he is told comes to its end.</summary>
    [Theory]
    [InlineData(TutorStep.SD_MergeStep2)]
    [InlineData(TutorStep.Tome_Essence_drag)]
    [InlineData(TutorStep.Tip_DragonBook)]
    [InlineData(TutorStep.Tip_SoulEgg1)]
    [InlineData(TutorStep.Tip_HomeLevelGoal)]
    [InlineData(TutorStep.Tip_MergeAssist)]
    [InlineData(TutorStep.Tip_DailyTask)]
    [InlineData(TutorStep.Tip_FreeReward)]
    [InlineData(TutorStep.Tip_SevenDayTask)]
    public void The_game_begins_right_before_a_lesson(TutorStep wanted) => Fresh.Start($"{wanted}", static name =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        var lesson = Enum.Parse<TutorStep>(name);
        Lessons.BeginWith(lesson).Forget();
        Assert.True(game.Until(() => UI_TutorManager.Instance.IsTutoring(lesson), atMostSeconds: 90));

        new Newcomer(game).PlayUntil(() => !UI_TutorManager.Instance.IsTutoring(lesson), secondsOfPatience: 20);
        Assert.False(UI_TutorManager.Instance.GetTutorState(lesson));
        Assert.Empty(game.Errors);
    });
}
