/*
 * Checks how value moves between the board and the wallet: money that is tapped, things that are
 * sold, storages that raise a cap, wonders that recharge and chests that cost gems. Camp loads the
 * kinds and resets the currencies; a test then places things on a small board, acts on them and
 * compares wallet, board and save data. Several compare before a frame has run, because credit and
 * removal from the save must happen in one step, and only then run frames until the thing is gone.
 * Two tests play a started game instead, because they look at its tips and dialogs.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Things that a tap puts into the wallet, and things that are sold.</summary>
public class MoneyTests
{
    const string Coins = "Magic_Coin_3_Root", Stone = "Stone_3_Root", Gems = "Premium_2_Root", Flower = "Dreamflower_1";

    /// <summary>
    /// Opens a board laid out as in the picture, with new game currencies and caps of 1000 for
    /// coins and stone. A test that needs other kinds loads or replaces them after this call.
    /// </summary>
    static PlayedBoard Camp(string picture)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Strength | Uses Dynamic Strength | Sell Value | On Tap: Num Taps | On Tap: Custom Script | Categories
            {Coins} | 1 | 1 |  | x | x | x | 20 |  |  | 1 | CustomCall_EmblemTapped | Coins
            {Stone} | 1 | 1 |  | x | x | x | 15 |  |  | 1 | CustomCall_StoneTapped |
            {Gems} | 1 | 1 |  | x | x | x | 4 |  |  | 1 | CustomCall_PremiumTapped |
            Magic_Coin_Overflow | 1 | 1 |  | x | x | x |  | x |  | 1 | CustomCall_EmblemTapped | Coins
            Stone_Overflow | 1 | 1 |  | x | x | x |  | x |  | 1 | CustomCall_StoneTapped |
            {Flower} | 1 | 1 |  | x | x | x |  |  | 7 |  | |
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x |  |  | 0 | 1 | | LootOrbs
            """));
        var board = new PlayedBoard(picture);
        Currencies.SetNewGameData();
        foreach (var currency in (CurrencyID[])[CurrencyID.Emblems, CurrencyID.Stone]) Currencies.SetBaseCurrencyCaps(currency, 1000);
        // Marks the level as a home area, as the tests play on the player's own land.
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        return board;
    }

    /// <summary>A thing, its currency, the room in the store, what is credited and what comes back onto the board.</summary>
    [Theory]
    [InlineData("Magic_Coin_3_Root Emblems 30 20 0")]
    [InlineData("Magic_Coin_3_Root Emblems 12 12 8")]
    [InlineData("Stone_3_Root Stone 5 5 10")]
    [InlineData("Premium_2_Root Premium 0 4 0")]
    public void Money_is_in_the_wallet_when_it_leaves_the_board(string row) => Fresh.Start(row, static row =>
    {
        // The row "Magic_Coin_3_Root Emblems 12 12 8" leaves room for 12 of the coin's 20, so 12
        // are credited and 8 must come back onto the board.
        string[] cells = row.Split(' ');
        var currency = Enum.Parse<CurrencyID>(cells[1]);
        int room = int.Parse(cells[2]), credited = int.Parse(cells[3]), left = int.Parse(cells[4]);
        var board = Camp(". . .");
        // Filled up to the cap less the wanted room. Gems are left out, and their row has 0 as its
        // room although all 4 are credited.
        if (currency != CurrencyID.Premium) Currencies.SetCurrencyAmount(currency, Currencies.GetCurrencyCaps(currency) - room, false);
        int before = Currencies.GetCurrencyAmount(currency);
        var money = board.Place(cells[0], 0, 0);

        money.Tapped();
        // No frame has run since the tap, so the credit and the removal from the save belong to
        // the same step.
        Assert.Equal((before + credited, false), (Currencies.GetCurrencyAmount(currency), money.ShouldSave()));
        // What did not fit is found as dynamic strength in the saved records; a missing heap gives
        // a sum of 0.
        Assert.Equal(left, DrawnObject.GetSaveDataForAllDrawnObjects().Sum(static record => (int)record.m_dynamicStrength));

        board.Frames(60);
        Assert.True(money.IsDestroyed);
        BoardChecker.Check(board.Board);
    });

    /// <summary>
    /// A reward of 20 with room for 5 credits 5 and leaves 15 on the land. Later rewards have to
    /// join that heap, and a claim that fails must not change it.
    /// </summary>
    [Fact]
    public void What_rewards_bring_too_much_waits_on_the_land_in_one_heap() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        int cap = Currencies.GetCurrencyCaps(CurrencyID.Stone);
        Currencies.SetCurrencyAmount(CurrencyID.Stone, cap - 5, false);
        new CurrencyItem("stone", 20).GetRewardLucky();
        // Read at once, so a save made directly after the reward already has both the full store
        // and the rest.
        Assert.Equal((cap, 15), (Currencies.Stone, DrawnObject.GetSaveDataForAllDrawnObjects().Sum(static record => (int)record.m_dynamicStrength)));

        board.Frames(120);
        board.LetSave();
        App.Settings = new MemoryStore();
        // The reward is given inside the claim and the exception follows it, so the 20 must be
        // taken back out of the heap.
        Assert.Throws<InvalidOperationException>(static () => OfferClaim.Run(static () =>
        {
            new CurrencyItem("stone", 20).GetRewardLucky();
            throw new InvalidOperationException("the claim fails");
        }));
        // Still 15 and still one record, not 35 and not a second heap.
        Assert.Equal(15, Assert.Single(DrawnObject.GetSaveDataForAllDrawnObjects()).m_dynamicStrength);

        // The same reward without the exception does count: 15 + 20 = 35, again in a single
        // record.
        new CurrencyItem("stone", 20).GetRewardLucky();
        Assert.Equal(35, Assert.Single(DrawnObject.GetSaveDataForAllDrawnObjects()).m_dynamicStrength);
    });

    /// <summary>
    /// With no room at all a tap is refused as a whole: nothing is credited, the coin stays and its
    /// one tap is not used up.
    /// </summary>
    [Fact]
    public void A_full_store_leaves_coins_where_they_are() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        // Filled before the coin is placed and tapped, so there is no room for even one.
        Currencies.Fill(CurrencyID.Emblems);
        int before = Currencies.Emblems;
        var money = board.Place(Coins, 0, 0);
        board.Tap(0, 0);
        Assert.Equal((before, false, 1), (Currencies.Emblems, money.IsDestroyed, money.m_tapsLeft));
    });

    /// <summary>Odda says it, however often they are tapped: no red words, and no bubble beside her shop.</summary>
    [Fact]
    public void Full_jars_are_told_of_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        var money = DrawnObject.CreateInFreeCell(Coins).Result!;
        game.Seconds(3);
        // Panels and tips left from the start are put away first, so that what shows afterwards
        // comes from the taps.
        UIManager.Instance.CloseAllUI();
        TomeTip.ForceHide();
        game.Seconds(1);
        Currencies.Fill(CurrencyID.Emblems);
        // Two taps in a row with full jars; the second must not add words above the coin either.
        money.Tapped();
        money.Tapped();
        game.Seconds(2);
        Assert.True(TomeTip.GetTip("Tip_CoinsFull")!.IsOnDisplay);
        Assert.Null(money.Node.Below<FloatingText>());
        Assert.False(UIPanel_MainPanel.Current!.Button("UberShopButton")!.Get<UI_ShopButton>()!.spendCoins.Node.IsOn);
    });

    /// <summary>
    /// The flower has a sell value of 7. A second sale before the first has finished must neither
    /// pay again nor bring the flower back into the save.
    /// </summary>
    [Fact]
    public void What_is_sold_is_paid_once() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        var flower = board.Place(Flower, 0, 0);
        int before = Currencies.Emblems;
        flower.TrySell();
        // No frame lies between the two calls, so the flower is still on its way out here.
        flower.TrySell();
        // 7 and not 14, and the flower has already left the save while it is still vanishing.
        Assert.Equal((before + 7, false), (Currencies.Emblems, flower.ShouldSave()));

        board.Frames(60);
        Assert.True(flower.IsDestroyed);
    });

    /// <summary>Green is tapped without reading.</summary>
    [Theory]
    [InlineData("Yes", true)]
    [InlineData("No", false)]
    public void The_green_button_keeps_a_brookling(string button, bool stays) => Fresh.Start(button, stays, static (button, stays) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root").Wait();          // the last one can't be sold at all
        var friend = (Monster)DrawnObject.CreateInFreeCell("Dragon_Crimson_2_Root").Result!;
        game.Seconds(3);
        UIManager.Instance.CloseAllUI();
        game.Seconds(1);
        // Selling a creature opens a dialog with its name in the header instead of selling at
        // once.
        friend.TrySell();
        game.Seconds(1);
        Assert.Contains(friend.FirstName, ((Component_Vexa_ModalDialog2ButtonPlain)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_GenericPopup2)!).Header.Text);
        // The button called Yes is the one that keeps the creature, and No is the one that sells
        // it.
        game.Tap($"UIPanel_GenericPopup2/Container/{button}");
        game.Seconds(2);
        Assert.Equal(stays, !friend.IsDestroyed);
    });

    /// <summary>A flower for 7, coins for 20 and some that came back once.</summary>
    [Fact]
    public void A_bubble_is_sold_for_what_it_holds() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        var loot = new LootBundle();
        loot.AddLoot(Flower);
        loot.AddLoot(Coins);
        // A heap has no strength in its definition, so its worth of 9 comes from the record alone.
        loot.AddLoot(new SaveData_DrawnObject { m_prefabName = "Magic_Coin_Overflow", m_exists_dynamicStrength = true, m_dynamicStrength = 9 });
        var orb = LootOrb.Create(loot).Result!;
        orb.Initialize();
        int before = Currencies.Emblems;
        orb.TrySell();
        // 7 + 20 + 9 = 36, paid at once; the orb's own sell value is 0 and adds nothing.
        Assert.Equal(before + 36, Currencies.Emblems);
        board.Frames(60);
        Assert.True(orb.IsDestroyed);
    });

    /// <summary>A jar that waits in a bubble still counts, and a new one that comes in a bubble counts as soon as it stands there.</summary>
    [Fact]
    public void Storages_make_room_as_long_as_they_are_there() => Fresh.Start(static () =>
    {
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Emblems] = 1000;
        var board = Camp(". . .");
        // Turns the flower into a jar with room for 500. The two event functions are named here
        // because the cap is meant to follow the making and the destroying of a jar.
        MatchObjectDefinition.Definitions[Flower] = new()
        {
            PrefabName = Flower, Selectable = true, Saves = true, Strength = 500, Categories = [CategoryID.CoinStorage], CurrencyTypeStored = CurrencyID.Emblems,
            Event_CreatedFunction = "Created_CurrencyStorage", Event_DestroyedFunction = "Destroyed_CurrencyStorage",
        };
        // Read anew on each call, since the cap changes as jars come and go.
        int Cap() => Currencies.GetCurrencyCaps(CurrencyID.Emblems);
        DrawnObject one = board.Place(Flower, 0, 0), other = board.Place(Flower, 1, 0);
        // 1000 for everybody and 2 × 500 for the jars.
        Assert.Equal(2000, Cap());

        // Putting a jar into an orb takes it off the board but must not take away its room.
        var orb = LootOrb.CreateFromInstance(one).Result!;
        Assert.Equal(2000, Cap());

        // Selling the other jar takes its 500 away, which leaves 1500.
        other.DestroyDrawnObject(DeathReasonID.Sold);
        var again = orb.CustomLootBundle.TryDrop_CheckFreeCells(default).Result!;
        board.Frames(3);
        // The cap stays at 1500 after the drop: the jar in the orb had been counted all along and
        // must not be counted twice. Its strength of 500 has survived the stay.
        Assert.Equal((1500, 500f), (Cap(), again.Strength));

        var gift = new LootBundle();
        // This record belongs to a jar that never stood on the board, so its 500 is added when it
        // drops: 1500 + 500 = 2000.
        gift.AddLoot(DrawnObject.Create_SaveData(again.Definition!).Result!);
        Assert.NotNull(gift.TryDrop_CheckFreeCells(default).Result);
        Assert.Equal(2000, Cap());
    });

    /// <summary>The room in an old save → the room for two jars of 500 beside the 1000 that everybody has.</summary>
    [Theory]
    [InlineData(1500, 2000)]
    [InlineData(2500, 2500)]
    public void Room_that_was_lost_is_found_again(int saved, int counted) => Fresh.Start(saved, counted, static (saved, counted) =>
    {
        Globals.CurrencyBaseStorageAmounts[CurrencyID.Emblems] = 1000;
        var board = Camp(". . .");
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves | Strength | Categories
            GoldStorage_1 | 1 | 1 | x | 500 | CoinStorage
            """));
        board.Place("GoldStorage_1", 0, 0);
        board.Place("GoldStorage_1", 1, 0);
        // Set after the jars are placed, so the cap is the saved number whatever placing them has
        // done.
        Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, saved);

        Currencies.CountStorages();
        // The jars justify 1000 + 2 × 500 = 2000. A saved 1500 is raised to that, while a saved
        // 2500 is kept, so the count does not take room away.
        Assert.Equal(counted, Currencies.GetCurrencyCaps(CurrencyID.Emblems));
    });

    /// <summary>Of a day without its tap 23 hours are waited for while nobody plays.</summary>
    [Fact]
    public void Wonders_get_their_tap_back_by_the_clock() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Creation Count | On Tap: Recharge Every N Seconds
            Shell_7 | 1 | 1 |  | x | x | x | Wonders | 1 | {Flower} | 1 | 86400
            {Flower} | 1 | 1 |  | x | x | x |  |  |  |  |
            """));
        var board = new PlayedBoard(". . .\n. . .");
        var wonder = board.Place("Shell_7", 0, 0);
        board.Tap(0, 0);
        // The single tap is spent, so this one must not give a second flower.
        board.Tap(0, 0);
        Assert.Equal((0, 1), (wonder.m_tapsLeft, DrawnObject.GetDefObject(Flower)?.Count));

        // The record is taken before the wonder is destroyed and is then all that remains of it.
        var record = wonder.GetSaveDataObject();
        wonder.DestroyDrawnObject(DeathReasonID.Error);
        // Nearly the whole day is still to wait; the range allows for the few seconds the test
        // itself takes.
        Assert.InRange(record.m_totalRemainTapRechargeTime, 86390, 86400);

        // Moving the due time back by 86400 seconds has the same effect as a day passing with the
        // game closed.
        record.m_nextTapRechargeTime -= 86400;
        var later = DrawnObject.LoadFromSave_Entity(record).Result!;
        board.Frames(3);
        Assert.Equal(1, later.m_tapsLeft);
    });

    /// <summary>Before each tap for which there is room come some for which there is none.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Refused_taps_leave_a_charge_as_it_was(int tapsOfACharge) => Fresh.Start(tapsOfACharge, static taps =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Creation Count | On Tap: Recharge Every N Seconds | On Tap: Wonder Num Taps
            Shell_7 | 1 | 1 |  | x | x | x | Wonders | 1 | {Flower} | 1 | 86400 | {taps}
            {Flower} | 1 | 1 |  | x | x | x |  |  |  |  |  |
            """));
        // Two cells, one for the wonder and one for the flower, so there is no room until the
        // flower goes.
        var board = new PlayedBoard(". .");
        var (wonder, flower) = (board.Place("Shell_7", 0, 0), board.Place(Flower, 1, 0));
        int given = 0;
        // Ends when the charge is used up. The limit of 10 stops the loop if taps never ran out,
        // and the count below would then fail.
        for (; wonder.HasTapsAvailable() && given < 10; given++)
        {
            // Remembered before the refused taps, which must neither start the recharge timer nor
            // stop it.
            bool waits = wonder.HasActiveTimers();
            for (int refused = 0; refused < 3; refused++) board.Tap(0, 0);
            Assert.Equal(waits, wonder.HasActiveTimers());

            // Frees the only other cell, so the next tap can give its flower.
            flower.DestroyDrawnObject(DeathReasonID.Sold);
            board.Tap(0, 0);
            // The new flower fills the cell again, which blocks the refused taps of the next
            // round.
            flower = board.At(1, 0);
        }
        Assert.Equal(taps, given);
    });

    /// <summary>Two quick taps on the price pay once, and without enough gems nothing is paid or opened.</summary>
    [Theory]
    [InlineData("20 8 1")]
    [InlineData("11 11 0")]
    public void A_locked_chest_opens_when_it_is_paid(string row) => Fresh.Start(row, static row =>
    {
        // Gems at first, gems afterwards and flowers: 20 - 12 = 8 opens the chest, while 11 is
        // less than the price of 12 and changes nothing.
        int[] cells = [.. row.Split(' ').Select(int.Parse)];
        var board = Camp(". . .");
        new Node("Interface").Add<UIManager>();
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Creation Count | On Tap: Die | On Tap: Gem Cost
            Victory_Chest_T1 | 1 | 1 |  | x | x | x | TreasureChests | 1 | {Flower} | 1 | x | 12
            {Flower} | 1 | 1 |  | x | x | x |  |  |  |  |  |
            """));
        board.LetSave();
        Currencies.Premium = cells[0];
        var chest = board.Place("Victory_Chest_T1", 0, 0);
        Assert.True(chest.OnTapRequiresPayment);

        // Both confirmations come before a frame has run, while the chest is still there.
        chest.TapPaymentConfirmed();
        chest.TapPaymentConfirmed();
        board.Frames(90);
        Assert.Equal((cells[1], cells[2], cells[2] == 1), (Currencies.Premium, DrawnObject.GetDefObject(Flower)?.Count ?? 0, chest.IsDestroyed));
    });

    /// <summary>
    /// Closing the price without paying leaves the chest selected and still locked. The selection
    /// moves on only when something else is tapped.
    /// </summary>
    [Fact]
    public void Who_closes_the_price_still_holds_the_chest() => Fresh.Start(static () =>
    {
        var board = Camp(". . .");
        new Node("Interface").Add<UIManager>();
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Creation Count | On Tap: Die | On Tap: Gem Cost
            Victory_Chest_T1 | 1 | 1 |  | x | x | x | TreasureChests | 1 | {Flower} | 1 | x | 12
            {Flower} | 1 | 1 |  | x | x | x |  |  |  |  |  |
            """));
        var chest = board.Place("Victory_Chest_T1", 0, 0);
        var flower = board.Place(Flower, 2, 0);
        chest.TapPaymentClosed();
        board.Frames(30);
        Assert.True(chest.Selected && chest.OnTapRequiresPayment);

        // The flower takes over the selection, so the chest must not hold on to it after its price
        // was closed.
        board.Tap(2, 0);
        Assert.Equal((false, true), (chest.Selected, flower.Selected));
    });
}
