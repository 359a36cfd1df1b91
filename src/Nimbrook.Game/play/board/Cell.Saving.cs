using System.Runtime.CompilerServices;
using static System.Runtime.CompilerServices.MethodImplOptions;

namespace Nimbrook;

public sealed partial class Cell
{
    [MethodImpl(AggressiveOptimization)]
    public SaveData_Cell GetSaveDataObject()
    {
        var record = PlaceRecords.Cell();
        record.m_xIndex = m_xIndex;
        record.m_yIndex = m_yIndex;
        record.m_exists_deathComponent = Dead && m_deathComponent!.DeadEnoughToSave;
        record.m_deathSaveData = record.m_exists_deathComponent ? m_deathComponent!.GetSaveDataObject() : null;
        record.m_isKeyhole = IsKeyhole;
        record.m_isUnlocked = IsUnlocked;
        record.m_keyedFogGroupIdName = IsKeyhole ? KeyedFogGroupId.ToString() : null;
        record.m_keyObjectPrefabName = KeyObjectDefinition?.PrefabName;
        return record;
    }

    /// <summary>With a tile, the map is another one than when the cell was saved.</summary>
    public void InitFromLoadedData(SaveData_Cell record, TiledTile? newTile = null)
    {
        if (record.m_exists_deathComponent && record.m_deathSaveData != null)
        {
            var death = m_board.AddDeathComponentToCell(this);
            if (newTile != null) death.InitFromSaveAndReload(record.m_deathSaveData, newTile.DeadLevelValue, Node);
            else death.InitFromSave(record.m_deathSaveData, Node, m_board.m_mapData?.Death[m_xIndex][m_yIndex]?.DeadLevelValue);
            m_board.UpdateLists(this);
        }
        IsUnlocked = record.m_isUnlocked;
        if (!record.m_isKeyhole) return;

        IsKeyhole = true;
        KeyedFogGroupId = Enum.TryParse(record.m_keyedFogGroupIdName, out FogGroupID group) ? group : FogGroupID.NONE;
        KeyObjectDefinition = MatchObjectDefinition.GetDefinition(record.m_keyObjectPrefabName);
    }
}
