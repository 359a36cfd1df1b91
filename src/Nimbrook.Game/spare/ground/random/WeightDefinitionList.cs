namespace Nimbrook;

public partial class WeightDefinitionList
{
    public List<string> GetTotalItem() => [.. Elements.Where(pair => pair.Weight > 0).Select(pair => pair.Element)];
    public void SortWeight() => Elements.Sort((one, other) => one.Weight.CompareTo(other.Weight));
}
