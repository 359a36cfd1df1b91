namespace Nimbrook.Bench;

/// <summary>What is wrong with a year, by its days.</summary>
static class Findings
{
    const int LongestWish = 3, DaysOfHeap = 14, Heap = 12;
    const int Late = 200;                               // all islets are won by then

    public static void Tell(List<Day> days, string[] unmet)
    {
        if (days.Count == 0) return;

        Tell($"wishes open for more than {LongestWish} days", Wishes(days));
        Tell($"wishes for something new from day {Late} on", NewWishes([.. days.Where(static day => day.Number >= Late)]));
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

    /// <summary>For what the book lacks: on how many evenings a card asks for it, and what came of it.</summary>
    static IEnumerable<string> NewWishes(List<Day> days)
    {
        var wishes = days.SelectMany(static day => day.Wishes.Where(static wish => wish.StartsWith("Find/")).Select(wish => (Thing: wish.Split(": ")[1].Split(" (")[0], day.Number))).ToList();
        yield return $"on {wishes.DistinctBy(static wish => wish.Number).Count()} of {days.Count} evenings";

        foreach (var wish in wishes.GroupBy(static wish => wish.Thing))
            yield return $"{wish.Key}: {wish.Count()} evenings, {(days.Find(day => day.New.Contains(wish.Key)) is { } found ? $"found on day {found.Number}" : "not found")}";
    }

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
