namespace Nimbrook;

// Searches mark the cells they have been to with a number of their own, so nothing has to be cleared or kept in sets.
public sealed partial class Board
{
    int lastVisit;

    internal int OffGridPass { get; private set; }

    /// <summary>A number for a new search: a cell whose Visited equals it has been seen by this search.</summary>
    internal int NextVisit() => ++lastVisit;

    /// <summary>Lets every cell know which of these objects lie above it. They lie off the grid.</summary>
    public void UpdateOffGridMatchLocations(List<DrawnObject> objectsOfType)
    {
        OffGridPass++;
        foreach (var one in objectsOfType)
            if (GetCellBelowFlying(one.Position2D) is { } cell) cell.AddOffGridMatchObject(one);
    }
}
