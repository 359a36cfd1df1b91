using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Lessons of the game on the land they are made for, and small ones that show a single thing.</summary>
public class LessonTests
{
    const string Small = "Small";                       // the lesson that a test writes

    /// <summary>Broken off in whichever step, or played to its end: everything is the player's own again, and he can go on.</summary>
    [Fact]
    public void Every_lesson_gives_back_what_it_took() => Fresh.Start(static () => Play(static game =>
    {
        (Game.PreferDragonMerge5, Game.CampAllowChainReactions, CameraManager.Instance.isLocked) = (true, false, true);
        var manager = UI_TutorManager.Instance;
        string own = Tell();
        foreach (var lesson in manager.UI_TutorData_.All.ToArray())
            for (int stop = 0; stop <= lesson.dataList_.Count; stop++)
            {
                manager.RunTutorWithName(lesson.Name);
                for (int frame = 1; manager.IsTutoring() && manager.CurrentRunningDataIndex_ < stop; frame++)
                {
                    game.RunFrame();
                    if (frame % 20 == 0) manager.GoNextTutor();
                }
                game.Seconds(0.1f);
                manager.GameReload();
                Assert.True(game.Until(static () => !CommonUISystem.InputBlock, atMostSeconds: 2), lesson.Name);       // what has waited for its end comes first
                Assert.Equal($"{lesson.Name} {stop}\n{own}", $"{lesson.Name} {stop}\n{Tell()}");
            }
    }));

    /// <summary>Whoever has sold or merged everything before still comes to the end by reading what is said and pressing what is shown.</summary>
    [Fact]
    public void Every_lesson_ends_on_empty_land() => Fresh.Start(static () => Play(static game =>
    {
        var manager = UI_TutorManager.Instance;
        foreach (var lesson in manager.UI_TutorData_.All.Where(static lesson => !lesson.Name.StartsWith("Tip_DemonIsland")).ToArray())      // those wait for mist, and for another land
        {
            foreach (var thing in DrawnObject.GetAllDrawnObjects().ToArray()) thing.DestroyDrawnObject_Immediate();     // one of them buys an egg
            manager.RunTutorWithName(lesson.Name);
            for (int frame = 1; manager.IsTutoring(); frame++)
            {
                Assert.True(frame < 3000, $"{lesson.Name} hangs at step {manager.CurrentRunningDataIndex_}");
                game.RunFrame();
                if (frame % 20 == 0 && manager.IsCurrentTutorShowingTip) manager.guideTomeTipDlg.Tapped();
                if (frame % 200 == 0) UIManager.Instance.CloseAllUI(progressCB: true);
                if (frame % 60 == 0
                    && lesson.GetDataByIndex(manager.CurrentRunningDataIndex_) is UI_TutorTouchUIObjet press
                    && InterfaceControls.Find(
                        press.controlParentName, press.ControlName_, press.controlIdx).Alive()?.Below<Touchable>().Alive()?.Tapped is { } tapped)
                    tapped(null!);
            }
            game.Seconds(1);
        }
    }));

    /// <summary>Steps whose things are missing, and lessons that never say that they are over.</summary>
    [Fact]
    public void What_is_not_there_holds_up_nobody() => Fresh.Start(static () => Play(static game =>
    {
        foreach (string steps in (string[])[
            "UI_TutorShowWorldMask highlightPrefabName=NoSuchThing", "UI_TutorShowWorldMask isFocusCellDrawObject=yes focusCells=0,0", "UI_TutorTouchUIObjet ControlName_=noSuchButton",
            "UI_TutorShowUISysUnlocked ControlName_=noSuchButton", "UI_TutorTaskUnlock tutorTaskID=NoSuchTask userNextTutor=yes", "UI_TutorShowTips tipId=", "UI_TutorAnimation",
            "UI_TutorCameraControl isFocusItem=yes focusItem=NoSuchThing", "UI_TutorShowPanel customDefine=DiscoveryMenuDefinition codeNextTutor=yes", "UI_TutorShowUIMask", "UI_TutorEnd"])
        {
            Begin(steps);
            Assert.True(game.Until(static () => !UI_TutorManager.Instance.IsTutoring(), atMostSeconds: 5), steps);
        }
    }));

