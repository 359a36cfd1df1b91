namespace Nimbrook;

public static partial class Features
{
    static Feature Sales() => new()
    {
        Tables = [new("lottery", LotteryDailyPackage.LoadLotteryData), new("lucky cards", LuckyCard.LoadCardData), new("fund for stars", GrowthFundDevelopment.LoadGrowthFundData)],
        Records = [new("small sales", QmSaveLoad.LoadSaleData)],
        Tools =
        [
            new("small sales", static () => UIManager.Show("UIPanel_Event")),
            new("today's try in the lottery", static () => SaleManager.Instance.dailyLottery.AddLuckTimes()),
            new("save gems for one day, too", static () => SaleManager.Instance.gemBank.UnLockBusiness()),
        ],
        Gallery = [new("UIPanel_Event", static () => UIManager.Show("UIPanel_Event"))],
    };
}
