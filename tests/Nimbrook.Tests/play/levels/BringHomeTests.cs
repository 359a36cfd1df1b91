using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class BringHomeTests
{
    /// <summary>Gifts that are earned during a visit of the camp, those in its orbs then, and those that still wait. New ones join those that nobody has opened.</summary>
    static readonly (ulong[] Earned, int[] InOrbs, ulong[] Waiting)[] visits = [([901, 902], [], [901, 902]), ([903], [2], [903]), ([], [3], [])];

    [Fact]
    public void Gifts_lie_in_the_camp_once_when_it_is_entered_again()
    {
        using var folder = new TemporaryFolder();
        for (int visit = 0; visit < visits.Length; visit++)
            Fresh.Start($"{folder.Path}|{visit}", static given =>
            {
                string[] parts = given.Split('|');
                var (earned, inOrbs, waiting) = visits[int.Parse(parts[1])];
                using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(parts[0], "platform")), Settings = new JournalStore(Path.Combine(parts[0], "save"), ownThread: false) });
                if (parts[1] == "0")
                {
                    game.Tap("Btn_Enter");
                }
                Assert.True(game.Until(static () => Game.InHomeCampArea && Game.HasResetMainPanel && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing));
                foreach (ulong number in earned)             // before the camp is saved with the orb
                    SaveLoad.AddItemToSavedBringHomeRewards(new SaveData_DrawnObject { m_guid = number, m_prefabName = "Home_Chest_1", m_widthInTiles = 1, m_heightInTiles = 1 }, BringHomeFromType.Level);
                game.Seconds(4);

                Assert.Equal(inOrbs, DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing.HasLabel).Select(static orb => orb.CustomLootBundle.Count).Order());
                Assert.Equal(waiting, QmSaveLoad.LoadBringHomeData()!.m_drawnObjectsData.Select(static gift => gift.m_guid));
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

        var eggs = QmSaveLoad.LoadBringHomeData()!.m_drawnObjectsData;
        Assert.Equal([true, true], eggs.Select(static egg => egg.m_onTapCostPaid && egg.m_prefabName!.StartsWith("Mystery_Egg_", StringComparison.Ordinal)));
        Assert.NotEqual(eggs[0].m_guid, eggs[1].m_guid);
    });
}
