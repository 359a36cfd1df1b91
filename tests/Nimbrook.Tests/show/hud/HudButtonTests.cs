using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class HudButtonTests
{
    const string Everywhere = "Btn_Settings Coins Gems", OnlyHome = "TodayBtn CampBtn TasksAtHome UberShopButton Energy Stone Glow Profile btn_Home_ChooseLevel", OnlyAway = "btn_Level_Exit";

    /// <summary>The same camp before and after an islet, which was won once already. The post comes with the third one, the lock with the sixth.</summary>
    [Fact]
    public void Each_place_has_its_own_pieces_of_the_HUD()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.Enter(game);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            LevelDataManager.GetLevel1Data()!.TimesWon = 1;
            Check(game, $"{Everywhere} {OnlyHome}");
            Go(game, "Level_1_2");
            Check(game, $"{Everywhere} {OnlyAway}");

            int looks = 0;
            Features.All[0].AutoPanels = [new(AutoPanelMoment.Home, 1, () => looks++)];
            LevelDataManager.GetLevel5Data()!.TimesWon = 1;             // a beginner is spared
            Go(game, Consts.LEVEL_HOME);
            CommonUISystem.Instance.BackgroundReturnPopUp();            // while the arrival is still being looked at
            Check(game, $"{Everywhere} {OnlyHome}");
            Assert.Equal(1, looks);

            var hud = CommonUISystem.Instance.mainPanel!;
            foreach (string panel in new[] { "map", "task", "map" }) hud.HideMainPanelAnimation(panel);
            hud.ShowMainPanelAnimation("map");
            game.Seconds(1);
            Assert.False(hud.Node.IsOn);                                // the other one still wants the screen for itself
            hud.ShowMainPanelAnimation("task");
            game.Seconds(1);
            Assert.Equal((true, false), (hud.Node.IsOn, hud.IsMainPanelHide));

            hud.HideButtons();
            game.Seconds(2);
            Assert.Equal("", Shown());
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>The season lies on a shelf at home: its points go to the door that leads there.</summary>
    [Theory]
    [InlineData("BattlePassBar", "TodayBtn")]
    [InlineData("Obj_DragonBookButton", "CampBtn")]
    [InlineData("CampBtn", "CampBtn")]
    [InlineData("IslandBattlePassBtn", null)]
    public void What_counts_has_a_way_that_can_be_seen(string button, string? way) => Fresh.Start(button, way ?? "", static (button, way) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        game.Seconds(2);
        Assert.Equal(way, UIPanel_MainPanel.Current!.WayTo(button).Alive()?.Name ?? "");
    });

    [Fact]
    public void A_full_line_ends_in_a_button_that_brings_out_the_others() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        foreach (var feature in Features.All) feature.Buttons = Array.FindAll(feature.Buttons, static button => button.Row != HudRow.Offers);
        Features.All[0].Buttons = [.. Enumerable.Range(1, 9).Select(static order =>
            new HudButton($"offer{order}", HudRow.Offers) { Order = -order, Shows = static _ => true, News = () => order == 1 ? HudButton.Mark : 0 })];
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.Equal(("offer9 offer8 offer7", "+6", true), Offers());

        game.Tap("Offers/More");
        game.Seconds(1);
        Assert.Equal(("offer9 offer8 offer7 offer6 offer5 offer4 offer3 offer2 offer1", "–", false), Offers());

        static (string Shown, string Count, bool HasNews) Offers()
        {
            var hud = CommonUISystem.Instance.mainPanel!;
            var more = hud.folds.Find(static fold => fold.row == HudRow.Offers)!;
            var shown = Features.All[0].Buttons.Where(button => hud.Button(button.Name)!.IsOn).OrderBy(static button => button.Order);
            return (string.Join(' ', shown.Select(static button => button.Name)), more.count.Text, more.pip.IsOn);
        }
    });

    [Fact]
    public void All_that_is_sold_away_from_home_lies_behind_one_button() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        Features.All[0].Buttons = [.. Enumerable.Range(1, 3).Select(static order => new HudButton($"pack{order}", HudRow.Left)
        {
            Shelf = Shelf.Fair,
            Icon = "icon_film",
            TitleNow = static () => "DriftPacks/Clips",
            Shows = static place => !place.HasShelves,
        })];
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Go(game, "Level_1_2");
        game.Seconds(1);
        var hud = CommonUISystem.Instance.mainPanel!;
        Assert.Equal((true, 0), (hud.Button("FairBtn")!.IsOn, Features.All[0].Buttons.Count(button => hud.Button(button.Name)!.IsOn)));

        game.Tap("FairBtn");
        game.Seconds(1);
        var cards = new List<UI_ShelfCard>();
        UIManager.Instance.GetLastShowingUI()!.Node.AllBelow(cards);
        Assert.Equal(3, cards.Count);
        Assert.Empty(game.Errors);
    });

    /// <summary>With all that can be unfolded, in a narrow window and in wide ones.</summary>
    [Fact]
    public void A_tap_on_a_button_meets_no_other() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        Features.All[0].Buttons = [.. Features.All[0].Buttons, .. Enumerable.Range(1, 3).Select(static order => new HudButton($"seldom{order}", HudRow.More) { Icon = "icon_film", Shows = static _ => true })];
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        var covered = new List<string>();
        foreach (Action visit in new[] { () => { }, () => Go(game, "Level_1_2"), () => DriftlandTests.Visit(game, EventLevelID.Undead) })
        {
            visit();
            game.Seconds(3);
            var hud = UIPanel_MainPanel.Current!;
            hud.InfoldBtn.ForceUnfold();
            foreach (var (width, height) in new[] { (1280, 960), (1920, 1080), (2560, 1080) })
            {
                ((NullBackend)App.Backend).Screen = (width, height, 96);
                game.Seconds(1);
                foreach (var button in Features.All.SelectMany(static feature => feature.Buttons))
                    if (hud.Button(button.Name) is { IsShown: true } node && node.Get<Touchable>() != null && node.Get<Widget>() is { } shape
                        && Ui.At(GuiManager.UICamera!.ToScreen(shape.Bounds.Center)) is var met && !$"{met}".StartsWith($"{node}", StringComparison.Ordinal))
                        covered.Add($"{Game.CurrentLevelID}, {width} x {height}: {button.Name} below {met}");
            }
        }
        Assert.Empty(covered);
    });

    static void Go(GameHost game, string place)
    {
        Game.Instance.LoadLevel(place);
        Assert.True(game.Until(() => Game.CurrentLevelID == place && Game.GameState == GameStateID.InLevel && !Game.IsChangingScenes, atMostSeconds: 30));
    }

    static void Check(GameHost game, string expected)
    {
        game.Seconds(4);
        Assert.Equal(string.Join(' ', expected.Split(' ').Order()), Shown());
    }

    /// <summary>Offers come and go with the day.</summary>
    static string Shown() => string.Join(' ', Features.All
        .SelectMany(static feature => feature.Buttons)
        .Where(static button => button.Row != HudRow.Offers)
        .Select(static button => button.Name)
        .Where(static name => CommonUISystem.Instance.mainPanel!.Button(name) is { IsOn: true }).Order());
}
