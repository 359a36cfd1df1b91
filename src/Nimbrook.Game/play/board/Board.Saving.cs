using System.Runtime.CompilerServices;
using static System.Runtime.CompilerServices.MethodImplOptions;

namespace Nimbrook;

public sealed partial class Board
{
    /// <summary>What could not be restored stays in the save until a version of the game can.</summary>
    readonly List<SaveData_DrawnObject> notUnderstood = [];
    readonly List<SaveData_Cell> cellsElsewhere = [];           // the same for land that is not on this version's map

    public static bool IsValidToSave() => Exists && Instance.m_cells != null;

    /// <summary>Cells under fog are left out: they come from the map again.</summary>
    [MethodImpl(AggressiveOptimization)]
    public SaveData_Board GetSaveDataObject()
    {
        var cells = PlaceRecords.Cells();
        cells.AddRange(cellsElsewhere);                 // first: of two for one place the later counts
        foreach (var column in m_cells!)
            foreach (var cell in column)
                if (cell is { Fogged: false }) cells.Add(cell.GetSaveDataObject());
        foreach (var cell in Brook)
            if (!cell.Fogged) cells.Add(cell.GetSaveDataObject());       // so that the mist stays away from it
        return new() { m_cellsData = cells, m_fogMapData = m_fogMap?.GetSaveDataObject() };
    }

    public IReadOnlyList<SaveData_DrawnObject> RecordsToKeep => notUnderstood;

    void LoadSavedCells(List<SaveData_Cell> saved)
    {
        cellsElsewhere.Clear();
        bool isHome = m_ownerLevel!.ID == Consts.LEVEL_HOME, isNewMap = isHome && LevelManager.SetNewHomeName;
        foreach (var record in saved)
            if (IsUsable(record.m_xIndex, record.m_yIndex)) m_cells![record.m_xIndex][record.m_yIndex]!.InitFromLoadedData(record, isNewMap ? m_mapData!.Death[record.m_xIndex][record.m_yIndex] : null);
            else if (record.m_xIndex != ColumnOfBrook)
            {
                Log.Warn($"{m_ownerLevel!.ID}: the saved cell {record.m_xIndex},{record.m_yIndex} is not on the map any more");
                cellsElsewhere.Add(record);
            }
        if (isHome) LevelManager.SetNewHomeName = false;
    }

    async Task LoadSavedObjects(List<SaveData_DrawnObject> saved)
    {
        notUnderstood.Clear();
        foreach (var record in saved)
        {
            try
            {
                if (await DrawnObject.LoadFromSave_Entity(record) == null) notUnderstood.Add(record);
            }
            catch (Exception error)
            {
                Log.Error(error, $"{m_ownerLevel!.ID}, restoring {record.m_prefabName}:");
                notUnderstood.Add(record);
            }
            await Wait.Breath;
        }
    }
}
