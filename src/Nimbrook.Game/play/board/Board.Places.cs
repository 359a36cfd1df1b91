/*
 * Gives App two lookups that turn a name into a world position, one for cells and one for objects,
 * and a listing of names with their positions. The lookups answer null for a place that is not
 * there, but Number throws on a malformed index. Everything is evaluated when App calls, so the
 * listing follows the current board.
 */
namespace Nimbrook;

public sealed partial class Board
{
    /// <summary>Lets input files name what lies on the board: "cell:12,7", "object:Dreamflower_1" and, of several, "object:Dreamflower_1,2".</summary>
    public static void NamePlaces()
    {
        // Exists is tested before Instance is touched; without a board even bad numbers just give
        // null.
        App.NamePlaces("cell", static name =>
            name.Split(',') is [var x, var y] && Exists && Instance.GetCell(Number(x, from: 0), Number(y, from: 0)) is { } cell ? cell.Node.WorldPosition : null);
        App.NamePlaces("object", static name =>
        {
            string[] parts = name.Split(',');
            // Names count from 1, the list from 0: "Dreamflower_1,2" gives index 1, and no number
            // means the first.
            int at = parts.Length > 1 ? Number(parts[1], from: 1) - 1 : 0;
            return DrawnObject.GetDefObject(parts[0]) is { } all && at < all.Count ? all[at].Position3D : null;
        });
        App.NamedPlaces = static () => DrawnObject.GetAllDrawnObjects().Where(static thing => !thing.InFog).GroupBy(static thing => thing.Definition?.PrefabName)
            .SelectMany(static alike => alike.Select((thing, i) => ($"object:{alike.Key},{i + 1} {Where(thing)}", thing.Position3D)))
            .Concat(Exists ? Instance.EmptyLivingCells.Select(static cell => ($"cell:{cell.m_xIndex},{cell.m_yIndex} free", cell.Node.WorldPosition)) : []);

        // One dead cell under a wide object is enough for "grey".
        static string Where(DrawnObject thing) =>
            (thing.m_metaCell is not { } cells ? "in the air"
                : $"cell:{cells.m_xCellIndexLowerLeft},{cells.m_yCellIndexLowerLeft}{(cells.Cells.Any(static cell => cell.Dead) ? " grey" : "")}")
            + (thing.Idle ? "" : $" {thing.MatchState}");
        static int Number(string text, int from) => int.TryParse(text, out int number) && number >= from ? number : throw new FormatException($"{text} is not a number from {from} up");
    }
}
