namespace Nimbrook;

/// <summary>The order of the chains in the island's book. Branch 0 has the folk, branch 1 the buildings.</summary>
public sealed class BranchDefinition(ExcelRow row)
{
    const int NPCs = 0, Buildings = 1;
    const string Everywhere = "All";

    static readonly Dictionary<string, BranchDefinition> BranchKeyMap = [];
    static readonly SortedDictionary<int, List<string>> BranchTypeMap = [];

    public readonly int Type = row.Cell("Branch").Int32, Sort = row.Cell("Sort").Int32;
    public readonly string KeyChain = row.Cell("Key - Chain").String;       // the key of the chain's name
    public readonly string Level = row.Cell("Level").String;                // that shows it, or "All"

    public static void LoadBranchConfig() => Load(new ExcelTextDatabase().InitByResources("Branch").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        BranchKeyMap.Clear();
        BranchTypeMap.Clear();
        foreach (var branch in rows.Select(static row => new BranchDefinition(row))) BranchKeyMap.TryAdd(branch.KeyChain, branch);
        foreach (var branch in BranchKeyMap.Values.GroupBy(static branch => branch.Type)) BranchTypeMap[branch.Key] = [.. branch.OrderBy(static one => one.Sort).Select(static one => one.KeyChain)];
    }

    public static List<string> GetBranchIndex(int type) => BranchTypeMap.GetValueOrDefault(type) ?? [];
    public static List<string> GetNPCKeyChain() => GetBranchIndex(NPCs);
    public static List<string> GetBuildingChain() => GetBranchIndex(Buildings);
    public static BranchDefinition? GetBranchDefinition(string keyChain) => BranchKeyMap.GetValueOrDefault(keyChain);
    static BranchDefinition? Of(MatchObjectDefinition? kind) => kind == null ? null : GetBranchDefinition(kind.m_locKey_Chain);

    public static bool IsNPCKeyChain(MatchObjectDefinition? kind) => GetIndexByDefinition(kind) == NPCs;
    public static int GetIndexByDefinition(MatchObjectDefinition? kind) => Of(kind)?.Type ?? -1;

    public static bool TryGetSort(MatchObjectDefinition? kind, out int sort)
    {
        var branch = Of(kind);
        sort = branch?.Sort ?? -1;
        return branch != null;
    }

    /// <summary>The chain that is to be finished first, or null.</summary>
    public static string? TryGetPremiseKeyChain(MatchObjectDefinition? kind)
    {
        var branch = GetBranchIndex(GetIndexByDefinition(kind));
        return branch.IndexOf(kind?.m_locKey_Chain ?? "") is > 0 and var place ? branch[place - 1] : null;
    }

    /// <summary>The chains of a branch in their order; null when it has none.</summary>
    public static List<List<MatchObjectDefinition>?>? GetBranchsInHome(int type) => GetBranchIndex(type) is { Count: > 0 } keys ? keys.ConvertAll(DiscoveryChain.GetChainListByKeyChain) : null;

    /// <summary>What the present place shows, branch by branch.</summary>
    public static List<(int Type, List<List<MatchObjectDefinition>> Chains)> GetAllBranchs()
    {
        string here = Game.CurrentLevelID;
        return [.. BranchTypeMap.Select(branch => (branch.Key, ChainsIn(branch.Value))).Where(static branch => branch.Item2.Count > 0)];

        List<List<MatchObjectDefinition>> ChainsIn(List<string> keys) =>
            [.. keys.Where(key => BranchKeyMap[key].Level is var level && (level == Everywhere || level == here)).Select(DiscoveryChain.GetChainListByKeyChain).OfType<List<MatchObjectDefinition>>().Where(static chain => chain.Count > 0)];
    }

    public static List<List<BranchDefinition>> GetCurrentLevelShowBranchs(string levelId) =>
        [.. BranchTypeMap.Values.Select(keys => keys.ConvertAll(static key => BranchKeyMap[key]).FindAll(branch => branch.IsShownIn(levelId))).Where(static branch => branch.Count > 0)];

    bool IsShownIn(string levelId) => Level.Equals(Everywhere, StringComparison.OrdinalIgnoreCase) || Level != "" && Level.Equals(levelId, StringComparison.OrdinalIgnoreCase);
}
