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
        if (chance == null || m_defaultDropsEvenIfChanceDrops) m_defaultOutput.AddTo(prefabs);
        for (int left = chance?.m_dropAmountRange.Random() ?? 0; left > 0; left--) chance!.AddTo(prefabs);
        if (prefabs.Count == 0)
        {
            GuiManager.ErrorMessage($"Outputs list for matching [{m_inputPrefabName}] is empty! Returning default item.");
            m_defaultOutput.AddTo(prefabs);
        }
        return prefabs;
    }
}

/// <summary>One output of a recipe: a kind of object, or a table that one is rolled from.</summary>
public sealed class MatchOutput(string outputPrefabName, RangeI dropAmountRange)
{
    public readonly string m_outputPrefabName = outputPrefabName;
    public readonly RangeI m_dropAmountRange = dropAmountRange;

    public void AddTo(List<string> prefabs)
    {
        string? rolled = MatchObjectDefinition.TryGetValue(m_outputPrefabName, out _) ? m_outputPrefabName : LootTable.TryGetLoot(m_outputPrefabName)?.DropPrefab();
        if (string.IsNullOrEmpty(rolled)) GuiManager.ErrorMessage($"The output [{m_outputPrefabName}] of a merge gives nothing.");
        else prefabs.Add(rolled);
    }
}
