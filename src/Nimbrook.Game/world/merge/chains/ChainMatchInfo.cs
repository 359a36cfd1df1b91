namespace Nimbrook;

/// <summary>Merges that follow from one another by themselves. When nothing of them can merge on, the player is praised.</summary>
public sealed class ChainMatchInfo
{
    const int HighestPraise = 8;                        // the texts go up to eight merges, three for each number
    static readonly string[] variants = ["A", "B", "C"];

    readonly List<DrawnObject> mayMerge = [];
    Vector2 lastPlace;

    public int ChainCount { get; private set; }

    /// <summary>The chain of an object that has led a merge, or a new one.</summary>
    public static ChainMatchInfo Continue(DrawnObject leader)
    {
        var chain = leader.MatchChain ?? new();
        chain.ChainCount++;
        chain.lastPlace = leader.Position2D;
        return chain;
    }

    public void Join(DrawnObject output)
    {
        output.MatchChain = this;
        mayMerge.Add(output);
    }

    /// <summary>It has found no partners, has merged or is gone.</summary>
    public void Leave(DrawnObject one)
    {
        one.MatchChain = null;
        mayMerge.Remove(one);
        if (mayMerge.Count > 0 || ChainCount < 2) return;

        string key = $"Misc/Combo_{Math.Min(ChainCount, HighestPraise)}{variants[Globals.RandomInt(0, variants.Length - 1)]}";
        FloatingText.CreateChainText(key, ChainCount, new(lastPlace, -2));
    }
}
