using System.Diagnostics;

namespace Nimbrook.Bench;

/// <summary>What it takes to draw all pictures and make all sounds anew, as it happens behind the very first start: time, and the memory at most.</summary>
static class Drawings
{
    /// <param name="cores">How many the computer has; the game keeps two, if it can.</param>
    public static void Run(int cores)
    {
        var folder = Directory.CreateTempSubdirectory("nimbrook-");
        try
        {
            string packer = Path.Combine(folder.FullName, "pack-0");
            CopyAll(new("artifacts/pack"), packer);         // makes all beside itself
            var start = new ProcessStartInfo("dotnet", [Path.Combine(packer, "pack.dll"), "content"]) { RedirectStandardError = true, RedirectStandardOutput = true };
            foreach (var (name, value) in new[] { ("DOTNET_PROCESSOR_COUNT", $"{(cores > 3 ? cores - 2 : 1)}"), ("DOTNET_gcServer", "1"), ("DOTNET_GCDynamicAdaptationMode", "0"), ("DOTNET_GCConserveMemory", "7") })
                start.Environment[name] = value;            // as in tools/start-early
            var began = Stopwatch.StartNew();
            using var drawing = Process.Start(start)!;
            drawing.ErrorDataReceived += static (_, _) => { };
            drawing.BeginErrorReadLine();
            long most = 0;
            while (!drawing.WaitForExit(100))
            {
                drawing.Refresh();
                most = Math.Max(most, drawing.PeakWorkingSet64);
            }
            Console.WriteLine($"all is drawn after {began.Elapsed.TotalSeconds:0} s, with {most >> 20} MB at most");
        }
        finally { folder.Delete(recursive: true); }
    }

    static void CopyAll(DirectoryInfo from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in from.GetFiles()) file.CopyTo(Path.Combine(to, file.Name));
        foreach (var inner in from.GetDirectories()) CopyAll(inner, Path.Combine(to, inner.Name));
    }
}
