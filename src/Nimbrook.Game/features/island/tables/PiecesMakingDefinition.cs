namespace Nimbrook;

/// <summary>What a castle makes, by its kind and its own level from 1 to 5.</summary>
public sealed class PiecesMakingDefinition
{
    const int MostPieces = 11;

    static readonly Dictionary<string, PiecesMakingDefinition> PiecesMakeings = [];

    public readonly string Uid;
    public readonly int Index;
    public readonly int Delay;                          // seconds until it can be collected again
    public readonly PrefabItem? Price;
    public readonly int PieceAmount, PieceEggCount1, PieceEggCount2;
    public readonly CategoryID PieceEggType1, PieceEggType2;
    public readonly WeightDefinitionList PieceWeights = new();

    public string ID => $"{Uid}{Index}";

    PiecesMakingDefinition(ExcelRow row)
    {
        Uid = row.Cell("Uid").String;
        Index = row.Cell("Index").Int32;
        Delay = row.Cell("Delay").Int32;
        Price = PrefabItem.Parse(row.Cell("Price").String);
        PieceAmount = row.Cell("PieceAmount").Int32;
        (PieceEggCount1, PieceEggType1) = (row.Cell("Eggs1Amount").Int32, row.Category("EggsPiece1"));
        (PieceEggCount2, PieceEggType2) = (row.Cell("Eggs2Amount").Int32, row.Category("EggsPiece2"));
        DefinitionUtils.TryParseWeightDefinitionList(PieceWeights, row, "Piece", MostPieces);
    }

    public static void LoadPiecesMakingConfig() => Load(new ExcelTextDatabase().InitByResources("piecesMaking").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        PiecesMakeings.Clear();
        foreach (var castle in rows.Select(static row => new PiecesMakingDefinition(row)))
            if (!PiecesMakeings.TryAdd(castle.ID, castle)) GuiManager.ErrorMessage($"two castles are {castle.ID}");
    }

    public static bool TryGetDefinition(string id, out PiecesMakingDefinition? castle) => PiecesMakeings.TryGetValue(id, out castle);

    /// <summary>One collection: pieces of the island, and eggs for home.</summary>
    public List<string> CollectDrop(MatchObjectDefinition castle)
    {
        var drop = new List<string>();
        for (int i = 0; i < PieceAmount && PieceWeights.Count > 0; i++) drop.Add(PieceWeights.GetRandomElementWeighted());
        Add(PieceEggCount1, CategoryID.DIEgg1);
        Add(PieceEggCount2, CategoryID.DIEgg2);
        return drop;

        void Add(int count, CategoryID kind)
        {
            if (GetEggPrefabName(castle, kind) is { } egg) drop.AddRange(Enumerable.Repeat(egg, count));
        }
    }

    /// <summary>The egg that belongs to the castle's area, or null.</summary>
    public static string? GetEggPrefabName(MatchObjectDefinition castle, CategoryID egg) =>
        MatchObjectDefinition.CategoryObjects.GetValueOrDefault(egg.ToString())?.Find(kind => ComplexDefinition.AreaOf(castle) is not CategoryID.NONE and var area && kind.HasCategory(area))?.PrefabName;

    public string? GetEgg1PrefabName(MatchObjectDefinition castle) => GetEggPrefabName(castle, PieceEggType1);
    public string? GetEgg2PrefabName(MatchObjectDefinition castle) => GetEggPrefabName(castle, PieceEggType2);
}
