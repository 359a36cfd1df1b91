using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class PresentTests
{
    /// <summary>No window opens, and nothing is left to be fetched.</summary>
    [Fact]
    public void What_new_land_gives_hangs_over_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(folder.Path), DataFolder = folder.Path, Seed = 5 });
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
        PlayedStart.SkipLessons(game);
        NewTutorTaskSystem.Instance.FinishAllNewTutorTask();
        int bubbles = Bubbles();
        Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Unfog();
        Assert.True(game.Until(() => Bubbles() > bubbles, atMostSeconds: 30));
        Assert.Empty(FogUnlockPackManager.Instance.Waiting);
        Assert.False(UIManager.HasUI());

        int held = Held();
        Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Unfog();
        Assert.True(game.Until(() => Held() > held, atMostSeconds: 30));
        Assert.Equal(bubbles + 1, Bubbles());           // what comes later joins it
        Assert.Empty(game.Errors);
    });

    static IEnumerable<DrawnObject> All => DrawnObject.GetAllDrawnObjects().Where(static thing => thing.Node.Get<LootOrb>().Alive() != null);
    static int Bubbles() => All.Count();
    static int Held() => All.Sum(static bubble => bubble.CustomLootBundle.Count);
}
