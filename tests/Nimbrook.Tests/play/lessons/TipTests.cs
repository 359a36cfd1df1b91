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
        (LevelDataManager.LevelData["Level_2_1"]!.TomeTipID, LevelDataManager.LevelData["Level_2_1"]!.ShowArrowOnTomeTip) = ("Tome_Signpost", true);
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
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void After_a_great_moment_everything_is_as_before() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path);
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel));
        var (cinema, camera) = (InLevel_UIEventHandler.Instance.QmCinematicController!, CameraManager.Instance);
        float zoom = camera.Zoom;
        Assert.True(cinema.TryStartCinematic(1, 2));
        Assert.False(cinema.TryStartCinematic(1, 1));
        game.Seconds(1.2f);
        Assert.Equal((2f, false), (camera.Zoom, CommonUISystem.Instance.mainPanel!.Node.IsShown));

        cinema.EndCinematic(0.5f);
        game.Seconds(3);
        Assert.Equal((zoom, true, false, false), (camera.Zoom, CommonUISystem.Instance.mainPanel!.Node.IsShown, cinema.IsInCinematic, InputManager.IsZoomDisabled));
    });

    /// <summary>Whoever follows the hand merges and hears the rest, and is not told again.</summary>
    [Fact]
    public void The_first_lesson_is_learned_by_doing()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Begin(folder);
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => TomeTip.IsShowing, atMostSeconds: 30));
            var dialog = CommonUISystem.Instance.TomeTipWindowComponent!;
            game.Seconds(2);

            var move = MergeMove.NearestTo(Globals.Vec2(CameraManager.ScreenCenterWorldCoords))!;
            game.Drag(Place(move.Thing.m_metaCell!.Anchor), Place(move.Target));
            Assert.True(game.Until(() => dialog.m_currentTomeTip!.CurrentStep.PageNumber == 2, atMostSeconds: 5));
            Assert.True(move.Thing.IsDestroyed);

            while (TomeTip.IsShowing)
            {
                game.Tap("Bubble");
                game.Seconds(1);
            }
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Begin(folder);
            Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel, atMostSeconds: 30));
            game.Seconds(2);
            Assert.False(TomeTip.IsShowing);
        });

        static string Place(Cell cell) => $"cell:{cell.m_xIndex},{cell.m_yIndex}";
    }

    static GameHost Begin(string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder, Seed = 5 });
}
