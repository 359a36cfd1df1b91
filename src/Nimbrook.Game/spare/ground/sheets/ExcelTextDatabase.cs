namespace Nimbrook;

public partial class ExcelTextDatabase
{
    /// <summary>Everything ships with the game, so the rows are there when this returns.</summary>
    public IEnumerator<Wait> InitByAsync(params string[] resourceNames)
    {
        InitByResources(resourceNames);
        return Enumerable.Empty<Wait>().GetEnumerator();
    }
}
