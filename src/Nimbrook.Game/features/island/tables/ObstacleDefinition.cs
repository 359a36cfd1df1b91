using System.Diagnostics.CodeAnalysis;

namespace Nimbrook;

/// <summary>One step of clearing a rock: its price, and what lies below.</summary>
public sealed class ObstacleDefinition
{
    const int MostPieces = 6;

    static readonly Dictionary<string, List<ObstacleDefinition>> Obstacles = [];

    public readonly string templateId, ChestId;
    public readonly int index;                          // from 1 to the level of the rock
    public readonly PrefabItem? Price;
    public readonly RangeI? ProductionAmount, CharactersAmount, HoldersAmount, HolidayPiecesAmount;
    public readonly int Delay;                          // seconds, of the last step
    public readonly int PieceAmount;
    public readonly WeightDefinitionList PieceWeights = new();

    ObstacleDefinition(ExcelRow row)
    {
        templateId = row.Cell("Uid").String;
        index = row.Cell("Index").Int32;
        Price = PrefabItem.Parse(row.Cell("Price").String);
        ProductionAmount = row.Cell("ProductionAmount").RangeI;
        CharactersAmount = row.Cell("CharactersAmount").RangeI;
        HoldersAmount = row.Cell("HoldersAmount").RangeI;
        HolidayPiecesAmount = row.Cell("HolidayPiecesAmount").RangeI;
        Delay = row.Cell("Delay").Int32;
        ChestId = row.Cell("ChestId").String;
        PieceAmount = row.Cell("PieceAmount").Int32;
        DefinitionUtils.TryParseWeightDefinitionList(PieceWeights, row, "Piece", MostPieces);
    }

    public static void LoadObstaclesConfig() => Load(new ExcelTextDatabase().InitByResources("obstacles").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        Obstacles.Clear();
        foreach (var step in rows.Select(static row => new ObstacleDefinition(row)))
            if (Obstacles.TryGetValue(step.templateId, out var steps)) steps.Add(step);
            else Obstacles[step.templateId] = [step];
    }

    public static bool HasKey(string templateId) => Obstacles.ContainsKey(templateId);

    public static bool TryGetDefinition(string templateId, int index, [NotNullWhen(true)] out ObstacleDefinition? step) =>
        (step = Obstacles.GetValueOrDefault(templateId)?.Find(one => one.index == index)) != null;

    /// <summary>All pieces that may lie under one of its steps.</summary>
    public static IEnumerable<string> MayHold(MatchObjectDefinition rock) =>
        Obstacles.GetValueOrDefault(rock.Template)?.Where(step => step.PieceAmount > 0 && step.index <= rock.ItemLevel)
            .SelectMany(step => step.PieceWeights.Elements.Select(pair => ComplexDefinition.TryGetParsePrefabName(pair.Element, rock))).OfType<string>().Distinct() ?? [];

    /// <summary>Under the last step lies a chest, and of a holder the next one. False when there is neither, or it is not the last step.</summary>
    public static bool TryReplaceChestIdPrefabName(ObstacleObject rock)
    {
        if (rock.Definition is not { } kind || rock.curentIndex < kind.ItemLevel || !TryGetDefinition(kind.Template, kind.ItemLevel, out var last)) return false;

        var found = new List<string>();
        if (kind.HasCategory(CategoryID.holder) && kind.ChainObj?.GetNextAfter(kind) is { } next) found.Add(next.PrefabName);
        if (ComplexDefinition.TryGetParsePrefabName(last.ChestId, kind) is { } chest) found.Add(chest);
        return PutInto(rock, found);
    }

    /// <summary>What lies under the step that the rock has reached.</summary>
    public static bool TryAddCustomLootBundle(ObstacleObject rock)
    {
        if (rock.Definition is not { } kind || rock.curentIndex > kind.ItemLevel || !TryGetDefinition(kind.Template, rock.curentIndex, out var step)) return false;

        return PutInto(rock, [.. GetHoldersAmountRewards(step.HoldersAmount, kind), .. ChestDefinition.GetPieceAmountRewards(step.PieceAmount, step.PieceWeights, kind)]);
    }

    /// <summary>Beside what still lies there.</summary>
    static bool PutInto(DrawnObject rock, List<string> found)
    {
        if (found.Count > 0) rock.CustomLootBundle.AddPrefabLoots(found);
        return found.Count > 0;
    }

    /// <summary>The first holders of the area, each once.</summary>
    public static List<string> GetHoldersAmountRewards(RangeI? amount, MatchObjectDefinition? source) => amount is not { Max: > 0 } || source == null ? []
        : [.. ComplexDefinition.InArea(ComplexDefinition.AreaOf(source), CategoryID.holder).Where(static holder => holder.ChainPosition == 1).Take(amount.Random()).Select(static holder => holder.PrefabName)];
}
