using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A goal that is done comes back to the middle and pays its star; whatever takes its place is announced.</summary>
public class GoalNewsTests
{
    [Fact]
    public void Goals_are_told_of_and_paid_by_a_tap_each()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.Enter(game);
            Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && !Game.IsChangingScenes));
            PlayedStart.SkipLessons(game);
            Game.TutorialOn = false;
            PlayedStart.SkipLessons(game);
            var camp = Game.Instance.CurrentLevel!.Data!;
            camp.AllGoalsIDMap["A1"].TimesDoneSoFar = 1;                // a camp that has goals already
            string last = camp.AllGoalsIDMap.Keys.Last(static id => id[0] == 'C');
            foreach (var (id, goal) in camp.AllGoalsIDMap)
                if (id[0] == 'C' && id != last) goal.Complete = goal.Receive = true;
            camp.TryUpdateActiveGoalSetIfChainsExist();

            Assert.Equal("A2", Finish(game, "A1"));
            Assert.Equal("", Finish(game, last));
            Assert.Equal(["A2", "B1"], GoalManager.StarGoals.Select(static goal => goal.LocalID));

            Game.Instance.LoadLevel("Level_1_3");
            Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_1_3" && Game.HasResetMainPanel && !UIManager.HasUI() && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing));
            Assert.Equal("", Finish(game, "2"));
            Assert.Equal(3, GoalManager.StarGoals.Count);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Returns the goal that is announced after it, if any.</summary>
    static string Finish(GameHost game, string id)
    {
        var goal = Game.Instance.CurrentLevel!.Data!.AllGoalsIDMap[id];
        int stars = Stars();
        goal.Skip();
        Assert.True(game.Until(static () => IsShowing<UIPanel_NewTask_Complete>(), atMostSeconds: 15), $"{id} does not come back");
        Tap(game);
        Assert.Equal((true, stars + 1), (goal.Receive, Stars()));
        if (!game.Until(static () => IsShowing<UIPanel_NewTask>(), atMostSeconds: 3)) return "";

        Tap(game);
        game.Seconds(2);
        var cells = CommonUISystem.Instance.mainPanel!.GoalContainer;
        return GoalManager.StarGoals.Single(next => next.ChainID == goal.ChainID && cells.CellOf(next)!.card.Node.IsOn).LocalID;
    }

    /// <summary>Whatever else wants to be told is put away.</summary>
    static bool IsShowing<T>() where T : GoalNews
    {
        TomeTip.ForceComplete();
        if (UIManager.Instance.GetLastShowingUI() is { isShowUI: true } other and not GoalNews) other.ClickCloseBtnEvent();
        return UIManager.Instance.GetLastShowingUI() is T { isShowUI: true };
    }

    static int Stars() => DrawnObject.DrawnObjectLists.Where(static list => list.Key.PrefabName.StartsWith("Fallen_Star")).Sum(static list => list.Value.Count);

    /// <summary>Nothing answers before it can have been read.</summary>
    static void Tap(GameHost game)
    {
        game.Tap("960,540");
        Assert.True(UIManager.HasUI());
        game.Seconds(1);
        game.Tap("960,540");
        game.Seconds(0.3f);
    }
}
