/*
 * Answers requests for save records through NotBuilt.Yet, handing it a new SaveData_Level or, for
 * the two sets of figures, null.
 */
namespace Nimbrook;

public sealed partial class Level
{
    public SaveData_Level GetSaveDataObject() => NotBuilt.Yet("saving a level", new SaveData_Level());
    public ISyncObject? GetHomeStatsSaveDataObject() => NotBuilt.Yet<ISyncObject?>("figures of the camp", null);
    public ISyncObject? GetIslandStatsSaveDataObject() => NotBuilt.Yet<ISyncObject?>("figures of the island", null);
}
