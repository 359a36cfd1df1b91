using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// Whether its star can still be earned.
public sealed partial class Goal
{
    /// <summary>False only when it is certain: what lies there is too little to merge it from, and nothing there gives more.</summary>
    public bool CanStillBeDone => Complete || !(GoalType == GameActionTypeID.HealDeadLandWithMatch && IsAllAwake) && (DoesAnythingGiveMore() || MostMerges is not { } most || TimesDoneSoFar + most >= TimesToComplete);

    /// <summary>No land is hushed, none can come to light, and nobody is there who hushes it again.</summary>
    static bool IsAllAwake => Board.Exists && Board.Instance is { DeadCells.Count: 0, m_fogMap: null or { FogAreas.Count: 0 } } && EnemyDirector.Instance.Alive() is not { Scenario: not null };

    /// <summary>Of those that count, with what lies there; null when nobody can say.</summary>
    int? MostMerges => GoalType switch
    {
        GameActionTypeID.Create when PrefabName != "" => MostMergesInto(PrefabName, DiscoveryChain.k_MAX_CHAIN_PLANNED_FOR),
        GameActionTypeID.Match5Plus when TargetCategory == CategoryID.ANY => MatchRecipe.MatchRecipes.Keys.Sum(static kind => MostOf(kind, DiscoveryChain.k_MAX_CHAIN_PLANNED_FOR) / 5),
        _ => null,
    };

    static bool DoesAnythingGiveMore()
    {
        if (Board.Exists && Board.Instance.m_fogMap is { FogAreas.Count: > 0 }) return true;

        foreach (var all in DrawnObject.DrawnObjectLists.Values)
            if (all.Exists(static thing => thing.MayGiveMore)) return true;
        return false;
    }

    /// <summary>With as many fives as possible, down the whole chain.</summary>
    static int MostMergesInto(string kind, int deepest)
    {
        int most = 0;
        if (deepest > 0)
            foreach (var (input, recipe) in MatchRecipe.MatchRecipes)
                if (recipe.m_defaultOutput.m_outputPrefabName == kind && input != kind)
                {
                    int there = MostOf(input, deepest - 1);
                    most += there / 5 * 2 + (there % 5 >= 3 ? 1 : 0);
                }
        return most;
    }

    static int MostOf(string kind, int deepest) => (DrawnObject.GetDefObject(kind)?.Count ?? 0) + MostMergesInto(kind, deepest);
}
