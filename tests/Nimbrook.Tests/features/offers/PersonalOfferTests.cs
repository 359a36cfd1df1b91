using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PersonalOfferTests
{
    static readonly DateTime monday = new(2031, 5, 19, 12, 0, 0);

    [Fact]
    public void Price_goods_and_the_end_of_an_offer_are_one() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, monday);
        Assert.Equal([0, 0, 1, 2, 2, 0], ((int[])[0, 0, 1, 2, 1, 4]).Select(static day =>
        {
            MergeChallengeTests.SetDate(monday.AddDays(day));
            CRMOfferManager.UpdateLoginCounter();
            return CRMOfferManager.LoginCounter;
        }));

        LocalSaveManager.SetInt("crm_logincount", 7);
        var asked = CRMOfferManager.Ask();
        Assert.True(game.Until(() => asked.IsCompleted));
        var offer = CRMOfferManager.Offers.Find(static one => one.OfferType == "loyalty_offer")!;
        Currencies.Premium = offer.Price - 1;
        Assert.False(CRMOfferManager.BuyForGems(offer));
        Currencies.Premium = offer.Price;
        Assert.Equal((true, false, 0), (CRMOfferManager.BuyForGems(offer), CRMOfferManager.BuyForGems(offer), Currencies.Premium));
        Assert.Equal(2, GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault("Mystery_Egg_2"));

        // Two pieces of land together; then nobody is offered one of them alone, nor asked again for what he has had.
        PackTests.Pay(768, "");
        Assert.Equal([true, true, false], ((string[])["premium_land_1", "premium_land_2", "premium_land_3"]).Select(ExLandC.Instance.LandIsUnlock));
        asked = CRMOfferManager.Ask();
        Assert.True(game.Until(() => asked.IsCompleted));
        Assert.All(CRMOfferManager.Offers, static one => Assert.Equal(767, one.BillingId));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Pictures_stay_while_they_are_wanted() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        (App.DataFolder, App.Settings) = (folder.Path, new MemoryStore());
        var asked = new List<string>();
        Web.PlayFiles("pictures.invalid", path =>
        {
            asked.Add(path);
            return Task.FromResult<byte[]?>([.. "BM"u8, 70, 0, 0, 0, 0, 0, 0, 0, 54, 0, 0, 0, 40, 0, 0, 0, 2, 0, 0, 0, 2, 0, 0, 0, 1, 0, 24, .. new byte[26 + 16 - 2]]);     // two by two
        });
        string[] addresses = ["http://pictures.invalid/a/egg.png", "http://pictures.invalid/b/egg.png"];
        for (int start = 0; start < 2; start++)
        {
            var pictures = new CRMImageDownloader();
            Assert.All(addresses, address => Assert.NotNull(pictures.GetImage(address).Result));
            Assert.Null(pictures.GetImage("http://pictures.invalid/letter.txt").Result);
        }
        Assert.Equal(["/a/egg.png", "/b/egg.png"], asked);          // the second start finds them

        Time.Ahead += TimeSpan.FromHours(97);
        _ = new CRMImageDownloader();
        Assert.All(addresses, static address => Assert.False(File.Exists(CRMImageDownloader.GetImagePath(address))));
    });
}
