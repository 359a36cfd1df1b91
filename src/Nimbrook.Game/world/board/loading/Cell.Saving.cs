/*
 * Turns a cell into a save record and back, with the fog group and key object kept as names.
 */
namespace Nimbrook;

public sealed partial class Cell
{
    public SaveData_Cell GetSaveDataObject() => new()
    {
        m_xIndex = m_xIndex,
        m_yIndex = m_yIndex,
        m_exists_deathComponent = Dead,
        m_deathSaveData = Dead ? m_deathComponent!.GetSaveDataObject() : null,
        m_isKeyhole = IsKeyhole,
        m_isUnlocked = IsUnlocked,
        m_keyedFogGroupIdName = IsKeyhole ? KeyedFogGroupId.ToString() : null,
        m_keyObjectPrefabName = KeyObjectDefinition?.PrefabName,
    };

    public void InitFromLoadedData(SaveData_Cell record)
    {
        // The component must be on the cell before its saved state can be read into it.
        if (record.m_exists_deathComponent && record.m_deathSaveData != null) m_board.AddDeathComponentToCell(this)!.InitFromSaveData(record.m_deathSaveData);
        IsUnlocked = record.m_isUnlocked;
        if (!record.m_isKeyhole) return;

        IsKeyhole = true;
        // A missing or unknown group name ends as NONE instead of failing the load.
        KeyedFogGroupId = Enum.TryParse(record.m_keyedFogGroupIdName, out FogGroupID group) ? group : FogGroupID.NONE;
        KeyObjectDefinition = MatchObjectDefinition.GetDefinition(record.m_keyObjectPrefabName);
    }
}
