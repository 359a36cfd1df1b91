using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DialogTests
{
    /// <summary>Each answer is told once, however often it is tapped, and the dialog is used again.</summary>
    [Theory]
    [InlineData("Yes", true, "yes, closed")]
    [InlineData("No", true, "closed, no")]
    [InlineData("Close", true, "closed")]
    [InlineData("40,540", true, "closed")]
    [InlineData("40,540", false, "")]
    [InlineData("Enter", false, "yes, closed")]
    [InlineData("Escape", true, "closed")]
    [InlineData("Escape", false, "")]
    public void A_question_is_answered_once(string tapped, bool closesBeside, string answers) => Fresh.Start(tapped, closesBeside, answers, static (tapped, closesBeside, answers) =>
    {
        using var stage = new PanelStage();
        for (int round = 1; round <= 2; round++)
        {
            var told = new List<string>();
            UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button("Header", "Body", "Yes", "No",
                () => told.Add("yes"), () => told.Add("no"), () => told.Add("closed"), closesBeside, true));
            stage.Seconds(0.7f);
            for (int times = 1; times <= 2 && UIManager.HasUI(); times++)
            {
                if (tapped == "Escape") PressEscape();
                else if (tapped == "Enter") stage.Touch("0 key Enter");
                else stage.Tap(tapped);
            }
            Assert.Equal(answers, string.Join(", ", told));
            PanelStage.Manager.CloseAllUI(progressCB: false);
            stage.Seconds(0.5f);
        }
        Assert.Single(UIManager.GetUIParent(UILayer.Popup)!.Children);
    });

    /// <summary>Each of them wants to stand where the header is.</summary>
    [Fact]
    public void Short_messages_cover_neither_words_nor_each_other() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button("Header", "Body", "Yes", "No", greenButtonCallback: null));
        stage.Seconds(1);
        var words = new List<Label>();
        UIManager.Instance.GetLastShowingUI()!.Node.AllBelow(words);
        var covered = words.FindAll(static label => label.Node.IsShown && label.Text != "").ConvertAll(static label => FromMiddle(label.Bounds));
        var usual = covered[words.FindIndex(static label => label.Text == "Header")] with { Size = new(400, 90, 0) };
        for (int messages = 0; messages < 3; messages++)
        {
            var place = RoomToSpeak.PlaceFor(usual, covered[^messages..]);
            Assert.DoesNotContain(covered, there => Vector3.Abs(there.Center - place.Center) * 2 is var apart && apart.X < there.Size.X + place.Size.X && apart.Y < there.Size.Y + place.Size.Y);
            covered.Add(place);
        }

        // Beside a pillar there is room for most of a long one, but not for all of it.
        var besidePillar = RoomToSpeak.PlaceFor(new(default, new(640, 90, 0)), new Box(default, new(700, UiRoot.DesignHeight, 0)));
        Assert.InRange(MathF.Abs(besidePillar.Center.X), 0, (UiRoot.DesignWidth - 640) / 2);
    });

    static Box FromMiddle(Box there)
    {
        float units = GuiManager.UIRoot!.Get<UiRoot>()!.UnitsPerPixel;
        return Box.Between(At(there.Min), At(there.Max));

        Vector3 At(Vector3 point) => new((GuiManager.UICamera!.ToScreen(point) - new Vector2(Screen.Width, Screen.Height) / 2) * units, 0);
    }

    static void PressEscape() => AndroidBackPathItem.AndroidBackButtonPressed();

    /// <summary>A question that comes by itself lies under a finger that was after something else.</summary>
    [Fact]
    public void A_tap_that_was_on_its_way_answers_nothing() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        int answers = 0;
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button("Header", "Body", "Yes", "No", () => answers++, null, null, closeWithExternalTap: true, obscureScreen: true));
        stage.Seconds(0.4f);
        Assert.True(Places.TryFind("Yes", needsTouch: false, out var yes));
        string place = FormattableString.Invariant($"{yes.X},{Screen.Height - yes.Y}");
        stage.Tap(place);
        Assert.Equal(0, answers);
        stage.Seconds(0.4f);
        stage.Tap(place);
        Assert.Equal(1, answers);
    });

    [Fact]
    public void The_second_tap_of_a_double_tap_does_not_close_what_the_first_has_opened() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button("Header", "Body"));
        stage.Tap("40,540");
        stage.Seconds(1);
        Assert.True(UIManager.HasUI());
        stage.Tap("40,540");
        stage.Seconds(1);
        Assert.False(UIManager.HasUI());
    });

    [Fact]
    public void Escape_is_left_to_the_dialog_that_listens_for_it() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        stage.Play("open a, 1");
        var tip = new Node("Tip", UIManager.GetUIParent(UILayer.Tip)).Add<ClosePanelByClickExternal>();
        AndroidBackPathItem.AndroidBackButtonPressed();
        Assert.True(UIManager.HasUI());
        tip.Hide();
        AndroidBackPathItem.AndroidBackButtonPressed();
        Assert.False(UIManager.HasUI());
    });

    [Fact]
    public void No_way_leads_back_into_a_finished_level() => Fresh.Start(static () =>
    {
        foreach (string level in new[] { "A", "A", "B", "A" }) AndroidBackPathItem.AddLevel(level);
        AndroidBackPathItem.AddWorldMap();
        AndroidBackPathItem.AddWorldMap();
        AndroidBackPathItem.LevelJustWonOrLost("A");
        Assert.Equal(("[0] - LoadLevel    ", true), (AndroidBackPathItem.GetAsString(), AndroidBackPathItem.IsLastItemLevelId("B")));
    });

    [Fact]
    public void What_is_no_panel_is_put_away_again() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        var answers = new List<PopupUIBase?>();
        foreach (string address in new[] { "Styles/Badge", "No/Such/Panel", "Prefabs/Vexa/GameUI/UIPanel_GenericPopup1" })
            PanelStage.Manager.OpenUIPanel(address, success: answers.Add);
        stage.Seconds(1);
        Assert.Equal([false, false, true], answers.Select(static answer => answer != null));
        Assert.Single(UIManager.GetUIParent(UILayer.Normal)!.Children, static node => node.IsOn);
    });

    [Fact]
    public void The_pool_keeps_what_is_given_back_once() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        var pool = UIPoolManager.Instance;
        var template = Assets.Get<Template>("Styles/Badge");
        var made = Enumerable.Range(0, 8).Select(_ => pool.Spawn("badge", template, null)!).ToList();
        made[0].Scale = new(3);
        foreach (var node in made.Concat(made)) pool.UnSpawn("badge", node, 6);
        stage.Seconds(0.1f);
        Assert.Equal(7, pool.Node.Children.Count);

        var again = Enumerable.Range(0, 8).Select(_ => pool.Spawn("badge", template, null)!).ToList();
        Assert.Equal((made[0], System.Numerics.Vector3.One, true), (again[0], again[0].Scale, again[0].IsShown));
        Assert.Equal(8, again.Distinct().Count());
    });

    [Theory]
    [InlineData(0, 10, 0)]
    [InlineData(1, 10, 0)]
    [InlineData(4, 9, 0.5f)]
    [InlineData(9, 10, 1)]
    [InlineData(1, 2, 0)]
    public void A_card_comes_to_the_middle_of_its_row(int card, int cards, float share) => Fresh.Start(card, cards, share, static (card, cards, share) =>
    {
        using var stage = new PanelStage();
        var view = new Node("Cards", UIManager.GetUIParent(UILayer.Normal)).Add<ScrollView>();
        view.Node.Get<Panel>()!.Size = new(400, 100);
        Assert.Equal(share, UIGlobal.CalculateScrollX_ForSortByGrid(view, card, cards, 100, 20), 0.001f);
    });

    [Fact]
    public void A_fade_turns_round_where_it_is() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        var widget = new Node("Banner", UIManager.GetUIParent(UILayer.Tip)).Add<Widget>();
        var fade = widget.Node.Add<Component_Vexa_UITransition>();
        (fade.m_transInSeconds, fade.m_transOutSeconds) = (0.5f, 1);
        fade.Show();
        stage.Seconds(0.2f);
        fade.Hide();
        Assert.Equal(0.4f, widget.Alpha, 0.05f);
        stage.Seconds(0.2f);
        Assert.Equal(0.2f, widget.Alpha, 0.05f);
        stage.Seconds(0.3f);
        Assert.False(widget.Node.IsOn);
    });

    [Theory]
    [InlineData(-5, "0s", "00:00:00")]
    [InlineData(59, "59s", "00:00:59")]
    [InlineData(60, "1m", "00:01:00")]
    [InlineData(3601, "1h 1s", "01:00:01")]
    [InlineData(3661, "1h 1m", "01:01:01")]
    [InlineData(86460, "1d 1m", "24:01:00")]
    [InlineData(90061, "1d 1h", "25:01:01")]
    public void Times_are_short(int seconds, string text, string countDown) => Fresh.Start(seconds, text, countDown, static (seconds, text, countDown) =>
    {
        LanguageManager.Initialize();
        Assert.Equal((text, countDown), (UIGlobal.GetFormatTime(seconds), UIGlobal.GetFormatCountDownTime(Math.Max(0, seconds))));
    });
}
