/*
 * Starts a camp far enough along for the offers and sets its calendar, settings and payments
 * directly. Camp comes first, since it fixes the first login from which SetClock counts its days.
 * Configure and Pay then hand in the answers of the settings service and the payment service
 * without a request, and MoveClock advances from the time now in force.
 */
using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A camp to which offers come, with its calendar, its settings and confirmed payments.</summary>
static class OfferCamp
{
    static readonly DateTime FirstDay = new(2031, 5, 7);                // a Wednesday

    public static GameHost Camp(string folder, ISettingsStore? store = null)
    {
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store ?? new MemoryStore(), Seed = 5 });
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        // Creation is not awaited, so the power is watched until it shows that the new one counts.
        DrawnObject.CreateInFreeCell("Dragon_Green_4_Root").Forget();
        Assert.True(game.Until(static () => DrawnObject.TotalDragonPower > 21));
        LocalDB.SetFirstLoginTime(FirstDay.AddHours(20));
        return game;
    }

    public static void MoveClock(double seconds) => SetClock(TimeC.Cn.Now.AddSeconds(seconds));

    /// <summary>At noon, so many days after the first.</summary>
    public static void SetClock(int day) => SetClock(FirstDay.AddDays(day).AddHours(12));

    /// <summary>
    /// The given time is read as UTC+8, whatever the zone of the machine.
    /// </summary>
    static void SetClock(DateTime now) => TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(now, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());

    public static void Configure(string entries) => RemoteCfgC.Instance.RequestSuccess(JsonNode.Parse(entries)!.AsObject().ToDictionary(static entry => entry.Key, static entry => (object?)entry.Value));

    /// <summary>The payment is confirmed; no panel is open.</summary>
    public static void Pay(int billingId, string goods) => Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, billingId, QmJson.Serialize(new BillingData(billingId, GoodsData.GetGoodsData(goods)))!);
}
