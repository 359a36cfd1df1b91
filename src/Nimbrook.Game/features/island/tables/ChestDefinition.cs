namespace Nimbrook;

/// <summary>What the chests of the island hold, by their template and level.</summary>
public sealed class ChestDefinition
{
    const int MostWeights = 10;

    static readonly Dictionary<string, ChestDefinition> Chests = [];

    public readonly string templateId;
    public readonly int index, PieceAmount, Score;
    public readonly RangeI? ProductionAmount, ResourcesAmount, CharactersAmount;
    public readonly WeightDefinitionList PieceWeights = new();

    ChestDefinition(ExcelRow row)
    {
        templateId = row.Cell("Uid").String;
        index = row.Cell("Index").Int32;
        Score = row.Cell("Score").Int32;
        ProductionAmount = row.Cell("ProductionAmount").RangeI;
        ResourcesAmount = row.Cell("ResourcesAmount").RangeI;
        CharactersAmount = row.Cell("CharactersAmount").RangeI;
        PieceAmount = row.Cell("PieceAmount").Int32;
        DefinitionUtils.TryParseWeightDefinitionList(PieceWeights, row, "PieceWeights", MostWeights);
    }

    public static void LoadChestConfig() => Load(new ExcelTextDatabase().InitByResources("chests").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        Chests.Clear();
        foreach (var chest in rows.Select(static row => new ChestDefinition(row)))
            if (!Chests.TryAdd(GetID(chest.templateId, chest.index), chest)) GuiManager.ErrorMessage($"two chests are {GetID(chest.templateId, chest.index)}");
    }

    public static string GetID(string templateId, int index) => $"{templateId}_{index}";
    public static bool TryGetDefinition(string templateId, int index, out ChestDefinition? chest) => Chests.TryGetValue(GetID(templateId, index), out chest);
    static ChestDefinition? Of(MatchObjectDefinition? kind) => kind != null && TryGetDefinition(kind.Template, kind.ItemLevel, out var row) ? row : null;

    /// <summary>All that may lie in it.</summary>
    public static string[] GetChestObjectChancePrefabs(MatchObjectDefinition? chest) =>
        Of(chest) is { PieceAmount: > 0 } row ? [.. row.PieceWeights.Elements.Select(pair => ComplexDefinition.TryGetParsePrefabName(pair.Element, chest)).OfType<string>()] : [];

    /// <summary>So many, drawn one by one. What has no template in the area is left out.</summary>
    public static List<string> GetPieceAmountRewards(int pieceAmount, WeightDefinitionList weights, MatchObjectDefinition? source)
    {
        var drawn = new List<string>();
        for (; pieceAmount > 0 && weights.Count > 0; pieceAmount--)
            if (ComplexDefinition.TryGetParsePrefabName(weights.GetRandomElementWeighted(), source) is { } name) drawn.Add(name);
        return drawn;
    }

    /// <summary>What it gives lies in it from here on.</summary>
    public static void OpenChestByTap(DrawnObject? chest)
    {
        if (Of(chest.Alive()?.Definition) is { } row) chest!.CustomLootBundle.AddPrefabLoots(GetPieceAmountRewards(row.PieceAmount, row.PieceWeights, chest.Definition));
    }
}
