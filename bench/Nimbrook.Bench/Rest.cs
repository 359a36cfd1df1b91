using System.Diagnostics;
using Nimbrook.Desktop;

namespace Nimbrook.Bench;

/// <summary>What a full camp costs in a window while nobody does anything: memory, and how much of one core. Of Linux only.</summary>
static class Rest
{
    const int SecondsToSettle = 25, SecondsMeasured = 10, SecondsUntilIdle = 60;

    // A camp without a name is asked for one, once, some seconds after the start: the tap waits for that. Where nobody asks, it says so and does nothing.
    const string LeaveNameAsItIs = "10 tap UIPanel_EditProfile/Container/Close";

    /// <summary>Any built game can be measured, such as the one before a change, and any camp: of that only a copy is played.</summary>
    public static void Run(string? game, string? save)
    {
        if (!Window.HasDisplay) { Console.WriteLine("at rest: needs a display"); return; }

        string folder = Directory.CreateTempSubdirectory("nimbrook-bench-").FullName;
        try
        {
            string[] options = [];
            if (save == null) Starts.Grow(folder);
            else
            {
                string copy = Directory.CreateDirectory(Path.Combine(folder, "save")).FullName;
                foreach (string file in Directory.GetFiles(save)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
                string input = Path.Combine(folder, "input.txt");
                File.WriteAllText(input, LeaveNameAsItIs);
                options = ["--input", input];
            }
            using var playing = Starts.Open(folder, game, options);
            Starts.UntilHome(playing);
            Thread.Sleep(SecondsToSettle * 1000);
            Tell(playing, "at rest");
            Thread.Sleep(SecondsUntilIdle * 1000);
            Tell(playing, "at rest for a while");
            if (Minimise(playing)) Tell(playing, "minimised");
            playing.Kill();
            playing.WaitForExit();
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>The threads of a software driver paint what a graphics card would; they are told apart.</summary>
    static void Tell(Process playing, string when)
    {
        var (program, painters) = Busy(playing);
        Thread.Sleep(SecondsMeasured * 1000);
        var (programLater, paintersLater) = Busy(playing);
        Console.WriteLine($"{when}: {playing.WorkingSet64 / 1e6:0} MB, {Share(programLater - program):0.0} % of a core, and {Share(paintersLater - painters):0.0} % for painting without a graphics card");
    }

    static double Share(TimeSpan busy) => busy.TotalSeconds / SecondsMeasured * 100;

    static (TimeSpan Program, TimeSpan Painters) Busy(Process playing)
    {
        var painters = TimeSpan.Zero;
        foreach (string thread in Directory.GetDirectories($"/proc/{playing.Id}/task"))
            if (File.ReadAllText(Path.Combine(thread, "comm")).StartsWith("llvmpipe")) painters += TimeSpan.FromMicroseconds(long.Parse(File.ReadAllText(Path.Combine(thread, "schedstat")).Split(' ')[0]) / 1000);
        playing.Refresh();
        return (playing.TotalProcessorTime - painters, painters);
    }

    static bool Minimise(Process playing)
    {
        try
        {
            using var tool = Process.Start("xdotool", ["search", "--all", "--pid", $"{playing.Id}", "--name", "Nimbrook", "windowminimize"]);
            tool.WaitForExit();
            Thread.Sleep(2000);
            return tool.ExitCode == 0;
        }
        catch (System.ComponentModel.Win32Exception) { return false; }        // there is no such tool
    }
}
