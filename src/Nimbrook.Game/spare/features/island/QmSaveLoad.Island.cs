/*
 * Writes the island's statistics under their own save key.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveIslandStats(SaveData_HomeStats data) => Save(ISLAND_STATS, data);
}
