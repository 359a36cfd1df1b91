/*
 * Lays out a level's statistics for formats 1 to 4, including fields that have since been dropped.
 */
namespace Nimbrook;

public sealed partial class SaveData_LevelStats : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        f.Format(4).Value(ref m_timesWon).Value(ref m_timesLost).Value(ref m_maxStarsAchieved).Value(ref m_highScore).Value(ref m_bestTime);
        // Formats 1 and 2 hold three dropped values here, which must be stepped over to reach what
        // follows.
        if (f.IsBefore(3)) f.Gone<byte>().GoneList<string>().Gone<int>();
        f.Since(2).Value(ref m_timesWonSinceLastReward).Value(ref m_numProgressRewardsCollected).Since(4).Value(ref m_timesExitedWithoutEnd);
        // Older records lack this count, so it starts at 1.
        if (f.IsBefore(4)) m_timesExitedWithoutEnd = 1;
    }
}
