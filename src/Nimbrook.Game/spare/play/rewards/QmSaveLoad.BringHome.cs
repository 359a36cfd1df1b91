/*
 * Saves and deletes bring-home data under one key, so clearing removes what was saved.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveBringHomeData(SaveData_BringHome data) => Save(BRING_HOME, data);
    public static void ClearBringHomeData() => LocalSaveManager.DeleteKey(BRING_HOME);
}
