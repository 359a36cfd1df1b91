using System.Globalization;

namespace Nimbrook;

/// <summary>A set of tiles: a file with their properties, and a data sheet with their templates and the depths of dead land.</summary>
public sealed class TiledTileset
{
    const string k_DataResourceFileName = "Tiles_";

    public readonly UberDictionary<int, TiledTile> Tiles = new("Tiles", nameof(TiledTileset));
    public string ID = "";
    public int NumTileSlots;                // so many ids belong to this set in a map

    public TiledTile? this[int id]
    {
        get
        {
            if (Tiles.TryGetValue(id, out var tile)) return tile;

            GuiManager.ErrorMessage($"Trying to access tile ID [{id}] that doesn't exist in the tileset: {ID}\nIs there a multi-tile object that doesn't have its additional cells set to IsFiller?");
            return null;
        }
    }

    public bool HasTile(int tileIndexer) => Tiles.ContainsKey(tileIndexer);

    /// <summary>Fails when any tile cannot be read: a place without it would be saved without what stood there.</summary>
    public static async Task<TiledTileset> Load(string tilesetResourceName)
    {
        string path = "Levels/" + tilesetResourceName;
        var tileset = new TiledTileset { ID = tilesetResourceName };
        var file = new LoadedXmlData();
        await file.BuildLoadedXmlData(path);
        tileset.ReadFile(file.Data.GetFirstElementWithName("tileset") ?? throw new InvalidDataException($"There is no tileset in {path}."));
        tileset.ReadSheet();
        return tileset;
    }

    void ReadFile(XmlDataItem tileset)
    {
        var image = tileset.GetFirstElementWithName("image");
        NumTileSlots = Slots("width") * Slots("height");
        foreach (var tile in tileset.Elements("tile")) Tiles.Add(tile.AttributeInt32("id"), new(tile));

        int Slots(string side) => tileset.AttributeInt32("tile" + side) is > 0 and var size ? (image?.AttributeInt32(side) ?? 0) / size : 0;
    }

    void ReadSheet()
    {
        foreach (var row in new ExcelTextDatabase().InitByResources(k_DataResourceFileName + ID).Whole().Rows)
        {
            if (!row["Tile ID"].HasValue) continue;

            int id = int.Parse(row["Tile ID"].String, CultureInfo.InvariantCulture);
            if (Tiles.TryGetValue(id, out var tile)) tile.StorePropertiesFromSpreadsheetData(row);
            else Tiles.Add(id, new(row));
        }
    }
}
