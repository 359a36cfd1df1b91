/*
 * Starts a headless game directly on the island level and checks how covered land is won. One test
 * lifts mist for horns while the store leaves copies, then opens each copy and demands that
 * payment and land agree. The other buys each land for sale by tapping the screen, with the local
 * shop set to accept purchases. Both go through Start, which waits until the level is loaded and
 * saving is possible.
 */
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The mist of the Far Shore is lifted area by area, for horns.</summary>
public class ShoreMistTests
{
    const int Horns = 20;
    const string Hut = "DI_A_StormPort_3";

    [Fact]
    public void Horns_and_land_change_hands_together_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Currencies.SetCurrencyAmount(CurrencyID.IslandPower, Horns, true);
            OfferClaim.Run(static () => { });
            Assert.True(Mist(FogGroupID.DI1)!.IsUnlockable);
            // A call out of turn must cost nothing, so the balance is still 20 afterwards.
            Mist(FogGroupID.DI2)!.LiftWithHorns();                  // its turn has not come
            Assert.Equal(Horns, Currencies.IslandPower);

            store.IsCopying = true;
            Mist(FogGroupID.DI1)!.LiftWithHorns();
            // Called twice on purpose: the price of 5 may be taken only once, leaving 15. The null
            // check is needed because the first call may already have removed the area.
            Mist(FogGroupID.DI1)?.LiftWithHorns();
            game.Seconds(6);
            store.IsCopying = false;
            Assert.Equal((Horns - 5, true), (Currencies.IslandPower, Mist(FogGroupID.DI1) == null));

            Assert.False(Mist(FogGroupID.DI2)!.IsUnlockable);       // it waits for a hut
            // The hut is the condition for the second area, which was still locked a moment ago
            // although enough horns were left.
            Assert.NotNull(DrawnObject.CreateInFreeCell(Hut));
            Assert.True(game.Until(static () => Mist(FogGroupID.DI2)!.IsUnlockable));
            Assert.Empty(game.Errors);
        });
        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Assert.NotEmpty(stops);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            bool isFree = Mist(FogGroupID.DI1) == null;
            // A stop may show 20 horns and covered land, or 15 horns and free land with its cell
            // at (14, 10). Any mixture means that only half of the exchange was stored.
            Assert.Equal(isFree ? Horns - 5 : Horns, Currencies.IslandPower);
            Assert.Equal(isFree, Board.Instance.GetCell(14, 10) != null);
            BoardChecker.Check(Board.Instance);
        });
    }

    /// <summary>A tap on its mist, and one on the price.</summary>
    [Fact]
    public void Land_for_sale_is_bought_by_who_taps_it() => Fresh.Start(static () =>
    {
        const int Gems = 5000;
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        IslandTools.SkipLessons();
        Currencies.SetCurrencyAmount(CurrencyID.Premium, Gems, true);
        foreach (string thing in new[] { "DI_A_StormPort_5", "DI_A_StormPort_Max" }) MatchObjectDefinition.GetDefinition(thing)!.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;

        int price = 0;
        foreach (var land in ExLandC.LandsOfShore)
        {
            // Single throws when a land has no mist or more than one, so each land must match
            // exactly one area.
            var mist = Board.Instance.m_fogMap!.FogAreas.Values.Single(area => ExLandC.Under(area) == land);
            Assert.Equal((land.Id, land.Pieces), (land.Id, mist.Fog.Count));        // its size stands on the panel
            // The tap goes to a point on the screen, so the mist must be in view and the camera at
            // rest first.
            CameraManager.Instance.CenterAt(mist.m_drawnObject.Position2D);
            game.Seconds(1);
            game.Tap(Newcomer.On(mist.m_drawnObject.Position2D));
            game.Seconds(1);
            game.Tap("Buy");
            Assert.True(game.Until(() => !mist), $"{land.Id} is still covered");
            // Only lands with billing id 0 are paid in gems; the others add nothing to the running
            // total, so buying them must leave the gems untouched.
            price += land.BillingId == 0 ? ExLandC.Instance.GetGemPrice(origin: true, land.Id) : 0;
            Assert.Equal((Gems - price, true), (Currencies.Premium, ExLandC.Instance.LandIsUnlock(land.SaveId)));
        }
        Assert.Equal(2, InnerMetrics.NumPurchasesMade);
        Assert.Empty(game.Errors);
    });

    static ShoreMist? Mist(FogGroupID group) => ShoreMist.At(group);

    static GameHost Start(ISettingsStore store, string folder)
    {
        var options = new LocalOptions();
        // TrySet reports whether the option was accepted; a refusal should fail here and not later
        // at the first purchase.
        Assert.True(options.TrySet("shop", "buy"));
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        // The level is given outright, so no crossing has to be played before the test.
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), options), Settings = store, Level = Consts.LEVEL_ISLAND, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => Game.CurrentLevelID == Consts.LEVEL_ISLAND && !QmSaveLoad.BlockSave(true)));
        return game;
    }
}
