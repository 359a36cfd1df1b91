/*
 * Collects keys and actions in staged lists; nothing is deleted or run here.
 */
namespace Nimbrook;

public static partial class LocalSaveManager
{
    public static void SetTempDeleteList(string key) => stagedDeletions.Add(key);
    public static void SetTempActionList(Action action) => stagedActions.Add(action);
}
