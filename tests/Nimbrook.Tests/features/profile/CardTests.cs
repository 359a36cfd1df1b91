using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class CardTests
{
    const string Usual = "Brookside Camp";

    [Fact]
    public void A_camp_has_a_name_that_nobody_else_has() => Name("", ("  Mole Hill \n", "Mole Hill"), ("BURR'S thicket", "Mole Hill"), ("[b]Burrow", "Mole Hill"), ("\u200b", "Mole Hill"), ("", Usual));

    [Fact]
    public void The_card_can_be_closed_while_nobody_answers() => Name("user_check_name=none", ("Silent Camp", Usual));

    [Theory]
    [InlineData("Mole Hill, 2nd door!", true)]
    [InlineData("Mole+Hill", false)]
    [InlineData("www.mole", false)]
    [InlineData("mole://hill", false)]
    [InlineData("mole.com", false)]
    [InlineData("D r_u.mmer", false)]
    [InlineData("", false)]
    public void Some_names_are_none(string name, bool isOne) => Assert.Equal(isOne, Component_Vexa_EditCampProfile.IsValidCampName(name));

    /// <summary>The first press on the close button takes what was typed, the second one closes in any case.</summary>
    static void Name(string service, params (string Typed, string Name)[] cases) => Fresh.Start(service, string.Join('|', cases.Select(static one => $"{one.Typed}={one.Name}")), static (service, cases) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, service);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (string[] one in cases.Split('|').Select(static one => one.Split('=')))
        {
            UIManager.Show(new ProfileModalDefinition(false), UILayer.Normal);
            var card = Assert.IsType<UIPanel_EditProfile_new>(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_EditProfile_new));
            game.Seconds(1);
            card.CampNameInput.Text = one[0];
            card.ClickCloseBtnEvent();
            game.Seconds(1);
            if (UIManager.Instance.GetLastShowingUI() is { } reason && reason != card)
            {
                reason.ClickCloseBtnEvent();
                game.Seconds(1);
            }
            Assert.True(card.isShowUI);
            Assert.Equal(one[1], PlayerInfoData.Instance.GetCampName());
            card.ClickCloseBtnEvent();
            game.Seconds(1);
            Assert.True(!card || !card.isShowUI);
        }
        string name = PlayerInfoData.Instance.GetCampName();
        PlayerInfoData.Instance.Forget();
        Assert.Equal(name, PlayerInfoData.Instance.GetCampName());
        Assert.Empty(game.Errors);
    });
}
