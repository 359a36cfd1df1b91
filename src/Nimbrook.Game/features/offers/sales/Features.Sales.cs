/*
 * Registers the small sales with the game: their tables, saved records, buttons, the purchase that
 * unlocks the bank's extra time, the start of a day and some tools. Nothing is sold or given here;
 * the entries lead to SaleManager and its parts, or open the one page they share.
 */
namespace Nimbrook;

public static partial class Features
{
    /// <summary>
    /// The lambdas fetch SaleManager.Instance when they are called, not when this table is built.
    /// UnLockBusiness leaves early if it has run before, so the purchase and the tool may both call
    /// it.
    /// </summary>
    static Feature Sales() => new()
    {
        Tables = [new("lottery", LotteryDailyPackage.LoadLotteryData), new("lucky cards", LuckyCard.LoadCardData), new("fund for stars", GrowthFundDevelopment.LoadGrowthFundData)],
        ReadMarks = QmSaveLoad.LoadSaleData,
        Records = [new("small sales", QmSaveLoad.LoadSaleData)],
        Buttons =
        [
            new("DailyDrawBtn", HudRow.Left)
            {
                // This button shows only in a home area with something waiting, and its title,
                // icon and text follow whatever SaleManager puts first at that moment.
                Shelf = Shelf.Today,
                Order = 70,
                Tapped = OpenSmallSales,
                Shows = static place => place.IsAHomeArea && SaleManager.Instance.Waiting > 0,
                News = static () => SaleManager.Instance.Waiting,
                Take = static () => SaleManager.Instance.TakeWhatNeedsNoLook(),
                TakeAll = static () => SaleManager.Instance.TakeAll(),
                TitleNow = static () => SaleManager.Instance.First.Title,
                IconNow = static () => SaleManager.Instance.First.Icon,
                Task = static () => SaleManager.Instance.First.About,
            },
            Icon_BasePack.Of("SmallSalesBtn", 70, "icon_gift", OpenSmallSales, static () => SaleManager.IsOpen),
        ],
        Purchases = { [Billing.GemBankBillingID] = static (_, _) => SaleManager.Instance.gemBank.UnLockBusiness() },
        NewDay = SaleManager.BeginDay,
        Tools =
        [
            new("small sales", OpenSmallSales),
            new("today's try in the lottery", static () => SaleManager.Instance.dailyLottery.AddLuckTimes()),
            new("save gems for one day, too", static () => SaleManager.Instance.gemBank.UnLockBusiness()),
        ],
        Gallery = [new("UIPanel_Event", OpenSmallSales)],
    };

    static void OpenSmallSales() => UIManager.Show("UIPanel_Event");
}
