namespace Nimbrook;

/// <summary>A name from a sheet with its weight.</summary>
public sealed class DefinitionListPair(string element, int weight)
{
    public readonly string Element = element;
    public int Weight = weight;
}

/// <summary>Names drawn by whole weights. Each stands in it once.</summary>
public sealed partial class WeightDefinitionList
{
    public readonly List<DefinitionListPair> Elements = [];
    int sumOfWeights;

    public int Count => Elements.Count;
    public float GetSumOfWeights() => sumOfWeights;

    public DefinitionListPair? this[int indexer]
    {
        get
        {
            if (indexer >= 0 && indexer < Count) return Elements[indexer];

            Log.Warn("Trying to access element in WeightDefinitionList that is out of bounds.");
            return null;
        }
    }

    /// <summary>False when the name was there already; it takes the new weight.</summary>
    public bool Add(string element, int weight)
    {
        weight = Math.Max(0, weight);
        sumOfWeights += weight;
        if (GetPairByName(element) is not { } known)
        {
            Elements.Add(new(element, weight));
            return true;
        }

        sumOfWeights -= known.Weight;
        known.Weight = weight;
        return false;
    }

    public DefinitionListPair? GetPairByName(string element) => Elements.Find(pair => pair.Element == element);

    public void Clear()
    {
        Elements.Clear();
        sumOfWeights = 0;
    }

    /// <summary>Empty when no name has a weight.</summary>
    public string GetRandomElementWeighted()
    {
        float drawn = Globals.Random(0, sumOfWeights), sum = 0;
        string last = "";
        foreach (var pair in Elements)
        {
            if (pair.Weight == 0) continue;

            last = pair.Element;
            if (drawn <= (sum += pair.Weight)) break;
        }
        return last;
    }
}
