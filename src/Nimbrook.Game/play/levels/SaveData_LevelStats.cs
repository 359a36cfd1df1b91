using System.Globalization;
using Keys = Nimbrook.SyncData_LevelStats.Keys;

namespace Nimbrook;

/// <summary>What the player achieved in one level so far, in a save.</summary>
public sealed partial class SaveData_LevelStats : SaveRecord<SyncData_LevelStats>
{
    public int m_timesWon, m_timesLost, m_maxStarsAchieved, m_highScore;
    public float m_bestTime;   // seconds
    public int m_timesWonSinceLastReward, m_numProgressRewardsCollected;
    public int m_timesExitedWithoutEnd;
    public int m_starsOfBestVisit;   // a bit for each goal

    public SaveData_LevelStats Copy() => (SaveData_LevelStats)MemberwiseClone();

    protected override void Fields(RecordFields f) => f
        .Value(Keys.TimesWon, ref m_timesWon).Value(Keys.TimesLost, ref m_timesLost).Value(Keys.MaxStarsAchieved, ref m_maxStarsAchieved)
        .Value(Keys.HighScore, ref m_highScore).Value(Keys.BestTime, ref m_bestTime)
        .Value(Keys.TimesWonSinceLastReward, ref m_timesWonSinceLastReward).Value(Keys.NumProgressRewardsCollected, ref m_numProgressRewardsCollected)
        .Value(Keys.TimesExitedWithoutEnd, ref m_timesExitedWithoutEnd).Value(Keys.StarsOfBestVisit, ref m_starsOfBestVisit);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"m_timesWon: {m_timesWon}, m_timesLost: {m_timesLost}, m_maxStarsAchieved: {m_maxStarsAchieved}, "
        + $"m_highScore: {m_highScore}, m_bestTime: {m_bestTime}, m_timesWonSinceLastReward: {m_timesWonSinceLastReward}, "
        + $"m_numProgressRewardsCollected: {m_numProgressRewardsCollected}, m_timesExitedWithoutEnd: {m_timesExitedWithoutEnd}, "
        + $"m_starsOfBestVisit: {m_starsOfBestVisit}");
}

public sealed class SyncData_LevelStats : KeyedSyncObject<SyncData_LevelStats.Keys>
{
    public enum Keys { TimesWon, TimesLost, MaxStarsAchieved, HighScore, BestTime, TimesWonSinceLastReward, NumProgressRewardsCollected, TimesExitedWithoutEnd, StarsOfBestVisit }
}
