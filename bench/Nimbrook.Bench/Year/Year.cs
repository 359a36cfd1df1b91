using System.Diagnostics;
using System.Globalization;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>
/// Plays a newcomer's camp for a year, seven minutes an evening, without a window. Each evening is a program of its own, as for somebody who
/// closes the game and comes back on the next day.
/// </summary>
static class Year
{
    const int Days = 400;
    const float SecondsAnEvening = 420, SecondsToOpen = 60;
    const double SecondsPerFrame = 0.1;

    static readonly DateTime first = new(2026, 3, 2, 11, 0, 0, DateTimeKind.Utc);       // in the evening of the game's clock

    /// <param name="folder">Where the camp is kept, to go on with it or to look at it. Without one it is gone afterwards.</param>
    public static void Run(int days, int seed, string? folder)
    {
        string camp = folder ?? Directory.CreateTempSubdirectory("nimbrook-year-").FullName, diary = Diary(camp);
        Directory.CreateDirectory(camp);
        for (int day = Day.Read(diary).Count; day < days; day++)
        {
            using var evening = Process.Start("dotnet", [typeof(Year).Assembly.Location, "evening", camp, $"{day}", $"{seed}"]);
            evening.WaitForExit();
            if (evening.ExitCode != 0) break;
        }
        Findings.Tell(Day.Read(diary));
        if (folder == null) Directory.Delete(camp, recursive: true);
    }

    static string Diary(string camp) => Path.Combine(camp, "diary.jsonl");

    public static void PlayEvening(string camp, int number, int seed)
    {
        var watch = Stopwatch.StartNew();
        StoreFolder.SurvivesPowerCuts = false;
        var clock = new NullBackend { Start = first.AddDays(number), FramesForPicture = 60, SecondsPerFrame = SecondsPerFrame };
        using var game = new GameHost(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(camp, "platform")), DataFolder = camp, Seed = seed * 1000 + number }, clock);
        if (number == 0) game.Tap("Btn_Enter");
        if (!game.Until(static () => Nimbrook.Game.GameState == GameStateID.InLevel && Nimbrook.Game.HasResetMainPanel, SecondsToOpen)) throw new InvalidOperationException("the camp did not open");

        var known = Day.Known();
        var things = Day.Owned();
        var player = new CalmPlayer(game, SecondsAnEvening);
        if (Day.Read(Diary(camp)).LastOrDefault() is { } before)
            foreach (var (thing, count) in before.Things)
                if (things.GetValueOrDefault(thing) is var left && left < count) player.Notes.Add($"gone over night: {count - left} {thing}");
        player.Play();
        var day = Day.Of(number, known, player, game.Errors.Distinct().Select(static error => "ERROR " + error));
        day.AddTo(Diary(camp));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{day.Line} {watch.Elapsed.TotalSeconds:0.0} s"));
    }
}
