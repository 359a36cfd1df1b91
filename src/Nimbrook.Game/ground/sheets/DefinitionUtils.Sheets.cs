namespace Nimbrook;

public static partial class DefinitionUtils
{
    /// <summary>Fills the list from the columns "Name1", "Name2" and so on, up to the first that is missing or empty.</summary>
    public static void TryParseWeightDefinitionList(WeightDefinitionList WeightList, ExcelRow row, string keyPreName, int count)
    {
        WeightList.Clear();
        for (int i = 1; i <= count && row.HasColumnAndHasValue(keyPreName + i); i++)
            if (TrySplit(row[keyPreName + i].String, out var name, out int weight)) WeightList.Add(name, weight);
    }
}
