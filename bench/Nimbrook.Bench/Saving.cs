using System.Diagnostics;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>A camp of 5,000 things is saved 200 times while the game runs, then read back.</summary>
static class Saving
{
    const string Camp = "Level_Stress";
    const int Saves = 200, Loads = 20, FramesBetween = 10;

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("nimbrook-bench-").FullName;
        try { Run(folder); }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static void Run(string folder)
    {
        using var game = GameHost.Headless(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader")
        {
            Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = new JournalStore(Path.Combine(folder, "save")), DataFolder = folder, Level = Camp,
        });
        game.Tap("Btn_Enter");
        if (!game.Until(static () => Nimbrook.Game.CurrentLevelID == Camp && Nimbrook.Game.Instance.CurrentLevel!.LoadComplete)) throw new InvalidOperationException("the camp did not open");

        game.Seconds(5);
        Tasks.WorkInsideCalls = false;                 // from here on as with a window
        var onGameThread = new double[Saves];
        var untilOnDisk = new double[Saves];
        long allocated = -GC.GetTotalAllocatedBytes();
        for (int i = 0; i < Saves; i++)
        {
            game.Frames(FramesBetween);
            long began = Stopwatch.GetTimestamp();
            QmSaveLoad.SaveCamp(Nimbrook.Game.Instance.CurrentLevel!);
            onGameThread[i] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            for (var written = App.Settings.Flush(); !written.IsCompleted;) game.Frames();
            untilOnDisk[i] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        }
        allocated += GC.GetTotalAllocatedBytes();
        Timing.Print($"saving {DrawnObject.GetAllDrawnObjects().Count} things, on the game's thread", onGameThread);
        Timing.Print("… until it is on the disk", untilOnDisk, $", {allocated / Saves} bytes a save on all threads");

        var reading = new double[Loads];
        for (int i = 0; i < Loads; i++)
        {
            long began = Stopwatch.GetTimestamp();
            if (QmSaveLoad.LoadLevelData(Camp)?.m_drawnObjectsData is not { Count: > 4900 }) throw new InvalidOperationException("the save is not whole");
            reading[i] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        }
        Timing.Print("… reading it back, beside the game", reading);
    }
}
