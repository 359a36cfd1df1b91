namespace Nimbrook;

/// <summary>The order of the chains in the island's book. Branch 0 has the folk, branch 1 the buildings.</summary>
public sealed partial class BranchDefinition(ExcelRow row)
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
    public static List<string> GetBuildingChain() => GetBranchIndex(Buildings);
    public static BranchDefinition? GetBranchDefinition(string keyChain) => BranchKeyMap.GetValueOrDefault(keyChain);
    static BranchDefinition? Of(MatchObjectDefinition? kind) => kind == null ? null : GetBranchDefinition(kind.m_locKey_Chain);
}
