/*
 * Decodes a sound file on a thread of its own into a ring of samples, from which Read copies.
 * Decode opens the file, then repeats: WaitForWork finds free room or a wish to seek, the decoder
 * fills that room, and the new samples are counted as waiting. Read, Seek and Dispose change the
 * shared state under gate and wake the decoder. The decoding thread rents the ring and also gives
 * it back when it ends.
 */
using System.Buffers;

namespace Nimbrook.Engine;

/// <summary>Decodes a long piece beside the game. What is decoded waits in a ring until it is read, so reading costs only a copy.</summary>
sealed class MusicReader : SoundReader
{
    const int RingSamples = 1 << 16;                   // 0.7 s of stereo

    readonly object gate = new();
    readonly string file;
    /// <summary>
    /// May be longer than RingSamples, as the pool can hand out more, so the code goes by its
    /// Length.
    /// </summary>
    float[] ring = [];
    int first, waiting;                                // samples of the ring that can be read
    /// <summary>
    /// Null when no seek is pending. Until the decoder takes it, Read gives nothing and IsAtEnd is
    /// false.
    /// </summary>
    float? wished;                                     // the second to go on from
    bool isOpen, isAtEnd, isClosed;
    Exception? failure;

    public MusicReader(string file)
    {
        this.file = file;
        new Thread(Decode) { Name = "music", IsBackground = true }.Start();
    }

    public override bool IsReady => Locked(static reader => reader.isOpen);
    public override bool IsAtEnd => Locked(static reader => reader is { isAtEnd: true, waiting: 0, wished: null });
    public override Exception? Failure => Locked(static reader => reader.failure);

    /// <summary>0 also while the decoder is behind.</summary>
    public override int Read(Span<float> samples)
    {
        lock (gate)
        {
            // What still waits is from before the seek and must not be heard.
            if (wished != null) return 0;

            // The samples may run over the end of the ring: with 65536 places, first at 65000 and
            // a count of 1000, 536 come from the end and 464 from the start.
            int count = Math.Min(samples.Length, waiting), straight = Math.Min(count, ring.Length - first);
            ring.AsSpan(first, straight).CopyTo(samples);
            ring.AsSpan(0, count - straight).CopyTo(samples[straight..]);
            // Before the ring is rented its length is 0, and this return keeps the modulo below
            // from dividing by it.
            if (count == 0) return 0;

            first = (first + count) % ring.Length;
            waiting -= count;
            Monitor.Pulse(gate);
            return count;
        }
    }

    public override void Seek(float seconds)
    {
        lock (gate)
        {
            wished = seconds;
            Monitor.Pulse(gate);
        }
    }

    public override void Dispose()
    {
        lock (gate)
        {
            // Does not wait for the thread, which gives back the ring itself once it notices.
            isClosed = true;
            Monitor.Pulse(gate);
        }
    }

    T Locked<T>(Func<MusicReader, T> ask)
    {
        lock (gate) return ask(this);
    }

    void Decode()
    {
        try
        {
            using var reader = new VorbisSound(file);
            // Set together under the lock, so whoever sees IsReady also finds the format and the
            // ring.
            lock (gate) (Channels, Rate, Seconds, ring, isOpen) = (reader.Channels, reader.Rate, reader.Seconds, ArrayPool<float>.Shared.Rent(RingSamples), true);
            while (WaitForWork(out int at, out int room, out float? start))
            {
                if (start is { } second) reader.Seek(second);
                // Decodes outside the lock so that Read need not wait; it writes to free places,
                // which Read does not touch until they are counted as waiting.
                int count = reader.Read(ring.AsSpan(at, room));
                // If a seek was asked for during decoding, this block is out of date and is not
                // counted.
                lock (gate)
                    if (wished == null) (waiting, isAtEnd) = (waiting + count, count == 0);
            }
        }
        catch (Exception error)
        {
            lock (gate) failure = error;
        }
        finally
        {
            // Under the lock, so the ring does not go back to the pool while Read copies from it.
            lock (gate)
            {
                if (ring.Length > 0) ArrayPool<float>.Shared.Return(ring);
                (ring, waiting) = ([], 0);
            }
        }
    }

    /// <summary>False when nobody listens any more.</summary>
    bool WaitForWork(out int at, out int room, out float? start)
    {
        lock (gate)
        {
            while (!isClosed && wished == null && (isAtEnd || waiting == ring.Length)) Monitor.Wait(gate);
            start = wished;
            // Takes the wish and empties the ring in one step, so old and new samples do not mix.
            if (wished != null) (first, waiting, isAtEnd, wished) = (0, 0, false, null);
            at = (first + waiting) % ring.Length;
            // One unbroken stretch at most: with first at 10000 and 50000 waiting in 65536, 15536
            // are free but 5536 lie before the end; the next round goes on at 0.
            room = Math.Min(ring.Length - waiting, ring.Length - at);
            return !isClosed;
        }
    }
}
