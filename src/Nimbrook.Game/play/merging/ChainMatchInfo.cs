namespace Nimbrook;

/// <summary>Merges that follow from one another by themselves. When nothing of them can merge on, the player is praised.</summary>
public sealed class ChainMatchInfo
{
    const int HighestPraise = 8;                        // the texts go up to eight merges, three for each number
    static readonly string[] variants = ["A", "B", "C"];

    readonly List<DrawnObject> m_activePotentialMatchers = [];
    Vector2 MostRecentMatchLeaderPosition;

    public int ChainCount { get; private set; }

    /// <summary>The chain of an object that has led a merge, or a new one.</summary>
    public static ChainMatchInfo MasterCreatedAMatch(DrawnObject leader)
    {
        var chain = leader.MatchChain ?? new();
        chain.ChainCount++;
        chain.MostRecentMatchLeaderPosition = leader.Position2D;
        return chain;
    }

    public void MatchOutputCreated(DrawnObject output)
    {
        output.MatchChain = this;
        m_activePotentialMatchers.Add(output);
    }

    /// <summary>It has found no partners, has merged or is gone.</summary>
    public void Leave(DrawnObject one)
    {
        one.MatchChain = null;
        m_activePotentialMatchers.Remove(one);
        if (m_activePotentialMatchers.Count > 0 || ChainCount < 2) return;

        string key = $"Misc/Combo_{Math.Min(ChainCount, HighestPraise)}{variants[Globals.RandomInt(0, variants.Length - 1)]}";
        FloatingText.CreateChainText(key, ChainCount, new(MostRecentMatchLeaderPosition, -2));
    }
}
