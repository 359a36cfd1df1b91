/*
 * Draws elements by weight and counts in each pair how often it was drawn. Both public draws go
 * through Draw: one over the whole list, the other over pairs with a count of 0 only. To carry the
 * counts over, save SelectTimeList, which follows the order of Elements, and pass each number to
 * Add when filling the list again. Fill it through Add, not through Elements, or SumOfWeights no
 * longer fits.
 */
namespace Nimbrook;

/// <summary>An element of a weighted list, and how often it was drawn.</summary>
public sealed class ElementWeightPair<T>(T element, float weight, int selectTimes)
{
    public readonly T Element = element;
    public readonly float Weight = weight;
    public int SelectedTimes = Math.Max(0, selectTimes);

    public bool IsUnSelect => SelectedTimes < 1;
}

/// <summary>Elements drawn by weight: again and again, or each one once. The counts of draws can be saved and given back.</summary>
public sealed class WeightedList<T>
{
    public readonly List<ElementWeightPair<T>> Elements = [];
    public float SumOfWeights { get; private set; }

    public int Count => Elements.Count;

    public int UnSelectCount
    {
        get
        {
            int count = 0;
            foreach (var pair in Elements)
                if (pair.IsUnSelect) count++;
            return count;
        }
    }

    public List<int> SelectTimeList => [.. Elements.Select(pair => pair.SelectedTimes)];

    public ElementWeightPair<T>? this[int indexer]
    {
        get
        {
            if (indexer >= 0 && indexer < Count) return Elements[indexer];

            Log.Warn("Trying to access element in WeightedList that is out of bounds.");
            return null;
        }
    }

    public void Add(T element, float weight, int selectTimes = 0)
    {
        Elements.Add(new(element, weight, selectTimes));
        SumOfWeights += weight;
    }

    public void AddRange(WeightedList<T> list)
    {
        // The count is taken before the loop, so adding a list to itself doubles it and ends.
        for (int i = 0, count = list.Count; i < count; i++) Add(list.Elements[i].Element, list.Elements[i].Weight, list.Elements[i].SelectedTimes);
    }

    public T? GetRandomElementWeighted() => Draw(SumOfWeights, onlyNew: false);

    /// <summary>Never the same twice; the default when all have been drawn.</summary>
    public T? GetRandomUnSelectElementWeighted()
    {
        float sum = 0;
        // The sum is taken afresh because each draw changes which pairs are left. Pairs that weigh
        // 0 add nothing, so when only such pairs are left the result is the default.
        foreach (var pair in Elements)
            if (pair.IsUnSelect) sum += pair.Weight;
        return sum > 0 ? Draw(sum, onlyNew: true) : default;
    }

    T? Draw(float total, bool onlyNew)
    {
        // The total must be the sum of just the pairs that the loop visits. With weights 2, 1 and
        // 3 and the second already drawn, the total is 5; a draw of 2.5 passes 2, skips the second
        // pair and stops at 5, the third.
        float drawn = Globals.Random(0, total), sum = 0;
        T? last = default;
        foreach (var pair in Elements)
        {
            if (onlyNew && !pair.IsUnSelect) continue;

            last = pair.Element;
            if (drawn > (sum += pair.Weight)) continue;

            pair.SelectedTimes++;
            break;
        }
        return last;
    }
}
