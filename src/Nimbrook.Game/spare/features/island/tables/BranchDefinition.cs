/*
 * Answers which branch a chain belongs to, what comes before it and what a level shows.
 * BranchTypeMap leads from a branch type to its chain keys in order, and BranchKeyMap from each
 * key to its definition, so every key in the first must also be in the second.
 */
namespace Nimbrook;

public partial class BranchDefinition
{
    public static List<string> GetNPCKeyChain() => GetBranchIndex(NPCs);

    public static bool IsNPCKeyChain(MatchObjectDefinition? kind) => GetIndexByDefinition(kind) == NPCs;
    /// <summary>
    /// A kind without a branch gives -1.
    /// </summary>
    public static int GetIndexByDefinition(MatchObjectDefinition? kind) => Of(kind)?.Type ?? -1;

    public static bool TryGetSort(MatchObjectDefinition? kind, out int sort)
    {
        var branch = Of(kind);
        // Sort is -1 whenever the answer is false.
        sort = branch?.Sort ?? -1;
        return branch != null;
    }

    /// <summary>The chain that is to be finished first, or null.</summary>
    public static string? TryGetPremiseKeyChain(MatchObjectDefinition? kind)
    {
        var branch = GetBranchIndex(GetIndexByDefinition(kind));
        // The chain at place 2 waits for the one at place 1. The first has nothing before it, and
        // an unlisted one, at -1, gives null too.
        return branch.IndexOf(kind?.m_locKey_Chain ?? "") is > 0 and var place ? branch[place - 1] : null;
    }

    /// <summary>The chains of a branch in their order; null when it has none.</summary>
    public static List<List<MatchObjectDefinition>?>? GetBranchsInHome(int type) => GetBranchIndex(type) is { Count: > 0 } keys ? keys.ConvertAll(DiscoveryChain.GetChainListByKeyChain) : null;

    /// <summary>What the present place shows, branch by branch.</summary>
    public static List<(int Type, List<List<MatchObjectDefinition>> Chains)> GetAllBranchs()
    {
        string here = Game.CurrentLevelID;
        return [.. BranchTypeMap.Select(branch => (branch.Key, ChainsIn(branch.Value))).Where(static branch => branch.Item2.Count > 0)];

        // Keeps the chains of this level and of everywhere, with capitals counting; keys without a
        // chain and empty chains drop out.
        List<List<MatchObjectDefinition>> ChainsIn(List<string> keys) =>
            [.. keys
                .Where(key => BranchKeyMap[key].Level is var level && (level == Everywhere || level == here))
                .Select(DiscoveryChain.GetChainListByKeyChain)
                .OfType<List<MatchObjectDefinition>>()
                .Where(static chain => chain.Count > 0)];
    }

    public static List<List<BranchDefinition>> GetCurrentLevelShowBranchs(string levelId) =>
        [.. BranchTypeMap.Values.Select(keys => keys.ConvertAll(static key => BranchKeyMap[key]).FindAll(branch => branch.IsShownIn(levelId))).Where(static branch => branch.Count > 0)];

    /// <summary>
    /// The check for an empty Level keeps it from matching an empty levelId.
    /// </summary>
    bool IsShownIn(string levelId) => Level.Equals(Everywhere, StringComparison.OrdinalIgnoreCase) || Level != "" && Level.Equals(levelId, StringComparison.OrdinalIgnoreCase);
}
