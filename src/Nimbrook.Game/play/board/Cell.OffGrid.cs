namespace Nimbrook;

// Free-standing objects above the cell, for the search of merge partners.
public sealed partial class Cell
{
    List<DrawnObject>? offGridMatchObjects;
    int offGridPass;                                    // when they were counted

    /// <summary>Those that the last count of the board found here.</summary>
    public List<DrawnObject>? OffGridMatchObjects => offGridPass == m_board.OffGridPass ? offGridMatchObjects : null;

    internal void AddOffGridMatchObject(DrawnObject one)
    {
        offGridMatchObjects ??= [];
        if (offGridPass != m_board.OffGridPass) offGridMatchObjects.Clear();
        offGridPass = m_board.OffGridPass;
        offGridMatchObjects.Add(one);
    }
}
