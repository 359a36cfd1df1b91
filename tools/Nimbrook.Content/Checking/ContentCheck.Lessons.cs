/*
 * Checks the lesson files against the code, tables and maps they refer to. CheckLessons gathers
 * the known names, cuts each file into lessons at its template lines and tests each lesson as a
 * whole. It then gives every line that begins with "is" to CheckStep, which looks at the type, the
 * settings and the cells on the map, while CheckReturns looks at the order of actions. Faults go
 * to Report with their place, and the check goes on to the next.
 */
using System.Text.RegularExpressions;

namespace Nimbrook.Content;

// A lesson with a mistake would leave a newcomer alone with it.
partial class ContentCheck
{
    const string Lasting = "UI_TutorEnd", IslandLessons = "Tip_DemonIsland_", Island = "Level_DemonIsland";

    static readonly Regex stepClass = new(@"class (?<name>UI_Tutor\w+) : UI_TutorAtomBaseData"), member = new(@"\b(?<name>\w+)\b");
    /// <summary>
    /// A control is known by a field that starts as null! or [], or by the text that comes first in
    /// a new("...").
    /// </summary>
    static readonly Regex control = new(@"(?<name>\w+) = (?:null!|\[\])|\bnew\(""(?<name>\w+)""");
    static readonly Regex mentionedStep = new(@"TutorStep\.(?<name>\w+)"), setting = new(@"(?<name>\w+)=(?<value>\S+)");

    void CheckLessons()
    {
        var code = TextLines.Of("src/Nimbrook.Game", "*.cs");
        var lessonCode = code.Where(static file => file.Path.Contains("/lessons/")).ToList();
        // Every word in the file counts, not just the members declared there.
        HashSet<string> Words(string file) => [.. Mention.In(lessonCode.Where(one => one.Path.EndsWith(file)), member).Select(static one => one.Name)];
        // The set led holds the steps mentioned in files that contain Deed( or GoNextTutor(. The
        // whole file counts, so the mention need not be on the same line as the call.
        HashSet<string> steps = [.. Mention.In(lessonCode, stepClass).Select(static one => one.Name)], names = Words("/TutorStep.cs"), actions = Words("/ActionName.cs"),
            led = [.. Mention.In(code.Where(static file => file.Lines.Any(static line => line.Contains("Deed(") || line.Contains("GoNextTutor("))), mentionedStep).Select(static one => one.Name)];
        HashSet<string> controls = [.. Mention.In(code, control).Select(static one => one.Name)];
        // From the name of a setting to the values it may have and the words that begin the
        // report. Settings that are not listed here are not looked up.
        var known = new Dictionary<string, (HashSet<string> Names, string Problem)>
        {
            ["tipId"] = (Names("content/sheets/Dialogs.tsv"), "there is no tip"),
            ["tipLocKey"] = (Names(English), "there is no text"),
            ["focusItem"] = ([.. byName.Keys], "there is no object"),
            ["highlightPrefabName"] = ([.. byName.Keys], "there is no object"),
            ["focusCategory"] = ([.. Tables.Read("content/names/values.tsv").Where(static row => row["kind"] == "category").Select(static row => row["name"])], "there is no category"),
            ["tutorTaskID"] = (Names("content/sheets/NewTutorTaskData.tsv"), "there is no task"),
            ["tutorTaskIDGroup"] = (Names("content/sheets/NewTutorTaskData.tsv"), "there is no task"),
            ["PanelName"] = (written, "there is no panel"),
            ["ControlName_"] = (controls, "there is no control"),
            ["leadsTo"] = (controls, "there is no button"),
            ["action"] = (actions, "there is no action"),
        };

        // Kept across all files, so a lesson that is in two of them is found as well.
        var lessons = new HashSet<string>();
        foreach (var file in TextLines.Of("content/lessons", "*.txt"))
            for (int at = 0; at < file.Lines.Length; at++)
            {
                if (templateAddress.Match(file.Lines[at]) is not { Success: true } lesson) continue;

                // Lines count from 1, and column 10 is where the name begins after "template ".
                string name = lesson.Groups["name"].Value, place = $"{file.Path}({at + 1},10)";
                var lines = file.Lines.Skip(at + 1).TakeWhile(static line => !line.StartsWith("template ")).ToList();
                if (!names.Contains(name)) Report(place, $"there is no TutorStep {name}");
                if (!lessons.Add(name)) Report(place, $"{name} is there twice");
                if (!lines.Exists(static line => line.Contains("is " + Lasting))) Report(place, $"{name} has no {Lasting}");
                // A lesson that waits for the code would hold the player for good if no code led
                // on from it, so it must be in led.
                bool waits = lines.Exists(static line => line.Contains("UI_TutorCodeWait") || Regex.IsMatch(line, "(notToNextTutor|codeToNextTutor)=yes"));
                if (waits && !led.Contains(name)) Report(place, $"{name} waits for the game, which never goes on from it");
                CheckReturns(lines, place);

                // The map is built once for a lesson at most, and only when a step names cells.
                var map = new Lazy<Map>(() => new(name.StartsWith(IslandLessons) ? Island : Camp));
                // Index comes before Where, so the numbers still count all lines of the lesson.
                // Number 0 is the line after the template line, hence the 2.
                foreach (var (number, line) in lines.Index().Where(static line => line.Item.TrimStart().StartsWith("is "))) CheckStep(line, $"{file.Path}({at + number + 2},8)", steps, known, map);
            }
    }

