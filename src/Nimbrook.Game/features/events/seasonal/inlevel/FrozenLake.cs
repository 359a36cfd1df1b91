using System.Numerics;

namespace Nimbrook;

/// <summary>Frostwater's lake: with each lantern the evening grows colder, and it freezes over again, from the middle outwards. What lies on it stays.</summary>
static class FrozenLake
{
    const string Ice = "Ice_Block_1";
    const float SecondsUntilCold = 3, SecondsToShore = 1.2f;

    static readonly Vector2 middle = new(9, 10), size = new(2.6f, 3.6f);         // in cells

    public static void FreezeOver()
    {
        if (FFEventManager.curEnterEventID != EventLevelID.PolarKingdom) return;

        foreach (var cell in Board.Instance.EmptyLivingCells)
            if (((new Vector2(cell.m_xIndex, cell.m_yIndex) - middle) / size).Length() is var way and <= 1)
                Globals.Instance.WaitThenDo(SecondsUntilCold + way * SecondsToShore, () => Freeze(cell), abortIfSceneChanges: true);
    }

    static void Freeze(Cell cell)
    {
        if (cell.EmptyAndAlive
            && Board.Instance.GetMetaCell(cell.m_xIndex, cell.m_yIndex, 1, 1) is { Occupied: false } place
            && MatchObjectDefinition.GetDefinition(Ice)?.PlaceIn(place) is { } ice)
            ObjectAnim.PlayNewObjectAppear(ice);
    }
}
