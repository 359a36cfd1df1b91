using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The first month of a camp. Its player comes each day, lets it glow brighter, heals land, takes what is due, and buys something now and then.</summary>
public class OfferMonthTests
{
    const int Days = 30, GlowADay = 6, CellsADay = 30;

    static readonly DateTime first = new(2026, 3, 2);           // a Monday
    static readonly string[] watched = ["ladder", "lucky day", "blessing", "healing against the clock", "days that count", "two hours", "grown creature", "more days of gems"];

    [Fact]
    public void Each_offer_comes_and_goes_and_is_paid_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        LocalDB.SetFirstLoginTime(first.AddHours(9));
        LevelDataManager.GetLevel1Data()!.TimesWon = 1;
        var offers = Features.All.SelectMany(static feature => feature.Offers).Where(static offer => watched.Contains(offer.Name)).ToArray();
        var month = new List<(int Day, string Offer)>();
        int paid = 0;
        Buy(static () => Billing.Instance.MainPayWithCallBack(PremiumCurrencyPackDefinition.GetBundlePackDefinition("dailypass")!.BillingId, null, null));
        for (int day = 0; day < Days; day++)
        {
            GiftYearTests.MoveTo(game, first.AddDays(day));
            Features.Run(static feature => feature.NewDay);
            for (int i = 0; i < GlowADay; i++)
            {
                DrawnObject.TotalDragonPower++;
                AngelBenedictionManager.Instance.TryCheckIntoNextPhase(checkOver: false);
            }
            foreach (var mist in Board.Instance.m_fogMap!.FogAreas.Values.ToArray())
                if (mist is { IsInChain: true, HasEnough: true }) mist.Unfog();
            for (int i = 0; i < CellsADay && Board.Instance.DeadCells is [var cell, ..]; i++) cell.ForceReturnedToLife();
            foreach (var offer in offers)
                if (offer.WhyClosed() == null) month.Add((first.AddDays(day).Day, offer.Name));

            AngelBenedictionManager.Instance.Receive();
            LandBaronManager.Instance.Receive();
            foreach (var stage in CumulativeByDayManager.Stages.ToArray()) CumulativeByDayManager.Receive(stage);
            if (LuckyPackManager.Instance.IsOpen && LuckyPackManager.Instance.GetCurrentBillingID() > 0)
                Buy(static () => ExLandC.Instance.PurchaseLucky(LuckyPackManager.Instance.GetLandIdByPushFlag(LuckyPackManager.Instance.PushFlag)));
            else if (day % 4 == 0 && UIPanel_PrimaryPack.Current is { } pack) Buy(() => Billing.Instance.PayWithPayload(new(pack.BillingId, GoodsData.GetGoodsData(pack.Goods))));
            game.Seconds(2);
            UIManager.Instance.CloseAllUI();
        }
        Assert.Equal([8, 10, 11, 12, 13, 31], DaysOf("lucky day"));     // the seventh day, the middle and the end of the month
        Assert.All(watched, offer => Assert.NotEmpty(DaysOf(offer)));
        Assert.DoesNotContain(31, DaysOf("blessing").Concat(DaysOf("healing against the clock")));
        Assert.Equal(paid, InnerMetrics.NumPurchasesMade);
        Assert.Empty(game.Errors);

        void Buy(Action pay)
        {
            pay();
            Assert.True(game.Until(() => InnerMetrics.NumPurchasesMade == paid + 1, atMostSeconds: 60));
            paid++;
        }

        IEnumerable<int> DaysOf(string name) => month.Where(seen => seen.Offer == name).Select(static seen => seen.Day);
    });
}
