using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class TaskTests
{
    static NewTutorTaskSystem Tasks => NewTutorTaskSystem.Instance;
    static string InList => string.Join(';', Tasks.ActiveTasks.Select(static task => $"{task.LocalID},{task.TimesDoneSoFar}"));

    [Fact]
    public void Tasks_go_on_where_they_were() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        foreach (var (stored, expected) in new[]
        {
            ("ElfHarvest,2;CompleteLevel,0", "ElfHarvest,2;CompleteLevel,0"),
            ("Forgotten,3;ElfHarvest,2;", "ElfHarvest,2"),
            ("ElfHarvest,2;ElfHarvest,4", "ElfHarvest,4"),
            ("ClickCoins;ElfHarvest,x", "ClickCoins,0;ElfHarvest,0"),
            ("", ""),
        })
        {
            LocalSaveManager.SetString("NTTS_LTN", stored);
            Tasks.CheckAnyIncompleteTask();
            Assert.Equal(expected, InList);
        }

        LocalSaveManager.SetString("NTTS_LTN", "ElfHarvest,2");
        LocalSaveManager.SetInt("NTTS_FAT", 1);
        Tasks.CheckAnyIncompleteTask();
        Assert.False(Tasks.HasAnyTask());
    });

    [Fact]
    public void Each_new_brookling_brings_the_task_about_Glow_on() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        Tasks.AddNewTaskFromCoding("UpgradeDragonPower_01");
        for (int brooklings = 1; brooklings <= 2; brooklings++)
        {
            Assert.True(DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1).IsCompleted);
            Assert.Equal($"UpgradeDragonPower_01,{brooklings}", InList);
        }
    });

    /// <summary>The third egg may be dropped beside it, or it beside the other two.</summary>
    [Theory]
    [InlineData("Element_SoulEgg_6")]
    [InlineData(Globals.k_DEFAULT_EGG)]
    public void The_wish_egg_is_used_when_it_merges(string dropped) => Fresh.Start(dropped, static dropped =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        Tasks.AddNewTaskFromCoding("MergeSoulEgg");
        var wish = MatchObjectDefinition.Definitions["Element_SoulEgg_6"]!.PlaceIn(Board.Instance.GetMetaCell(20, 12, 1, 1)!, isLevelLoad: true)!;      // beside the first eggs
        wish.Initialize();
        game.Seconds(1);
        Assert.Equal("MergeSoulEgg,0", InList);

        Assert.True((dropped == wish.GetPrefabName ? wish : Board.Instance.GetCell(21, 12)!.Occupant!).TryFindAndTriggerAnyMerges());
        Assert.True(game.Until(static () => InList != "MergeSoulEgg,0"));
    });

    [Fact]
    public void Who_throws_the_wish_egg_away_goes_on_without_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        Tasks.AddNewTaskFromCoding("MergeSoulEgg");
        Assert.True(DrawnObject.CreateInFreeCell("Element_SoulEgg_6").IsCompleted);
        foreach (var step in (TutorStep[])[TutorStep.Tip_SoulEgg1, TutorStep.Tip_SoulEgg2]) UI_TutorManager.Instance.UpdateTutorState(step, false);
        game.Seconds(3);
        Assert.Equal("MergeSoulEgg,0", InList);

        DrawnObject.GetDefObject("Element_SoulEgg_6")![0].DestroyDrawnObject_Immediate();
        Assert.True(game.Until(static () => !InList.Contains("MergeSoulEgg")));
    });

    /// <summary>What is said about a task of the camp stays there; of the islets on the way it names the next one.</summary>
    [Fact]
    public void A_task_speaks_of_where_the_player_is() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        var tip = UI_TutorManager.Instance.taskProfileTip;
        Tasks.AddNewTaskFromCoding("CompleteLevel");
        Assert.True(tip.Node.IsOn);
        LevelDataManager.LevelData["Level_1_1"]!.TimesWon = LevelDataManager.LevelData["Level_1_2"]!.TimesWon = 1;
        Assert.Equal("Next on the map: Hatching Day.", Tasks.GetTaskDataByTaskName("CompleteLevel_02")!.ToGoal().HelpText);

        UI_TutorManager.Instance.CloseProfileTaskTip();
        UIPanelMail.Open();
        game.Seconds(1);
        UI_TutorManager.Instance.ShowProfileTaskTip(Tasks.GetTaskDataByTaskName("CompleteLevel")!);
        Assert.False(tip.Node.IsOn);                            // it covers no panel
        UIManager.Instance.CloseAllUI(progressCB: true);
        Assert.True(game.Until(() => tip.Node.IsOn));

        Game.Instance.LoadLevel("Level_1_3");
        Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_3")));
        Assert.False(tip.Alive() is { Node.IsOn: true });
    });

    [Fact]
    public void What_comes_next_can_still_be_done() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        foreach (var (isletsWon, done, next) in new[]
        {
            (0, "ElfHarvest", "CompleteLevel,0"),
            (3, "ElfHarvest", "UpgradeDragonPower_02,0"),
            (0, "MergeSoulEgg", ""),                     // it comes with the first islet
            (2, "MergeSoulEgg", "CompleteLevel_02,1"),
            (4, "MergeSoulEgg", "UpgradeDragonPower_03,0"),
            (4, "CompleteLevel_hard", ""),                 // the last one
        })
        {
            Assert.False(Tasks.IsFinished(true));
            for (int islet = 1; islet <= 4; islet++) LevelDataManager.LevelData[$"Level_1_{islet}"]!.TimesWon = islet <= isletsWon ? 1 : 0;
            LocalSaveManager.SetString("NTTS_LTN", done + ",0");
            Tasks.CheckAnyIncompleteTask();
            Tasks.Confirm(Tasks.ActiveTasks[0], null);
            Assert.Equal((done, next), (done, InList));
        }
        Assert.True(Tasks.IsFinished(true));
    });

    [Fact]
    public void Who_has_won_the_last_islet_already_is_paid_for_it_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        LevelDataManager.GetLevel5Data()!.TimesWon = 1;
        for (int time = 0; time < 2; time++) Tasks.AddNewTaskFromCoding("CompleteLevel_hard");
        Assert.Equal((30, 20, false, true), (Currencies.Emblems, Currencies.Premium, Tasks.HasAnyTask(), Tasks.IsFinished(true)));
    });

    [Fact]
    public void What_is_reached_already_is_only_rewarded() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        for (int brooklings = 0; brooklings < 4; brooklings++) Assert.True(DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1).IsCompleted);
        Tasks.AddNewTaskFromCoding("UpgradeDragonPower_01");
        for (int i = 0; i < 30 && Tasks.HasTaskRunning("UpgradeDragonPower_01"); i++)
        {
            game.Seconds(1);
            game.Play("0 key Escape");                  // new land is announced, too
        }
        Assert.False(Tasks.HasTaskRunning("UpgradeDragonPower_01"));
    });

    [Fact]
    public void When_the_last_task_is_done_the_camp_has_wishes_at_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        Tasks.AddNewTaskFromCoding("ClickCoins");
        Assert.Empty(GoalManager.StarGoals);
        Tasks.FinishAllNewTutorTask();
        game.Seconds(1);
        Assert.NotEmpty(GoalManager.StarGoals);
        Assert.Contains(UIPanel_MainPanel.Current!.GoalContainer._goalCellGrid.Node.Children, static card => card.IsShown);
    });

    /// <summary>Both at once ended the program.</summary>
    [Fact]
    public void A_lesson_waits_until_a_task_that_is_done_has_shone() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        Tasks.AddNewTaskFromCoding("UpgradeDragonPower_01");
        Tasks.ActiveTasks[0].SetSatisfactionCount_Tutor(4);
        Assert.True(game.Until(static () => NewTutorTaskSystem.List!.IsCelebrating, atMostSeconds: 10));
        UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_HomeLevelGoal);
        Assert.False(UI_TutorManager.Instance.IsTutoring());
        Assert.True(game.Until(static () => UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_HomeLevelGoal), atMostSeconds: 10));
        Assert.False(NewTutorTaskSystem.List!.IsCelebrating);
    });

    /// <summary>It takes its place in the list, whatever the player does meanwhile.</summary>
    [Fact]
    public void Whatever_comes_a_new_task_is_there() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        foreach (var (task, meanwhile) in new (string, Action)[]
        {
            ("ClickCoins", () => game.Play("0 key Escape")),
            ("ClickNest", static () => UIManager.Show(Consts.UIPanel_Setting)),
            ("CompleteLevel", static () => UIManager.Instance.CloseAllUI()),
        })
        {
            Tasks.AddNewTaskFromCoding(task);
            meanwhile();
            game.Seconds(2);
            UIManager.Instance.CloseAllUI();
            game.Seconds(2);
            var hud = CommonUISystem.Instance.mainPanel!;
            Assert.Equal((true, false, true), (hud.Node.IsShown, hud.IsMainPanelHide, hud.GoalContainer_Tutor.ItemOf(Tasks.ActiveTasks[^1]) != null));
        }
    });

    [Fact]
    public void A_task_about_islets_leads_to_the_map() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Enter(new MemoryStore(), folder.Path);
        foreach (string task in new[] { "CompleteLevel", "CompleteLevel_hard" })
        {
            Tasks.AddNewTaskFromCoding(task);
            game.Seconds(3);
            NewTutorTaskSystem.List!.ItemOf(Tasks.ActiveTasks[^1])!.Goal_InfoPanelToggle();
            Assert.True(game.Until(static () => Places.TryFind("Find", true, out _), atMostSeconds: 5));
            game.Tap("Find");
            Assert.True(game.Until(static () => UIManager.Instance.GetAllShowingUI().Any(static panel => panel is UIPanel_ChooseLevel), atMostSeconds: 5), task);
            UIManager.Instance.CloseAllUI();
            game.Seconds(2);
        }
    });

    /// <summary>From the last stroke of work to the reward: a stop anywhere costs neither the coins nor the next task, and pays nothing twice.</summary>
    [Fact]
    public void A_task_pays_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Enter(store, folder);
            Tasks.AddNewTaskFromCoding("UpgradeDragonPower_01");
            Tasks.ActiveTasks[0].SetSatisfactionCount_Tutor(4);
            QmSaveLoad.SaveEssentials();
            store.IsCopying = true;
            Assert.Equal("20 coins, ClickNest,0", PlayOn(game));
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.NotEmpty(stops);
        foreach (string stop in stops)
            Fresh.Start(stop, static stop =>
            {
                using var game = Enter(StoppableStore.Read(stop), stop, isNew: false);
                Assert.Equal("20 coins, ClickNest,0", PlayOn(game));
            });
    }

    static string PlayOn(GameHost game)
    {
        game.Seconds(12);
        Assert.Empty(game.Errors);
        return $"{Currencies.Emblems} coins, {InList}";
    }

    static GameHost Enter(ISettingsStore store, string folder, bool isNew = true)
    {
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        if (isNew) game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel));
        Game.TutorialOn = false;
        foreach (var step in Enum.GetValues<TutorStep>())
            UI_TutorManager.Instance.UpdateTutorState(step, UI_TutorManager.IsOfIsland(step) || step is TutorStep.Tip_HomeLevelGoal or TutorStep.Tip_CompleteLevel_hard);     // tasks end with the latter two
        UI_TutorManager.Instance.EndCurrentTutor();
        return game;
    }
}
