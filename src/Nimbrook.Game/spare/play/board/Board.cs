/*
 * Counts healed land, heals dead land over several frames and picks random empty cells.
 */
namespace Nimbrook;

public sealed partial class Board
{
    public int GetInitialHealedCellCount() => _initialHealedCellCount;

    public int GetHealedCellCount()
    {
        SetLandHealthStats(out _, out int healed, out _);
        return healed;
    }

    Routine? healDeadCellCoroutine;

    /// <summary>Heals all land that is dead now, one cell a frame.</summary>
    public void FreeHealDeadCells()
    {
        // A second call ends the run before it, so two never heal side by side.
        healDeadCellCoroutine?.Stop();
        // The dead cells are copied into a list first, as healing would change DeadCells during
        // the loop.
        healDeadCellCoroutine = Run(HealDeadCells([.. DeadCells]));
    }

    static IEnumerator<Wait> HealDeadCells(List<Cell> dead)
    {
        // Frames pass between cells, so one may be destroyed before its turn; it is skipped
        // without costing a frame.
        foreach (var cell in dead)
            if (cell)
            {
                cell.TryInstantHeal();
                yield return Wait.Frame;
            }
    }

    public Cell? GetRandomEmptyCell() => Globals.RandomElement(EmptyCells);
    public Cell? GetRandomEmptyLivingCell() => Globals.RandomElement(EmptyLivingCells);
}
