using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DiscoveryTests
{
    const string Crystal = "Treasure_Gem_2";

    /// <summary>What is new waits in the book, once, and its gem is in the wallet with the same save in which it is known.</summary>
    [Fact]
    public void A_kind_is_found_once_and_brings_one_gem()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            game.Seconds(2);
            var kind = MatchObjectDefinition.Definitions[Crystal]!;
            var standing = DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing is { ShowDead: false, InFog: false }).Select(static thing => thing.Definition!).Where(static kind => !kind.Prediscovered && Menu_ItemsDiscovered.ShouldDisplayInDiscovery(kind)).ToHashSet();
            Assert.Subset(Menu_ItemsDiscovered.NewDiscoveryList.ToHashSet(), standing);
            Assert.Equal((false, DiscoveryItemStateID.Undiscovered), (Menu_ItemsDiscovered.TryClaim(kind), kind.m_discoveryState));

            for (int i = 0; i < 2; i++) _ = DrawnObject.CreateInFreeCell(Crystal);
            Assert.Single(Menu_ItemsDiscovered.NewDiscoveryList, kind);

            int gems = Currencies.GetCurrencyAmount(CurrencyID.Premium);
            Assert.Equal((true, false), (Menu_ItemsDiscovered.TryClaim(kind), Menu_ItemsDiscovered.TryClaim(kind)));
            Assert.Contains(Crystal, QmSaveLoad.Load<SaveData_ObjectDefState>(QmSaveLoad.OBJECT_STATES)!.m_discoveredItems);
            Assert.Equal(gems + 1, Currencies.GetCurrencyAmount(CurrencyID.Premium));

            QmSaveLoad.LoadObjectStates();
            Assert.Equal(DiscoveryItemStateID.Discovered, kind.m_discoveryState);
            Assert.DoesNotContain(kind, Menu_ItemsDiscovered.NewDiscoveryList);
            Assert.Subset(Menu_ItemsDiscovered.NewDiscoveryList.ToHashSet(), standing);
        });
    }
}
