namespace Nimbrook;

public static partial class EUtils
{
    /// <summary>Of the first folk whom the player does not know.</summary>
    public static MatchObjectDefinition? GetSceneNextCollectNpcDefinition(int index)
    {
        foreach (string key in BranchDefinition.GetNPCKeyChain())
            if (ChainOf(key) is [.., var top] chain && IsAhead(top) && Find(chain, index) is { } found) return found;
        return Find(ChainOf(Helpers), index);
    }
}
