using System.Numerics;
using Brevin;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LessonStartTests
{
    /// <summary>The camp is made ready for each, and whoever does what he is told comes to its end.</summary>
    [Theory]
    [InlineData(TutorStep.SD_MergeStep2)]
    [InlineData(TutorStep.Tome_Essence_drag)]
    [InlineData(TutorStep.Tip_SoulEgg1)]
    [InlineData(TutorStep.Tip_HomeLevelGoal)]
    [InlineData(TutorStep.Tip_FreeReward)]
    public void The_game_begins_right_before_a_lesson(TutorStep wanted) => Fresh.Start(wanted, static lesson =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(lesson, folder.Path);
        new Newcomer(game).PlayUntil(() => !UI_TutorManager.Instance.IsTutoring(lesson), secondsOfPatience: 20);
        Assert.False(UI_TutorManager.Instance.GetTutorState(lesson));
        Assert.Empty(game.Errors);
    });

    /// <summary>It darkens nothing, everything else answers meanwhile, and whoever asks is led there.</summary>
    [Theory]
    [InlineData(TutorStep.Tip_DragonBook, Consts.UIPanel_ElvesBook)]
    [InlineData(TutorStep.Tip_Brighter, Consts.UIPanel_ElvesBook)]
    [InlineData(TutorStep.Tip_EggsMissing, Consts.UIPanel_UberShop)]
    [InlineData(TutorStep.Tip_UnlockChest, Consts.UIPanel_VictoryChestRoom)]
    public void News_stops_nobody_and_leads_to_the_thing(TutorStep news, string panel) => NewsLeadsTo(news, panel);

    internal static void NewsLeadsTo(TutorStep news, string panel) => Fresh.Start(news, panel, static (news, panel) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.Enter(game);
        Lessons.BeginWith(news).Forget();
        Assert.True(game.Until(static () => TomeTip.IsShowing && CommonUISystem.Instance.TomeTipWindowComponent!.way.IsShown, atMostSeconds: 90));
        Assert.False(UI_TutorManager.Instance.IsTutoring());
        Assert.False(UI_TutorManager.Instance.GetTutorState(news));

        game.Tap("Way");
        Assert.True(game.Until(() => UIManager.IsShown(panel), atMostSeconds: 5));
        Assert.False(TomeTip.IsShowing);
        Assert.Empty(game.Errors);
    });

    /// <summary>The second islet has two buttons below its gifts, one of them where Wick speaks.</summary>
    [Fact]
    public void Who_explains_the_gifts_covers_no_button() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        Game.Instance.LoadLevel(Consts.LEVEL_START_2);
        Assert.True(game.Until(static () => PlayedStart.IsPlaying(Consts.LEVEL_START_2)));
        Game.Instance.LevelCompleted();
        Assert.True(game.Until(static () =>
        {
            if (CommonUISystem.Instance.uiPanel_LevelComplete is { IsAsking: true } screen) screen.ContinueTapped();
            return UI_TutorManager.Instance.IsTutoring(TutorStep.SD_Rewards) && CommonUISystem.Instance.bringHomeMenu is { isShowUI: true };
        }, atMostSeconds: 40));
        game.Seconds(2);

        var speech = FreeView.OnScreen(Globals.GetTotalBounds(UI_TutorManager.Instance.guideTomeTipDlg.Bubble.Node), GuiManager.UICamera!);
        var buttons = FreeView.ButtonsOn(CommonUISystem.Instance.bringHomeMenu!.Node, GuiManager.UICamera!);
        Assert.NotEmpty(buttons);
        Assert.DoesNotContain(buttons, button => button.Min.X < speech.Max.X && speech.Min.X < button.Max.X && button.Min.Y < speech.Max.Y && speech.Min.Y < button.Max.Y);
    });

    [Fact]
    public void Each_return_home_brings_one_new_thing() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.Enter(game);
        Lessons.BeginWith(TutorStep.Tip_Friend).Forget();
        Assert.True(game.Until(static () => TomeTip.IsShowing && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Friend), atMostSeconds: 90));

        game.Seconds(1);
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_Friend, true);         // as if it were another one
        game.Seconds(600);
        Assert.True(UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Friend));
        Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        Assert.True(game.Until(static () => !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Friend), atMostSeconds: 90));
        Assert.Empty(game.Errors);
    });

    /// <summary>Who is quick merges eggs just before it begins. The eggs hatch during its first step, and it still waits for what it asks for.</summary>
    [Fact]
    public void A_merge_that_began_before_the_lesson_does_not_count() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(TutorStep.SD_MergeStep1, folder.Path);
        Assert.True(game.Until(static () => UI_TutorManager.Instance.IsAt<UI_TutorTaskUnlock>(TutorStep.SD_MergeStep1), atMostSeconds: 90));

        GameActionHandler.RegisterAction(GameActionTypeID.Match, DrawnObject.GetDefObject("PlainGrass")![0]);
        Assert.True(UI_TutorManager.Instance.GetTutorState(TutorStep.SD_MergeStep1));
        Assert.True(UI_TutorManager.Instance.IsAt<UI_TutorTaskUnlock>(TutorStep.SD_MergeStep1));
    });

    /// <summary>The first land has eggs that everybody wants to merge, whatever the lesson is about. It comes again when he rests.</summary>
    [Theory]
    [InlineData(TutorStep.SD_MergeStep1)]
    [InlineData(TutorStep.Tome_Essence_drag)]
    public void A_lesson_gives_way_to_whoever_takes_something_else(TutorStep lesson) => Fresh.Start(lesson, static lesson =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(lesson, folder.Path);
        Assert.True(game.Until(IsShown, atMostSeconds: 20));
        game.Seconds(1);

        var egg = Board.Instance.GetCell(27, 13)!.Occupant!;
        game.Drag(Newcomer.On(egg.Position2D), Newcomer.On(Board.Instance.GetCell(24, 14)!.Center));
        game.Seconds(1);
        Assert.Equal((24, 14), (egg.m_metaCell!.Anchor.m_xIndex, egg.m_metaCell.Anchor.m_yIndex));
        Assert.False(UI_TutorManager.Instance.IsTutoring());
        Assert.False(game.Until(static () => UI_TutorManager.Instance.IsTutoring(), atMostSeconds: 4));
        Assert.True(game.Until(IsShown, atMostSeconds: 20));

        bool IsShown() => UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(lesson);
    });

    /// <summary>The nest lies out of sight. Whoever holds a seed keeps his view, and afterwards everybody finds it again.</summary>
    [Fact]
    public void No_lesson_takes_the_view_from_a_hand() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(TutorStep.Tome_TapEggNests, folder.Path);
        var view = CameraManager.Instance.Position2D;
        game.Play("0 down 1000,500");
        UI_TutorManager.Instance.GameReload();
        game.Seconds(30);
        Assert.Equal((false, view), (UI_TutorManager.Instance.IsTutoring(), CameraManager.Instance.Position2D));

        game.Play("0 up");
        Assert.True(game.Until(static () => UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(TutorStep.Tome_TapEggNests), atMostSeconds: 90));
        game.Seconds(2);
        Assert.NotEqual(view, CameraManager.Instance.Position2D);
        game.Tap("object:Elf_CrimsonElvess_Nest_Tutorial");
        game.Seconds(3);
        Assert.True(Vector2.Distance(view, CameraManager.Instance.Position2D) < 0.1f);
    });

    /// <summary>The hand shows one of three tufts. Another one merges as well, and lies where it was when nothing comes of it.</summary>
    [Fact]
    public void Each_thing_of_a_lesson_can_be_taken() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(TutorStep.SD_MergeStep1, folder.Path);
        Assert.True(game.Until(static () => UI_TutorManager.Instance.IsAt<UI_TutorShowTips>(TutorStep.SD_MergeStep1), atMostSeconds: 20));
        game.Seconds(0.5f);

        game.Play($"0 down {On(22, 12)}\n0.2 move {On(21, 12)}");
        game.Seconds(8);                                // until the hand would show it
        game.Play("0 up");
        game.Seconds(1);
        Assert.Equal("PlainGrass", Board.Instance.GetCell(22, 12)!.Occupant.Alive()?.GetPrefabName);
        Assert.True(UI_TutorManager.Instance.GetTutorState(TutorStep.SD_MergeStep1));

        game.Drag(On(23, 12), On(22, 13));
        Assert.True(game.Until(static () => !UI_TutorManager.Instance.GetTutorState(TutorStep.SD_MergeStep1), atMostSeconds: 3));
        Assert.True(game.Until(static () => Board.Instance.GetCell(22, 13)!.Occupant.Alive()?.GetPrefabName == "Dreamflower_1", atMostSeconds: 5));

        static string On(int x, int y) => Newcomer.On(Board.Instance.GetCell(x, y)!.Center);
    });

    /// <summary>It is back in the light, where it can be dragged once more.</summary>
    [Fact]
    public void A_brookling_dropped_beside_its_work_can_be_dropped_again() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(TutorStep.Tome_Essence_drag, folder.Path);
        new Newcomer(game).PlayUntil(static () => UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(TutorStep.Tome_Essence_drag), secondsOfPatience: 20);
        game.Seconds(1);
        var brookling = Monster.ActiveMonsters[0];
        var before = brookling.Position2D;

        game.Drag("object:Dragon_Crimson_1_Root", "cell:24,12");
        game.Seconds(1);
        Assert.Equal(before, brookling.Position2D);

        var leaves = Board.Instance.GetCell(23, 13)!.Occupant!.PositionTopCenter - new Vector3(0, 0.05f, 0);      // seen above another cell
        game.Drag("object:Dragon_Crimson_1_Root", Newcomer.On(Globals.Vec2(leaves)));
        Assert.True(game.Until(static () => !UI_TutorManager.Instance.GetTutorState(TutorStep.Tome_Essence_drag), atMostSeconds: 5));
    });

    /// <summary>Four of them stood in a row at one return, and nobody could play.</summary>
    [Fact]
    public void Each_return_home_tells_of_one_new_thing() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(TutorStep.Tip_HomeLevelGoal, folder.Path);
        Assert.True(game.Until(static () => CommonUISystem.Instance.mainPanel!.GoalContainer.Node.IsShown, atMostSeconds: 2));      // Wick points at them
        new Newcomer(game).PlayUntil(static () => !UI_TutorManager.Instance.IsTutoring(), secondsOfPatience: 20);

        LevelDataManager.GetLevel4Data()!.TimesWon = 1;
        foreach (var next in (TutorStep[])[TutorStep.Tip_DailyTask, TutorStep.Tip_HomeLevelGoal])      // one is told beside the game, the other stops it
        {
            UI_TutorManager.Instance.UpdateTutorState(next, true);
            Assert.False(game.Until(() => IsTold(next), atMostSeconds: 60));
            Assert.True(UI_TutorManager.Instance.GetTutorState(next));

            Lessons.EnterPlace();
            Assert.True(game.Until(() => IsTold(next), atMostSeconds: 30));
        }
    });

    /// <summary>He leaves his gifts hanging where Wick will speak.</summary>
    [Fact]
    public void News_wait_for_what_comes_home_and_do_not_hide_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        LevelDataManager.WinAllStars();
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_BabyHome, true);
        GoodsShipManager.Instance.LetWait(RewardPlace.Home, RewardFromType.Default, [new("Dreamflower_1", "", false)]);
        Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        Assert.True(game.Until(static () => IsTold(TutorStep.Tip_BabyHome) || DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward).Count > 0, atMostSeconds: 30));
        Assert.False(IsTold(TutorStep.Tip_BabyHome));

        var ball = DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward)[0];
        ball.SetRootPosition(Globals.Vec2(Camera.Main!.ToWorld(new(400, 300))));
        Assert.True(game.Until(static () => IsTold(TutorStep.Tip_BabyHome), atMostSeconds: 60));
        game.Seconds(1);
        var said = FreeView.OnScreen(CommonUISystem.Instance.TomeTipWindowComponent!.Bubble.Bounds, GuiManager.UICamera!);
        Assert.False(said.Contains(FreeView.OnScreen(new(ball.DrawnCenter, default), Camera.Main!).Center with { Z = said.Center.Z }));
    });

    /// <summary>He comes home from an islet with his first chest: the map opens first, and the lesson about chests only when it is closed. Both at once held him fast.</summary>
    [Fact]
    public void A_lesson_waits_for_the_map_that_opens_at_home() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        var islet = LevelDataManager.GetLevel6Data()!;
        islet.TimesWon = 1;
        Game.Instance.LoadLevel(islet.LevelID);
        Assert.True(game.Until(() => Game.CurrentLevelID == islet.LevelID && !QmSaveLoad.BlockSave(true)));
        VictoryChestManager.AddNewChestToInventory("Home_Chest_1");
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_UnlockChest, true);
        LevelManager.Instance.ShowChooserAtHome(islet);
        Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        Assert.True(game.Until(static () => IsTold(TutorStep.Tip_UnlockChest) || UIPanel_ChooseLevel.Current.Alive() != null));
        game.Seconds(2);
        Assert.False(IsTold(TutorStep.Tip_UnlockChest));
        Assert.True(UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_UnlockChest));
        UIPanel_ChooseLevel.Current!.ClickCloseBtnEvent();
        Assert.True(game.Until(static () => IsTold(TutorStep.Tip_UnlockChest), atMostSeconds: 10));
        Assert.False(UIManager.HasUI());
    });

    /// <summary>The interface is hidden while a lesson shows the land. Whatever opens then held land and lesson, and nobody saw it.</summary>
    [Fact]
    public void A_panel_that_comes_in_the_midst_of_a_lesson_can_be_closed() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = BeginWith(TutorStep.Tome_Essence_drag, folder.Path);
        var newcomer = new Newcomer(game);
        newcomer.PlayUntil(static () => UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(TutorStep.Tome_Essence_drag), secondsOfPatience: 20);

        CommonUISystem.Instance.mainPanel!.ClickSettingBtn();
        game.Seconds(1);
        game.Tap("Close");
        Assert.True(game.Until(static () => !UIManager.HasUI(), atMostSeconds: 3));
        newcomer.PlayUntil(static () => !UI_TutorManager.Instance.GetTutorState(TutorStep.Tome_Essence_drag), secondsOfPatience: 20);
    });

    /// <summary>News are over as soon as Wick speaks.</summary>
    static bool IsTold(TutorStep lesson) => UI_TutorManager.Instance.IsTutoring(lesson) || TomeTip.GetTip($"{lesson}") is { IsOnDisplay: true };

    static GameHost BeginWith(TutorStep lesson, string folder)
    {
        var game = PlayedStart.Begin(folder);
        PlayedStart.PlayUntilHome(game);
        Lessons.BeginWith(lesson).Forget();
        Assert.True(game.Until(() => UI_TutorManager.Instance.IsTutoring(lesson), atMostSeconds: 90));
        return game;
    }
}
