namespace Nimbrook;

/// <summary>Four small sales with a common record: a lottery, lucky cards, a fund for stars and a bank for gems.</summary>
public sealed partial class SaleManager : SaveRecord<QmSyncObject>
{
    const int FirstDay = 8;                 // the first week has gifts of its own

    enum Keys { DailyLottery, GrowthFund, GemBank, LuckyCard }

    public static SaleManager Instance { get; set; } = new();

    public LotteryDailyPackage dailyLottery = new();
    public GrowthFundDevelopment growthFund = new();
    public GemBank gemBank = new();
    public LuckyCard luckyCard = new();

    public static bool IsOpen => LocalDB.GetLoginDayCount() >= FirstDay;

    /// <summary>What can be taken for nothing.</summary>
    public int Waiting => IsOpen ? Math.Sign(dailyLottery.LuckTimes) + growthFund.Waiting + (gemBank.IsExpire ? 1 : 0) : 0;

    /// <summary>Of what waits: its name, what it is, and how it looks.</summary>
    public (string Title, string About, string Icon) First => dailyLottery.LuckTimes > 0 ? ("Board/DailyDrawBtn", LanguageManager.GetText("Board/DailyDrawBtn/Do").With(dailyLottery.LuckTimes), "basket_front")
        : growthFund.Waiting > 0 ? ("SceneUI/Event/LifeFund", LanguageManager.GetText("Sales/Fund"), "icon_star") : ("SceneUI/Event/GoldStorage", LanguageManager.GetText("Sales/Bank"), "icon_gem");

    /// <summary>Drawing from the basket is left to the player.</summary>
    public void TakeWhatNeedsNoLook()
    {
        if (!IsOpen) return;

        int before = Currencies.GetCurrencyAmount(CurrencyID.Premium);
        foreach (var row in GrowthFundDevelopment.GrowthConfig) growthFund.ReceiveGrowthFund(row.id);
        if (gemBank.IsExpire) gemBank.TakeGem(gemBank.SaveId);
        Rewards.SayGot(CurrencyID.Premium, Currencies.GetCurrencyAmount(CurrencyID.Premium) - before);
    }

    public static void BeginDay()
    {
        if (IsOpen) Instance.dailyLottery.AddLuckTimes();
    }

    /// <summary>What lies in the basket, too.</summary>
    public void TakeAll()
    {
        TakeWhatNeedsNoLook();
        if (IsOpen && dailyLottery.LuckTimes > 0) dailyLottery.ReceiveAll();
    }

    /// <summary>Called by each of them after a change.</summary>
    public void SaveSales() => QmSaveLoad.SaveSaleData(this);

    protected override void Fields(RecordFields f) => f.Record(Keys.DailyLottery, ref dailyLottery).Record(Keys.GrowthFund, ref growthFund).Record(Keys.GemBank, ref gemBank).Record(Keys.LuckyCard, ref luckyCard);
}

public static partial class QmSaveLoad
{
    const string SALES = "_SalesTest";

    static readonly SavedRecord sales = Add(new(SALES, Travels: false));

    /// <summary>Its text is made at once, for the sales go on changing.</summary>
    public static void SaveSaleData(SaleManager sales) => Save(new Dictionary<string, object> { [SALES] = SyncText.Of(sales) }, forceUpload: false, fullCondition: true);

    public static void LoadSaleData() => SaleManager.Instance = Load<SaleManager>(SALES) ?? new();
}
