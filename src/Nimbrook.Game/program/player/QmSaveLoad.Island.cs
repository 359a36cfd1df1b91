/*
 * Registers the island's stats, level and progress as saved records, none of which goes with the
 * game, and reads the stats in the home's format.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string ISLAND_STATS = "_islandStats";

    static readonly SavedRecord
        islandStats = Add(new(ISLAND_STATS, Travels: false, GoesWithGame: false)),
        island = Add(new(Consts.LEVEL_ISLAND, GoesWithGame: false)),
        islandProgress = Add(new(Consts.LEVEL_ISLAND + Stats, GoesWithGame: false));

    public static SaveData_HomeStats? LoadIslandStats() => Load<SaveData_HomeStats>(ISLAND_STATS);
}
