/*
 * Tests a block's cells: one matching cell is enough for each answer. Neighbours are looked at in
 * four directions, without diagonals.
 */
namespace Nimbrook;

public partial class MetaCell
{
    public bool DeadOrFog => Array.Exists(Cells, static cell => cell.Dead || cell.Fogged);
    public bool HasSubKeyHole => Array.Exists(Cells, static cell => cell.IsSubKeyhole);

    public bool HasAnyLiveCellNear() => Array.Exists(Cells, static cell => IsLive(cell.m_left) || IsLive(cell.m_up) || IsLive(cell.m_right) || IsLive(cell.m_down));
    static bool IsLive(Cell? cell) => cell is { Dead: false, Fogged: false };
}
