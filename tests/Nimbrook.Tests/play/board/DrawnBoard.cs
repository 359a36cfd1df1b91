using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>A board from a picture, the top row first: a dot is a cell, # dead land, - a hole, a letter an object of that kind.</summary>
static class DrawnBoard
{
    public static Board Of(string picture)
    {
        var rows = picture.Split('\n').Select(static row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        var board = new Node("Board").Add<Board>();
        board.InitCellArray(rows[0].Length, rows.Length);
        for (int x = 0; x < rows[0].Length; x++)
            for (int y = 0; y < rows.Length; y++)
            {
                char sign = rows[rows.Length - 1 - y][x][0];
                if (sign == '-') continue;

                var cell = new Node().Add<Cell>();
                board.AddCell(cell, x, y);
                if (sign == '#') Hush(cell);
                if (char.IsLetter(sign)) Thing(sign.ToString()).OccupyMetaCell(new(cell));
            }
        board.SetAllCellDirectionalLinks();
        return board;
    }

    static void Hush(Cell cell)
    {
        if (Component_FilledWithDeath.LowToHighDeadLevels.Count == 0) Component_FilledWithDeath.AddDeadLevel(1, 2, 0.6f, 1.1f, 5);
        cell.m_board.AddDeathComponentToCell(cell).InitDeadLevel(1, cell.Node, giveRevivalScore: false);
        cell.m_board.UpdateLists(cell);
    }

    public static Board Open(int width, int height) => Of(string.Join('\n', Enumerable.Repeat(string.Join(' ', Enumerable.Repeat('.', width)), height)));

    public static DrawnObject Thing(string kind, int width = 1, int height = 1)
    {
        if (!MatchObjectDefinition.TryGetValue(kind, out var def)) MatchObjectDefinition.Definitions[kind] = def = new() { PrefabName = kind, WidthInTiles = width, HeightInTiles = height };
        var thing = new DrawnObject();
        thing.SetDefinition(def);
        return thing;
    }
}
