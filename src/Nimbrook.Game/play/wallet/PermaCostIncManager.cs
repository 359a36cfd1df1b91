namespace Nimbrook;

/// <summary>Prices that rise with every purchase, by the tag that the things share.</summary>
public static class PermaCostIncManager
{
    static Dictionary<string, int> increments = [];

    public static int GetIncrementValue(string tag) => increments.GetValueOrDefault(tag);
    public static void ItemPurchasedWithIncrementTag(string tag, int incrementAmount) => increments[tag] = GetIncrementValue(tag) + incrementAmount;

    public static void DeleteIncrementValue(string tag)
    {
        if (increments.ContainsKey(tag)) increments[tag] = 0;
    }

    public static SaveData_PermaCostIncs GetSaveDataObject() => new() { PermaIncrements = new(increments) };
    public static void InitFromSaveData(SaveData_PermaCostIncs data) => increments = data.PermaIncrements ?? [];
}
