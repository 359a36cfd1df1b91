/*
 * Checks the packs that come by the calendar: the chain, the basket, the choice of three, the
 * funds, the payment stages and the mystery box. Camp starts a game and fixes the first login,
 * from which SetClock counts days; Configure and Pay then stand in for the answers of the settings
 * and payment services. Rewards are mostly in gems of different sizes, so a single sum shows which
 * of them were given and how often. The last test instead copies the store during the exchanges
 * and compares the sum in each copy.
 */
using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class PackTests
{
    /// <summary>
    /// Day 0 of SetClock. Days 5 and 12 are Mondays, and day 12 is 19 May.
    /// </summary>
    static readonly DateTime firstDay = new(2031, 5, 7);                // a Wednesday

    [Fact]
    public void Packs_come_on_their_days_and_go_when_they_are_bought() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        string days = "";
        for (int day = 0; day < 15; day++)
        {
            SetClock(day);
            // Each day ends with a dot, so a day without a pack stays visible, and two packs on
            // one day would run together into one word.
            days += " " + (InfinityPackManager.IsOpenInfinityPack ? "chain" : "")
                + (LimitCumulativeManager.IsOpenLimitCumulativePack ? "basket" : "")
                + (ThreeChooseOneManager.IsOpenThreeChooseOnePack ? "three" : "") + ".";
        }
        // The first week has the chain on Thursday and Friday and the basket at the weekend, the
        // second has them the other way round. The choice of three comes on Monday and Tuesday,
        // and Wednesdays are empty.
        Assert.Equal(" . chain. chain. basket. basket. three. three. . basket. basket. chain. chain. three. three. .", days);

        SetClock(12);
        Pay(537, "gems,1");
        Assert.False(ThreeChooseOneManager.IsOpenThreeChooseOnePack);
        SetClock(14);
        Pay(536, "gems,1");                                             // begun on Tuesday, confirmed on Wednesday
        // The next Monday. The payment confirmed late, on day 14, must not count as a purchase for
        // this new round.
        SetClock(19);
        Assert.True(ThreeChooseOneManager.IsOpenThreeChooseOnePack);

        SetClock(15);
        int gems = Currencies.Premium;
        // Nothing has been bought yet, so there is no reward to claim.
        Assert.False(LimitCumulativeManager.ClaimRightReward(0));
        for (int time = 0; time < 3; time++) Pay(545, "gems,100");
        Assert.Equal((0, gems + 300), (LimitCumulativeManager.GetLeftTimes, Currencies.Premium));
        // The rewards can be claimed in any order, here the last before the first, but the second
        // claim of 0 is refused.
        Assert.Equal([true, true, false], new[] { 2, 0, 0 }.Select(LimitCumulativeManager.ClaimRightReward));
        // A week later the count is back at 3, and the reward that was left unclaimed is not
        // carried over.
        SetClock(22);
        Assert.Equal((3, false), (LimitCumulativeManager.GetLeftTimes, LimitCumulativeManager.CheckIfCanClaim));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void The_chain_moves_with_each_card_that_is_given_and_begins_anew_each_weekend() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        // The second list asks for a power of 100000, which this camp does not have, so it is
        // passed over. The chain therefore runs a, b and then c, d, c, d without end.
        Configure("""
            {"InfinityConfig_isOpen": true, "InfinityConfig": {"packDict": {
                "0": {"itemList": [{"ID": "a", "reward": "gems,1"}, {"ID": "b", "reward": "gems,10", "cost": 6, "billingID": 548}]},
                "1": {"configType": {"elfPower": {"Min": 100000, "Max": -1}}, "itemList": [{"ID": "never", "reward": "gems,1"}]},
                "2": {"isLoopPool": true, "itemList": [{"ID": "c", "reward": "gems,100"}, {"ID": "d", "reward": "gems,1000"}]}}}}
            """);
        SetClock(10);
        int gems = Currencies.Premium;
        Assert.Equal("abc", Next());
        Assert.Equal((true, false), (InfinityPackManager.TakeFree(0), InfinityPackManager.TakeFree(0)));       // pressed twice
        Assert.False(InfinityPackManager.TakeFree(1));                  // it costs something
        Pay(549, "gems,0");                                             // belongs to another card
        Assert.Equal("bcd", Next());
        Pay(548, "gems,10");
        // The payment for b has moved the chain to position 2, and the repeating part begins
        // there.
        Assert.Equal("cdc", Next());
        for (int position = 2; position < 5; position++) Assert.True(InfinityPackManager.TakeFree(position));
        // Positions 2 to 4 were c, d and c. With a and b that makes 1 + 10 + 100 + 1000 + 100 =
        // 1211 gems, and the next card is d at position 5.
        Assert.Equal(("dcd", gems + 1 + 10 + 100 + 1000 + 100), (Next(), Currencies.Premium));
        SetClock(17);
        Assert.Equal("abc", Next());
        Assert.Empty(game.Errors);

        // Shows the next three cards by their IDs without moving the chain.
        static string Next() => string.Concat(Enumerable.Range(InfinityPackManager.Taken, 3).Select(static position => InfinityPackManager.CardAt(position).ID));
    });

    [Fact]
    public void Funds_and_stages_give_each_reward_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        // The camp's power is above 21, so the steps at 18, 19 and 20 are reached and the one at
        // 99999 is not.
        Configure("""
            {"growthFundConfig_New": {"configList": [
                {"billingID": 560, "dataList": [{"phase": 1, "needElfPower": 18, "gemNum": 1}, {"phase": 2, "needElfPower": 19, "gemNum": 10}]},
                {"billingID": 569, "dataList": [{"phase": 1, "needElfPower": 20, "gemNum": 100}, {"phase": 2, "needElfPower": 99999, "gemNum": 1000}]}]},
            "cumulativePaymentConfig": {"openTime": "20310519000000", "endTime": "20310526000000", "dataList": [
                {"phase": 1, "needPayNum": 30, "rewards": "gems,10000"}, {"phase": 2, "needPayNum": 1000, "rewards": "gems,100000"}]}}
            """);
        SetClock(12);
        game.Seconds(1);
        int gems = Currencies.Premium;
        Assert.Equal("--", Receive());
        Pay(560, "");                                                   // 30 yuan
        Assert.Equal("++", Receive());
        Assert.Equal("--", Receive());                                  // the next fund, which is not bought yet
        Assert.Null(GrowthFundManager.NextGift());
        Pay(569, "");
        // The next gift is the first step not yet reached. The one at 20 is already there to be
        // taken and is not named.
        Assert.Equal((99999, 1000), (GrowthFundManager.NextGift()!.At, GrowthFundManager.NextGift()!.What));
        Assert.Equal("+-", Receive());
        Assert.Equal("--", Receive());

        // Stage 0 can be taken once, and stage 1 needs 1000, far above what was paid.
        Assert.Equal([true, false, false], new[] { 0, 0, 1 }.Select(static stage => CumulativePaymentManager.Receive(CumulativePaymentManager.Phases[stage])));
        // 1 + 10 + 100 from the funds and 10000 from the first stage make 10111. The 98 are the 30
        // of the first payment and 68 of the second.
        Assert.Equal((gems + 10111, 98), (Currencies.Premium, CumulativePaymentManager.curPayNum));

        // The new time runs from day 26 to day 33. Day 20 lies after the old one and before this
        // one.
        Configure("""{"cumulativePaymentConfig": {"openTime": "20310602000000", "endTime": "20310609000000", "dataList": [{"phase": 1, "needPayNum": 30, "rewards": "gems,1"}]}}""");
        SetClock(20);
        Pay(560, "");                                                   // between two times nothing counts
        SetClock(26);
        Pay(536, "gems,0");                                             // nobody has looked since the new time began
        // The 98 of the old time are gone and the payment in the gap was not added, so only 6
        // count, and 6 of 30 is 0.2.
        Assert.Equal((6, 0, 0.2f), (CumulativePaymentManager.curPayNum, CumulativePaymentManager.GetCurPhase, CumulativePaymentManager.GetSliderValue));
        Assert.Empty(game.Errors);

        // The phases are copied first, so the string covers one fund even when taking its last
        // reward brings on the next.
        static string Receive() => string.Concat(GrowthFundManager.Config!.dataList.ToArray().Select(static phase => GrowthFundManager.Receive(phase) ? "+" : "-"));
    });

    [Fact]
    public void Ten_draws_bring_something_special() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        LocalSaveManager.SetInt("NewComer_Has_Run", 1);
        // The only entry has weight 0, so the box must not open, although its dates fit.
        Pool("""{"id": 1, "rewardStr": "gems,1000", "weight": 0, "isSpReward": true}""");
        SetClock(12);
        Assert.False(MysteryBoxManager.IsValid);                        // nothing could be drawn

        // With weights of 1 to 1000000 chance all but rules out the special reward. Where it
        // appears, it comes from the rule of ten.
        Pool("""{"id": 1, "rewardStr": "gems,1000", "weight": 1, "isSpReward": true}, {"id": 2, "rewardStr": "gems,1", "weight": 1000000}""");
        int gems = Currencies.Premium;
        Assert.Null(MysteryBoxManager.PlayDice(1));
        MysteryBoxManager.GainTicket(32);
        // The special one is ninth of the ten, but tenth when the single draw before is counted.
        // Ten small rewards are due in eleven draws, so 10 + 1000 gems are gained and 32 - 11 = 21
        // tickets remain.
        Assert.Equal(("-", "--------*-", 21, gems + 1010), (Draw(1), Draw(10), MysteryBoxManager.GetTicketAmount, Currencies.Premium));

        MysteryBoxManager.GiveFreeDraw();
        // One draw followed the last special reward, so the tenth again falls on the ninth place.
        Assert.Equal(("--------*-", 11), (Draw(10), MysteryBoxManager.GetTicketAmount));        // the free draw is for a single one
        Assert.Equal(("-", 11, false), (Draw(1), MysteryBoxManager.GetTicketAmount, MysteryBoxManager.GetFreeDrawState));

        LocalSaveManager.SetString("MysteryBox_TempSaveReward", "Premium_Currency_Root,7;Dreamflower_1,1");      // drawn, and never looked at
        gems = Currencies.Premium;
        // The saved reward is handed over on the first call and cleared, so the second adds
        // nothing: 7 gems, not 14.
        for (int time = 0; time < 2; time++) MysteryBoxManager.CheckSaveAndSend();
        Assert.Equal(gems + 7, Currencies.Premium);

        // One draw is left for today, and ten are still allowed, because the limit is looked at
        // before drawing. One ticket remains afterwards, so the refusal that follows comes from
        // the limit, and the next day that ticket is good for a draw.
        LocalSaveManager.SetInt("MysteryBox_TodayDrawTimes", MysteryBoxManager.limitDrawTimes - 1);
        Assert.Equal(10, Draw(10).Length);
        Assert.Null(MysteryBoxManager.PlayDice(1));
        SetClock(13);
        Assert.Equal(1, Draw(1).Length);
        Assert.Empty(game.Errors);

        static string Draw(int times) => string.Concat(MysteryBoxManager.PlayDice(times)!.Select(static drawn => drawn.isSpReward ? "*" : "-"));
        // With three dollar signs only triple braces insert a value, so the braces of the JSON can
        // stand as they are.
        static void Pool(string entries) => Configure($$$"""{"mysteryBoxPack": {"openTime": "20310519000000", "endTime": "20310526000000", "poolsList": [{{{entries}}}]}, "mysteryBoxTicket": {"ticketDataList": []}}""");
    });

    [Fact]
    public void Wherever_the_program_stops_what_is_gone_has_been_given()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Camp(folder, store);
            LocalSaveManager.SetInt("NewComer_Has_Run", 1);
            // A card brings 100 gems and a draw brings 1, so that each exchange balances in Tell.
            Configure("""
                {"InfinityConfig_isOpen": true, "InfinityConfig": {"packDict": {"0": {"isLoopPool": true, "itemList": [{"ID": "a", "reward": "gems,100"}, {"ID": "b", "reward": "gems,100", "cost": 6, "billingID": 548}]}}},
                "mysteryBoxPack": {"openTime": "20310512000000", "endTime": "20310519000000", "poolsList": [{"id": 1, "rewardStr": "gems,1", "weight": 1}]}, "mysteryBoxTicket": {"ticketDataList": []}}
                """);
            MysteryBoxManager.GainTicket(20);
            QmSaveLoad.TrySaveOrUpload(true, false);
            game.Seconds(3);
            SetClock(10);                                               // after the backend has told its time
            // Tell must give the same number at any stop. A card adds 100 gems and one to the
            // index, which takes 100 off again; a draw adds a gem and costs a ticket. After one
            // card and ten draws that is 110 - 100 - 10 = 0. With no index stored yet, the default
            // of 2 deducts nothing.
            File.WriteAllText(Path.Combine(folder, "before"), $"{Tell()}");
            // Copies are made from here on, when the starting state has been saved and written
            // down.
            store.IsCopying = true;
            Assert.True(InfinityPackManager.TakeFree(0));
            Assert.Equal(10, MysteryBoxManager.PlayDice(10)!.Count);
            OfferClaim.Run(static () => Pay(548, "gems,100"));          // as the backend confirms it
            Assert.Single(MysteryBoxManager.PlayDice(1)!);
            Assert.True(InfinityPackManager.TakeFree(2));
            game.Seconds(3);
        });
        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        File.WriteAllLines(folder["stops"], stops);
        Fresh.Start(folder.Path, static folder =>
        {
            var told = new List<string>();
            foreach (string stop in File.ReadLines(Path.Combine(folder, "stops")))
            {
                // Tell reads through App.Settings, so putting a copy there is enough and no game
                // has to be started.
                App.Settings = StoppableStore.Read(stop);
                told.Add($"{Tell()}");
            }
            // Guards against an empty list, for which the comparison below would hold without
            // showing anything.
            Assert.True(told.Count > 4);
            Assert.Equal(told.ConvertAll(_ => File.ReadAllText(Path.Combine(folder, "before"))), told);
        });

        // gems without those that came from cards and tickets
        static int Tell() => QmSaveLoad.Load<SaveData_PlayerData>(QmSaveLoad.PLAYER)!.m_premium - 100 * (LocalSaveManager.GetInt("InfinityPackIndex", 2) - 2) + MysteryBoxManager.GetTicketAmount;
    }

    /// <summary>
    /// Uses a store in memory unless the caller brings one. The first login is set last, after the
    /// lessons, so that the calendar counts from the fixed day. The green dragon lifts the power
    /// above 21, which the steps of the funds rely on.
    /// </summary>
    internal static GameHost Camp(string folder, ISettingsStore? store = null)
    {
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store ?? new MemoryStore(), Seed = 5 });
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        DrawnObject.CreateInFreeCell("Dragon_Green_4_Root").Forget();
        Assert.True(game.Until(static () => DrawnObject.TotalDragonPower > 21));
        LocalDB.SetFirstLoginTime(firstDay.AddHours(20));
        return game;
    }

    /// <summary>At noon, so many days after the first.</summary>
    internal static void SetClock(int day) => TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(firstDay.AddDays(day).AddHours(12), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());

    /// <summary>
    /// Goes in as the answer of the settings service would, one entry for each top-level key. Text
    /// that is not a JSON object throws here.
    /// </summary>
    internal static void Configure(string entries) => RemoteCfgC.Instance.RequestSuccess(JsonNode.Parse(entries)!.AsObject().ToDictionary(static entry => entry.Key, static entry => (object?)entry.Value));

    /// <summary>The payment is confirmed; no panel is open.</summary>
    internal static void Pay(int billingId, string goods) => Billing.Instance.OnPaymentWithPayloadResult(
        QuenbySdk.PaymentResult.Success, billingId, QmJson.Serialize(new BillingData(billingId, GoodsData.GetGoodsData(goods)))!);
}
