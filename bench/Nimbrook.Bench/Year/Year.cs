using System.Diagnostics;
using System.Globalization;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>
/// Plays a newcomer's camp for a year, seven minutes an evening, without a window. Each week is a program of its own; on its other evenings the
/// game has only waited in the background, as for somebody who rarely closes it.
/// </summary>
static class Year
{
    const int Week = 7;
    const float SecondsAnEvening = 420, SecondsToOpen = 60, SecondsToSettle = 5;
    const double SecondsPerFrame = 0.1;

    static readonly DateTime first = new(2026, 3, 2, 11, 0, 0, DateTimeKind.Utc);       // in the evening of the game's clock

    /// <param name="folder">Where the camp is kept, to go on with it or to look at it. Without one it is gone afterwards.</param>
    /// <param name="saves">He spends neither evenings nor gems.</param>
    public static void Run(int days, int seed, string? folder, bool saves)
    {
        string camp = folder ?? Directory.CreateTempSubdirectory("nimbrook-year-").FullName, diary = Diary(camp);
        Directory.CreateDirectory(camp);
        for (int day = Day.Read(diary).Count; day < days; day = Day.Read(diary).Count)
        {
            using var week = Process.Start("dotnet", [typeof(Year).Assembly.Location, "week", camp, $"{day}", $"{Math.Min(days, (day / Week + 1) * Week)}", $"{seed}", $"{saves}"]);
            week.WaitForExit();
            if (week.ExitCode != 0) break;
        }
        Findings.Tell(Day.Read(diary), File.ReadAllLines(Unmet(camp)));
        if (folder == null) Directory.Delete(camp, recursive: true);
    }

    public static DateTime EveningOf(int day) => first.AddDays(day);
    public static string Diary(string camp) => Path.Combine(camp, "diary.jsonl");
    static string Unmet(string camp) => Path.Combine(camp, "unmet.txt");

    public static void PlayWeek(string camp, int from, int to, int seed, bool saves)
    {
        Purse.IsClosed = saves;
        StoreFolder.SurvivesPowerCuts = false;
        Nimbrook.Game.SecondsBetweenSaves = SecondsAnEvening;       // places are also saved whenever he leaves them
        var watch = Stopwatch.StartNew();
        var clock = new NullBackend { Start = first.AddDays(from), FramesForPicture = 600, SecondsPerFrame = SecondsPerFrame };
        using var game = new GameHost(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(camp, "platform")), DataFolder = camp, Seed = seed * 1000 + from }, clock);
        if (from == 0) game.Tap("Btn_Enter");
        if (!game.Until(static () => Nimbrook.Game.GameState == GameStateID.InLevel && Nimbrook.Game.HasResetMainPanel, SecondsToOpen)) throw new InvalidOperationException("the camp did not open");

        for (int day = from, errors = 0; day < to; day++, errors = game.Errors.Count)
        {
            if (day > from) Sleep(game, clock, first.AddDays(day));
            PlayEvening(game, camp, day, errors, watch);
            watch.Restart();
        }
        File.WriteAllLines(Unmet(camp), Day.Unmet());
    }

    /// <summary>The game waits behind other windows until then.</summary>
    static void Sleep(GameHost game, NullBackend clock, DateTime until)
    {
        Background.SetPaused(true);
        game.Frames(2);
        clock.Now = (until - clock.Start).TotalSeconds;
        game.Frames(2);
        Background.SetPaused(false);
        game.Seconds(SecondsToSettle);
    }

    static void PlayEvening(GameHost game, string camp, int number, int errorsBefore, Stopwatch watch)
    {
        var known = Day.Known();
        var things = Day.Owned();
        var player = new CalmPlayer(game, SecondsAnEvening);
        if (Day.Read(Diary(camp)).LastOrDefault() is { } before)
            foreach (var (thing, count) in before.Things)
                if (things.GetValueOrDefault(thing) is var left && left < count) player.Notes.Add($"gone over night: {count - left} {thing}");
        player.Play();
        var day = Day.Of(number, known, player, game.Errors.Skip(errorsBefore).Distinct().Select(static error => "ERROR " + error));
        day.AddTo(Diary(camp));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{day.Line} {watch.Elapsed.TotalSeconds:0.0} s"));
    }
}
