namespace Nimbrook;

/// <summary>What a mine costs and gives, by its kind and level.</summary>
public sealed partial class PiecesMineDefinition
{
    const int MostStepRewards = 5, MostLastRewards = 2;

    static readonly Dictionary<string, PiecesMineDefinition> mines = [];

    public readonly string Uid;
    public readonly int Index;
    public readonly int Delay;                          // seconds until it is dug anew
    public readonly int Loop;                           // so often, and it becomes the next mine
    public readonly int Size;                           // digs until it is empty
    public readonly PrefabItem? Price;                  // of a dig
    public readonly RangeI StepPiecesRange;
    public readonly WeightDefinitionList StepPiecesRewards = new(), LastPiecesRewards = new();

    public string ID => $"{Uid}{Index}";

    PiecesMineDefinition(ExcelRow row)
    {
        Uid = row.Cell("Uid").String;
        Index = row.Cell("Index").Int32;
        Delay = row.Cell("Delay").Int32;
        Loop = row.Cell("Loop").Int32;
        Size = row.Cell("Size").Int32;
        Price = PrefabItem.Parse(row.Cell("Price").String);
        StepPiecesRange = row.Cell("StepPiecesRange").RangeI ?? new();
        DefinitionUtils.TryParseWeightDefinitionList(StepPiecesRewards, row, "StepPiecesRewards", MostStepRewards);
        DefinitionUtils.TryParseWeightDefinitionList(LastPiecesRewards, row, "LastPiecesRewards", MostLastRewards);
    }

    public static void LoadPiecesMinesConfig() => Load(new ExcelTextDatabase().InitByResources("piecesMine").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        mines.Clear();
        foreach (var mine in rows.Select(static row => new PiecesMineDefinition(row)))
            if (!mines.TryAdd(mine.ID, mine)) GuiManager.ErrorMessage($"two mines are {mine.ID}");
    }

    public static PiecesMineDefinition? Of(MatchObjectDefinition? kind) => kind == null ? null : mines.GetValueOrDefault($"{kind.Template}{kind.ItemLevel}");

    /// <summary>All that may come up.</summary>
    public static IEnumerable<string> MayHold(MatchObjectDefinition mine) =>
        Of(mine)?.StepPiecesRewards.Elements.Select(pair => ComplexDefinition.TryGetParsePrefabName(pair.Element, mine)).OfType<string>().Distinct() ?? [];

    /// <summary>What one dig brings up.</summary>
    public List<string> CollectStepPiecesRewards(DrawnObject mine) => ChestDefinition.GetPieceAmountRewards(StepPiecesRange.Random(), StepPiecesRewards, mine.Definition);
}
