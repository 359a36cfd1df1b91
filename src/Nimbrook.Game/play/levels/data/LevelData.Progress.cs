namespace Nimbrook;

public sealed partial class LevelData
{
    SaveData_LevelStats saved = new();

    public ref int TimesWon => ref saved.m_timesWon;
    public ref int TimesLost => ref saved.m_timesLost;
    public ref int MaxStarsAchieved => ref saved.m_maxStarsAchieved;
    public ref int StarsOfBestVisit => ref saved.m_starsOfBestVisit;        // a bit for each star goal: those of MaxStarsAchieved
    public ref int HighScore => ref saved.m_highScore;
    public ref float BestTime => ref saved.m_bestTime;                      // seconds, 0 as long as it was never won
    public ref int TimesWonSinceLastReward => ref saved.m_timesWonSinceLastReward;
    public ref int NumProgressRewardsCollected => ref saved.m_numProgressRewardsCollected;
    public ref int TimesExitedWithoutEnd => ref saved.m_timesExitedWithoutEnd;

    public SaveData_HomeStats? HomeStats;       // only of the camp and the island
    public string RewardPrefabNameEarned = "";  // locked in when the level was won

    public bool EverCompleted => TimesWon > 0;
    public int TimesPlayed => TimesWon + TimesLost;
    public int ChallengeStars => Math.Min(TimesWon, 3);
    public int CombinedStarTotal => MaxStarsAchieved + (IsChallenge ? ChallengeStars : 0);
    public int DisplayStars => IsChallenge ? ChallengeStars : MaxStarsAchieved;
    public int MaxStars => IsOnlyLevel ? ActiveStarGoals.Count : GoalChainTotalCount;
    public bool HasEmptyStar => CombinedStarTotal < MaxStars + (IsChallenge ? 3 : 0);

    /// <summary>By its place among the star goals. Older camps only know how many there were: then it is the first ones.</summary>
    public bool HasStarOf(int goal) => EverCompleted && !HasEmptyStar || (StarsOfBestVisit == 0 ? goal < MaxStarsAchieved : (StarsOfBestVisit >> goal & 1) != 0);

    /// <summary>The level was won: the stars of this visit count when there were never more.</summary>
    public void KeepStars()
    {
        int stars = GetNumStarGoalsComplete();
        if (stars < MaxStarsAchieved) return;

        (MaxStarsAchieved, StarsOfBestVisit) = (stars, 0);
        for (int goal = 0; goal < ActiveStarGoals.Count; goal++)
            if (ActiveStarGoals[goal].Complete) StarsOfBestVisit |= 1 << goal;
    }

    void LoadSaveFileData() => saved = QmSaveLoad.LoadLevelStats(LevelID) ?? saved;

    /// <summary>A copy: the game goes on while it is written.</summary>
    public SaveData_LevelStats GetSaveDataObject() => saved.Copy();
    public void InitWithSaveFileData(SaveData_LevelStats data) => saved = data;
}
