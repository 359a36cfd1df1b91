using System.Diagnostics;
using System.Globalization;
using Nimbrook.Desktop;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>Ten starts of the game as players have it, into a camp that is full and healed, with every islet won.</summary>
static class Starts
{
    const int Count = 10;
    const double LongestMilliseconds = 2000;

    /// <summary>False when the player waits too long for his camp.</summary>
    public static bool Run()
    {
        string folder = Directory.CreateTempSubdirectory("nimbrook-bench-").FullName;
        try
        {
            Grow(folder);
            Start(folder, "--headless");               // builds the game when something changed
            bool isFast = Measure(folder, "without a window", "--headless");
            return Window.HasDisplay ? Measure(folder, "with a window") && isFast : isFast;
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    public static void Grow(string folder)
    {
        using var game = GameHost.Headless(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder });
        game.Tap("Btn_Enter");
        if (!game.Until(static () => Nimbrook.Game.InHomeCampArea && Nimbrook.Game.Instance.CurrentLevel!.LoadComplete)) throw new InvalidOperationException("the camp did not open");

        game.Seconds(3);
        foreach (var dead in Board.Instance.DeadCells.ToArray()) dead.m_deathComponent!.InstantHeal(1);
        game.Seconds(3);
        var kinds = MatchObjectDefinition.Definitions.Values.Where(static kind => kind.AreaInTiles == 1).ToArray();
        var random = new Random(1);
        for (var free = Board.Instance.EmptyLivingCells; free.Count > 0;) random.GetItems(kinds, 1)[0].PlaceIn(Board.Instance.GetEmptyMetaCellNear(new(free[0].Node.WorldPosition.X, free[0].Node.WorldPosition.Y), 1, 1)!);
        foreach (var level in LevelDataManager.LevelData.Values.Where(static level => !level.IsAHomeArea))
        {
            level.TimesWon = 3;
            QmSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
        }
        QmSaveLoad.SaveCamp(Nimbrook.Game.Instance.CurrentLevel!);
        Console.WriteLine($"starting with {DrawnObject.GetAllDrawnObjects().Count} things");
    }

    static bool Measure(string folder, string how, params string[] options)
    {
        var stages = new Dictionary<string, double[]>();
        for (int start = 0; start < Count; start++)
            foreach (var (stage, time) in Start(folder, options))
            {
                if (!stages.TryGetValue(stage, out var times)) stages[stage] = times = new double[Count];
                times[start] = time;
            }
        foreach (var (stage, times) in stages) Timing.Print($"{how}: {stage}", times);
        return stages["home"][Count / 2] <= LongestMilliseconds;        // they are sorted now
    }

    static List<(string Stage, double Time)> Start(string folder, params string[] options)
    {
        using var game = Open(folder, null, options);
        var stages = UntilHome(game);
        game.Kill();
        game.WaitForExit();
        return stages;
    }

    /// <summary>This game, or one that was built elsewhere.</summary>
    public static Process Open(string folder, string? built, params string[] options)
    {
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "run"))) root = Path.GetDirectoryName(root) ?? throw new FileNotFoundException("the game's own start script is not above the benchmark");

        string[] program = built == null ? [Path.Combine(root, "run")] : ["dotnet", Path.Combine(built, "nimbrook.dll")];
        return Process.Start(new ProcessStartInfo(program[0], [.. program[1..], .. options, "--data", folder]) { RedirectStandardOutput = true })!;
    }

    /// <summary>The stages in the game's own words, with the milliseconds since the program was started.</summary>
    public static List<(string Stage, double Time)> UntilHome(Process game)
    {
        var stages = new List<(string Stage, double Time)>();
        while (stages is not [.., ("home", _)])
        {
            string line = game.StandardOutput.ReadLine() ?? throw new InvalidOperationException("the game ended before the camp");
            if (line.Split(" after ") is [var stage, var time]) stages.Add((stage, double.Parse(time.Split(' ')[0], CultureInfo.InvariantCulture)));
        }
        return stages;
    }
}
