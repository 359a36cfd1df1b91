using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class TipTests
{
    [Fact]
    public void A_tip_has_a_page_for_each_row_with_words() => Fresh.Start(static () =>
    {
        TomeTip.Read(DrawnSheet.Of("""
            Dialog ID | Key - Header | Key - Body     | Arrow ID  | Once Only?
            lost      | Lost         |                |           |
            long      | Hello        | one            | MapButton | TRUE
                      |              | two            |           |
                      | Unheard      |                |           |
                      | Bye          | CINEMATIC_ONLY |           |
            short     | Short        | all            |           | yes
            """));
        Assert.Equal(["long", "short"], TomeTip.Tips.Keys.Order());
        var tip = TomeTip.GetTip("long")!;
        Assert.Equal((3, true, HelpArrowTypeID.MapButton), (tip.NumPages, tip.OnlyOnce, tip.CurrentStep.ArrowID));
        Assert.False(TomeTip.GetTip("short")!.OnlyOnce);

        var seen = new List<string>();
        for (; !tip.DialogComplete; tip.Advance(false)) seen.Add($"{tip.m_locKey_header}: {tip.CurrentStep.m_locKey_body}");
        Assert.Equal(["Hello: one", "Hello: two", "Bye: "], seen);
    });

    /// <summary>The signpost points itself out until it was read.</summary>
    [Fact]
    public void A_thing_tells_its_tip_when_it_is_tapped() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path);
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel));
        PlayedStart.SkipLessons(game);
        Game.Instance.LoadLevel("Level_2_1");
        Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_2_1" && Game.GameState == GameStateID.InLevel));
        game.Seconds(5);
        var sign = DrawnObject.GetDefObject("Signpost_1")![0];
        var arrow = sign.Node.Get<Component_TomeTipObj>()!.m_bouncingArrow;
        Assert.True(arrow.IsOn);

        sign.Tapped();
        Assert.True(TomeTip.GetTip("Tome_Signpost")!.IsOnDisplay);
        game.Seconds(1);
        game.Tap("Bubble");
        Assert.False(arrow.IsOn);

        sign.Tapped();
        Assert.True(TomeTip.GetTip("Tome_Signpost")!.IsOnDisplay);
        game.Seconds(2);
        game.Tap("20,20");                                  // a corner of the sky
        game.Seconds(1);
        Assert.False(TomeTip.IsShowing);
        Assert.Empty(game.Errors);
    });

    /// <summary>Behind a panel it waits. By then the friends may have left their bubble; or they leave it while he speaks. What is about no thing stays until it was read.</summary>
    [Theory]
    [InlineData("still there", true)]
    [InlineData("still there", false)]
    [InlineData("taken", true)]
    public void What_is_no_longer_so_is_not_said(string then, bool isAboutThing) => Fresh.Start(then, isAboutThing, static (then, isAboutThing) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        GameUtil.ShowGenericPopup("a", "b");
        game.Seconds(1);
        bool isSo = true;
        Assert.False(TomeTip.Tell("Tip_GetLevelElf2", static () => { }, isSo: () => isSo, isAboutThing: isAboutThing));
        isSo = then == "still there";
        UIManager.Instance.CloseAllUI();
        game.Seconds(2);
        Assert.Equal(isSo, TomeTip.GetTip("Tip_GetLevelElf2")!.IsOnDisplay);

        bool stays = isSo && !isAboutThing;
        isSo = false;
        game.Seconds(7);
        Assert.Equal(stays, TomeTip.IsShowing);
    });

    /// <summary>That has somebody of its own who speaks.</summary>
    [Fact]
    public void A_tip_over_the_map_steps_back_when_a_panel_comes() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        LevelManager.Instance.ShowLevelPanel();
        Assert.True(game.Until(static () => UIPanel_ChooseLevel.Current is { isShowUI: true }));
        UIManager.Instance.CloseAssignUI(Consts.UIPanel_LevelInfo);
        game.Seconds(1);
        Assert.True(TomeTip.GetTip("Tip_IsletSleeps")!.Show(null, showNow: true));
        var wick = CommonUISystem.Instance.TomeTipWindowComponent!;
        game.Seconds(1);
        Assert.True(wick.IsInFront);

        GameUtil.ShowGenericPopup("a", "b");
        game.Seconds(0.1f);
        Assert.False(wick.IsInFront);
        game.Seconds(1);
        UIManager.Instance.CloseUIPanel(UIManager.Instance.GetLastShowingUI());
        Assert.True(game.Until(() => wick.IsInFront));
    });

    [Fact]
    public void After_a_great_moment_everything_is_as_before() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path);
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel));
        PlayedStart.SkipLessons(game);
        var (cinema, camera) = (InLevel_UIEventHandler.Instance.QmCinematicController!, CameraManager.Instance);
        float zoom = camera.Zoom;
        Assert.True(cinema.TryStartCinematic(1, 2));
        Assert.False(cinema.TryStartCinematic(1, 1));
        game.Seconds(1.2f);
        Assert.Equal((2f, false), (camera.Zoom, CommonUISystem.Instance.mainPanel!.Node.IsShown));

        cinema.EndCinematic(0.5f);
        game.Seconds(3);
        Assert.Equal((zoom, true, false, false), (camera.Zoom, CommonUISystem.Instance.mainPanel!.Node.IsShown, cinema.IsInCinematic, InputManager.IsZoomDisabled));

        var at = camera.Position2D;
        QmCinematicController.CelebrateLoudly(at + new Vector2(3, 0), 2);
        game.Seconds(2);
        Assert.InRange(camera.X, at.X + 1, at.X + 4);
        game.Seconds(5);
        Assert.True(Vector2.Distance(at, camera.Position2D) < 0.1f && MathF.Abs(zoom - camera.Zoom) < 0.1f, $"{camera.Position2D} at {camera.Zoom}, {at} at {zoom} before");
    });

    static GameHost Begin(string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder, Seed = 5 });
}
