using Brevin;
using Xunit;

namespace Nimbrook.Tests;

public class FirstWakingTests
{
    [Fact]
    public void Who_learns_to_wake_brooklings_pays_nothing_and_is_done() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (var area in new[] { FogGroupID.A0, FogGroupID.A, FogGroupID.B0, FogGroupID.B })
        {
            Board.Instance.m_fogMap!.FogAreas[area]!.Unfog();
            game.Seconds(8);
        }
        LongDayTests.MergeSomething();
        game.Seconds(3);
        Monster.AllMonsterToSleep();
        Assert.True(game.Until(static () => { UIManager.Instance.CloseAllUI(); return Monster.NumMonsters > 0 && Monster.ActiveMonsters.Count == 0; }));

        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_AwakeElf, true);
        UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_AwakeElf);
        game.Seconds(3);
        game.Tap("Bubble");
        game.Seconds(1);
        var burrow = DrawnObject.CategoryObjects[CategoryID.MonsterHouse][0];
        burrow.Tapped();
        game.Seconds(1);
        burrow.Home!.Event_SpeedUpConfirmed();
        Assert.Equal((Monster.NumMonsters, 0), (Monster.ActiveMonsters.Count, Currencies.Premium));
        Assert.False(UI_TutorManager.Instance.IsTutoring() || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_AwakeElf));
        Assert.Empty(game.Errors);
    });
}
