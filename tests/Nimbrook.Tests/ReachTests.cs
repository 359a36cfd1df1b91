using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What a panel shows, a finger gets at: it lies on the screen, or can be scrolled there.</summary>
public class ReachTests
{
    const int FramesUntilItStands = 40, FramesOfScrolling = 3;

    [Fact]
    public void Every_card_is_in_reach() => Fresh.Start("2027-01-06", Look);

    /// <summary>Other feasts, driftlands, goods and offers. They take minutes, so they run when somebody asks for them.</summary>
    [Theory(Explicit = true)]
    [InlineData("2027-02-12")]
    [InlineData("2027-03-10")]
    [InlineData("2027-04-24")]
    [InlineData("2027-05-01")]
    [InlineData("2027-06-18")]
    [InlineData("2027-07-27")]
    [InlineData("2027-08-09")]
    [InlineData("2027-09-26")]
    [InlineData("2027-10-31")]
    [InlineData("2027-11-25")]
    [InlineData("2027-12-24")]
    public void Every_card_is_in_reach_all_year(string date) => Fresh.Start(date, Look);

    static void Look(string date)
    {
        using var folder = new TemporaryFolder();
        Time.Ahead = DateTime.Parse(date) - Time.Utc;
        using var game = PlayedStart.Begin(folder.Path);
        ((NullBackend)App.Backend).FramesForPicture = 1;
        PlayedStart.PlayUntilHome(game);
        GrownCamp.Grow().Forget();
        game.Seconds(5);

        var faults = new List<string>();
        foreach (string address in PanelGallery.All.Where(static address => PanelGallery.PlaceOf(address) == Consts.LEVEL_HOME))
        {
            var opening = PanelGallery.Open(address);
            Assert.True(game.Until(() => opening.IsCompleted));
            game.Frames(FramesUntilItStands);
            if (UIManager.Instance.GetLastShowingUI() is not { isShowUI: true } front) continue;

            faults.AddRange(BeyondReach(game, front.Node).Select(card => $"{front.Node.Name}: {card}"));
            faults.AddRange(UIManager.Instance.GetAllShowingUI()
                .Where(other => other.isShowUI && other.Node.Parent!.Index > front.Node.Parent!.Index)
                .Select(other => $"{front.Node.Name} lies behind {other.Node.Name}"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static IEnumerable<string> BeyondReach(GameHost game, Node panel)
    {
        foreach (var card in CardsOf(panel).Where(static card => !IsSeen(card) && !MovesByItself(card)).ToArray())
        {
            if (card && card.Above<ScrollView>() is { } view && (view.Horizontal || view.Vertical))
            {
                view.GlideTo(card, seconds: 0);
                game.Frames(FramesOfScrolling);
            }
            if (card && card.IsShown && !IsSeen(card)) yield return $"{card.Parent!.Parent!.Name}/{card.Parent.Name}/{card.Name} ({card.Index + 1} of {card.Parent.Children.Count})";
        }
    }

    /// <summary>The next one waits outside until it is its turn.</summary>
    static bool MovesByItself(Node card) => card.Above<ScrollView>() is { Horizontal: false, Vertical: false };

    static IEnumerable<Node> CardsOf(Node panel)
    {
        var grids = new List<Grid>();
        var tables = new List<Table>();
        var touchables = new List<Touchable>();
        panel.AllBelow(grids);
        panel.AllBelow(tables);
        panel.AllBelow(touchables);
        return grids.SelectMany(static grid => grid.Node.Children).Concat(tables.SelectMany(static table => table.Node.Children))
            .Concat(touchables.Where(static one => one.Tapped != null).Select(static one => one.Node)).Where(static card => card.IsShown && card.Name != "BgMask" && card.Below<Widget>() != null).Distinct();
    }

    /// <summary>Its middle: on the screen, and within its window.</summary>
    static bool IsSeen(Node card)
    {
        var shape = card.Get<Drawing>().Alive() ?? card.Below<Widget>()!;
        if (card.Above<UiRoot>() is not { } root || root.Node.Below<Camera>() is not { } camera) return false;

        var at = camera.ToScreen(shape.Bounds.Center);
        return at.X >= 0 && at.Y >= 0 && at.X < Screen.Width && at.Y < Screen.Height && shape.Covers(new(shape.Bounds.Center.X, shape.Bounds.Center.Y));
    }
}
