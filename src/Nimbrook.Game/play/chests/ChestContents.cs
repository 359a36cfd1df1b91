namespace Nimbrook;

/// <summary>What a chest shows of its contents: one thing that is always inside, if there is one, and a few that may be.</summary>
sealed class ChestContents
{
    const int MostShown = 5;
    const float AsGoodAsCertain = 0.99f;

    public string Certain = "";
    public readonly List<string> Possible = [];
    public bool IsPacked;                               // all that it shows is inside

    readonly HashSet<CategoryID> shown = [];            // of each category one thing is enough

    public static ChestContents Of(MatchObjectDefinition kind, DrawnObject? chest)
    {
        var contents = new ChestContents();
        contents.Possible.AddRange(Features.All.SelectMany(feature => feature.ChestHolds?.Invoke(kind) ?? []).Distinct().Take(MostShown));
        if (contents.Possible.Count > 0 || kind.TapBehavior is not { } tap) return contents;

        bool isPacked = contents.IsPacked = chest.Alive() is { HasCustomLoot: true };       // then nothing is drawn for it
        List<(string Prefab, float Chance)> outcomes = [.. tap.BonusLootList?.Items.Select(static item => (item.ItemID, 1f)) ?? []];
        if (isPacked) outcomes.AddRange(chest!.CustomLootBundle.GetAllListPrefabNames().Select(static name => (name, 0f)));
        foreach (var table in new[] { isPacked ? null : tap.CreateOnTap, tap.BonusLoot, tap.BonusLoot_2 })
            if (table != null) outcomes.AddRange(table.Outcomes());

        int certain = outcomes.FindIndex(static outcome => outcome.Chance > AsGoodAsCertain);
        if (certain >= 0)
        {
            contents.Certain = outcomes[certain].Prefab;
            contents.IsNew(contents.Certain);
            outcomes.RemoveAt(certain);
        }
        foreach (var (name, _) in outcomes)
            if (contents.Possible.Count < MostShown && contents.IsNew(name)) contents.Possible.Add(name);
        return contents;
    }

    bool IsNew(string name)
    {
        if (!MatchObjectDefinition.TryGetValue(name, out var kind) || kind.Categories.Any(shown.Contains)) return false;

        shown.UnionWith(kind.Categories);
        return true;
    }
}
