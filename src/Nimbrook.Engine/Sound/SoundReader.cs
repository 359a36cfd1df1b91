/*
 * Turns sound files into interleaved float samples, which PlayingSound pulls in portions. Open
 * chooses by extension: MusicReader for ".ogg", WaveSound for the rest. WaveSound loads and checks
 * its whole file in the constructor, so Read only has to convert. When Read gives 0, IsAtEnd tells
 * the caller whether to wait or to loop or finish. VorbisSound offers similar calls over NVorbis
 * without being a SoundReader.
 */
using System.Buffers;
using System.Buffers.Binary;
using NVorbis;

namespace Nimbrook.Engine;

/// <summary>Decodes a sound from its beginning, as interleaved samples from -1 to 1.</summary>
abstract class SoundReader : IDisposable
{
    public int Channels { get; protected set; }
    public int Rate { get; protected set; }
    public float Seconds { get; protected set; }

    /// <summary>Its form is known, and it can be read.</summary>
    public virtual bool IsReady => true;
    public abstract bool IsAtEnd { get; }
    public virtual Exception? Failure => null;

    /// <summary>How many samples it wrote.</summary>
    public abstract int Read(Span<float> samples);
    public abstract void Seek(float seconds);
    public virtual void Dispose() { }

    public static SoundReader Open(string file) => Path.GetExtension(file) == ".ogg" ? new MusicReader(file) : new WaveSound(file);
}

/// <summary>Long pieces, decoded bit by bit.</summary>
sealed class VorbisSound : IDisposable
{
    readonly VorbisReader reader;

    public VorbisSound(string file) => reader = new VorbisReader(file);

    public int Channels => reader.Channels;
    public int Rate => reader.SampleRate;
    public float Seconds => (float)reader.TotalTime.TotalSeconds;

    /// <summary>How many samples it wrote; 0 at the end.</summary>
    public int Read(Span<float> samples) => reader.ReadSamples(samples);
    public void Seek(float seconds) => reader.SeekTo(TimeSpan.FromSeconds(Math.Clamp(seconds, 0, Seconds)));
    public void Dispose() => reader.Dispose();
}

/// <summary>Short sounds: RIFF files with 16-bit samples.</summary>
sealed class WaveSound : SoundReader
{
    readonly int start;                                // of the samples, in bytes
    byte[] file;
    int next, end;

    public WaveSound(string path)
    {
        int bits = 0, size;
        using (var source = File.OpenHandle(path))
        {
            size = (int)RandomAccess.GetLength(source);
            // The rented array may be longer than asked for, so the bounds below come from size,
            // not from file.Length.
            file = ArrayPool<byte>.Shared.Rent(size);   // many are heard each second
            size = RandomAccess.Read(source, file.AsSpan(0, size), 0);
        }
        // The first chunk follows the 12 bytes of the RIFF header.
        for (int at = 12; at + 8 <= size;)      // chunk after chunk: four letters, its length, its bytes
        {
            int length = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at + 4)), body = at + 8;
            if (length < 0 || body + length > size) throw new InvalidDataException($"{path} is cut off");
            if (file.AsSpan(at, 4).SequenceEqual("fmt "u8))
            {
                Channels = BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(body + 2));
                Rate = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(body + 4));
                bits = BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(body + 14));
            }
            else if (file.AsSpan(at, 4).SequenceEqual("data"u8)) (start, end) = (body, body + length);
            // Chunks begin at even offsets: a body of 5 bytes at 20 puts the next chunk at 26.
            at = body + length + (length & 1);
        }
        // A start of 0 means that no "data" chunk was found, bits of 0 that no "fmt " was.
        if (bits != 16 || Channels < 1 || Rate < 1 || start == 0) throw new InvalidDataException($"{path} is no RIFF file with 16-bit samples");

        next = start;
        // Two bytes a sample: 88200 bytes of mono at 44100 last one second.
        Seconds = (end - start) / 2f / Channels / Rate;
    }

    public override int Read(Span<float> samples)
    {
        int count = Math.Min(samples.Length, (end - next) / 2);
        for (int i = 0; i < count; i++, next += 2) samples[i] = BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(next)) / 32768f;
        return count;
    }

    public override void Dispose()
    {
        // The empty array set below keeps a second call from returning the same array to the pool
        // twice.
        if (file.Length > 0) ArrayPool<byte>.Shared.Return(file);
        (file, next, end) = ([], start, start);
    }

    /// <summary>
    /// An odd last byte makes no sample, so it counts as the end.
    /// </summary>
    public override bool IsAtEnd => next >= end - 1;
    /// <summary>
    /// Rounds to whole frames before multiplying, so that the channels keep their order: 0.5 s of
    /// stereo at 44100 is 88200 bytes in.
    /// </summary>
    public override void Seek(float seconds) => next = Math.Clamp(start + (int)(seconds * Rate) * Channels * 2, start, end);
}
