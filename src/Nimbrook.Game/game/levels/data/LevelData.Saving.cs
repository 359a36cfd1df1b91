/*
 * Hands NotBuilt.Yet a new SaveData_LevelStats at each call as the answer.
 */
namespace Nimbrook;

public sealed partial class LevelData
{
    public SaveData_LevelStats GetSaveDataObject() => NotBuilt.Yet("what the player achieved in a level", new SaveData_LevelStats());
}
