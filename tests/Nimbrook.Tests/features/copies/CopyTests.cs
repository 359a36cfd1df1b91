using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>One more of what was merged, under glass.</summary>
public class CopyTests
{
    const string Case = "ProgressionDupe_Case_Video", Inside = "Dreamflower_5";      // which takes two films

    [Fact]
    public void It_takes_its_films_waits_an_hour_and_leaves_nothing_behind() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = EnterCamp(folder.Path);
        var watched = Make();
        game.Seconds(2);
        watched.Tapped();
        for (int film = 1; film <= 2; film++)
        {
            Assert.True(game.Until(static () => Places.TryFind("Watch", true, out _), atMostSeconds: 70), $"film {film}");
            game.Tap("Watch");
            game.Seconds(2);
            Assert.Equal(film == 2, watched.IsDestroyed);
        }
        Assert.Single(DrawnObject.GetDefObject(Inside)!);

        var forgotten = Make();
        string id = forgotten.Node.Get<ProgressionDupe>()!.DupeId;
        Time.Ahead += TimeSpan.FromMinutes(59);
        game.Seconds(3);
        Assert.False(forgotten.IsDestroyed);
        Time.Ahead += TimeSpan.FromMinutes(1);
        game.Seconds(3);
        Assert.True(forgotten.IsDestroyed);
        Assert.Null(TimerService.Instance.GetTimer(id));
        Assert.Single(DrawnObject.GetDefObject(Inside)!);
    });

    [Fact]
    public void Whoever_lets_five_pass_is_asked_again_after_a_thousand_points() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = EnterCamp(folder.Path);
        var offers = VideoDupeController.Instance;
        var level = Game.Instance.CurrentLevel!;
        var flower = DrawnObject.CreateInFreeCell(Inside).Result!;
        bool IsAsked() => Enumerable.Range(0, 100).Any(_ => offers.ShouldDupe(flower, isEvent: false));

        level.UpdatePointsCount(5000 - level.Points);
        Assert.False(IsAsked());
        level.UpdatePointsCount(1);
        Assert.True(IsAsked());
        for (int i = 0; i < 5; i++) offers.DisappearByOvertime();
        Assert.False(IsAsked());
        level.UpdatePointsCount(999);
        Assert.False(IsAsked());
        level.UpdatePointsCount(1);
        Assert.True(IsAsked());
        for (int i = 0; i < 5; i++) offers.CountOffer();
        Assert.False(IsAsked());                            // until tomorrow
    });

    static DrawnObject Make() => DrawnObject.CreateAndSwoopAndSetCustomLootBundle(Case, Globals.Vec2(CameraManager.ScreenCenterWorldCoords), Inside).Result!;

    static GameHost EnterCamp(string folder)
    {
        var game = PlayedStart.AtHome(folder, "clips=watched");
        PlayedStart.SkipLessons(game);
        return game;
    }
}