    void CheckStep(string line, string place, HashSet<string> steps, Dictionary<string, (HashSet<string> Names, string Problem)> known, Lazy<Map> map)
    {
        string type = line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1];
        if (type != "UI_TutorAtomData" && !steps.Contains(type)) Report(place, $"there is no step {type}");

        // A setting may stand only once in a line, since ToDictionary throws on a second one.
        var settings = setting.Matches(line).ToDictionary(static match => match.Groups["name"].Value, static match => match.Groups["value"].Value);
        // A value may list several names with commas, and each is looked up by itself. Parts with
        // a slash are paths and are passed over.
        foreach (var (key, value) in settings)
            if (known.TryGetValue(key, out var right))
                foreach (string one in value.Split(',').Where(one => !one.Contains('/') && !right.Names.Contains(one))) Report(place, $"{right.Problem} {one}");
        // A missing endSize counts as 0 too, and only a step with isWayBack may go without one.
        if (type == "UI_TutorCameraControl" && settings.GetValueOrDefault("endSize", "0") == "0" && !settings.ContainsKey("isWayBack")) Report(place, "endSize is 0");

        int Count(string key) => int.Parse(settings.GetValueOrDefault(key, "0"));
        // "3,4|5,6" gives the cells (3, 4) and (5, 6).
        var cells = settings.GetValueOrDefault("focusCells", "").Split('|', StringSplitOptions.RemoveEmptyEntries).Select(Cell).ToList();
        // Adds a rectangle that grows to the right and downwards from its corner, where the counts
        // are the cells beyond the first. Corner 2,5 with both counts 1 gives (2, 5), (3, 5), (2,
        // 4) and (3, 4).
        if (settings.TryGetValue("leftTopCellIdx", out string? corner) && Cell(corner) is var (left, top))
            for (int i = 0; i < (Count("rightCount") + 1) * (Count("downCount") + 1); i++) cells.Add((left + i % (Count("rightCount") + 1), top - i / (Count("rightCount") + 1)));
        foreach (var (x, y) in cells.Distinct().Where(cell => !map.Value.HasLand(cell.X, cell.Y))) Report(place, $"{x} {y} is no land");

        // Text that is not two parts becomes (-1, -1) and is then looked up on the map like any
        // other cell.
        static (int X, int Y) Cell(string text) => text.Split(',') is [var x, var y] ? (int.Parse(x), int.Parse(y)) : (-1, -1);
    }

    /// <summary>Nothing comes back that was not taken.</summary>
    void CheckReturns(List<string> lines, string place)
    {
        // Only earlier lines count: action=XReturn needs an action=XForce above it, and one on the
        // same line or below does not help.
        for (int i = 0; i < lines.Count; i++)
            if (Regex.Match(lines[i], @"action=(\w+)Return\b") is { Success: true } back && !lines.Take(i).Any(line => line.Contains($"action={back.Groups[1].Value}Force")))
                Report(place, $"{back.Groups[1].Value}Return comes without its Force");
    }
}
