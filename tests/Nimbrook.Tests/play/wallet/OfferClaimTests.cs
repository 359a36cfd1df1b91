/*
 * Checks that a claim changes storage, wallet and land together or leaves them as they were.
 * OfferClaim.Run wraps the work, Trade.Pay does the same for a price and its goods, and
 * OfferClaim.Show holds back what the player sees until the result is stored. The first test plays
 * a real start of the game, because undoing a claim also has to restore the land. Take changes two
 * places at once and Stored reads both back, so a half-written claim shows as numbers that
 * disagree.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class OfferClaimTests
{
    [Fact]
    public void A_claim_is_written_whole_or_not_at_all()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.Enter(game);
            // Being home is not enough: saving must be possible too, or the refusal below could
            // have another cause than the flag it sets.
            Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));

            Game.BlockSaveAndUpload = true;
            Assert.False(OfferClaim.Run(Take));
            Assert.Equal((0, 0), Stored());
            Game.BlockSaveAndUpload = false;
            // Read after the refused claim. The claim inside the running one joins it and also
            // answers true, so two takes of 5 gems give a count of 2 and gems + 10.
            int gems = Currencies.Premium;
            Assert.True(OfferClaim.Run(static () =>
            {
                Take();
                Assert.True(OfferClaim.Run(Take));
            }));
            Assert.Equal((2, gems + 10), Stored());

            // The camera has to be put back before going on, as the next claim must fail by its
            // own exception and not for want of a camera.
            var camera = CameraManager.Instance;
            CameraManager.Instance = null!;                                 // now the place cannot be copied
            Assert.ThrowsAny<Exception>(static () => OfferClaim.Run(Take));
            CameraManager.Instance = camera;
            Assert.Equal((2, gems + 10), Stored());

            // These values are set before the land is told, so that an undo which merely clears
            // the counters is noticed: "with the land" must go back from 2 to 1, not to 0.
            int ships = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().Count;
            PurchaseHistoryManager.IncPurchaseCount(Egg);
            LocalSaveManager.SetWithPlace("with the land", 1);
            string before = Tell();
            // The exception comes last, when everything has been changed. Assert.Throws wants
            // exactly this type, so a failed check inside the claim can't pass for the expected
            // end.
            Assert.Throws<FormatException>(static () => OfferClaim.Run(static () =>
            {
                Take();
                Rewards.Give([new("Dreamflower_1", 2)], RewardFromType.None);
                DrawnObject.GetDefObject(Egg)![0].DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
                // Both must be there at once: the claim's work doesn't wait, and a thing that
                // arrived later would fall outside of it.
                Assert.True(DrawnObject.CreateInFreeCell(Egg).IsCompletedSuccessfully && DrawnObject.CreateInFreeCell("Treasure_Gem_1").IsCompletedSuccessfully);
                PurchaseHistoryManager.IncPurchaseCount(Egg);
                ShopSaveManager.CountPurchase(Egg, today: true);
                ShopSaveManager.NewUnlockActivated("egg");
                DailyQuestManager.Instance.quest.numOfQuestsCompleted++;
                LocalSaveManager.SetWithPlace("with the land", 2);
                throw new FormatException();
            }));
            // Stored reads the gems that were written; here the running game's own are read, so
            // memory must have gone back as well.
            Assert.Equal((2, gems + 10, ships), (LocalSaveManager.GetInt("taken", 0), Currencies.Premium, GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().Count));
            game.Seconds(1);                                                // what lay on the land lies there again
            Assert.Equal(before, Tell());
        });
    }

    [Fact]
    public void A_price_and_what_it_buys_are_one_step_and_shown_when_it_is_stored() => Fresh.Start(static () =>
    {
        new PlayedBoard(".").LetSave();
        App.Settings = new MemoryStore();
        Currencies.Init();
        Currencies.Premium = 20;
        int bought = 0, shown = 0;
        // After the failure the 20 gems are whole again, nothing counts as spent today, and shown
        // is still 0 because the waiting action was dropped.
        Assert.Throws<FormatException>(() => Trade.Pay(CurrencyID.Premium, 5, GemSpendTo.BuyEnergy, () =>
        {
            OfferClaim.Show(() => shown = -1);
            throw new FormatException();
        }));
        Assert.Equal((20, 0, 0, 0), (Currencies.Premium, LocalDB.GetGemSpendInOneDay(GemSpendTo.BuyEnergy), bought, shown));

        Assert.True(Trade.Pay(CurrencyID.Premium, 5, GemSpendTo.BuyEnergy, () =>
        {
            // 1 means the player's data was already stored when this ran, 2 that it was shown too
            // early.
            OfferClaim.Show(() => shown = App.Settings.Has(QmSaveLoad.PLAYER) ? 1 : 2);
            bought++;
        }));
        Assert.Equal((15, 5, 1, 1), (Currencies.Premium, LocalDB.GetGemSpendInOneDay(GemSpendTo.BuyEnergy), bought, shown));
    });

    const string Egg = "Dragon_Crimson_0";

    /// <summary>The land, and what was counted.</summary>
    static string Tell() => $"""
        bought {PurchaseHistoryManager.GetPurchaseCount(Egg)}, today {ShopSaveManager.GetPurchased(Egg, today: true)}, open {ShopSaveManager.DidPlayerActivateUnlock("egg")}
        trades {DailyQuestManager.Instance.quest.numOfQuestsCompleted}, with the land {LocalSaveManager.GetInt("with the land", 0)}
        {string.Join(' ', Board.Instance.AllCells.Where(static cell => cell.Occupant).Select(static cell => $"{cell.m_xIndex},{cell.m_yIndex}:{cell.Occupant!.GetPrefabName}"))}
        """;

    /// <summary>
    /// Each call adds one to a stored count and 5 gems to the wallet, so n claims must leave n and
    /// 5n.
    /// </summary>
    static void Take()
    {
        LocalSaveManager.SetInt("taken", LocalSaveManager.GetInt("taken", 0) + 1);
        Currencies.Credit(CurrencyID.Premium, 5, true, "");
    }

    /// <summary>As a program would find it that begins now.</summary>
    static (int Taken, int Gems) Stored() => (LocalSaveManager.GetInt("taken", 0), QmSaveLoad.Load<SaveData_PlayerData>(QmSaveLoad.PLAYER)?.m_premium ?? 0);

    [Fact]
    public void Notes_are_taken_once_and_found_by_their_beginning() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        OfferNotes.Put("pass 2", "b");
        OfferNotes.Put("pass 1", "");
        OfferNotes.Put("egg", "c");
        // Opening lists the names in order, not as they were put, and leaves the notes in place.
        Assert.Equal(["pass 1", "pass 2"], OfferNotes.Open("pass"));
        // An empty note is still a note: the first take gives "", the second null because it is
        // gone.
        Assert.Equal(("", null, "c"), (OfferNotes.Take("pass 1"), OfferNotes.Take("pass 1"), OfferNotes.Take("egg")));
        Assert.Equal(["pass 2"], OfferNotes.Open(""));
        Assert.Empty(LocalSaveManager.GetCacheDict());                     // nothing of it leaves this device
    });
}
