namespace Nimbrook;

public sealed partial class Board
{
    public static bool preloadFogOver, LoadAllMonsterOverFromSave;

    public bool[][]? CellsThatHadSaveDataWithLastLoad;  // columns of rows: these never get an object of the map again
    public List<string> LevelEggPrefabNames = [];
    public bool m_cameraLocationFoundInMapFile;

    public Task<bool> LoadNewBoard(Level levelOwner, MapData mapData) => NotBuilt.Yet("loading a board", Task.FromResult(true));
}
