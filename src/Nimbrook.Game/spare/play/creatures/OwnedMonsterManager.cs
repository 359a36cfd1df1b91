/*
 * Asks IsIn about the owned records until one matches; owning none gives false.
 */
namespace Nimbrook;

public static partial class OwnedMonsterManager
{
    public static bool HaveMonstersInCurrentLevel(string levelId) => owned.Values.Any(record => IsIn(levelId, record));
}
