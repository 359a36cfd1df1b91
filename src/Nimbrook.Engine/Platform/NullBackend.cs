/*
 * Stands in for a real platform with a clock, a queue of events and numbered resources, while
 * drawing and sound calls do nothing. Poll hands out what was put into Events, and EndFrame moves
 * Now on, from which Utc follows. Creating a resource just yields a new number, and Written
 * records the sizes of writes so that they can be looked up.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A platform that shows and plays nothing. Each frame takes it 1/60 s, or as long as somebody wants; its clock and its events can also be set by hand.</summary>
sealed class NullBackend : IBackend
{
    /// <summary>
    /// Textures, masks, targets and voices share this counter, so their numbers do not collide; the
    /// first is 1.
    /// </summary>
    int lastNumber;

    public Queue<InputEvent> Events { get; } = [];
    public (int Width, int Height, float Dpi) Screen { get; set; } = (1920, 1080, 96);
    public double Now { get; set; }
    public DateTime Start { get; set; } = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);
    /// <summary>
    /// Follows Now, so setting the clock moves the date too: at 90 it is 12:01:30 with the default
    /// start.
    /// </summary>
    public DateTime Utc => Start.AddSeconds(Now);
    public Dictionary<int, (int Width, int Height)> Written { get; } = [];    // the last thing that was written on a texture
    public bool HasSolidTargets { get; set; }
    public string Clipboard { get; set; } = "";

    public bool Poll(out InputEvent happened) => Events.TryDequeue(out happened);
    public double SecondsPerFrame { get; set; } = 1 / 60.0;
    /// <summary>
    /// Returns at once whatever the frame rate asked for; time passes in Now alone.
    /// </summary>
    public void EndFrame(int maxFrameRate, bool isPicture) => Now += SecondsPerFrame;
    public void TakeText(bool on, Box place) { }
    public void OpenAddress(string address) { }

    public bool HasAudience { get; set; }
    public int FramesForPicture { get; set; } = 1;
    public int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels) => ++lastNumber;
    public int CreateMask(int width, int height) => ++lastNumber;
    public int CreateTarget(int width, int height, bool isSmooth) => ++lastNumber;
    public void Write(int mask, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) { }
    /// <summary>
    /// What was written before the resize no longer counts.
    /// </summary>
    public void Resize(int texture, int width, int height, int copies) => Written.Remove(texture);
    public void Write(int texture, int copy, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        // Records the size of the written area, not of the texture, and ignores copies other than
        // the first.
        if (copy == 0) Written[texture] = (width, height);
    }
    public void Delete(int texture) => Written.Remove(texture);
    public void DrawInto(int target, Color? clear) { }
    public void DrawOnlyIn(ReadOnlySpan<Vertex> quads, int texture) { }
    public void Show(int target) { }
    public void Draw(ReadOnlySpan<Vertex> quads, ReadOnlySpan<Batch> batches, Matrix3x2 view) { }
    /// <summary>
    /// Gives the caller zeros instead of whatever its buffer held.
    /// </summary>
    public void Read(int target, Span<byte> pixels) => pixels.Clear();
    public bool Covers(int target, float least) => HasSolidTargets;

    public int CreateVoice(int channels, int rate) => ++lastNumber;
    public void Feed(int voice, ReadOnlySpan<float> samples) { }
    public int Queued(int voice) => 0;
    public void Change(int voice, float volume, float pitch, bool paused) { }
    public void DeleteVoice(int voice) { }

    public void Dispose() { }
}
