/*
 * Looks up a mine by its id; a miss gives false.
 */
namespace Nimbrook;

public partial class PiecesMineDefinition
{
    public static bool TryGetDefinition(string id, out PiecesMineDefinition? mine) => mines.TryGetValue(id, out mine);
}