    [Fact]
    public void Nobody_who_speaks_stands_before_what_is_to_be_pressed() => Fresh.Start(static () => Play(static game =>
    {
        const string Button = "btn_Home_ChooseLevel";
        var button = CommonUISystem.Instance.mainPanel!.Button(Button)!;
        button.WorldPosition = GuiManager.UICamera!.ToWorld(new(150, 210), button.WorldPosition.Z);
        Begin("UI_TutorShowTips tipId=Tip_UnlockChest", $"UI_TutorTouchUIObjet ControlName_={Button}", "UI_TutorDelayTime DelayTime_=9");
        Assert.True(game.Until(static () => UI_TutorManager.Instance.CurrentRunningDataIndex_ == 1, atMostSeconds: 20));
        game.Seconds(1);
        game.Tap(Button);
        Assert.True(game.Until(static () => UI_TutorManager.Instance.CurrentRunningDataIndex_ == 2, atMostSeconds: 2));
    }));

    /// <summary>The lesson is about an egg there; the player looks at the gems.</summary>
    [Fact]
    public void A_window_that_a_lesson_shows_can_be_used() => Fresh.Start(static () => Play(static game =>
    {
        Begin("UI_TutorTouchUIObjet ControlName_=UberShopButton", "UI_TutorDelayTime DelayTime_=1", "UI_TutorTouchUIObjet controlParentName=eggCards controlIdx=0");
        game.Seconds(1);
        game.Tap("UberShopButton");
        Assert.True(game.Until(static () => UI_TutorManager.Instance.CurrentRunningDataIndex_ == 2, atMostSeconds: 5));
        game.Seconds(1);
        game.Tap("GemTab");
        Assert.True(game.Until(static () => !UI_TutorManager.Instance.IsTutoring(), atMostSeconds: 2));
        Assert.True(UIManager.HasUI());
    }));

    /// <summary>Seconds before it acts and after it, then when it acts and when the lesson goes on.</summary>
    [Theory]
    [InlineData("-1 0 0 0")]
    [InlineData("0 0 0.02 0")]
    [InlineData("1 2 1 3")]
    public void Actions_come_in_time(string row) => Fresh.Start(row, static row =>
    {
        string[] times = row.Split(' ');
        Play(game =>
        {
            double began = Time.Now, acted = -1, wentOn = -1;
            Begin($"UI_TutorDoAction action=PauseAllMonster delayTimeDo={times[0]} delayTimeNext={times[1]}", "UI_TutorDelayTime DelayTime_=9");
            for (int frame = 0; acted < 0 || wentOn < 0; frame++)
            {
                if (acted < 0 && Monster.PausedByGuide) acted = Time.Now - began;
                if (wentOn < 0 && UI_TutorManager.Instance.CurrentRunningDataIndex_ == 1) wentOn = Time.Now - began;
                Assert.True(frame < 600, row);
                game.RunFrame();
            }
            Assert.Equal(double.Parse(times[2]), acted, 0.04);
            Assert.Equal(double.Parse(times[3]), wentOn, 0.04);
        });
    });

    /// <summary>Who asks when. A lesson that cannot begin changes nothing.</summary>
    [Fact]
    public void Only_one_lesson_runs() => Fresh.Start(static () => Play(static game =>
    {
        var manager = UI_TutorManager.Instance;
        string own = Tell();
        manager.RunTutorWithName("NoSuchLesson");
        manager.RunTutorWithTutorStep(TutorStep.None);
        Assert.Equal((false, own), (manager.IsTutoring(), Tell()));

        Game.GameState = GameStateID.InFriendCamp;
        Begin("UI_TutorDelayTime DelayTime_=1");
        Assert.False(manager.IsTutoring());

        Game.GameState = GameStateID.InLevel;
        LevelManager.Instance.ShowLevelPanel();
        game.Seconds(1);
        Begin("UI_TutorDelayTime DelayTime_=1");
        Assert.Equal((Small, false), (manager.CurrentRunningTutorData_?.Name, UIManager.HasUI()));

        manager.RunTutorWithTutorStep(TutorStep.SD_DragonEggs);
        Assert.Equal(Small, manager.CurrentRunningTutorData_?.Name);
    }));

    /// <summary>What a lesson borrows twice is still the player's own, also in a save that is made meanwhile.</summary>
    [Fact]
    public void A_save_has_the_players_own_rules() => Fresh.Start(static () => Play(static game =>
    {
        Game.CampAllowChainReactions = true;
        Begin("UI_TutorDoAction action=ChainReactionsForceOff delayTimeDo=-1", "UI_TutorDoAction action=ChainReactionsForceOff delayTimeDo=-1", "UI_TutorDelayTime DelayTime_=9");
        Assert.False(Game.CampAllowChainReactions);
        QmSaveLoad.SaveEssentials();
        Assert.False(Game.CampAllowChainReactions);

        UI_TutorManager.Instance.GameReload();
        Assert.True(Game.CampAllowChainReactions);
        Game.CampAllowChainReactions = false;
        Assert.True(QmSaveLoad.Load<SaveData_PlayerData>(QmSaveLoad.PLAYER)!.m_campAllowChainReactions);
    }));

