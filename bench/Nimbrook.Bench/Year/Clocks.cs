using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>
/// Starts a played camp some times while the clock is wrong, and then on the right day: does he find what he finds without those starts? Each start
/// is a program of its own.
/// </summary>
static class Clocks
{
    const int MostWrongStarts = 4, AtOnce = 2;
    const float SecondsToOpen = 60, SecondsToSettle = 12;

    static readonly double[] hoursWrong = [13, 20, 26, 47, 24 * 6, 24 * 9, 24 * 33, 24 * 200, 24 * 365, 24 * 800];

    /// <param name="camps">Folders in which a year has been played.</param>
    public static void Run(int sequences, int seed, string[] camps)
    {
        string place = Directory.CreateTempSubdirectory("nimbrook-clocks-").FullName;
        var right = new Dictionary<string, Found[]>();
        foreach (string camp in camps)
            for (int later = 0; later < 2; later++)
                right[$"{camp}|{later}"] = [Play(camp, place, [RightDay(camp, later)], 1), Play(camp, place, [RightDay(camp, later)], 2)];      // what differs here is chance

        int bad = 0;
        Parallel.For(0, sequences, new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, number =>
        {
            var chance = new Random(seed * 10000 + number);
            string camp = camps[number % camps.Length];
            int later = chance.Next(2);
            var day = RightDay(camp, later);
            List<DateTime> starts = [];
            for (int left = chance.Next(1, MostWrongStarts + 1); left > 0; left--)
                starts.Add(starts.Count > 0 && chance.Next(3) > 0 ? starts[^1].AddDays(1) : day.AddHours(hoursWrong[chance.Next(hoursWrong.Length)] * (chance.Next(2) * 2 - 1)));
            var (lost, other) = Found.Compare(right[$"{camp}|{later}"], Play(camp, place, [.. starts, day], 1));
            lock (right)
            {
                if (lost.Count > 0) bad++;
                Console.WriteLine($"{number}: {Path.GetFileName(camp)}, {string.Join(", ", starts.Select(Tell))}, then {Tell(day)}: {lost.Count} lost, {other.Count} other");
                foreach (string difference in lost) Console.WriteLine("    lost " + difference);
                foreach (string difference in other) Console.WriteLine("    " + difference);
            }
        });
        Console.WriteLine($"{sequences} sequences, {bad} of them with a loss");
        Directory.Delete(place, recursive: true);
        Environment.ExitCode = bad > 0 ? 1 : 0;
    }

    static string Tell(DateTime time) => time.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);

    /// <summary>Two hours after the last evening, when offers for an hour are over, or on the next.</summary>
    static DateTime RightDay(string camp, int later) => Year.EveningOf(Day.Read(Year.Diary(camp)).Count - 1).AddHours(later == 0 ? 2 : 26);

    static Found Play(string camp, string place, DateTime[] starts, int seed)
    {
        string copy = Path.Combine(place, Guid.NewGuid().ToString()), found = copy + ".json";
        using (var copying = Process.Start("cp", ["-r", camp, copy])) copying.WaitForExit();
        foreach (var start in starts)
        {
            using var program = Process.Start("dotnet", [typeof(Clocks).Assembly.Location, "start", copy, start.ToString("O", CultureInfo.InvariantCulture), $"{seed}", found]);
            program.WaitForExit();
            if (program.ExitCode != 0) throw new InvalidOperationException($"{copy} did not start at {Tell(start)}");
        }
        var all = JsonSerializer.Deserialize<Found>(File.ReadAllText(found))!;
        Directory.Delete(copy, recursive: true);
        File.Delete(found);
        return all;
    }

    /// <summary>Opens the camp, waits until all that comes with a day has come, and writes down what there is.</summary>
    public static void Start(string camp, DateTime time, int seed, string found)
    {
        StoreFolder.SurvivesPowerCuts = false;
        var clock = new NullBackend { Start = time.ToUniversalTime(), FramesForPicture = 600, SecondsPerFrame = 0.1 };
        using var game = new GameHost(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(camp, "platform")), DataFolder = camp, Seed = seed }, clock);
        if (!game.Until(static () => Nimbrook.Game.GameState == GameStateID.InLevel && Nimbrook.Game.HasResetMainPanel, SecondsToOpen)) throw new InvalidOperationException("the camp did not open");

        game.Seconds(SecondsToSettle);
        if (!game.Until(static () => OfferClaim.Run(static () => { }), SecondsToOpen)) throw new InvalidOperationException("the camp could not be saved");
        File.WriteAllText(found, JsonSerializer.Serialize(Found.Now(game.Errors)));
    }
}

