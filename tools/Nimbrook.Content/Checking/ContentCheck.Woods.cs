/*
 * Checks the woods named in ForestCalendar.cs. For each quoted name, CheckWoods reads the column
 * of that name in ForestPrefabs, then looks for its text and its poster.
 */
using System.Text.RegularExpressions;

namespace Nimbrook.Content;

partial class ContentCheck
{
    static readonly Regex wood = new(@"""(?<name>Forest[A-Z]\w+)""");

    /// <summary>Each wood that comes has things that merge, somebody who lives there, a name and a picture, and shares none of them.</summary>
    void CheckWoods()
    {
        var kinds = Tables.Sheet("ForestPrefabs");
        HashSet<string> texts = Names(English), posters = [.. Mention.In(TextLines.Of("content/templates/events", "posters.txt"), templateAddress).Select(static poster => poster.Name)];
        // Holds the first thing and the first friend of each wood so far. A wood quoted twice in
        // the calendar would meet its own entries here.
        var taken = new HashSet<string>();
        foreach (var (name, place) in Mention.In(TextLines.Of("src/Nimbrook.Local", "ForestCalendar.cs"), wood))
        {
            string[] things = Of("ForestFind_"), friend = Of("ForestElf1_");
            // Neighbours are paired: a, b, c gives a with b and b with c, and each has to merge
            // into the next.
            if (things is [] || things.Zip(things.Skip(1)).Any(pair => merges.GetValueOrDefault(pair.First)?["Default Output"] != pair.Second)) Report(place, $"{name} has no things that merge into each other");
            else if (!taken.Add(things[0])) Report(place, $"{name} has the things of another wood");

            if (friend is [] || byName.GetValueOrDefault(friend[0])?["Is Egg"] != "x") Report(place, $"nobody lives in {name}");
            else if (!taken.Add(friend[0])) Report(place, $"in {name} lives who lives in another wood");

            // ForestMoon needs the text Forest/Name/Moon.
            if (!texts.Contains("Forest/Name/" + name["Forest".Length..])) Report(place, $"{name} has no name");
            if (!posters.Contains("Poster_" + name)) Report(place, $"{name} has no picture");

            // Keeps the order of the rows, on which the merge test depends, and drops empty cells.
            string[] Of(string kind) => [.. kinds.Where(row => row.First.StartsWith(kind)).Select(row => row[name]).Where(static thing => thing != "")];
        }
    }
}