    /// <summary>A tap on the last page, the time that the step has, and the panel of the step all end the same turn.</summary>
    [Fact]
    public void A_step_ends_once() => Fresh.Start(static () => Play(static game =>
    {
        Begin("UI_TutorShowTips tipId=SD_DragonEggs AutoGoNextTutorTime=1", "UI_TutorDelayTime DelayTime_=9", "UI_TutorDelayTime DelayTime_=9");
        game.Seconds(0.9f);
        var manager = UI_TutorManager.Instance;
        manager.guideTomeTipDlg.Tapped();
        manager.guideTomeTipDlg.Tapped();
        game.Seconds(2);
        Assert.Equal((1, false), (manager.CurrentRunningDataIndex_, manager.IsCurrentTutorShowingTip));
    }));

    /// <summary>Once the words could be read, the thing they are about takes the first tap.</summary>
    [Fact]
    public void What_a_lesson_asks_for_counts_at_once() => Fresh.Start(static () => Play(static game =>
    {
        Begin("UI_TutorShowTips tipId=SD_TapBall", "UI_TutorShowWorldMask highlightPrefabName=" + Globals.k_DEFAULT_EGG, "UI_TutorDelayTime DelayTime_=9");
        game.Seconds(0.5f);
        Assert.Equal(0, UI_TutorManager.Instance.CurrentRunningDataIndex_);

        game.Seconds(3);
        Assert.True(UI_TutorManager.Instance.IsCurrentTutorShowingTip);
        DrawnObject.TutorTap!(DrawnObject.GetDefObject(Globals.k_DEFAULT_EGG)![0], false);
        Assert.Equal(2, UI_TutorManager.Instance.CurrentRunningDataIndex_);
    }));

    [Fact]
    public void Eggs_for_a_merge_glow_until_the_camp_does() => Fresh.Start(static () => Play(static game =>
    {
        foreach (var (glow, isShown) in new[] { (1, false), (2, true), (4, false) })
        {
            DrawnObject.TotalDragonPower = glow;
            game.Seconds(1.5f);
            Assert.All(DrawnObject.GetDefObject(Globals.k_DEFAULT_EGG)!, egg => Assert.Equal(isShown, egg.Node.Get<Component_PartnerFlash>() != null));
        }
    }));

    static void Begin(params string[] steps)
    {
        UI_TutorManager.Instance.UI_TutorData_.Read($"template {Small}\n{string.Join('\n', steps.Select(static step => "    is " + step))}", static mistake => Assert.Fail(mistake));
        UI_TutorManager.Instance.RunTutorWithName(Small);
    }

    /// <summary>What lessons borrow.</summary>
    static string Tell()
    {
        var lifted = new List<Drawing>();
        foreach (var thing in DrawnObject.GetAllDrawnObjects()) thing.m_root!.AllBelow(lifted, hidden: true);
        return $"""
            rules {Game.CampAllowChainReactions} {Game.CampMergeRequiresOverlapToInitiate} {Game.PreferDragonMerge5}
            view {CameraManager.Instance.isLocked} {InputManager.IsZoomDisabled}, interface {GuiManager.UICamera!.IsOn} {CommonUISystem.InputBlock}
            taps {DrawnObject.BlockTapAndDrag} {DrawnObject.TutorTap != null}, creatures {Monster.PausedByGuide} {Monster.PauseMonsterUpdateByGuide}
            burrows {Component_MonsterHome.pauseProgressUpdate}, orbs {LootOrb.CoroutineUpdate}, lifted {lifted.Count(static drawing => drawing.Layer == Layer.ScreenUI)}
            dark {UI_TutorManager.Instance.tutorMaskPanel.Node.IsOn} {(bool)UI_TutorManager.Instance._fingelGuide}, words {UI_TutorManager.Instance.IsCurrentTutorShowingTip}
            buttons {string.Join(' ', CommonUISystem.Instance.mainPanel!.Node.Children.Where(static node => node.IsOn && node.Name != "CloudSave").Select(static node => node.Name))}, lessons {UI_TutorManager.Instance.IsTutoring()}
            """;
    }

    static void Play(Action<GameHost> test)
    {
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder.Path, "platform")), DataFolder = folder.Path, Seed = 5 });
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel));
        Assert.NotEmpty(UI_TutorManager.Instance.UI_TutorData_.All);
        foreach (var step in Enum.GetValues<TutorStep>()) UI_TutorManager.Instance.UpdateTutorState(step, UI_TutorManager.IsOfIsland(step));
        UI_TutorManager.Instance.GameReload();
        game.Seconds(1);
        test(game);
        Assert.Empty(game.Errors);
    }
}
