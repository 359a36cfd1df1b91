using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Islets as players meet them: the maps, tables and merges of the game, played by finger until the last goal and the win.</summary>
public class LevelPlayTests
{
    [Theory]
    [InlineData("Level_1_3")]   // merges of five, deeper flowers
    [InlineData("Level_1_4")]   // one merge starts the next
    [InlineData("Level_2_3")]   // stumps that nobody can move, in front of things
    [InlineData("Level_2_7")]   // deep hushed land that has to be healed first
    public void An_islet_is_won_with_all_its_stars(string id) => Fresh.Start(id, static id =>
    {
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder.Path, "platform")), Settings = new MemoryStore(), Level = id, Seed = 5 });
        game.Tap("Toggle_ConfirmPolicy");
        game.Tap("Btn_Enter");
        Assert.True(game.Until(() => Game.CurrentLevelID == id && Game.HasResetMainPanel && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing));
        game.Seconds(4);                                // what is to be made has been read

        var player = new LevelPlayer(game);
        Assert.True(player.Play(), $"stuck after {player.Moves} moves");
        Assert.All(GoalManager.StarGoals, static goal => Assert.True(goal.Complete, $"{goal}: {goal.CountLabelText}"));
        Assert.Empty(game.Errors);
    });
}
