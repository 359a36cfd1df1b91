using System.Globalization;

namespace Nimbrook;

public sealed partial class MatchRecipe
{
    const int MostChanceOutputs = 4;

    /// <summary>By the template name of what merges.</summary>
    public static readonly Dictionary<string, MatchRecipe> MatchRecipes = [];

    /// <summary>Reads the merge sheets. Of two rows for the same input the later counts.</summary>
    public static void LoadRecipes() => Load(new ExcelTextDatabase().InitByResources("Combos", "Combos_Event", "Combos_DemonIsland").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        foreach (var row in rows)
            if (row.Cell("Match Input Item") is { HasValue: true } input) MatchRecipes[input.String] = new(input.String, row);
    }

    MatchRecipe(string input, ExcelRow row)
    {
        m_inputPrefabName = input;
        m_defaultOutput = new(row.Cell("Default Output").String, new(1, 1));
        m_defaultDropsEvenIfChanceDrops = row.Cell("Also Drop Default Even if Chance Drops").Bool;
        m_chanceOfAChanceDrop = row.Cell("Chance of a Chance Drop").Float;
        m_inputCategory = row.Category("Merge Category");
        for (int i = 1; i <= MostChanceOutputs && row.Cell("Chance Item " + i) is { HasValue: true } item; i++)
        {
            var weight = row.Cell("Weight " + i);
            if (weight.HasValue && !float.TryParse(weight.String, CultureInfo.InvariantCulture, out _)) { GuiManager.ErrorMessage($"The merge of {input} has a weight that is no number: {weight.String}"); continue; }

            (m_additionalChanceOutputs ??= new()).Add(new(item.String, row.Cell("Drop Count " + i).RangeI ?? new(1, 1)), weight.HasValue ? weight.Float : 1);
        }
    }
}
