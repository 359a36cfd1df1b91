namespace Nimbrook;

// The camp, the island and events have up to three chains of goals, of which each shows one at a time.
public sealed partial class LevelData
{
    public bool IsALevel => !IsAHomeArea;
    public bool IsEventLevel_Type1_ResourceCollection => EventType == EventTypeID.Type1_ResourceCollection;
    public bool IsEventLevel_Type2_ScorePuzzle => EventType == EventTypeID.Type2_ScorePuzzle;
    public bool IsLevelStart1 => LevelID == Consts.LEVEL_START_1;
    public bool HasSkorvinTower => SkorvinTowerID != "";
    public bool HasTomeTip => TomeTipID != "";
    public string NameOnMap => Text(M_LocKey_OnMap);
    public string M_LocKey_OnMap => mapNameKey != "" ? mapNameKey : bannerKey;
    public List<string> UnlockIDs => [.. unlocks];

    public List<Goal>? GoalChainA => GoalChain(GoalChainID.A);
    public List<Goal>? GoalChainB => GoalChain(GoalChainID.B);
    public List<Goal>? GoalChainC => GoalChain(GoalChainID.C);
    public bool HasAnyGoalChains => GoalChainTotalCount > 0;
    public int GoalsCompleteInCurrentStarSet => CountComplete(ActiveStarGoals);

    public List<Goal>? GoalChain(GoalChainID chain) => ChainGoals.GetValueOrDefault(chain);
    public int GoalChainCount(GoalChainID chain) => GoalChain(chain)?.Count ?? 0;
    public int GoalsCompleteInChain(GoalChainID chain) => GoalChain(chain) is { } goals ? CountComplete(goals) : 0;
    public bool HasUncompletedGoals(GoalChainID chain) => GoalsCompleteInChain(chain) < GoalChainCount(chain);

    /// <summary>How hushed its place is: fully before the first win, not at all once it was won with every star.</summary>
    public int GetMapLocationDeadLevel()
    {
        int hushed = Component_FilledWithDeath.DeadLevels.Count, parts = MaxStars + 1;
        return MaxStars < 1 ? EverCompleted ? 0 : hushed : hushed * (parts - MaxStarsAchieved - (EverCompleted ? 1 : 0)) / parts;
    }
}
