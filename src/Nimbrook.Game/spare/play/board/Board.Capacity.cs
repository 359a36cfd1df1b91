/*
 * Reports the healed cells, at first and as counted now.
 */
namespace Nimbrook;

public partial class Board
{
    public int GetInitialHealedCellCount() => _initialHealedCellCount;

    public int GetHealedCellCount()
    {
        SetLandHealthStats(out _, out int healed, out _);
        return healed;
    }
}
