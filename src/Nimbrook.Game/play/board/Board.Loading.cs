namespace Nimbrook;

// A board comes from the map of its level and, where the player has been, from the save.
public sealed partial class Board
{
    const float ZoomOnNarrowScreens = 1.267f;
    const float CellWidth = 1.2f, CliffHeight = 1.2f;    // in the world
    const float FreeWidth = 0.78f, FreeHeight = 0.72f, GoalsWidth = 0.1f;   // of the screen
    const float NearestView = 4;

    public static bool preloadFogOver, LoadAllMonsterOverFromSave;

    public bool[][] CellsThatHadSaveDataWithLastLoad = [];      // columns of rows: these never get an object of the map again
    public List<string> LevelEggPrefabNames = [];
    public bool m_cameraLocationFoundInMapFile;

    public async Task<bool> LoadNewBoard(Level levelOwner, MapData mapData)
    {
        (m_ownerLevel, m_mapData) = (levelOwner, mapData);
        InitCellArray(mapData.m_widthInCells, mapData.m_heightInCells);
        LevelEggPrefabNames.Clear();
        m_cameraLocationFoundInMapFile = LoadAllMonsterOverFromSave = false;

        var saved = SaveData_Level.CurrentLoadedData;
        SurveySavedCells(saved?.m_boardData);
        m_fogMap = new(mapData, saved?.m_boardData?.m_fogMapData, CellsThatHadSaveDataWithLastLoad);

        await LayGround();
        LockInBounds();
        if (saved?.m_boardData?.m_cellsData is { } cells) LoadSavedCells(cells);
        LayDeadLand();
        GatherLevelEggs();
        if (saved?.m_drawnObjectsData is { } things) await LoadSavedObjects(things);
        await Monster.LoadSaveMonsterObjects(levelOwner.ID);
        LoadAllMonsterOverFromSave = true;
        await PlaceObjectsOfTheMap();
        await m_fogMap.FinishInitialization(mapData, levelOwner);
        preloadFogOver = true;

        SetAllCellDirectionalLinks();
        InitOutterRing();
        if (saved == null) PlaceCamera(levelOwner.Data!);
        SetLandHealthStats(out _, out _initialHealedCellCount, out _);
        return true;
    }

    void SurveySavedCells(SaveData_Board? saved)
    {
        CellsThatHadSaveDataWithLastLoad = new bool[m_widthInCells][];
        for (int x = 0; x < m_widthInCells; x++) CellsThatHadSaveDataWithLastLoad[x] = new bool[m_heightInCells];
        foreach (var cell in saved?.m_cellsData ?? [])
            if (InBounds(cell.m_xIndex, cell.m_yIndex)) CellsThatHadSaveDataWithLastLoad[cell.m_xIndex][cell.m_yIndex] = true;
    }

    /// <summary>In levels the land under fog is there from the start; in a camp it comes when the fog lifts.</summary>
    bool HasLandAt(int x, int y) => m_fogMap!.IsClearAt(x, y) || m_ownerLevel!.Data is { IsAHomeArea: false, IsDemonIsland: false };

    async Task LayGround()
    {
        m_totalCellCount = 0;
        for (int x = 0; x < m_widthInCells; x++)
        {
            for (int y = 0; y < m_heightInCells; y++)
            {
                if (m_mapData!.Ground[x][y] is not { PrefabName: { } template }) continue;

                m_totalCellCount++;
                if (!HasLandAt(x, y) || IsIslandLandingPlace(x, y)) continue;
                if (await UPoolCache.Instance.PopCell(LandTemplate(template)) is not { } cell) continue;

                cell.Node.Attach(Node);             // the land leaves with its board
                AddCell(cell, x, y);
            }
            await Wait.Breath;
        }
    }

    static string LandTemplate(string name) => Game.InAHomeArea ? MapElementsManager.LoadLandCellPrefabName(name) : name;

