namespace Nimbrook;

/// <summary>Vigour on the shelf: at once for money or gems, or a card that gives some every day.</summary>
public sealed partial class IslandMenu_ItemDefinition : ShopWare
{
    const string k_DataResourceFileName = "Catalog_DemonShop", Money = "Billing";

    public readonly int BillingID, RewardCount;         // vigour, of a card each day
    public readonly string TitleName;
    public readonly int SubscriptionDays, BuyLimitCycleDays, BuyLimitOneCycle;          // -1: none

    public IslandMenu_ItemDefinition(ExcelRow row) : base(row["Save ID"].String, CurrencyOf(row["Currency"]), CurrencyOf(row["Currency"]) == CurrencyID.NONE ? -1 : row["Cost"].Int32, row["Order"].Int32)
    {
        (BillingID, RewardCount, TitleName) = (Optional("Orrin ID"), row["Reward"].Int32, row["Key-PackName"].String);
        (SubscriptionDays, BuyLimitCycleDays, BuyLimitOneCycle) = (Optional("Subscription Days"), Optional("Purchase Limit CD"), Optional("Purchase Times"));

        int Optional(string column) => row[column].HasValue ? row[column].Int32 : -1;
    }

    static CurrencyID CurrencyOf(ExcelCell cell) => cell.String == Money ? CurrencyID.NONE : cell.Enum<CurrencyID>();

    public bool isBilling => BillingID > 0;
    public bool isSubscription => SubscriptionDays > 0;

    public static void Init_LoadDefinitions() => LoadDefinitions(new ExcelTextDatabase().InitByResources(k_DataResourceFileName).Rows);

    /// <summary>The first of several with the same id counts.</summary>
    internal static void LoadDefinitions(List<ExcelRow> rows)
    {
        Component_Vexa_IslandMenu.MenuItemDefinitions.Clear();
        Component_Vexa_IslandMenu.MenuItemDefinitions.AddRange(rows
            .Where(static row => row["Save ID"].HasValue).DistinctBy(static row => row["Save ID"].String)
            .Select(static row => new IslandMenu_ItemDefinition(row)));
    }
}
