using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PassEndTests
{
    /// <summary>Something of it was reached and not taken.</summary>
    sealed class Period : IPassPeriod
    {
        public bool IsOver => LocalSaveManager.GetInt("period", 0) == 0;
        public int[] BillingIds => [428];
        public string MailTerm => "left";
        public int MailDays => 30;
        public MissedStep? Missed => null;
        public List<RewardItemSystem.RewardID> Leftovers() => [.. RewardItemSystem.ParseRewardGroup("gems,7;Dreamflower_4,2")!.groupData];
        public void StartNext() => LocalSaveManager.SetInt("period", 1);
    }

    [Fact]
    public void What_was_left_comes_once_and_the_next_period_begins()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.AtHome(folder);
            var period = new Period();

            Game.BlockSaveAndUpload = true;
            Assert.False(PassEnd.TrySettle(period));
            Game.BlockSaveAndUpload = false;
            OrderBook.Add(new("a", 428, "", "", GameLoginC.Uid, TimeC.Cn.GetEpochTimestampFromNow()));
            Assert.False(PassEnd.TrySettle(period));            // perhaps he has paid for it
            OrderBook.Finish("a");
            OrderBook.Add(new("b", 428, "", "", GameLoginC.Uid, TimeC.Cn.GetEpochTimestampFromNow() - 4 * 24 * 60 * 60));
            Assert.True(PassEnd.TrySettle(period));
            Assert.False(PassEnd.TrySettle(period));
            LocalDB.LoadLocalMailData();                        // as it is stored
            Assert.Equal([new(GoodsType.Premium, "Premium_Currency_Root", 7), new("Dreamflower_4", 2)], Assert.Single(LocalDB.LocalMailList).goodsList!);
        });
    }
}
