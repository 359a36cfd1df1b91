namespace Nimbrook;

/// <summary>What is to be done on another land.</summary>
/// <param name="Place">The key of its name.</param>
public sealed record Errand(string Place, Func<bool> IsOpen, Action Go);

/// <summary>Something to do for a star: so often, with such things.</summary>
public sealed partial class Goal
{
    const float SecondsUntilSave = 1;
    const int HighestPrice = 88888888;

    // from its row
    public string LevelID = "", LocalID = "";           // the second is unique within its level
    public GameActionTypeID GoalType;                   // what counts
    public string PrefabName = "";                      // only with these things,
    public CategoryID TargetCategory;                   // or with things of this category; ANY: whatever it is
    public string IconPrefabName = "", RewardPrefabName = "";
    public int TimesToComplete = 1, SkipCostGems = -1;
    public GoalChainID ChainID = GoalChainID.NONE;
    public FogGroupID FogGroup;                         // the mist that it lifts
    public int OverrideStarRewardIndex = -1;            // from 0: the star that falls instead of the level's
    public bool ComesAgain;
    public bool IsFind;                                 // only a goal as long as the player has never had any of it
    public Errand? Errand;

    // how far the player is
    public int TimesDoneSoFar;
    public bool Complete, Receive;                      // done; and its reward is taken
    public bool EverViewed;

    internal string textKey = "", helpKey = "";

    /// <summary>It was found while nobody asked for it.</summary>
    public bool IsOver => Receive || IsFind && !Complete && MatchObjectDefinition.GetDefinition(PrefabName) is { IsKnown: true };

    public bool IsFogGoal => FogGroup != FogGroupID.NONE;
    public bool HasIcon => IconPrefabName != "";
    public string Icon => HasIcon ? IconPrefabName : PrefabName;
    public bool CanPayToSkip => SkipCostGems > 0;

    /// <summary>What the player sees of it. Something new is either there or not, so he sees how much there is of what it is made of.</summary>
    public (int Done, int Needed) Progress => IsFind && Errand == null && !Complete ? Wishes.PartsFor(this) : (TimesDoneSoFar, TimesToComplete);

    public string CountLabelText => $"{TimesDoneSoFar} / {TimesToComplete}";

    /// <summary>Its place among the goals that are shown now; below 0 for one that waits behind another.</summary>
    public int UIIndex => LevelDataManager.LevelData.TryGetValue(LevelID, out var level) ? level.ActiveStarGoals.IndexOf(this) : -1;

    public void SatisfyOnce() => SetSatisfactionCount(TimesDoneSoFar + 1);

    /// <summary>It may go down again, but what is complete stays complete.</summary>
    public void SetSatisfactionCount(int count)
    {
        count = Math.Min(count, TimesToComplete);
        if (count == TimesDoneSoFar && (Complete || count < TimesToComplete)) return;

        bool isProgress = count > TimesDoneSoFar;
        TimesDoneSoFar = count;
        if (!Complete && count == TimesToComplete) SetComplete();
        else if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.GoalProgressedButNotComplete(UIIndex, isProgress && GoalType is not (GameActionTypeID.Score or GameActionTypeID.HaveHealedLand), this);
    }

    /// <summary>In gems. Videos have lowered it.</summary>
    public int PriceToSkip => Math.Clamp(SkipCostGems - LocalDB.GetGoalWatchVideoReducedCost(LocalID), 0, HighestPrice);

    public void Skip()
    {
        TimesDoneSoFar = TimesToComplete;
        if (!Complete) SetComplete();
    }

    /// <summary>For goals that are bought.</summary>
    public void ForceComplete() => Complete = true;

    void SetComplete()
    {
        Complete = true;
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.CompleteGoal(UIIndex, this);
        Game.Instance.Alive()?.SaveLevelOrCamp(SecondsUntilSave, false);
    }

    /// <summary>The same once more.</summary>
    public Goal Again(int round)
    {
        var next = (Goal)MemberwiseClone();
        next.LocalID = $"{LocalID}+{round}";
        return next;
    }

    public void Reset()
    {
        Complete = Receive = EverViewed = false;
        TimesDoneSoFar = 0;
    }

    public SaveData_Goal GetSaveDataObject() => new() { m_localID = LocalID, m_timesDoneSoFar = TimesDoneSoFar, m_completed = Complete, m_received = Receive, m_everViewed = EverViewed };

    /// <summary>It may have asked for more then.</summary>
    public void InitFromSaveData(SaveData_Goal data)
    {
        (TimesDoneSoFar, Receive, EverViewed) = (Math.Min(data.m_timesDoneSoFar, TimesToComplete), data.m_received, data.m_everViewed);
        Complete = data.m_completed || data.m_timesDoneSoFar >= TimesToComplete && !IsFogGoal;
    }

    public override string ToString() => $"goal {LocalID} of {LevelID}";
}
