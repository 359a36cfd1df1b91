using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class JumpTests
{
    /// <summary>From an open panel. A way that is not open leaves the player where he is.</summary>
    [Fact]
    public void Tasks_lead_to_their_place()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.Enter(game);
            Assert.True(game.Until(PlayedStart.IsHome));
            game.Seconds(3);
            foreach (var (to, expected) in new[]
            {
                (JumpPosType.Level, Consts.UIPanel_LevelInfo), (JumpPosType.ElvesBook, Consts.UIPanel_ElvesBook), (JumpPosType.Home, ""),
                (JumpPosType.ChestRoom, Consts.UIPanel_Setting), (JumpPosType.UberShop, Consts.UIPanel_Setting), (JumpPosType.None, Consts.UIPanel_Setting),
            })
            {
                UIManager.Instance.CloseAllUI();
                game.Seconds(1);
                CommonUISystem.Instance.mainPanel!.ClickSettingBtn();
                game.Seconds(1);
                JumpToHelper.JumpTo(to);
                game.Seconds(1.5f);
                Assert.Equal((to, expected), (to, UIManager.Instance.GetLastShowingUI().Alive()?._prefabName ?? ""));
            }
            Assert.Empty(game.Errors);
        });
    }
}
