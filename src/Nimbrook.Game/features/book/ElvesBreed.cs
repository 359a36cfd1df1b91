namespace Nimbrook;

/// <summary>One breed of creatures: a chain that begins with its egg. A row of the breed sheets.</summary>
public sealed record ElvesBreed(string Id, MonsterTypeID Type, RarityID Rarity, string ShortNameKey, int SortOrder, bool IsUpdate, string Head)
{
    public static IReadOnlyList<ElvesBreed> All { get; private set; } = [];

    /// <summary>The egg and all ages, in their order.</summary>
    public List<MatchObjectDefinition> Ages => DiscoveryChain.GetChainsListByChainName(LanguageManager.GetEnglish(Id)) ?? [];

    /// <summary>Null for what is no creature.</summary>
    public static ElvesBreed? Of(MatchObjectDefinition kind) => All.FirstOrDefault(breed => breed.Ages.Contains(kind));

    public string Name => LanguageManager.GetText(Id);

    public static void Load() => All =
    [
        .. new ExcelTextDatabase().InitByResources("Breeds", "Breeds_Event").Rows.Select(static row => new ElvesBreed(row.Cell("Breed Chain ID").String, row.Cell("Type").Enum<MonsterTypeID>(),
            row.Cell("Rarity").Enum<RarityID>(), row.Cell("Short Name Key").String, row.Cell("Sort Order").Int32, row.Cell("Update").Bool, row.Cell("Head").String)),
    ];
}
