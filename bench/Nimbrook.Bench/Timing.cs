using System.Diagnostics;

namespace Nimbrook.Bench;

/// <summary>Times of many frames and what they allocated.</summary>
static class Timing
{
    public static void Print(string what, int frames, Action<int> frame)
    {
        for (int i = 0; i < 60; i++) frame(i);         // until everything is compiled and every list has grown
        var times = new double[frames];
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < frames; i++)
        {
            long began = Stopwatch.GetTimestamp();
            frame(i);
            times[i] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        }
        long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        Print(what, times, $", {allocated / frames} bytes a frame");
    }

    public static void Print(string what, double[] times, string more = "")
    {
        Array.Sort(times);
        Console.WriteLine($"{what,-44} median {times[times.Length / 2]:0.00} ms, p95 {times[times.Length * 95 / 100]:0.00} ms, fastest {times[0]:0.00} ms{more}");
    }
}
