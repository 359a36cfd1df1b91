/*
 * Checks the egg bank through its static manager, with a played game around it. The longer test
 * runs three starts on one folder: the first fills the bank and opens the eggs, the second buys
 * them out, the third looks at what remained. Nothing but that folder is handed from one start to
 * the next, so a later block sees what an earlier one saved. The shorter test does it all in a
 * single start with one egg fewer.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class EggBankTests
{
    /// <summary>What was seen in an egg stays so after the next start, and six opened ones come out with a surprise, once.</summary>
    [Fact]
    public void Six_eggs_are_kept_opened_and_bought_out()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder);
            // Tries 0 to 5 must be taken and tries 6 and 7 refused, so six is the limit.
            for (int i = 0; i < 8; i++) Assert.Equal(i < 6, QmEggBankManager.AddEgg());
            Assert.False(QmEggBankManager.TryBuy());            // nobody knows what is inside
            for (int i = 0; i < 6; i++) QmEggBankManager.Open(i, Globals.k_DEFAULT_EGG);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder);
            Assert.Equal(Enumerable.Repeat(Globals.k_DEFAULT_EGG, 6), QmEggBankManager.CollectedEggs);
            // One price is credited, and the second purchase below must fail.
            Currencies.Credit(CurrencyID.Premium, QmEggBankManager.Cost, false, "");
            Assert.True(QmEggBankManager.TryBuy());
            Assert.False(QmEggBankManager.TryBuy());
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder);
            Assert.Empty(QmEggBankManager.CollectedEggs);
            var orb = Assert.Single(DrawnObject.GetAllDrawnObjects(), static thing => thing is { HasCustomLoot: true } && thing.HasCategory(CategoryID.LootOrbs));
            var inside = orb.CustomLootBundle.GetAllListPrefabNames();
            Assert.Equal(6, inside.Count(static name => name == Globals.k_DEFAULT_EGG));
            // Beside the six eggs lie one to three other things, which makes 7 to 9 in all.
            Assert.InRange(inside.Count, 7, 9);
        });
    }

    [Fact]
    public void Five_eggs_bring_no_surprise()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Enter(folder);
            for (int i = 0; i < 5; i++)
            {
                QmEggBankManager.AddEgg();
                QmEggBankManager.Open(i, Globals.k_DEFAULT_EGG);
            }
            Currencies.Credit(CurrencyID.Premium, QmEggBankManager.Cost, false, "");
            Assert.True(QmEggBankManager.TryBuy());
            // The orb may come some time after the purchase, so the test waits for it.
            Assert.True(game.Until(static () => Orb() != null));
            // The whole list is compared, so a single extra thing would fail here.
            Assert.Equal(Enumerable.Repeat(Globals.k_DEFAULT_EGG, 5), Orb()!.CustomLootBundle.GetAllListPrefabNames());
        });

        static DrawnObject? Orb() => DrawnObject.GetAllDrawnObjects().Find(static thing => thing.HasCustomLoot && thing.HasCategory(CategoryID.LootOrbs));
    }

    static GameHost Enter(string folder)
    {
        var game = PlayedStart.AtHome(folder);
        return game;
    }
}
