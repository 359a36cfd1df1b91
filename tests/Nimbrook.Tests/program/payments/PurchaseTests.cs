using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class PurchaseTests
{
    const string Home = "home", Islet = "Level_1_1", Flower = "Dreamflower_5", OwnChoice = "Fruit_Grapes";

    /// <summary>A pack of gems, one with things, and goods of the player's own choice, bought on an islet.</summary>
    static readonly (int BillingId, string Where)[] wanted = [(1, Home), (4, Home), (1020, Islet)];

    [Theory]
    // how the shop and the backend behave, and what of the three purchases the player has in the end
    [InlineData("shop=buy", 3)]
    [InlineData("shop=twice pay_confirmOrder=twice", 3)]
    [InlineData("shop=late", 3)]
    [InlineData("shop=buy pay_confirmOrder=none|fail|0|ok", 3)]
    [InlineData("shop=cancel|fail|nothing|buy", 3)]
    [InlineData("shop=cancel", 0)]
    [InlineData("shop=buy pay_confirmOrder=0", 0)]
    public void What_is_paid_comes_once(string service, int purchases)
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder["given"], $"{service}\n{purchases}");
        Fresh.Start(folder.Path, static folder =>
        {
            string[] given = File.ReadAllLines(Path.Combine(folder, "given"));
            using var game = Start(new MemoryStore(), folder, given[0]);
            string expected = Expect(game, int.Parse(given[1]));
            Assert.Equal(expected, BuyAll(game, tries: given[1] == "0" ? 3 : 12));
        });
    }

    [Fact]
    public void It_is_there_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder, "shop=buy");
            string expected = Expect(game, wanted.Length);
            store.IsCopying = true;
            Assert.Equal(expected, BuyAll(game));
            store.IsCopying = false;
            File.WriteAllText(Path.Combine(folder, "expected"), expected);
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        stops = [.. stops, .. StoppableStore.BehindTheCloud(stops)];
        string expected = File.ReadAllText(folder["expected"]);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop, "shop=buy");
            File.WriteAllText(Path.Combine(stop, "end"), BuyAll(game));
        });
        Assert.True(stops.Length > 6);
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {expected}"), stops.Select(static stop => $"{Path.GetFileName(stop)}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    [Fact]
    public void It_comes_back_when_the_saves_are_lost()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder, "shop=buy");
            File.WriteAllText(Path.Combine(folder, "expected"), Expect(game, wanted.Length));
            BuyAll(game);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder, "shop=cancel");
            Assert.Equal(File.ReadAllText(Path.Combine(folder, "expected")), BuyAll(game));
        });
    }

    static GameHost Start(ISettingsStore store, string folder, string service)
    {
        var options = new LocalOptions();
        foreach (string option in service.Split(' ')) Assert.True(option.Split('=') is [var name, var value] && options.TrySet(name, value));
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), options), Settings = store, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        return game;
    }

    /// <summary>Buys what is missing, where it is wanted, and waits until nothing more comes. Then he is at home.</summary>
    static string BuyAll(GameHost game, int tries = 12)
    {
        for (; tries > 0; tries--)
        {
            game.Until(static () => OrderBook.Mine.Count > 0, atMostSeconds: 9);           // also what comes late
            game.Until(static () => OrderBook.Mine.Count == 0, atMostSeconds: 90);
            if (InnerMetrics.NumPurchasesMade >= wanted.Length) break;

            var (billingId, where) = wanted[InnerMetrics.NumPurchasesMade];
            GoTo(game, where == Home ? Consts.LEVEL_HOME : where);
            if (PremiumCurrencyPackDefinition.GetPackDefinition(billingId) is { } pack) Billing.Instance.TryMakePurchase(pack);
            else Billing.Instance.PayWithPayload(new(billingId, [new("gems", 40), new(OwnChoice, 1)]));
        }
        GoTo(game, Consts.LEVEL_HOME);
        Assert.Empty(game.Errors);
        return Tell(Currencies.Premium, Count(Flower), Count(OwnChoice), InnerMetrics.NumPurchasesMade, InnerMetrics.PurchaseInCurrentMonth);
    }

    static void GoTo(GameHost game, string place)
    {
        if (Game.CurrentLevelID != place) Game.Instance.LoadLevel(place);
        Assert.True(game.Until(() => Game.CurrentLevelID == place && !QmSaveLoad.BlockSave(true)));
    }

    /// <summary>What the player will have after so many purchases.</summary>
    static string Expect(GameHost game, int purchases) => purchases == 0
        ? Tell(Currencies.Premium, Count(Flower), Count(OwnChoice), 0, 0)
        : Tell(Currencies.Premium + 100 + 150 + 40, Count(Flower) + 3, Count(OwnChoice) + 1, 3, 6 + 12 + 20);

    static string Tell(int gems, int flowers, int grapes, int purchases, float yuan) => $"{gems} gems, {flowers} flowers, {grapes} grapes, {purchases} purchases for {yuan}";

    /// <summary>In the camp, and in the balls that lie there.</summary>
    static int Count(string kind) => (DrawnObject.GetDefObject(kind)?.Count ?? 0) + GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(kind);
}
