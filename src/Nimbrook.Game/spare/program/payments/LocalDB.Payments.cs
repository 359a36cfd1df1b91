/*
 * Keeps one number under the BlackFriday key; state and index both read it, so an update changes
 * both.
 */
namespace Nimbrook;

public static partial class LocalDB
{
    public static bool GetBlackFridayState() => IsOn(BlackFriday);
    public static int GetBlackFridayIndex() => LocalSaveManager.GetInt(BlackFriday, 0);
    public static void UpdateBlackFridayState(int stat) => LocalSaveManager.SetInt(BlackFriday, stat);
}
