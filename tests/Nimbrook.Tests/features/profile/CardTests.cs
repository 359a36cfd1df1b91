using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class CardTests
{
    const string Usual = "Brookside Camp";

    /// <summary>What is typed, what the backend does, and what the camp is called then. The second press on the close button closes in any case.</summary>
    [Fact]
    public void A_camp_has_a_name_that_nobody_else_has() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, "user_check_name=ok|ok|ok|none|ok");
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (var (typed, name) in new[] { ("  Mole Hill \n", "Mole Hill"), ("BURR'S thicket", "Mole Hill"), ("", Usual), ("Silent Camp", Usual) })
        {
            UIManager.ShowNewUI(new ProfileModalDefinition(false));
            var card = Assert.IsType<UIPanel_EditProfile_new>(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_EditProfile_new));
            game.Seconds(1);
            card.CampNameInput.Text = typed;
            card.ClickCloseBtnEvent();
            game.Seconds(1);
            if (UIManager.Instance.GetLastShowingUI() is { } reason && reason != card)
            {
                reason.ClickCloseBtnEvent();
                game.Seconds(1);
            }
            Assert.True(card.isShowUI);
            Assert.Equal(name, PlayerInfoData.Instance.GetCampName());
            card.ClickCloseBtnEvent();
            game.Seconds(1);
            Assert.True(!card || !card.isShowUI);
        }
        PlayerInfoData.Instance.Forget();
        Assert.Equal(Usual, PlayerInfoData.Instance.GetCampName());
        Assert.Empty(game.Errors);
    });
}
