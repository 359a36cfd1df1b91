/*
 * Draws items with a chance in proportion to their weights. Add and Remove keep m_totalWeight in
 * step with the list, and RandomPair draws a number up to that total and walks the pairs until
 * their running sum reaches it. Drawing changes nothing in the bag; to draw without repeats, pass
 * the pair from RandomPair to Remove.
 */
namespace Nimbrook;

/// <summary>An item and how likely it is.</summary>
public sealed class ChanceBagPair<T>(T item, float weight)
{
    public readonly T Item = item;
    public readonly float Weight = weight;
}

/// <summary>Items from which one is drawn by weight. It stays in the bag until it is removed.</summary>
public sealed partial class ChanceBag<T>
{
    readonly List<ChanceBagPair<T>> m_items = [];
    float m_totalWeight;

    public ChanceBag(params ReadOnlySpan<ChanceBagPair<T>> pairs)
    {
        // Add makes a pair of its own, so the pairs passed in here are not the ones in the bag and
        // Remove would not find them.
        foreach (var pair in pairs) Add(pair.Item, pair.Weight);
    }

    public ChanceBag(T item1, float weight1) => Add(item1, weight1);
    public ChanceBag(T item1, float weight1, T item2, float weight2) : this(item1, weight1) => Add(item2, weight2);
    public ChanceBag(T item1, float weight1, T item2, float weight2, T item3, float weight3) : this(item1, weight1, item2, weight2) => Add(item3, weight3);

    public ChanceBag(T item1, float weight1, T item2, float weight2, T item3, float weight3, T item4, float weight4)
        : this(item1, weight1, item2, weight2, item3, weight3) => Add(item4, weight4);

    public ChanceBag(T item1, float weight1, T item2, float weight2, T item3, float weight3, T item4, float weight4, T item5, float weight5)
        : this(item1, weight1, item2, weight2, item3, weight3, item4, weight4) => Add(item5, weight5);

    public int Count => m_items.Count;

    public void Add(T item, float weight)
    {
        m_items.Add(new(item, weight));
        m_totalWeight += weight;
    }

    /// <summary>Takes out a pair that RandomPair gave.</summary>
    public void Remove(ChanceBagPair<T> pair)
    {
        // Pairs are compared by reference. The total shrinks only if the pair was really in the
        // bag, so removing it twice does no harm.
        if (m_items.Remove(pair)) m_totalWeight -= pair.Weight;
    }

    public ChanceBagPair<T>? RandomPair()
    {
        // With weights 1 and 3 the total is 4: a draw of 0.5 gives the first pair, 2.5 the second.
        // An empty bag gives null.
        float drawn = Globals.Random(0, m_totalWeight), sum = 0;
        foreach (var pair in m_items)
            if (drawn <= (sum += pair.Weight)) return pair;
        return null;
    }

    public T? Random() => RandomPair() is { } pair ? pair.Item : default;
}
