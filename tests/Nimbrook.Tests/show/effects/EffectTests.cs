using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class EffectTests
{
    [Theory]
    [InlineData(UICollectEffectType.sell, 0, 1)]
    [InlineData(UICollectEffectType.sell, 1, 1)]
    [InlineData(UICollectEffectType.sell, 6, 6)]
    [InlineData(UICollectEffectType.sell, 7, 10)]
    [InlineData(UICollectEffectType.sell, 100, 10)]
    [InlineData(UICollectEffectType.DailyQuest, 5, 0)]  // nothing that could fly
    public void What_was_gained_flies_and_its_end_is_told_once(UICollectEffectType type, int count, int icons) => Fresh.Start(type, count, icons, static (type, count, icons) =>
    {
        var screen = new TestScreen();
        screen.Root.Add<UIManager>();
        var layer = new Node("PanelRoot_MostTop", screen.Root);
        int told = 0, most = 0;
        UICollectEffect.StartPlay(type, System.Numerics.Vector3.Zero, new(500, 400, 0), count, () => told++);
        for (int frame = 0; frame < 120; frame++)
        {
            screen.Frames();
            if (layer.Children.Count > 0) most = Math.Max(most, layer.Children[0].Children.Count);
        }
        Assert.Equal((icons, 1, 0), (most, told, layer.Children.Count));
    });

    [Fact]
    public void A_flight_that_is_cut_short_tells_its_end_too() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        screen.Root.Add<UIManager>();
        _ = new Node("PanelRoot_MostTop", screen.Root);
        int told = 0;
        UICollectEffect.StartPlay(UICollectEffectType.sell, System.Numerics.Vector3.Zero, new(500, 400, 0), 3, () => told++);
        screen.Frames(5);
        screen.Root.Destroy();
        screen.Frames(2);
        Assert.Equal(1, told);
    });

    [Fact]
    public void New_words_take_the_place_of_those_that_are_being_written() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var label = screen.Add<Label>("Words", null, 0, 0, 400, 50);
        var hand = label.Node.Add<TextFade>();
        hand.dt = 0.05f;
        hand.Show("first words");
        screen.Frames(14);
        Assert.Equal(4, label.Letters);

        hand.Show("others");
        screen.Frames(8);
        Assert.Equal(("others", 2), (label.Text, label.Letters));

        screen.Frames(20);
        Assert.True(label.Letters >= label.Text.Length);
    });

    /// <summary>Whichever came first.</summary>
    [Fact]
    public void The_bar_over_something_nearer_stands_in_front() => Fresh.Start(static () =>
    {
        MergeBoard.Of(1, 1);
        foreach (int height in (int[])[1, 3, 2]) Assert.NotNull(Component_ProgressMeter.AddTo(new Node { Position = new(0, height, 0) }, Consts.WorldUI_Slider_Build, 0));
        Assert.Equal([3, 2, 1], Board.InWorldUIRoot.Children.Select(static bar => (int)bar.WorldPosition.Y));
    });

    /// <summary>As over a sign beyond the edge of the screen.</summary>
    [Fact]
    public void The_bar_over_something_hidden_goes_with_it() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        MergeBoard.Of(1, 1);
        Component_ProgressMeter.AddTo(new Node { IsOn = false }, Consts.WorldUI_Slider_Build, 0)!.DetachProgressBar();
        screen.Frames(30);
        Assert.Empty(Board.InWorldUIRoot.Children);
    });

    [Fact]
    public void Punches_that_follow_one_another_do_not_add_up() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var icon = new Node("Icon");
        for (int frame = 0; frame < 50; frame++)
        {
            Tween.PunchScale(icon, new(0.5f, 0.5f, 0), 0.4f);
            screen.Frames(2);
            Assert.InRange(icon.Scale.X, 0.7f, 1.5f);
        }
        screen.Frames(60);
        Assert.Equal(System.Numerics.Vector3.One, icon.Scale);
    });

    /// <summary>Light that finds no dead land turns into points, all of it in one place and at one time: one number. Praise stands above it, line by line.</summary>
    [Fact]
    public void What_is_said_in_one_place_can_be_read() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(3, 3);
        var place = board.Board.GetCell(1, 1)!.Center;
        for (int i = 0; i < 4; i++) DrawnObject.CreateAtPointAndSwoopToFreeCell("Life_Particle_1_Root", place, noSwoopingToCell: true).Forget();
        board.Frames(5);
        var points = Assert.Single(Texts());
        Assert.Equal("+4", points.Node.Below<Label>()!.Text);

        for (int i = 0; i < 3; i++) FloatingText.CreateChainText("Misc/Combo_2A", 2, points.Node.WorldPosition);
        board.Frames(30);
        var heights = Texts().Select(static text => text.Node.WorldPosition.Y).Order().ToArray();
        Assert.Equal(4, heights.Length);
        for (int i = 1; i < heights.Length; i++) Assert.True(heights[i] - heights[i - 1] > 0.4f);

        static List<FloatingText> Texts() => [.. Scene.All.SelectMany(static scene => scene.Roots).Select(static node => node.Get<FloatingText>()).OfType<FloatingText>()];
    });

    /// <summary>The row ends at the upper edge of the land, and its light heals there one place after the other.</summary>
    [Fact]
    public void Praise_stays_below_what_is_to_be_done() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(3, 3);
        var top = Camera.Main!.ToWorld(new(Screen.Width / 2, Screen.Height * 0.8f));
        FloatingText.CreateChainText("Misc/Combo_2C", 2, top);
        var praise = Assert.Single(Scene.All.SelectMany(static scene => scene.Roots).Select(static node => node.Get<FloatingText>()).OfType<FloatingText>());
        for (int i = 0; i < 4; i++)
        {
            FloatingText.CreateDeathHealedPointsText(5, praise.Node.WorldPosition - new System.Numerics.Vector3(0, 0.6f, 0));
            board.Frames(20);
        }
        Assert.Equal(top.Y, praise.Node.WorldPosition.Y, 0.01f);
    });

    /// <summary>A text lives for two seconds and its flight, and says once that it is over.</summary>
    [Theory]
    [InlineData(0, 1.8, true, 0, 0)]
    [InlineData(0, 2.1, false, 0, 1)]
    [InlineData(0.5, 1.9, true, 0, 0)]
    [InlineData(0.5, 2.4, true, 3, 0)]
    [InlineData(0.5, 2.6, false, 3, 1)]
    public void A_text_stays_flies_and_ends(double flight, double seconds, bool isThere, double x, int ended) => Fresh.Start(flight, seconds, isThere, x, ended, static (flight, seconds, isThere, x, ended) =>
    {
        var screen = new TestScreen();
        var node = new Node("Text");
        node.Add<Label>();
        int told = 0;
        var text = FloatingText.FinishCreation(node, "+5", TextTypeID.Text, default, 6, 1)!.AddCompleteCallback(() => told++);
        if ((float)flight is > 0 and var time) text.FlyToPosition(new(3, 0), time);
        screen.Frames((int)((float)seconds * 60));
        Assert.Equal((isThere, ended), ((bool)node, told));
        if (node) Assert.Equal((float)x, node.WorldPosition.X, 0.2f);
    });

    /// <summary>What is said near a corner of the screen moves into the picture, and a text without words is somewhere, too.</summary>
    [Theory]
    [InlineData("+5")]
    [InlineData("")]
    public void Words_find_their_room(string words) => Fresh.Start(words, static words =>
    {
        _ = MergeBoard.Of(3, 3);
        var corner = Camera.Main!.ToWorld(new(Screen.Width - 1, Screen.Height - 40));
        var node = new Node("Text");
        node.Add<Label>().FontSize = 0.5f;
        var at = FloatingText.FinishCreation(node, words, TextTypeID.Text, corner, 6, 1)!.Node.WorldPosition;
        Assert.True(at.X < corner.X && at.Y < corner.Y, $"{at}");
    });

    /// <summary>How much of a kind can be seen after so much has come.</summary>
    [Theory]
    [InlineData(MassRemovalTypeID.MiscParticles, 15, 15)]
    [InlineData(MassRemovalTypeID.MiscParticles, 16, 0)]
    [InlineData(MassRemovalTypeID.MiscParticles, 20, 0)]
    [InlineData(MassRemovalTypeID.ChestParticles, 20, 16)]
    public void A_place_bears_only_so_much_decoration(MassRemovalTypeID kind, int come, int seen) => Fresh.Start(kind, come, seen, static (kind, come, seen) =>
    {
        var screen = new TestScreen();
        var all = new Node("All");
        for (int i = 0; i < come; i++) new Node("Sparks", all).Add<CriticalMassRemoval>().m_removalType = kind;
        screen.Frames(2);
        Assert.Equal(seen, all.Children.Count);
    });
}
