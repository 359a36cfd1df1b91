/*
 * Collects errors, moments and frame measurements during a run and writes them as JSON. Errors and
 * marks are guarded by gate; AddFrame fills three parallel arrays without it, as a ring that keeps
 * the latest frames. The mark "home" restarts that ring, so that Write takes its percentiles from
 * the frames after it.
 */
using System.Diagnostics;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Nimbrook.Engine;

/// <summary>What a run has to tell: how fast it was and what failed. Any thread may add to it.</summary>
static class Report
{
    const int longest = 1 << 16;                        // frames whose times are kept, the latest ones

    static readonly DateTime begun = Process.GetCurrentProcess().StartTime;     // asking for it takes longer than some frames
    static readonly Lock gate = new();
    static readonly Dictionary<string, int> errors = [];
    static readonly Dictionary<string, double> marks = [];
    static float[] frameTimes = [];
    static long[] frameBytes = [];
    static int[] frameDraws = [];
    /// <summary>
    /// frames counts the whole run; measured starts again at "home" and gives the next place in the
    /// ring.
    /// </summary>
    static int frames, measured;

    /// <summary>Frames are only measured for whoever will read about them.</summary>
    public static bool MeasuresFrames
    {
        get => frameTimes.Length > 0;
        set => (frameTimes, frameBytes, frameDraws) = value ? (new float[longest], new long[longest], new int[longest]) : ([], [], []);
    }

    public static IReadOnlyList<string> Errors
    {
        // A copy, so the caller can walk through it while other threads add errors.
        get { lock (gate) return [.. errors.Keys]; }
    }

    public static void AddError(string what)
    {
        lock (gate) errors[what] = errors.GetValueOrDefault(what) + 1;
    }

    /// <summary>The first time counts. Frames are measured from "home" on.</summary>
    public static void AddMark(string moment)
    {
        lock (gate) if (marks.ContainsKey(moment)) return;

        // Local time on both sides, because StartTime is local too.
        double sinceStart = (TimeProvider.System.GetLocalNow().DateTime - begun).TotalMilliseconds;
        // Another thread may have added the mark since the check above; TryAdd keeps the earlier
        // entry.
        lock (gate) marks.TryAdd(moment, sinceStart);
        if (moment == "home") measured = 0;
        Log.Say(Console.Out, $"{moment} after {sinceStart:0} ms");
    }

    public static void AddFrame(double milliseconds, long bytes, int drawCalls)
    {
        // Needs MeasuresFrames to be on, since the arrays are empty otherwise. Once 65536 frames
        // are in, the next goes to place 0 over the oldest.
        int place = measured++ % longest;
        frameTimes[place] = (float)milliseconds;
        frameBytes[place] = bytes;
        frameDraws[place] = drawCalls;
        frames++;
    }

    public static void Write(string file)
    {
        int count = Math.Min(measured, longest);
        lock (gate)
        {
            // The property names become the keys of the JSON, so renaming one changes the report.
            var report = new
            {
                startToHomeMs = marks.TryGetValue("home", out double home) ? Math.Round(home) : (double?)null,
                frames,
                frameMs = new { p50 = Milliseconds(0.5), p95 = Milliseconds(0.95), p99 = Milliseconds(0.99) },
                allocatedBytesPerFrame = At(frameBytes, count, 0.5),
                drawCalls = At(frameDraws, count, 0.5),
                marks,
                errors = errors.Select(static entry => new { what = entry.Key, times = entry.Value }),
            };
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            // Stays inside the lock: errors and marks are walked through during serializing, and
            // an addition meanwhile would break that.
            File.WriteAllText(file, JsonSerializer.Serialize(report, new JsonSerializerOptions { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }));
        }
    }

    static double Milliseconds(double share) => Math.Round(At(frameTimes, Math.Min(measured, longest), share), 2);

    static T At<T>(T[] values, int count, double share)
    {
        if (count == 0) return default!;

        // Sorts a copy, because the ring must keep its order for the frames still to come.
        var sorted = values.AsSpan(0, count).ToArray();
        Array.Sort(sorted);
        // Rounds down to a measured value: of 100 values, share 0.95 takes index 94.
        return sorted[(int)(share * (count - 1))];
    }
}
