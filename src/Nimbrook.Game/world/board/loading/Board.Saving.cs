/*
 * Gates saving on an existing board whose m_cells have been set.
 */
namespace Nimbrook;

public sealed partial class Board
{
    public static bool IsValidToSave() => Exists && Instance.m_cells != null;
    public SaveData_Board GetSaveDataObject() => NotBuilt.Yet("saving a board", new SaveData_Board());
}
