namespace Nimbrook;

/// <summary>Prices that rise with every purchase, by the tag that the things share.</summary>
public static class PermaCostIncManager
{
    const string Sheet = "Catalog_Shop", HomeShop = "home";

    static Dictionary<string, int> increments = [];

    public static bool HaveRisen => increments.Values.Any(static increment => increment > 0);

    public static int GetIncrementValue(string tag) => increments.GetValueOrDefault(tag);
    public static void ItemPurchasedWithIncrementTag(string tag, int incrementAmount) => increments[tag] = GetIncrementValue(tag) + incrementAmount;

    public static void DeleteIncrementValue(string tag)
    {
        if (increments.ContainsKey(tag)) increments[tag] = 0;
    }

    /// <summary>With a new day some things cost again what they did at first.</summary>
    public static void RestorePrices() => RestorePrices(new ExcelTextDatabase().InitByResources(Sheet).Rows);

    internal static void RestorePrices(IEnumerable<ExcelRow> shop)
    {
        foreach (var row in shop)
            if (row["Tag"].StringArray?.Contains(HomeShop) == true && row["Perma-Increment Restore"].Bool) DeleteIncrementValue(row["Perma-Increment Tag"].String);
    }

    public static SaveData_PermaCostIncs GetSaveDataObject() => new() { PermaIncrements = new(increments) };
    public static void InitFromSaveData(SaveData_PermaCostIncs data) => increments = data.PermaIncrements ?? [];
}
