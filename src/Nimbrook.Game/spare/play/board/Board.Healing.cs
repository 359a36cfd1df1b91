namespace Nimbrook;

public sealed partial class Board
{
    Routine? healDeadCellCoroutine;

    /// <summary>Heals all land that is dead now, one cell a frame.</summary>
    public void FreeHealDeadCells()
    {
        healDeadCellCoroutine?.Stop();
        healDeadCellCoroutine = Run(HealDeadCells([.. DeadCells]));
    }

    static IEnumerator<Wait> HealDeadCells(List<Cell> dead)
    {
        foreach (var cell in dead)
            if (cell)
            {
                cell.TryInstantHeal();
                yield return Wait.Frame;
            }
    }
}
