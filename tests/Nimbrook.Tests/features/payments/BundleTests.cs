using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BundleTests
{
    [Theory]
    [InlineData(71, false, BundleStatus.ACTIVE)]
    [InlineData(73, false, BundleStatus.EXPIRED)]
    [InlineData(71, true, BundleStatus.PURCHASED)]
    [InlineData(73, true, BundleStatus.PURCHASED)]          // the payment was slow
    public void The_basket_comes_once_for_three_days(int hours, bool isBought, BundleStatus expected) => Fresh.Start($"{hours} {isBought} {expected}", static given =>
    {
        string[] parts = given.Split(' ');
        App.Settings = new MemoryStore();
        var now = new DateTimeOffset(2026, 5, 1, 4, 0, 0, TimeSpan.Zero);
        TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
        Assert.Equal(BundleStatus.DEACTIVE, BundleService.Status);

        BundleService.Begin();
        TimeC.Server.GetServerTimeSuccess(now.AddHours(int.Parse(parts[0])).ToUnixTimeMilliseconds());
        if (parts[1] == "True") BundleService.BuySucceedCallBack(BundleService.BillingId, []);
        Assert.Equal(parts[2], $"{BundleService.Status}");

        TimerService.Instance.Reset();                      // as after a restart
        Assert.Equal(parts[2], $"{BundleService.Status}");
    });

    [Fact]
    public void The_basket_can_be_bought()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, "shop=cancel|buy");
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true) && !UIManager.HasUI()));
            BundleService.Begin();
            game.Seconds(2);
            game.Tap("ManualTimedOfferBtn");
            game.Seconds(2);
            game.Tap("UIPanel_TimedBundle/Container/Buy");
            game.Seconds(1);
            Assert.Equal((0, BundleStatus.ACTIVE, true), (InnerMetrics.NumPurchasesMade, BundleService.Status, UIManager.HasUI()));

            game.Tap("UIPanel_TimedBundle/Container/Buy");
            game.Seconds(3);
            Assert.Equal((1, BundleStatus.PURCHASED, false), (InnerMetrics.NumPurchasesMade, BundleService.Status, Places.TryFind("UIPanel_TimedBundle/Container/Buy", true, out _)));
            Assert.Empty(game.Errors);
        });
    }
}
