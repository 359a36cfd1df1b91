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

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.TimesWon, m_timesWon);
        to.Set(Keys.TimesLost, m_timesLost);
        to.Set(Keys.MaxStarsAchieved, m_maxStarsAchieved);
        to.Set(Keys.HighScore, m_highScore);
        to.Set(Keys.BestTime, m_bestTime);
        to.Set(Keys.TimesWonSinceLastReward, m_timesWonSinceLastReward);
        to.Set(Keys.NumProgressRewardsCollected, m_numProgressRewardsCollected);
        to.Set(Keys.TimesExitedWithoutEnd, m_timesExitedWithoutEnd);
        to.Set(Keys.StarsOfBestVisit, m_starsOfBestVisit);
    }

    public override void Import(QmSyncObject data)
    {
        m_timesWon = data.GetInt(Keys.TimesWon);
        m_timesLost = data.GetInt(Keys.TimesLost);
        m_maxStarsAchieved = data.GetInt(Keys.MaxStarsAchieved);
        m_highScore = data.GetInt(Keys.HighScore);
        m_bestTime = data.GetFloat(Keys.BestTime);
        m_timesWonSinceLastReward = data.GetInt(Keys.TimesWonSinceLastReward);
        m_numProgressRewardsCollected = data.GetInt(Keys.NumProgressRewardsCollected);
        m_timesExitedWithoutEnd = data.GetInt(Keys.TimesExitedWithoutEnd);
        m_starsOfBestVisit = data.GetInt(Keys.StarsOfBestVisit);
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"m_timesWon: {m_timesWon}, m_timesLost: {m_timesLost}, m_maxStarsAchieved: {m_maxStarsAchieved}, m_highScore: {m_highScore}, m_bestTime: {m_bestTime}, m_timesWonSinceLastReward: {m_timesWonSinceLastReward}, m_numProgressRewardsCollected: {m_numProgressRewardsCollected}, m_timesExitedWithoutEnd: {m_timesExitedWithoutEnd}, m_starsOfBestVisit: {m_starsOfBestVisit}");
}

public sealed class SyncData_LevelStats : KeyedSyncObject<SyncData_LevelStats.Keys>
{
    public enum Keys { TimesWon, TimesLost, MaxStarsAchieved, HighScore, BestTime, TimesWonSinceLastReward, NumProgressRewardsCollected, TimesExitedWithoutEnd, StarsOfBestVisit }
}
