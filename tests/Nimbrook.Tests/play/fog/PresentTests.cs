using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class PresentTests
{
    [Fact]
    public void A_present_that_was_put_off_is_taken_by_its_button() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(folder.Path), DataFolder = folder.Path, Seed = 5 });
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
        PlayedStart.SkipLessons(game);
        NewTutorTaskSystem.Instance.FinishAllNewTutorTask();
        Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Unfog();
        Assert.True(game.Until(static () => IsOnlyWaitingFor<UIPanel_FogUnlockPack>(), atMostSeconds: 30));
        game.Seconds(1);
        game.Play("0 key Escape");
        game.Seconds(1);
        Assert.True(game.Until(static () => !IsOnlyWaitingFor<PopupUIBase>() && !UIManager.HasUI(), atMostSeconds: 30));

        game.Tap("Icon_FogUnlockPack");
        game.Tap("Take");
        Assert.Empty(FogUnlockPackManager.Instance.Waiting);
        Assert.Empty(game.Errors);
    });

    /// <summary>Lessons and goals that are done come first.</summary>
    static bool IsOnlyWaitingFor<T>()
    {
        TomeTip.ForceComplete();
        if (UIManager.Instance.GetLastShowingUI() is GoalNews news) news.ClickCloseBtnEvent();
        return UIManager.Instance.GetLastShowingUI() is T and not GoalNews;
    }
}
