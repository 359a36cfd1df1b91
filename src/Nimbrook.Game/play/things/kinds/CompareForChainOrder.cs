namespace Nimbrook;

/// <summary>Orders objects by their place in the chain of merges.</summary>
public sealed class CompareForChainOrder(bool orderAsc) : IComparer<DrawnObject>
{
    public int Compare(DrawnObject? x, DrawnObject? y)
    {
        if (x.Alive()?.Definition is not { } one || y.Alive()?.Definition is not { } other) return 0;

        int order = one.ChainPosition.CompareTo(other.ChainPosition);
        return orderAsc ? order : -order;
    }
}
