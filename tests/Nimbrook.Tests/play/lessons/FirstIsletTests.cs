using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class FirstIsletTests
{
    /// <summary>Who does nothing but what the hand shows merges this, one after the other.</summary>
    [Theory]
    [InlineData("Level_1_1", "GaiaStatue_Broken_Root")]
    [InlineData("Level_1_2", "Dreamflower_1 GaiaStatue_Broken_Root")]
    [InlineData("Level_1_3", "Dragon_Crimson_0")]
    [InlineData("Level_1_1B", "Dreamflower_1 Dreamflower_1 GaiaStatue_Broken_Root")]
    [InlineData("Level_1_2B", "PlainGrass Dreamflower_1 Dreamflower_1 Dreamflower_3 GaiaStatue_Broken_Root")]
    public void The_hand_shows_each_merge_that_an_islet_is_about(string id, string merged) => Fresh.Start(id, merged, static (id, merged) =>
    {
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder.Path, "platform")), Settings = new MemoryStore(), Level = id, Seed = 5 });
        game.Tap("Btn_Enter");
        Assert.True(game.Until(() => PlayedStart.IsPlaying(id)));
        game.Seconds(4);
        CameraManager.Instance.isLocked = true;

        var player = new LevelPlayer(game);
        var seen = new List<string>();
        for (int moves = 0; moves < 12 && GuidePlayManager.Instance!.NextMove() is { } move; moves++)
        {
            string kind = move.Thing.GetPrefabName!;
            int before = DrawnObject.GetDefObject(kind)!.Count;
            player.Drag(move.Thing, move.Target);
            game.Seconds(8);                            // light is on its way
            if ((DrawnObject.GetDefObject(kind)?.Count ?? 0) < before) seen.Add(kind);
        }
        Assert.Equal(merged, string.Join(' ', seen));
    });
}
