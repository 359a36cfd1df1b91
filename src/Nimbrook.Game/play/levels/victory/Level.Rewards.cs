using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

// The last step of a victory: it counts, and the level is over. All of it is written at once.
public sealed partial class Level
{
    const string LastRewardedLevel = "Record_Level_GetReward_Index";   // place of the first-time level whose first reward was taken last

    /// <summary>The player wants the next islet or round at once, not the camp.</summary>
    public bool GoesOn;

    bool isWithoutRecord;                                   // won by a program that kept no victories, or on another device

    /// <summary>The choice of rewards is over, or there was none. Works once.</summary>
    public void BringHomeMenuDone()
    {
        if (m_state != LevelStateID.Complete || m_completedState == LevelCompleteStateID.ReturnToWorldMap) return;

        m_completedState = LevelCompleteStateID.ReturnToWorldMap;
        GoHomeWithVictory();
    }

    void GoHomeWithVictory()
    {
        bool isFirstWin = !Data!.EverCompleted;
        try
        {
            CreditVictory(isFirstWin);
            Game.Instance.DeleteCurrentLevel = true;
        }
        catch (Exception error) { Log.Error(error, "at the end of a victory"); }     // it stays written as won, and the next visit ends it

        if (GoesOn && (Data.IsChallenge ? Data : LevelManager.Instance.NextIslet(Data)) is { } next && LevelManager.Instance.EnterLevelAndChargeEnergy(next.LevelID))
        {
            next.IsNextRound = next == Data;
            AndroidBackPathItem.LevelJustWonOrLost(ID);
            return;
        }
        if (!Data.IsChallenge && (!isFirstWin || !Data.LeadsHome)) LevelManager.Instance.ShowChooserAtHome(Data);
        AndroidBackPathItem.LevelJustWonOrLost(ID);
        Game.Instance.Request_LoadHome(false);
    }

    void CreditVictory(bool isFirstWin)
    {
        var gifts = CountVictory(isFirstWin).Concat(StarGifts).Select(static name => new GoodsData(GoodsType.Item, name, 1)).ToList();
        if (isFirstWin) NewTutorTaskSystem.Instance.LevelIsWon(Data!);
        TellTasks(Data!);

        App.Settings.Transaction(() =>
        {
            Rewards.Give(gifts, RewardFromType.None, RewardPlace.Home.InOrb);
            var records = QmSaveLoad.MakeEssentials();
            records[QmSaveLoad.GetLevelStatsFileName(ID)] = Data!.GetSaveDataObject();
            QmSaveLoad.SaveTogether(records, QmSaveLoad.GetLevelFileName(ID), LevelWin.Key);
            LevelDataManager.AlignSets();
        });
        IsDeleted = true;
        QmAnalyticsHelper.TrackRoad(Data!, isFirstWin);
    }

    /// <summary>Each win, in the transaction that stores it.</summary>
    internal static void TellTasks(LevelData won)
    {
        GameTaskHandler.TryTriggerAction(GameActionTypeID.CompleteLevel);
        if (won.IsChallenge) GameTaskHandler.TryTriggerAction(GameActionTypeID.CompleteChallengeLevel);
    }

    /// <summary>Returns what the player gets for it, by name.</summary>
    List<string> CountVictory(bool isFirstWin)
    {
        var gifts = new List<string>();
        if (isFirstWin && isWithoutRecord && LocalSaveManager.GetInt(LastRewardedLevel, 0) != Data!.LevelIndex) gifts.AddRange(FirstCreatures);
        for (int times = isFirstWin ? 2 : 1; times > 0; times--)    // the first win counts twice for these
            if (Data!.CountWinForProgressReward() is { } reward) gifts.Add(reward);

        Data!.KeepStars();
        Data.TimesWon = Math.Max(Data.TimesWon, Win!.WinNumber);
        Data.HighScore = Math.Max(Data.HighScore, Points);
        if (Data.BestTime <= 0 || PlayerTime < Data.BestTime) Data.BestTime = PlayerTime;
        Data.TimesExitedWithoutEnd = 0;
        return gifts;
    }

    /// <summary>What the stars have dropped here, or were about to, and nobody has opened. After the first islet there is no room for it at home.</summary>
    IEnumerable<string> StarGifts
    {
        get
        {
            if (Data!.LevelIndex == 1) yield break;

            foreach (var thing in DrawnObject.GetAllDrawnObjects())
                if (thing.m_metaCell is not null && (thing.HasCategory(CategoryID.NormalFallenStars) || thing.GetPrefabName == PrefabDB.kPrefabName_PurpleStar)) yield return thing.GetPrefabName!;
            foreach (var goal in Data.ActiveStarGoals)
                if (goal is { Complete: true, Receive: false } && goal.GetNormalRewardPrefab() is { Length: > 0 } gift) yield return gift;
        }
    }

    /// <summary>The first levels always bring a creature, even when their choice of rewards was lost.</summary>
    string[] FirstCreatures => ID switch
    {
        Consts.LEVEL_START_1 or Consts.LEVEL_START_1B => ["Dragon_Grass_0"],
        Consts.LEVEL_START_2 or Consts.LEVEL_START_3 or Consts.LEVEL_START_4 or Consts.LEVEL_START_2B or Consts.LEVEL_START_3B or Consts.LEVEL_START_4B => ["Dragon_Rock_0"],
        "Level_1_4_Challenge" or "Level_2_1B_Challenge" => ["Dragon_Grass_1_Root", "Dragon_Grass_1_Root"],
        _ => [],
    };

    /// <summary>Called when the reward in the first place was taken.</summary>
    internal void RememberFirstReward()
    {
        if (Data is { EverCompleted: false, LevelIndex: <= 4 }) LocalSaveManager.SetInt(LastRewardedLevel, Data.LevelIndex);
    }
}
