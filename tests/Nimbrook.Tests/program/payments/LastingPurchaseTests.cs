using CorvaneGames.Nimbrook.Activity;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Somebody buys everything while the clock is two months ahead.</summary>
public class LastingPurchaseTests
{
    /// <summary>Their goods are given at once: what goes with the day is only a mark or a count.</summary>
    static readonly int[] givenAtOnce = [DailyPass.BillingID, 29, 305, 306, 307, 426, 427, 442, 443, 444, 445, 446, 447, 448, 720, 761];

    [Fact]
    public void What_lasts_is_there_when_the_clock_is_right_again()
    {
        using var folder = new TemporaryFolder();
        foreach (string time in (string[])["2026-12-26 12:00", "2027-02-20 12:00", "2026-12-26 21:00"]) Fresh.Start(folder.Path, time, static (folder, time) =>
        {
            Nimbrook.Engine.Time.Ahead += new DateTimeOffset(DateTime.Parse(time), TimeSpan.FromHours(8)).UtcDateTime - Nimbrook.Engine.Time.Utc;
            Endings.TrustsClock = false;
            using var game = PlayedStart.AtHome(folder);
            switch (time)
            {
                case "2026-12-26 12:00":
                    GrownCamp.Grow().Forget();
                    game.Seconds(8);
                    Assert.True(OfferClaim.Run(static () => { }));
                    break;
                case "2027-02-20 12:00":
                    EventTools.TakeUp(EventArea.Event, EventLevelID.Undead);
                    game.Seconds(4);
                    Assert.Equal("", string.Join(", ", Features.All.SelectMany(static feature => feature.Purchases).Where(IsForgotten).Select(static purchase => purchase.Key)));
                    break;
                default:
                    EventTools.TakeUp(EventArea.Event, EventLevelID.Tropic);       // for a land that is about to leave nobody has paid
                    game.Seconds(10);
                    Assert.Equal(
                        (true, true, true, true, ConcentrateWorkC.DaysOfPass - 1),
                        (EventArea.Event.Track.isPayVip, BattlePassActivity.Instance.m_isPayGoldPass_Vip, UI_3DaysPack_Btn.hasPaid, LocalDB.subscribeState, ConcentrateWorkC.GetRemainDay));

                    DemonIslandManager.Instance.CrossOver();
                    Assert.True(game.Until(static () => UIHelper.HasExWorker()));        // he waits for the player on the Far Shore
                    break;
            }
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Something of it will go, and nobody would owe it, or give it again: <see cref="Endings.NoteBought"/> is missing, or its line in <see cref="Feature.Lasting"/>.</summary>
    static bool IsForgotten(KeyValuePair<int, Action<int, List<GoodsData>>> purchase)
    {
        var (before, noted) = (WhatGoes(), Noted());
        Assert.True(OfferClaim.Run(() => purchase.Value(purchase.Key, [])));
        return Noted() == noted
            ? !givenAtOnce.Contains(purchase.Key) && WhatGoes().Except(before).Any()
            : !Features.All.SelectMany(static feature => feature.Lasting).Any(lasting => lasting.BillingIds.Contains(purchase.Key));
    }

    static int Noted() => Today().Sum(static ending => ending.Bought.Count);

    static List<string> WhatGoes() =>
        [.. Today().SelectMany(static ending => (string[])[.. ending.Was.Texts.Keys, .. ending.Was.Ints.Keys, .. ending.Was.Floats.Keys, .. ending.New]).Distinct().Select(static key => $"{key}: {LocalSaveManager.ValueOf(key)}")];

    static IEnumerable<Endings.Ending> Today() => QmJson.Deserialize<Endings.Book>(LocalSaveManager.GetString("Endings", ""))!.Days[^1].All();
}
