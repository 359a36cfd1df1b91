namespace Nimbrook.Bench;

/// <summary>What is wrong with a year, by its days.</summary>
static class Findings
{
    const int LongestWish = 3, DaysOfHeap = 14, Heap = 12;

    public static void Tell(List<Day> days, string[] unmet)
    {
        if (days.Count == 0) return;

        Tell($"wishes open for more than {LongestWish} days", Wishes(days));
        Tell("days with nothing new", Runs([.. days.Where(static day => day.New.Length == 0).Select(static day => day.Number)]));
        Tell("never met", unmet);
        Tell("what only piles up", Heaps(days));
        Tell("what happened", days.SelectMany(static day => day.Notes.Select(note => (Note: note.Split('\n')[0], day.Number))).GroupBy(static one => one.Note).OrderByDescending(static note => note.Count())
            .Select(static note => $"{note.Key}: {string.Join(", ", Runs([.. note.Select(static one => one.Number)]))}"));
    }

    static void Tell(string what, IEnumerable<string> lines)
    {
        Console.WriteLine($"\n{what}:");
        foreach (string line in lines) Console.WriteLine("  " + line);
    }

    static IEnumerable<string> Wishes(List<Day> days) =>
        from wish in days.SelectMany(static day => day.Wishes.Select(wish => (Id: wish.Split('|')[0], Text: wish.Split('|')[1], day.Number))).GroupBy(static wish => wish.Id)
        where wish.Count() > LongestWish
        orderby wish.Count() descending
        select $"{wish.Count()} days, from day {wish.First().Number} to {wish.Last().Number}: {wish.Key}, {wish.Last().Text}";

    /// <summary>Many of them, and never fewer than before.</summary>
    static IEnumerable<string> Heaps(List<Day> days)
    {
        var last = days[^1];
        var lately = days.TakeLast(DaysOfHeap).ToList();
        return from thing in last.Things
               where thing.Value >= Heap && lately.Zip(lately.Skip(1)).All(pair => pair.First.Things.GetValueOrDefault(thing.Key) <= pair.Second.Things.GetValueOrDefault(thing.Key))
               orderby thing.Value descending
               select $"{thing.Value} {thing.Key}";
    }

    /// <summary>"3, 5 to 9".</summary>
    static IEnumerable<string> Runs(int[] numbers)
    {
        for (int i = 0; i < numbers.Length;)
        {
            int last = i;
            while (last + 1 < numbers.Length && numbers[last + 1] <= numbers[last] + 1) last++;
            yield return last == i ? $"{numbers[i]}" : $"{numbers[i]} to {numbers[last]}";
            i = last + 1;
        }
    }
}
