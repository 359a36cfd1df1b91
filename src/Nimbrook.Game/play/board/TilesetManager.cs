namespace Nimbrook;

/// <summary>Keeps the tile sets, and knows which tile an id means in the map that was read last.</summary>
public sealed class TilesetManager : SingletonClass<TilesetManager>
{
    public readonly Dictionary<string, TiledTileset> Tilesets = [];
    Dictionary<TiledTileset, int> m_tilesetToFirstGIDMap = [];

    public async Task<TiledTileset> GetTileset(string resourceName)
    {
        if (!Tilesets.TryGetValue(resourceName, out var tileset)) Tilesets[resourceName] = tileset = await TiledTileset.Load(resourceName);
        return tileset;
    }

    public void CalibrateGIDsForCurrentLevel(Dictionary<TiledTileset, int> tilesetToFirstGIDMap) => m_tilesetToFirstGIDMap = tilesetToFirstGIDMap;

    public TiledTile? GetTile(int tileGID)
    {
        foreach (var (tileset, first) in m_tilesetToFirstGIDMap)
            if (tileGID >= first && tileGID < first + tileset.NumTileSlots && tileset.HasTile(tileGID - first)) return tileset[tileGID - first];

        GuiManager.ErrorMessage($"TilesetManager.GetTile() could not find a tile with the global ID: {tileGID} for the requested level.");
        return null;
    }
}
