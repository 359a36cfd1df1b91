/*
 * Measures how much of the screen changes and prints averages to the console every 300 frames. Add
 * collects drawings with two covers each; Frame turns these into touched tiles for each camera,
 * adds them to static sums and empties the list. Area works apart from that, summing quad sizes by
 * name for the longer report, which needs NB_LIST to be set. What belongs to a frame has to be
 * added before its call of Frame.
 */
using System.Numerics;
namespace Nimbrook.Engine;
static class Dirt
{
    const int T = 32;
    /// <summary>
    /// Only Frame empties it; without that call it grows and keeps its drawings alive.
    /// </summary>
    static readonly List<(Drawing D, Cover A, Cover B)> list = [];
    static readonly Dictionary<string, (int N, double Area)> names = [];
    static TimeSpan was; static long wasAt; static int frames; static double share; static int changed;
    public static int Same, Quads;
    public static void Add(Drawing d, Cover a, Cover b) => list.Add((d, a, b));
    static readonly Dictionary<string, (int N, double Area)> areas = []; static double all;
    public static void Area(Drawing d, Vector2 lower, Vector2 toPixels)
    {
        // Passes only after 299 counted frames, so the report in the next Frame shows this single
        // sample, not an average.
        if (frames % 300 != 299 || Environment.GetEnvironmentVariable("NB_LIST") == null) return;
        double area = 0; var c = d.Corners; Span<Vector2> p = stackalloc Vector2[4];
        for (int i = 0; i < c.Length; i += 4)
        {
            for (int k = 0; k < 4; k++) p[k] = (c[i + k].Position - lower) * toPixels;
            // A quad counts as its upright bounding rectangle, cut to the screen. Overlapping
            // quads count again, so the sum can exceed one screen.
            var lo = Vector2.Max(Vector2.Min(Vector2.Min(p[0], p[1]), Vector2.Min(p[2], p[3])), default);
            var hi = Vector2.Min(Vector2.Max(Vector2.Max(p[0], p[1]), Vector2.Max(p[2], p[3])), new(Screen.Width, Screen.Height));
            if (hi.X > lo.X && hi.Y > lo.Y) area += (double)(hi.X - lo.X) * (hi.Y - lo.Y);
        }
        string name = d.GetType().Name; for (Node? q = d.Node; q != null; q = q.Parent) name = q.Name + "/" + name;
        // Siblings that differ only by number share one entry: Slot7 and Slot12 both become Slot#.
        name = System.Text.RegularExpressions.Regex.Replace(name, "[0-9]+", "#");
        area /= Screen.Width * (double)Screen.Height; all += area;
        areas[name] = areas.TryGetValue(name, out var o) ? (o.N + 1, o.Area + area) : (1, area);
    }
    public static void Frame()
    {
        // Rounded up, so that a partial tile at the edge counts: 720 pixels give 751 / 32 = 23
        // rows.
        int w = (Screen.Width + T - 1) / T, h = (Screen.Height + T - 1) / T;
        var tiles = new bool[w * h];
        foreach (var camera in Camera.Shown)
        {
            var to = new Vector2(Screen.Width, Screen.Height) / (camera.Upper - camera.Lower);
            foreach (var (d, a, b) in list)
            {
                if ((camera.Groups >> d.Node.Group & 1) == 0) continue;
                double n = 0;
                foreach (var c in (Cover[])[a, b])
                {
                    if (!c.Meets(camera.Lower, camera.Upper)) continue;
                    // Stopping at the last pixel keeps the index in range: 1279 / 32 gives column
                    // 39, the last of 40.
                    var lo = Vector2.Max((c.Lower - camera.Lower) * to, default) / T; var hi = Vector2.Min((c.Upper - camera.Lower) * to, new(Screen.Width - 1, Screen.Height - 1)) / T;
                    // A tile is marked once, but n counts it for both covers, so a drawing that
                    // stays in place counts double.
                    for (int x = (int)lo.X; x <= (int)hi.X; x++) for (int y = (int)lo.Y; y <= (int)hi.Y; y++) { tiles[y * w + x] = true; n++; }
                }
                if (n == 0) continue;
                changed++;
                string name = d.GetType().Name; for (Node? q = d.Node; q != null; q = q.Parent) name = q.Name + "/" + name;
                name = System.Text.RegularExpressions.Regex.Replace(name, "[0-9]+", "#");
                names[name] = names.TryGetValue(name, out var o) ? (o.N + 1, o.Area + n) : (1, n);
            }
        }
        list.Clear();
        share += tiles.Count(t => t) / (double)tiles.Length;
        if (++frames % 300 != 0) return;
        var cpu = System.Diagnostics.Process.GetCurrentProcess().TotalProcessorTime; long now = System.Diagnostics.Stopwatch.GetTimestamp();
        Console.WriteLine($"CPU {(cpu - was).TotalMilliseconds / 300:0.0} ms a frame, {300 / System.Diagnostics.Stopwatch.GetElapsedTime(wasAt).TotalSeconds:0.0} fps"); was = cpu; wasAt = now;
        if (Environment.GetEnvironmentVariable("NB_LIST") == null) { names.Clear(); share = 0; changed = Same = Quads = 0; return; }
        Console.WriteLine($"DIRT share {share / 300:0.00} changed {changed / 300.0:0.0} same {Same / 300.0:0.0} quads {Quads / 300.0:0.0}  calls {Renderer.DrawCalls}");
        // With 920 tiles, 46 counted in each frame make 13800 / 300 / 920 * 100 = 5 %.
        foreach (var (k, v) in names.OrderByDescending(x => x.Value.Area).Take(40)) Console.WriteLine($"   {v.N / 300.0:0.00} {v.Area / 300 / tiles.Length * 100:0.00} % {k}");
        Console.WriteLine($"AREA {all:0.00} screens"); all = 0;
        foreach (var (k, v) in areas.OrderByDescending(x => x.Value.Area).Take(60)) Console.WriteLine($"   {v.N} {v.Area * 100:0.0} % {k}");
        areas.Clear();
        names.Clear(); share = 0; changed = Same = Quads = 0;
    }
}
