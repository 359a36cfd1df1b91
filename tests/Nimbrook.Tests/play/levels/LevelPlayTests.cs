using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Islets as players meet them: the maps, tables and merges of the game, played by finger until the win. How many stars that brings on the larger ones depends on what the merges leave.</summary>
public class LevelPlayTests
{
    [Theory]
    [InlineData("Level_1_1", 3)]
    [InlineData("Level_1_2", 1)]
    [InlineData("Level_1_1B", 2)]
    [InlineData("Level_1_2B", 3)]
    [InlineData("Level_1_3", 1)]
    [InlineData("Level_1_4", 3)]
    [InlineData("Level_2_1", 1)]
    [InlineData("Level_2_2", 1)]
    [InlineData("Level_2_3", 3)]
    [InlineData("Level_2_4", 1)]
    [InlineData("Level_2_5", 1)]
    [InlineData("Level_2_6", 1)]
    [InlineData("Level_2_7", 1)]
    [InlineData("Level_2_8", 1)]
    [InlineData("Level_3_1", 1)]
    [InlineData("Level_3_2", 1)]
    [InlineData("Level_3_3", 1)]
    [InlineData("Level_3_4", 1)]
    [InlineData("Level_3_5", 1)]
    [InlineData("Level_3_6", 1)]
    [InlineData("Level_4_1", 1)]
    [InlineData("Level_4_2", 1)]
    [InlineData("Level_4_3", 1)]
    [InlineData("Level_4_4", 1)]
    [InlineData("Level_4_5", 1)]
    [InlineData("Level_4_6", 1)]
    [InlineData("Level_5_1", 1)]
    [InlineData("Level_5_2", 1)]
    [InlineData("Level_5_3", 1)]
    [InlineData("Level_5_4", 1)]
    [InlineData("Level_5_5", 1)]
    [InlineData("Level_5_6", 1)]
    [InlineData("Level_6_1", 1)]
    [InlineData("Level_6_2", 1)]
    [InlineData("Level_6_3", 1)]
    [InlineData("Level_6_4", 1)]
    [InlineData("Level_6_5", 1)]
    [InlineData("Level_6_6", 1)]
    [InlineData("Level_7_1", 1)]
    [InlineData("Level_7_2", 1)]
    [InlineData("Level_7_3", 1)]
    [InlineData("Level_7_4", 1)]
    [InlineData("Level_7_5", 1)]
    [InlineData("Level_7_6", 1)]
    public void Every_islet_is_won(string id, int stars) => Fresh.Start(id, stars, static (id, stars) =>
    {
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder.Path, "platform")), Settings = new MemoryStore(), Level = id, Seed = 5 });
        game.Tap("Btn_Enter");
        Assert.True(game.Until(() => PlayedStart.IsPlaying(id)));
        game.Seconds(4);                                // what is to be made has been read

        var player = new LevelPlayer(game);
        Assert.True(player.Play(look: () => Assert.False(StuckHint.IsStuck || StuckHint.IsLost, $"told to start over after {player.Moves} moves")), $"stuck after {player.Moves} moves");
        Assert.True(GoalManager.StarGoals.Count(static goal => goal.Complete) >= stars, string.Join(", ", GoalManager.StarGoals.Select(static goal => $"{goal}: {goal.CountLabelText}")));
        Assert.Empty(game.Errors);
    });
}
