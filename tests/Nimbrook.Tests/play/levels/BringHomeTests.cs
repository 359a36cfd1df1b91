using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class BringHomeTests
{
    /// <summary>Gifts that are earned during a visit of the camp, those in its orbs then, and those that still wait. New ones join those that nobody has opened.</summary>
    static readonly (int Earned, int[] InOrbs, int Waiting)[] visits = [(2, [], 2), (1, [2], 1), (0, [3], 0)];

    [Fact]
    public void Gifts_lie_in_the_camp_once_when_it_is_entered_again()
    {
        using var folder = new TemporaryFolder();
        for (int visit = 0; visit < visits.Length; visit++)
            Fresh.Start(folder.Path, visit, static (folder, visit) =>
            {
                var (earned, inOrbs, waiting) = visits[visit];
                using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader")
                {
                    Sdk = new LocalSdk(Path.Combine(folder, "platform")),
                    Settings = new JournalStore(Path.Combine(folder, "save"), ownThread: false),
                });
                if (visit == 0)
                {
                    game.Tap("Btn_Enter");
                }
                Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing));
                Rewards.Give([new("Home_Chest_1", earned)], RewardFromType.None, RewardPlace.Home.InOrb);     // before the camp is saved with the orb
                game.Seconds(4);

                Assert.Equal(inOrbs, DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing.HasLabel).Select(static orb => orb.CustomLootBundle.Count).Order());
                Assert.Equal(waiting, GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Sum(static gift => gift.Value));
                Assert.Empty(game.Errors);
            });
    }

    [Fact]
    public void Mystery_eggs_wait_at_home_and_are_paid_for() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            Mystery_Egg_1 | 1 | 1 | x
            Mystery_Egg_2 | 1 | 1 | x
            Mystery_Egg_3 | 1 | 1 | x
            """));
        _ = new PlayedBoard(". .");
        Game.HasResetMainPanel = true;
        for (int i = 0; i < 2; i++) InLevel_UIEventHandler.Ad_SaveBringHomeReward();

        var eggs = GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).ToList();
        Assert.Equal(2, eggs.Sum(static egg => egg.Value));
        Assert.All(eggs, static egg => Assert.True(egg.Key.onTapCostPaid && egg.Key.prefabName.StartsWith("Mystery_Egg_", StringComparison.Ordinal)));
    });
}
