namespace Nimbrook;

/// <summary>Merges what lies about, wherever on the board it is: three into one, or five into two.</summary>
public static class MergeItemManager
{
    public const int ThreeIntoOne = 3, FiveIntoTwo = 5;

    const float SecondsUntilQuiet = 0.5f, LongestMerge = 5;

    /// <summary>What would become of the things that lie about.</summary>
    public sealed record Plan(string From, int Merges, int Used, string To, int Made, int Left);

    public static List<Plan> Plans(List<DiscoveryChainType> chainTypes, int mergeLimitCount) =>
        [.. from pair in Mergeable(chainTypes, mergeLimitCount)
            let output = pair.Kind.MatchRecipe!.m_defaultOutput.m_outputPrefabName
            where !string.IsNullOrEmpty(output)
            let merges = pair.Candidates.Count / mergeLimitCount
            select new Plan(pair.Kind.PrefabName, merges, merges * mergeLimitCount, output, merges * (mergeLimitCount == FiveIntoTwo ? 2 : 1), pair.Candidates.Count % mergeLimitCount)];

    static List<(MatchObjectDefinition Kind, List<DrawnObject> Candidates)> Mergeable(List<DiscoveryChainType> chainTypes, int mergeLimitCount) =>
        [.. from pair in DrawnObject.DrawnObjectLists
            where pair.Key.Matchable && chainTypes.Contains(pair.Key.chainType)
            let candidates = pair.Value.FindAll(static one => one.IsInASelectableState(checkTutor: false) && !one.WasUnlockedWithGems && !one.Unbuilt && one is not Monster { CanBeClaimed: false })
            where candidates.Count >= mergeLimitCount
            select (pair.Key, candidates)];

    /// <summary>
    /// One merge a frame. The player's hands are tied until all of them are over, and so long nothing is saved: wherever the program is stopped, they
    /// are made and paid for, or neither.
    /// </summary>
    public static async Task DrawnObjectAuto321(List<DiscoveryChainType> chainTypes, int mergeLimitCount, Action pay, IReadOnlySet<string>? keeps = null)
    {
        if (DrawnObject.autoMatching || DrawnObject.autoSorting) return;

        var groups = Mergeable(chainTypes, mergeLimitCount).FindAll(group => keeps?.Contains(group.Kind.PrefabName) != true);
        var leaders = new List<DrawnObject>();
        OfferClaim.Run(static () => { });               // saves what was done before
        Assistant.Begin("UI/MergeAssist/Tips3");
        DrawnObject.autoMatching = true;
        try
        {
            foreach (var (_, candidates) in groups)
                for (int first = 0; first + mergeLimitCount <= candidates.Count; first += mergeLimitCount)
                {
                    if (!candidates[first].Idle || !candidates[first].TryMergeWith(candidates.GetRange(first + 1, mergeLimitCount - 1))) continue;

                    leaders.Add(candidates[first]);
                    await Wait.Frame;
                }
            for (float left = LongestMerge; left > 0 && leaders.Exists(static one => one.MatchState == MatchStateID.Matching); left -= Time.Delta) await Wait.Frame;
            await Wait.Seconds(SecondsUntilQuiet);
        }
        finally
        {
            DrawnObject.autoMatching = false;
            Assistant.End();
        }
        if (leaders.Count > 0) pay();
    }
}
