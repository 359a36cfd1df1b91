using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GlowTests
{
    /// <summary>Whoever asks how the mist lifts comes to those who can merge now; before there are three, to whatever else glows.</summary>
    [Fact]
    public void The_sign_in_the_mist_leads_to_brooklings_that_can_merge() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.Null(Lessons.WayToBrighter);

        while (ElvesBook.CountOf(MatchObjectDefinition.GetDefinition(Consts.ElfPath_Dragon_Crimson_1)!) < 3) DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1).Wait();
        game.Seconds(8);                                    // some mist lifts
        UIManager.Instance.CloseAllUI();
        game.Seconds(1);
        Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Tapped();
        Assert.True(game.Until(static () => UIManager.IsShown(Consts.UIPanel_GoalFogInfo)));
        game.Seconds(1);
        game.Tap("Go");
        Assert.True(game.Until(static () => UIManager.IsShown(Consts.UIPanel_ElvesBook)));
        game.Seconds(1);
        game.Tap("View/Merge");
        Assert.True(game.Until(static () => DrawnObject.GetDefObject("Dragon_Crimson_2_Root") is { Count: > 0 }));
        Assert.Empty(game.Errors);
    });
}
