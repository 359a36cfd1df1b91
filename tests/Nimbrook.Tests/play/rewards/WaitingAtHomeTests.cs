/*
 * Follows one gift that is earned on an islet but meant for home. It is counted by
 * GoodsShipManager while the player is away, and has to leave that list after he comes home.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WaitingAtHomeTests
{
    /// <summary>A gift of the islets is counted until it lies in the camp.</summary>
    [Fact]
    public void What_was_earned_waits_at_home() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, level: "Level_1_2");
        PlayedStart.Enter(game);
        Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_1_2" && Game.GameState == GameStateID.InLevel));

        Rewards.Give([new("Dreamflower_3", 1)], RewardFromType.None, RewardPlace.Home.InOrb);
        Assert.Equal("Dreamflower_3", Assert.Single(GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME)).Key.prefabName);

        Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        // Arriving and unpacking need not fall in the same frame, so both are awaited together.
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Any()));
    });
}
