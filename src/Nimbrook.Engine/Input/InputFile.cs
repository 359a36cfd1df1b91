/*
 * Turns lines of text into InputStep records, a whole text at once with Parse or line by line from
 * a reader with Typed. Both hand each line to Step, which keeps the running time through a ref so
 * that a time with a plus can build on the one before. Step throws a FormatException on a bad
 * line: Parse lets it out and gives no steps, Typed writes its message to the answers and reads
 * on.
 */
using System.Globalization;

namespace Nimbrook.Engine;

/// <summary>What a player does, one step a line: <c>time verb place finger</c>. Times count from the first frame, with a plus from the step before.</summary>
sealed record InputStep(int Line, double Time, double Seconds, string Verb, string Place, int Finger);

static class InputFile
{
    static readonly string[] verbs = ["down", "move", "up", "tap", "key", "type", "wheel", "shot", "look"];

    public static List<InputStep> Parse(string text)
    {
        var steps = new List<InputStep>();
        double time = 0;
        foreach (var (number, line) in text.Split('\n').Index())
            if (Step(line, number + 1, ref time) is { } step) steps.Add(step);
        return steps;
    }

    /// <summary>Each step as somebody types it, once the last one is done. Of a mistake he is told, and goes on.</summary>
    public static IEnumerable<InputStep> Typed(TextReader lines, TextWriter answers)
    {
        double time = 0;
        for (int number = 1; ; number++)
        {
            answers.Write("> ");
            answers.Flush();
            if (lines.ReadLine() is not { } line) yield break;

            // Yielded after the try, since C# allows no yield return inside a try that has a
            // catch.
            InputStep? step = null;
            try { step = Step(line, number, ref time); }
            catch (FormatException mistake) { answers.WriteLine(mistake.Message); }
            if (step != null) yield return step;
        }
    }

    static InputStep? Step(string line, int number, ref double time)
    {
        // Splitting at white space also drops the carriage return of a Windows line end; what is
        // empty or only a remark gives null.
        string[] words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0) return null;

        if (!double.TryParse(words[0], CultureInfo.InvariantCulture, out double at)) throw Mistake($"{words[0]} is no time");
        if (words.Length < 2 || !verbs.Contains(words[1])) throw Mistake($"the verbs are {string.Join(", ", verbs)}");
        if (words.Length < 3 && words[1] is not ("up" or "look")) throw Mistake($"{words[1]} needs a place or a value");

        // The time changes only after the checks, so a rejected line doesn't shift later steps.
        // After a step at 2, "+0.5" gives time 2.5 and Seconds 0.5; going back to 1 gives Seconds
        // 0.
        double before = time;
        time = words[0][0] == '+' ? time + at : at;
        // A last whole number is the finger only if a place is left before it: "tap Door 2" is
        // finger 2 on Door, but "tap 5" is the place 5 with finger 0. "up" needs no place, so "up
        // 2" lifts finger 2.
        bool hasFinger = words[1] is "down" or "move" or "up" or "tap" && words.Length > (words[1] == "up" ? 2 : 3) && int.TryParse(words[^1], out _);
        string place = string.Join(' ', words[2..(hasFinger ? ^1 : ^0)]);
        int finger = hasFinger ? int.Parse(words[^1]) : 0;
        return new(number, time, Math.Max(0, time - before), words[1], place, finger);

        FormatException Mistake(string what) => new($"line {number} of the input: {what}");
    }
}
