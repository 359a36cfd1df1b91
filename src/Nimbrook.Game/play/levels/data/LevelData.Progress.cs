namespace Nimbrook;

public sealed partial class LevelData
{
    public int TimesWon, TimesLost, MaxStarsAchieved, HighScore, TimesWonSinceLastReward, NumProgressRewardsCollected, TimesExitedWithoutEnd;
    public int StarsOfBestVisit;                // a bit for each star goal: those of MaxStarsAchieved
    public float BestTime;                      // seconds, 0 as long as it was never won
    public SaveData_HomeStats? HomeStats;       // only of the camp and the island
    public string RewardPrefabNameEarned = "";  // locked in when the level was won

    public bool EverCompleted => TimesWon > 0;
    public int TimesPlayed => TimesWon + TimesLost;
    public int ChallengeStars => Math.Min(TimesWon, 3);
    public int CombinedStarTotal => MaxStarsAchieved + (IsChallenge ? ChallengeStars : 0);
    public int DisplayStars => IsChallenge ? ChallengeStars : MaxStarsAchieved;
    public int MaxStars => IsOnlyLevel ? ActiveStarGoals.Count : GoalChainTotalCount;
    public bool HasEmptyStar => CombinedStarTotal < MaxStars + (IsChallenge ? 3 : 0);

    /// <summary>By its place among the star goals.</summary>
    public bool HasStarOf(int goal) => EverCompleted && !HasEmptyStar || (StarsOfBestVisit >> goal & 1) != 0;

    /// <summary>The level was won: the stars of this visit count when there were never more.</summary>
    public void KeepStars()
    {
        int stars = GetNumStarGoalsComplete();
        if (stars < MaxStarsAchieved) return;

        (MaxStarsAchieved, StarsOfBestVisit) = (stars, 0);
        for (int goal = 0; goal < ActiveStarGoals.Count; goal++)
            if (ActiveStarGoals[goal].Complete) StarsOfBestVisit |= 1 << goal;
    }

    void LoadSaveFileData()
    {
        if (QmSaveLoad.LoadLevelStats(LevelID) is { } stats) InitWithSaveFileData(stats);
    }

    public SaveData_LevelStats GetSaveDataObject() => new()
    {
        m_timesWon = TimesWon,
        m_timesLost = TimesLost,
        m_maxStarsAchieved = MaxStarsAchieved,
        m_highScore = HighScore,
        m_bestTime = BestTime,
        m_timesWonSinceLastReward = TimesWonSinceLastReward,
        m_numProgressRewardsCollected = NumProgressRewardsCollected,
        m_timesExitedWithoutEnd = TimesExitedWithoutEnd,
        m_starsOfBestVisit = StarsOfBestVisit,
    };

    public void InitWithSaveFileData(SaveData_LevelStats data)
    {
        TimesWon = data.m_timesWon;
        TimesLost = data.m_timesLost;
        MaxStarsAchieved = data.m_maxStarsAchieved;
        HighScore = data.m_highScore;
        BestTime = data.m_bestTime;
        TimesWonSinceLastReward = data.m_timesWonSinceLastReward;
        NumProgressRewardsCollected = data.m_numProgressRewardsCollected;
        TimesExitedWithoutEnd = data.m_timesExitedWithoutEnd;
        StarsOfBestVisit = data.m_starsOfBestVisit;
    }
}
