/*
 * Plays one camp through forty days and keeps a second set of books beside it. On each visit the
 * test does a little for the daily tasks, the first week, the trades, the season and the
 * challenge, and adds to due what the reward tables promise for it. Gifts of the season and the
 * challenge are added only when their period ends, through DueOfSeason and DueOfChallenge,
 * whatever ReceiveAll has fetched before. At the end the waiting goods and gems must equal due,
 * thing by thing.
 */
using System.Globalization;
using CorvaneGames.Nimbrook.Activity;
using MyGame.Task;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class FortyDaysTests
{
    /// <summary>
    /// Days count from 0, which is 20 May. The absence covers days 12 to 17, that is 1 to 6 June,
    /// so the month turns while nobody is there and is noticed on 7 June.
    /// </summary>
    const int Days = 40, FirstDayAway = 12, DaysAway = 6, GoldPassOn = 3, ChallengePassOn = 8;
    static readonly DateTime first = new(2031, 5, 20);

    static BattlePassActivity Season => BattlePassActivity.Instance;
    static MiniBattlePassSystem Challenge => MiniBattlePassSystem.Instance;
    static DailyQuestManager Odda => DailyQuestManager.Instance;
    static SevenDayTaskManager FirstWeek => SevenDayTaskManager.Instance;

    /// <summary>Somebody comes each day, does a little for every list, takes some of what waits and forgets the rest. What he is due is counted from the tables alone.</summary>
    [Fact]
    public void Whatever_was_reached_arrives_exactly_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first.AddHours(9));
        while (!Board.Instance.BoardTooFullForBeingToMakeNewObjects) DrawnObject.CreateInFreeCell("Grass_1").Forget();      // nothing hops out, where it would count for tasks
        // What waits in the camp before the first day counts as due already, so the final
        // comparison needs no subtraction.
        var due = new Dictionary<string, int>(GoodsShipManager.Instance.GetPrefabNameFromGoodsShip()) { ["gems"] = Currencies.Premium };
        var diary = new List<string>();
        List<GoodsData> forgotten = [];                         // of the last visit's tasks
        FirstWeek.BeginToday();
        Odda.TradeSomeDays(0);
        var week = Half();
        int visits = 0, chests = 0, level = 1, step = 0, trades = 0, round = Odda.VipRewardGroupIndex;
        bool hasGold = false, hasChallengePass = false;

        for (int day = 0; day < Days; day++)
        {
            if (day is >= FirstDayAway and < FirstDayAway + DaysAway) continue;

            var today = first.AddDays(day).AddHours(15);
            // Has to be asked before SetDate, while the clock still shows the last visit.
            bool isNewMonth = today.Month != TimeC.Cn.Now.Month;
            MergeChallengeTests.SetDate(today);
            LocalDB.CheckNewDay();
            Odda.CheckAndChooseNewQuest();
            game.Seconds(4);                                    // periods that are over are settled by themselves
            PlayedStart.OpenPost();
            if (isNewMonth)
            {
                // The old level and pass are still needed here, so the books of the season are
                // closed before both are set back. The clock is already in the new month, hence
                // the month before.
                DueOfSeason(TimeC.Cn.Now.AddMonths(-1).Month);
                (level, hasGold) = (1, false);
            }
            if (week != Half())
            {
                // Steps reads week, so the old half is added up before week, step and the pass are
                // replaced.
                DueOfChallenge();
                (week, step, hasChallengePass) = (Half(), 0, false);
            }

            visits++;
            // The first seven visits follow the week's track by number of visits, whatever days
            // were skipped. From the eighth on the gift goes by the day of the month, so after the
            // absence it is that of the 7th.
            Owe(visits <= 7 ? LoginTrack.Week.GiftOf(visits)! : LoginTrack.Month.GiftOf(today.Day)!);
            Assert.True(LoginTrack.Current.TryTake());
            DailyTaskSystem.CheatFinishedAllTaskToday();
            // These are added only now, one visit later. What is left on the last visit never
            // enters the books, because no later day sends it.
            forgotten.ForEach(Add);                             // it came by post
            // On odd days the first task is left lying, on even days none is.
            forgotten = [.. DailyTaskSystem.Instance.DailyTasks.Take(day % 2).SelectMany(static task => task.Data.rewardList).Select(static reward => reward.ToGoods())];
            foreach (var task in DailyTaskSystem.Instance.DailyTasks.Skip(day % 2))
            {
                foreach (var reward in task.Data.rewardList) Owe(reward);
                Assert.True(task.TryReceive());
            }
            // The chest moves on with each visit, also when it was not taken. On each third day it
            // is left and joins the forgotten things.
            var chest = DailyTaskData.DayRewards[chests++ % DailyTaskData.DayRewards.Count];
            if (day % 3 == 0) forgotten.Add(chest);
            else
            {
                Add(chest);
                Assert.True(DailyTaskSystem.Instance.TryTakeChest());
            }
            // Copied first, because taking a task changes what the filter would find.
            foreach (var task in Enumerable.Range(1, FirstWeek.Days).SelectMany(FirstWeek.Task_GetTaskByDay).Where(static task => FirstWeek.IsOpen && task.IsWaiting).ToArray())
            {
                foreach (var goods in task.RewardList) Add(goods);
                Assert.True(FirstWeek.Task_TryCompletedTask(task));
            }
            // Noted before the call below, which takes the reached steps and so changes what still
            // waits.
            foreach (var goods in FirstWeek.Task_GetProgressData.Where(FirstWeek.IsReached).SelectMany(static step => step.RewardList)) Add(goods);
            FirstWeek.Task_TryReceiveProgressReward();
            // A new reward group starts its row again at the first entry, so the index goes back
            // to 0.
            if (round != Odda.VipRewardGroupIndex) (round, trades) = (Odda.VipRewardGroupIndex, 0);
            Add(Odda.RewardDataItems[trades++].First);
            Odda.CompleteQuest();
            if (level < BattlePassData.LEVEL_MAX) level++;
            Season.FinishTask();
            // Only the scoring part of a half week moves the challenge on, and not beyond its last
            // step.
            if (HalfWeek.At(TimeC.Cn.Now, first, true).Scores && step < Steps().Count)
            {
                step++;
                Challenge.ForceFinishLevel();
            }
            if (day == GoldPassOn) hasGold = Pay(BattlePassSystem.BillingID);
            if (day == ChallengePassOn) hasChallengePass = Pay(Challenge.BillingId);
            foreach (var gift in CumulativePaymentManager.Phases.Where(CumulativePaymentManager.CheckIfCanReceivePhase).ToArray())
            {
                GoodsData.GetGoodsData(gift.rewards).ForEach(Add);
                Assert.True(CumulativePaymentManager.Receive(gift));
            }
            foreach (var gift in CumulativeByDayManager.Stages.Where(CumulativeByDayManager.CheckIfCanReceivePhase).ToArray())
            {
                GoodsData.GetGoodsData(gift.rewards).ForEach(Add);
                Assert.True(CumulativeByDayManager.Receive(gift));
            }
            // Nothing is added to the books here, since the period's end does that. Taking on
            // different days leaves some gifts to be fetched by hand and others to be settled at
            // the end.
            if (day % 4 == 0) Season.ReceiveAll();
            if (day % 3 == 0) Challenge.ReceiveAll();
            diary.Add(string.Create(
                CultureInfo.InvariantCulture,
                $"{today:ddd d MMM}: season {level}{(hasGold ? " gold" : "")}, challenge {step}{(hasChallengePass ? " gold" : "")}, trades {trades}, {Currencies.Premium} gems"));
        }

        // The last month and half week are not over yet, so they are added up here and fetched by
        // hand.
        DueOfSeason(TimeC.Cn.Now.Month);
        DueOfChallenge();
        Season.ReceiveAll();
        Challenge.ReceiveAll();
        Odda.ReceiveAll();
        PlayedStart.OpenPost();
        var had = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        had["gems"] = Currencies.Premium;
        // The union also finds things that only one side knows, which then count as 0 on the
        // other.
        var wrong = due.Keys.Union(had.Keys)
            .Where(thing => due.GetValueOrDefault(thing) != had.GetValueOrDefault(thing))
            .Select(thing => $"{thing}: {had.GetValueOrDefault(thing)} in place of {due.GetValueOrDefault(thing)}");
        Assert.True(!wrong.Any(), string.Join('\n', [.. wrong, .. diary]));
        Assert.Empty(game.Errors);

        (DateTime, bool) Half() => HalfWeek.At(TimeC.Cn.Now, first, true) is var half ? (half.End, half.Plus) : default;
        // Two tables take turns, and the second part of week tells which one is in force.
        List<MiniBattlePassDataItem> Steps() => (week.Item2 ? MiniBattlePassData.MiniBattlePassPlusDataGroups : MiniBattlePassData.MiniBattlePassDataGroups)[0].MiniBattlePassDataItems;
        void Owe(RewardItemSystem.RewardID reward) => Add(reward.ToGoods());
        void Add(GoodsData goods)
        {
            if (goods.goodsType == GoodsType.Energy) return;        // it also comes and goes by itself

            string name = goods.goodsType == GoodsType.Premium ? "gems" : goods.goodsName;
            due[name] = due.GetValueOrDefault(name) + goods.goodsCount;
        }

        void DueOfSeason(int month)
        {
            for (int i = 1; i <= level; i++)
            {
                var data = BattlePassData.GetData(i)!;
                Add(new(data.normalRewardMonthly.PrefabName, data.normalRewardMonthly.Num));
                // The golden row depends on the month, the plain one does not. Blessings are left
                // out, because they never arrive as goods.
                if (hasGold && data.PayReward(1, month) is { IsBuff: false } paid) Add(new(paid.PrefabName, paid.Num));
            }
        }

        void DueOfChallenge()
        {
            // With 3 steps done and no pass these are the plain gifts of the first three; the pass
            // adds the paid ones of the same three.
            foreach (var reward in Steps().Take(step).SelectMany(item => item.RewardList(false).Concat(hasChallengePass ? item.RewardList(true) : []))) Owe(reward);
        }
    });

    /// <summary>
    /// The result tells whether the purchase was carried out, and the test keeps it as the state of
    /// the pass.
    /// </summary>
    static bool Pay(int billingId) => OfferClaim.Run(() => Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, billingId, $$"""{"billingId":{{billingId}}}"""));
}
