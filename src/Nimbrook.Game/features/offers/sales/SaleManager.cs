namespace Nimbrook;

/// <summary>Four small sales with a common record: a lottery, lucky cards, a fund for stars and a bank for gems.</summary>
public sealed partial class SaleManager : SaveRecord<QmSyncObject>
{
    const int FirstDay = 10;                // before, a camp has enough that is new

    enum Keys { DailyLottery, GrowthFund, GemBank, LuckyCard }

    public static SaleManager Instance { get; set; } = new();

    public readonly LotteryDailyPackage dailyLottery = new();
    public readonly GrowthFundDevelopment growthFund = new();
    public readonly GemBank gemBank = new();
    public readonly LuckyCard luckyCard = new();

    public static bool IsOpen => LocalDB.GetLoginDayCount() >= FirstDay;

    /// <summary>What can be taken for nothing.</summary>
    public int Waiting => IsOpen ? Math.Sign(dailyLottery.LuckTimes) + growthFund.Waiting + (gemBank.IsExpire ? 1 : 0) : 0;

    public static void BeginDay()
    {
        if (IsOpen) Instance.dailyLottery.AddLuckTimes();
    }

    /// <summary>Called by each of them after a change.</summary>
    public void SaveSales() => QmSaveLoad.SaveSaleData(this);

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.DailyLottery, dailyLottery);
        to.Set(Keys.GrowthFund, growthFund);
        to.Set(Keys.GemBank, gemBank);
        to.Set(Keys.LuckyCard, luckyCard);
    }

    public override void Import(QmSyncObject data)
    {
        if (data.Has(Keys.DailyLottery)) dailyLottery.Import(data.Node(Keys.DailyLottery));
        if (data.Has(Keys.GrowthFund)) growthFund.Import(data.Node(Keys.GrowthFund));
        if (data.Has(Keys.GemBank)) gemBank.Import(data.Node(Keys.GemBank));
        if (data.Has(Keys.LuckyCard)) luckyCard.Import(data.Node(Keys.LuckyCard));
    }
}

public static partial class QmSaveLoad
{
    const string SALES = "_SalesTest";

    static readonly SavedRecord sales = Add(new(SALES, Travels: false));

    /// <summary>Its text is made at once, for the sales go on changing.</summary>
    public static void SaveSaleData(SaleManager sales) => Save(new Dictionary<string, object> { [SALES] = SyncText.Of(sales) }, forceUpload: false, fullCondition: true);

    public static void LoadSaleData() => SaleManager.Instance = Load<SaleManager>(SALES) ?? new();
}
