namespace Nimbrook;

/// <summary>What becomes of objects of one kind when they merge.</summary>
public sealed partial class MatchRecipe
{
    public string m_inputPrefabName = "";
    public MatchOutput m_defaultOutput = null!;
    public bool m_defaultDropsEvenIfChanceDrops;
    public float m_chanceOfAChanceDrop;
    public WeightedList<MatchOutput>? m_additionalChanceOutputs;
    public CategoryID m_inputCategory;                  // when set, all of this category merge with it

    public bool HasInputCategory => m_inputCategory != CategoryID.NONE;

    /// <summary>What one merge gives: the default output first, when there is one. Rolled anew each time.</summary>
    public List<string> GetPrefabsOfOutputs()
    {
        var prefabs = new List<string>();
        var chance = m_additionalChanceOutputs != null && Globals.Chance(m_chanceOfAChanceDrop) ? m_additionalChanceOutputs.GetRandomElementWeighted() : null;
        if (chance == null || m_defaultDropsEvenIfChanceDrops) Add(m_defaultOutput);
        for (int left = chance?.m_dropAmountRange.Random() ?? 0; left > 0; left--) Add(chance!);
        if (prefabs.Count == 0)
        {
            GuiManager.ErrorMessage($"Outputs list for matching [{m_inputPrefabName}] is empty! Returning default item.");
            Add(m_defaultOutput);
        }
        return prefabs;

        void Add(MatchOutput output) { if (output.GetOutput() is { } name) prefabs.Add(name); }
    }
}

/// <summary>One output of a recipe: a kind of object, or a table that one is rolled from.</summary>
public sealed class MatchOutput(string outputPrefabName, RangeI dropAmountRange)
{
    public readonly string m_outputPrefabName = outputPrefabName;
    public readonly RangeI m_dropAmountRange = dropAmountRange;

    /// <summary>The name of a template. Null, and reported, when it gives nothing.</summary>
    public string? GetOutput()
    {
        if (MatchObjectDefinition.ContainsKey(m_outputPrefabName)) return m_outputPrefabName;
        if (Globals.TryGetLoot(m_outputPrefabName)?.DropPrefab() is { } rolled) return rolled;

        GuiManager.ErrorMessage($"The output [{m_outputPrefabName}] of a merge gives nothing.");
        return null;
    }
}