    /// <summary>Six cells of the camp make room for the island once it has come.</summary>
    static bool IsIslandLandingPlace(int x, int y) =>
        Game.InHomeCampArea && x is 38 or 39 && y is >= 2 and <= 4 && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland2);

    void LayDeadLand()
    {
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
            {
                if (m_mapData!.Death[x][y] is not { } tile) continue;

                if (tile.IsStartingCameraLocation)
                {
                    m_cameraLocationFoundInMapFile = true;
                    if (SaveData_Level.CurrentLoadedData == null) CameraManager.Instance.CenterAt(MapGridToWorld(x, y));
                }
                else if (!CellsThatHadSaveDataWithLastLoad[x][y] && GetCell(x, y) is { } cell) cell.MakeDead(tile.DeadLevelValue);
            }
    }

    void GatherLevelEggs()
    {
        foreach (var column in m_mapData!.Entities)
            foreach (var tile in column)
                if (MatchObjectDefinition.TryGetValue(tile?.PrefabName, out var def) && def.IsEgg && def.HasCategory(CategoryID.Eggs) && !LevelEggPrefabNames.Contains(def.PrefabName))
                    LevelEggPrefabNames.Add(def.PrefabName);
    }

    async Task PlaceObjectsOfTheMap()
    {
        for (int x = 0; x < m_widthInCells; x++)
        {
            for (int y = 0; y < m_heightInCells; y++)
                if (m_mapData!.Entities[x][y] is { IsFiller: false } tile && m_fogMap!.IsClearAt(x, y) && ShouldLoadObject(tile, x, y)) PlaceObject(tile, x, y);
            await Wait.Breath;
        }
    }

    /// <summary>What the player has seen comes from the save, except for things that are never saved.</summary>
    bool ShouldLoadObject(TiledTile tile, int x, int y) =>
        !CellsThatHadSaveDataWithLastLoad[x][y] || MatchObjectDefinition.TryGetValue(tile.PrefabName, out var def) && !def.Saves && GetMetaCell(x, y, def.WidthInTiles, def.HeightInTiles) is { Occupied: false };

    /// <summary>In a place that is taken it comes to lie as near as it can.</summary>
    DrawnObject? PlaceObject(TiledTile tile, int x, int y)
    {
        if (!MatchObjectDefinition.TryGetValue(tile.PrefabName, out var def)) { Log.Error($"{m_ownerLevel!.ID}, place {x},{y}: there is no object \"{tile.PrefabName}\""); return null; }
        if (m_ownerLevel!.Data is { TimesWon: > 0 } && MatchObjectDefinition.TryGetValue(def.WinProxyPrefabName, out var afterWin)) def = afterWin;
        if (GetCell(x, y) == null) { Log.Error($"{m_ownerLevel!.ID}, place {x},{y}: {def} has no ground"); return null; }

        try
        {
            var place = new MetaCell(this, x, y, def.WidthInTiles, def.HeightInTiles);
            if (m_mapData!.Keyholes[x][y] is { } keyhole)
            {
                CloudDungeon.MakeCellKeyhole(place, keyhole.FogGroup, def);
                return null;
            }
            if (!place.Occupied) return def.PlaceIn(place, isLevelLoad: true);

            DrawnObject.CreateInFreeCell(def.PrefabName, searchCenter: new(place.Center, 0)).Forget();
        }
        catch (Exception error) { Log.Error(error, $"{m_ownerLevel!.ID}, place {x},{y}, {def}:"); }
        return null;
    }

    /// <summary>What the lock of this mist asks for, also while the lock itself lies under other mist.</summary>
    public MatchObjectDefinition? KeyOf(FogGroupID mist)
    {
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (m_mapData?.Keyholes[x][y]?.FogGroup == mist) return MatchObjectDefinition.GetDefinition(m_mapData.Entities[x][y]?.PrefabName);
        return null;
    }

    void PlaceCamera(LevelData level)
    {
        if (level.IsOnlyLevel && !level.HasStartCameraVars)
        {
            ShowWholeIslet();
            return;
        }
        if (!m_cameraLocationFoundInMapFile) CameraManager.Instance.CenterAt(level.HasStartCameraVars ? new(level.StartCameraVars.X, level.StartCameraVars.Y) : new(CenterX, CenterY));
        if (!level.HasStartCameraVars) return;

        float zoom = level.StartCameraVars.Z;
        if (Screen.Width * 3 <= Screen.Height * 4) zoom = level.StartZoom4x3Override > 0 ? level.StartZoom4x3Override : zoom * ZoomOnNarrowScreens;
        CameraManager.Instance.Zoom = zoom;
    }

    /// <summary>As near as it fits between the goals at the left, the counters above and the buttons below.</summary>
    void ShowWholeIslet()
    {
        float screen = (float)Screen.Width / Screen.Height;
        float width = (m_bounds.Size.X + CellWidth) / FreeWidth, height = (m_bounds.Size.Y + CliffHeight) / FreeHeight;
        float zoom = MathF.Max(NearestView, MathF.Max(height, width / screen) / 2);
        var middle = new Vector2(CenterX + CellWidth / 2 - GoalsWidth * zoom * screen, CenterY);
        CameraManager.Instance.Zoom = zoom;
        CameraManager.Instance.CenterAt(middle);
    }
}
