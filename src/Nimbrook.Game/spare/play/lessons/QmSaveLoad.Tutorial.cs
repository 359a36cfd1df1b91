/*
 * Deletes the tutorial's save by its key, leaving objects in memory as they are.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void ClearTutorialData() => LocalSaveManager.DeleteKey(TUTORIAL);
}
