namespace Nimbrook;

// The camp, the island and events have up to three chains of goals, of which each shows one at a time.
public sealed partial class LevelData
{
    public List<Goal>? GoalChainA => GoalChain(GoalChainID.A);
    public List<Goal>? GoalChainB => GoalChain(GoalChainID.B);
    public List<Goal>? GoalChainC => GoalChain(GoalChainID.C);
    public bool HasAnyGoalChains => GoalChainTotalCount > 0;
    public int GoalsCompleteInCurrentStarSet => CountComplete(ActiveStarGoals);

    public List<Goal>? GoalChain(GoalChainID chain) => ChainGoals.GetValueOrDefault(chain);
    public int GoalChainCount(GoalChainID chain) => GoalChain(chain)?.Count ?? 0;
    public int GoalsCompleteInChain(GoalChainID chain) => GoalChain(chain) is { } goals ? CountComplete(goals) : 0;
    public bool HasUncompletedGoals(GoalChainID chain) => GoalsCompleteInChain(chain) < GoalChainCount(chain);
}
