using System.Diagnostics;
using Nimbrook.Desktop;

namespace Nimbrook.Bench;

/// <summary>What a full camp costs in a window while nobody does anything: memory, and how much of one core. Of Linux only.</summary>
static class Rest
{
    const int SecondsToSettle = 25, SecondsMeasured = 20, SecondsUntilIdle = 60;

    /// <summary>Any built game can be measured, such as the one before a change.</summary>
    public static void Run(string? game)
    {
        if (!Window.HasDisplay) { Console.WriteLine("at rest: needs a display"); return; }

        string folder = Directory.CreateTempSubdirectory("nimbrook-bench-").FullName;
        try
        {
            Starts.Grow(folder);
            using var playing = Starts.Open(folder, game);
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
        var (program, painters) = Ticks(playing);
        Thread.Sleep(SecondsMeasured * 1000);
        var (programLater, paintersLater) = Ticks(playing);
        playing.Refresh();
        Console.WriteLine($"{when}: {playing.WorkingSet64 / 1e6:0} MB, {Share(programLater - program):0.0} % of a core, and {Share(paintersLater - painters):0.0} % for painting without a graphics card");
    }

    static double Share(long ticks) => ticks / (double)SecondsMeasured;      // 100 ticks a second, 100 % of a core

    static (long Program, long Painters) Ticks(Process playing)
    {
        var ticks = (Program: 0L, Painters: 0L);
        foreach (string thread in Directory.GetDirectories($"/proc/{playing.Id}/task"))
        {
            string line = File.ReadAllText(Path.Combine(thread, "stat"));
            var fields = line[(line.LastIndexOf(')') + 2)..].Split(' ');
            long own = long.Parse(fields[11]) + long.Parse(fields[12]);
            if (line.Contains("(llvmpipe")) ticks.Painters += own;
            else ticks.Program += own;
        }
        return ticks;
    }

    static bool Minimise(Process playing)
    {
        try
        {
            using var tool = Process.Start("xdotool", ["search", "--onlyvisible", "--pid", $"{playing.Id}", "windowminimize"]);
            tool.WaitForExit();
            Thread.Sleep(2000);
            return tool.ExitCode == 0;
        }
        catch (System.ComponentModel.Win32Exception) { return false; }        // there is no such tool
    }
}
