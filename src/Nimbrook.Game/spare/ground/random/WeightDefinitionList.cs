/*
 * Lists, sorts and merges weighted elements; those without a positive weight are not listed.
 */
namespace Nimbrook;

public partial class WeightDefinitionList
{
    public List<string> GetTotalItem() => [.. Elements.Where(pair => pair.Weight > 0).Select(pair => pair.Element)];
    public void SortWeight() => Elements.Sort((one, other) => one.Weight.CompareTo(other.Weight));

    public bool IsNullOrEmpty() => Count == 0;

    public void AddRange(WeightDefinitionList list)
    {
        // The count is taken beforehand, so adding a list to itself ends.
        for (int i = 0, count = list.Count; i < count; i++) Add(list.Elements[i].Element, list.Elements[i].Weight);
    }
}
