/*
 * Leaves the decision whether a key fits to the keyhole's cell.
 */
namespace Nimbrook;

public static partial class CloudDungeon
{
    public static bool FitsKeyhole(DrawnObject key, Cell keyhole) => keyhole.FitsKeyhole(key);
}
