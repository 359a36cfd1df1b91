using System.Numerics;
using System.Runtime.InteropServices;
using Nimbrook.Engine;
namespace Nimbrook.Desktop;
sealed class TileStat(int size)
{
    ulong[] now = [], was = []; int wide, high, w, h; int frames; double share, time; int calls, quadsN;
    public void Begin(int width, int height) { (w, h) = (width, height); (wide, high) = ((w + size - 1) / size, (h + size - 1) / size); if (now.Length != wide * high) { now = new ulong[wide * high]; was = new ulong[wide * high]; } }
    public void Add(ReadOnlySpan<Vertex> quads, ReadOnlySpan<Batch> batches, Matrix3x2 view)
    {
        long t = System.Diagnostics.Stopwatch.GetTimestamp();
        calls += batches.Length; quadsN += quads.Length / 4;
        var half = new Vector2(w, h) / 2; var to = view * Matrix3x2.CreateTranslation(1, 1) * Matrix3x2.CreateScale(half.X / size, half.Y / size);
        foreach (ref readonly var b in batches)
        {
            ulong start = (ulong)HashCode.Combine(b.Texture, b.ClipX, b.ClipY, b.ClipWidth, b.ClipHeight, view);
            for (int q = b.FirstQuad; q < b.FirstQuad + b.Quads; q++)
            {
                var c = quads.Slice(q * 4, 4);
                ulong x = start;
                foreach (ulong u in MemoryMarshal.Cast<Vertex, ulong>(c)) x = (x ^ u) * 0x9E3779B97F4A7C15 + (x >> 29);
                Vector2 p0 = Vector2.Transform(c[0].Position, to), p1 = Vector2.Transform(c[1].Position, to), p2 = Vector2.Transform(c[2].Position, to), p3 = Vector2.Transform(c[3].Position, to);
                var lo = Vector2.Max(Vector2.Min(Vector2.Min(p0, p1), Vector2.Min(p2, p3)), default); var hi = Vector2.Min(Vector2.Max(Vector2.Max(p0, p1), Vector2.Max(p2, p3)), new(wide - 0.01f, high - 0.01f));
                for (int y = (int)lo.Y; y <= (int)hi.Y && hi.Y >= 0; y++) for (int i = (int)lo.X; i <= (int)hi.X && hi.X >= 0; i++) now[y * wide + i] = (now[y * wide + i] ^ x) * 0xD6E8FEB86659FD93 + 1;
            }
        }
        time += System.Diagnostics.Stopwatch.GetElapsedTime(t).TotalMilliseconds;
    }
    public void End()
    {
        int n = 0; for (int i = 0; i < now.Length; i++) if (now[i] != was[i]) n++;
        share += n / (double)now.Length; (now, was) = (was, now); Array.Clear(now);
        if (++frames % 300 == 0) { Console.WriteLine($"TILES {size}: {share / 300:0.000} dirty, {time / 300:0.000} ms, calls {calls / 300.0:0.0} quads {quadsN / 300}"); share = time = calls = quadsN = 0; }
    }
}
