using System.Globalization;
using System.Xml.Linq;

namespace Nimbrook.Content;

/// <summary>Writes the maps in layers of tiles, and the set that says what the tiles are. Templates and depths stand in the sheet "Tiles_Land".</summary>
sealed class TileMaps
{
    const string Tileset = "Land";
    const int FirstId = 1, Side = 128, Filler = 30, Start = 31, Mark = 32, FirstMist = 100; // for ever: numbers are never used again
    const int Living = 0, Rich = 2; // the next number is the darker shade

    readonly Dictionary<string, int> templates, depths, mist;

    public TileMaps()
    {
        var tiles = Tables.Sheet("Tiles_" + Tileset);
        templates = Numbers("Prefab");
        depths = tiles.Where(tile => tile["Dead Level"] != "" && tile[Map.SignOfDepth] != "").ToDictionary(tile => tile[Map.SignOfDepth], tile => (int)tile.Number("Tile ID"));
        mist = Tables.Read("content/names/values.tsv").Where(value => value["kind"] == "fog group" && value["number"] != "0")
            .ToDictionary(value => value["name"], value => FirstMist + (int)value.Number("number"));

        Dictionary<string, int> Numbers(string column) => tiles.Where(tile => tile[column] != "").ToDictionary(tile => tile[column], tile => (int)tile.Number("Tile ID"));
    }

    public void Write(string folder)
    {
        File.WriteAllText(Path.Combine(folder, Tileset), TileSet().ToString());
        foreach (string file in Directory.GetFiles("content/maps", "*.map"))
        {
            var map = new Map(Path.GetFileNameWithoutExtension(file));
            File.WriteAllText(Path.Combine(folder, map.Level), Tiles(map, file).ToString());
        }
        File.WriteAllText(Path.Combine(folder, StressMap.Level), Tiles(StressMap.Make(), nameof(StressMap)).ToString(SaveOptions.DisableFormatting));
    }

    XElement TileSet()
    {
        return new("tileset", new XAttribute("name", Tileset), new XAttribute("tilewidth", 1), new XAttribute("tileheight", 1),
            new XElement("image", new XAttribute("width", Side), new XAttribute("height", Side)),
            Tile(Filler, "IsFiller", "x"), Tile(Start, "cameraStart", "x"), Tile(Mark, "Flag", "Tip"), mist.Select(area => Tile(area.Value, "Fog", area.Key)));

        XElement Tile(int id, string property, string value) => new("tile", new XAttribute("id", id),
            new XElement("properties", new XElement("property", new XAttribute("name", property), new XAttribute("value", value))));
    }

    XElement Tiles(Map map, string file)
    {
        int start = map.At(map.Start.X, map.Start.Y);
        var tops = MistTops.Over(map);
        return new("map", new XAttribute("width", map.Width), new XAttribute("height", map.Height),
            new XElement("tileset", new XAttribute("firstgid", FirstId), new XAttribute("source", Tileset + ".tsx")),
            Layer("Ground", Ground),
            Layer("Death", place => place == start ? Start : char.IsDigit(map.Land[place]) ? depths[map.Land[place].ToString()] : null),
            Layer("Entities", place => map.IsCovered[place] ? Filler : (map.Objects[place] ?? LockAt(place)?.Key) is { } thing ? Template(thing, file) : null),
            Layer("Fog", place => map.Mist[place] == "" ? null : mist[map.Mist[place]]),
            tops.Count > 0 ? Layer("FogTop", place => tops.TryGetValue(place, out string? top) ? Template(top, file) : null) : null,
            map.Locks.Count > 0 ? Layer("Keys", place => LockAt(place) is { } gate ? mist[gate.Mist] : null) : null,
            Array.Exists(map.IsMarked, static marked => marked) ? Layer("Flag", place => map.IsMarked[place] ? Mark : null) : null);

        MapLock? LockAt(int place) => map.Locks.Find(gate => gate.Place == place);

        int? Ground(int place)
        {
            if (map.Land[place] == Map.NoLand) return null;

            const int Leaves = 4;
            return (map.IsLeafLand[place] ? Leaves : map.IsRich[place] ? Rich : Living) + (place % map.Width + place / map.Width) % 2;
        }

        // row by row from the top, as the game reads them
        XElement Layer(string name, Func<int, int?> tile) => new("layer", new XAttribute("name", name), new XAttribute("width", map.Width), new XAttribute("height", map.Height),
            new XElement("data", map.Places.OrderBy(place => -(place / map.Width)).Select(place => new XElement("tile", new XAttribute("gid", tile(place) + FirstId ?? 0)))));
    }

    int Template(string thing, string file)
    {
        if (templates.TryGetValue(thing, out int id)) return id;

        int next = templates.Values.Max() + 1;
        throw new FormatException(string.Create(CultureInfo.InvariantCulture, $"{file}: {thing} has no tile yet. Please add the line \"{next}\\t{thing}\" to content/sheets/Tiles_{Tileset}.tsv."));
    }
}
