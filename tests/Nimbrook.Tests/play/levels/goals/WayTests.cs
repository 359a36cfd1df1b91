using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WayTests
{
    /// <summary>"Show me" leads to what the task is done with: in the first place where such a task stands, for each kind that there is.</summary>
    [Fact]
    public void Each_kind_of_task_has_a_way() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        var faults = new List<string>();
        var tasks = LevelDataManager.LevelData.Values.SelectMany(static place => place.AllGoalsIDMap.Values).Where(static task => task is { IsFogGoal: false, Errand: null }).DistinctBy(static task => task.GoalType).ToList();
        Assert.True(tasks.Count > 10);
        foreach (var place in tasks.GroupBy(static task => task.LevelID))
        {
            string level = place.Key;
            if (Game.CurrentLevelID != level) Game.Instance.LoadLevel(level);
            Assert.True(game.Until(() => PlayedStart.IsPlaying(level), atMostSeconds: 30));
            game.Seconds(1);
            foreach (var task in place)
            {
                var found = Ways.Find(task.PrefabName, task.TargetCategory, task.GoalType).Alive()?.Definition;
                if (!Leads(task, found)) faults.Add($"{task.GoalType} in {level} leads to {found?.PrefabName ?? "nothing"}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    });

    /// <summary>The notes of the first week, too, as far as they are about the land.</summary>
    [Fact]
    public void Each_task_of_the_first_week_has_a_way() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        var tasks = new ExcelTextDatabase().InitByResources("7DaysTask").Rows.Select(static row => new MyGame.Task.CommonTaskData(row)).Where(static task => task.JumpPos == JumpPosType.Home).DistinctBy(static task => (task.TaskType, task.TargetCategory)).ToList();
        Assert.True(tasks.Count > 5);
        Assert.All(tasks, task =>
        {
            if (Ways.Find(task.TargetPrefab, task.TargetCategory, task.TaskType)) return;

            task.ShowWay();                             // to what can merge, the shop or the islets
            Assert.True(Lessons.WhatGlows().Count > 0 || game.Until(static () => UIManager.HasUI(), atMostSeconds: 5), task.Desc);
            UIManager.Instance.CloseAllUI();
            game.Seconds(1);
        });
    });

    static bool Leads(Goal task, MatchObjectDefinition? to) => task.GoalType switch
    {
        GameActionTypeID.Match or GameActionTypeID.Match5Plus or GameActionTypeID.Score or GameActionTypeID.HealDeadLandWithMatch => to != null && MatchRecipe.MatchRecipes.ContainsKey(to.PrefabName),
        GameActionTypeID.HarvestFrom => to?.HarvestLoot != null,
        GameActionTypeID.DestroyFromNoHP => to?.PrefabName == task.PrefabName,
        GameActionTypeID.IslandClearPile => to?.HasCategory(CategoryID.obstacle) == true,
        GameActionTypeID.IslandUseMine => to?.HasCategory(CategoryID.mine) == true || IsMist(to),       // the first one lies behind it
        GameActionTypeID.IslandClearFog => IsMist(to),
        _ => to != null,
    };

    static bool IsMist(MatchObjectDefinition? kind) => kind?.PrefabName.Contains("Fog") == true;
}
