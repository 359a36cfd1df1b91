/*
 * Saves a level under a file name made from its ID, passing fullCondition on.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveLevelData(SaveData_Level data, string levelId, bool fullCondition) => Save(GetLevelFileName(levelId), data, fullCondition: fullCondition);
}
