using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class ShopTests
{
    const string Egg = "Dragon_Crimson_0", Leaf = "Dragon_Grass_0", Ball = "Element_LootBall_Reward";

    [Theory]
    [InlineData(ShopTab.Egg, "Dragon_Frost_1_Root", "Dragon_Frost_0")]
    [InlineData(ShopTab.Build, "StoneStorage_2", "StoneStorage_1")]
    public void What_a_card_wishes_for_stands_first(ShopTab shelf, string wished, string first) => Fresh.Start(shelf, wished, first, static (shelf, wished, first) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        NewTutorTaskSystem.Instance.FinishAllNewTutorTask();
        foreach (string egg in new[] { "Dragon_Maple_0", "Dragon_Frost_0" }) MatchObjectDefinition.GetDefinition(egg)!.m_discoveryState = DiscoveryItemStateID.Discovered;
        var cards = DrawnObject.CurrentLevel!.Data!.ActiveStarGoals;
        cards.Clear();
        Assert.NotEqual(first, UberShopSystem.WaresOf(shelf).First().Wanted);

        cards.Add(new() { PrefabName = wished });
        Assert.Equal(first, UberShopSystem.WaresOf(shelf).First().Wanted);
    });

    /// <summary>Two eggs for coins, one for gems: what is missing in the purse lies in a ball or on the land.</summary>
    [Fact]
    public void Price_and_goods_change_together_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            NewTutorTaskSystem.Instance.FinishAllNewTutorTask();
            (Currencies.Emblems, Currencies.Premium) = (500, 500);
            ShopSaveManager.NewUnlockActivated("egg_grass");
            QmSaveLoad.SaveAllTogether();
            var told = new List<string> { Tell() };

            store.IsCopying = true;
            game.Tap("UberShopButton");
            game.Seconds(1);
            Buy("Eggs/Shelves/Cards/Card/Plate");
            game.Tap("Eggs/Shelves/Cards/Card/Plate");      // a double tap
            game.Seconds(0.5f);
            Buy("Eggs/Shelves/Cards/Card/Plate");
            game.Seconds(0.5f);
            Press("Eggs/Shelves/Cards/Card/Plate", 1);
            game.Seconds(1);
            Buy("UIPanel_ConfirmPurchase/Container/Pay");
            game.Seconds(1);
            game.Tap("UIPanel_UberShop/Container/Close");
            Assert.True(game.Until(static () => !UIManager.HasUI() && DrawnObject.GetDefObject(Ball) is { Count: 1 }, atMostSeconds: 10));
            game.Seconds(2);
            DrawnObject.GetDefObject(Ball)![0].Tapped();
            Assert.True(game.Until(static () => DrawnObject.GetDefObject(Ball) is not { Count: > 0 }, atMostSeconds: 10));
            game.Seconds(3);
            store.IsCopying = false;
            Assert.Empty(game.Errors);
            Assert.Equal((4, told[^1]), (told.Count, Tell()));
            Assert.Equal((370, 485), (Currencies.Emblems, Currencies.Premium));
            File.WriteAllLines(Path.Combine(folder, "expected"), told);

            void Buy(string button)
            {
                game.Tap(button);
                told.Add(Tell());
            }
        });

        string[] expected = File.ReadAllLines(folder["expected"]), stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 4);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            Assert.True(game.Until(PlayedStart.IsHome));
            File.WriteAllText(Path.Combine(stop, "end"), Tell());
        });
        Assert.All(stops, stop => Assert.Contains(File.ReadAllText(Path.Combine(stop, "end")), expected));
    }

    static void Press(string card, int index)
    {
        var cards = ((Component_Vexa_UberShop)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_UberShop)!).pages.OfType<WaresPage>().First().cards.Node.Children;
        cards[index].Get<CommonShopCardItem>()!.Event_Pressed();
    }

    static GameHost Start(ISettingsStore store, string folder)
    {
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        game.Tap("Btn_Enter");
        return game;
    }

    static string Tell() => $"{Currencies.Emblems} coins, {Currencies.Premium} gems, {Owned(Egg)} {Owned(Leaf)} eggs, "
        + $"{Component_Vexa_ShopMenu.MenuItemDefinitionsPerTag["home"].Find(static item => item.SaveID == "egg_crimson")!.GetCurrentCost()} for the next";

    static int Owned(string kind) => (DrawnObject.GetDefObject(kind)?.Count ?? 0) + GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(kind);

    /// <summary>Also for whoever sits down a little earlier than the day before.</summary>
    [Fact]
    public void The_free_chest_is_new_with_the_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var chest = Component_Vexa_ShopMenu.MenuItemDefinitionsPerTag["FreeChest"].Single();
        MoveTo(TimeC.Cn.Now.Date.AddHours(44));
        Assert.Equal((TradeResult.Done, TradeResult.SoldOut), (chest.Buy(0), chest.Buy(0)));
        MoveTo(TimeC.Cn.Now.AddHours(23));
        Assert.True(chest.IsFree);

        static void MoveTo(DateTime date)
        {
            Time.Ahead += date - TimeC.Cn.Now;
            TimeC.Server.GetServerTimeSuccess(TimeC.Cn.GetTimeStamp(date, second: false));
        }
    });

    /// <summary>The shop calls whoever can unlock something; "Take all" leaves that to him.</summary>
    [Fact]
    public void Enough_stars_are_news() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        int before = UberShopSystem.NewsOf(ShopTab.Chest), free = UberShopSystem.FreeWares.Count();
        LevelDataManager.WinAllStars();
        Assert.Equal((before + 2, free), (UberShopSystem.NewsOf(ShopTab.Chest), UberShopSystem.FreeWares.Count()));

        ShopSaveManager.NewUnlockActivated("chest_middle");
        Assert.Equal(before + 1, UberShopSystem.NewsOf(ShopTab.Chest));
    });

    /// <summary>Each thing is pressed four times. Whatever is refused leaves purse, ships and counts alone.</summary>
    [Fact]
    public void Nothing_is_taken_for_what_cannot_be_had() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.Enter(game);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        PlayedStart.SkipLessons(game);                                  // the first egg is a present
        (string Row, string Results, int Coins, int Gems)[] cases =
        [
            ("Emblems 40 - - -", "Done Done TooDear TooDear", 20, 100),
            ("Premium 60 - - -", "Done TooDear TooDear TooDear", 100, 40),
            ("Emblems 10 2 - -", "Done Done SoldOut SoldOut", 80, 100),
            ("Emblems 10 2 x -", "Done Done SoldOut SoldOut", 80, 100),
            ("Emblems 0 - - 24", "Done SoldOut SoldOut SoldOut", 100, 100),
            ("Emblems 7 - - 24", "SoldOut SoldOut SoldOut SoldOut", 100, 100),      // bought before the clock was set back
            ("Emblems 0 - - -", "Done Done Done Done", 100, 100),
        ];
        foreach (var (row, results, coins, gems) in cases)
        {
            (Currencies.Emblems, Currencies.Premium) = (100, 100);
            ShopSaveManager.Record.ShopLimitedItems.Clear();
            string[] cells = [.. row.Split(' ').Select(static cell => cell == "-" ? "" : cell)];
            var table = new ExcelTextDatabase();
            table.Read(
                "shop",
                SheetText.Write([
                    "Save ID", "Prefab", "Currency", "Cost", "Cost Increment", "Cost Increment Category", "Perma-Increment", "Perma-Increment Tag",
                    "Perma-Increment Restore",
                    "Stars to Unlock",
                    "Show in: Egg Button",
                    "Show in: Chest Button",
                    "Purchase Limit",
                    "Limit To Day",
                    "Interval Hours"],
                [[row, Egg, cells[0], cells[1], "", "", "", "", "", "", "x", "", cells[2], cells[3], cells[4]]]));
            var ware = new ShopMenu_ItemDefinition(table.Rows[0]);
            if (cells[1] == "7") LocalSaveManager.SetString("U_" + row, "20990101000000");
            int before = Owned(Egg);

            string told = string.Join(' ', Enumerable.Range(0, 4).Select(_ => ware.Buy(ware.GetCurrentCost())));
            Assert.Equal((row, results, coins, gems), (row, told, Currencies.Emblems, Currencies.Premium));
            Assert.True(ware.ComesBack <= TimeC.Cn.Now.AddDays(1) || cells[4] == "");
            Assert.Equal(before + results.Split(' ').Count(static result => result == "Done"), Owned(Egg));
        }

        int had = Owned(Egg), marks = 0;
        Game.BlockSaveAndUpload = true;
        Assert.False(Trade.Claim([new(Egg, 2)], RewardFromType.None, () => marks++));
        Game.BlockSaveAndUpload = false;
        Assert.True(Trade.Claim([new(Egg, 2)], RewardFromType.None, () => marks++));
        Assert.Equal((had + 2, 1), (Owned(Egg), marks));

        Assert.False(IsChestFree());
        while (DrawnObject.TotalDragonPower < 7) Assert.True(DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root").IsCompleted);
        Assert.True(IsChestFree());
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Eggs_stand_there_once_and_rare_ones_not_all_at_a_time() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        Meet("Dragon_River_1_Root");
        Assert.Equal("egg_river", Offered("Dragon_River_0"));
        Meet("Dragon_River_3_Root");
        Assert.Equal("nest_river", Offered("Dragon_River_0"));

        // The player knows three ages of the first one.
        Meet("Dragon_Maple_0", "Dragon_Maple_1_Root", "Dragon_Maple_2_Root", "Dragon_Frost_0", "Dragon_Frost_1_Root", "Dragon_Ginger_0", "Dragon_Wool_0");
        Assert.Equal("nest_frost nest_ginger nest_wool", string.Join(' ', UberShopSystem.WaresOf(ShopTab.Egg).Take(3).Select(static ware => ware.SaveID)));
        Assert.Equal("nest_maple", Offered("Dragon_Maple_0"));

        // What the card says is what the next one costs.
        var nest = UberShopSystem.WaresOf(ShopTab.Egg).First();
        int next = nest.NextCost;
        Currencies.Premium = nest.GetCurrentCost();
        Assert.Equal(TradeResult.Done, nest.Buy(Currencies.Premium));
        Assert.Equal((next, 500), (nest.GetCurrentCost(), next));

        static string Offered(string egg) => string.Join(' ', Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.EggShop).Where(ware => ware.Wanted == egg).Select(static ware => ware.SaveID));

        static void Meet(params string[] kinds)
        {
            foreach (string kind in kinds) MatchObjectDefinition.GetDefinition(kind)!.m_discoveryState = DiscoveryItemStateID.Discovered;
        }
    });

    /// <summary>Her lesson is over when somebody buys something else or closes the shop.</summary>
    [Fact]
    public void The_first_egg_is_a_present_until_it_is_taken() => Fresh.Start(static () =>
    {
        const string card = "Eggs/Shelves/Cards/Card/Plate";
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.Enter(game);
        Lessons.BeginWith(TutorStep.Tip_ItemStore).Forget();
        Assert.True(game.Until(static () => UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_ItemStore), atMostSeconds: 90));
        game.Tap("UberShopButton");
        game.Seconds(2);
        (Currencies.Emblems, int eggs) = (240, Owned(Egg));
        Assert.Equal(TradeResult.Done, Component_Vexa_ShopMenu.MenuItemDefinitionsPerTag["home"].Find(static item => item.SaveID == "chest_small")!.Buy(80));
        game.Tap("UIPanel_UberShop/Container/Close");
        Assert.True(game.Until(static () => !UI_TutorManager.Instance.IsTutoring() && !UIManager.HasUI(), atMostSeconds: 10));

        game.Tap("UberShopButton");
        game.Seconds(1);
        game.Tap(card);
        Assert.Equal((160, eggs + 1), (Currencies.Emblems, Owned(Egg)));
        game.Seconds(1);
        game.Tap(card);
        Assert.Equal((90, eggs + 2), (Currencies.Emblems, Owned(Egg)));
        Assert.Empty(game.Errors);
    });

    /// <summary>Odda's eggs, at her prices, without the way to her shop.</summary>
    [Fact]
    public void The_book_sells_eggs_onto_the_land() => Fresh.Start(static () =>
    {
        const string offer = "UIPanel_ElvesBook/Container/EggOffer";
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.Enter(game);
        Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        PlayedStart.SkipLessons(game);
        (Currencies.Emblems, Currencies.Premium) = (65, 20);
        ShopSaveManager.NewUnlockActivated("egg_grass");
        int eggs = Owned(Egg), leaves = Owned(Leaf);

        ElvesBookView.OpenAt(MatchObjectDefinition.GetDefinition(Egg)!);
        game.Seconds(1);
        game.Tap(offer);
        game.Seconds(0.5f);
        game.Tap(offer);                                // dearer now, and the purse is nearly empty
        game.Seconds(0.5f);
        Assert.Equal((eggs + 1, 5), (Owned(Egg), Currencies.Emblems));

        game.Tap("UIPanel_ElvesBook/Container/Close");
        game.Seconds(1);
        ElvesBookView.OpenAt(MatchObjectDefinition.GetDefinition(Leaf)!);
        game.Seconds(1);
        game.Tap(offer);
        game.Seconds(0.5f);
        Assert.Equal((leaves, 20), (Owned(Leaf), Currencies.Premium));
        game.Tap("UIPanel_ConfirmPurchase/Container/Pay");
        game.Seconds(0.5f);
        Assert.Equal((leaves + 1, 5, 15), (Owned(Leaf), Currencies.Premium, LocalDB.GetGemSpendInOneDay(GemSpendTo.ElfBookEgg)));
        Assert.Empty(game.Errors);
    });

    static bool IsChestFree() => Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.ChestShop).Any(static item => item.IsFree);
}
