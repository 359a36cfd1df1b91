/*
 * Draws numbers, list elements, shuffles and weighted keys. They all come down to RandomFloat,
 * which advances the shared generator by one step. An added, dropped or reordered draw therefore
 * shifts the results of those after it for the same seed.
 */
namespace Nimbrook;

// Chance. Every rule of the game draws from the one source here, so that a run with the same seed goes the same way.
public sealed partial class Globals
{
    public static System.Random s_randomNumberGenerator = new(App.Seed);

    /// <summary>From 0 up to, but not, 1.</summary>
    public static float RandomFloat() => (float)s_randomNumberGenerator.NextDouble();
    public static float Random(float min, float max) => (max - min) * RandomFloat() + min;
    public static float Random(float max) => Random(0, max);
    public static bool Chance(float chanceOfSuccess) => RandomFloat() <= chanceOfSuccess;
    public static bool CoinFlip() => RandomFloat() > 0.5f;
    public static float RandomSignFlip(float f) => CoinFlip() ? f : -f;

    /// <summary>Both ends included.</summary>
    public static int RandomInt(int min, int max) => Math.Min((int)MathF.Floor(Random(min, max + 0.9999f)), max);

    public static int RandomIntNoRepeat(int min, int max, int noRepeat)
    {
        int drawn;
        // Draws again until the number differs, so it may use several steps of the generator. When
        // min equals max the only number is returned even if it is noRepeat, as the loop would not
        // end otherwise.
        do drawn = RandomInt(min, max);
        while (drawn == noRepeat && max > min);
        return drawn;
    }

    /// <summary>Takes an excluded number only when no other is left.</summary>
    public static int RandomIntNoRepeat(int min, int max, IReadOnlyCollection<int> noRepeat)
    {
        var free = Enumerable.Range(min, max - min + 1).Except(noRepeat).ToList();
        if (free.Count > 0) return RandomElement(free);

        Log.Error($"RandomIntNoRepeat int range less than noRepeat.Count > {noRepeat.Count}");
        return RandomInt(min, max);
    }

    public static T? RandomElement<T>(IReadOnlyList<T>? list) => RandomElement(list, out _);

    public static T? RandomElement<T>(IReadOnlyList<T>? list, out int index)
    {
        // The index is -1 for a null or empty list, and the element is then the default. No number
        // is drawn in that case.
        index = list is { Count: > 0 } ? RandomInt(0, list.Count - 1) : -1;
        return index < 0 ? default : list![index];
    }

    public static T? RemoveRandomElement<T>(IList<T>? list)
    {
        if (list is not { Count: > 0 }) return default;

        int index = RandomInt(0, list.Count - 1);
        var element = list[index];
        list.RemoveAt(index);
        return element;
    }

    public static List<T> RandomizedListCopy<T>(IEnumerable<T> list)
    {
        var copy = list.ToList();
        // A Fisher-Yates shuffle: each pass swaps a random element of the first "left" ones to
        // their end, where it stays. The draw includes that end itself, so an element can keep its
        // place; without this the orders would not be equally likely.
        for (int left = copy.Count; left > 1; left--)
        {
            int index = RandomInt(0, left - 1);
            (copy[index], copy[left - 1]) = (copy[left - 1], copy[index]);
        }
        return copy;
    }

    /// <summary>A key, drawn by its weight.</summary>
    public static T? RandomElementWeighted<T>(IReadOnlyDictionary<T, float>? weightedList) where T : notnull
    {
        if (weightedList is not { Count: > 0 }) return default;

        // With weights 1 and 3, a draw of 2.5 passes the first sum of 1 and stops at 4, the second
        // key. Should rounding leave the sum just below the draw, the last key is taken.
        float drawn = Random(0, weightedList.Values.Sum()), sum = 0;
        T? last = default;
        foreach (var (key, weight) in weightedList)
        {
            last = key;
            if (drawn <= (sum += weight)) break;
        }
        return last;
    }
}
