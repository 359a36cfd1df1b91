namespace Nimbrook.Content;

/// <summary>The map for measuring: 10,000 places, 5,000 things of every kind that merges and lies on maps, and a corner of hushed land.</summary>
static class StressMap
{
    public const string Level = "Level_Stress";

    const int Side = 100, Corner = 70;
    const char FirstSign = 'Ā'; // there are more kinds than plain letters

    public static Map Make()
    {
        HashSet<string> merging = [.. Tables.Sheet("Combos").Select(merge => merge.First)], onMaps = [.. Tables.Sheet("Tiles_Land").Select(tile => tile["Prefab"])];
        string[] kinds = [.. Tables.Sheet("Object_Definitions")
            .Where(thing => merging.Contains(thing.First) && onMaps.Contains(thing.First))
            .Where(thing => thing["Can Drag"] == "x" && thing["Off-Grid"] == "" && thing["W"] == "" && thing["H"] == "")
            .Select(thing => thing.First)];
        return new(Level,
        [
            $"level {Level}", $"start {Side / 2} {Side / 2}",
            "objects", .. kinds.Select((kind, number) => $"{(char)(FirstSign + number)} {kind}"),
            "land", .. Enumerable.Range(0, Side).Select(row => string.Join(' ', Enumerable.Range(0, Side).Select(x => Place(x, Side - 1 - row, kinds.Length)))),
        ]);
    }

    /// <summary>Things stand like the black squares of a chessboard, so that no three of a kind touch.</summary>
    static string Place(int x, int y, int kinds)
    {
        char land = x < Corner || y < Corner ? 'g' : (char)('1' + Math.Min(x - Corner, y - Corner) / 6);
        return $"{land}{((x + y) % 2 == 0 ? '.' : (char)(FirstSign + (x * 7 + y * 31) % kinds))}";
    }
}
