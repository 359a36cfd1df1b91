/*
 * Saves under the MONSTERS key, which SaveData_OwnedMonsters also names in its OldFile attribute.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveMonsters(SaveData_OwnedMonsters data) => Save(MONSTERS, data);
}
