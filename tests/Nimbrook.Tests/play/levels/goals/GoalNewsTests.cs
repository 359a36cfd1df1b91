using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A goal that is done turns golden in its list, pays its star and makes room for the next one. Nothing stops the play.</summary>
public class GoalNewsTests
{
    [Fact]
    public void Goals_are_paid_while_the_player_plays_on()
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
                if (goal.ChainID == GoalChainID.C && id != last) goal.Complete = goal.Receive = true;
            camp.TryUpdateActiveGoalSetIfChainsExist();

            Assert.Equal("A2", Finish(game, "A1"));
            Assert.Equal("", Finish(game, last));
            Assert.Equal(["A2", "B1"], GoalManager.StarGoals.Select(static goal => goal.LocalID));
            CheckCardComesToRest(game);

            Game.Instance.LoadLevel("Level_1_3");
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_3") && !UIManager.HasUI()));
            Assert.Equal("", Finish(game, "2"));
            Assert.Equal(3, GoalManager.StarGoals.Count);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Also when several goals are done at once, and each calls it again while it still slides in.</summary>
    static void CheckCardComesToRest(GameHost game)
    {
        var cell = UIPanel_MainPanel.Current!.GoalContainer.CellOf(GoalManager.StarGoals[0])!;
        game.Seconds(1);
        var rest = cell.card.Node.Position;
        for (int i = 0; i < 3; i++)
        {
            cell.SlideIn();
            game.Seconds(0.1f);
        }
        game.Seconds(1);
        Assert.Equal(rest, cell.card.Node.Position);
    }

    /// <summary>Returns the goal that takes its place, if any.</summary>
    static string Finish(GameHost game, string id)
    {
        var goal = Game.Instance.CurrentLevel!.Data!.AllGoalsIDMap[id];
        int stars = Stars();
        Goal[] before = [.. GoalManager.StarGoals];
        goal.Skip();
        Assert.True(game.Until(() => goal.Receive, atMostSeconds: 15), $"{id} is not paid");
        Assert.Equal((stars + 1, false), (Stars(), UIManager.Instance.GetLastShowingUI() is GoalNews { isShowUI: true }));
        return GoalManager.StarGoals.Except(before).SingleOrDefault()?.LocalID ?? "";
    }

    /// <summary>Now and then a purple one falls in place of another.</summary>
    static int Stars() => DrawnObject.DrawnObjectLists
        .Where(static list => list.Key.PrefabName.StartsWith("Fallen_Star") || list.Key.PrefabName == PrefabDB.kPrefabName_PurpleStar)
        .Sum(static list => list.Value.Count);
}
