/*
 * Checks that the player's record survives saving and loading, that unusual saved texts still give
 * a usable wallet, and that a load leaves nothing of the previous player. The state lives in
 * statics such as Currencies, ShopSaveManager and PermaCostIncManager;
 * SaveData_PlayerData.GetSaveDataObject gathers it and QmSaveLoad.LoadPlayerData puts it back.
 * App.Settings and a Game node have to be in place before a load.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PlayerDataTests
{
    [Fact]
    public void The_player_goes_on_with_what_he_had()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["saves"], static folder =>
        {
            Begin(folder);
            Currencies.SetNewGameData();
            // The cap is raised as well as the amount, because Tell reports it and the second run
            // has to find it again.
            Currencies.MakeSureCapIsAtLeast(CurrencyID.Emblems, 500);
            Currencies.Credit(CurrencyID.Emblems, 70, false, "test");
            Currencies.Credit(CurrencyID.Energy, 500, true, "test");        // more than fits
            Currencies.Credit(CurrencyID.Premium, 100_000, false, "test");
            Currencies.Credit(CurrencyID.IslandPower, 9, false, "test");
            Currencies.s_nextEnergyTime = new TimeStamp(12345ul);
            PermaCostIncManager.ItemPurchasedWithIncrementTag("egg", 3);
            ShopSaveManager.NewUnlockActivated("egg");
            ShopSaveManager.PurchaseNow(new() { SaveID = "gems_pouch" });
            ShopSaveManager.Record.ShopLimitedItems.Add(new() { m_prefabId = "Jar", m_totalPurchased = 2, lastResetTime = new(2026, 1, 2) });
            ShopSaveManager.Record.SmartTimedShopEntries.Add(new() { m_timedShopId = "first", m_prefabId = "Jar", m_saleLimit = 3 });
            ShopSaveManager.Record.DidPurchasePremiumLand0 = ShopSaveManager.Record.DidPurchaseIslandGemLand2 = true;
            DrawnObject.s_guidCounter = 77;
            Game.CampAllowChainReactions = false;
            QmSaveLoad.SaveTogether(new Dictionary<string, object> { [QmSaveLoad.PLAYER] = SaveData_PlayerData.GetSaveDataObject() });
            // The description goes into a file beside the store, since the second run can compare
            // only with what lies on the disk.
            File.WriteAllText(folder + ".txt", Tell());
            App.Settings.Dispose();
        });
        Fresh.Start(folder["saves"], static folder =>
        {
            Begin(folder);
            QmSaveLoad.LoadPlayerData();
            Assert.Equal(File.ReadAllText(folder + ".txt"), Tell());
            App.Settings.Dispose();
        });

        // The cap and the keys of the dictionary are read from Currencies directly, so live state
        // is compared along with the exported record.
        static string Tell() => string.Join('\n', SaveData_PlayerData.GetSaveDataObject().Export(), Currencies.GetBaseCurrencyCaps(CurrencyID.Emblems), string.Join(' ', Currencies.currentShowCountDict.Keys));
        static void Begin(string folder)
        {
            App.Settings = new JournalStore(folder);
            // The base amount is a static that this test fills by hand, so both runs need the same
            // value before anything is credited or loaded.
            Globals.CurrencyBaseStorageAmounts[CurrencyID.Energy] = 30;
            new Node("Game").Add<Game>();
        }
    }

    /// <summary>
    /// The numbers are emblems, stone, premium and energy. An empty text and an empty object both
    /// give the amounts of a new player, 0 30 0 38. Once a text holds a wallet, nothing is given on
    /// top: 5 emblems alone load as 5 0 0 0. The amount of -5 in the third case does not show up as
    /// a negative one.
    /// </summary>
    [Theory]
    [InlineData("", "0 30 0 38")]
    [InlineData("{}", "0 30 0 38")]
    [InlineData("""{"4":100,"8":120,"9":-5,"10":7,"6":3}""", "120 0 7 0")]   // coins above their cap stay
    [InlineData("""{"8":5,"55":{"2":{"4":"-5"},"11":{"Jar":{"0":"Jar","2":"9000000000000000000"}},"12":{"egg":{"0":"egg","1":"-1"}}}}""", "5 0 0 0")]     // moments that never were
    public void Wallets_that_are_new_or_old(string saved, string expected) => Fresh.Start(saved, expected, static (saved, expected) =>
    {
        App.Settings = new MemoryStore();
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Energy] = 30;
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Stone] = 300;
        new Node("Game").Add<Game>();
        App.Settings.Set(QmSaveLoad.PLAYER, saved);
        QmSaveLoad.LoadPlayerData();
        Assert.Equal(expected, $"{Currencies.Emblems} {Currencies.Stone} {Currencies.Premium} {Currencies.Energy}");
    });

    [Fact]
    public void Nothing_of_the_player_before_is_left() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        new Node("Game").Add<Game>();
        string fresh = TellAfter("");
        string played = TellAfter("""{"0":false,"13":2,"15":true,"18":{"0":{"egg":3}},"31":4,"35":true,"44":true,"45":false,"55":{"4":true}}""");
        // Without this check the last comparison would prove nothing, as the played text might
        // have had no effect at all.
        Assert.NotEqual(fresh, played);
        // Loading also reaches statics of other classes, and those would keep their values if the
        // next load did not set them again.
        Assert.Equal(2, Monster.s_earnedAdditionalConcurrentHarvesters);
        Assert.Equal(fresh, TellAfter(""));

        static string TellAfter(string saved)
        {
            App.Settings.Set(QmSaveLoad.PLAYER, saved);
            QmSaveLoad.LoadPlayerData();
            // The counter and the two energy moments are blanked before the export, so they cannot
            // make two loads differ and the comparison covers the rest.
            var record = SaveData_PlayerData.GetSaveDataObject();
            (record.m_guidCounter, record.m_saveDataNextEnergyTimestamp, record.m_saveDataNextIslandEnergyTimestamp) = (0, null, null);
            return $"{record.Export()}";
        }
    });
}