/// <summary>All that a save holds: how many there are of each thing on each land, and every other value by its place.</summary>
sealed record Found(Dictionary<string, int> Things, Dictionary<string, string> Values)
{
    // What tells when something was looked at, or for how long; and the record of the endings themselves.
    static readonly string[] ofTheStart = ["Endings", "Days.Lived", "unique_lk_tc_ovo", "PlyTime", "UserModalPlayer", "_InnerMetrics"];

    public static Found Now(IEnumerable<string> errors)
    {
        var found = new Found([], []);
        foreach (string error in errors) found.Values["error: " + error.Split('\n')[0]] = "";
        foreach (var (key, type) in App.Settings.Entries())
        {
            if (Array.Exists(ofTheStart, key.StartsWith)) continue;

            if (type != StoredType.Text) found.Values[key] = type == StoredType.Int ? $"{App.Settings.GetInt(key, 0)}" : App.Settings.GetFloat(key, 0).ToString(CultureInfo.InvariantCulture);
            else if (App.Settings.GetText(key, "") is var text && key.StartsWith("Level_") && !key.EndsWith("_stats") && text.StartsWith('{')) found.Count(key, JsonNode.Parse(text)!);
            else found.Add(key, text);
        }
        return found;
    }

    void Count(string level, JsonNode record)
    {
        foreach (var (_, thing) in record["2"]?.AsObject() ?? []) Count($"{level}: {thing!["1"]}");
        foreach (var (_, cell) in record["1"]?["0"]?.AsObject() ?? []) Count(cell!["2"] == null ? $"{level}: healed land" : $"{level}: other land");
    }

    void Count(string what) => Things[what] = Things.GetValueOrDefault(what) + 1;

    void Add(string key, string text)
    {
        if (text is not ['{' or '[', ..]) { Values[key] = text; return; }

        try { Add(key, JsonNode.Parse(text)); }
        catch (JsonException) { Values[key] = text; }
    }

    void Add(string place, JsonNode? node)
    {
        if (node is JsonObject members) foreach (var (name, member) in members) Add($"{place}/{name}", member);
        else if (node is JsonArray list) foreach (var one in list) Count($"{place}: {WithoutTimes(one)}");
        else Values[place] = $"{node}";
    }

    /// <summary>The same entry of a list may have been made at another time.</summary>
    static string WithoutTimes(JsonNode? entry) => Regex.Replace(entry?.ToJsonString() ?? "", @"\d{4}-\d\d-\d\d[T ][\d:.]+|\b\d{10,}\b|(?<=""RemainingTime"":)\d+", "…");

    /// <summary>Things of which there are fewer, and all else that is not as it would be, such as letters with nothing in them.</summary>
    /// <param name="right">Several times the same, to know what chance decides.</param>
    public static (List<string> Lost, List<string> Other) Compare(Found[] right, Found now)
    {
        var things = right[0].Things.Keys.Union(now.Things.Keys).Order()
            .Select(thing => (Name: thing, Usual: right.Select(one => one.Things.GetValueOrDefault(thing)).Min(), Most: right.Select(one => one.Things.GetValueOrDefault(thing)).Max(), Now: now.Things.GetValueOrDefault(thing)))
            .ToLookup(static thing => thing.Now < thing.Usual && !thing.Name.Contains("\"goodsList\":null") ? -1 : thing.Now > thing.Most ? 1 : 0, static thing => $"{Short(thing.Name)}: {thing.Usual} → {thing.Now}");
        var values = from key in right[0].Values.Keys.Union(now.Values.Keys)
                     let usual = right.Select(one => one.Values.GetValueOrDefault(key)).Distinct().ToList()
                     where usual.Count == 1 && usual[0] != now.Values.GetValueOrDefault(key)
                     orderby key
                     select $"{key}: {Short(usual[0])} → {Short(now.Values.GetValueOrDefault(key))}";
        return ([.. things[-1]], [.. things[1], .. values]);
    }

    static string Short(string? value) => value == null ? "none" : value.Length > 250 ? value[..250] + "…" : value;
}
